/*
 * Draws items as round medals and turns a set of winnings into lines for a celebration. ItemMedal
 * asks medalLook what an item looks like: hero coins go to CoinMedal, and other items go into the
 * gradient face of Medal with a picture chosen by MedalPicture. Both kinds of medal reserve the
 * same extra height below the circle for a Tab, so they line up in a row. All measures derive from
 * the size that is passed in, apart from the borders, paddings and a few lower limits.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { HEROES, RARITY_INFO, type HeroKey, type HeroRarity } from "@/rules";
import { HeroPicture } from "../pictures/HeroPicture";
import { ItemBadge } from "../pictures/ItemFrame";
import { MysteryFigure } from "../rewards/Mystery";
import { Glyph, Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";
import { T } from "../text/Text";
import { colors, shadows } from "../theme";
import {
  FACES,
  medalLabel,
  medalLook,
  tokenName,
  type FaceColors,
  type FaceName,
  type MedalLook,
} from "./tokens";

type MedalProps = {
  face: FaceName | FaceColors;
  size?: number;
  label?: string;
  badge?: ReactNode;
  children?: ReactNode;
};

/** A gold-rimmed medal with a short text on its tab. */
export function Medal({ face, size = 64, label, badge, children }: MedalProps) {
  // Half the size as radius makes the ring a circle; the outer box is 8 higher, so a medal of 64
  // takes 64 by 72.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={{ width: size, height: size + TAB_DROP }}>
      <View style={[styles.ring, circle]}>
        <LinearGradient
          colors={typeof face === "string" ? FACES[face] : face}
          style={[styles.face, { borderRadius: size / 2 }]}
        >
          {children}
        </LinearGradient>
      </View>
      {label ? <Tab text={label} size={Math.max(11, 0.19 * size)} medal={size} /> : null}
      {badge}
    </View>
  );
}

type TabProps = { text: string; size: number; medal: number; color?: string };

/**
 * The callers scale the text with the medal but keep it readable: Medal gives 12.16 for a size of
 * 64, while 48 would give 9.12 and gets 11 instead.
 */
function Tab({ text, size, medal, color = colors.woodDark }: TabProps) {
  // words on small medals would touch their neighbours
  const paddingHorizontal = medal < 48 ? 3 : 5;
  return (
    <View style={styles.tabRow}>
      <View style={[styles.tab, { backgroundColor: color, paddingHorizontal }]}>
        <T display light size={size} numberOfLines={1}>
          {text}
        </T>
      </View>
    </View>
  );
}

type ItemMedalProps = { item: string; size?: number; label?: string };

/**
 * An empty label hides the tab, whereas leaving the label out brings the default from medalLabel,
 * since defaults replace undefined alone.
 */
export function ItemMedal({ item, size = 64, label = medalLabel(item) }: ItemMedalProps) {
  const look = medalLook(item);
  // Coins leave here, which is why MedalPicture can exclude that kind from its type. They carry
  // neither a gradient face nor an ItemBadge.
  if (look.kind === "coin") return <CoinMedal rarity={look.rarity} size={size} label={label} />;
  return (
    <Medal
      face={look.kind === "icon" ? look.face : "hero"}
      size={size}
      label={label}
      // the right corner is for counts
      badge={<ItemBadge item={item} size={size} corner="left" />}
    >
      <MedalPicture look={look} size={size} />
    </Medal>
  );
}

export { ItemMedal as TokenMedal };

function MedalPicture({
  look,
  size,
}: {
  look: Exclude<MedalLook, { kind: "coin" }>;
  size: number;
}) {
  // At a size of 64 an icon gets 43.52 and an emoji 0.85 of that, about 37.
  const picture = 0.68 * size;
  if (look.kind === "icon") return <Icon name={look.icon} size={picture} />;
  if (look.kind === "emoji") return <Glyph icon={look.emoji} size={0.85 * picture} />;
  return <StickerPicture hero={look.hero} size={size} />;
}

/** The hero of a sticker, under a blanket until the player owns them. */
function StickerPicture({ hero, size }: { hero: HeroKey; size: number }) {
  // The selector boils the hero list down to a yes or no; a player who isn't loaded yet counts as
  // not owning the hero.
  const owned = useGame((game) => !!game.me?.heroes.some(({ template }) => template === hero));
  if (!owned) return <MysteryFigure rarity={HEROES[hero].rarity} height={0.78 * size} />;
  // The picture is nearly as high as the medal and pushed down by 0.3 of its size, so the face's
  // hidden overflow cuts off the lower part and leaves a portrait.
  return <HeroPicture hero={{ template: hero }} height={0.95 * size} style={{ top: 0.3 * size }} />;
}

const COIN_ICONS: Record<HeroRarity, IconName> = {
  common: "coinCommon",
  uncommon: "coinUncommon",
  rare: "coinRare",
  epic: "coinEpic",
  legendary: "coinLegendary",
  mythic: "coinMythic",
};

type CoinMedalProps = { rarity: HeroRarity; size?: number; label?: string };

/**
 * The icon fills the whole circle, so there is no ring or gradient around it. The tab takes the
 * rarity's colour and, by default, its name.
 */
export function CoinMedal({ rarity, size = 64, label = RARITY_INFO[rarity].name }: CoinMedalProps) {
  return (
    <View style={{ width: size, height: size + TAB_DROP }}>
      <Icon name={COIN_ICONS[rarity]} size={size} />
      {label ? (
        <Tab
          text={label}
          size={Math.max(10, 0.17 * size)}
          medal={size}
          color={RARITY_INFO[rarity].color}
        />
      ) : null}
    </View>
  );
}

/** One line of a celebration: what was won, how many, and its picture at any size. */
export type LootLine = {
  key: string;
  name: string;
  count: number;
  art: (size: number) => ReactNode;
};

/**
 * Sparkles come first, then the items in the order of their keys. An undefined count becomes 0,
 * and lines with 0 are dropped, so { food1k: 2, ore5k: 0 } without gems gives a single line.
 */
export function lootLines(items: Record<string, number | undefined>, gems = 0): LootLine[] {
  const sparkles: LootLine = {
    key: "gems",
    name: "Sparkles",
    count: gems,
    art: (size) => <Icon name="gems" size={size} />,
  };
  const lines = Object.entries(items).map(([item, count = 0]): LootLine => ({
    key: item,
    name: tokenName(item),
    count,
    // The empty label keeps the amount off the medal, as the line already has the full name from
    // tokenName.
    art: (size) => <ItemMedal item={item} size={size} label="" />,
  }));
  return [sparkles, ...lines].filter(({ count }) => count !== 0);
}

/** How far the tab hangs below the ring. */
const TAB_DROP = 8;

const styles = StyleSheet.create({
  ring: {
    borderWidth: 3,
    borderColor: "#b07a2a",
    backgroundColor: "#f5d27c",
    padding: 3,
    ...shadows.small,
  },
  face: {
    flex: 1,
    borderWidth: 2,
    borderColor: colors.outline,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  // wider than the medal: a long word may stick out on both sides
  tabRow: { position: "absolute", left: -24, right: -24, bottom: 0, alignItems: "center" },
  tab: {
    borderRadius: 9,
    borderWidth: 2,
    borderColor: colors.outline,
    paddingBottom: 1,
  },
});
