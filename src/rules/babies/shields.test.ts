/*
 * Pins down when a shield ends, when using one is pointless and how long a fight locks shields.
 */
import { longerShieldOn, shieldEndsAt, shieldLockMs } from "./shields";

const HOUR = 3600000;

test("a shield never shortens a longer one, and other items shield nothing", () => {
  expect(shieldEndsAt("shield8h", 10 * HOUR, 0)).toBe(10 * HOUR);
  expect(shieldEndsAt("shield3d", 10 * HOUR, HOUR)).toBe(73 * HOUR);
  expect(shieldEndsAt("teleport", 0, HOUR)).toBe(HOUR);
});

test.each([
  ["none is up", 0, false],
  ["one has just gone up", 8 * HOUR - 1000, true],
  ["it would add a minute", 8 * HOUR - 60_000, false],
  ["a longer one is up", 24 * HOUR, true],
])("whether an 8-hour shield is worth nothing when %s", (_case, leftMs, worthless) => {
  // The new shield would end at 9 hours. With 60 seconds to gain it still counts, as only less
  // than a minute is worthless.
  expect(longerShieldOn("shield8h", HOUR + leftMs, HOUR)).toBe(worthless);
});

test("picking on the smaller keeps shields down for longer", () => {
  expect([-3, 0, 1, 2, 3, 20].map((above) => shieldLockMs(10, 10 - above) / 60000)).toEqual([
    10, 10, 15, 15, 18, 18,
  ]);
});
