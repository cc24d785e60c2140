import type { PlayerState } from "../src/client/records/player";
import { GUIDE_TASKS, nextGuideTask, taskProgress } from "../src/rules";
import { newcomer } from "./newcomer";
import { testApp } from "./testApp";

/** A guest as the lessons leave them. */
const app = testApp(async () => {
  await app.playAsGuest();
  await app.dev("levels", { buildings: { mill: 1, barracks: 1 } });
  await app.dev("babies", { home: { recruit: 210 } });
  await app.dev("grant", { items: { speedBuild5m: 7 } });
});
const { shows, obeyUntil } = newcomer(app);

const press = (name: string | RegExp) => app.page.getByRole("button", { name }).last().click();
const sees = (text: string) => app.page.getByText(text).last().isVisible();

/** Closes whatever is open, down to City or Map, unless the guide points at something: then all else is locked. */
async function leave() {
  const locked = () => shows("guide:tap");
  for (; (await shows("close")) && !(await locked()); await app.page.waitForTimeout(100)) {
    const close = app.page.getByTestId("close").last();
    await close.click({ timeout: 1000 }).catch(() => {});
  }
}

/** Follows the guide until something shows. */
async function followTo(text: string) {
  await press("SHOW ME");
  await obeyUntil(() => sees(text));
}

/** Follows the guide until the task is done. While babies are busy, time flies. */
async function follow() {
  await press("SHOW ME");
  await obeyUntil(async () => {
    const me: PlayerState = await app.dev("grant");
    const [have, need] = taskProgress(nextGuideTask(me)!, me);
    if (have >= need) return true;
    if (me.marches.length > 0 || me.trainQueue) await app.dev("clock", { ms: 3_600_000 });
    // where it has nothing more to show, players close what is open
    else await leave();
    return false;
  });
}

/** Takes the present, after which the sheet shows the next task. */
async function collect(task: string) {
  const button = /COLLECT MY PRESENT|GOT IT, THANK YOU!/;
  if (!(await sees("Your present:"))) {
    await leave();
    await press(/^Wizard Rodivaru/);
  }
  await press(button);
  const next = GUIDE_TASKS[GUIDE_TASKS.findIndex(({ key }) => key === task) + 1];
  await app.page.getByText(next.title.toUpperCase(), { exact: true }).waitFor();
}

async function begin(task: string) {
  await app.dev("tutorial", { task });
  await press(/^Wizard Rodivaru/);
}

// each of these plays for a minute, and for several on a busy machine
jest.setTimeout(240_000);

test("tasks in the City and the menu are done by following the ring", async () => {
  const { page } = app;
  await begin("grow2");
  await follow();
  await collect("grow2");
  // which had to catch up with the Playhouse
  await collect("blockMine");

  await followTo("Rename");
  await page.getByPlaceholder("Player name").fill("Gurgle");
  await press(/^Rename/);
  await collect("myName");

  await followTo("My Avatars");
  await page.getByRole("radio").nth(2).click();
  await press(/^Wear/);
  await collect("myFace");
});

test("tasks on the map, with babies and with heroes are done by following the ring", async () => {
  await begin("patch");
  for (const task of ["patch", "pin"]) {
    await follow();
    await collect(task);
  }
  await collect("dailyQuest");
  for (const task of ["toyBox", "babies300", "feedHero"]) {
    await follow();
    await collect(task);
  }
});
