/*
 * Shows the heroes of one side in a battle report, one row each. Level, tier and rank come from
 * the reader's own hero where one matches, while name and bonus stay as the report has them.
 * HeroesPanel does the matching against the game state, and HeroRow falls back on the report when
 * it gets no match.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { Hero } from "@/client/records/player";
import type { BattleSide, ReportHero } from "@/client/records/reports";
import { LevelBadge } from "@/ui/controls/buttons";
import { ProgressBar } from "@/ui/meters";
import { Disc } from "@/ui/pictures/Disc";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { formatNumber, wholePercent } from "@/ui/text/format";
import { heroProgress } from "@/ui/text/heroTexts";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { ReportPanel } from "./panels";
import { sideHeroes } from "./sides";

type Props = {
  side: BattleSide;
  /** What each of them has learned. */
  xp?: number;
  /** A clan mate's: their heroes stand as the report tells, whatever the reader's are like. */
  shared: boolean;
};

/** The heroes of a trip, as they are today. */
export function HeroesPanel({ side, xp, shared }: Props) {
  // Undefined until the player is there; the rows then show the report's figures.
  const owned = useGame(({ me }) => me?.heroes);
  const heroes = sideHeroes(side);
  return (
    <ReportPanel title={`HEROES (${heroes.length})`}>
      {heroes.map((hero, i) => {
        // Heroes are matched by template. In a shared report the search is skipped, or the
        // reader's own hero of the same template would lend its level to a clan mate's.
        const own = shared ? undefined : owned?.find(({ template }) => template === hero.template);
        return <HeroRow key={i} hero={hero} own={own} xp={xp} />;
      })}
    </ReportPanel>
  );
}

function HeroRow({ hero, own, xp }: { hero: ReportHero; own?: Hero; xp?: number }) {
  // One source is used for all three values, never a mix of both, and a field missing from it
  // counts as 1. The bar needs an owned hero: it is empty without one, and full where heroProgress
  // gives no fraction. An xp of 0 hides its line; the double negation keeps a bare 0 from being
  // rendered outside a text element, which React Native does not allow.
  const { level = 1, tier = 1, rank = 1 } = own ?? hero;
  return (
    <View style={s.row}>
      <View style={s.portrait}>
        <Disc size={66} color="#f7d98a" rim={colors.goldDark} rimWidth={3}>
          <HeroPicture hero={{ ...hero, template: hero.template ?? "" }} height={54} />
        </Disc>
        <View style={s.level}>
          <LevelBadge level={level} color={colors.purple} />
        </View>
        <ProgressBar
          progress={own ? (heroProgress(own).fraction ?? 1) : 0}
          color={colors.purple}
          height={10}
        />
      </View>
      <View style={s.texts}>
        <T display size={16} numberOfLines={1}>
          {hero.name}
        </T>
        {!!xp && <T display size={15} style={s.gain}>{`+${formatNumber(xp)} XP`}</T>}
        <View style={s.stats}>
          <T bold size={12}>{`🪇 Tier: ${tier}`}</T>
          <T bold size={12}>{`🔷 Rank: ${rank}`}</T>
          <T bold size={12} style={s.gain}>
            {wholePercent(hero.bonus)}
          </T>
        </View>
      </View>
    </View>
  );
}

/**
 * The level badge is taken out of the flow and overlaps the top right corner of the portrait, so
 * it adds no height to the column with the progress bar.
 */
const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.md },
  portrait: { width: 72, gap: 3 },
  level: { position: "absolute", top: -4, right: -4 },
  texts: { flex: 1, gap: 3 },
  stats: { flexDirection: "row", flexWrap: "wrap", columnGap: 10, rowGap: 2 },
  gain: { color: colors.greenDark },
});
