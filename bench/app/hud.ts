// The frame around the scenes must cost next to nothing: see what it takes at rest, in a travel, in the menu.
import type { Page } from "playwright-core";
import { restingWork, watchReact } from "./reactWork";
import { bestOf, GRAPHICS, print, slowApp } from "./slowApp";

/** Frames that fell out between the finger's release on the travel tile and the curtain's end. */
async function framesLost(page: Page) {
  const lost = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const watch = (from: number) => {
          let last = from;
          let missing = 0;
          let seen = false;
          const frame = (now: number) => {
            missing += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
            last = now;
            const curtain = document.querySelector('[data-testid="curtain"]');
            if (seen && !curtain) return resolve(missing);
            seen ||= !!curtain;
            requestAnimationFrame(frame);
          };
          requestAnimationFrame(frame);
        };
        addEventListener("pointerup", () => watch(performance.now()), {
          once: true,
          capture: true,
        });
      }),
  );
  await page.getByTestId("travel").click();
  return lost;
}

/** Milliseconds from the finger's release on the menu tile to the first frame that shows the menu. */
async function menuOpens(page: Page) {
  const shown = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = (from: number) => {
          if (!document.querySelector('[data-testid="menu:outside"]')) {
            requestAnimationFrame(() => look(from));
            return;
          }
          requestAnimationFrame((now) => resolve(now - from));
        };
        addEventListener("pointerup", () => look(performance.now()), { once: true, capture: true });
      }),
  );
  await page.getByTestId("menu").click();
  const ms = await shown;
  await page.getByTestId("menu").click();
  await page.getByTestId("menu:outside").waitFor({ state: "detached" });
  return ms;
}

async function main() {
  const { app, close } = await slowApp("build/web", GRAPHICS);
  const { page } = app;
  await watchReact(page);
  await app.playAsGuest();

  const rest = await bestOf(3, async () => (await restingWork(page)).commits);
  print("React commits a second, City at rest", `${rest.toFixed(1)} (at most 4)`);

  // both scenes drawn once
  await framesLost(page);
  await framesLost(page);
  const toMap: number[] = [];
  const home: number[] = [];
  for (let i = 0; i < 3; i++) {
    toMap.push(await framesLost(page));
    home.push(await framesLost(page));
  }
  print("frames lost in a travel to the Map", `${Math.min(...toMap)} (at most 5)`);
  print("frames lost in a travel to the City", `${Math.min(...home)} (at most 5)`);

  const menu = await bestOf(3, () => menuOpens(page));
  print("menu in sight after a tap", `${menu.toFixed(0)} ms (at most 150)`);
  await close();
}

void main();
