/*
 * Checks that missing settings and an unlisted kind count as on, and false as off.
 */
import { notifyEnabled } from "./notifications";

test("only a kind that was switched off is off", () => {
  const off = { attacks: false };
  expect(notifyEnabled(undefined, "attacks")).toBe(true);
  expect(notifyEnabled(off, "scouts")).toBe(true);
  expect(notifyEnabled(off, "attacks")).toBe(false);
});
