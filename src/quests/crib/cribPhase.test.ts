/*
 * Walks the crib through its life, from no answer to melted stars, and checks the three phase
 * functions together.
 */
import type { CribState } from "@/client/records/crib";
import { cribEnded, cribLive, cribStarsWaiting } from "./cribPhase";

/**
 * One of three stars is claimed, so 2 wait until 200, which itself is already too late.
 */
const team = { stars: 3, claimed: [1], claimUntil: 200 } as unknown as CribState["team"];
const running = { endsAt: 100, phaseHours: [] };
const winner = { clanTag: "ZZZ", clanName: "Sleepy Bears", leader: "Bo" };

type Crib = Parameters<typeof cribLive>[0];

// After the crib come the time, then live, ended and waiting. At 100 with no winner, live and
// ended are both false though stars wait.
test.each<[string, Crib, number, boolean, boolean, number]>([
  ["before the server has told", null, 0, false, false, 0],
  ["without a team", { running, team: null }, 0, false, false, 0],
  ["while it runs", { running, team }, 99, true, false, 2],
  ["with a winner before its time is up", { running, hold: { winner }, team }, 50, false, true, 2],
  ["with its time up and no winner yet", { running, hold: {}, team }, 100, false, false, 2],
  ["after it", { running: null, team }, 199, false, true, 2],
  ["once its stars have melted", { running: null, team }, 200, false, false, 0],
])("%s", (_, crib, now, live, ended, waiting) => {
  expect(cribLive(crib, now)).toBe(live);
  expect(cribEnded(crib, now)).toBe(ended);
  expect(cribStarsWaiting(crib, now)).toBe(waiting);
});
