/*
 * Draws a hero as a round sticker and picks the figure by asking the game state whether the player
 * owns that hero. Owned heroes get their picture, others a mystery figure of the same rarity. All
 * measures derive from `size`, except that the rim never gets thinner than 1.5.
 */
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { heroTemplate } from "@/rules";
import { Disc } from "@/ui/pictures/Disc";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { MysteryFigure } from "@/ui/rewards/Mystery";
import { ownedHero } from "../roster";

type Props = { template: string; size: number };

/** A hero's portrait as on its stickers. The face shows once the player owns the hero. */
export function HeroSticker({ template, size }: Props) {
  const owned = useGame(({ me }) => !!me && !!ownedHero(me.heroes, template));
  return (
    <Disc
      size={size}
      color="#bfe6ff"
      rim="#ffffff"
      rimWidth={Math.max(1.5, size / 16)}
      style={s.disc}
    >
      {owned ? (
        <HeroPicture hero={{ template }} height={1.9 * size} style={{ top: 0.04 * size }} />
      ) : (
        <MysteryFigure
          rarity={heroTemplate(template).rarity}
          height={0.95 * size}
          style={{ top: 0.06 * size }}
        />
      )}
    </Disc>
  );
}

/**
 * Content starts at the top of the disc, since the hero's picture is 1.9 times as high as the
 * disc.
 */
const s = StyleSheet.create({
  disc: { justifyContent: "flex-start", boxShadow: "0 0 6px rgba(79,216,255,0.7)" },
});
