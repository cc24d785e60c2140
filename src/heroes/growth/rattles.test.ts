/*
 * Checks the rattle rules without any screen: slot captions, the picker's text and the rule that
 * only one hero grows at a time. The cases vary a shared example hero by spreading changes over
 * it.
 */
import { exampleHero } from "@/client/examplePlayer";
import { growthBlocker, rattleKinds, rattleSlots, slotStatus } from "./rattles";

/**
 * Level 7 lies between the third slot, which opens at 6, and the fourth at 8, so the third waits
 * only for rattles.
 */
const hero = { ...exampleHero, level: 7, relics: 2 };
const captions = (changes = {}, items = {}, growing = false) =>
  rattleSlots({ ...hero, ...changes }, items, growing).map(({ caption }) => caption);

// Each row holds a name, hero changes, the bag and the expected captions. In the row with two
// kinds a slot costs 3, and the biggest pile is 2 although 4 are held, hence "Need 3".
test.each([
  ["no rattle at hand", {}, {}, ["+1%", "+1%", "Need 1", "Lv 8", "Lv 10"]],
  ["a rattle at hand", {}, { heroRelicMud: 1 }, ["+1%", "+1%", "CLIP ON", "Lv 8", "Lv 10"]],
  ["the level missing", { level: 5 }, { heroRelic: 9 }, ["+1%", "+1%", "Lv 6", "Lv 8", "Lv 10"]],
  [
    "two kinds that do not add up",
    { template: "ranger", tier: 3, level: 22, relics: 0 },
    { heroRelic: 2, heroRelicGrass: 2 },
    ["Need 3", "Lv 24", "Lv 26", "Lv 28", "Lv 30"],
  ],
  ["the last tier", { tier: 10, relics: 0 }, {}, Array(5).fill("+1%")],
])("the slots with %s", (_case, changes, items, expected) => {
  expect(captions(changes, items)).toEqual(expected);
});

test("a growing hero's slots show their levels", () => {
  expect(captions({}, { heroRelic: 9 }, true)).toEqual(["+1%", "+1%", "Lv 6", "Lv 8", "Lv 10"]);
});

test("the picker says what a slot waits for", () => {
  const status = (slot: number, changes = {}) => slotStatus({ ...hero, ...changes }, slot);
  expect(status(2)).toMatchObject({ text: "Open · takes 1 rattle", open: true });
  // Slot 3 counts from 0 and is the fourth. The unfilled slot before it is named ahead of the
  // missing level.
  expect(status(3)).toMatchObject({ text: "Fill slot 3 first", reached: false, open: false });
  expect(status(2, { level: 5 })).toMatchObject({
    text: "Lv 6 required · now Lv 5",
    open: false,
  });
  expect(status(2, { tier: 3, level: 30 }).text).toBe("Open · takes 3 rattles");
  expect(rattleKinds("ranger")).toEqual(["heroRelicGrass", "heroRelic"]);
  expect(rattleKinds("wayfarer").at(-1)).toBe("heroRelic");
});

test("only one hero grows at a time, even when its time is over", () => {
  const full = { ...hero, relics: 5 };
  // An `evolveUntil` of 1 is long past but still set, and that alone makes this hero hold back the
  // others.
  const bee = { ...hero, id: 2, template: "bee", evolveUntil: 1 };
  expect(growthBlocker([full, bee], full)).toBe("Buzzy Bea is growing");
  expect(growthBlocker([hero, bee], hero)).toBeNull();
  expect(growthBlocker([{ ...full, evolveUntil: 1 }], full)).toBeNull();
});
