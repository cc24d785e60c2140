import { buildSync } from "esbuild";
import type { Page } from "playwright-core";
import type { MapHandle } from "../../src/map/world/useTestHandle.web";
import { startApp } from "../app";
import { PLAYERS } from "../fortunes";
import { touchMap } from "../onMap";
import type { PhoneInPage } from "./inPage";

declare const phone: PhoneInPage;
declare const mapHandle: MapHandle;

type Spot = { x: number; y: number };
type Size = { width: number; height: number };
type Window = { viewport?: Size; density?: number };

/** Where a trip walks, clear of all that stands over the map. */
async function tripInSight(page: Page): Promise<Spot> {
  const trip = await page.waitForFunction(() => {
    const map = document.querySelector("[data-testid='map']")!;
    const { left, top } = map.getBoundingClientRect();
    return mapHandle
      .trips()
      .find(
        ({ tappable, x, y }) =>
          tappable && map.contains(document.elementFromPoint(left + x, top + y)),
      );
  });
  return (await trip.jsonValue()) as Spot;
}

/** Touches the middle of the map, or a trip. */
async function touchOnMap(page: Page, trip: boolean) {
  await page.getByTestId("curtain").waitFor({ state: "detached" });
  await page.waitForFunction(() => "mapHandle" in globalThis && mapHandle.things().length > 0);
  const view = () => page.evaluate(() => (mapHandle.hold(true), JSON.stringify(mapHandle.view())));
  for (let last = ""; last !== (last = await view());) await page.waitForTimeout(100);

  const { width, height } = (await page.getByTestId("map").boundingBox())!;
  await touchMap(page, trip ? await tripInSight(page) : { x: width / 2, y: height / 2 });
}

/** The app, played by a newcomer or a great lord, in a browser that also knows how a phone lays it out. */
export async function startPhone(player: keyof typeof PLAYERS, window: Window = {}) {
  const { outputFiles } = buildSync({
    entryPoints: ["e2e/phone/inPage.ts"],
    bundle: true,
    write: false,
    // the engine asks where its script came from, and can do without
    logOverride: { "empty-import-meta": "silent" },
  });
  const app = await startApp(window);
  const { page } = app;
  await page.addInitScript(outputFiles[0].text);
  await app.playAsGuest();
  for (const [act, details] of PLAYERS[player](20)) await app.dev(act, details);

  const untilStill = () => page.evaluate(() => phone.untilStill());
  async function take(step: string) {
    const [, act, details = "{}"] = /^\/(\w+)(?: (.*))?/.exec(step) ?? [];
    const [, field, words] = /^(\w+)=(.*)/.exec(step) ?? [];
    if (act) await app.dev(act, JSON.parse(details));
    else if (field) await page.getByPlaceholder(field).last().fill(words);
    else if (step[0] === "@") await touchOnMap(page, step === "@trip");
    else return page.evaluate((name) => phone.press(name), step);
    await untilStill();
  }
  return {
    ...app,
    /**
     * Takes one step after the other. `menu > menu:shop > tab:hero` presses these controls, `Email=a@b.c` fills
     * a field, `@` and `@trip` touch the map, and `/crib {"won": true}` asks the stand-in for a change.
     */
    async follow(way: string, onStep = async (_way: string) => {}) {
      const steps = way.split(" > ");
      for (const [i, step] of steps.entries()) {
        const here = steps.slice(0, i + 1).join(" > ");
        await take(step).catch((error) => {
          throw new Error(`${here}: ${error}`);
        });
        await onStep(here);
      }
    },
    async resize(size: Size) {
      await page.setViewportSize(size);
      await untilStill();
    },
    goHome: () => page.evaluate(() => phone.goHome()),
    outOfReach: () => page.evaluate(() => phone.outOfReach()),
    differences: () => page.evaluate(() => phone.differences()),
    draw: () => page.evaluate(() => phone.draw()),
  };
}
