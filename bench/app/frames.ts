import type { Page } from "playwright-core";
import { slowPage } from "./slowApp";

/** The frames that a page draws in so many milliseconds. */
const framesIn = (page: Page, ms: number) =>
  page.evaluate(
    (ms) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        let drawn = 0;
        const frame = (now: number) => {
          if (now - start >= ms) return resolve(drawn);
          drawn++;
          requestAnimationFrame(frame);
        };
        requestAnimationFrame(frame);
      }),
    ms,
  );

/**
 * Measures what part of all possible frames a page draws. The machine may have other things to do: an empty
 * page shows what is possible at the same moment.
 */
export async function frameShare(page: Page, rate?: number) {
  const empty = await slowPage(page.context().browser()!, rate);
  return async (ms: number) => {
    const [drawn, possible] = await Promise.all([framesIn(page, ms), framesIn(empty, ms)]);
    return drawn / possible;
  };
}
