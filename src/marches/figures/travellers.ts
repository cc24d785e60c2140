import type { HeroKey, TroopType } from "@/rules";
import { HERO_SPRITES } from "@/ui/pictures/sprites";
import { hopping, posed, turnOf, wave, type Motion, type Piece, type Side } from "./piece";

// Babies on their way over the map. Each figure is a few motions, back to front, with rounds of their own.

const HERO_HEIGHT = 66;
export const BABY_HEIGHT = 20;
/** Without a hero in front, babies are the figure. */
const LONE_BABY_HEIGHT = 26;
const SCOUT_HEIGHT = 52;

/** The heroes behind the first one are a little smaller, each more than the last. */
export const heroHeight = (place: number) =>
  place === 0 ? HERO_HEIGHT : HERO_HEIGHT * (0.84 - 0.06 * (place - 1));

const sideOf = (right: boolean): Side => (right ? -1 : 1);

const PUFF_MS = 780;

/** Dust that drifts away behind running feet. */
function dust(delays: number[], side: Side): Motion {
  const puff = (turn: number) =>
    posed(
      { picture: "dust", height: 10 },
      {
        x: side * (18 + 22 * turn),
        y: 4 - 4 * turn,
        wide: 0.5 + turn,
        tall: 0.5 + turn,
        opacity: 0.55 * (1 - turn),
      },
    );
  return { ms: PUFF_MS, at: (ms) => delays.map((delay) => puff(turnOf(ms, PUFF_MS, delay))) };
}

const BABY_HOP_MS = 260;
const BABIES = [4, 3, 2, 1, 0];

/** Five babies in two rows, whatever their number; the first one of them `start` behind the ground point. */
function babies(squad: TroopType[], height: number, start: number, side: Side): Motion {
  return {
    ms: BABY_HOP_MS,
    at: (ms) =>
      BABIES.map((i) =>
        hopping(`troops/${squad[i % 3]}`, height, {
          x: side * (start + 11 * i),
          y: i % 2 ? -1 : 5,
          side,
          lift: 3,
          turn: turnOf(ms, BABY_HOP_MS, 70 * i),
        }),
      ),
  };
}

const HERO_HOP_MS = 420;

/** A hero at a place in the row: 0 leads, the others follow a little behind and above. */
function hero(key: HeroKey, place: number, ms: number, side: Side): Piece {
  const [x, y] = place === 0 ? [0, 0] : [2 + 14 * place, -4 - 3 * place];
  return hopping(`heroes/${key}`, heroHeight(place), {
    x: side * x,
    y,
    side,
    lift: 5,
    turn: turnOf(ms, HERO_HOP_MS, 140 * place),
  });
}

const heroes = (at: (ms: number) => Piece[]): Motion => ({ ms: HERO_HOP_MS, at });

const FLUTTER_MS = 700;
/** The foot of the flag's pole stands so high over the ground. */
const POLE_FOOT = 28.6;

/** A flag whose pole stands at `left`, wherever its bearer looks. It always flies behind him. */
function flag(color: string, left: number, side: Side): Motion {
  const pole = posed({ picture: "pole", height: 50 }, { x: left + 1.5, y: -POLE_FOOT });
  return {
    ms: FLUTTER_MS,
    at: (ms) => {
      const wide = side * (0.85 + 0.15 * wave(turnOf(ms, FLUTTER_MS)));
      const cloth = { x: left + 2 + 11 * wide, y: -POLE_FOOT - 33, wide };
      return [pole, posed({ picture: `flag${color}`, height: 18 }, cloth)];
    },
  };
}

type Company = {
  /** From `squadOf`. */
  squad: TroopType[];
  /** From `marchHeroes`; the first one leads. */
  heroes: HeroKey[];
};

/** A group on its way, under a flag in one of the `TRIP_COLORS`. */
export function walkers(
  { squad, heroes: [leader, ...followers] }: Company,
  color: string,
  right: boolean,
): Motion[] {
  if (!leader && squad.length === 0) return [];
  const side = sideOf(right);
  const motions = [dust([0, 260, 520], side)];
  if (squad.length > 0) {
    const start = leader ? 22 + 14 * followers.length : 4;
    motions.push(babies(squad, leader ? BABY_HEIGHT : LONE_BABY_HEIGHT, start, side));
  }
  if (!leader) return [...motions, flag(color, 10 * side + 2, side)];
  const behind = (ms: number) => followers.map((key, i) => hero(key, i + 1, ms, side)).reverse();
  const left = 2 - (HERO_HEIGHT * HERO_SPRITES[leader].aspect) / 2;
  return [
    ...motions,
    heroes(behind),
    flag(color, left, side),
    heroes((ms) => [hero(leader, 0, ms, side)]),
  ];
}

const SCOUT_HOP_MS = 220;

/** A lone scout. */
export function scout(right: boolean): Motion[] {
  const side = sideOf(right);
  return [
    dust([0, 180], side),
    {
      ms: SCOUT_HOP_MS,
      at: (ms) => [
        hopping("magic/scout", SCOUT_HEIGHT, {
          x: 0,
          y: 0,
          side,
          lift: 6,
          turn: turnOf(ms, SCOUT_HOP_MS),
        }),
      ],
    },
  ];
}
