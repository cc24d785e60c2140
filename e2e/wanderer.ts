import { pick, seededRandom } from "../devserver/random";
import type { MapHandle } from "../src/map/world/useTestHandle.web";
import type { startApp } from "./app";
import { PLAYERS, TURNS, type Fortune } from "./fortunes";
import { drag, listens } from "./touch";

declare const mapHandle: MapHandle;

type App = Awaited<ReturnType<typeof startApp>>;
type Spot = { x: number; y: number };
export type Control = Spot & { name: string; field: boolean };
type Sight = {
  /** What a finger can press now. */
  controls: Control[];
  windows: number;
  path: string;
  /** The City lies open: nothing stands above it. */
  home: boolean;
};

/** A lap goes this many steps out before the way home is sought. */
const LAP = 20;
/** After so many laps the player is made rich again, or another one who has been signed out. */
const LAPS_OF_A_LIFE = 10;
const HOMEWARD_MS = 20_000;
/** How a lap begins: in the City, on the map, or in the menu. Most of the game lies behind these two tiles. */
const DOORS = ["", "travel", "menu"];
const CURTAIN_MS = 1500;
const LAST_SIGHT = "build/wander.png";

const WORDS = ["Zzz", "1", "999999", "", "🍼 good night 😴", "W".repeat(60), "<b>-7.5</b>"];
const FAULTS = [
  { delayMs: 1500 },
  { drop: true },
  { status: 500 },
  { status: 400, error: "Not now, the baby sleeps" },
  { stale: true },
];

/** Runs in the page. */
export function lookAround(): Sight {
  const found = Array.from(document.querySelectorAll("[tabindex='0'], input, textarea")).map(
    (element) => {
      const { left, right, top, bottom } = element.getBoundingClientRect();
      const x = (Math.max(0, left) + Math.min(innerWidth, right)) / 2;
      const y = (Math.max(0, top) + Math.min(innerHeight, bottom)) / 2;
      const { testid } = (element as HTMLElement).dataset;
      const name = testid ?? element.getAttribute("aria-label") ?? element.textContent ?? "";
      return {
        element,
        name: name.slice(0, 40),
        x,
        y,
        field: /INPUT|TEXTAREA/.test(element.tagName),
      };
    },
  );
  const map = document.querySelector("[data-testid='map']");
  if (map) {
    const { left, top } = map.getBoundingClientRect();
    for (const { kind, x, y } of [...mapHandle.things(), ...mapHandle.trips()])
      found.push({ element: map, name: `on map: ${kind}`, x: left + x, y: top + y, field: false });
  }
  const controls = found
    .filter(({ element, x, y }) => element.contains(document.elementFromPoint(x, y)))
    .map(({ name, x, y, field }) => ({ name, x, y, field }));
  const windows = document.querySelectorAll("[aria-modal='true']").length;
  const path = location.pathname;
  const sees = (name: string) => controls.some((control) => control.name === name);
  const home = path === "/" && !windows && sees("travel") && !sees("menu:outside");
  return { controls, windows, path, home };
}

/**
 * Presses, drags, types and goes back without a plan, while answers come late or never. The same seed
 * makes the same choices, as far as the game moves alike.
 */
