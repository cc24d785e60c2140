/*
 * Sends good and bad texts together through each pattern and expects just the good ones back, in
 * their order.
 */
import { EMAIL_PATTERN, isGuestName } from "./accounts";

test("guest names are a known word and digits, nothing else", () => {
  const names = ["Baby123", "Nugget7", "Baby", "baby123", "Baby12a", "BabyX1", "Sir Baby123"];
  expect(names.filter(isGuestName)).toEqual(["Baby123", "Nugget7"]);
});

test("e-mail addresses", () => {
  const good = ["a@b.c", "a.b+c@d.e.f"];
  const bad = ["a@b", "a@.c", "a@b.", "@b.c", "a b@c.d", "a@b@c.d", "a@b.c\n", ""];
  expect([...good, ...bad].filter((text) => EMAIL_PATTERN.test(text))).toEqual(good);
});
