/*
 * Sends babies out from the map and checks the composer and the list of trips. Before a test the
 * guest gets buildings, babies, heroes and resources, and the map is opened. Targets are not
 * fixed: nearby asks the server what lies around the Playhouse, a filter picks the kind wanted,
 * and tapOnMap touches the nearest. The composer then opens from the target's own button, and send
 * closes it. Trips run slowly, so those sent earlier in a test are still under way when the list
 * is read.
 */
import type { Locator } from "playwright-core";
import type { PlayerState } from "../src/client/records/player";
import type { WorldObject } from "../src/client/records/world";
import { distance } from "../src/rules";
import { testApp } from "./testApp";
import { tapOnMap } from "./onMap";
import { middleOf, punctualFinger } from "./touch";

/**
 * The helper tap is declared further down, which is fine because this callback runs later, before
 * a test. The guest comes first, as the gifts go to the signed-in player, and the map is opened
 * last.
 */
const app = testApp(async () => {
  await app.playAsGuest();
  await app.dev("levels", {
    buildings: { keep: 12, heroHouse: 10 },
    research: { commandTents: 3 },
  });
  await app.dev("babies", { home: { recruit: 900, soldier: 300, hunter: 60 } });
  await app.dev("heroes", { add: ["pirate", "bee", "chef", "dino"] });
  await app.dev("grant", { resources: { food: 20_000, gems: 2000 } });
  // nobody arrives while the test still looks on
  await app.dev("speed", { speed: 0.1 });
  await tap("travel");
  await app.page.getByLabel("Go to", { exact: true }).waitFor();
});

const press = (name: string | RegExp) => app.page.getByRole("button", { name }).last().click();
const tap = (id: string) => app.page.getByTestId(id).last().click();
const see = (text: string | RegExp) => app.page.getByText(text).last().waitFor();
const gone = (id: string) => app.page.getByTestId(id).waitFor({ state: "detached" });
/**
 * A grant without contents changes nothing and hands back the player's current state.
 */
const me = (): Promise<PlayerState> => app.dev("grant");

/** Asks the server as the player; with a body it is an action. */
const call = (path: string, body?: object) =>
  app.page.evaluate(
    async ([url, json]) => {
      // This runs inside the page, where the token is stored. Nothing from the test's scope
      // reaches it, so the path and the body come in as one array. Without a body the JSON is
      // undefined and the call becomes a GET.
      const Authorization = `Bearer ${localStorage.getItem("session-token")}`;
      const headers = { Authorization, "Content-Type": "application/json" };
      return (await fetch(url, { method: json ? "POST" : "GET", headers, body: json })).json();
    },
    [path, body && JSON.stringify(body)] as const,
  );

/** What the server has near the player's Playhouse, the nearest first. */
async function nearby(wanted: (object: WorldObject) => boolean): Promise<WorldObject[]> {
  // The window is 80 by 80 with the Playhouse in the middle: at 500, 500 it starts at 460, 460.
  const { castleX, castleY } = await me();
  const world: { objects: WorldObject[] } = await call(
    `/world?x=${castleX - 40}&y=${castleY - 40}&w=80&h=80`,
  );
  const way = ({ x, y }: WorldObject) => distance(castleX, castleY, x, y);
  // The filter makes a new array, which may then be sorted in place.
  return world.objects.filter(wanted).sort((a, b) => way(a) - way(b));
}

const visit = async (wanted: (object: WorldObject) => boolean) =>
  tapOnMap(app.page, (await nearby(wanted))[0]);

async function clanMate() {
  // The player needs a clan by now, so dev("clan") has to come first. The player's own Playhouse
  // bears the same clan and is left out by its owner.
  const { id, clan } = await me();
  const mates = await nearby(({ ownerId, clanId }) => ownerId !== id && clanId === clan!.id);
  return mates[0];
}

/**
 * Titans are monsters by kind too and differ just by the prefix of their subtype.
 */
const isMonster = ({ kind, subtype, level }: WorldObject) =>
  kind === "monster" && !subtype.startsWith("titan:") && level === 1;
const isPatch = ({ kind, subtype, level }: WorldObject) =>
  kind === "node" && subtype === "food" && level === 1;
const isPile = ({ kind, subtype }: WorldObject) =>
  kind === "node" && ["toys", "cakes", "keys", "candies"].includes(subtype);

