/*
 * Draws one row of hero places: a label, then for each entry of PLACES a locked, a taken or a free
 * place. Heroes fill the open places from the left in the order of the list, so removing one moves
 * the later ones up. Nothing is kept here: a tap on a taken place hands the hero's id to onRemove,
 * and the row changes when the parent passes a new list.
 */
import { StyleSheet, View } from "react-native";
import type { Hero } from "@/client/records/player";
import { HERO_MARCH_SLOT_LEVELS } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { heroWorth, type HeroTask } from "./heroPick";

type Props = {
  heroes: Hero[];
  /** Places that the Hero House has opened. */
  slots: number;
  task: HeroTask;
  onRemove: (heroId: number) => void;
};

/**
 * One entry per place, the leading 0 being the place that needs no level. The entries also serve
 * as React keys, so the levels must differ from each other and from 0.
 */
const PLACES = [0, ...HERO_MARCH_SLOT_LEVELS];

/** The places of a trip's heroes. */
export const HeroSlots = ({ heroes, slots, task, onRemove }: Props) => (
  <View style={s.row}>
    <T bold light size={12} style={s.label}>
      {task.gathering ? "HEROES\n(earn XP)" : "LEADERS"}
    </T>
    {PLACES.map((level, i) => {
      // The lock is tested before the hero, so a hero beyond the open places is not drawn. With 2
      // slots, places 0 and 1 are open and those from index 2 on show their level.
      if (i >= slots) return <Locked key={level} level={level} />;
      // Past the end of the list this is undefined, which makes an open place a free one.
      const hero = heroes[i];
      return hero ? (
        <Taken key={level} hero={hero} worth={heroWorth(hero, task)} onRemove={onRemove} />
      ) : (
        <View key={level} style={[s.place, s.free]}>
          <T display size={30} style={s.plus}>
            +
          </T>
        </View>
      );
    })}
  </View>
);

const Locked = ({ level }: { level: number }) => (
  <View style={s.place}>
    <Glyph icon="🔒" size={18} />
    <T bold size={11} style={s.locked}>{`Nap Lv ${level}`}</T>
  </View>
);

type TakenProps = { hero: Hero; worth: number; onRemove: (heroId: number) => void };

/**
 * The worth is a fraction: 0.125 reads +13%. The green strip goes by the unrounded value, so 0.004
 * reads +0% but is still green.
 */
const Taken = ({ hero, worth, onRemove }: TakenProps) => (
  <Pressy
    accessibilityRole="button"
    accessibilityLabel={`Remove ${hero.name}`}
    style={[s.place, s.taken]}
    onPress={() => onRemove(hero.id)}
  >
    <HeroPicture hero={hero} height={44} />
    <View style={[s.worth, worth > 0 && s.helps]}>
      <T display light size={11}>{`+${Math.round(100 * worth)}%`}</T>
    </View>
  </Pressy>
);

const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  label: { width: 66 },
  place: {
    flex: 1,
    height: 58,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    borderWidth: 2,
    borderColor: "rgba(255,255,255,0.14)",
    backgroundColor: "rgba(255,255,255,0.06)",
    overflow: "hidden",
  },
  free: { borderStyle: "dashed", borderColor: colors.green },
  plus: { color: colors.green },
  taken: { justifyContent: "flex-start", borderColor: colors.gold },
  locked: { color: colors.pale },
  worth: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: "center",
    backgroundColor: colors.slate,
  },
  helps: { backgroundColor: colors.greenDark },
});
