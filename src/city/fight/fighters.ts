import type { GuardianWin, PlayerState } from "@/client/records/player";
import { squadOf } from "@/marches/figures/squad";
import { guardianAt, ownRow } from "@/rules";
import { HERO_SPRITES, TROOP_SPRITES, type Sprite } from "@/ui/pictures/sprites";
import type { Foot } from "../plan/cityLayout";
import type { Run } from "./fightMotion";

export type Fighter = { id: string; sprite: Sprite; hero: boolean };

const MOST_HEROES = 3;

type Home = Pick<PlayerState, "heroes" | "troops">;

/**
 * Who runs out to a guardian: heroes first, then a baby of each kind that there are most of. Not whom this
 * giant or one of the next fights still keeps: the player owns them, but has yet to see them freed.
 */
export function fightersOf(
  { heroes, troops }: Home,
  win: GuardianWin,
  waiting: GuardianWin[],
): Fighter[] {
  const kept = [win, ...waiting].map(({ hero }) => hero);
  const home = heroes.flatMap(({ id, template, marchId }) => {
    const free = marchId == null && !kept.includes(template);
    const sprite = free && ownRow<Sprite>(HERO_SPRITES, template);
    return sprite ? { id: `h${id}`, sprite, hero: true } : [];
  });
  const babies = guardianAt(win.spot).heroOnly ? [] : squadOf(troops);
  return [
    ...home.slice(0, MOST_HEROES),
    ...babies.map((kind, i) => ({ id: `b${i}`, sprite: TROOP_SPRITES[kind], hero: false })),
  ];
}

type Stage = {
  /** Where the guardians stand. */
  at: Foot;
  /** Where the fighters come from. */
  from: Foot;
  /** Of the guardians' group. */
  width: number;
  /** Of a baby. */
  height: number;
};

export type Runner = Fighter & { run: Run; behind: boolean };

/** They stand in pairs to the left and right of the guardians, each pair further out. */
export function fightPlaces(fighters: Fighter[], { at, from, width, height }: Stage): Runner[] {
  const seeds = { behind: 0, before: 3 };
  return fighters.map((fighter, i) => {
    const side = i % 2 ? 1 : -1;
    const pair = Math.floor(i / 2);
    const behind = pair % 2 === 1;
    const run: Run = {
      from: { x: from.x, y: from.base },
      to: {
        x: at.x + side * 0.42 * width * (1 + 0.45 * pair),
        y: at.base + (behind ? -6 : 6),
      },
      side,
      seed: seeds[behind ? "behind" : "before"]++,
      height: height * (fighter.hero ? 1.15 : 1),
    };
    return { ...fighter, run, behind };
  });
}

/** A letter of what a treat is worth, with air after the last. */
const LETTER = 9.5;
/** The picture over it. */
const PICTURE = 40;

/**
 * How far the treats of a fight at `x` fly aside: apart enough for what is written under them, and not past the
 * sides of the City.
 */
export function treatSpread(texts: string[], x: number, width: number, cityW: number): number[] {
  const longest = Math.max(...texts.map(({ length }) => length));
  const step = Math.max(0.38 * width, PICTURE, LETTER * longest);
  const reach = (texts.length * step) / 2;
  const shift = Math.max(0, reach - x) - Math.max(0, x + reach - cityW);
  return texts.map((_, i) => shift + (i - (texts.length - 1) / 2) * step);
}
