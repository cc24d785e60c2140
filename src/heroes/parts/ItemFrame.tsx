/*
 * Picks a rim, a fill and perhaps a badge for an item, then draws them as a disc around the given
 * children. The choice goes by the item's land first, then by two golden cakes, and falls back to
 * a plain frame. The badge is a second, smaller disc in the same rim colour.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { HERO_ITEM_BIOME, type Biome, type ItemType } from "@/rules";
import { Disc } from "@/ui/pictures/Disc";
import { Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";

type Frame = { rim: string; fill: string; badge?: IconName };

const LAND_FRAMES: Record<Biome, Frame> = {
  grass: { rim: "#5fd35f", fill: "#1f4a2a", badge: "leaf" },
  mud: { rim: "#c98a52", fill: "#4a3020", badge: "mud" },
  swamp: { rim: "#36c9b8", fill: "#173f45", badge: "lotus" },
};
/**
 * One shared object: `ItemFrame` compares with it by identity to add the inner ring, so a copy
 * would lose the ring.
 */
const GOLDEN: Frame = { rim: "#ffb52e", fill: "#5a3410", badge: "crown" };
/**
 * Has no `badge`, so nothing is drawn in the corner.
 */
const PLAIN: Frame = { rim: "#8a93a8", fill: "#3a3550" };

function frameOf(item: ItemType): Frame {
  const land = HERO_ITEM_BIOME[item];
  if (land) return LAND_FRAMES[land];
  return item === "heroFeastMega" || item === "heroFeastDream" ? GOLDEN : PLAIN;
}

type Props = { item: ItemType; size: number; children: ReactNode };

/** The round frame of cakes and rattles; its rim and its badge tell the land that they are for. */
export function ItemFrame({ item, size, children }: Props) {
  const frame = frameOf(item);
  const { rim, fill, badge } = frame;
  // The badge is a sibling of the big disc, not a child, and sticks out by 4 at the top right
  // corner.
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
      {badge && (
        <Disc size={24} color="#fdf8ea" rim={rim} rimWidth={2} style={s.badge}>
          <Icon name={badge} size={0.28 * size} />
        </Disc>
      )}
    </View>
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
  badge: { position: "absolute", top: -4, right: -4 },
});
