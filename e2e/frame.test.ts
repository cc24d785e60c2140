/*
 * Drives the parts that surround the game's screens: travel between city and map, the menu, the
 * timers, the quest bubble and the offline notice. All tests go through the one `app` made here.
 * `app.dev` sets the scene on the server, the page is pressed like a player would, and waits on
 * elements, addresses or answers then tell that the result has arrived.
 */
import { testApp } from "./testApp";

const app = testApp();

test("City and Map lie behind one curtain, and the way back is remembered", async () => {
  const { page } = app;
  await page.getByTestId("travel").click();
  await page.getByTestId("curtain").waitFor();
  await page.getByTestId("map").waitFor();
  await page.getByTestId("curtain").waitFor({ state: "detached" });

  await page.goBack();
  await page.getByTestId("keep").waitFor();
});

test("every tile of the menu opens its screen, and the back key leads home", async () => {
  const { page } = app;
  await app.dev("levels", { buildings: { university: 1 } });
  const routes = {
    crib: "/crib",
    quests: "/tasks",
    clan: "/clan",
    heroes: "/hero",
    items: "/items",
    shop: "/shop",
    research: "/university",
    buddies: "/buddies",
    profile: "/profile",
    settings: "/settings",
  };
  for (const [tile, path] of Object.entries(routes)) {
    await page.getByTestId("menu").click();
    await page.getByTestId(`menu:${tile}`).click();
    await page.waitForURL(`**${path}`);
    await page.goBack();
    await page.waitForURL(`${app.url}/`);
    // The menu must be gone before the next round looks for its button again.
    await page.getByTestId("menu:outside").waitFor({ state: "detached" });
  }
  for (const [tile, title] of [
    ["reports", "Reports"],
    ["train", "TRAIN BABIES"],
  ]) {
    await page.getByTestId("menu").click();
    await page.getByTestId(`menu:${tile}`).click();
    const window = page.getByText(title, { exact: true }).last();
    await window.waitFor();
    // a browser hears the key once the window has faded in
    for (; await window.isVisible(); await page.waitForTimeout(100))
      await page.keyboard.press("Escape");
  }
});

test("the city timers count a build down and see it done", async () => {
  const { page } = app;
  // 500 s are 8m 20s, so the pattern below has some 20 seconds to match before the display falls
  // to 7m 59s.
  await app.dev("job", { queue: "build", job: { building: "keep", toLevel: 2 }, seconds: 500 });
  await page.getByTestId("timers").click();
  await page
    .getByTestId("timer:build")
    .getByText(/^8m \d\ds$/)
    .waitFor();
  await app.dev("clock", { ms: 500_000 });
  await page.getByTestId("timer:build").getByText("IDLE", { exact: true }).waitFor();
});

test("a star's reward is handed out from the quest bubble", async () => {
  const { page } = app;
  const { starsWaiting } = await app.dev("points", { points: 1_000_000 });
  // With a single star, taking one and taking all would both leave none; two or more tell them
  // apart.
  expect(starsWaiting.length).toBeGreaterThan(1);
  // Listening starts before the click, or a quick answer could pass unheard.
  const claimed = page.waitForResponse("**/events/claim");
  // by force: the button hops
  await page.getByTestId("quest:collect").click({ force: true });
  const left = (await (await claimed).json()).starsWaiting;
  expect(left).toHaveLength(starsWaiting.length - 1);
});

test("a lost server is said, and found again by itself", async () => {
  const { page } = app;
  const lost = await app.loseServer();
  await app.dev("hangup");
  await page.getByTestId("offline").waitFor();
  await lost.back();
  await page.getByTestId("offline").waitFor({ state: "detached" });
  // Granted only after the notice has gone, so the figure proves that news reaches the page again.
  // The exact 5 needs a player who had no gems.
  await app.dev("grant", { resources: { gems: 5 } });
  await page.getByTestId("resource:gems").getByText("5", { exact: true }).waitFor();
});
