/*
 * Checks that a quick second tap does not press what the first one has brought up or uncovered.
 * One test walks through the app by itself: walk keeps a queue of ways, follow retraces each from
 * the City, and press compares the place before and after a tap with what followTouches found
 * under the finger in the page. The other tests time real taps with punctualFinger at spots where
 * a button appears, vanishes or stays.
 */
import type { Page } from "playwright-core";
import { testApp } from "./testApp";
import { middleOf, punctualFinger, listens } from "./touch";
import { lookAround, type Control } from "./wanderer";

// for longer walks by hand
const SECONDS = Number(process.env.SECONDS ?? 20);

/**
 * Lives in the page, where followTouches sets it on each touch; here it is only declared, so that
 * evaluate can name it.
 */
declare const secondTaps: Promise<string[]>;

const app = testApp(async () => {});

/** Runs in the page: after each touch, looks up what the second half of a double tap would press. */
function followTouches() {
  const hit = (x: number, y: number) =>
    document.elementFromPoint(x, y)?.closest<HTMLElement>("[data-testid]");
  const follow = ({ clientX: x, clientY: y }: PointerEvent) => {
    const first = hit(x, y);
    const look = () => {
      const second = hit(x, y);
      // Empty when the finger would meet the same thing again. Otherwise the test id beneath it,
      // or "the ground" where nothing has one.
      return second === first ? "" : (second?.dataset.testid ?? "the ground");
    };
    const after = (ms: number) => new Promise((done) => setTimeout(() => done(look()), ms));
    // Looks twice, 160 and 250 ms after the touch, since a window may come up between the two. A
    // touch on something deaf opens nothing, so nothing is looked up.
    return first?.dataset.testid === "deaf" ? [] : Promise.all([after(160), after(250)]);
  };
  const touched = (touch: PointerEvent) => Object.assign(globalThis, { secondTaps: follow(touch) });
  // Listens in the capture phase, to note what lies under the finger before the app's own handlers
  // can change it.
  addEventListener("pointerdown", touched, true);
}

/** What may take a second tap. */
const WALLS = ["", "deaf", "curtain"];
const WAYS_BACK = /^(close|back|close chat)$/i;

/**
 * Opens whatever there is to open, first from the City, then from there, and yields what double taps would
 * have pressed on the way out and home.
 */
async function walk(page: Page) {
  const end = Date.now() + 1000 * SECONDS;
  const known = new Set<string>();
  const opened: string[] = [];
  const pressed: string[] = [];

  async function look() {
    await page.getByTestId("curtain").waitFor({ state: "detached" });
    await listens(page);
    const { controls, path, windows } = await page.evaluate(lookAround);
    const menu = controls.some(({ name }) => name.startsWith("menu:"));
    // Two sights count as the same place when path, windows and menu all agree, as in "/map 1
    // false".
    return { controls, path, windows, menu, place: `${path} ${windows} ${menu}` };
  }

  type Sight = Awaited<ReturnType<typeof look>>;

  /** Yields what is there afterwards. */
  async function press({ name, x, y }: Control, before: Sight) {
    await page.touchscreen.tap(x, y);
    // The page's promise is awaited, so both looks are over before the next step disturbs the
    // screen.
    const hits = await page.evaluate(() => secondTaps);
    const now = await look();
    // If the place is still the same, the tap has opened or closed nothing, and its hits don't
    // count.
    if (now.place !== before.place)
      for (const hit of hits) if (!WALLS.includes(hit)) pressed.push(`${name}, then ${hit}`);
    return now;
  }

  async function goHome() {
    for (let now = await look(); ;) {
      const { controls, path, windows, menu } = now;
      // Takes the last way back in the list, and goes on until none is left. Closing goes through
      // press as well, so double taps are checked on the way home too.
      const mark = controls.findLast(
        ({ name }) => WAYS_BACK.test(name) || (path === "/map" && name === "travel"),
      );
      if (mark) {
        now = await press(mark, now);
        continue;
      }
      // A menu has no mark of its own to close it, so a tap near the corner does; other windows
      // get Escape.
      if (menu) await page.touchscreen.tap(5, 5);
      else if (windows) await page.keyboard.press("Escape");
      else return now;
      now = await look();
    }
  }

  /** What lies at its end, if each step leads on. */
  async function follow(way: string[]) {
    let now = await goHome();
    for (const step of way) {
      const before = now;
      const control = before.controls.find(({ name }) => name === step);
      if (control) now = await press(control, before);
      // Also true when the control is no longer there, as nothing was pressed then. The whole way
      // is given up.
      if (now.place === before.place) return null;
    }
    return now;
  }

  await page.evaluate(followTouches);
  // The empty way is the City itself. The loop below also visits ways added while it runs, so
  // shorter ways come before longer ones.
  const ways: string[][] = [[]];
  for (const way of ways) {
    // Time alone does not end the walk: on a slow machine it goes on until six places are open,
    // which the test asks for, or no way is left.
    if (Date.now() > end && opened.length > 5) break;
    const found = await follow(way);
    if (!found) continue;
    opened.push(way.join(" > "));
    for (const { name } of found.controls.reverse()) {
      // Numbers are levelled out, so p0 and p12 both become "p#" and only the first of a kind is
      // followed.
      const kind = name.replace(/\d+/g, "#");
      if (known.has(kind) || WAYS_BACK.test(name) || name === "backdrop") continue;
      known.add(kind);
      ways.push([...way, name]);
    }
  }
  return { opened, pressed };
}

