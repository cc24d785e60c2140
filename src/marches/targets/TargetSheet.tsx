/*
 * The common frame for targets on the map: picture, title with place chips, meter and stats, loot,
 * and the action at the foot. Callers pass the meter, extra bubbles and action as ready elements,
 * so this code needs no knowledge of attacking or gathering. The land comes from the target's
 * coordinates and tints the top. Stats and loot come from the card and are left out until there is
 * one, while the hint is shown either way. Only the loot and the hint scroll.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { WorldObject } from "@/client/records/world";
import { biomeOf } from "@/client/world/biomeGrid";
import { BIOME_INFO, type TileBiome } from "@/rules";
import { CoachScrollView } from "@/ui/coach";
import { Bob } from "@/ui/motion/anim";
import { Picture } from "@/ui/pictures/Picture";
import type { Sprite } from "@/ui/pictures/sprites";
import { useLow, useShort } from "@/ui/scale";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { BottomSheet } from "@/ui/windows/BottomSheet";
import { CloseMark } from "@/ui/windows/CloseMark";
import { Loot } from "./Loot";
import { PlaceChips } from "./PlaceChips";
import { StatBubble } from "./StatBubble";
import type { TargetNews } from "./useTargetCard";

/**
 * The record type demands a tint for each land, so a new one won't compile without its colour
 * here.
 */
const TINTS: Record<TileBiome, string> = {
  grass: "#cdeeb0",
  mud: "#ecd2ac",
  swamp: "#bfe8da",
  lava: "#ffcfb3",
};

/**
 * The same title is shown in the head and names the place when it is shared.
 */
type Props = {
  title: string;
  target: WorldObject;
  sprite: Sprite;
  spriteHeight: number;
  /** Behind the level. */
  color: string;
  news: TargetNews;
  meter: ReactNode;
  /** Behind the stats that the server tells. */
  bubbles: ReactNode;
  action: ReactNode;
  onClose: () => void;
};

/** What a monster, a patch or a treasure pile is, holds and takes. */
export function TargetSheet({
  title,
  target,
  sprite,
  spriteHeight,
  color,
  news: { card, hint },
  meter,
  bubbles,
  action,
  onClose,
}: Props) {
  // The coordinates find the land, the kind decides whether the figure moves, and the level fills
  // the badge.
  const { x, y, kind, level } = target;
  const biome = useGame(({ biomes }) => biomeOf(biomes, x, y));
  // When low, the sheet gets no picture at all. When short, the picture shrinks to 0.6 of its
  // height, so 190 becomes 114.
  const low = useLow();
  // the loot needs the room
  const height = useShort() ? 0.6 * spriteHeight : spriteHeight;
  // The badge and the close mark come last among the children so that they lie above the head, and
  // the tint comes first so that it lies behind. Titles of more than 17 characters get the smaller
  // type.
  return (
    <BottomSheet
      pictureHeight={height}
      picture={!low && <Figure sprite={sprite} height={height} alive={kind === "monster"} />}
      onClose={onClose}
    >
      <LinearGradient colors={[TINTS[biome], "#fff8ec"]} style={s.tint} />
      <View style={s.head}>
        <T display center size={title.length > 17 ? 19 : 22} numberOfLines={1} style={s.title}>
          {title}
        </T>
        <PlaceChips title={title} target={target} land={BIOME_INFO[biome]} />
      </View>
      <View style={s.facts}>
        {meter}
        <View style={s.stats}>
          {card?.stats?.map((stat) => (
            <StatBubble key={stat.caption} {...stat} />
          ))}
          {bubbles}
        </View>
      </View>
      <CoachScrollView style={s.scroll} contentContainerStyle={s.loot}>
        <Loot groups={card?.loot ?? []} />
        <T dim center size={14}>
          {hint}
        </T>
      </CoachScrollView>
      <View style={s.action}>{action}</View>
      <View style={[s.level, { backgroundColor: color }]}>
        <T display light size={12}>
          LV
        </T>
        <T display light size={22} style={s.number}>
          {level}
        </T>
      </View>
      <CloseMark onPress={onClose} />
    </BottomSheet>
  );
}

/** Monsters breathe and cast a shadow; all else stands still. */
function Figure({ sprite, height, alive }: { sprite: Sprite; height: number; alive: boolean }) {
  // The width follows from the sprite's aspect, so the picture isn't stretched. The shadow takes
  // 0.7 of the smaller side: at 160 high and an aspect of 1.5 it is 112 wide and about 25 high. It
  // stands outside the Bob, so it stays on the ground while the monster moves, and before it, so
  // it is painted behind.
  const width = height * sprite.aspect;
  const shadow = 0.7 * Math.min(width, height);
  const picture = <Picture source={sprite.source} style={{ width, height }} />;
  if (!alive) return picture;
  return (
    <>
      <View style={[s.shadow, { width: shadow, height: 0.22 * shadow }]} />
      <Bob amount={5} duration={1400}>
        {picture}
      </Bob>
    </>
  );
}

/**
 * Tint, badge and shadow are positioned absolutely and take no room in the layout. The title's
 * side padding keeps the text away from the badge on the left, and being equal on both sides it
 * leaves the title centred.
 */
const s = StyleSheet.create({
  tint: { position: "absolute", top: 0, left: 0, right: 0, height: 140 },
  head: { gap: 6, paddingTop: 30, paddingHorizontal: space.md },
  title: { paddingHorizontal: 52 },
  facts: { gap: 10, padding: space.md },
  stats: { flexDirection: "row", gap: space.sm },
  // gives up its height first when the window is short
  scroll: { flexGrow: 0, flexShrink: 1 },
  loot: { gap: space.md, paddingHorizontal: space.md, paddingBottom: space.md },
  action: { gap: space.sm, padding: space.md, paddingTop: space.sm },
  level: {
    position: "absolute",
    top: 8,
    left: 10,
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    borderWidth: 3,
    borderColor: colors.outline,
    transform: [{ rotate: "-8deg" }],
    ...shadows.small,
  },
  number: { marginTop: -4 },
  shadow: {
    position: "absolute",
    bottom: -4,
    borderRadius: "50%",
    backgroundColor: "rgba(40,26,12,0.28)",
  },
});
