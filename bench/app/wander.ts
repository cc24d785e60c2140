// Does the game grow while it is played?
import { startApp } from "../../e2e/app";
import { PLAYERS } from "../../e2e/fortunes";
import { wanderer } from "../../e2e/wanderer";
import { browserMemory, scriptMemory } from "./memory";
import { print } from "./slowApp";

/** Players tap more often, but the wanderer opens something new with every other step. It is home after each 20. */
const STEPS_A_MINUTE = 12;

async function main() {
  const app = await startApp();
  await app.playAsGuest();
  const { walk } = wanderer(app, 1, "lord");
  const held = async () => {
    // a City with more in it would weigh more
    const [levels] = PLAYERS.lord(12);
    await app.dev(...levels);
    await app.page.waitForTimeout(2000);
    return { scripts: await scriptMemory(app.page), browser: await browserMemory(app.page) };
  };

  await walk(5 * STEPS_A_MINUTE);
  const early = await held();
  await walk(55 * STEPS_A_MINUTE);
  const late = await held();
  const share = (late.browser / early.browser).toFixed(2);
  print("memory after an hour beside 5 minutes", `${share} (at most 1.2)`);
  // screens that open for the first time bring their code, which stays
  const [first, last] = [early, late].map(({ scripts }) => scripts.toFixed(0));
  print("held by scripts after 5 minutes, an hour", `${first} MB, ${last} MB`);
  await app.close();
}

void main();
