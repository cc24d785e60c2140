/*
 * Plays the City's buildings from the player's side: upgrades, healing, wall heroes, a little
 * building, training and research. Each test first sets levels and goods through the dev calls,
 * then taps its way through the windows and checks the texts or the queues on the server.
 */
import { testApp } from "./testApp";

const app = testApp();

/**
 * Ignores case and accepts part of a name, so the last match matters; tap below wants the whole
 * test id, and "train" does not find "menu:train".
 */
const press = (name: string | RegExp) => app.page.getByRole("button", { name }).last().click();
const tap = (id: string) => app.page.getByTestId(id).last().click();
const see = (text: string | RegExp) => app.page.getByText(text).last().waitFor();

test("an upgrade: more Blocks on the way, a speedup, and the rest for free", async () => {
  await app.dev("levels", {
    buildings: { keep: 12, mill: 11 },
    research: { freeSpeed1: 5 },
  });
  await app.dev("grant", { items: { ore5k: 1, speedBuild1h: 1 } });
  await tap("mill");
  await press("UPGRADE");
  await see("REQUIRED BLOCKS");
  await press("USE");
  await press("USE");
  await app.page.getByText("REQUIRED BLOCKS").waitFor({ state: "detached" });

  await press("UPGRADE");
  await see("UPGRADING TO LV 12");
  // The speedup has to come first: the hour it takes off leaves a rest short enough for FREE.
  await press("Speed up");
  await press("Use");
  await press("FREE");
  await see("LV 12 SNACK FARM");
});

test("hurt babies are healed, a hero guards the wall, and a little building grows on a plot", async () => {
  await app.dev("levels", {
    buildings: { keep: 6, mill: 5, wall: 5, hospital: 4, buddyHall: 4, clanHall: 20 },
    guardians: [0],
  });
  // stands half behind the tall Clan House
  await tap("buddyHall");
  await press("Upgrade");
  await see("LV 4 BUDDY CLUBHOUSE");
  await tap("close");

  await app.dev("babies", { hurt: { recruit: 40 } });
  await tap("hospital");
  await press("Heal");
  await press("Heal 40 for FREE");
  await see("Healing 40 babies");
  await tap("close");

  await tap("wall");
  await press("Wall Heroes");
  await see("0/1");
  await tap("hero:wayfarer");
  await see("1/1");
  await tap("close");

  await tap("p0");
  await tap("little:mill");
  await press("Build");
  await see("BUILDING IT");
  // Moves the server's clock on by a minute, so the building is finished without a real wait.
  await app.dev("clock", { ms: 60_000 });
  await see("Grow to Lv 2");
});

test("babies are promoted and trained, and a lesson is learned from the chart", async () => {
  await app.dev("levels", {
    buildings: { keep: 16, barracks: 16, university: 10 },
    research: { t2Unlock: 1 },
  });
  await app.dev("grant", { resources: { food: 100_000, ore: 100_000, gold: 100_000 } });
  await app.dev("babies", { home: { recruit: 20 } });
  // Waits for the yard to close before it reads the queue, as an earlier look could miss the new
  // order.
  const trained = async () => {
    await tap("train");
    await app.page.getByTestId("yard").waitFor({ state: "detached" });
    return (await app.dev("grant")).trainQueue;
  };

  await tap("menu");
  await tap("menu:train");
  await tap("source:recruit");
  const promotion = await trained();
  expect(promotion).toMatchObject({ troop: "soldier", from: "recruit", count: 20 });
  // Moves on by exactly the job's length: one from 1,000 to 61,000 needs 60,000 ms. The queue is
  // then free for the next order.
  await app.dev("clock", { ms: promotion.completesAt - promotion.startedAt });

  await tap("menu");
  await tap("menu:train");
  await tap("page:right");
  expect(await trained()).toMatchObject({ troop: "recruit" });

  await tap("menu");
  await tap("menu:research");
  await tap("branch:city");
  // Takes whichever skill the chart shows first, so only the level is checked below, not the name.
  await app.page.locator('[data-testid^="skill:"]').first().click();
  await tap("research");
  await see("Researching Lv 1");
  expect((await app.dev("grant")).researchQueue).toMatchObject({ toLevel: 1 });
});
