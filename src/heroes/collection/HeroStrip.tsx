import { ScrollView, StyleSheet } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { HEROES, type HeroKey } from "@/rules";
import { Pressy } from "@/ui/anim";
import { useShort } from "@/ui/scale";
import { ownedFirst, ownedHero } from "../heroOrder";
import { HeroBadges, HeroMedal } from "./HeroMedal";

type Props = {
  me: PlayerState;
  selected: HeroKey;
  onPick: (template: HeroKey) => void;
  /** The phone's lower bar. */
  bottom: number;
};

/** All heroes in a row. */
export function HeroStrip({ me, selected, onPick, bottom }: Props) {
  const { heroes, items } = me;
  const size = useShort() ? 62 : 76;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={s.strip}
      contentContainerStyle={[s.row, { paddingBottom: bottom + 8 }]}
    >
      {ownedFirst(heroes).map((template) => {
        const one = { template, hero: ownedHero(heroes, template), items };
        const shown = template === selected;
        return (
          <Pressy
            key={template}
            accessibilityRole="button"
            accessibilityLabel={HEROES[template].name}
            accessibilityState={{ selected: shown }}
            testID={`strip:${template}`}
            style={s.hero}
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

const s = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  // the scroller cuts what sticks out: tags above, and the enlarged medal at its ends
  row: { gap: 10, paddingTop: 12, paddingHorizontal: 8 },
  hero: { alignItems: "center", gap: 4 },
});
