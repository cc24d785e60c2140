import type { Page } from "playwright-core";
import type { MapHandle } from "../src/map/world/useTestHandle.web";

declare const mapHandle: MapHandle;

type Target = { id: number; x: number; y: number };

/** Flies the map to a thing and taps its picture. */
export async function tapOnMap(page: Page, { id, x, y }: Target) {
  await page.evaluate(() => mapHandle.hold(true));
  await page.getByLabel("Go to", { exact: true }).click();
  await page.getByLabel("X", { exact: true }).fill(String(x));
  await page.getByLabel("Y", { exact: true }).fill(String(y));
  await page.getByRole("button", { name: `Go to ${x}, ${y}` }).click();
  const map = (await page.getByTestId("map").boundingBox())!;
  const middle = { x: map.width / 2, y: map.height / 2 };
  const place = await page.waitForFunction(
    ([key, centre]) => {
      const thing = mapHandle.things().find((one) => one.key === key);
      const near = thing && Math.hypot(thing.x - centre.x, thing.y - centre.y) < 60;
      return near && { x: thing.x, y: thing.y };
    },
    [`o${id}`, middle] as const,
  );
  const at = (await place.jsonValue()) as { x: number; y: number };
  await page.mouse.click(map.x + at.x, map.y + at.y);
}
