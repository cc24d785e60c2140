/*
 * Draws the round portrait of a hero and the small badges that go under it, for both the grid and
 * the strip. The two parts are separate but take the same template, hero and items, and both treat
 * a missing hero as one who has yet to join. The portrait then shows a mystery figure, and the
 * badges shrink to a single sticker count. What a hero is ready for is worked out from the bag and
 * passed through the device settings before it becomes a tag.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSettings, shownHeroNeed } from "@/client/phone/deviceSettings";
import type { Hero, PlayerState } from "@/client/records/player";
import {
  HERO_UNLOCK_SHARDS,
  HEROES,
  heroNeed,
  RARITY_INFO,
  type HeroKey,
  type HeroNeed,
} from "@/rules";
import { Disc } from "@/ui/pictures/Disc";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { MysteryFigure } from "@/ui/rewards/Mystery";
import { Tag } from "@/ui/Tag";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { HeroSticker } from "../parts/HeroSticker";
import { accents } from "../parts/look";

/**
 * Typed as a full Record, so a new HeroNeed does not compile until it has a tag here.
 */
const NEED_TAGS: Record<HeroNeed, { text: string; color: string }> = {
  unlock: { text: "JOIN!", color: "#3fbf5a" },
  rank: { text: "RANK UP!", color: "#e8a21c" },
  tier: { text: "TIER UP!", color: "#b05cf0" },
  capped: { text: "NEEDS TIER", color: "#7c8496" },
};

type MedalProps = {
  template: HeroKey;
  hero?: Hero;
  items: PlayerState["items"];
  /**
   * The pictures scale with it. At 96 a hero is drawn about 190 high and starts about 3 from the
   * top, so the disc has room for the upper half.
   */
  size: number;
  selected?: boolean;
  children?: ReactNode;
};

/** A hero down to the waist, and what the hero is ready for. Who has yet to join hides under a blanket. */
export function HeroMedal({ template, hero, items, size, selected, children }: MedalProps) {
  const { rarity } = HEROES[template];
  // Has to be a six-digit hex colour: the disc appends 40 to it as the alpha, which makes its
  // ground about a quarter opaque.
  const { color } = RARITY_INFO[rarity];
  // Empty when there is nothing to show, and then the medal has no tag.
  const need = shownHeroNeed(heroNeed(template, hero, items), useSettings());
  return (
    <View style={selected && s.selected}>
      <Disc
        size={size}
        color={`${color}40`}
        rim={selected ? "#ffffff" : color}
        rimWidth={3}
        style={s.disc}
      >
        {hero ? (
          <HeroPicture hero={hero} height={1.98 * size} style={{ top: 0.03 * size }} />
        ) : (
          <MysteryFigure rarity={rarity} height={0.75 * size} style={{ top: 0.08 * size }} />
        )}
      </Disc>
      {children}
      {need && <Tag {...NEED_TAGS[need]} size={10} style={s.need} />}
    </View>
  );
}

type BadgesProps = Pick<MedalProps, "template" | "hero" | "items"> & { levelIcon: string };

/** Rank, tier and level of a hero, or the stickers that the player has to wake it up. */
export function HeroBadges({ template, hero, items, levelIcon }: BadgesProps) {
  // Made before the branch because both outcomes show it: beside the stickers held, or beside the
  // rank.
  const sticker = <HeroSticker template={template} size={14} />;
  if (!hero) {
    const held = items[HEROES[template].shard] ?? 0;
    return <Badge icon={sticker} n={`${held}/${HERO_UNLOCK_SHARDS}`} />;
  }
  return (
    <View style={s.badges}>
      <Badge icon={sticker} n={hero.rank} />
      <Badge icon="🪇" n={hero.tier} />
      <Badge icon={levelIcon} n={hero.level} color={accents.xp} />
    </View>
  );
}

type BadgeProps = { icon: ReactNode; n: number | string; color?: string };

function Badge({ icon, n, color = accents.rank }: BadgeProps) {
  // Emoji arrive as strings and need a Glyph around them; an element such as the sticker is drawn
  // as it is.
  return (
    <View style={s.badge}>
      {typeof icon === "string" ? <Glyph icon={icon} size={12} /> : icon}
      <T display light size={12} style={{ color }}>
        {n}
      </T>
    </View>
  );
}

/**
 * Scaling is a transform and leaves the layout alone, so neighbours stay put when a medal is
 * selected. The tag sticks out 9 above the medal, and a parent that clips has to leave room for
 * it.
 */
const s = StyleSheet.create({
  selected: { transform: [{ scale: 1.08 }] },
  disc: { justifyContent: "flex-start" },
  need: { position: "absolute", top: -9 },
  badges: { flexDirection: "row", justifyContent: "center", gap: 3 },
  badge: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 1 },
});
