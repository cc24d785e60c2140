/*
 * Lets the player choose an area, a target and a level, then leads the map to a matching tile. The
 * choice is local state that starts from the last search kept in lastSearch. While rendering, the
 * button compares the choice with that memory: the same wish from the same Playhouse steps through
 * the kept results, and a different one goes to the server. A new answer is stored before its
 * nearest result goes to `onGo`, so the following press can continue from there.
 */
import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState } from "@/client/records/player";
import type { Tile, WorldObject } from "@/client/records/world";
import {
  areaLevel,
  BIOME_INFO,
  MAX_AREA_LEVEL,
  monsterKindForBiome,
  monsterName,
  SEARCH_RADIUS,
} from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { Paper } from "@/ui/panels";
import { Picture } from "@/ui/pictures/Picture";
import { monsterSprite } from "@/ui/pictures/sprites";
import { AmountSlider } from "@/ui/popups/AmountSlider";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import {
  keepResults,
  lastWish,
  nextResult,
  nothingFound,
  RESOURCES,
  resultCount,
  showResult,
  type SearchArea,
  type Wish,
} from "./lastSearch";

/**
 * The chips appear in this order. "all" is no biome, so it brings its own icon and must be handled
 * apart wherever a biome is looked up.
 */
const AREAS: { area: SearchArea; label: string; icon: string }[] = [
  { area: "all", label: "All", icon: "🗺️" },
  { area: "grass", label: "Grass", icon: BIOME_INFO.grass.emoji },
  { area: "mud", label: "Mud", icon: BIOME_INFO.mud.emoji },
  { area: "swamp", label: "Swamp", icon: BIOME_INFO.swamp.emoji },
  { area: "lava", label: "Lava", icon: BIOME_INFO.lava.emoji },
];

type Props = { onClose: () => void; onGo: (tile: Tile) => void };

/** Finds the nearest monsters and nodes of a level. */
export function SearchSheet(props: Props) {
  const me = useGame((game) => game.me);
  // Search mounts only once there is a player, so its first state can read the Playhouse's place
  // without a check.
  return me && <Search me={me} {...props} />;
}

function Search({ me, onClose, onGo }: Props & { me: PlayerState }) {
  // Runs once per mount, so a Playhouse that moves while the sheet is open leaves the chosen level
  // alone. A remembered wish still carries its results and owner at run time; keepResults writes
  // fresh ones over them.
  const [wish, setWish] = useState<Wish>(
    () =>
      lastWish() ?? { target: "monster", area: "all", level: areaLevel(me.castleX, me.castleY) },
  );
  const { target, area, level } = wish;
  // Merges into the wish of this render, so a handler that changes two parts must pass both in one
  // call, or the second call would undo the first.
  const change = (part: Partial<Wish>) => setWish({ ...wish, ...part });
  return (
    <Sheet
      visible
      title="Search nearby"
      icon="🔍"
      footer={<SearchButton me={me} wish={wish} onGo={onGo} />}
      onClose={onClose}
    >
      <T display size={15}>
        Where
      </T>
      <View style={s.row}>
        {AREAS.map((place) => (
          <Chip
            key={place.area}
            label={place.label}
            chosen={place.area === area}
            onPress={() => change({ area: place.area })}
          >
            <Glyph icon={place.icon} size={26} />
          </Chip>
        ))}
      </View>
      <T display size={15}>
        What
      </T>
      <View style={s.row}>
        <Chip
          label={area === "all" ? "Monsters" : monsterName(monsterKindForBiome(area))}
          chosen={target === "monster"}
          onPress={() => change({ target: "monster" })}
        >
          {area === "all" ? <Glyph icon="👹" size={32} /> : <Monster area={area} />}
        </Chip>
        {(["food", "ore", "gold"] as const).map((kind) => (
          <Chip
            key={kind}
            label={RESOURCES[kind]}
            chosen={target === kind}
            onPress={() => change({ target: kind })}
          >
            <Glyph icon={kind} size={34} />
          </Chip>
        ))}
      </View>
      <Paper style={s.level}>
        <View style={s.levelHead}>
          <T display size={15}>
            Level
          </T>
          <T display size={15}>{`${level} / ${MAX_AREA_LEVEL}`}</T>
        </View>
        <AmountSlider
          value={level}
          max={MAX_AREA_LEVEL}
          onChange={(next) => change({ level: next })}
        />
      </Paper>
      <T dim center size={13}>
        {`Looks ${SEARCH_RADIUS} tiles around your Playhouse, nearest first. Search again for the next one.`}
      </T>
    </Sheet>
  );
}