export function wanderer({ page, dev, faults }: App, seed: number, player: keyof typeof PLAYERS) {
  const random = seededRandom(seed);
  const steps: string[] = [];
  const pressed = new Map<string, number>();
  let taken = 0;

  /** What it has pressed least draws it most. */
  function curious(controls: Control[]): Control {
    const kind = ({ name }: Control) => name.replace(/\d+/g, "#");
    const times = (control: Control) => pressed.get(kind(control)) ?? 0;
    const fewest = Math.min(...controls.map(times));
    const fresh = controls.filter((control) => times(control) === fewest);
    const chosen = pick(random, random() < 0.7 ? fresh : controls);
    pressed.set(kind(chosen), times(chosen) + 1);
    return chosen;
  }

  async function press({ name, x, y, field }: Control) {
    steps.push(`press "${name}"`);
    await page.touchscreen.tap(x, y);
    if (!field) return;
    const words = pick(random, WORDS);
    steps.push(`type "${words}"`);
    await page.keyboard.insertText(words);
    if (random() < 0.3) await page.keyboard.press("Enter");
  }

  const anywhere = (): Spot => {
    const { width, height } = page.viewportSize()!;
    return { x: Math.floor(width * random()), y: Math.floor(height * random()) };
  };

  async function tap({ x, y }: Spot) {
    steps.push(`tap ${x}, ${y}`);
    await page.touchscreen.tap(x, y);
  }

  async function swipe(from: Spot, to: Spot) {
    steps.push(`swipe from ${from.x}, ${from.y} to ${to.x}, ${to.y}`);
    await drag(page, [[from, to]]);
  }

  async function goBack({ windows, path }: Sight) {
    // the key would leave the game
    if (!windows && ["/", "/login"].includes(path)) return;
    steps.push("back key");
    if (windows) await page.keyboard.press("Escape");
    else await page.evaluate(() => history.back());
  }

  async function spoilAnswer() {
    const fault = pick(random, FAULTS);
    steps.push(`the next answer: ${JSON.stringify(fault)}`);
    await dev("fault", fault);
  }

  /** Some of it the server refuses: to those without a clan, or whose hero is out already. */
  async function befall([act, details]: Fortune) {
    const refused = await dev(act, details).then(() => "", String);
    steps.push(`${act} ${JSON.stringify(details ?? {})} ${refused}`);
  }

  async function step() {
    if (random() < 0.08) await spoilAnswer();
    const sight = await page.evaluate(lookAround);
    const dice = random();
    if (dice < 0.8 && sight.controls.length) await press(curious(sight.controls));
    else if (dice < 0.9) await tap(anywhere());
    else if (dice < 0.95) await swipe(anywhere(), anywhere());
    else await goBack(sight);
    await page.waitForTimeout(100);
    await listens(page);
  }

  /** By what any player would try: a close or back mark, the tab bar, the back key. */
  async function goHome() {
    const tries = steps.push("home!");
    const end = Date.now() + HOMEWARD_MS;
    for (;;) {
      // pupils are led by the hand, and whoever has left their Playhouse is one again
      await dev("tutorial");
      const sight = await page.evaluate(lookAround);
      if (sight.home) return;
      if (Date.now() > end) {
        steps.length = tries;
        throw new Error(`There is no way home from ${sight.path}`);
      }
      const marks = sight.controls.filter(({ name }) =>
        /^(close|back|travel|PLAY NOW!)$/.test(name),
      );
      if (marks.length && random() < 0.6) await press(marks[marks.length - 1]);
      else await goBack(sight);
      await page.waitForTimeout(250);
    }
  }

  async function leaveHome() {
    const door = pick(random, DOORS);
    const { controls } = await page.evaluate(lookAround);
    const tile = controls.find(({ name }) => name === door);
    if (!tile) return;
    await press(tile);
    await page.waitForTimeout(CURTAIN_MS);
  }

  /** Laps out of the City and back into it, until something breaks. */
  async function walk(count: number) {
    try {
      for (const end = taken + count; taken < end;) {
        if (taken % (LAPS_OF_A_LIFE * LAP) === 0) {
          const level = 10 + Math.floor(16 * random());
          for (const fortune of PLAYERS[player](level)) await befall(fortune);
        }
        if (taken % LAP === 0) {
          await leaveHome();
          await befall(pick(random, TURNS));
        }
        await step();
        taken++;
        if (taken % LAP === 0) await goHome();
        if (faults.length) throw new Error(faults.join("\n"));
      }
    } catch (error) {
      await page.screenshot({ path: LAST_SIGHT });
      const way = steps.slice(-2 * LAP).join("\n");
      throw new Error(`${error}\n${LAST_SIGHT} shows where, and this led there:\n${way}`);
    }
  }

  return { steps, walk };
}
