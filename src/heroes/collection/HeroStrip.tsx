import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import type { Hero, PlayerState } from "@/client/records/player";
import { HEROES, type HeroKey } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { useShort } from "@/ui/scale";
import { ownedFirst, ownedHero } from "../roster";
import { HeroBadges, HeroMedal } from "./HeroMedal";

type Props = {
  me: PlayerState;
  selected: HeroKey;
  onPick: (template: HeroKey) => void;
  /** The phone's lower bar. */
  bottom: number;
};

/** All heroes in a row, which keeps the one on the stage in its middle. */
export function HeroStrip({ me, selected, onPick, bottom }: Props) {
  const { heroes, items } = me;
  const size = useShort() ? 62 : 76;
  const order = ownedFirst(heroes);
  const column = columnFor(heroes);

  const strip = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const x = SIDE + (order.indexOf(selected) + 0.5) * column - width / 2;
  useEffect(() => strip.current?.scrollTo({ x, animated: true }), [x]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={s.strip}
      contentContainerStyle={[s.row, { paddingBottom: bottom + 8 }]}
      // before that there is nowhere to scroll to
      onContentSizeChange={() => strip.current?.scrollTo({ x, animated: false })}
    >
      {order.map((template) => {
        const one = { template, hero: ownedHero(heroes, template), items };
        const shown = template === selected;
        return (
          <Pressy
            key={template}
            accessibilityRole="button"
            accessibilityLabel={HEROES[template].name}
            accessibilityState={{ selected: shown }}
            testID={`strip:${template}`}
            style={[s.hero, { width: column }]}
            onPress={() => onPick(template)}
          >
            <HeroMedal {...one} size={size} selected={shown} />
            <HeroBadges {...one} levelIcon="🍖" />
          </Pressy>
        );
      })}
    </ScrollView>
  );
}

const SIDE = 4;

/** Wide enough for the longest badges, which grow by a digit at a time. */
const columnFor = (heroes: readonly Hero[]) =>
  Math.max(
    88,
    ...heroes.map(({ rank, tier, level }) => 48 + 8.5 * `${rank}${tier}${level}`.length),
  );

const s = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  // the scroller cuts what sticks out: tags above, and the enlarged medal at its ends
  row: { paddingTop: 12, paddingHorizontal: SIDE },
  hero: { alignItems: "center", gap: 4 },
});
