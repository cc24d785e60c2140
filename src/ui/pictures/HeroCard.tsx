/*
 * Shows the player's heroes as pressable cards, stacked in a list that ends with a note on biome
 * heroes. The list reads the heroes from the game state and hands each to a card, which joins the
 * hero's own fields with the leadership from research and a computed progress. A press leads to
 * the "heroes" place, opened at that hero's template. The list gives its cards no callback, so a
 * press there does nothing else.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { Hero } from "@/client/records/player";
import { heroTemplate, RARITY_INFO } from "@/rules";
import { ProgressBar } from "../meters";
import { Pressy } from "../motion/anim";
import { Panel } from "../panels";
import { Tag } from "../Tag";
import { heroBonusText, heroProgress } from "../text/heroTexts";
import { T } from "../text/Text";
import { colors, space } from "../theme";
import { openPlace } from "../ways/places";
import { Disc } from "./Disc";
import { HeroPicture } from "./HeroPicture";

export function HeroCard({ hero, onOpen }: { hero: Hero; onOpen?: () => void }) {
  const { leadership } = useResearch();
  // The fraction can be undefined: the bar is then left out while the text still shows. A fraction
  // of 0 does draw a bar, as the check below is against undefined and not for truth.
  const { fraction, text } = heroProgress(hero);
  return (
    <Pressy
      accessibilityRole="button"
      onPress={() => {
        // Runs before the place opens, so whatever the owner does here is done by then.
        onOpen?.();
        openPlace("heroes", { template: hero.template });
      }}
    >
      <Panel>
        <View style={styles.row}>
          <Portrait hero={hero} />
          <View style={styles.details}>
            <T display size={17}>
              {hero.name}
            </T>
            <T bold size={12} style={styles.bonus}>
              {heroBonusText(hero, leadership)}
            </T>
            <T bold dim size={12}>
              {`🔷 Rank ${hero.rank} · 🪇 Tier ${hero.tier}`}
            </T>
            {fraction !== undefined && (
              <ProgressBar progress={fraction} color={colors.purple} height={11} />
            )}
            <T dim size={12}>
              {text}
            </T>
          </View>
          <View style={styles.status}>
            <Tag
              text={hero.marchId ? "On a trip" : "Ready"}
              color={hero.marchId ? colors.goldDark : colors.green}
            />
            <T display dim size={22}>
              ›
            </T>
          </View>
        </View>
      </Panel>
    </Pressy>
  );
}

/**
 * The rim's colour comes from the rarity of the hero's template, not from the hero's record. The
 * 3-point rim lies inside the 64 points of the disc, which leaves 58 for the picture of height 52.
 * The 8 points of padding below make room for the level tag, which is placed on the bottom edge of
 * the whole and so overlaps the disc.
 */
function Portrait({ hero }: { hero: Hero }) {
  return (
    <View style={styles.portrait}>
      <Disc
        size={64}
        color="#f7d98a"
        rim={RARITY_INFO[heroTemplate(hero.template).rarity].color}
        rimWidth={3}
      >
        <HeroPicture hero={hero} height={52} />
      </Disc>
      <Tag text={`Lv ${hero.level}`} color={colors.purple} size={13} style={styles.level} />
    </View>
  );
}

/** All the player's heroes. */
export function HeroList() {
  // Undefined while there is no player; the list then shows just the note.
  const heroes = useGame((game) => game.me?.heroes);
  return (
    <View style={styles.list}>
      {heroes?.map((hero) => (
        <HeroCard key={hero.id} hero={hero} />
      ))}
      <View style={styles.note}>
        <T light center size={12}>
          Biome heroes — great in grass, mud or swamp — join you once you collect 10 of their
          shards.
        </T>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.sm },
  note: { opacity: 0.9 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  portrait: { alignItems: "center", paddingBottom: 8 },
  level: { position: "absolute", bottom: 0 },
  details: { flex: 1, gap: 2 },
  bonus: { color: colors.greenDark },
  status: { alignItems: "center", gap: 2 },
});
