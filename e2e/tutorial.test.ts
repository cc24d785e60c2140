import { newcomer } from "./newcomer";
import { testApp } from "./testApp";
import { drag, middleOf } from "./touch";

const app = testApp(() => app.playAsGuest({ lessons: true }));
const { shows, obeyUntil } = newcomer(app);

/** What the player asks the server for in each lesson. */
const DEEDS = ["/guardians", "/build", "/items/use", "/build", "/train", "/marches"];

test("a newcomer whom everything befalls once in each lesson gets through, too", async () => {
  const { page, dev } = app;
  const failed: string[] = [];
  page.on("requestfailed", (request) => {
    const { pathname } = new URL(request.url());
    // a busy browser may give up a sound or a picture
    if (!pathname.startsWith("/assets/")) failed.push(pathname);
  });
  /** The next such call never gets there. */
  const lose = (path: string) =>
    page.route(
      (url) => url.pathname.startsWith(path),
      (route) => route.abort(),
      { times: 1 },
    );
  const closeSheets = async () => {
    for (; await shows("close"); await page.waitForTimeout(100))
      await page.keyboard.press("Escape");
  };

  /** A finger that slips in the guide's ring moves the map under it. */
  const throwAway = async () => {
    await page.getByTestId("deaf").waitFor({ state: "detached" });
    const ring = await middleOf(page.getByTestId("guide:ring"));
    await drag(page, [[ring, { x: ring.x, y: 10 }]]);
  };

  // else the builders are done before anybody can hurry them
  await dev("speed", { speed: 0.1 });
  await lose("/tutorial/claim");
  await obeyUntil(() => shows("toast"));
  for (const [lesson, deed] of DEEDS.entries()) {
    await lose(deed);
    await obeyUntil(() => shows("guide:ring"));
    await dev("fault", { path: "/tutorial/claim", status: 409, error: "Not yet!" });
    await closeSheets();
    // what lies in the dark can still be reached with a keyboard
    if (lesson === 0) {
      await page.getByTestId("travel").dispatchEvent("click");
    } else {
      await page.getByTestId("chat").dispatchEvent("click");
      await page.getByTestId("guide:hint").waitFor();
      await page.getByTestId("chat:back").click();
    }
    await obeyUntil(() => shows("close"));
    await closeSheets();
    if (deed === "/marches") await throwAway();
    await obeyUntil(() => shows("guide:cheer"));
  }
  await obeyUntil(() => shows("guide:farewell"));
  expect(failed).toEqual(["/tutorial/claim", "/guardians/0", ...DEEDS.slice(1)]);
}, 240_000);
