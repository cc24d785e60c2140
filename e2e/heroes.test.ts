/*
 * Plays through the heroes' screens and the bag as a guest, with a new app for each test. Goods
 * are granted through `app.dev`, the screen is worked by the small helpers below, and the outcome
 * is checked twice: in what the page shows and in the state that the server returns. Steps within
 * a test build on each other, since later counts start from what earlier steps have spent. After
 * each test the faults gathered by the app must be none.
 */
import type { Page } from "playwright-core";
import type { PlayerState } from "@/client/records/player";
import { heroStrength, heroXpLimit, researchEffects, SHOP_PRICES } from "@/rules";
import { startApp } from "./app";
import { drag, middleOf } from "./touch";

let app: Awaited<ReturnType<typeof startApp>>;
let page: Page;
beforeEach(async () => {
  app = await startApp();
  page = app.page;
  await app.playAsGuest();
});
afterEach(async () => {
  expect(app.faults).toEqual([]);
  await app.close();
});

/**
 * Where several elements match, this and the two helpers below take the last one in the document.
 */
const tap = (id: string) => page.getByTestId(id).last().click();
const see = (text: string | RegExp) => page.getByText(text).last().waitFor();
const press = (name: string | RegExp) => page.getByRole("button", { name }).last().click();
/**
 * A grant without details adds nothing here; it is used to read the player's present state.
 */
const state = (): Promise<PlayerState> => app.dev("grant");

async function openFromMenu(place: string) {
  await tap("menu");
  await tap(`menu:${place}`);
}

/** The hero as the server knows it. The screen must show the strength that the rules give it. */
async function heroOnStage(template: string) {
  // Reads the state afresh, so call it after the change has reached the server. The strength is a
  // fraction shown with one decimal: 0.1234 must appear as 12.3%.
  const { heroes, research, little, heroFx } = await state();
  const hero = heroes.find((one) => one.template === template)!;
  const { leadership } = researchEffects(research, little, heroFx);
  await see(`${(100 * heroStrength(template, hero, leadership)).toFixed(1)}%`);
  return hero;
}

test("a hero joins, eats, ranks up, and grows into the next tier", async () => {
  await app.dev("grant", {
    resources: { gems: 100 },
    items: { shardBee: 20, heroFeast: 50, heroFeastBig: 2, heroFeastMega: 1, heroRelicGrass: 1 },
  });
  await openFromMenu("heroes");
  await tap("strip:bee");
  await press("Unlock Buzzy");
  await press("Hooray!");
  await heroOnStage("bee");

  await tap("tile:rank");
  await press("Rank up for 10 stickers");
  await see("RANK 2!");
  expect(await heroOnStage("bee")).toMatchObject({ rank: 2 });
  await tap("back");

  // the oven keeps the middle one of three kinds: the biggest is eaten, the smallest stays in the bag
  await page.route("**/feed", (route) =>
    route.request().postDataJSON().cake === "heroFeastBig"
      ? route.fulfill({ status: 400, json: { error: "Still baking" } })
      : route.continue(),
  );
  await tap("tile:feed");
  // One press on each gives one cake of each kind, so the feeding has to send three kinds and
  // meets the refusal at the second.
  for (const cake of ["heroFeastMega", "heroFeastBig", "heroFeast"]) {
    await page.getByTestId(`cake:${cake}`).getByLabel("More").click();
  }
  await tap("feed");
  await see("Still baking");
  expect((await state()).items).toMatchObject({ heroFeastBig: 2, heroFeast: 50 });
  // The refusal must be lifted here, or the second feeding would fail at the same cake.
  await page.unroute("**/feed");

  // more than fit: each slider ends where its own kind would fill the hero
  for (const cake of ["heroFeastBig", "heroFeast"]) {
    const slider = page.getByTestId(`cake:${cake}`).getByRole("slider");
    const { width } = (await slider.boundingBox())!;
    // Two pixels short of the right end, which asks for as many as the slider allows.
    await slider.click({ position: { x: width - 2, y: 20 } });
  }
  await tap("feed");
  await see(/^Lv 10 is the top of Tier 1/);
  expect(await heroOnStage("bee")).toMatchObject({ level: 10, xp: heroXpLimit(1) });
  const { items } = await state();
  expect(items.heroFeastBig).toBe(0);
  // Of 50 small cakes fewer than ten may go: only what the big ones left open is filled, and the
  // rest stays in the bag.
  expect(items.heroFeast).toBeGreaterThan(40);
  await tap("back");

  // Four relics are set directly, and the one granted at the start is clipped on by hand to make
  // the tier-up possible.
  await app.dev("heroes", { set: { bee: { relics: 4 } } });
  await tap("tile:rattles");
  await tap("slot:4");
  await page.getByTestId("rattle:heroRelicGrass").getByLabel("CLIP ON").click();
  await press(/^Tier up/);
  await see(/Growing into Tier 2/);
  await press("Finish · 20");
  await see("TIER 2 → 3");
  expect(await heroOnStage("bee")).toMatchObject({ tier: 2, relics: 0 });
  // 100 granted less 20 for finishing at once leaves 80, so no other step of this test may cost
  // gems.
  expect((await state()).resources.gems).toBe(80);
});

