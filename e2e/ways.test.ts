/*
 * Plays the game in a browser as a guest and checks navigation: where a notification, a button or
 * a place in a text leads, and where going back from there ends. The small helpers act on the
 * visible page and wait for what they look for, so a step that does not happen fails by running
 * out of time. `thereAndBack` joins them into one round trip: go, check the address, check that no
 * window covers it, go back. Steps that read the current address need the page to have arrived
 * first, which is why many of them follow a `waitForURL`.
 */
import { testApp } from "./testApp";

const app = testApp(async () => {
  await app.playAsGuest();
  await app.dev("past");
});

/**
 * An id can match more than once, and Playwright refuses to click an ambiguous match. So hidden
 * ones are dropped and the last in document order is taken.
 */
const tap = (id: string | RegExp) =>
  app.page.getByTestId(id).filter({ visible: true }).last().click();
const press = (name: string | RegExp) =>
  app.page.getByRole("button", { name }).filter({ visible: true }).last().click();
const see = (text: string | RegExp) =>
  app.page.getByText(text).filter({ visible: true }).last().waitFor();
const openMenu = async (tile: string) => {
  await tap("menu");
  await tap(`menu:${tile}`);
};
/**
 * Polls until no element marked as modal is left in the document, so a window that is still
 * closing gets time to go.
 */
const noWindow = () => app.page.waitForFunction(() => !document.querySelector("[aria-modal=true]"));

/** Goes somewhere, expects no window in front of it, and that the way back leads to where it began. */
async function thereAndBack(go: () => Promise<unknown>, there: string, from = app.page.url()) {
  await go();
  // Only the start of path and query is compared: "/lord/" accepts any player's card, while
  // "/shop?tab=limited" also demands the right tab.
  await app.page.waitForURL(({ pathname, search }) => (pathname + search).startsWith(there));
  await noWindow();
  await app.page.goBack();
  // `from` is a full address, query included. Its default is read when the helper is called,
  // before `go` moves the page.
  await app.page.waitForURL(from);
}

/** Taps a notification on the phone. */
const notify = (kind: string) =>
  app.page.evaluate(
    (tappedNotification) => {
      // Stored before the event is sent, as listeners run inside `dispatchEvent`. The value stays
      // on `window` for code that looks only later.
      Object.assign(window, { tappedNotification });
      window.dispatchEvent(new Event("notification-tapped"));
    },
    { kind },
  );

test("a tapped notification opens its screen, over a window and while the game starts", async () => {
  const openWindow = async () => {
    await tap("timers");
    await see("CITY TIMERS");
  };
  for (const [kind, path] of [
    ["letters", "/letters"],
    ["quests", "/tasks"],
    ["research", "/university"],
  ]) {
    await openWindow();
    await thereAndBack(() => notify(kind), path);
  }
  // These kinds open a window instead of a page of their own, so a title shows the arrival, not an
  // address.
  for (const [kind, title] of [
    ["attacks", "Reports"],
    ["training", "TRAIN BABIES"],
  ]) {
    await openWindow();
    await notify(kind);
    await see(title);
    // The timers must leave the document and not just lie hidden beneath. After that, a single
    // close has to leave no window at all.
    await app.page.getByText("CITY TIMERS").waitFor({ state: "detached" });
    await tap("close");
    await noWindow();
  }
  await app.page.reload();
  await app.page.getByTestId("studio-intro").waitFor();
  // Sent while the intro still stands before the game; the tap that ends the intro must then lead
  // on to the tasks.
  await notify("quests");
  await thereAndBack(() => tap("studio-intro"), "/tasks");
});

test("a notification tapped over an open lesson book waits until the book is read", async () => {
  const { page, dev } = app;
  await dev("tutorial", { step: 1 });
  const next = page.getByTestId("book:next");
  await next.waitFor();
  await notify("quests");
  // Leafs on until the button bears the last page's words, but leaves that last click to
  // `thereAndBack`: it is the one that must open the tasks.
  while ((await next.textContent()) !== "GOT IT, LET'S GO!") await next.click();
  await thereAndBack(() => next.click(), "/tasks");
  await dev("tutorial");
});

test("the map draws once the network is back, also where it was opened without one", async () => {
  const { page } = app;
  // Listens before the network goes, or a request that fails quickly would be missed.
  const missed = page.waitForEvent("requestfailed", (request) => request.url().includes("wasm"));
  await page.context().setOffline(true);
  await tap("travel");
  // The network may return only after the first try has failed; otherwise that try could succeed
  // and no second one would be tested.
  await missed;
  await page.context().setOffline(false);
  await page.getByTestId("map").locator("canvas").first().waitFor();
  // the first try was reported
  expect(app.faults.splice(0)).toEqual(["TypeError: Failed to fetch"]);
});

