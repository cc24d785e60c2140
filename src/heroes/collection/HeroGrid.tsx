/*
 * Fills a window with medals of the heroes, three to a row, under a row of chips that choose the
 * order. The chosen sort, the owned heroes and the leadership research go into sortedHeroes, and
 * the resulting list of keys drives the cells. Each cell looks up its own hero record again, as
 * the list holds keys alone. A press hands the key to the parent, which is also the one to close
 * the window.
 */
import { useMemo, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { BIOME_INFO, HEROES, type HeroKey } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { CloseMark } from "@/ui/windows/CloseMark";
import { GameWindow } from "@/ui/windows/GameWindow";
import { accents, ground } from "../parts/look";
import { ownedHero, strengthOf } from "../roster";
import { HeroBadges, HeroMedal } from "./HeroMedal";
import { HERO_SORTS, sortedHeroes, type HeroSort } from "./heroSorts";

type Props = { me: PlayerState; onPick: (template: HeroKey) => void; onClose: () => void };

/** Every hero of the game, to compare and to pick. */
export function HeroGrid({ me, onPick, onClose }: Props) {
  const { heroes, items } = me;
  const { top, bottom } = useSafeAreaInsets();
  const { leadership } = useResearch();
  // Lives as long as the window is mounted, so a grid that is opened again starts with strength.
  const [sort, setSort] = useState<HeroSort>("strength");
  // Sorting looks up heroes and strengths in its comparisons, so the order is kept until one of
  // its three inputs changes. A change in the bag alone does not sort again.
  const order = useMemo(() => sortedHeroes(heroes, sort, leadership), [heroes, sort, leadership]);
  return (
    <GameWindow onClose={onClose}>
      <View style={[s.screen, { paddingTop: top + space.sm }]}>
        <View style={s.head}>
          <T display light size={30}>
            HERO HOUSE
          </T>
          <T bold style={s.count}>{`${heroes.length} of ${order.length} heroes`}</T>
          <CloseMark onPress={onClose} />
        </View>
        <SortChips value={sort} onChange={setSort} />
        <ScrollView contentContainerStyle={[s.grid, { paddingBottom: bottom + space.lg }]}>
          {order.map((template) => {
            // Medal and badges take the same three props, so both are fed from one object. The
            // hero is undefined for those still to be won.
            const one = { template, hero: ownedHero(heroes, template), items };
            // An affinity of "all" belongs to no single land, hence its own globe instead of a
            // look into BIOME_INFO.
            const { name, affinity } = HEROES[template];
            // A fraction, shown as a whole percentage: 0.256 becomes 26%. The sort compares much
            // finer steps, so two cells with the same percentage can still have a fixed order
            // between them.
            const strength = strengthOf(template, one.hero, leadership);
            return (
              <Pressy
                key={template}
                accessibilityRole="button"
                accessibilityLabel={name}
                testID={`grid:${template}`}
                style={s.cell}
                onPress={() => onPick(template)}
              >
                <HeroMedal {...one} size={96}>
                  <View style={s.land}>
                    <Glyph
                      icon={affinity === "all" ? "🌍" : BIOME_INFO[affinity].emoji}
                      size={16}
                    />
                  </View>
                </HeroMedal>
                <HeroBadges {...one} levelIcon="🎂" />
                <T display light size={13} style={s.strength}>
                  {`⚔️ ${Math.round(100 * strength)}%`}
                </T>
              </Pressy>
            );
          })}
        </ScrollView>
      </View>
    </GameWindow>
  );
}

type ChipsProps = { value: HeroSort; onChange: (sort: HeroSort) => void };

/**
 * Keeps no state of its own: the chosen chip follows value, and a press only reports the key.
 */
const SortChips = ({ value, onChange }: ChipsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={s.chips}
    contentContainerStyle={s.chipRow}
  >
    {HERO_SORTS.map(({ key, label }) => (
      <Pressy
        key={key}
        accessibilityRole="button"
        accessibilityState={{ selected: key === value }}
        testID={`sort:${key}`}
        style={[s.chip, key === value && s.chosen]}
        onPress={() => onChange(key)}
      >
        <T bold light size={14}>
          {label}
        </T>
      </Pressy>
    ))}
  </ScrollView>
);

/**
 * Three cells of 33.33% fill a row almost to the edge, so the grid has a gap between rows only;
 * one between columns would push the third cell onto the next line. The chips have flexGrow 0
 * because a ScrollView otherwise grows into free height. Unchosen chips carry a border as well, so
 * choosing one does not change its size.
 */
const s = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ground.dark },
  head: { paddingHorizontal: space.lg },
  count: { color: accents.rank },
  chips: { flexGrow: 0, flexShrink: 0 },
  chipRow: { gap: 6, paddingHorizontal: space.md, paddingVertical: space.sm },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: ground.button,
    backgroundColor: ground.box,
  },
  chosen: { borderColor: accents.rank, backgroundColor: "#4a3210" },
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: space.lg, paddingTop: space.md },
  cell: { width: "33.33%", alignItems: "center", gap: 3 },
  land: { position: "absolute", top: 0, left: 0 },
  strength: { color: accents.green },
});
