import fs from "node:fs";
import type { Page } from "playwright-core";

/** Megabytes that a page's scripts hold once their garbage is gone. */
export async function scriptMemory(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize / 2 ** 20;
}

/** Megabytes that all processes of a page's browser hold, without the pictures that it could decode again. */
export async function browserMemory(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send("Memory.simulatePressureNotification", { level: "critical" });
  await session.detach();
  await page.waitForTimeout(1000);

  const browser = await page.context().browser()!.newBrowserCDPSession();
  const { processInfo } = await browser.send("SystemInfo.getProcessInfo");
  await browser.detach();
  const held = processInfo.map(({ id }) => {
    const [, kilobytes] =
      /VmRSS:\s+(\d+)/.exec(fs.readFileSync(`/proc/${id}/status`, "utf8")) ?? [];
    return Number(kilobytes) / 1024;
  });
  return held.reduce((sum, one) => sum + one, 0);
}
