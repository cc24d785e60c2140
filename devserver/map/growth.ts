/*
 * Fills the world with lords, monsters and nodes, area by area, when a box of tiles is first asked
 * for. `growBox` turns the box into areas, and `growArea` fills each block of an area from the
 * area's own random generator. The order of the draws is part of the result: changing it gives a
 * different world for the same seed.
 */
import {
  AREA_SIZE,
  MONSTERS_PER_BLOCK,
  MONSTER_BLOCK,
  type ResourceType,
  SPAWN_GAP,
  TARGET_NODES,
  TITAN_PREFIX,
  WORLD_SIZE,
  areaLevel,
  biomeAt,
  monsterKindForBiome,
  nodeAmount,
} from "@/rules";
import { type Game, newId } from "../game";
import { type Random, between, mixSeed, pick, seededRandom } from "../random";
import { newBot } from "./bots";
import { addObject, isFree } from "./tiles";

const BLOCKS = (WORLD_SIZE / MONSTER_BLOCK) ** 2;
/**
 * The average for one block; `howMany` turns the fraction into whole numbers, so the total comes
 * close to `TARGET_NODES` but need not hit it.
 */
const NODES_PER_BLOCK = TARGET_NODES / BLOCKS;
const LORDS_PER_BLOCK = 0.25;
const GIANTS_PER_BLOCK = 0.01;
/** Cookie patches and block piles are commoner than candy trees. */
const NODES: readonly ResourceType[] = ["food", "food", "ore", "ore", "gold"];

const levelNear = (random: Random, x: number, y: number) =>
  Math.min(10, Math.max(1, areaLevel(x, y) + between(random, -1, 1)));

/** A chance of 2.2 gives two, and now and then three. */
const howMany = (random: Random, chance: number) => Math.floor(chance + random());

export function addMonster(game: Game, x: number, y: number, level: number, giant = false) {
  const kind = monsterKindForBiome(biomeAt(x, y, game.biomeSeed));
  return addObject(game, {
    id: newId(game),
    x,
    y,
    kind: "monster",
    subtype: giant ? TITAN_PREFIX + kind : kind,
    level,
    amount: 100,
  });
}

export const addNode = (game: Game, x: number, y: number, type: ResourceType, level: number) =>
  addObject(game, {
    id: newId(game),
    x,
    y,
    kind: "node",
    subtype: type,
    level,
    amount: nodeAmount(type, level),
  });

/** Lets an area of the world come to life, the same one for the same seed. */
function growArea(game: Game, ax: number, ay: number) {
  const key = `${ax},${ay}`;
  if (game.areas.has(key)) return;
  // Marked for good before anything is placed, so what later leaves the map is not grown again
  // here.
  game.areas.add(key);
  // Seeded from the area's own coordinates, so the order in which areas are visited does not shift
  // the draws.
  const random = seededRandom(mixSeed(game.seed, ax, ay));

  for (let bx = 0; bx < AREA_SIZE; bx += MONSTER_BLOCK) {
    for (let by = 0; by < AREA_SIZE; by += MONSTER_BLOCK) {
      const somewhere = (work: (x: number, y: number, level: number) => void) => {
        // After eight tries without a free spot the thing is left out, so a crowded block gets
        // fewer than were rolled.
        for (let tries = 0; tries < 8; tries++) {
          // things keep off the edge of their block, so that no area depends on its neighbour
          const x = ax * AREA_SIZE + bx + between(random, 0, MONSTER_BLOCK - 3);
          const y = ay * AREA_SIZE + by + between(random, 0, MONSTER_BLOCK - 3);
          if (isFree(game, x, y, SPAWN_GAP)) return work(x, y, levelNear(random, x, y));
        }
      };
      const times = (count: number, work: (x: number, y: number, level: number) => void) => {
        for (let i = 0; i < count; i++) somewhere(work);
      };
      // At 0.25 per block, about one block in four gets a lord. Lords choose first, and giants,
      // monsters and nodes have to fit around them. A lord who lands on lava is dropped, not
      // moved.
      times(howMany(random, LORDS_PER_BLOCK), (x, y, level) => {
        if (biomeAt(x, y, game.biomeSeed) !== "lava") newBot(game, random, x, y, level);
      });
      // Giants get a level from 1 to 3 of their own; the level for the place is drawn but not
      // used.
      times(howMany(random, GIANTS_PER_BLOCK), (x, y) =>
        addMonster(game, x, y, between(random, 1, 3), true),
      );
      times(MONSTERS_PER_BLOCK, (x, y, level) => addMonster(game, x, y, level));
      times(howMany(random, NODES_PER_BLOCK), (x, y, level) =>
        addNode(game, x, y, pick(random, NODES), level),
      );
    }
  }
}

/** Grows every area that a box of tiles touches. */
export function growBox(game: Game, x0: number, y0: number, x1: number, y1: number) {
  // Tiles off the world count as the nearest edge, so a box may begin below 0 or end beyond
  // `WORLD_SIZE`.
  const area = (tile: number) =>
    Math.floor(Math.min(WORLD_SIZE - 1, Math.max(0, tile)) / AREA_SIZE);
  for (let ax = area(x0); ax <= area(x1); ax++) {
    for (let ay = area(y0); ay <= area(y1); ay++) growArea(game, ax, ay);
  }
}
