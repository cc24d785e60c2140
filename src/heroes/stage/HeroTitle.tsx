/*
 * Shows a hero's name, land, abilities and any bonus to trip speed as centred lines of text. Name,
 * land and speed come from the catalog by key, so they appear for heroes the player doesn't own
 * too. Only the abilities depend on the hero's own growth.
 */
import { StyleSheet, View } from "react-native";
import type { Hero } from "@/client/records/player";
import { BIOME_INFO, HERO_ABILITY_INFO, heroAbilities, HEROES, type HeroKey } from "@/rules";
import { useShort } from "@/ui/scale";
import { finePercent } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { accents } from "../parts/look";

type Props = { template: HeroKey; hero?: Hero };

/** Who stands on the stage, where they play best, and what they are good at. */
export function HeroTitle({ template, hero }: Props) {
  const { name, affinity, marchSpeed } = HEROES[template];
  const short = useShort();
  // "all" stands for no single land, so it is kept away from the lookup and gets a text of its
  // own.
  const land = affinity === "all" ? null : BIOME_INFO[affinity];
  // Names of more than 16 characters shrink to size 26, and short windows use 24 for every name. A
  // `marchSpeed` of 0.15 reads as +15%.
  return (
    <View style={s.title}>
      <T display light center size={short ? 24 : name.length > 16 ? 26 : 34} numberOfLines={1}>
        {name.toUpperCase()}
      </T>
      <T bold light center size={14}>
        {land ? `${land.emoji} ${land.name.toUpperCase()} HERO` : "🌍 PLAYS IN EVERY LAND"}
      </T>
      <View style={s.abilities}>
        {abilityTexts(template, hero).map((text) => (
          <T key={text} bold size={13} style={s.ability}>
            {text}
          </T>
        ))}
      </View>
      {marchSpeed && (
        <T bold center size={13} style={s.zoomies}>
          {`💨 ZOOMIES · TRIPS +${Math.round(100 * marchSpeed)}% FASTER`}
        </T>
      )}
    </View>
  );
}

/** Each ability stays on one line; the separator belongs to the one before it. */
function abilityTexts(template: HeroKey, hero?: Hero): string[] {
  // Without a hero the values are those of rank 1 and tier 1.
  const { rank, tier } = hero ?? { rank: 1, tier: 1 };
  const abilities = heroAbilities(template, rank, tier).map(({ effect, value }) => {
    const { emoji, label } = HERO_ABILITY_INFO[effect];
    return `${emoji} ${finePercent(value)} ${label.toLowerCase()}`;
  });
  const last = abilities.length - 1;
  // With the dot at the end of a text, a wrapped line never starts with one.
  const texts = abilities.map((text, i) => (i < last ? `${text}  ·  ` : text));
  // The note is added after the separators are set, so no dot stands before it.
  return hero ? texts : [...texts, "  (once unlocked)"];
}

const s = StyleSheet.create({
  title: { paddingHorizontal: space.sm },
  abilities: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  ability: { color: accents.green },
  zoomies: { color: accents.rank },
});
