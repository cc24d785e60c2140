/*
 * Checks the texts made from what a peeker saw: the best march, the defence line, the babies and
 * the heroes.
 */
import type { ScoutIntel } from "@/client/records/reports";
import { researchEffects } from "@/rules";
import { babiesText, bestMarch, defenceText, heroesText } from "./intelTexts";

/**
 * The base that tests spread from. It has neither `defense` nor `crib`, and its 0 soldiers must
 * not be listed.
 */
const seen: ScoutIntel = {
  resources: {},
  lootable: {},
  troops: { recruit: 1200, soldier: 0, hunter: 5 },
  keep: 4,
  wall: 3,
  power: 12_000,
  heroes: [],
};
const defense = { strength: 9, helpers: 0, hideout: 0, wall: 0.05, heroes: 0.1, hospitalRoom: 80 };

test("the best march is no bigger than a trip may be", () => {
  // 5000 recruits are cut to the 300 that a trip may hold without research.
  const { babies, strength } = bestMarch({ recruit: 5000 }, researchEffects({}));
  expect(babies).toBe(300);
  expect(strength).toBeGreaterThan(0);
  expect(bestMarch({}, researchEffects({}))).toEqual({ babies: 0, strength: 0 });
});

test("what defends the babies", () => {
  // The texts count from the current time, so the clock is stopped; `since`, 90,000 ms earlier,
  // then reads exactly 1m 30s.
  jest.useFakeTimers({ now: 10_000_000 });
  const crib = { hurt: 1, lullaby: 0.15, since: 10_000_000 - 90_000 };
  expect(defenceText(seen)).toBeNull();
  expect(defenceText({ ...seen, defense })).toBe(
    "🧱 Wall Lv 3 +5% · 🦸 Wall heroes +10% · 🩹 80 hospital beds free · ⚡ 12k power",
  );
  const held = "⚡ 12k power against the Vampire · 🍼 pacifiers +15% · held for 1m 30s";
  expect(defenceText({ ...seen, defense, crib })).toBe(held);
  // A time long past must read 0s, not a negative duration. This case also shows that a crib needs
  // no `defense`.
  expect(defenceText({ ...seen, crib: { ...crib, vampireAt: 1 } })).toBe(`${held} · Vampire in 0s`);
});

test("who is at home", () => {
  expect(babiesText(seen)).toBe("🪖 1.2k   🏹 5");
  expect(babiesText({ ...seen, troops: { recruit: 0 } })).toBe("None");
  // Away and on the wall at once: only "(away)" may show.
  const bo = { emoji: "🤴", name: "Bo", level: 3, away: true, wall: true };
  expect(heroesText({ ...seen, heroes: [bo, { ...bo, away: false }] })).toBe(
    "🤴 Bo Lv 3 (away) · 🤴 Bo Lv 3 🛡️",
  );
  expect(heroesText(seen)).toBe("None");
});
