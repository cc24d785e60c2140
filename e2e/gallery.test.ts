/*
 * Opens the gallery page at two narrow widths, takes a picture of each section, and fails if a
 * piece reaches past the right edge of the window.
 */
import fs from "node:fs";

import { skipIntro, startApp } from "./app";

/** Where a picture of each section lies afterwards, to be looked through. */
const PICTURES = "build/gallery";

let app: Awaited<ReturnType<typeof startApp>>;
afterEach(() => app.close());

test.each([360, 300])("every piece of the kit fits a window %d wide", async (width) => {
  app = await startApp({ viewport: { width, height: 5000 } });
  const { page, url, faults } = app;
  await page.goto(`${url}/gallery`);
  await skipIntro(page);
  await page.getByTestId("gallery").waitFor();
  // Letters of a fallback font have other widths, so nothing is measured before the fonts are
  // there.
  await page.evaluate(() => document.fonts.ready);

  fs.mkdirSync(PICTURES, { recursive: true });
  const sections = await page.getByTestId(/^gallery:/).all();
  expect(sections.length).toBeGreaterThan(5);
  for (const section of sections) {
    const name = await section.getAttribute("data-testid");
    await section.scrollIntoViewIfNeeded();
    await section.screenshot({ path: `${PICTURES}/${name?.replace("gallery:", "")}-${width}.png` });
    // Only elements without child elements are measured; their texts are returned so that a
    // failure shows which ones stick out.
    const sticksOut = await section.evaluate((node) =>
      Array.from(node.querySelectorAll("*"))
        .filter((piece) => !piece.children.length)
        .filter((piece) => piece.getBoundingClientRect().right > window.innerWidth)
        .map((piece) => piece.textContent),
    );
    // The name stands on both sides merely to appear in the failure message.
    expect({ name, sticksOut }).toEqual({ name, sticksOut: [] });
  }
  expect(faults).toEqual([]);
});
