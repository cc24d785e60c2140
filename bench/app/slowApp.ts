import { startApp } from "../../e2e/app";

export const print = (name: string, value: string) => console.log(`${name.padEnd(44)} ${value}`);

/** The least of several tries: whatever else the machine does can only add. */
export async function bestOf(tries: number, measure: () => Promise<number>) {
  let best = Infinity;
  for (let i = 0; i < tries; i++) best = Math.min(best, await measure());
  return best;
}

/** The built app with its processor slowed four times. */
export async function slowApp(files = "build/web") {
  const app = await startApp({ files, viewport: { width: 390, height: 844 } });
  const browser = await app.page.context().newCDPSession(app.page);
  await browser.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  return { app, close: app.close };
}
