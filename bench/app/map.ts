// The map with twenty trips about, moved by a finger.
import type { Page } from "playwright-core";
import type { MapHandle } from "../../src/map/world/useTestHandle.web";
import { frameShare } from "./frames";
import { browserMemory, scriptMemory } from "./memory";
import { restingWork, watchReact } from "./reactWork";
import { bestOf, GRAPHICS, print, slowApp, slowDown } from "./slowApp";

/**
 * Has a value only inside the page, so it may be used just in functions handed to `evaluate` or
 * `waitForFunction`.
 */
declare const mapHandle: MapHandle;

type Counted = { draws: number };

/** Counts what all canvases draw. */
const watchDraws = (page: Page) =>
  page.addInitScript(() => {
    // `Object.assign` returns `window` itself, so the counter can be read from outside later. An
    // init script runs at the next page load, ahead of the page's own scripts, and so has to be
    // registered before the app loads.
    const counted = Object.assign(window, { draws: 0 });
    const canvas = WebGL2RenderingContext.prototype;
    for (const name of [
      "drawElements",
      "drawArrays",
      "drawElementsInstanced",
      "drawArraysInstanced",
    ]) {
      const draw = Reflect.get(canvas, name) as (...args: unknown[]) => void;
      // A plain function and not an arrow, because `this` is the context that draws and must be
      // passed on.
      Reflect.set(canvas, name, function (this: unknown, ...args: unknown[]) {
        counted.draws++;
        draw.apply(this, args);
      });
    }
  });

const drawsOf = (page: Page) => page.evaluate(() => (window as unknown as Counted).draws);

async function fingerOn(page: Page) {
  const glass = await page.context().newCDPSession(page);
  const at = { x: 195, y: 400, gestureSourceType: "touch" } as const;
  const drag = (xDistance: number, yDistance: number, speed = 1200) =>
    glass.send("Input.synthesizeScrollGesture", { ...at, xDistance, yDistance, speed });
  const pinch = (scaleFactor: number) =>
    glass.send("Input.synthesizePinchGesture", { ...at, scaleFactor, relativeSpeed: 900 });
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", x?: number) => {
    // The end of a touch is sent with an empty list of points.
    const touchPoints = x === undefined ? [] : [{ x, y: at.y }];
    return glass.send("Input.dispatchTouchEvent", { type, touchPoints });
  };
  /** 150 px to and fro, again and again, under one finger. */
  const sway = async () => {
    await touch("touchStart", at.x + 75);
    // A full swing takes 60 steps: x goes from 270 to 120 at step 30 and back to 270 at step 60.
    // After six swings the finger lifts where it came down.
    for (let i = 1; i <= 360; i++) {
      await touch("touchMove", at.x + 75 * Math.cos((i / 30) * Math.PI));
    }
    await touch("touchEnd");
  };
  return { drag, pinch, sway };
}

/** How many frames more than the others take those in which another part of the world is drawn. */
const lostForWindows = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const [fresh, others]: number[][] = [[], []];
        // The median, so that a single hiccup doesn't decide. It sorts the list in place, which
        // does no harm once all gaps are collected.
        const middle = (gaps: number[]) => gaps.sort((a, b) => a - b)[Math.floor(gaps.length / 2)];
        let last = performance.now();
        let windows = mapHandle.windows();
        const frame = (now: number) => {
          // A gap counts as fresh if the number of windows changed since the frame before. Medians
          // of 33.3 and 16.7 ms give about one frame lost.
          const same = mapHandle.windows() === windows;
          (same ? others : fresh).push(now - last);
          windows = mapHandle.windows();
          last = now;
          // Ends only after nine fresh gaps, so something must keep moving the map meanwhile.
          if (fresh.length < 9) requestAnimationFrame(frame);
          else resolve((middle(fresh) - middle(others)) / (1000 / 60));
        };
        requestAnimationFrame(frame);
      }),
  );

type Pill = { pillChanges: number };

/** What React writes a second beside the pill that names the tile in the middle. */
async function commitsWhile(page: Page, move: () => Promise<unknown>) {
  await page.evaluate(() => {
    const counted = Object.assign(window, { pillChanges: 0 });
    // The callback runs once for a batch of changes, so several texts written in one go count as
    // one.
    const watch = new MutationObserver(() => counted.pillChanges++);
    const pill = document.querySelector('[data-testid="map:goto"]')!;
    watch.observe(pill, { subtree: true, childList: true, characterData: true });
  });
  const [{ commits }] = await Promise.all([restingWork(page), move()]);
  const changes = await page.evaluate(() => (window as unknown as Pill).pillChanges);
  // Leaves out the share that the pill causes: 6 commits with 10 changes give 4.
  return Math.max(0, commits - changes / 5);
}

type Recorded = { recorded: WeakRef<object>[] };

