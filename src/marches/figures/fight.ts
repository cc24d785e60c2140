import type { March } from "@/client/records/trips";
import { BATTLE_MS, type HeroKey, type TroopType } from "@/rules";
import { colors } from "@/ui/theme";
import { outcomeOf } from "./outcome";
import { posed, turnOf, wave, type Motion, type Piece, type Side } from "./piece";
import { marchHeroes, squadOf } from "./squad";
import { BABY_HEIGHT, heroHeight } from "./travellers";

/** The outcome stays in the air a little longer than the fight. */
const FIGHT_SHOW_MS = BATTLE_MS + 1200;

/** When the show of a fight begins: a fight under way begins at once. Null when it is over. */
export function fightStartsAt(battleAt: number, now: number): number | null {
  return now - battleAt < FIGHT_SHOW_MS ? Math.max(battleAt, now) : null;
}

type Vector = { x: number; y: number };

/** Both ends soft, for a part from 0 to 1. */
const ease = (part: number) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);

const partOf = (ms: number, from: number, length: number) =>
  Math.min(1, Math.max(0, (ms - from) / length));

/** There from the start to the end of the fight, and faded at both. */
const presence = (ms: number, inMs: number, outMs: number) =>
  ease(partOf(ms, 0, inMs)) - ease(partOf(ms, BATTLE_MS - outMs, outMs));

// Places and sizes in the scene count in its size, which is a little more than a tile

const CLOUD_CIRCLES = [
  [-0.4, -0.05, 0.16],
  [0.35, -0.02, 0.17],
  [-0.12, 0.06, 0.14],
  [0.14, 0.1, 0.13],
  [0.02, -0.16, 0.12],
];

const CLOUD_PULSE_MS = 700;

function cloud(size: number, ms: number): Piece[] {
  const opacity = presence(ms, 300, 500);
  return CLOUD_CIRCLES.map(([x, y, r], i) => {
    const swell = 0.85 + 0.25 * wave(turnOf(ms, CLOUD_PULSE_MS, 140 * i));
    const feet = { x: x * size, y: (y + r * swell) * size };
    const height = 2 * r * size;
    return posed({ picture: "cloud", height }, { ...feet, wide: swell, tall: swell, opacity });
  });
}

/** Where babies lunge from: how far out towards home, and how far to the side. */
const LUNGE_SLOTS = [
  [0.85, -0.75],
  [0.85, 0.75],
  [1.15, -0.45],
  [1.15, 0.45],
  [1.35, 0],
  [1.3, -1],
  [1.3, 1],
];

const LUNGE_MS = 520;

type Fighter = { picture: string; height: number; slot: number[]; delay: number };

function fightersOf(squad: TroopType[], [first, ...others]: HeroKey[]): Fighter[] {
  const babies = squad.length > 0 ? LUNGE_SLOTS : [];
  return [
    ...babies.map((slot, i) => ({
      picture: `troops/${squad[i % squad.length]}`,
      height: first ? BABY_HEIGHT : 28,
      slot,
      delay: 90 * i,
    })),
    ...others.map((key, i) => ({
      picture: `heroes/${key}`,
      height: heroHeight(i + 1),
      slot: [1.05, i === 0 ? -0.55 : 0.55],
      delay: 150 * (i + 1),
    })),
    ...(first
      ? [{ picture: `heroes/${first}`, height: heroHeight(0), slot: [0.95, 0], delay: 0 }]
      : []),
  ];
}

/** A step towards the target and back, leaning into it. `home` is the side that the fighters came from. */
function lunge({ picture, height, slot, delay }: Fighter, home: Vector, side: Side, ms: number) {
  const [out, across] = slot;
  const turn = turnOf(ms, LUNGE_MS, delay);
  const reach = turn < 0.35 ? turn / 0.35 : 1 - (turn - 0.35) / 0.65;
  return posed(
    { picture, height },
    {
      x: home.x * (out - 0.35 * reach) - 1.6 * home.y * across,
      y: home.y * (out - 0.35 * reach) + 0.4 * home.x * across - 6 * reach,
      tilt: -8 * side * reach,
      wide: side,
      opacity: presence(ms, 200, 400),
    },
  );
}

const BAM_WORDS = ["POW!", "BAM!", "WHACK!", "BONK!", "CLANG!", "KAPOW!"];
const BAM_SPOTS = [
  [-0.25, -0.9],
  [0.3, -0.55],
  [-0.05, -1.25],
  [0.35, -1.05],
  [-0.35, -0.45],
];

/** How large a word is: it pops up too far, holds, and shrinks away. */
function popOf(ms: number): number {
  const left = 1 - partOf(ms, 0, 160);
  const up = 1 - left * left * (4 * left - 3);
  return up - ease(partOf(ms, 420, 220));
}

/** A comic word on its star burst, which swells and tilts about its middle. */
function bam(text: string, [x, y]: number[], size: number, ms: number): Piece[] {
  const pop = popOf(ms);
  if (pop <= 0) return [];
  const tilt = (x > 0 ? 10 : -10) * pop;
  const angle = (tilt * Math.PI) / 180;
  /** The pose of what stands so far below the middle. */
  const below = (down: number) => ({
    x: x * size - down * pop * Math.sin(angle),
    y: y * size + down * pop * Math.cos(angle),
    tilt,
    wide: pop,
    tall: pop,
    opacity: Math.min(1, 1.5 * pop),
  });
  return [
    posed({ picture: "burst", height: 48 }, below(24)),
    posed({ text, size: 15, color: colors.red, shadow: colors.white }, below(5)),
  ];
}

const BANNER_MS = 1700;

/** The outcome rises over the target and fades. */
function banner(trip: March, size: number, ms: number): Piece[] {
  const part = partOf(ms, BATTLE_MS - 500, BANNER_MS);
  const risen = 1 - (1 - part) ** 3;
  if (risen === 0) return [];
  const { text, color, small } = outcomeOf(trip);
  const top = -0.9 * size - 50 * risen;
  const grown = Math.min(1, risen / 0.12);
  const look = { wide: grown, tall: grown, opacity: Math.min(1, (1 - risen) / 0.25) };
  const shadow = colors.outline;
  const big = posed({ text, size: 30, color, shadow }, { ...look, y: top + 29 });
  if (!small) return [big];
  return [
    big,
    posed({ text: small, size: 14, color: colors.white, shadow }, { ...look, y: top + 50 }),
  ];
}

/**
 * The fight of a trip at its target, which stands at (0, 0). `home` is where the trip has its home on the
 * same plane, `tile` the width of a tile.
 */
export function fight(trip: March, home: Vector, tile: number): Motion {
  const size = 1.3 * tile;
  const way = Math.hypot(home.x, home.y) || 1;
  const homewards = { x: (0.5 * size * home.x) / way, y: (0.25 * size * home.y) / way };
  const side = home.x < 0 ? -1 : 1;
  const fighters = fightersOf(squadOf(trip.troops), marchHeroes(trip));
  return {
    ms: FIGHT_SHOW_MS,
    at: (ms) => [
      ...cloud(size, ms),
      ...fighters.map((fighter) => lunge(fighter, homewards, side, ms)),
      ...BAM_SPOTS.flatMap((spot, i) =>
        bam(BAM_WORDS[(trip.id + i) % BAM_WORDS.length], spot, size, ms - 250 - 420 * i),
      ),
      ...banner(trip, size, ms),
    ],
  };
}
