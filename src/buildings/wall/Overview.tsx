/*
 * Lets the player judge the Playhouse's defence and choose the wall's heroes by tapping cards.
 * Each render derives the strength, the candidates, the guards and the next slot level from the
 * player record; only the sort order and the busy flag are kept here. A tap goes through `toggle`,
 * which gets either a new list of hero ids or a refusal from `toggleGuard`, then sends the list to
 * the store or shows the refusal as a toast. Nothing is changed on screen ahead of time: the new
 * wall appears once a changed record is passed in.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { BUILDINGS, castleDefense } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { ProgressBar } from "@/ui/meters";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { popupStyles } from "@/ui/popups/popupStyles";
import { finePercent, formatNumber } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { levelOf } from "../bigBuilding";
import {
  awayText,
  guardIds,
  homeLand,
  homeText,
  nextSlotLevel,
  sortHeroes,
  toggleGuard,
  wallCandidates,
  type HeroOrder,
  type WallHero,
} from "./wallHeroes";
import { WallScene } from "./WallScene";

/** The Playhouse's strength, the wall with its heroes, and the heroes to choose from. */
export function Overview({ me }: { me: PlayerState }) {
  // "bonus" ranks by the strength bonus plus the home bonus and breaks ties by level, while
  // "level" looks at the level alone. It orders the cards only, not the heroes on the wall.
  const [order, setOrder] = useState<HeroOrder>("bonus");
  // Goes to every card as `disabled`. A change sends the whole list worked out from the current
  // record, so a second tap before the first has landed would start from the old list and could
  // undo it.
  const [busy, run] = useBusy();
  const defence = castleDefense(me);
  const away = awayText(defence);
  const heroes = wallCandidates(me);
  // Only the ids on open slots, in wall order. The scene below turns them into heroes with
  // `flatMap`, where an id that matches no hero yields an empty array and drops out instead of
  // leaving a hole.
  const guards = guardIds(me);
  // Undefined once every slot is open, and the sentence about another spot is then left out.
  const spot = nextSlotLevel(me);

  // A hero on a trip is not refused: neither this function nor `toggleGuard` looks at `marchId`,
  // and the card merely carries a label.
  function toggle({ id }: WallHero) {
    const next = toggleGuard(me, id);
    // The type of the result tells the outcome: a string is the reason for a refusal, an array is
    // the complete new wall. An empty array is a valid change too, sent when the last guard is
    // taken down.
    if (typeof next === "string") useGame.getState().showToast(next, "info");
    else run(() => useGame.getState().setWallHeroes(next));
  }

  return (
    <ScrollView style={popupStyles.fill} contentContainerStyle={s.body}>
      <Strength total={defence.total} wallLevel={levelOf("wall", me)} />
      <WallScene
        me={me}
        defence={defence}
        guards={guards.flatMap((id) => heroes.find((hero) => hero.id === id) ?? [])}
      />
      {away && (
        <View style={s.warning}>
          <T bold center size={14} style={s.warningText}>
            {away}
          </T>
        </View>
      )}
      <View style={s.intro}>
        <T display light center size={17}>
          ADD HEROES TO DEFENCE
        </T>
        <T light center size={13}>
          {homeText(me) + (spot ? ` Another spot at Wall Lv ${spot}.` : "")}
        </T>
      </View>
      <View style={s.grid}>
        {sortHeroes(heroes, order).map((hero) => (
          <HeroChoice
            key={hero.id}
            hero={hero}
            home={homeLand(me).emoji}
            chosen={guards.includes(hero.id)}
            disabled={busy}
            onPress={() => toggle(hero)}
          />
        ))}
      </View>
      {heroes.length === 0 && (
        <T light center size={14}>
          No heroes yet: tickle a Giant to win one.
        </T>
      )}
      <Pressy
        accessibilityRole="button"
        style={s.sort}
        onPress={() => setOrder(order === "bonus" ? "level" : "bonus")}
      >
        <T bold size={14} style={s.ink}>
          {order === "bonus" ? "Sort: best bonus 🔄" : "Sort: level 🔄"}
        </T>
      </Pressy>
    </ScrollView>
  );
}