test(
  "a double tap presses nothing in what it opens, and nothing behind what it closes",
  async () => {
    await app.playAsGuest();
    const small = await app.secondPlayer();
    await small.setViewportSize({ width: 320, height: 568 });
    const walks = await Promise.all([app.page, small].map(walk));
    // Failures read as "what was tapped, then what was hit", so the list itself tells where to
    // look.
    expect(walks.flatMap(({ pressed }) => pressed)).toEqual([]);
    for (const { opened } of walks) expect(opened.length).toBeGreaterThan(5);
  },
  240_000 + 1000 * SECONDS,
);

test("who refuses those who ask to join the clan hits each that was meant, and by a double tap no other", async () => {
  await app.playAsGuest();
  const { page } = app;
  await app.dev("clan");
  for (let i = 0; i < 3; i++) await app.dev("join");
  await page.getByTestId("menu").click();
  await page.getByTestId("menu:clan").click();
  await page.getByTestId("tab:info").click();
  await page.getByRole("button", { name: "See the members" }).click();
  await page.getByText("Want to join (3)").waitFor();
  const no = page.getByRole("button", { name: "✖" });
  // Measured before the first refusal, as later taps must aim at where the buttons stood then.
  const [first, second, third] = [
    await middleOf(no.nth(0)),
    await middleOf(no.nth(1)),
    await middleOf(no.nth(2)),
  ];
  const tap = await punctualFinger(page);
  const start = Date.now();
  await tap(first, start);
  await page.getByText("Want to join (2)").waitFor();
  // The second half of a double tap, on the spot just emptied. If the rows moved up, it would
  // refuse somebody else.
  await tap(first, start + 200);
  await tap(second, start + 600);
  await page.getByText("Want to join (1)").waitFor();
  await page.waitForTimeout(500);
  // The last button still stands in the third place: the rows have not closed up, and nobody else
  // was refused.
  expect(await middleOf(no)).toEqual(third);
});

test("who frees the builders and reaches for CLOSE does not buy the next level", async () => {
  await app.playAsGuest();
  const { page, dev } = app;
  const mill = { building: "mill", toLevel: 6 };
  await dev("levels", { buildings: { keep: 12, mill: 5 }, research: { freeSpeed1: 5 } });
  await dev("grant", { resources: { food: 90_000, ore: 90_000, gold: 90_000 } });
  await dev("job", { queue: "build", job: mill, seconds: 200 });
  await page.getByTestId("mill").click();
  const close = await middleOf(page.getByRole("button", { name: "CLOSE", exact: true }));
  const tap = await punctualFinger(page);

  // Starts before FREE is pressed, and yields the moment when the upgrade button appears instead
  // of a plain yes.
  const upgrade = page.waitForFunction(
    () => document.querySelector("[data-testid=upgrade]") && Date.now(),
  );
  await dev("fault", { path: "/speedup", delayMs: 1000 });
  await page.getByRole("button", { name: "FREE" }).click();
  // The upgrade button comes up where CLOSE was. A tap 400 ms later is still meant for CLOSE and
  // must not start a job.
  await tap(close, Number(await (await upgrade).jsonValue()) + 400);
  await page.waitForTimeout(500);
  expect((await dev("grant")).buildQueue).toBeNull();

  // By now the button has been in view long enough, so the same tap counts and buys level 7.
  await tap(close);
  await page.getByText("UPGRADING TO LV 7").waitFor();
});

test("a late list of clans does not hear the finger that has asked for it", async () => {
  await app.playAsGuest();
  const { page, dev } = app;
  await page.getByTestId("menu").click();
  const { x, y } = await middleOf(page.getByTestId("menu:clan"));
  // on its lower edge, where a JOIN comes up
  const spot = { x, y: y + 28 };
  const tap = await punctualFinger(page);
  await dev("fault", { path: "/clans", delayMs: 700 });
  await tap(spot);
  const list = await page.waitForFunction(
    () => document.querySelector("[aria-label=JOIN]") && Date.now(),
  );
  const shown = Number(await list.jsonValue());
  // Three taps while the list is new, at 100, 250 and 450 ms; none may join a clan.
  for (const ms of [100, 250, 450]) await tap(spot, shown + ms);
  await page.waitForTimeout(500);
  expect((await dev("grant")).clan).toBeNull();

  // who has read it may well mean it
  await tap(spot);
  await page.getByTestId("tab:info").waitFor();
});

test("every quick tap on a speedup uses one", async () => {
  await app.playAsGuest();
  const { page, dev } = app;
  const mill = { building: "mill", toLevel: 2 };
  const { buildQueue } = await dev("job", { queue: "build", job: mill, seconds: 20_000 });
  await dev("grant", { items: { speedAny5m: 9 } });
  await page.getByTestId("mill").click();
  await page.getByRole("button", { name: "Speed up" }).click();
  const use = await middleOf(page.getByTestId("speedup:speedAny5m").getByLabel("Use"));
  const tap = await punctualFinger(page);
  // Runs from 8 down to 1, so eight of the nine are used. Each round waits for the new count and a
  // free button before it taps again.
  for (let left = 8; left > 0; left--) {
    await tap(use);
    await page.waitForFunction((count) => {
      const row = document.querySelector("[data-testid='speedup:speedAny5m']")!;
      const busy = row.querySelector("[aria-label=Use]")!.ariaDisabled;
      return row.textContent!.endsWith(`×${count}`) && !busy;
    }, left);
  }
  const { completesAt } = (await dev("grant")).buildQueue;
  // Eight times five minutes, 2,400,000 ms in all: a lost tap or one counted twice would change
  // the sum. The job of 20,000 seconds is long enough to take them all.
  expect(buildQueue.completesAt - completesAt).toBe(8 * 300_000);
});
