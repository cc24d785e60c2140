/*
 * Draws the player's heroes as a column of cards, each of which can be pressed as a whole. The
 * list reads the heroes from the game's state and hands each record to a card, which adds the
 * leadership from research to the bonus line and draws the portrait. A press leads to the "heroes"
 * place with the hero's template. Nothing is kept here: every card follows from its hero record
 * and the leadership.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { Hero } from "@/client/records/player";
import { heroTemplate, ownRow, RARITY_INFO } from "@/rules";
import { Pressy } from "./anim";
import { Glyph } from "./Glyph";
import { heroBonusText, heroProgress } from "./heroTexts";
import { ProgressBar } from "./meters";
import { Panel } from "./panels";
import { Picture } from "./Picture";
import { openPlace } from "./places";
import { HERO_SPRITES, type Sprite } from "./sprites";
import { T } from "./Text";
import { colors, space } from "./theme";

/**
 * Whether the hero is away hangs on `marchId` alone: any truthy id turns the pill from green
 * "Ready" to gold "On a trip".
 */
export function HeroCard({ hero, onOpen }: { hero: Hero; onOpen?: () => void }) {
  const { leadership } = useResearch();
  // The text is drawn in either case, the bar only with a fraction. The check is against undefined
  // and not for a falsy value, so a fraction of 0 still shows an empty bar.
  const { fraction, text } = heroProgress(hero);
  return (
    <Pressy
      accessibilityRole="button"
      onPress={() => {
        // The caller's own step runs before the place opens. It is optional, and the list below
        // passes none.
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
            <View style={[styles.pill, hero.marchId ? styles.away : styles.ready]}>
              <T display light size={11}>
                {hero.marchId ? "On a trip" : "Ready"}
              </T>
            </View>
            <T display dim size={22}>
              ›
            </T>
          </View>
        </View>
      </Panel>
    </Pressy>
  );
}

function Portrait({ hero }: { hero: Hero }) {
  // A hero without a sprite falls back to its emoji. A sprite is 52 high and as wide as its aspect
  // asks: 0.5 gives 26, 1.5 gives 78, which stands out beyond the 64 wide disc.
  const sprite = ownRow<Sprite>(HERO_SPRITES, hero.template);
  // Here is no fallback as for the sprite: the template must lead to a rarity that has a row in
  // `RARITY_INFO`.
  const borderColor = RARITY_INFO[heroTemplate(hero.template).rarity].color;
  return (
    <View style={styles.portrait}>
      <View style={[styles.medallion, { borderColor }]}>
        {sprite ? (
          <Picture
            source={sprite.source}
            resizeMode="contain"
            style={{ height: 52, width: 52 * sprite.aspect }}
          />
        ) : (
          <Glyph icon={hero.emoji} size={40} />
        )}
      </View>
      <View style={styles.level}>
        <T display light size={13}>{`Lv ${hero.level}`}</T>
      </View>
    </View>
  );
}

/** All the player's heroes. */
export function HeroList() {
  // Without a player this is undefined, and then, as with an empty list, only the note is drawn.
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

/**
 * The portrait's 8 points of bottom padding let the level label, pinned to its bottom, hang below
 * the disc instead of covering more of it.
 */
const styles = StyleSheet.create({
  list: { gap: space.sm },
  note: { opacity: 0.9 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  portrait: { alignItems: "center", paddingBottom: 8 },
  medallion: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 3,
    backgroundColor: "#f7d98a",
    alignItems: "center",
    justifyContent: "center",
  },
  level: {
    position: "absolute",
    bottom: 0,
    paddingHorizontal: 6,
    paddingBottom: 1,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.purple,
  },
  details: { flex: 1, gap: 2 },
  bonus: { color: colors.greenDark },
  status: { alignItems: "center", gap: 2 },
  pill: {
    paddingHorizontal: 7,
    paddingTop: 1,
    paddingBottom: 2,
    borderRadius: 10,
    borderWidth: 2.5,
    borderColor: colors.outline,
  },
  ready: { backgroundColor: colors.green },
  away: { backgroundColor: colors.gold },
});
