import { testApp } from "./testApp";
import { pinch, listens } from "./touch";

const app = testApp();

const tap = (id: string) => app.page.getByTestId(id).last().click();
const gone = (id: string) => app.page.getByTestId(id).waitFor({ state: "detached" });
const see = (text: string) => app.page.getByText(text).last().waitFor();
/** What the player looks at: the City's height below the screen's upper edge. */
const view = () =>
  app.page.getByTestId("city").evaluate((city) => city.scrollHeight - city.scrollTop);

/** Brings the highest plots out from under the HUD. */
const lookUp = () => app.page.getByTestId("city").evaluate((city) => void (city.scrollTop = 0));

test("three guardians are tickled to sleep, and the plots that they leave are built on", async () => {
  await lookUp();
  for (const spot of [0, 1, 2]) {
    await tap(`g${spot}`);
    const before = await view();
    await tap("tickle");
    await app.page.getByTestId("fight").waitFor();
    // the last one of its row wakes the next, which pushes the City down, but not before the player's eyes
    expect(await view()).toBeCloseTo(before, 0);
    await tap("win:collect");
    await gone("win:collect");
    // a click that has to wait scrolls the City meanwhile
    await listens(app.page);
  }
  await lookUp();
  await tap("z3");
  await see("Wakes at Playhouse Lv 2");
  await tap("close");

  await app.dev("grant", { resources: { food: 10_000, ore: 10_000, gold: 10_000 } });
  await tap("p0");
  await tap("little:keep");
  await tap("build little");
  await see("BUILDING IT");
  await app.dev("clock", { ms: 60_000 });
  await see("Needs Playhouse Lv 2");
  await tap("close");
  await app.page.getByTestId("l0").waitFor();
});

test("a fight goes on while the City changes around it", async () => {
  await lookUp();
  await tap("g0");
  await tap("tickle");
  const fight = app.page.getByTestId("fight");
  /** For how long, once this stands in the City. The page looks by itself: a fight is short. */
  const foughtFor = (seen: string) =>
    fight.evaluate(async (scene, seen) => {
      while (!document.querySelector(`[data-testid="${seen}"]`))
        await new Promise(requestAnimationFrame);
      const figures = scene.getAnimations({ subtree: true });
      // in the first moment nobody moves yet
      return figures.length && Math.min(...figures.map(({ currentTime }) => Number(currentTime)));
    }, seen);
  while ((await foughtFor("fight")) < 500);
  const grown = foughtFor("g3");
  await app.dev("levels", { guardians: [0, 1, 2], buildings: { keep: 2 } });
  expect(await grown).toBeGreaterThan(500);
});

test("a guardian who fell asleep unheard leaves his plot", async () => {
  await lookUp();
  await tap("g0");
  await app.page.route("**/guardians/*", async (call) => {
    await call.fetch();
    await call.abort();
  });
  await tap("tickle");
  await see("Fast asleep! The plot is yours, and all that was left on it");
  await gone("tickle");
  await app.page.getByTestId("p0").waitFor();
});

test("the City stands where it was left, and another scene can ask it for a building", async () => {
  await app.dev("levels", { guardians: [0, 1, 2], buildings: { keep: 2 } });
  await lookUp();
  await tap("g3");
  await tap("close");
  const before = await view();
  const travel = async (to: string) => {
    await tap("travel");
    await app.page.getByTestId("curtain").waitFor();
    await gone("curtain");
    await app.page.getByTestId(to).waitFor();
  };
  await travel("map");
  await travel("city");
  expect(await view()).toBeCloseTo(before, 0);

  await travel("map");
  await tap("timers");
  await app.page.getByTestId("timer:build").getByRole("button", { name: "Start" }).click();
  await see("INFO");
});

test("two fingers on the City don't enlarge the page around it", async () => {
  await pinch(app.page, { x: 180, y: 400 }, 80, 280);
  expect(await app.page.evaluate(() => visualViewport!.scale)).toBe(1);
});
