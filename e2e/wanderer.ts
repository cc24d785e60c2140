import { pick, seededRandom } from "../devserver/random";
import { BUILDINGS, ITEMS, TROOPS } from "../src/rules";
import type { startApp } from "./app";

type App = Awaited<ReturnType<typeof startApp>>;
type Dev = App["dev"];
type Spot = { x: number; y: number };
type Control = Spot & { name: string; field: boolean };
type Sight = {
  /** What a finger can press now. */
  controls: Control[];
  windows: number;
  path: string;
  /** The City lies open: nothing stands above it. */
  home: boolean;
};

const all = (things: object, count: number) =>
  Object.fromEntries(Object.keys(things).map((key) => [key, count]));

/** What a player has when the walk begins. */
export const PLAYERS = {
  newcomer: (dev: Dev) => dev("grant", { resources: { food: 2000, ore: 2000, gold: 500 } }),
  async lord(dev: Dev) {
    await dev("levels", { buildings: { ...all(BUILDINGS, 9), keep: 12 }, guardians: [0, 1, 2] });
    await dev("babies", { home: all(TROOPS, 200), hurt: { recruit: 40 } });
    await dev("heroes", { add: ["pirate", "bee", "chef", "dino"], away: ["bee"], wall: ["chef"] });
    await dev("grant", {
      resources: { food: 2e5, ore: 2e5, gold: 2e5, gems: 5000 },
      items: all(ITEMS, 9),
    });
    await dev("job", { queue: "build", job: { building: "mill", toLevel: 10 } });
    await dev("clan");
    await dev("rally", { minutes: 10 });
    for (const act of ["guests", "chests", "join", "adopt", "trips"]) await dev(act);
    await dev("attack", { seconds: 60 });
    await dev("talk", { chat: "Who sleeps?", clan: "Look!", letter: "Hello!", report: true });
    await dev("points", { points: 5000 });
  },
};

/** A lap goes this many steps out before the way home is sought. */
const LAP = 20;
const HOMEWARD_MS = 20_000;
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
function lookAround(): Sight {
  const controls = Array.from(document.querySelectorAll("[tabindex='0'], input, textarea"))
    .map((element) => {
      const { left, right, top, bottom } = element.getBoundingClientRect();
      const [l, r] = [Math.max(0, left), Math.min(innerWidth, right)];
      const [t, b] = [Math.max(0, top), Math.min(innerHeight, bottom)];
      return { element, x: (l + r) / 2, y: (t + b) / 2, seen: r - l > 4 && b - t > 4 };
    })
    .filter(({ element, x, y, seen }) => seen && element.contains(document.elementFromPoint(x, y)))
    .map(({ element, x, y }) => {
      const { testid } = (element as HTMLElement).dataset;
      const name = testid ?? element.getAttribute("aria-label") ?? element.textContent ?? "";
      return { name: name.slice(0, 40), x, y, field: /INPUT|TEXTAREA/.test(element.tagName) };
    });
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
export function wanderer({ page, dev, faults }: App, seed: number) {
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
    await page.mouse.click(x, y);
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
    await page.mouse.click(x, y);
  }

  async function drag(from: Spot, to: Spot) {
    steps.push(`drag ${from.x}, ${from.y} to ${to.x}, ${to.y}`);
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await page.mouse.move(to.x, to.y, { steps: 4 });
    await page.mouse.up();
  }

  async function goBack({ windows, path }: Sight) {
    // the key would leave the game
    if (!windows && path === "/") return;
    steps.push("back key");
    if (windows) await page.keyboard.press("Escape");
    else await page.evaluate(() => history.back());
  }

  async function spoilAnswer() {
    const fault = pick(random, FAULTS);
    steps.push(`the next answer: ${JSON.stringify(fault)}`);
    await dev("fault", fault);
  }

  async function step() {
    if (random() < 0.08) await spoilAnswer();
    const sight = await page.evaluate(lookAround);
    const dice = random();
    if (dice < 0.8 && sight.controls.length) await press(curious(sight.controls));
    else if (dice < 0.9) await tap(anywhere());
    else if (dice < 0.95) await drag(anywhere(), anywhere());
    else await goBack(sight);
    await page.waitForTimeout(100);
  }

  /** By what any player would try: a close or back mark, the tab bar, the back key. */
  async function goHome() {
    steps.push("home!");
    // whoever has left their Playhouse begins anew, and would be led by the hand
    await dev("tutorial");
    const end = Date.now() + HOMEWARD_MS;
    for (;;) {
      const sight = await page.evaluate(lookAround);
      if (sight.home) return;
      if (Date.now() > end) throw new Error(`There is no way home from ${sight.path}`);
      const marks = sight.controls.filter(({ name }) =>
        /^(close|back|travel|PLAY NOW!)$/.test(name),
      );
      if (marks.length && random() < 0.6) await press(marks[marks.length - 1]);
      else await goBack(sight);
      await page.waitForTimeout(250);
    }
  }

  /** Laps out of the City and back into it, until something breaks. */
  async function walk(count: number) {
    try {
      for (const end = taken + count; taken < end;) {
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
