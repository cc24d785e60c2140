/*
 * Drives one scene store through a run of world updates and compares the arrays by identity: the
 * same reference means nothing was placed again. Later steps spread the world left by the step
 * before, so their order matters.
 */
import { thing, trip } from "../testing";
import { aimedAt } from "./camera";
import { standOn, windowFor } from "./geometry";
import { lookAt, makeScene, showWorld, type WorldNow } from "./scene";

const size = { width: 360, height: 590 };
const world: WorldNow = {
  objects: [thing()],
  marches: [],
  biomes: null,
  me: { id: 7 },
  rallies: [{ leaderId: 9, launchAt: 5 }],
  now: 0,
};

test("only what has changed in the world is placed anew", () => {
  const scene = makeScene(world);
  lookAt(scene, [windowFor(aimedAt(standOn({ x: 100, y: 100 }), 1, size), size)]);
  const first = scene.getState();

  // New objects with equal leader and launch time: those two are all that is compared, so the last
  // rallies stay.
  const rallies = world.rallies.map((rally) => ({ ...rally }));
  showWorld(scene, { ...world, objects: [...world.objects], rallies, marches: [trip()] }, 1);
  const second = scene.getState();
  expect(second.things).toBe(first.things);
  expect(second.moves).toBe(first.moves);
  expect(second.trips).toHaveLength(1);

  showWorld(scene, { ...second.world, objects: [thing({ x: 102 })] }, 2);
  const third = scene.getState();
  expect(third.things).not.toBe(first.things);
  expect(third.moves).toHaveLength(1);

  // The move began at 2, and by now its time is over.
  showWorld(scene, { ...third.world, now: 60_000 }, 60_000);
  expect(scene.getState()).toMatchObject({ moves: [], trips: third.trips });
});