/**
 * The bar and its text measure different things: the text is the total defence, the filling is the
 * wall's level against the highest level. The filling has a floor of 0.08, so even level 0 shows a
 * sliver. If the highest level were 25, level 5 would fill 0.2 and level 1 would be lifted from
 * 0.04 to 0.08.
 */
function Strength({ total, wallLevel }: { total: number; wallLevel: number }) {
  return (
    <View style={s.strength}>
      <Disc size={62} color="#3c4c63" rim="#f2c230" rimWidth={4}>
        <Glyph icon="🛡️" size={40} />
      </Disc>
      <View style={s.meter}>
        <T display light size={15}>
          Total Strength
        </T>
        <ProgressBar
          progress={Math.max(0.08, wallLevel / BUILDINGS.wall.maxLevel)}
          color={colors.blue}
          height={28}
          text={formatNumber(total)}
        />
      </View>
    </View>
  );
}

type ChoiceProps = {
  hero: WallHero;
  /** The symbol of the Playhouse's biome. */
  home: string;
  /**
   * True while the hero is on an open slot, not merely somewhere in the stored list.
   */
  chosen: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * The first bonus line is drawn even at zero, in grey, while the home bonus appears only above
 * zero. `!!` matters before `marchId`: a bare 0 would otherwise be rendered outside a text
 * element, which React Native rejects.
 */
function HeroChoice({ hero, home, chosen, disabled, onPress }: ChoiceProps) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={hero.name}
      aria-selected={chosen}
      testID={`hero:${hero.template}`}
      squish={0.96}
      disabled={disabled}
      style={[s.card, chosen && s.chosen]}
      onPress={onPress}
    >
      <Disc size={72} color="#f7d98a" rim={colors.parchmentDeep}>
        <HeroPicture hero={hero} height={62} />
      </Disc>
      <T display size={14} style={s.ink}>{`Lv ${hero.level}`}</T>
      <T bold size={13} style={hero.bonus > 0 ? s.good : s.grey}>
        {`⚔️ ${finePercent(hero.bonus)}`}
      </T>
      {hero.homeBonus > 0 && (
        <T bold size={13} style={s.good}>
          {`${home} ${finePercent(hero.homeBonus)}`}
        </T>
      )}
      {!!hero.marchId && (
        <T display size={11} style={s.trip}>
          ON A TRIP
        </T>
      )}
      {chosen && (
        <View style={s.tick}>
          <Glyph icon="✔️" size={26} />
        </View>
      )}
    </Pressy>
  );
}

/**
 * Three cards of 30% leave a tenth of the row for the gaps; on a narrow screen `minWidth` wins and
 * fewer fit. `tick` is placed absolutely, so choosing a hero does not change the card's height.
 */
const s = StyleSheet.create({
  body: { gap: space.md, paddingBottom: space.lg },
  ink: { color: colors.heading },
  good: { color: colors.greenDark },
  grey: { color: "#7c8296" },
  strength: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingTop: space.md,
  },
  meter: { flex: 1, gap: 3 },
  warning: {
    marginHorizontal: space.md,
    padding: space.sm,
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.redDark,
    backgroundColor: "#ffd4c4",
  },
  warningText: { color: colors.redDark },
  intro: { gap: 2, paddingHorizontal: space.md },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: space.sm,
    paddingHorizontal: space.sm,
  },
  card: {
    width: "30%",
    minWidth: 96,
    alignItems: "center",
    gap: 1,
    padding: 6,
    borderRadius: 12,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: colors.outline,
    backgroundColor: colors.cream,
  },
  chosen: { backgroundColor: "#c9efb2" },
  trip: { color: colors.goldDark },
  tick: { position: "absolute", top: 2, right: 2 },
  sort: {
    alignSelf: "center",
    paddingVertical: 8,
    paddingHorizontal: space.lg,
    borderRadius: 18,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.pearl,
  },
});
