/*
 * Builds the card of a fight between two sides. The attacker stands on the left and the defender
 * on the right whoever reads it; the reader's role decides portraits, loot title, wording and
 * which side counts as `mySide`. `victory` is the reader's result, so the attacker's has to be
 * derived from it.
 */
import type { BattleBody, BattleSide } from "@/client/records/reports";
import { troopPower } from "@/rules";
import {
  foe,
  own,
  place,
  resourceList,
  sentence,
  you,
  type CardPicture,
  type FightCard,
  type Fighter,
  type Segment,
  type Teller,
} from "./cardModel";
import { sideHeroes } from "./sides";

/** A fight against another player, or for the Royal Crib. */
export function pillowFightCard(body: BattleBody, who: Teller): FightCard {
  const { role, victory, crib, loot, attacker, defender, x, y } = body;
  const attacked = role === "attacker";
  // True when the reader attacked and won, or defended and lost: for a beaten defender, false ===
  // false makes the attacker the winner.
  const attackerWon = victory === attacked;
  // The reader's portrait comes from the teller, as the teller may have another avatar than the
  // record. A recorded power counts even when it is 0; only a missing one is worked out from the
  // troops.
  const side = (one: BattleSide, mine: boolean, won: boolean): Fighter => ({
    portrait: mine ? { avatar: who.avatar } : foePicture(one, crib),
    name: one.name,
    power: one.power ?? troopPower(one.troops ?? {}),
    won,
    mine,
  });
  // At the Royal Crib the guards stay empty, even if the defender has heroes.
  return {
    kind: "fight",
    battle: true,
    title: "TICKLE REPORT",
    result: victory ? "HOORAY!" : "OH NO!",
    good: victory,
    left: side(attacker, attacked, attackerWon),
    right: side(defender, !attacked, !attackerWon),
    summary: story(body, who),
    heroes: sideHeroes(attacker),
    guards: crib ? [] : sideHeroes(defender),
    rewardsTitle: "REWARDS",
    rewards: [],
    loot: {
      title: attacked ? "TREATS GRABBED" : "TREATS LOST",
      lost: !attacked,
      res: resourceList(loot),
    },
    mySide: attacked ? attacker : defender,
    foe: attacked ? defender : attacker,
    armies: [attacker, defender],
    x,
    y,
  };
}

/** At the Royal Crib the Bedtime Vampire may be the foe: a power without babies. */
const foePicture = ({ power, troops = {} }: BattleSide, crib?: boolean): CardPicture => ({
  glyph: crib && power != null && Object.keys(troops).length === 0 ? "🧛" : "🏠",
});

/**
 * Segments are joined without separators, so the texts carry their own spaces. Names stay separate
 * segments to keep their side's colour.
 */
function story({ role, victory, crib, attacker, defender }: BattleBody, who: Teller): Segment[] {
  const attacked = role === "attacker";
  const other = foe((attacked ? defender : attacker).name);
  // Handled first, since the wording at the crib is the same for attacker and defender.
  if (crib) {
    const at = [" won the pillow fight at the ", place("Royal Crib")] as const;
    return victory
      ? sentence(you(who), ...at, " against ", other, "!")
      : sentence(other, ...at, ".");
  }
  if (attacked) {
    return victory
      ? sentence(you(who), " won the pillow fight at ", other, "'s Playhouse!")
      : sentence(other, " won the pillow fight against ", own("your"), " babies.");
  }
  return victory
    ? sentence(you(who), " won the pillow fight against ", other, "!")
    : sentence(other, " won a pillow fight at ", own("your"), " Playhouse.");
}
