/*
 * Checks how the neighbours behave over a long time, through the server's own calls. sixtyDays
 * prepares a player who is fit for pillow fights, applies the wishes of the test, then moves the
 * clock day by day and collects the fights, the chat and the trips. The tests compare these with
 * the conditions under which visitors may come and with what they may say.
 */
import type { BattleBody, Report } from "@/client/records/reports";
import type { ChatMessage } from "@/client/records/talk";
import type { March } from "@/client/records/trips";
import { testWorld } from "../testClient";

const DAY_MS = 24 * 3_600_000;

const client = testWorld();

type Wish = [act: string, details?: object];

/** A lord with a wall and a hospital sees 60 days pass, a day at a time. */
async function sixtyDays(...wishes: Wish[]) {
  const { token } = await client.guest();
  await client.listen(token);
  await client.dev("quiet", { on: false });
  await client.dev("tutorial");
  await client.dev("levels", { buildings: { wall: 4, hospital: 1 } });
  // The wishes come last, so they can undo the preparations above: a hospital of level 0, a lesson
  // still open, or quiet neighbours.
  for (const [act, details] of wishes) await client.dev(act, details);
  const fights: BattleBody[][] = [];
  for (let day = 0; day < 60; day++) {
    // Fills the home up again each day. Visitors stay away from players with fewer than 50 babies,
    // so losses must not pile up.
    await client.dev("babies", { home: { recruit: 100 }, hurt: { recruit: 0 } });
    // A day is longer than the two hours of peace after a fight, so yesterday's fight doesn't keep
    // visitors away today.
    await client.dev("clock", { ms: DAY_MS });
    const reports = await client.call<Report[]>("GET", "/reports", token);
    // The newest reports stand first. With 5 reports now and 4 counted on earlier days, slice(0,
    // 1) leaves the new one.
    const today = reports.slice(0, reports.length - fights.flat().length);
    fights.push(today.map(({ body }) => body as BattleBody));
  }
  const chat = await client.call<ChatMessage[]>("GET", "/chat", token);
  const trips = await client.call<March[]>("GET", "/marches", token);
  return { fights, lines: chat.map(({ text }) => text), trips };
}

test.each([
  ["with a hero on it holds every time", ["wayfarer"], [true]],
  ["without heroes falls now and then", [], [true, false]],
])("in pillow fights at home, a wall %s", async (_, wall, outcomes) => {
  const { fights } = await sixtyDays(["heroes", { wall }]);
  // Comparing sets asks for every listed outcome at least once and for no other, so a run without
  // any fights fails as well.
  expect(new Set(fights.flat().map(({ victory }) => victory))).toEqual(new Set(outcomes));
  // nobody loses to visitors who looked weaker
  const lost = fights.flat().filter(({ victory }) => !victory);
  expect(lost.filter(({ attacker, defender }) => attacker.power! < defender.power!)).toEqual([]);
  // however far the clock jumps
  expect(Math.max(...fights.map(({ length }) => length))).toBe(1);
});

test.each<[string, Wish]>([
  ["still takes lessons", ["tutorial", { step: 1 }]],
  ["has no beds for the hurt", ["levels", { buildings: { hospital: 0 } }]],
])("nobody fights with a player who %s, but the chat goes on", async (_, wish) => {
  const { fights, lines } = await sixtyDays(wish);
  expect(fights.flat()).toEqual([]);
  expect(lines.length).toBeGreaterThan(40);
  // The last 25 lines all differ, because unheard picks from the half of the lines that has been
  // silent the longest.
  expect(new Set(lines.slice(-25)).size).toBe(25);
});

test("quiet neighbours leave the world as it is", async () => {
  const { fights, lines, trips } = await sixtyDays(["quiet"]);
  // The four lines are those the village opens with. Even the greeting for the new guest is
  // dropped, since soon looks at quiet when its time comes.
  expect([fights.flat(), lines.length, trips]).toEqual([[], 4, []]);
});
