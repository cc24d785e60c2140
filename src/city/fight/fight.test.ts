/*
 * Checks who runs out to a fight, where the fighters stand, how far treats spread, and how figures
 * are posed at chosen moments. A small stage and a made-up crowd give the places, and one fighter
 * placed that way is then put through the motion functions. No clock runs: a pose is asked for by
 * its millisecond, so the expected numbers follow from the constants of the motion.
 */
import { examplePlayer, exampleHero } from "@/client/examplePlayer";
import type { GuardianWin } from "@/client/records/player";
import { fightersOf, fightPlaces, treatSpread, type Fighter } from "./fighters";
import { fighterAt, giggleAt, snoreAt, tickledAt, treatAt } from "./fightMotion";

const stage = { at: { x: 100, base: 50 }, from: { x: 200, base: 400 }, width: 50, height: 20 };
const crowd = (count: number): Fighter[] =>
  Array.from({ length: count }, (_, i) => ({
    id: String(i),
    sprite: { source: 1, aspect: 1 },
    hero: i === 0,
  }));

const win = (spot: number, hero?: string) => ({ spot, hero }) as GuardianWin;

test("heroes at home run out first, and babies only where they can help", () => {
  const heroes = ["wayfarer", "bee", "nobody", "dino", "chef", "pirate"].map((template, id) => ({
    ...exampleHero,
    id,
    template,
    marchId: template === "bee" ? 9 : null,
  }));
  const me = examplePlayer({
    heroes,
    troops: { ...examplePlayer().troops, hunter: 9, recruit: 50 },
  });
  const run = (...[first, ...next]: GuardianWin[]) =>
    fightersOf(me, first, next).map(({ id }) => id);
  // Hero 1 is on a march, hero 2 has no sprite, and hero 5 would be the fourth where three is the
  // limit.
  expect(run(win(0))).toEqual(["h0", "h3", "h4"]);
  expect(run(win(3))).toEqual(["h0", "h3", "h4", "b0", "b1", "b2"]);
  // whom the giants still keep
  expect(run(win(3, "dino"), win(4, "pirate"))).toEqual(["h0", "h4", "b0", "b1", "b2"]);
});

test("six fighters stand in pairs, every second one behind the guardians", () => {
  const places = fightPlaces(crowd(6), stage);
  expect(places.map(({ behind }) => behind)).toEqual([false, false, true, true, false, false]);
  expect(places.map(({ run }) => run.seed)).toEqual([3, 4, 0, 1, 5, 6]);
  // The sixth is on the right in the third pair: 100 + 0.42 * 50 * (1 + 0.45 * 2) = 139.9, and 6
  // below the base of 50.
  expect(places[5].run.to).toEqual({ x: expect.closeTo(139.9), y: 56 });
  expect(places.map(({ run }) => run.height).slice(0, 2)).toEqual([23, 20]);
});

test("fighters look where they run, and then at the guardians", () => {
  const [left, right] = fightPlaces(crowd(2), { ...stage, from: { x: 110, base: 400 } });
  // The start at x 110 lies between the places at 79 and 121, so the two run opposite ways at 500
  // ms and face each other at 2000 ms.
  const looks = ({ run }: typeof left) => [500, 2000].map((ms) => fighterAt(ms, run).wide);
  // pictures look to the left: −1 turns them round
  expect(looks(left)).toEqual([1, -1]);
  expect(looks(right)).toEqual([-1, 1]);
});

test("treats lie side by side within the City", () => {
  expect(treatSpread(["+5"], 100, 50, 360)).toEqual([0]);
  expect(treatSpread(["+5", "+5"], 100, 150, 360)).toEqual([-28.5, 28.5]);
  // Seven letters of 9.5 make a step of 66.5. Four of those reach 133 aside from x 70, so all
  // shift right by 63 and the first ends half a step from the edge.
  const [first, second] = treatSpread(["+162.8k", "+162.8k", "+1", "+1"], 70, 50, 360);
  expect(second - first).toBeCloseTo(66.5);
  expect(70 + first).toBeCloseTo(66.5 / 2);
});

const { run } = fightPlaces(crowd(1), stage)[0];
// This fighter has seed 3 and sets out at 3 * 60 = 180 ms. The second small guardian starts to
// fall at 2700 + 160 = 2860 and needs 0.55 * 900 = 495 ms.
test.each([
  ["nobody is seen before the start", fighterAt(0, run), { opacity: 0 }],
  ["a fighter sets out late", fighterAt(180, run), { x: 200, y: 400, opacity: 1 }],
  ["and has arrived after a second", fighterAt(1000, run), { x: 79, y: 56 }],
  ["all fade at the end", fighterAt(4300, run), { opacity: 0 }],
  ["a giant has fallen after 900 ms", tickledAt(3600, 0, true, 90, 100), { tilt: 84, opacity: 0 }],
  ["a small one falls in its turn", tickledAt(2860, 1, false, 30, 30), { tilt: 0, wide: 1 }],
  ["and faster", tickledAt(2860 + 495, 1, false, 30, 30), { tilt: 90, wide: 0.7, y: 6 }],
  ["nobody giggles before the wrestle", giggleAt(1200), { opacity: 0 }],
  ["the last one giggles then", giggleAt(1201), { opacity: 1 }],
  ["snores begin after the fall", snoreAt(2850, 100), { opacity: 0 }],
  ["and rise", snoreAt(3575, 100), { opacity: 1, y: -30 }],
  ["treats spring out after that", treatAt(2900, 10, 40), { opacity: 0 }],
  ["and lie at the side at the end", treatAt(4000, 10, 40), { x: 10, opacity: 1 }],
])("%s", (_, pose, expected) => {
  for (const [key, value] of Object.entries(expected))
    expect(pose[key as keyof typeof pose]).toBeCloseTo(value, 1);
});
