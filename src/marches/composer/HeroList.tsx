/*
 * Lists the player's heroes with what each would bring to this trip, and reports taps without
 * keeping a choice of its own. Home and bonus set the order of the rows, while `selected` sets the
 * number on each badge. The gift text is worked out here once per hero and handed to its row,
 * where it is both shown and read aloud.
 */
import { StyleSheet, View } from "react-native";
import type { Hero } from "@/client/records/player";
import { BIOME_INFO, HERO_MARCH_SLOT_LEVELS, heroTripGather, toTenth } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { heroWorth, isHome, type HeroTask } from "./heroPick";
import { nightRow } from "./nightRow";

type Props = {
  heroes: Hero[];
  /** Ids in the order of their choice. */
  selected: number[];
  slots: number;
  task: HeroTask;
  onToggle: (heroId: number) => void;
  onBest: () => void;
  onClear: () => void;
};

/** All heroes of the player: who is at home can lead. */
export function HeroList({ heroes, selected, slots, task, onToggle, onBest, onClear }: Props) {
  // Gathering is switched off even for a trip to a node, so rows are sorted by this bonus there
  // too; what a hero gathers is told by `giftOf`.
  const bonus = (hero: Hero) => heroWorth(hero, { ...task, gathering: false });
  // Sorts a copy, as sorting in place would reorder the caller's array. Home comes first, then the
  // larger bonus: 0.1 at home, 0.9 away and 0.3 at home become 0.3, 0.1, 0.9. Equals keep their
  // order.
  const sorted = [...heroes].sort(
    (a, b) => Number(isHome(b)) - Number(isHome(a)) || bonus(b) - bonus(a),
  );
  const [second, third] = HERO_MARCH_SLOT_LEVELS;
  return (
    <>
      <View style={s.tools}>
        <T bold light style={s.count}>{`${selected.length}/${slots} leading`}</T>
        {!task.gathering && <Button small title="BEST" onPress={onBest} />}
        <Button
          small
          title="NONE"
          variant="white"
          disabled={selected.length === 0}
          onPress={onClear}
        />
      </View>
      {sorted.map((hero) => (
        <HeroRow
          key={hero.id}
          hero={hero}
          place={selected.indexOf(hero.id) + 1}
          gift={giftOf(hero, bonus(hero), task)}
          onPress={() => onToggle(hero.id)}
        />
      ))}
      <T light center size={12} style={s.note}>
        {`Up to ${slots} hero${slots > 1 ? "es" : ""} can lead a trip, and their bonuses add up. A bigger Hero House sends more (1 → 2 at Lv ${second} → 3 at Lv ${third}).`}
      </T>
    </>
  );
}

/**
 * The order of the cases matters: a hero who is away gets no numbers, and a gathering trip never
 * reaches the power bonus. Otherwise 0.12 reads as "+12% power", with the biome's name behind it.
 */
function giftOf(hero: Hero, bonus: number, { gathering, biome }: HeroTask): string {
  if (!isHome(hero)) return "on a trip";
  if (gathering) {
    const percent = toTenth(100 * heroTripGather(hero));
    return percent ? `+${percent}% gathering on this trip` : "no gathering ability";
  }
  if (bonus === 0) return "no bonus here";
  return `+${Math.round(100 * bonus)}% power in the ${BIOME_INFO[biome].name.toLowerCase()}`;
}

type RowProps = {
  hero: Hero;
  /** From 1 on; 0 for heroes who stay at home. */
  place: number;
  gift: string;
  onPress: () => void;
};

/**
 * A hero who is not selected has index -1, hence place 0, which is falsy and shows as "+"; the
 * first one chosen shows 1. Heroes on a trip stay in the list, but faded, disabled and without a
 * badge.
 */
function HeroRow({ hero, place, gift, onPress }: RowProps) {
  const away = !isHome(hero);
  // Serves the screen reader's label as well as the visible line, so the two cannot differ.
  const about = `Level ${hero.level} · ${gift}`;
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={`${place > 0 ? "Remove" : "Pick"} ${hero.name}, ${about}`}
      testID={`hero:${hero.template}`}
      squish={0.97}
      disabled={away}
      style={[nightRow, place > 0 && s.chosen, away && s.away]}
      onPress={onPress}
    >
      <View style={s.figure}>
        <HeroPicture hero={hero} height={72} />
      </View>
      <View style={s.texts}>
        <T display light size={16} numberOfLines={1}>
          {hero.name.toUpperCase()}
        </T>
        <T bold size={13} style={s.gift}>
          {about}
        </T>
      </View>
      {!away && (
        <View style={[s.pick, place > 0 && s.picked]}>
          <T display light size={17}>
            {place || "+"}
          </T>
        </View>
      )}
    </Pressy>
  );
}

const s = StyleSheet.create({
  tools: { flexDirection: "row", alignItems: "center", gap: space.sm },
  count: { flex: 1 },
  chosen: { borderColor: colors.green },
  away: { opacity: 0.45 },
  figure: { width: 62, alignItems: "center" },
  texts: { flex: 1, gap: 2 },
  gift: { color: colors.pale },
  pick: {
    width: 34,
    height: 34,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 17,
    borderWidth: 2.5,
    borderColor: colors.pale,
  },
  picked: { borderColor: colors.outline, backgroundColor: colors.green },
  note: { color: colors.pale },
});