/**
 * "all" is excluded by type, because the monster is looked up by its biome. The height is fixed
 * and the width follows the sprite's shape.
 */
function Monster({ area }: { area: Exclude<SearchArea, "all"> }) {
  const { source, aspect } = monsterSprite(monsterKindForBiome(area));
  return <Picture source={source} style={{ height: 34, width: 34 * aspect }} />;
}

type ChipProps = { label: string; chosen: boolean; onPress: () => void; children: ReactNode };

/**
 * The selected state tells a screen reader what the others see from the colours.
 */
const Chip = ({ label, chosen, onPress, children }: ChipProps) => (
  <Pressy
    accessibilityRole="button"
    accessibilityState={{ selected: chosen }}
    accessibilityLabel={label}
    style={[s.chip, chosen && s.chosen]}
    onPress={onPress}
  >
    <View style={s.picture}>{children}</View>
    <T bold center size={11} numberOfLines={2} style={!chosen && s.quiet}>
      {label}
    </T>
  </Pressy>
);

type ButtonProps = { me: PlayerState; wish: Wish; onGo: (tile: Tile) => void };

/** Asks the server, or leads on to the next result of the last answer. */
function SearchButton({ me, wish, onGo }: ButtonProps) {
  const [busy, run] = useBusy();
  // results that nobody has seen must not lead on to the next one
  const show = useOwnClose((found: WorldObject[]) => {
    // Storing marks the first result as shown, so the next press leads to the second. An empty
    // answer clears the memory and ends in the toast.
    const nearest = keepResults(wish, found, me);
    if (nearest) onGo(nearest);
    else useGame.getState().showToast(nothingFound(wish), "info");
  });
  // An index or null, and 0 is a real index: after the last of three results the way leads round
  // to the first. Compare it with null, never by truthiness.
  const next = nextResult(wish, me);
  const search = () =>
    run(async () => {
      haptic("select");
      const { recallObject, searchWorld } = useGame.getState();
      if (next !== null) {
        // Moves the memory on before the map is told, so another press continues from this result.
        const result = showResult(next);
        // or its card would show free land until the map has loaded it again
        recallObject(result);
        return onGo(result);
      }
      const { target, area, level } = wish;
      // "all" is sent as no biome at all.
      const found = await searchWorld(target, level, area === "all" ? undefined : area);
      // An empty list is truthy and still reaches `show`, which reports that nothing was found.
      // Without a list nothing is stored, and the earlier search stays as it was.
      if (found) show(found);
    });
  // Counts from 1 for the reader: right after an answer with three results it says 2/3. When it is
  // false, the title falls back to "Search".
  const again = next !== null && `Next nearest (${next + 1}/${resultCount()})`;
  return (
    <Button
      icon="🔍"
      title={busy ? "Searching…" : again || "Search"}
      disabled={busy}
      testID="search"
      onPress={search}
    />
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", gap: 6 },
  chip: {
    flex: 1,
    alignItems: "center",
    gap: 3,
    paddingVertical: 6,
    paddingHorizontal: 2,
    borderRadius: radius.sm,
    borderWidth: 2.5,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchment,
  },
  chosen: { borderColor: "#3fbf7f", backgroundColor: "#dff5e6" },
  picture: { height: 38, justifyContent: "center" },
  quiet: { color: colors.inkSoft },
  level: { gap: space.sm },
  levelHead: { flexDirection: "row", justifyContent: "space-between" },
});
