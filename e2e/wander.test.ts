/*
 * Lets a wanderer press its way through the game from a fixed seed, as newcomer and as lord. STEPS
 * and SIZE set the walk's length and the screen.
 */
import { SEED } from "./app";
import { testApp } from "./testApp";
import { wanderer } from "./wanderer";

// for longer walks by hand
const steps = Number(process.env.STEPS ?? 100);
const [width, height] = (process.env.SIZE ?? "360x740").split("x").map(Number);

const app = testApp(async () => {
  await app.page.setViewportSize({ width, height });
  await app.playAsGuest();
});

// The time limit grows with the walk: 100 steps get 160 seconds.
test.each(["newcomer", "lord"] as const)(
  "a %s who presses whatever there is always finds home",
  async (kind) => {
    await wanderer(app, SEED, kind).walk(steps);
  },
  60_000 + 1000 * steps,
);
