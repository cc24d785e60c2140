import fs from "node:fs";

import { startApp } from "./app";

const PICTURES = "build/gallery";

test.each([360, 300])("every piece of the kit fits a window %d wide", async (width) => {
  const { page, url, faults, close } = await startApp({ viewport: { width, height: 740 } });
  await page.goto(`${url}/gallery`);
  await page.getByTestId("studio-intro").click();
  await page.getByTestId("gallery").waitFor();
  await page.evaluate(() => document.fonts.ready);

  fs.mkdirSync(PICTURES, { recursive: true });
  const sections = await page.getByTestId(/^gallery:/).all();
  expect(sections.length).toBeGreaterThan(5);
  for (const section of sections) {
    const name = await section.getAttribute("data-testid");
    await section.scrollIntoViewIfNeeded();
    await section.screenshot({ path: `${PICTURES}/${name?.replace("gallery:", "")}-${width}.png` });
    const sticksOut = await section.evaluate((node) =>
      Array.from(node.querySelectorAll("*"))
        .filter((piece) => piece.getBoundingClientRect().right > window.innerWidth)
        .map((piece) => piece.textContent),
    );
    expect({ name, sticksOut }).toEqual({ name, sticksOut: [] });
  }
  expect(faults).toEqual([]);
  await close();
});
