// The City of a player who has been here for long, on a phone that is four times slower than this machine.
import type { Page } from "playwright-core";
import { drag } from "../../e2e/touch";
import { BUILDING_TYPES } from "../../src/rules/buildings/buildings";
import { frameShare } from "./frames";
import { restingWork, watchReact } from "./reactWork";
import { bestOf, print, slowApp } from "./slowApp";

type Timed = { pause: Promise<number> };

/** Milliseconds without any frame, while a change brings a thing into the City. */
async function longestPause(page: Page, testId: string, change: () => Promise<unknown>) {
  // The promise is parked on `window` and not returned, since `evaluate` would wait for it and the
  // change could never start.
  await page.evaluate((testId) => {
    const pause = new Promise<number>((resolve) => {
      let last = performance.now();
      let longest = 0;
      const frame = () => {
        const now = performance.now();
        longest = Math.max(longest, now - last);
        last = now;
        // Looked up after the gap is counted, so the frame that brings the element in is part of
        // the result.
        if (document.querySelector(`[data-testid="${testId}"]`)) resolve(longest);
        else requestAnimationFrame(frame);
      };
      requestAnimationFrame(frame);
    });
    Object.assign(window, { pause });
  }, testId);
  await change();
  return page.evaluate(() => (window as unknown as Timed).pause);
}

const cleared = Array.from({ length: 39 }, (_, spot) => spot);
/**
 * Spots 0 to 38 take the first ten building types in turn: spot 12 gets the type at index 2.
 */
const little = cleared.map((spot) => ({ spot, type: BUILDING_TYPES[spot % 10], level: 5 }));
const grown = {
  buildings: { ...Object.fromEntries(BUILDING_TYPES.map((type) => [type, 24])), keep: 25 },
  guardians: cleared,
  little,
  burningUntil: Date.now() + 3_600_000,
};
const young = { buildings: { keep: 1 }, guardians: [], little: [] };

async function main() {
  const { app, close } = await slowApp();
  const { page, dev } = app;
  const tap = (id: string) => page.getByTestId(id).last().click();
  await watchReact(page);
  await app.playAsGuest();

  const pause = await bestOf(3, async () => {
    // Every try starts again from the small City. If "l38" were still there, the watch would end
    // at its first frame and report hardly any pause.
    await dev("levels", young);
    await page.getByTestId("l38").waitFor({ state: "detached" });
    await page.waitForTimeout(1000);
    return longestPause(page, "l38", () => dev("levels", grown));
  });
  print("from 1 row to 14 at once", `${pause.toFixed(0)} ms (at most 700)`);

  await dev("heroes", { add: ["ranger"], wall: ["wayfarer", "ranger"] });
  const job = { building: "mill", toLevel: 25 };
  await dev("job", { queue: "build", job, seconds: 3600 });
  await page.waitForTimeout(1000);

  const rest = [await restingWork(page), await restingWork(page), await restingWork(page)];
  // Takes the minimum of each figure by itself, so the three printed numbers may come from
  // different samples. Chance work in one sample then doesn't count.
  const least = (what: "commits" | "layouts" | "drawn") =>
    Math.min(...rest.map((work) => work[what]));
  print("React commits a second at rest", `${least("commits").toFixed(1)} (at most 4)`);
  print("layouts a second at rest", `${least("layouts").toFixed(1)} (at most 4)`);
  print("components drawn a second, HUD included", `${least("drawn").toFixed(0)} (at most 300)`);

  const share = await frameShare(page);
  const frames = async (name: string, limit: number, measure: () => Promise<number>) => {
    // Measured as the share lost, so that smaller is better as with the pause above, and turned
    // back for printing: 0.04 lost is shown as 0.96.
    const lost = await bestOf(3, async () => 1 - (await measure()));
    print(`frames of those possible, ${name}`, `${(1 - lost).toFixed(2)} (at least ${limit})`);
  };

  await frames("at rest", 0.97, () => share(3000));

  const flick = async (from: number, to: number) => {
    await drag(page, [
      [
        { x: 195, y: from },
        { x: 195, y: to },
      ],
    ]);
    await page.waitForTimeout(500);
  };
  await frames("scrolling", 0.97, async () => {
    // Started without `await`, so that the frames are counted while the finger moves.
    const scrolled = share(2500);
    // Two flicks run from 250 to 550, then two from 550 to 250.
    for (const way of [1, 1, -1, -1]) await flick(400 - 150 * way, 400 + 150 * way);
    return scrolled;
  });

  await frames("zooming", 0.9, async () => {
    await tap("barracks");
    // Covers just the 400 ms after the tap. Closing by the backdrop and the wait after it are left
    // out, and make the next try start from the same view.
    const zoomed = await share(400);
    await page.getByTestId("backdrop").click({ position: { x: 380, y: 10 } });
    await page.waitForTimeout(500);
    return zoomed;
  });

  await frames("in a fight", 0.9, async () => {
    // Each try wins the fight, so spot 0 is taken out of both lists again before the next one.
    await dev("levels", { guardians: cleared.slice(1), little: little.slice(1) });
    await tap("g0");
    await tap("tickle");
    await page.getByTestId("fight").waitFor();
    const fought = await share(3500);
    // The click waits for the button to appear, so the fight may last longer than the time
    // measured.
    await tap("win:collect");
    await page.getByTestId("win:collect").waitFor({ state: "detached" });
    return fought;
  });
  await close();
}

void main();
