import { iconFor } from "./icons";

test.each([
  ["ore", "ore"],
  ["🍼", "brew"],
  // with and without the sign that asks for colour
  ["⛏", "pickaxe"],
  ["🗺", "map"],
  ["🗺️", "map"],
  ["💎️", "gems"],
  ["🧸", undefined],
  ["toString", undefined],
])("%s stands for %s", (key, name) => expect(iconFor(key)).toBe(name));
