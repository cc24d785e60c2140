import type { Page } from "playwright-core";
import { testApp } from "./testApp";
import { settled } from "./touch";
import { lookAround, type Control } from "./wanderer";

// for longer walks by hand
const SECONDS = Number(process.env.SECONDS ?? 20);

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
      return second === first ? "" : (second?.dataset.testid ?? "the ground");
    };
    const after = (ms: number) => new Promise((done) => setTimeout(() => done(look()), ms));
    return first?.dataset.testid === "settling" ? [] : Promise.all([after(160), after(250)]);
  };
  const touched = (touch: PointerEvent) => Object.assign(globalThis, { secondTaps: follow(touch) });
  addEventListener("pointerdown", touched, true);
}

/** What may take a second tap. */
const WALLS = ["", "settling", "curtain"];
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
    await settled(page);
    const { controls, path, windows } = await page.evaluate(lookAround);
    const menu = controls.some(({ name }) => name.startsWith("menu:"));
    return { controls, path, windows, menu, place: `${path} ${windows} ${menu}` };
  }

  type Sight = Awaited<ReturnType<typeof look>>;

  /** Yields what is there afterwards. */
  async function press({ name, x, y }: Control, before: Sight) {
    await page.touchscreen.tap(x, y);
    const hits = await page.evaluate(() => secondTaps);
    const now = await look();
    if (now.place !== before.place)
      for (const hit of hits) if (!WALLS.includes(hit)) pressed.push(`${name}, then ${hit}`);
    return now;
  }

  async function goHome() {
    for (let now = await look(); ;) {
      const { controls, path, windows, menu } = now;
      const mark = controls.findLast(
        ({ name }) => WAYS_BACK.test(name) || (path === "/map" && name === "travel"),
      );
      if (mark) {
        now = await press(mark, now);
        continue;
      }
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
      if (now.place === before.place) return null;
    }
    return now;
  }

  await page.evaluate(followTouches);
  const ways: string[][] = [[]];
  for (const way of ways) {
    if (Date.now() > end && opened.length > 5) break;
    const found = await follow(way);
    if (!found) continue;
    opened.push(way.join(" > "));
    for (const { name } of found.controls.reverse()) {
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
    expect(walks.flatMap(({ pressed }) => pressed)).toEqual([]);
    for (const { opened } of walks) expect(opened.length).toBeGreaterThan(5);
  },
  240_000 + 1000 * SECONDS,
);

test("a double tap answers one of those who ask to join the clan, not the next as well", async () => {
  await app.playAsGuest();
  const { page } = app;
  await app.dev("clan");
  for (let i = 0; i < 3; i++) await app.dev("join");
  await page.getByTestId("menu").click();
  await page.getByTestId("menu:clan").click();
  await page.getByTestId("tab:info").click();
  await page.getByRole("button", { name: "See the members" }).click();
  await page.getByText("Want to join (3)").waitFor();
  await settled(page);
  const { x, y } = (await page.getByRole("button", { name: "✔" }).first().boundingBox())!;
  const glass = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  /** However late a busy machine hands it on, the touch says when it was made. */
  const tap = async (seconds: number) => {
    const timestamp = start + seconds;
    const touchPoints = [{ x: x + 9, y: y + 9 }];
    await glass.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints, timestamp });
    await glass.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [], timestamp });
  };
  await tap(0);
  await page.getByText("Want to join (2)").waitFor();
  await tap(0.2);
  await page.waitForTimeout(500);
  await page.getByText("Want to join (2)").waitFor();
});
