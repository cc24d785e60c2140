import { startApp } from "./app";

let app: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => {
  app = await startApp();
});
afterEach(() => app.close());

test("a guest plays at once, is still signed in after a reload, and hears of a lost server", async () => {
  const { page } = app;
  await app.playAsGuest();
  const { username } = await app.dev("grant", { resources: { gems: 77 } });
  await page.getByText(username).waitFor();
  await page.getByTestId("resource:gems").getByText("77").waitFor();

  await page.reload();
  await page.getByText(username).waitFor();

  const lost = await app.loseServer();
  await page.reload();
  await page.getByText("Cannot reach the server").last().waitFor();
  await lost.back();
  await page.reload();
  await page.getByText(username).waitFor();
  expect(app.faults).toEqual([]);
});
