/*
 * Starts signed out, since nothing is prepared, and so lets the tests watch the sign-in itself,
 * reloads, links and a server that fails. Each test signs its guest in at the point where its
 * story needs one.
 */
import { skipIntro } from "./app";
import { testApp } from "./testApp";

const app = testApp(async () => {});

test("a guest plays at once, is still signed in after a reload, and hears of a lost server", async () => {
  const { page } = app;
  await app.playAsGuest();
  // The odd sum marks this player: a new guest after the reload would not show 77.
  await app.dev("grant", { resources: { gems: 77 } });
  const sparkles = page.getByTestId("resource:gems").getByText("77");
  await sparkles.waitFor();

  await page.reload();
  await sparkles.waitFor();

  const lost = await app.loseServer();
  await page.reload();
  await page.getByText("Cannot reach the server").last().waitFor();
  await lost.back();
  await page.reload();
  await sparkles.waitFor();
});

test("a link leads to its screen, and a server that stumbles at first is asked again", async () => {
  const { page } = app;
  await page.goto(`${app.url}/long-gone`);
  await page.getByText("PLAY NOW!").waitFor();
  await app.playAsGuest();
  const state = /\/me$/;
  // Requests whose address ends in /me get a 503 until the route is taken away, so the loader has
  // to keep asking by itself.
  await page.route(state, (route) => route.fulfill({ status: 503 }));
  await page.goto(`${app.url}/clan`);
  await skipIntro(page);
  await page.getByText("The server can't be reached. Still trying…").waitFor();
  await page.unroute(state);
  // long before the loader would give up
  await page.getByTestId("game-loader").waitFor({ state: "detached", timeout: 20_000 });
  await page.getByTestId("close").click();
  await page.getByTestId("keep").click();
});

test("an old link leads a player into the one City", async () => {
  const { page } = app;
  await app.playAsGuest();
  for (const path of ["long-gone", "reports"]) {
    await page.goto(`${app.url}/${path}`);
    await skipIntro(page);
    await page.waitForURL(`${app.url}/`);
    await page.getByTestId("keep").waitFor();
  }
});
