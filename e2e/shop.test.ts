/*
 * Buys and opens things in the shop through the page, then checks the outcome on screen or in what
 * the server says the player holds. `app.dev` hands out the means first and moves the clock;
 * `openShop` and `openChest` do the clicking. One app serves the whole file, so amounts are
 * compared with an earlier reading where it matters.
 */
import { dayEndsAt } from "@/rules";
import { testApp } from "./testApp";

const app = testApp();

/**
 * A grant of nothing changes no amounts here and is used to read what the player holds.
 */
const items = async () => (await app.dev("grant")).items;

async function openShop(tab: string) {
  // The shop's button is pressed only when the shop is not already open, so tests can call this
  // again just to change tabs.
  if (!(await app.page.getByTestId("tab:limited").isVisible())) {
    await app.page.getByTestId("shop").click();
  }
  await app.page.getByTestId(`tab:${tab}`).click();
}

/** Opens one chest and closes its dialog after the burst. */
async function openChest(card: string) {
  const { page } = app;
  await page.getByTestId(card).click();
  await page.getByTestId("open").click();
  await page.getByText("INSIDE WAS…").waitFor();
  await page.getByTestId("close").last().click();
  // Otherwise the next call could press the button of the dialog that is still leaving.
  await page.getByTestId("open").waitFor({ state: "detached" });
}

test("chests open for nothing, candy, Sparkles and keys, and a hero's stickers can be bought", async () => {
  const { page } = app;
  await app.dev("season", { on: true });
  await app.dev("levels", { buildings: { keep: 12 } });
  await app.dev("grant", {
    resources: { food: 2e6, ore: 2e6, gold: 2e6, gems: 3000 },
    items: { eventKey: 5, heroCoinUncommon: 100 },
  });
  await openShop("limited");
  // Read after the grant, so the 5 keys and 100 coins are in it.
  const before = await items();
  await openChest("chest:toyBox");
  await page.getByTestId("chest:toyBox").getByText("4h 00m").waitFor();
  await openChest("chest:birthdayBox");
  await openChest("key-chest:small");
  await openShop("resources");
  await openChest("chest:swapGold");
  await openShop("hero");
  await page.getByTestId("stickers:mudfoot").click();
  await page.getByTestId("buy").click();
  await page.getByText(/^Enough to wake /).waitFor();

  const after = await items();
  // An item that is used up may be missing from the answer, which counts as 0.
  expect(after.eventKey ?? 0).toBe(before.eventKey - 5);
  expect(after.heroCoinUncommon ?? 0).toBe(0);
  const count = (held: Record<string, number>) => Object.values(held).reduce((a, b) => a + b, 0);
  // 105 is the 5 keys and 100 coins spent. From 130 things, 25 would be left if the chests had
  // held nothing, so there must be more than 25.
  expect(count(after)).toBeGreaterThan(count(before) - 105);
});

test("a milk party fills the clan's chests, once a day, and needs a clan", async () => {
  const { page } = app;
  await app.dev("grant", { resources: { gems: 3000 } });
  await openShop("clan");
  await page.getByTestId("offer:milk_party").click();
  await page.getByTestId("buy").click();
  await page.getByText("Join a clan first").last().waitFor();

  await app.dev("clan");
  // The offer is still open from the refused try, so the same button now works with a clan.
  await page.getByTestId("buy").click();
  await page.getByText("PARTY TIME!").waitFor();
  expect((await app.dev("grant")).clan.chests).toBe(1);
});

test("the shop lives through the turn of the game day", async () => {
  const { page } = app;
  await app.dev("grant", { resources: { gems: 3000 } });
  await openShop("limited");
  await openChest("chest:birthdayBox");
  await page.getByTestId("chest:birthdayBox").getByText("200").waitFor();
  // Read anew, since opening the chest took time; the clock then stops two seconds short, and the
  // day turns while the shop is in sight.
  const { serverTime } = await app.dev("grant");
  await app.dev("clock", { ms: dayEndsAt(serverTime) - serverTime - 2000 });
  // the counters start over with the day, and the first price is back
  await page.getByTestId("chest:birthdayBox").getByText("100").waitFor({ timeout: 15_000 });
  await openChest("chest:birthdayBox");
});
