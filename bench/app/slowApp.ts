import type { Browser, Page } from "playwright-core";
import { startApp } from "../../e2e/app";

export const print = (name: string, value: string) => console.log(`${name.padEnd(44)} ${value}`);

/** The least of several tries: whatever else the machine does can only add. */
export async function bestOf(tries: number, measure: () => Promise<number>) {
  let best = Infinity;
  for (let i = 0; i < tries; i++) best = Math.min(best, await measure());
  return best;
}

export async function slowDown(page: Page, rate = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate });
}

/** An empty page in a window of its own, as slow as the app. */
export async function slowPage(browser: Browser, rate?: number) {
  const page = await (await browser.newContext()).newPage();
  await slowDown(page, rate);
  return page;
}

/** For whatever shows the map: by default the browser reads every frame of a canvas back from the graphics card. */
export const GRAPHICS = [
  "--enable-gpu",
  "--ignore-gpu-blocklist",
  "--use-gl=angle",
  "--use-angle=swiftshader",
  "--enable-unsafe-swiftshader",
];

/** The built app with its processor slowed four times. */
export async function slowApp(files = "build/web", args: string[] = []) {
  const app = await startApp({ files, args, viewport: { width: 390, height: 844 } });
  await slowDown(app.page);
  return { app, close: app.close };
}
