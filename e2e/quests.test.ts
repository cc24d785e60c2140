/*
 * Plays quests and a clan's event through the real page, while `app.dev` sets up the player and
 * moves the server's clock. Both tests share one app. The helpers find controls by test id, role
 * or text, and waiting for a text doubles as the check that it came. Clock moves stand between the
 * steps, so their order decides what is running and what has ended.
 */
import { dayEndsAt } from "@/rules";
import { skipIntro } from "./app";
import { testApp } from "./testApp";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const app = testApp();

const tap = (id: string | RegExp) => app.page.getByTestId(id).last().click();
const press = (name: string | RegExp) => app.page.getByRole("button", { name }).first().click();
const see = (text: string | RegExp) => app.page.getByText(text).last().waitFor();
const badge = (tab: string) => app.page.getByTestId(`tab:${tab}`).getByTestId("badge");

test("quests of the day, the hour and the season pay stars, and prizes once they are over", async () => {
  await app.dev("season", { on: true });
  const { serverTime } = await app.dev("points", { points: 0 });
  // the last minutes of a game day
  const soon = serverTime + 10 * MINUTE;
  // Leaves ten minutes of the day: if it ends in 3 hours, the clock moves by 2 h 50 min. Counting
  // from `soon` keeps the move from being negative when fewer than ten minutes are left; the day
  // after is used then.
  await app.dev("clock", { ms: dayEndsAt(soon) - soon });
  // Given only after the clock has moved, so that the points fall into the day whose quests are
  // opened next.
  await app.dev("points", { points: 20_000 });

  await tap("quest");
  for (const [tab, quest] of [
    ["daily", /^quest:day/],
    ["daily", /^quest:hour/],
    ["event", /^quest:loop/],
  ] as const) {
    await tap(`tab:${tab}`);
    await tap(quest);
    await press("GET REWARD");
    await see("COLLECTED");
    await tap("back");
  }

  // Uses up the ten minutes left above, so the day is over and its quests move to the ended tab.
  await app.dev("clock", { ms: 10 * MINUTE });
  await tap("tab:ended");
  await tap(/^quest:hour/);
  await press("COLLECT PRIZE");
  await app.page.getByTestId("prize").getByText("COLLECTED").waitFor();
  await tap("tab:ladder");
  await see("YOU");
  await tap("back");

  await tap("highscores");
  await see("YOUR PLACE");
  await tap("tab:clans");
  await see("[ZZZ] Sleepy Bears");
});

/** How long a full training camp takes, in seconds. */
async function trainingTime() {
  await tap("menu");
  await tap("menu:train");
  // Matches only a text that is wholly a time, such as "4m 30s", which comes out as 270.
  const clock = app.page.getByText(/^\s*\d+m \d+s$/).last();
  const [minutes, seconds] = (await clock.innerText()).match(/\d+/g)!.map(Number);
  await tap("close");
  // The next tap must not meet a window that is still closing.
  await app.page.getByTestId("train").waitFor({ state: "detached" });
  return 60 * minutes + seconds;
}

/** Sends all babies on a rally to the Royal Crib, without the way there over the map. */
async function climbIntoCrib({ troops, heroes }: { troops: object; heroes: { id: number }[] }) {
  // Runs inside the page, because the session token lies in its local storage and the paths are
  // relative to its address.
  const status = await app.page.evaluate(
    async (group) => {
      const Authorization = `Bearer ${localStorage.getItem("session-token")}`;
      const headers = { Authorization, "Content-Type": "application/json" };
      const { hold } = await (await fetch("/crib", { headers })).json();
      const rally = { ...group, targetId: hold.objectId, purpose: "rally", waitMin: 1 };
      const reply = await fetch("/marches", {
        method: "POST",
        headers,
        body: JSON.stringify(rally),
      });
      return reply.status;
    },
    { troops, heroIds: [heroes[0].id] },
  );
  expect(status).toBe(200);
}

test("a clan lives through the Great Bedtime, and its leader's decree shortens training", async () => {
  await app.dev("levels", { buildings: { keep: 8, barracks: 8 } });
  await app.dev("grant", { resources: { food: 1e6, ore: 1e6, gold: 1e6 } });
  await app.dev("clan");
  const me = await app.dev("babies", { home: { recruit: 60 } });
  await app.dev("crib", { fight: true });
  // the app learns of the calendar when it starts
  await app.page.reload();
  await skipIntro(app.page);
  await app.page.getByTestId("game-loader").waitFor({ state: "detached" });
  // Has to be measured before the decree, as it is what the last line compares with.
  const before = await trainingTime();

  await tap("crib");
  await press(/^COLLECT \d STARS$/);
  await see("Stars collected!");
  await tap("back");
  await badge("event").waitFor({ state: "detached" });

  await climbIntoCrib(me);
  // Long enough for the rally's one minute of waiting and for the event to end.
  await app.dev("clock", { ms: 6 * HOUR });
  await tap("tab:ended");
  await see("WON: [NAP]");
  await tap("quest:crib");
  await press("OPEN THE ROYAL CRIB");
  await press("Nap Drill Week");
  await app.page.getByText("PICK ONE RULE FOR THE WHOLE REALM").waitFor({ state: "detached" });
  await tap("close");
  await tap("close");
  // Two digits are compared, so 300 seconds must become about 270; being a second off through
  // rounding does no harm.
  expect((await trainingTime()) / before).toBeCloseTo(0.9);
});
