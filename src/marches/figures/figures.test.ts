/*
 * Checks the figures of trips on the map by sampling them: `trip` builds a march, the figure
 * makers turn it into motions, and `piecesAt` asks those motions for their pieces at a chosen
 * millisecond. The tests then look at picture names, places, tilts and words, so nothing has to be
 * rendered or waited for. The last two tables cover the plain rules beside the drawings: when a
 * fight's show begins and what its banner says.
 */
import type { March } from "@/client/records/trips";
import { emptyTroops, type TroopType } from "@/rules";
import { MAP_ATLAS } from "@/ui/pictures/mapAtlas";
import { colors } from "@/ui/theme";
import { FIGURE_DRAWINGS, TRIP_COLORS } from "./drawings";
import { fight, fightStartsAt } from "./fight";
import { gatherers } from "./gatherers";
import { outcomeOf } from "./outcome";
import type { Motion, Piece } from "./piece";
import { targetRing } from "./targetRing";
import { scout, walkers } from "./travellers";

const squad: TroopType[] = ["soldier", "hunter", "attacker"];

/**
 * A won attack on a castle, unless `changes` says otherwise. The spread is shallow, so a changed
 * `battle` replaces the whole default one, `won` included.
 */
const trip = (changes: Partial<March> = {}) =>
  ({
    id: 7,
    kind: "castle",
    troops: { ...emptyTroops(), soldier: 30 },
    heroes: [{ name: "", emoji: "🦄" }],
    battle: { at: 0, won: true },
    ...changes,
  }) as March;

/**
 * Keeps the order of the motions and of the pieces in each, so the result still runs from back to
 * front.
 */
const piecesAt = (motions: Motion[], ms: number) => motions.flatMap(({ at }) => at(ms));
const shown = (pieces: Piece[]) => pieces.flatMap((one) => ("picture" in one ? one.picture : []));

test("figures are made of pictures that exist", () => {
  const mine = TRIP_COLORS.mine;
  // The last resource is not in the table of treats, so it tests the fall back to the picture for
  // food.
  const figures = [
    ...walkers({ squad, heroes: ["pirate", "bee"] }, mine, true),
    ...walkers({ squad, heroes: [] }, mine, false),
    ...["gems", "toys", "cakes", "keys", "candies", "news from a later server"].flatMap(
      (resource) => gatherers({ squad, heroes: ["bee"], resource }),
    ),
    ...scout(true),
    targetRing(mine),
    fight(trip(), { x: 100, y: 50 }, 84),
  ];
  // Three moments, because a motion may show other pictures later in its round.
  const names = new Set([0, 500, 1000].flatMap((ms) => shown(piecesAt(figures, ms))));
  expect([...names].filter((name) => !(name in MAP_ATLAS) && !(name in FIGURE_DRAWINGS))).toEqual(
    [],
  );
  // Without this, figures that gave no pieces would pass the check above with an empty list.
  expect(names.size).toBeGreaterThan(15);
});

test("a company trails the way it looks", () => {
  const places = (right: boolean) =>
    piecesAt(walkers({ squad, heroes: ["pirate", "bee"] }, colors.gold, right), 0)
      .filter((one) => "picture" in one && /^(troops|heroes)/.test(one.picture))
      .map(({ x, wide }) => [x, wide]);
  // One follower puts the first baby at 22 + 14 × 1 = 36, and each further one 11 behind, up to
  // 80. The follower stands at 2 + 14 = 16 and the leader at 0, last because he is in front.
  expect(places(false)).toEqual([
    [80, 1],
    [69, 1],
    [58, 1],
    [47, 1],
    [36, 1],
    [16, 1],
    [0, 1],
  ]);
  // Looking right, the leader's place is −0 on both sides of the comparison, which `toEqual` tells
  // from 0.
  expect(places(true)).toEqual(places(false).map(([x]) => [-x, -1]));
});

test("nobody walks where nobody is left", () => {
  // An empty list means that the dust and the flag are left out too.
  expect(walkers({ squad: [], heroes: [] }, colors.gold, true)).toEqual([]);
});

test("fighters lunge and lean towards the target", () => {
  const unicorn = (homeX: number, ms: number) =>
    fight(trip(), { x: homeX, y: 0 }, 84)
      .at(ms)
      .find((one) => "picture" in one && one.picture === "heroes/unicorn")!;
  // The same unicorn at two moments of one lunge. Its home is left of the target, so forward means
  // a greater x.
  const [back, forth] = [unicorn(-100, 520), unicorn(-100, 702)];
  expect(forth.x).toBeGreaterThan(back.x);
  expect(forth).toMatchObject({ wide: -1, tilt: expect.closeTo(8) });
  expect(unicorn(100, 702)).toMatchObject({ wide: 1, tilt: expect.closeTo(-8) });
});

test("five words pop up one after another, chosen by the trip", () => {
  const { at } = fight(trip(), { x: 100, y: 0 }, 84);
  const words = [0, 1, 2, 3, 4].map((i) =>
    at(500 + 420 * i).flatMap((one) => ("text" in one ? one.text : [])),
  );
  // Several texts may show at once, so only the last one, drawn in front, is compared. The samples
  // lie at 500, 920, 1340, 1760 and 2180 ms.
  expect(words.map((shownNow) => shownNow.at(-1))).toEqual([
    "BAM!",
    "WHACK!",
    "BONK!",
    "CLANG!",
    "HOORAY!",
  ]);
  // By then the banner is in front of the fifth word, which must still be there.
  expect(words[4]).toContain("KAPOW!");
});

test.each([
  [5000, 6000, 6000],
  [5000, 4000, 5000],
  [5000, 8699, 8699],
  [5000, 8700, null],
])("a fight at %i, seen at %i, begins its show at %s", (at, now, start) => {
  // The show starts at the later of the two times, and no longer at all once 3700 ms have passed
  // since the fight.
  expect(fightStartsAt(at, now)).toBe(start);
});

const battle = { at: 0 };

// An `undefined` third column also fits an outcome without `small`, since `toEqual` ignores
// undefined properties.
test.each<[Partial<March>, ...(string | undefined)[]]>([
  [{ kind: "monster", battle: { ...battle, slain: true, damage: 5 } }, "SNOOZLE!", undefined],
  [{ kind: "monster", battle: { ...battle, damage: 12.299999 } }, "-12.3%", "HIT!"],
  [{ kind: "monster", battle: { ...battle, damage: 0 } }, "TOO WEAK!", undefined],
  [{ battle: { ...battle, won: true } }, "HOORAY!", undefined],
  [{ battle: { ...battle, lost: 4 } }, "OH NO!", "😭 4 cried home · 0 toppled"],
  [{ troops: emptyTroops(), battle: { ...battle, won: true } }, "ALL CRIED HOME!", undefined],
])("after %j the banner says %s", (changes, text, small) => {
  expect(outcomeOf(trip(changes))).toEqual({ text, small, color: expect.any(String) });
});