test("a finger that starts on a slider scrolls the cakes; only sideways it picks some", async () => {
  await app.dev("grant", {
    items: { heroFeastDream: 4, heroFeastMega: 5, heroFeastBig: 9, heroFeastGrass: 9 },
  });
  await openFromMenu("heroes");
  await tap("tile:feed");
  const cakes = page.getByTestId("cake:heroFeastMega");
  const slider = cakes.getByRole("slider");
  const start = await middleOf(slider);
  await drag(page, [[start, { x: start.x, y: start.y - 60 }]]);
  const moved = await middleOf(slider);
  // The finger moves up by 60, but the list need only follow by more than 20, as part of a drag
  // can pass before scrolling begins.
  expect(moved.y).toBeLessThan(start.y - 20);
  // All four kinds must still stand at zero. The pattern takes one digit after the stroke, so the
  // granted amounts have to stay below ten.
  expect(await page.getByText(/^0\/\d$/).count()).toBe(4);

  // Starts from the slider's new place, since the first drag has scrolled it away from `start`.
  await drag(page, [[moved, { x: moved.x + 80, y: moved.y }]]);
  await cakes.getByText(/^[1-5]\/5$/).waitFor();
});

test("boxes, milk, shields and speedups are used from the bag, and more can be bought", async () => {
  await app.dev("grant", {
    resources: { gems: 1000 },
    items: { food1k: 3, brew50: 2, shield4h: 1, speedAny5m: 2 },
  });
  await app.dev("job", { queue: "build", job: { building: "mill", toLevel: 2 }, seconds: 7000 });
  // Taken after the grant and the job, so that it holds the goods and the build's first end time
  // to compare with.
  const before = await state();
  await openFromMenu("items");

  await tap("use:food1k");
  await press("More");
  await press("USE");
  // The line with the chosen amount, 2 × 1,000, goes away once the use is through; only then is
  // the next thing tapped.
  await page.getByText("(2,000 Snacks)").waitFor({ state: "detached" });
  await tap("use:brew50");
  await press("USE");
  await page.getByText("(50 Milk)").waitFor({ state: "detached" });
  const after = await state();
  expect(after.items).toMatchObject({ food1k: 1, brew50: 1 });
  // Not an exact sum: food may also grow by itself between the two readings.
  expect(after.resources.food).toBeGreaterThanOrEqual(before.resources.food + 2000);

  await tap("tab:shields");
  await tap("use:shield8h");
  // Some moments of the eight hours are already gone when the text is read.
  await see(/^7h 59m/);
  await see("LONGER ON");
  await tap("tab:speedups");
  await tap("use:speedAny5m");
  await press("×2");
  await page.getByRole("button", { name: "×2" }).waitFor({ state: "detached" });
  // Compares the moments of completion, not the time left, so the seconds that the test itself
  // takes don't count. Two speedups of 5 minutes make exactly 600,000 ms, well within the 7,000 s
  // of the job.
  const cut = before.buildQueue!.completesAt - (await state()).buildQueue!.completesAt;
  expect(cut).toBe(600_000);

  await tap("close");
  await tap("tab:heroes");
  await tap("buy:heroRelic");
  await press("BUY");
  await see("BOUGHT!");
  const { resources, items } = await state();
  expect(resources.gems).toBe(1000 - SHOP_PRICES.heroRelic!);
  // A kind that the bag doesn't list counts as zero.
  expect(items.heroRelic).toBe((before.items.heroRelic ?? 0) + 1);
});
