/*
 * Brings a tile to the middle of the map and touches what is there, for tests that run in a
 * browser. `tapOnMap` joins the other two: first the flight, then the touch, as pixels found
 * before the flight would be stale.
 */
import type { Page } from "playwright-core";
import type { MapHandle } from "../src/map/world/useTestHandle.web";
import { listens } from "./touch";

declare const mapHandle: MapHandle;

type Spot = { x: number; y: number };

/** Flies the map to a tile. */
export async function flyTo(page: Page, { x, y }: Spot) {
  await page.evaluate(() => mapHandle.hold(true));
  await page.getByLabel("Go to", { exact: true }).click();
  await page.getByLabel("X", { exact: true }).fill(String(x));
  await page.getByLabel("Y", { exact: true }).fill(String(y));
  await page.getByRole("button", { name: `Go to ${x}, ${y}` }).click();
  const { width, height } = (await page.getByTestId("map").boundingBox())!;
  // Waits until the tile is within 2 pixels of the middle. The function runs in the page, so the
  // values it needs are handed over as an argument.
  await page.waitForFunction(
    ({ x, y, width, height }) => {
      const at = mapHandle.tile(x, y);
      return Math.hypot(at.x - width / 2, at.y - height / 2) < 2;
    },
    { x, y, width, height },
  );
}

/** Touches a place of the map's view. */
export async function touchMap(page: Page, { x, y }: Spot) {
  const map = (await page.getByTestId("map").boundingBox())!;
  await listens(page);
  // The touchscreen counts from the window's corner, the given place from the map's, so the two
  // are added.
  await page.touchscreen.tap(map.x + x, map.y + y);
}

/** Flies the map to the thing on a tile and touches its picture. */
export async function tapOnMap(page: Page, { x, y }: Spot) {
  await flyTo(page, { x, y });
  // A thing may load only after the flight, so this waits for it. Its own x and y are touched, not
  // the middle of its tile.
  const thing = await page.waitForFunction(
    ({ x, y }) => mapHandle.things().find(({ tile }) => tile.x === x && tile.y === y),
    { x, y },
  );
  await touchMap(page, (await thing.jsonValue()) as Spot);
}
