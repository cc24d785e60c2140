import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { HERO_ITEM_BIOME, ownRow, type Biome } from "@/rules";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";
import { Disc } from "./Disc";

type Frame = { rim: string; fill: string; badge?: IconName };

const LAND_FRAMES: Record<Biome, Frame> = {
  grass: { rim: "#5fd35f", fill: "#1f4a2a", badge: "leaf" },
  mud: { rim: "#c98a52", fill: "#4a3020", badge: "mud" },
  swamp: { rim: "#36c9b8", fill: "#173f45", badge: "lotus" },
};
const GOLDEN: Frame = { rim: "#ffb52e", fill: "#5a3410", badge: "crown" };
const PLAIN: Frame = { rim: "#8a93a8", fill: "#3a3550" };

function frameOf(item: string): Frame {
  const land = ownRow(HERO_ITEM_BIOME, item);
  if (land) return LAND_FRAMES[land];
  return item === "heroFeastMega" || item === "heroFeastDream" ? GOLDEN : PLAIN;
}

type Props = { item: string; size: number; children: ReactNode };

/** The round frame of cakes and rattles; its rim and its badge tell the land that they are for. */
export function ItemFrame({ item, size, children }: Props) {
  const frame = frameOf(item);
  const { rim, fill } = frame;
  return (
    <View>
      <Disc
        size={size}
        color={fill}
        rim={rim}
        rimWidth={4}
        style={item === "heroFeastDream" && s.glow}
      >
        {frame === GOLDEN && <View style={s.ring} />}
        {children}
      </Disc>
      <ItemBadge item={item} size={size} corner="right" />
    </View>
  );
}

type BadgeProps = Omit<Props, "children"> & { corner: "left" | "right" };

/** On an upper corner of an item's picture of that size: the land that it is for. */
export function ItemBadge({ item, size, corner }: BadgeProps) {
  const { rim, badge } = frameOf(item);
  if (!badge) return null;
  return (
    <Disc size={0.42 * size} color="#fdf8ea" rim={rim} rimWidth={2} style={[s.badge, s[corner]]}>
      <Icon name={badge} size={0.28 * size} />
    </Disc>
  );
}

const s = StyleSheet.create({
  glow: { boxShadow: "0 0 12px #ffd84a" },
  ring: {
    ...StyleSheet.absoluteFill,
    margin: 1,
    borderRadius: 999,
    borderWidth: 1.5,
    borderColor: "#ffe9a0",
  },
  badge: { position: "absolute", top: -4 },
  right: { right: -4 },
  // further out it would touch the count of the medal beside it
  left: { left: 0 },
});