/** Presses the composer's button; the composer goes when the babies are off. */
async function send() {
  // A refused trip leaves the composer open, and the wait after the tap then fails the test.
  await tap("send");
  await gone("send");
}

test("a monster, a patch and a pile: pinned, shared, visited, hurried and left again", async () => {
  await visit(isMonster);
  await press("Pin for later");
  await see(/Pinned .* Lv 1/);
  await press("Share in chat");
  await press("Realm chat");
  await see("Shared in realm chat");
  await press("TICKLE!");
  await send();
  await visit(isPatch);
  await press("GATHER!");
  await send();
  await visit(isPile);
  await press("GATHER!");
  await send();

  await tap("trips");
  await see("MY TRIPS (3)");
  // The gems are read before hurrying. The price depends on the trip, so the test asks merely that
  // there are fewer afterwards.
  const { gems } = (await me()).resources;
  await press(/^2× 💎\d+$/);
  await press(/^Pay/);
  // The anchors keep this to one trip's button, as "Recall 2" calls back the rest. One of three
  // trips is turned round here, which leaves those 2.
  await press(/^Recall$/);
  await see("Returning home");
  expect((await me()).resources.gems).toBeLessThan(gems);
  await press(/^Recall 2$/);
  await press("Call ALL home?");
  await see("Recall 0");
  await tap("close");

  await tap("map:pins");
  await see("Pins 1");
  await press(/^Unpin/);
  await see("Pins 0");
});

test("clan mates get snacks, guards and company in their rally", async () => {
  await app.dev("clan");
  // The rally must still be gathering when the third visit gets to it, hence the ten minutes.
  await app.dev("rally", { minutes: 10 });
  const mate = await clanMate();
  await tapOnMap(app.page, mate);
  await press("SEND SNACKS");
  await see(`Snacks for ${mate.ownerName}`);
  await app.page.getByTestId("cart:food").getByLabel("More").click();
  await press("SEND SNACKS");
  await gone("cart:food");

  await tapOnMap(app.page, mate);
  await press("HELP GUARD");
  await see("They stay to help guard until you call them back from your trips");
  await send();

  await tapOnMap(app.page, mate);
  await press("JOIN RALLY");
  await see(new RegExp(`babies in ${mate.ownerName}'s rally on`));
  await send();

  await tap("trips");
  await see("Taking snacks to");
  await see("Going to help at");
  await see("Joining a rally at");
});

test("other Playhouses are peeked at and fought, alone and together, and that costs the shield", async () => {
  await app.dev("clan");
  await app.dev("grant", { items: { shield8h: 1 } });
  // The shield is raised by a direct call, since the warnings below appear only while one is up.
  await call("/items/use", { item: "shield8h" });
  const { id } = await me();
  const [foe, other] = await nearby(({ kind, ownerId }) => kind === "castle" && ownerId !== id);
  await tapOnMap(app.page, foe);
  await press("PEEK");
  await see("Peeking at another player brings your shield down right away.");
  // Declining keeps the shield, so that the pillow fight has one to warn about as well.
  await press("Keep shield");
  await press("PILLOW FIGHT!");
  await see(/drops your shield!/);
  // The helper send would not do here: the composer stays until the warning has been answered.
  await tap("send");
  await see("A pillow fight with another player brings your shield down right away.");
  // The minutes left may run down while the test reads, so anything from 10 to 19 will do.
  await see(/No new shield for 1\d min after the pillow fight/);
  await press("Fight anyway");
  await gone("send");

  await tapOnMap(app.page, other);
  await press("RALLY");
  await app.page.getByRole("radio", { name: "3m" }).click();
  await see("Clan mates can join for 3 min, then everyone sets off together");
  await send();
  await tapOnMap(app.page, other);
  // The fight has cost the shield, and this peek sets off without the question.
  await press("PEEK");

  await tap("trips");
  await see("Pillow fight");
  await see("Rally gathers");
  await see("Peeking");
});

