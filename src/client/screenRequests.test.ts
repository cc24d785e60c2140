/*
 * The first toast's timer fires at 3500 ms, finds id 2 and leaves it standing until 5500 ms.
 */
import { pass, startApp } from "./fakes";

test("each toast stays for its own time, whatever it has replaced", async () => {
  const game = startApp();
  game().showToast("Welcome", "info");
  await pass(2000);
  game().showToast("Oh no");
  await pass(3499);
  expect(game().toast).toEqual({ id: 2, text: "Oh no", kind: "error" });
  await pass(1);
  expect(game().toast).toBeNull();
});