test("places in chat, reports and trips lie on the map, and back is where they were read", async () => {
  await app.dev("talk", { chat: "Meet me at X:120 Y:130" });
  await app.dev("heroes", { add: ["bee"], away: ["bee"] });

  await tap("chat");
  // `thereAndBack` takes the current address as the one to return to, so the chat's must be in
  // place before the call.
  await app.page.waitForURL("**/chat");
  await thereAndBack(async () => {
    await app.page.getByText("X:120 Y:130").last().click();
    await see(/^X: 120 +Y: 130$/);
  }, "/map");
  await tap("chat:back");

  await openMenu("reports");
  await press(/Pillow fight won/);
  await thereAndBack(() => tap("report:tile"), "/map");

  await press("Your trips");
  await thereAndBack(() => press("Show on the map"), "/map");
});

test("back retraces the way, also where it led to the same tab twice", async () => {
  await app.dev("talk", { chat: "Meet me at X:120 Y:130" });
  const way = [app.page.url()];
  for (const [go, path] of [
    [() => tap("travel"), "**/map"],
    [() => tap("chat"), "**/chat"],
    [() => app.page.getByText("X:120 Y:130").last().click(), "**/map"],
  ] as const) {
    await go();
    await app.page.waitForURL(path);
    // Keeps the full address and not the pattern, as the two visits to the map may differ in their
    // query.
    way.push(app.page.url());
  }
  // the chat has more room than the map, which must not look beside the place for that
  await see(/^X: 120 +Y: 130$/);
  // The last entry is where the page already is, so it is skipped: start, map, chat, map is
  // checked as chat, map, start.
  for (const before of way.reverse().slice(1)) {
    await app.page.goBack();
    await app.page.waitForURL(before);
  }
});

test("back early in a travel ends it", async () => {
  const { page } = app;
  await tap("travel");
  await page.waitForURL("**/map");
  await page.goBack();
  // much sooner than the curtain loses its patience
  await page.getByTestId("curtain").waitFor({ state: "detached", timeout: 9000 });
  await tap("keep");
});

test("back stays in the game, also behind a link and past a reload", async () => {
  await app.dev("talk", { letter: "Dear you" });
  const { page, url } = app;
  const start = async () => {
    await tap("studio-intro");
    await page.getByTestId("game-loader").waitFor({ state: "detached" });
  };
  // The address alone cannot tell a step inside the running game from a fresh load of the page. A
  // fresh load would show the intro again, so its absence is checked too.
  const inTheGame = async (id: string) => {
    await page.getByTestId(id).waitFor();
    expect(await page.getByTestId("studio-intro").count()).toBe(0);
  };
  await page.goto(`${url}/letters`);
  await start();
  await tap("letters:thread");
  await page.waitForURL("**/letters/*");
  await page.goBack();
  await page.waitForURL("**/letters");
  // The game was entered by a link to the letters, so no city was visited before them. Closing
  // must lead there all the same.
  await tap("close");
  await page.waitForURL(`${url}/`);
  await inTheGame("keep");

  await openMenu("profile");
  await page.waitForURL("**/profile");
  await page.reload();
  await start();
  await page.goBack();
  await page.waitForURL(`${url}/`);
  await inTheGame("keep");
});

test("quests and the bag lead to where things are done", async () => {
  await app.dev("grant", { items: { teleport: 1, heroRelic: 1, eventKey: 1 } });
  const city = app.page.url();
  await tap("quest");
  await tap(/^quest:day/);
  // Back from the map leads to the city and not to the quest window, hence the address kept from
  // before that window opened.
  await thereAndBack(() => tap("event:go"), "/map", city);

  await openMenu("items");
  await tap("tab:heroes");
  // The chosen pocket is part of the address, and the next two trips must come back to it.
  await app.page.waitForURL("**/items?pocket=heroes");
  await thereAndBack(() => tap("go:heroRelic"), "/hero?section=relics");
  await thereAndBack(() => tap("go:eventKey"), "/shop?tab=limited");
  await tap("tab:shields");
  await thereAndBack(() => tap("go:teleport"), "/map", city);
});

test("a player's card opens wherever players meet, and closes to the same place", async () => {
  await app.dev("talk", { chat: "Who is up?", letter: "Dear you" });
  await app.dev("clan");
  await app.dev("join");

  await tap("quest");
  await tap("highscores");
  await thereAndBack(() => tap("rank:1"), "/lord/");
  await see("YOUR PLACE");
  await tap("close");

  await tap("chat");
  await app.page.waitForURL("**/chat");
  await thereAndBack(() => press(/'s profile$/), "/lord/");
  await tap("chat:back");

  await openMenu("clan");
  await tap("tab:info");
  await press("See the members");
  await press("✔");
  await see("NEWBIE (1)");
  await app.page.getByText("Playhouse: Level").last().click();
  await thereAndBack(() => press("See their profile"), "/lord/");
  await see("Clan Members Online:");
  await tap("close");

  await openMenu("profile");
  await press("Mail");
  await tap("letters:thread");
  await app.page.waitForURL("**/letters/*");
  await press("Their profile");
  await app.page.waitForURL("**/lord/*");
  await press("Message");
  await app.page.waitForURL("**/letters/*");
  // The way so far is profile, inbox, thread, card, thread. Back leads up to the inbox, and one
  // close from there must reach the profile.
  await tap("back");
  await app.page.waitForURL("**/letters");
  // no second inbox lies beneath
  await tap("close");
  await app.page.waitForURL("**/profile");
});