test("on a short phone, a tab of the composer brings its list into sight", async () => {
  await visit(isMonster);
  await press("TICKLE!");
  // The screen shrinks once the composer is open, so the tap on the map still had the usual size.
  await app.page.setViewportSize({ width: 320, height: 568 });
  for (const [tab, row] of [
    ["heroes", "hero:"],
    ["babies", "troop:"],
  ]) {
    await tap(`tab:${tab}`);
    // Being in the document is not enough, so a point 20 pixels inside the first row is tested
    // until the row itself lies on top there. A row at 10, 300 is probed at 30, 320. Outside the
    // screen elementFromPoint gives null, which contains answers with false, and the wait goes on.
    await app.page.waitForFunction((id) => {
      const first = document.querySelector(`[data-testid^="${id}"]`)!;
      const { x, y } = first.getBoundingClientRect();
      return first.contains(document.elementFromPoint(x + 20, y + 20));
    }, row);
  }
});

test("two quick taps in the composer take two steps or choose two heroes, but one hero once", async () => {
  await visit(isMonster);
  await press("TICKLE!");
  const { page } = app;
  const touch = await punctualFinger(page);
  // Both places are measured before the first touch, because measuring in between would spoil the
  // 200 ms gap. The second control is scrolled into sight first, so that reaching it later need
  // not move the first one away from its measured spot. With one argument the same control is hit
  // twice.
  const tapTwice = async (control: Locator, next = control) => {
    await next.scrollIntoViewIfNeeded();
    const spots = [await middleOf(control), await middleOf(next)];
    const start = Date.now();
    await touch(spots[0], start);
    await touch(spots[1], start + 200);
  };
  await tapTwice(page.getByTestId("troop:recruit").getByLabel("More"));
  // A second tap swallowed as part of a double tap would leave the count short of 180.
  await see("180/900");

  await tap("tab:heroes");
  // The composer may have chosen heroes by itself, so the choice is emptied before counting.
  await press("NONE");
  const heroes = page.getByTestId(/^hero:/);
  await tapTwice(heroes.first());
  // The first tap alone already shows 1/2. The pause gives the second one time to do harm, such as
  // dropping the hero again.
  await page.waitForTimeout(500);
  await see("1/2 leading");
  await press("NONE");
  await tapTwice(heroes.first(), heroes.nth(1));
  await see("2/2 leading");
});

test("the composer says what keeps babies at home", async () => {
  const [monster] = await nearby(isMonster);
  const visitMonster = async () => {
    await tapOnMap(app.page, monster);
    await press("TICKLE!");
  };
  // The composer names one reason at a time, so the test removes each obstacle before it sets up
  // the next. The button's state is read without waiting, once the reason is on the screen.
  const refused = async (text: string | RegExp) => {
    await see(text);
    expect(await app.page.getByTestId("send").isDisabled()).toBe(true);
  };
  await visitMonster();
  // The label tells the present state, so pressing "ON" switches the filling off. Pressing "OFF"
  // further down brings the babies back.
  await press("AUTO FILL: ON");
  await refused("Pick some babies to send");
  await app.page.getByTestId("troop:recruit").getByLabel("More").click();
  await refused(/Too weak: .* needs 200 Baby Strength, you have \d+\. Add more babies$/);
  await press("AUTO FILL: OFF");
  await tap("tab:heroes");
  await press("NONE");
  await refused("Every trip needs a hero to lead it: tap to pick one");
  await press("BEST");
  // Milk is set to the amount given and not added to, as the 3 in the message shows.
  await app.dev("grant", { milk: 3 });
  await refused("Not enough milk (3/25). Tap for milk cartons");
  await app.dev("grant", { milk: 300 });
  // Two heroes out on trips are enough to take up the slots once the research is back at 0. The
  // composer has to notice this while it is open.
  await app.dev("levels", { research: { commandTents: 0 } });
  await app.dev("heroes", { away: ["pirate", "bee"] });
  await refused("All trip slots are in use. Learn Trips at Once for more.");
  await tap("close");

  // Free slots come first, or the previous reason would still stand in the way of the one about
  // time.
  await app.dev("levels", { research: { commandTents: 5 } });
  await app.dev("clan");
  await app.dev("rally", { minutes: 1 });
  const mate = await clanMate();
  await tapOnMap(app.page, mate);
  // Of the rally's 60 seconds 45 are skipped. The 15 or fewer that remain are too short for the
  // slowed babies to arrive.
  await app.dev("clock", { ms: 45_000 });
  await press("JOIN RALLY");
  await refused(/The rally sets off in \d+s: these babies wouldn't make it in time$/);
});
