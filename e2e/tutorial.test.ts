import { testApp } from "./testApp";

const app = testApp(async () => {});

const shows = (id: string) => app.page.getByTestId(id).last().isVisible();
const tap = (id: string) => app.page.getByTestId(id).last().click({ timeout: 5000 });

/** Presses what the guide points at, once the ring has come to rest on it. */
async function followRing() {
  const { page } = app;
  for (let last = ""; ; await page.waitForTimeout(250)) {
    const box = (await page.getByTestId("guide:ring").boundingBox({ timeout: 1000 }))!;
    // it pulses about its middle
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2].map(Math.round);
    if (last === `${x},${y}`) return page.mouse.click(x, y);
    last = `${x},${y}`;
  }
}

/** Does the one thing that the game asks for now, as a player would who knows nothing. */
async function obey() {
  if (await shows("guide:deaf")) return;
  if (await shows("book:next")) return tap("book:next");
  if (await shows("present")) return tap("present");
  if (await shows("win:collect")) return tap("win:collect");
  if (await shows("wand")) return tap("wand");
  if (await shows("guide:ring")) return followRing();
}

/** Goes on until something shows; the steps on the way are told when it never does. */
async function obeyUntil(reached: () => Promise<boolean>, seconds = 60) {
  const end = Date.now() + 1000 * seconds;
  while (!(await reached())) {
    if (Date.now() > end) throw new Error("the guide leads nowhere");
    // what it pointed at may go in the same moment
    await obey().catch(() => {});
    await app.page.waitForTimeout(150);
  }
}

test("a newcomer who only does as told is ready after six lessons", async () => {
  const { page } = app;
  await app.playAsGuest({ lessons: true });
  await obeyUntil(() => shows("guide:farewell"), 100);
  await page.getByText("BYE-BYE, RODIVARU!").click();
  const { buildings, marks } = await app.dev("grant");
  expect(buildings).toMatchObject({ mill: 1, barracks: 1 });
  expect(marks).toEqual(expect.arrayContaining(["train", "hunt"]));
});
