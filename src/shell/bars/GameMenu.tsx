/*
 * Lays a grid of tiles over the scene, down to the height given as bottom. The tiles come from one
 * fixed table, which names for each its picture, its action and perhaps a badge; the live counts
 * are fetched once by the menu and handed out by badge name. Pressing a tile closes the menu
 * through the game store and then runs the tile's action, while a touch outside just closes it.
 * Whether the menu is mounted at all is left to its parent.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { GuidePlace } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { CountBadge } from "@/ui/CountBadge";
import { TILE_FACE } from "@/ui/hud/HudTile";
import { PopIn, Pressy } from "@/ui/motion/anim";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { buildingSprite, HERO_SPRITES, type Sprite } from "@/ui/pictures/sprites";
import { useScaled } from "@/ui/scale";
import { Glyph, Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { Fitted } from "@/ui/windows/Fitted";
import { SceneWall } from "@/ui/windows/TouchWall";
import { useMenuBadges, type MenuBadges } from "./menuBadges";

type Tile = {
  /**
   * Also makes the test id and the coach's spot, both `menu:` plus this key, so renaming one
   * affects them too. It need not match the place that is opened: train leads to training.
   */
  key: string;
  title: string;
  /**
   * A plain string is drawn as a glyph, a name as one of the game's icons, a sprite as a picture.
   */
  icon: string | { name: IconName } | { sprite: Sprite };
  /**
   * Names a count and does not hold it, since the table is built once and the counts change.
   */
  badge?: keyof MenuBadges;
  onPress: () => void;
};

/**
 * Returns a handler, so the table can be filled when the module loads and the place is opened only
 * on a press.
 */
const to = (place: GuidePlace) => () => openPlace(place);

function openResearch() {
  // The state is read at the moment of the press, so the tile needs no subscription. No player
  // yet, no lab and a lab at level 0 all end in the message.
  const { me, showToast } = useGame.getState();
  if (me?.buildings.university) openPlace("university");
  else showToast("Build a Research Lab to start learning", "info");
}

/**
 * The order here is the order on the screen. Tiles are a quarter of the grid wide, so these twelve
 * fill three rows of four; a thirteenth would start a new row.
 */
const TILES: Tile[] = [
  { key: "crib", title: "Royal Crib", icon: { name: "crib" }, onPress: to("crib") },
  {
    key: "quests",
    title: "Quests",
    icon: { name: "quest" },
    badge: "quest",
    onPress: to("quests"),
  },
  {
    key: "reports",
    title: "Reports",
    icon: { name: "reports" },
    badge: "reports",
    onPress: to("reports"),
  },
  { key: "clan", title: "Clan", icon: { name: "shield" }, badge: "clan", onPress: to("clan") },
  {
    key: "heroes",
    title: "Heroes",
    icon: { sprite: HERO_SPRITES.wayfarer },
    badge: "heroes",
    onPress: to("heroes"),
  },
  { key: "items", title: "Inventory", icon: { name: "bag" }, onPress: to("items") },
  { key: "shop", title: "Shop", icon: { name: "shop" }, badge: "shop", onPress: to("shop") },
  { key: "research", title: "Research", icon: { name: "research" }, onPress: openResearch },
  {
    key: "buddies",
    title: "Buddies",
    icon: { sprite: buildingSprite("buddyHall", 1) },
    onPress: to("buddies"),
  },
  {
    key: "train",
    title: "Training",
    icon: { name: "sword" },
    onPress: to("training"),
  },
  { key: "profile", title: "Profile", icon: { name: "crown" }, onPress: to("profile") },
  { key: "settings", title: "Settings", icon: "⚙️", onPress: to("settings") },
];

/**
 * Shared by the wall outside and by the tiles, and needs nothing from a component.
 */
const closeMenu = () => useGame.getState().setMenuOpen(false);

/** The way to everything that is no tab. It ends where the tab bar begins. */
export function GameMenu({ bottom }: { bottom: number }) {
  // Tiles without a badge name get undefined as their count.
  const badges = useMenuBadges();
  return (
    <View style={[s.layer, { bottom }]}>
      <SceneWall testID="menu:outside" onClose={closeMenu} />
      <Fitted grounded>
        <PopIn style={s.panel}>
          <View style={s.board}>
            <T display light center size={32}>
              MENU
            </T>
            <View style={s.grid}>
              {TILES.map((tile) => (
                <MenuTile key={tile.key} tile={tile} badge={tile.badge && badges[tile.badge]} />
              ))}
            </View>
          </View>
        </PopIn>
      </Fitted>
    </View>
  );
}

function MenuTile({ tile, badge }: { tile: Tile; badge?: number }) {
  const scaled = useScaled();
  const press = () => {
    // Closing comes first and does not depend on the action, so Research without a lab also leaves
    // the menu closed, with just the message to be seen.
    closeMenu();
    tile.onPress();
  };
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={tile.title}
      testID={`menu:${tile.key}`}
      style={s.tile}
      onPress={press}
    >
      <View>
        <LinearGradient {...TILE_FACE} style={[s.face, { width: scaled(58), height: scaled(52) }]}>
          <TileIcon icon={tile.icon} />
        </LinearGradient>
        <CoachSpot id={`menu:${tile.key}`} style={StyleSheet.absoluteFill} />
        <CountBadge count={badge} style={s.badge} />
      </View>
      <T bold light center size={14} numberOfLines={1}>
        {tile.title}
      </T>
    </Pressy>
  );
}

function TileIcon({ icon }: { icon: Tile["icon"] }) {
  const scaled = useScaled();
  // Strings must be sorted out first, because the `in` test below throws on anything that is not
  // an object.
  if (typeof icon === "string") return <Glyph icon={icon} size={scaled(40)} />;
  // Icons and pictures share this height, slightly more than the 40 of a glyph.
  const height = scaled(44);
  if ("name" in icon) return <Icon name={icon.name} size={height} />;
  return <LonePicture sprite={icon.sprite} size={height} />;
}

/**
 * Used for the lower border and for the ground of a tile's face. The two must match, or the
 * rounded corners would show a second colour.
 */
const LEDGE = "#7f8db0";

const s = StyleSheet.create({
  layer: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    pointerEvents: "box-none",
  },
  panel: {
    marginHorizontal: space.md,
    marginBottom: space.sm,
    padding: space.sm,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: colors.maroonDark,
    backgroundColor: "#7a3a4c",
    ...shadows.float,
  },
  board: {
    padding: space.sm,
    paddingBottom: space.md,
    gap: space.sm,
    borderRadius: 12,
    backgroundColor: "#1e2638",
  },
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: space.lg },
  tile: { width: "25%", alignItems: "center", gap: 5 },
  face: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    borderWidth: 2,
    borderBottomWidth: 5,
    borderColor: colors.outline,
    borderBottomColor: LEDGE,
    // seen in the lower corners, as in `gradientBorder`
    backgroundColor: LEDGE,
  },
  badge: { top: -6, right: -6 },
});
