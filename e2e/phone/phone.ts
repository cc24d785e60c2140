import { buildSync } from "esbuild";
import { startApp } from "../app";
import { PLAYERS } from "../fortunes";
import type { PhoneInPage } from "./inPage";

declare const phone: PhoneInPage;

type Size = { width: number; height: number };

/** The app, played by a newcomer or a great lord, in a browser that also knows how a phone lays it out. */
export async function startPhone(player: keyof typeof PLAYERS, viewport?: Size) {
  const { outputFiles } = buildSync({
    entryPoints: ["e2e/phone/inPage.ts"],
    bundle: true,
    write: false,
    // the engine asks where its script came from, and can do without
    logOverride: { "empty-import-meta": "silent" },
  });
  const app = await startApp({ viewport });
  const { page } = app;
  await page.addInitScript(outputFiles[0].text);
  await app.playAsGuest();
  for (const [act, details] of PLAYERS[player](20)) await app.dev(act, details);
  return {
    ...app,
    /** Presses one thing after the other, such as "menu > menu:shop > tab:hero". */
    async follow(way: string, onStop = async (_way: string) => {}) {
      const steps = way.split(" > ");
      for (const [i, step] of steps.entries()) {
        await page.evaluate((step) => phone.press(step), step);
        await onStop(steps.slice(0, i + 1).join(" > "));
      }
    },
    goHome: () => page.evaluate(() => phone.goHome()),
    differences: () => page.evaluate(() => phone.differences()),
    draw: () => page.evaluate(() => phone.draw()),
  };
}
