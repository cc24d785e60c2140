import {
  ownRow,
  type HeroKey,
  type ResourceType,
  type TreasurePile,
  type TroopType,
} from "@/rules";
import { hopping, posed, turnOf, wave, type Motion, type Piece } from "./piece";
import { BABY_HEIGHT, heroHeight } from "./travellers";

/** What pops up while a node is emptied. */
const TREATS: Record<ResourceType | TreasurePile, string> = {
  food: "icons/food",
  ore: "icons/ore",
  gold: "icons/gold",
  gems: "icons/gems",
  toys: "map/node-toys",
  cakes: "map/node-cakes",
  keys: "icons/key",
  candies: "map/node-candies",
};

const RUN_MS = 1800;
const HERO_HOP_MS = 1600;

/** A baby that runs out and back with small hops, in a lane of its own. */
function scurrier(kind: TroopType, lane: number, ms: number): Piece {
  const turn = turnOf(ms, RUN_MS, 520 * lane);
  const out = turn < 0.5;
  const way = out ? 2 * turn : 2 - 2 * turn;
  return posed(
    { picture: `troops/${kind}`, height: BABY_HEIGHT },
    {
      x: -14 + 34 * way,
      y: 10 + 5 * lane - 3 * Math.abs(wave(4 * turn)),
      wide: out ? -1 : 1,
    },
  );
}

/** A treat that pops up, sways and fades. */
function treat(picture: string, delay: number, ms: number): Piece {
  const turn = turnOf(ms, RUN_MS, delay);
  const size = 0.7 + 0.4 * turn;
  return posed(
    { picture, height: 18 },
    {
      x: 18 + 6 * wave(turn),
      y: -10 - 34 * turn,
      wide: size,
      tall: size,
      opacity: turn < 0.15 ? turn / 0.15 : 1 - (turn - 0.15) / 0.85,
    },
  );
}

type Crew = {
  squad: TroopType[];
  heroes: HeroKey[];
  /** What the node at their target holds; for other targets Snacks. */
  resource?: string;
};

/** A group that stays at its target: heroes stand by while babies run to and fro between basket and treats. */
export function gatherers({ squad, heroes, resource = "food" }: Crew): Motion[] {
  const basket = posed({ picture: "icons/basket", height: 22 }, { x: -20, y: 14 });
  const picture = ownRow(TREATS, resource) ?? TREATS.food;
  const standing = heroes.map(
    (key, i) => (ms: number) =>
      hopping(`heroes/${key}`, heroHeight(i), {
        x: -46 - 20 * i,
        y: 10 - 7 * i,
        side: 1,
        lift: 2,
        turn: turnOf(ms, HERO_HOP_MS, 300 * i),
      }),
  );
  return [
    { ms: HERO_HOP_MS, at: (ms) => standing.map((hero) => hero(ms)).reverse() },
    {
      ms: RUN_MS,
      at: (ms) => [
        basket,
        ...squad.map((kind, lane) => scurrier(kind, lane, ms)),
        ...[0, 900].map((delay) => treat(picture, delay, ms)),
      ],
    },
  ];
}
