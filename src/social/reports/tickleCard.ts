/*
 * Turns the battle body of a fight against a monster into the card that the report screen draws.
 * isTickle has to come first, because the code after it reads monster without a check. tickleCard
 * builds both sides and the result, and takes the sentence, the note and the medals from story,
 * aftermath and finds. Whether a hero has a template decides where the XP goes, so card and medals
 * get the same answer.
 */
import type { BattleBody } from "@/client/records/reports";
import {
  heroesTogether,
  huntPower,
  monsterName,
  monsterRequiredPower,
  monsterStrength,
} from "@/rules";
import {
  foe,
  place,
  resourceList,
  sentence,
  you,
  type FightCard,
  type ReportMedal,
  type Segment,
  type Teller,
} from "./cardModel";
import { addItem, CLAN_CHEST_TILE, heroXpTile, taskTile } from "./medals";
import { sideHeroes } from "./sides";

/**
 * The type promises a monster but not its damage, which is why the fields below still have
 * defaults.
 */
type TickleBody = BattleBody & { monster: NonNullable<BattleBody["monster"]> };

/** A tickle without effect has a damage of 0; a pillow fight has none. */
export const isTickle = (body: BattleBody): body is TickleBody => body.monster?.damage != null;

/** A fight against a monster or a giant. */
export function tickleCard(body: TickleBody, who: Teller): FightCard {
  const { monster, victory, loot, attacker, heroXp, brew, x, y } = body;
  const { kind, level, slain, health = 0, damage = 0 } = monster;
  const heroes = sideHeroes(attacker);
  // heroes that the app knows have a panel of their own, with the XP
  const known = heroes.some(({ template }) => template);
  // The heroes' bonuses are joined first, since the power shown for the player counts troops and
  // bonus together.
  const bonus = heroesTogether(heroes.map((hero) => hero.bonus));
  return {
    kind: "fight",
    battle: true,
    title: "TICKLE REPORT",
    result: slain ? "SWEET DREAMS!" : victory ? "GIGGLES!" : "TOO WEAK",
    good: victory,
    left: {
      portrait: { avatar: who.avatar },
      name: who.username,
      power: huntPower(attacker.troops ?? {}, bonus),
      won: victory,
      mine: true,
    },
    right: {
      portrait: { monster: kind },
      name: monsterName(kind),
      tag: `[Lv ${level}]`,
      power: monsterRequiredPower(monsterStrength(kind, level)),
      won: !victory,
      mine: false,
    },
    summary: story(body, who),
    note: aftermath(body),
    heroes: known ? [] : heroes,
    rewardsTitle: "REWARDS",
    rewards: finds(body, known),
    loot: { title: "TREATS FOUND", lost: false, res: resourceList(loot) },
    mySide: attacker,
    hp: { health: slain ? 0 : health, damage },
    heroXp,
    brew,
    x,
    y,
  };
}

/**
 * Slain is asked before victory, as in the card's result. A victory with damage 40 and health 60
 * reads "for 40%. 60% grumpy left".
 */
function story({ monster, victory }: TickleBody, who: Teller): Segment[] {
  const { kind, level, slain, damage, health = 0 } = monster;
  const name = foe(`${monsterName(kind)} [Lv ${level}]`);
  if (slain) return sentence(you(who), " tickled ", name, " to sleep!");
  if (victory) {
    const left = place(`${health}% grumpy left`);
    return sentence(you(who), " tickled ", name, ` for ${damage}%. `, left);
  }
  return sentence(you(who), " couldn’t make ", name, " giggle. Send more babies or a hero!");
}

/**
 * A woken titan takes precedence: with both a titan and piles, the piles go unmentioned.
 */
function aftermath({ titan, gemPiles }: TickleBody): string | undefined {
  if (titan) {
    return `⚠️ The fight woke a ${monsterName(titan.kind)} (Lv ${titan.level}) right where it fell!`;
  }
  if (!gemPiles) return undefined;
  return `💎 The giant left ${gemPiles} sparkle piles around where it fell asleep. Go gather them!`;
}

/**
 * Medals stand in the order of these lines, and a count of 0 adds none.
 */
function finds(body: TickleBody, knownHeroes: boolean): ReportMedal[] {
  const { item, token, feast, relics, brewToken, clanChest, taskPoints, heroXp } = body;
  const medals: ReportMedal[] = [];
  if (item) addItem(medals, item);
  if (token) addItem(medals, token);
  if (feast) addItem(medals, "heroFeast", feast);
  if (relics) addItem(medals, "heroRelic", relics);
  if (brewToken) addItem(medals, brewToken);
  if (clanChest) medals.push(CLAN_CHEST_TILE);
  if (taskPoints) medals.push(taskTile(taskPoints));
  if (heroXp && !knownHeroes) medals.push(heroXpTile(heroXp));
  return medals;
}