/** How many of the pictures that the map records meanwhile are still there afterwards. */
async function picturesLeft(page: Page, happen: () => Promise<unknown>) {
  await page.evaluate(() => {
    const { recorded } = Object.assign(window, { recorded: [] as WeakRef<object>[] });
    const recorder = CanvasKit.PictureRecorder.prototype;
    const finish = recorder.finishRecordingAsPicture;
    recorder.finishRecordingAsPicture = function () {
      // Weak references let the pictures be collected; a list of the pictures themselves would
      // keep them all alive.
      const picture = finish.call(this);
      recorded.push(new WeakRef(picture));
      return picture;
    };
  });
  await happen();
  // collects the garbage
  await scriptMemory(page);
  return page.evaluate(
    () => (window as unknown as Recorded).recorded.filter((picture) => picture.deref()).length,
  );
}

async function main() {
  const { app, close } = await slowApp("build/web", GRAPHICS);
  const { page, dev } = app;
  await watchReact(page);
  await watchDraws(page);
  await app.playAsGuest();
  const travel = async () => {
    await page.getByTestId("travel").click();
    // The curtain has to be seen first, or the wait for its end would pass before it has even
    // come.
    await page.getByTestId("curtain").waitFor();
    await page.getByTestId("curtain").waitFor({ state: "detached" });
  };
  await travel();
  // on a slow phone some would be over before they are seen
  await slowDown(page, 1);
  const left = await picturesLeft(page, async () => {
    // Five attacks each for 1, 2 and so on up to 20 seconds, so that they arrive spread out.
    for (let i = 0; i < 100; i++) await dev("attack", { seconds: 1 + Math.floor(i / 5) });
    await page.waitForFunction(() => mapHandle.trips().length === 0);
    // the last fight may just have been seen
    await page.waitForTimeout(6000);
  });
  print("recorded pictures left of 100 fights", `${left} (at most 1000)`);

  await dev("trips");
  const { drag, pinch, sway } = await fingerOn(page);

  // as the map opens: moved and zoomed, it may stand near the edge of what is drawn
  const windows = () => page.evaluate(() => mapHandle.windows());
  // The sway ends where it began and reaches 150 px at most, which should need no new window.
  const before = await windows();
  await sway();
  print("windows drawn for 150 px to and fro", `${(await windows()) - before} (0)`);

  // The drags add up to 50 px across and -150 px down, the pinches to a factor of 1.05, so a round
  // doesn't end exactly where it began.
  const roam = async () => {
    await drag(-300, -200);
    await drag(250, 300);
    await drag(-100, -350);
    await drag(200, 100);
    await pinch(0.7);
    await pinch(1.5);
  };

  const frames = async (name: string, rate: number, limit: number) => {
    await slowDown(page, rate);
    // The empty page gets the same slowdown as the map, otherwise the two frame counts could not
    // be compared.
    const share = await frameShare(page, rate);
    const lost = await bestOf(3, async () => {
      // Waits for the gestures as well as the count, so that no try begins while the last one
      // still moves the map.
      const [drawn] = await Promise.all([share(6000), roam()]);
      return 1 - drawn;
    });
    print(`frames of those possible, ${name}`, `${(1 - lost).toFixed(2)} (at least ${limit})`);
  };
  await frames("not slowed", 1, 0.98);
  await frames("slowed four times", 4, 0.85);

  const lost = lostForWindows(page);
  // `roam` resolves to undefined and `lost` to a number, so the map is moved round after round
  // until the measurement is complete. A result of 0 ends the loop too.
  while ((await Promise.race([lost, roam()])) === undefined);
  print("frames lost for a new part of the world", `${(await lost).toFixed(1)} (at most 1.5)`);

  await slowDown(page, 1);
  // The same measurement without any movement gives the figure that the moving map is held
  // against.
  const rest = await commitsWhile(page, () => Promise.resolve());
  const moving = await commitsWhile(page, roam);
  print(
    "React commits a second: at rest, moving",
    `${rest.toFixed(1)}, ${moving.toFixed(1)} (equal)`,
  );

  await travel();
  // a tab comes to rest when the change of scenes is over
  await page.waitForTimeout(1500);
  // The counter runs on from the page's load, so only the difference between two readings tells
  // what was drawn in these five seconds.
  const drawn = await drawsOf(page);
  await page.waitForTimeout(5000);
  print("draws a second behind the City", `${((await drawsOf(page)) - drawn) / 5} (0)`);
  const first = await browserMemory(page);
  // Each visit goes to the map and back, so both memory readings are taken in the City.
  for (let visit = 0; visit < 12; visit++) {
    await travel();
    await travel();
  }
  const share = (await browserMemory(page)) / first;
  print("memory after 12 visits, beside the first", `${share.toFixed(2)} (at most 1.1)`);
  await close();
}

void main();
