/*
 * Joins the slots and the list of heroes to one choice. Both show the draft's heroes and share one
 * `toggle`, so removing from a slot and tapping a row take the same path to `onChange`.
 */
import { StyleSheet, View } from "react-native";
import type { Hero } from "@/client/records/player";
import { space } from "@/ui/theme";
import type { Choice, Draft, Errand } from "./draft";
import { HeroList } from "./HeroList";
import { toggledHero } from "./heroPick";
import { HeroSlots } from "./HeroSlots";

type Props = {
  errand: Errand;
  all: Hero[];
  draft: Draft;
  leadership: number;
  onChange: (heroes: Choice["heroes"]) => void;
};

/** The heroes who lead the trip. A tap starts from those on show, whoever has picked them. */
export function HeroChoice({ errand, all, draft, leadership, onChange }: Props) {
  const { heroes, slots } = draft;
  // Taken from the draft, not from the stored choice, which may be the word "best" instead of a
  // list.
  const chosen = heroes.map(({ id }) => id);
  const task = { gathering: errand.target.kind === "node", biome: errand.biome, leadership };
  // Slots call this to remove, rows to add or remove.
  const toggle = (id: number) => onChange(toggledHero(chosen, id, slots));
  return (
    <View style={s.list}>
      <HeroSlots heroes={heroes} slots={slots} task={task} onRemove={toggle} />
      <HeroList
        heroes={all}
        selected={chosen}
        slots={slots}
        task={task}
        onToggle={toggle}
        onBest={() => onChange("best")}
        onClear={() => onChange([])}
      />
    </View>
  );
}

const s = StyleSheet.create({ list: { gap: space.sm, paddingHorizontal: space.sm } });
