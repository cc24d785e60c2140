/*
 * Draws the wall picture with the heroes standing behind it, chips for the parts of the defence,
 * and a count of filled slots. The layout follows from the measured width: it gives the wall's
 * height through the picture's aspect, and that height gives the level at which the heroes stand.
 * Nothing here can be pressed, and the props are only read.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { wallHeroSlots, type castleDefense } from "@/rules";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { Picture } from "@/ui/pictures/Picture";
import { castleTier, CITY_SPRITES } from "@/ui/pictures/sprites";
import { finePercent, formatNumber } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { levelOf } from "../bigBuilding";
import { homeLand, type WallHero } from "./wallHeroes";

type Props = {
  me: PlayerState;
  defence: ReturnType<typeof castleDefense>;
  /**
   * In wall order. Heroes on a trip belong here too: they are drawn faint and still count as
   * filling a slot.
   */
  guards: WallHero[];
};

/** The wall as it stands, its heroes on it, and what makes the defence strong. */
export function WallScene({ me, defence, guards }: Props) {
  // Zero until the first layout event, so the wall has no size on the first render.
  const [width, setWidth] = useState(0);
  const level = levelOf("wall", me);
  // Level 0 has a picture of its own, so `castleTier` is asked only about a wall that has been
  // built.
  const wall = level > 0 ? CITY_SPRITES.wallStages[castleTier(level)] : CITY_SPRITES.wallWood;
  // With a width of 360 and an aspect of 3 the wall is 120 high. The heroes stand at 0.45 × 120 =
  // 54 and reach 164, so the box below takes 164 rather than 120. The wall is drawn after them and
  // covers them up to its own top.
  const height = width / wall.aspect;
  const { babies, heroes, home } = defence;
  return (
    <LinearGradient
      colors={[colors.sky, colors.skyLight]}
      style={s.sky}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <View style={s.chips}>
        <Chip icon="🍼" text={`Babies at home: ${formatNumber(babies)}`} />
        {heroes > 0 && <Chip icon="⬆️" text={`Hero bonus: ${finePercent(heroes)}`} />}
        {home > 0 && <Chip icon={homeLand(me).emoji} text={`Home bonus: ${finePercent(home)}`} />}
        {defence.wall > 0 && <Chip icon="🧱" text={`Wall: ${finePercent(defence.wall)}`} />}
      </View>
      <View style={s.grass} />
      <View style={{ height: Math.max(height, 0.45 * height + HERO) }}>
        <View style={[s.guards, { bottom: 0.45 * height }]}>
          {guards.map((hero) => (
            <HeroPicture key={hero.id} hero={hero} height={HERO} style={!!hero.marchId && s.away} />
          ))}
        </View>
        <Picture source={wall.source} style={[s.wall, { width, height }]} />
      </View>
      <View style={s.count}>
        <T display light size={13}>
          Wall Heroes
        </T>
        <T display light size={17}>
          {`${guards.length}/${wallHeroSlots(level)}`}
        </T>
      </View>
    </LinearGradient>
  );
}

function Chip({ icon, text }: { icon: string; text: string }) {
  return (
    <View style={s.chip}>
      <Glyph icon={icon} size={18} />
      <T bold size={13} style={s.chipText}>
        {text}
      </T>
    </View>
  );
}

/**
 * Sets both the size of the hero pictures and the room kept for them, so the two stay in step.
 */
const HERO = 110;
/**
 * Must stand before the styles, which read it as the module loads. The count row is 10 lower than
 * this, so the grass rises 10 behind the foot of the wall.
 */
const LAWN = 58;

/**
 * The automatic bottom margin of `chips` takes up spare height and so pushes the wall and the
 * count down onto the grass.
 */
const s = StyleSheet.create({
  sky: {
    minHeight: 240,
    borderTopWidth: 2.5,
    borderBottomWidth: 2.5,
    borderColor: colors.outline,
    overflow: "hidden",
  },
  // two rows, also while one would do: the cards below must not move when a hero is chosen
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "flex-start",
    gap: 4,
    minHeight: 70,
    marginBottom: "auto",
    padding: space.sm,
  },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: "rgba(20,30,50,0.6)",
  },
  chipText: { color: colors.white },
  grass: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: LAWN,
    backgroundColor: colors.grass,
  },
  guards: {
    position: "absolute",
    left: 0,
    right: 0,
    flexDirection: "row",
    justifyContent: "space-evenly",
  },
  away: { opacity: 0.35 },
  wall: { position: "absolute", bottom: 0 },
  count: { alignItems: "center", height: LAWN - 10, justifyContent: "center" },
});
