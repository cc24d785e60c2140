/*
 * Checks, on fake timers, that a running show is handed back as the same object and later gives
 * null.
 */
import type { Looks } from "./looks";
import { makeStudio } from "./studio";

jest.mock("../moving/steps", () => ({ recordMotion: () => ({}) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a fight goes on as it has begun when the map is drawn anew, and is forgotten once it is over", () => {
  const { show } = makeStudio({} as Looks);
  const fight = (since: number | null) => show("fight", since, { ms: 3700, at: () => [] });
  const first = fight(5000);
  jest.advanceTimersByTime(3700);
  expect(fight(8700)).toBe(first);
  // Now 4700 ms have passed, the show's 3700 and the spare 1000, so the timer has dropped it.
  jest.advanceTimersByTime(1000);
  expect(fight(null)).toBeNull();
});
