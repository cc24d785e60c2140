import type { Locator, Page } from "playwright-core";

type Spot = { x: number; y: number };

const STEPS = 12;

/**
 * What has just opened or closed hears no touch yet. Clicks wait for that by themselves, unless they are
 * forced or aim at a place.
 */
export const listens = (page: Page) =>
  page.getByTestId("deaf").first().waitFor({ state: "detached" });

/** Where a finger hits it, once it hears touches. */
export async function middleOf(control: Locator): Promise<Spot> {
  await control.scrollIntoViewIfNeeded();
  await listens(control.page());
  const { x, y, width, height } = (await control.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/**
 * For taps at a certain moment, in milliseconds since 1970: however late a busy machine hands it on, the touch says
 * when it was made.
 */
export async function punctualFinger(page: Page) {
  const glass = await page.context().newCDPSession(page);
  return async (spot: Spot, at = Date.now()) => {
    await page.waitForTimeout(Math.max(0, at - Date.now()));
    const timestamp = at / 1000;
    const touch = (type: "touchStart" | "touchEnd", touchPoints: Spot[]) =>
      glass.send("Input.dispatchTouchEvent", { type, touchPoints, timestamp });
    await touch("touchStart", [spot]);
    await touch("touchEnd", []);
  };
}

const between = (from: Spot, to: Spot, share: number): Spot => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
});

/** Moves fingers over the glass, each from one place to another, and lifts them after `hold` ms. */
export async function drag(page: Page, fingers: [from: Spot, to: Spot][], hold = 0) {
  await listens(page);
  const glass = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", touchPoints: Spot[]) =>
    glass.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch(
    "touchStart",
    fingers.map(([from]) => from),
  );
  for (let step = 1; step <= STEPS; step++) {
    await touch(
      "touchMove",
      fingers.map(([from, to]) => between(from, to, step / STEPS)),
    );
  }
  await page.waitForTimeout(hold);
  await touch("touchEnd", []);
  await glass.detach();
}

/** Two fingers move apart, or together, until they are `to` points from each other. */
export const pinch = (page: Page, { x, y }: Spot, from: number, to: number) =>
  drag(page, [
    [
      { x: x - from / 2, y },
      { x: x - to / 2, y },
    ],
    [
      { x: x + from / 2, y },
      { x: x + to / 2, y },
    ],
  ]);
