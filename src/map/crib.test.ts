/*
 * Checks the sign, the world object, the opening hours and the announcement key of the crib
 * against one bedtime set up for these tests. All times are counted from that bedtime, whose three
 * phases last 24 hours each. The balance is set in beforeAll, after the tables of cases are built,
 * so the rows hold plain data and the calls that need the balance stay inside the tests.
 */
import type { CribHold, CribRuler } from "@/client/records/crib";
import { setBalance } from "@/rules";
import { HOUR, utc } from "@/rules/testing";
import { cribObject, cribStatus, isCribOpen, revealKey, type CribNews } from "./crib";

const bedtime = utc("2026-03-06 18:00");
const before = bedtime - 2 * HOUR;
/**
 * The third phase starts after 48 hours, so this is one hour into it.
 */
const lastNight = bedtime + 49 * HOUR;

beforeAll(() => {
  setBalance({
    crib: {
      notBefore: "2026-03-01T00:00:00Z",
      extraDates: ["2026-03-06T18:00:00Z"],
      extraPhaseHours: [24, 24, 24],
    },
  });
});
afterAll(() => setBalance());

const hold = (changes: Partial<CribHold> = {}) =>
  ({ objectId: 5, needMs: HOUR, holder: null, winner: null, ...changes }) as CribHold;
const inside = { mine: false, clanTag: "ZZZ", leader: "Lulla", babies: 9, since: 0 };
const winner = { clanTag: "ZZZ", clanName: "Sleepers", leader: "Lulla" };
const ruler: CribRuler = {
  eventId: "b1",
  username: "Lulla",
  avatar: "",
  clanTag: "ZZZ",
  endsAt: 9e15,
};

// Rows with several facts test which goes first: a winner beats a holder, and a holder beats the
// ruler. 0.19 hours are 11.4 minutes, rounded up to 12.
test.each<[string, CribNews, number]>([
  ["NEXT BEDTIME IN 2H 00M", null, before],
  ["NEXT BEDTIME IN 12M", null, bedtime - 0.19 * HOUR],
  ["RULER: Lulla", { hold: null, ruler }, before],
  ["[ZZZ] IN THE CRIB", { hold: hold({ holder: inside }), ruler }, lastNight],
  ["[ZZZ] WON THE CRIB", { hold: hold({ winner, holder: inside }), ruler }, lastNight],
])("the sign under the crib: %s", (text, news, now) => {
  expect(cribStatus(news, now)).toBe(text);
  // The amount is expected from the ruler alone, so a row with a winner must name a ruler too.
  expect(cribObject(news, now)).toMatchObject({
    level: now < bedtime ? 1 : 2,
    amount: news?.ruler ? 1 : 0,
  });
});

test.each([
  ["on the last night", hold(), lastNight, true],
  ["on the nights before", hold(), bedtime + HOUR, false],
  ["once somebody has won", hold({ winner }), lastNight, false],
  ["before the server has told", null, lastNight, false],
])("clans can climb in %s: %#", (_, news, now, open) => {
  expect(isCribOpen(news, now)).toBe(open);
});

test("a ruler is announced for a decree, and again for the next one", () => {
  expect(revealKey(ruler)).toBe("");
  expect(revealKey({ ...ruler, decree: "picnic" })).not.toBe(
    revealKey({ ...ruler, eventId: "b2", decree: "picnic" }),
  );
});
