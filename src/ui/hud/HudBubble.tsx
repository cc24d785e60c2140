import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CountBadge } from "../CountBadge";
import { Hop, Pressy } from "../motion/anim";
import { Icon } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";

type Paint = {
  /** The ring's colours from top to bottom. */
  ring: readonly [string, string, string, string];
  glow: string;
  /** The window that holds the picture, and its rim. */
  window: string;
  rim: string;
  /** The edge of the stars' pill. */
  edge: string;
  clock: string;
};

type Props = {
  paint: Paint;
  picture: ReactNode;
  /** Star icons, or one with a text. */
  stars: ReactNode;
  /** How many presents wait behind the bubble. */
  gifts: number;
  clock: string | null;
  label: string;
  testID: string;
  onPress: () => void;
  /** Drawn behind the ring. */
  halo?: ReactNode;
  /** Drawn above all else. */
  children?: ReactNode;
};

/** The round button of a running event in the upper left corner of the City and the Map. */
export function HudBubble({
  paint,
  picture,
  stars,
  gifts,
  clock,
  label,
  testID,
  onPress,
  halo,
  children,
}: Props) {
  const glow = [{ offsetX: 0, offsetY: 0, blurRadius: 10, color: paint.glow }];
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={testID}
      style={s.box}
      onPress={onPress}
    >
      {halo}
      <View style={[s.ring, { boxShadow: glow }]}>
        <LinearGradient colors={paint.ring} locations={[0, 0.35, 0.7, 1]} style={s.metal}>
          <View style={[s.window, { backgroundColor: paint.window, borderColor: paint.rim }]}>
            {picture}
          </View>
        </LinearGradient>
      </View>
      <View style={[s.stars, { borderColor: paint.edge }]}>{stars}</View>
      {clock && (
        <View style={[s.clock, { backgroundColor: paint.clock }]}>
          <T display light size={12} numberOfLines={1}>
            {clock}
          </T>
        </View>
      )}
      {gifts > 0 && (
        <Hop height={4} duration={420} style={s.gifts}>
          <CountBadge inline count={gifts} size={28} style={s.gift} />
        </Hop>
      )}
      {children}
    </Pressy>
  );
}

/** One star and how many of how many are reached. */
export function StarTally({ text }: { text: string }) {
  return (
    <>
      <Icon name="quest" size={15} />
      <T display light size={13}>
        {text}
      </T>
    </>
  );
}

/** With the outline around the metal. */
export const RING = 70;

const s = StyleSheet.create({
  box: { width: 72, height: 96, alignItems: "center" },
  ring: { width: RING, height: RING, borderRadius: RING / 2 },
  metal: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: RING / 2,
    borderWidth: 3,
    borderColor: colors.outline,
  },
  window: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 2,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  stars: {
    position: "absolute",
    top: 53,
    height: 22,
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    paddingHorizontal: 5,
    borderRadius: 11,
    borderWidth: 2,
    backgroundColor: colors.woodDeep,
  },
  clock: {
    position: "absolute",
    bottom: 0,
    height: 20,
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 10,
  },
  gifts: { position: "absolute", top: -3, left: -4 },
  gift: { borderColor: colors.white },
});
