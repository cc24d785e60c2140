import type { PlayerState } from "../src/client/records/player";
import { nextGuideTask, taskProgress } from "../src/rules";
import type { startApp } from "./app";

type App = Awaited<ReturnType<typeof startApp>>;

const LESSONS = ["book:next", "present", "win:collect", "wand", "guide:ring"];
const TASKS = ["guide:ring", "task:present"];

/** So long a newcomer waits for a word of the guide before turning to him. */
const QUIET_MS = 1000;
const LOST_MS = 60_000;

/** A player who knows nothing of the game, and does only what the guide says. */
export function newcomer(app: App) {
  const part = (id: string) => app.page.getByTestId(id).last();
  const shows = (id: string) => part(id).isVisible();
  const press = (id: string) => part(id).click({ timeout: 1000 });

  /** Presses what the guide points at, once the ring has come to rest on it. */
  async function followRing() {
    for (let last = ""; ; await app.page.waitForTimeout(200)) {
      const box = (await part("guide:ring").boundingBox({ timeout: 1000 }))!;
      // it pulses about its middle
      const [x, y] = [box.x + box.width / 2, box.y + box.height / 2].map(Math.round);
      if (last === `${x},${y}`) return app.page.mouse.click(x, y);
      last = `${x},${y}`;
    }
  }

  /** Does the one thing that is asked for now, and tells whether there was any. */
  async function obey(asks: string[]): Promise<boolean> {
    for (const id of asks) {
      if (!(await shows(id))) continue;
      // what the guide has just put there takes no touches yet
      if (!(await shows("deaf"))) await (id === "guide:ring" ? followRing() : press(id));
      return true;
    }
    return false;
  }

  /** What no guide can say: which name, which face, and how many babies. */
  async function choose(): Promise<boolean> {
    const { page } = app;
    const name = page.getByPlaceholder("Player name");
    const faces = page.getByText("My Avatars");
    if (await name.isVisible()) {
      await name.fill("Gurgle", { timeout: 1000 });
      await page.getByRole("button", { name: /^Rename/ }).click({ timeout: 1000 });
    } else if (await faces.isVisible()) {
      await page.getByRole("radio").nth(2).click({ timeout: 1000 });
      await page.getByRole("button", { name: /^Wear/ }).click({ timeout: 1000 });
    } else if (await page.getByText("Pick how many").isVisible()) {
      await page.getByLabel("Fewer").click({ timeout: 1000 });
      await press("train");
    } else return false;
    return true;
  }

  return {
    shows,
    /** Follows the lessons until something is reached. */
    async obeyUntil(reached: () => Promise<boolean>, seconds = 60) {
      const end = Date.now() + 1000 * seconds;
      while (!(await reached())) {
        if (Date.now() > end) throw new Error("the guide leads nowhere");
        // what it points at may go in the same moment
        await obey(LESSONS).catch(() => {});
        await app.page.waitForTimeout(100);
      }
    },
    /** Does the guide's tasks until he offers this one. While jobs last or treats are missing, time flies. */
    async helpUntil(key: string) {
      for (let heard = Date.now(); ; await app.page.waitForTimeout(100)) {
        if ((await choose().catch(() => true)) || (await obey(TASKS).catch(() => true))) {
          heard = Date.now();
        }
        const quietMs = Date.now() - heard;
        if (quietMs < QUIET_MS) continue;

        const me: PlayerState = await app.dev("grant");
        const task = nextGuideTask(me)!;
        if (task.key === key) return;
        if (quietMs > LOST_MS) throw new Error(`the guide says nothing about "${task.title}"`);
        const [have, need] = taskProgress(task, me);
        const waits = me.buildQueue || me.trainQueue || me.researchQueue || me.marches.length > 0;
        if (await shows("task:show")) {
          await press("task:show").catch(() => {});
          heard = Date.now();
        } else if (have < need && (waits || (await shows("guide:hint")))) {
          await app.dev("clock", { ms: 3_600_000 });
        } else if (!(await shows("close"))) {
          await press("guide").catch(() => {});
        } else if (have >= need) {
          // the present waits behind the window
          await press("close").catch(() => {});
        }
      }
    },
  };
}
