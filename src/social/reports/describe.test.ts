/*
 * Feeds report bodies to the card builder and checks what the finished card says, without
 * rendering anything. Small builders make a valid body of each kind, whose defaults a test can
 * override, and small readers pull out the headline, the summary or the medals. The table covers
 * headline and wording together; the later tests cover sides, loot, power, medals and values the
 * app does not know.
 */
import type { BattleBody, GatherBody, ReportBody, ScoutBody } from "@/client/records/reports";
import type { FightCard } from "./cardModel";
import { describe as describeReport } from "./describe";

/**
 * Spread into every body, since the cards carry the coordinates on.
 */
const at = { x: 3, y: 4 };
/**
 * The reader's name differs from both Ann and Tom, so a test can tell what comes from the reader
 * and what from the record.
 */
const mia = { username: "Mia", avatar: "knight" };

/**
 * The cast leaves out the "info" variant, so this works only for scout, gather and battle bodies;
 * an info card has no summary or rewards to read.
 */
const card = (body: ReportBody, who = mia) =>
  describeReport({ id: 1, title: "", createdAt: 0, read: true, body }, who) as FightCard;
/**
 * Joins without a separator, so a space or full stop missing between segments makes the test fail.
 * Colours are not compared.
 */
const summaryOf = (body: ReportBody, who = mia) =>
  card(body, who)
    .summary.map(({ text }) => text)
    .join("");
/**
 * Flattens each medal to its count and caption; icons and rings stay unchecked.
 */
const medals = (body: ReportBody) =>
  card(body).rewards.map(({ count, caption }) => `${count} ${caption}`);

/**
 * Ann is the peeker and Tom the target in both roles, so `role` changes only which of them is the
 * reader. The unlike levels 2 and 3 would show up if they were swapped.
 */
const scout = (role: ScoutBody["role"], success: boolean): ScoutBody => ({
  type: "scout",
  role,
  success,
  scout: { name: "Ann", avatar: "a", level: 2 },
  target: { name: "Tom", avatar: "t", level: 3 },
  ...at,
});
/**
 * `more` replaces whole fields: passing a new `load` drops the ore and gold given here instead of
 * merging with them.
 */
const gather = (more: Partial<GatherBody> = {}): GatherBody => ({
  type: "gather",
  load: { ore: 12_345, gold: 5 },
  ...at,
  ...more,
});
/**
 * `victory` is the reader's, not the attacker's: with role "defender" and victory true, it is Tom
 * who has won.
 */
const fight = (more: Partial<BattleBody> = {}): BattleBody => ({
  type: "battle",
  role: "attacker",
  victory: true,
  loot: {},
  attacker: { name: "Ann", troops: { recruit: 10, soldier: 2 } },
  defender: { name: "Tom", troops: { recruit: 5 } },
  ...at,
  ...more,
});
/**
 * The explicit `role: undefined` overrides the "attacker" that `fight` sets. Damage has its own
 * parameter because a `monster` in `more` would replace the whole object; health stays 87.5
 * whatever damage is passed.
 */
const tickle = (more: Partial<BattleBody> = {}, damage = 12.5): BattleBody =>
  fight({
    role: undefined,
    monster: { kind: "goblins", level: 3, damage, health: 87.5 },
    defender: { name: "Goblins" },
    ...more,
  });
const slain = { kind: "goblins", level: 3, damage: 4, health: 0, slain: true };

// Each row holds the headline, the summary and the body, and the first two name the test. In the
// emptied tile, 7 gems outrank 900 food, and the key `food1k` marks the tile as emptied although
// its count is 0.
test.each<[string, string, ReportBody]>([
  [
    "PEEKABOO!",
    "Your peeker tiptoed into Tom's Playhouse and saw everything.",
    scout("scout", true),
  ],
  [
    "CAUGHT PEEKING!",
    "Tom's babies (peek level 3) caught your peeker (level 2). Learn Peeking to see inside.",
    scout("scout", false),
  ],
  [
    "PEEKED AT!",
    "Ann's peeker peeked inside your Playhouse. Learn Peekaboo to keep peekers out!",
    scout("target", true),
  ],
  ["PEEKER CAUGHT!", "Your babies caught Ann's peeker.", scout("target", false)],

  ["GATHERED!", "You gathered 12.3k blocks from Block Pile.", gather()],
  [
    "TILE EMPTIED!",
    "You gathered 7 sparkles from Sparkle Pile and emptied it!",
    gather({ load: { gems: 7, food: 900 }, items: { food1k: 0 } }),
  ],
  ["GATHERED!", "Ten keys!", gather({ pile: "keys", text: "Ten keys!" })],

  ["HOORAY!", "You won the pillow fight at Tom's Playhouse!", fight()],
  ["OH NO!", "Tom won the pillow fight against your babies.", fight({ victory: false })],
  ["HOORAY!", "You won the pillow fight against Ann!", fight({ role: "defender" })],
  [
    "OH NO!",
    "Ann won a pillow fight at your Playhouse.",
    fight({ role: "defender", victory: false }),
  ],
  [
    "HOORAY!",
    "You won the pillow fight at the Royal Crib against Ann!",
    fight({ role: "defender", crib: true }),
  ],
  ["OH NO!", "Tom won the pillow fight at the Royal Crib.", fight({ victory: false, crib: true })],

  ["SWEET DREAMS!", "You tickled Grumpy Goblins [Lv 3] to sleep!", tickle({ monster: slain })],
  ["GIGGLES!", "You tickled Grumpy Goblins [Lv 3] for 12.5%. 87.5% grumpy left", tickle()],
  [
    "TOO WEAK",
    "You couldn’t make Grumpy Goblins [Lv 3] giggle. Send more babies or a hero!",
    tickle({ victory: false }, 0),
  ],
])("%s %s", (result, summary, body) => {
  expect(card(body).result).toBe(result);
  expect(summaryOf(body)).toBe(summary);
});

test("a shared report names who shared it", () => {
  // Only the flag is added; the same reader without it is addressed as "You".
  const shared = { ...mia, shared: true };
  expect(summaryOf(fight(), shared)).toBe("Mia won the pillow fight at Tom's Playhouse!");
  expect(summaryOf(scout("scout", true), shared)).toMatch(/^Mia's peeker tiptoed/);
});

test("the attacker stands left, and the reader's side is marked", () => {
  // The reader defends here, so an order by reader instead of by attacker would put Tom on the
  // left.
  const { left, right, mySide, loot } = card(
    fight({ role: "defender", victory: false, loot: { food: 10.6, gems: 0 } }),
  );
  // Names come from the record and the reader's portrait from the teller: Tom is shown with Mia's
  // avatar. The loot of 10.6 food rounds to 11, and the 0 gems drop out.
  expect(left).toMatchObject({ name: "Ann", won: true, mine: false, portrait: { glyph: "🏠" } });
  expect(right).toMatchObject({ name: "Tom", mine: true, portrait: { avatar: "knight" } });
  expect(mySide?.name).toBe("Tom");
  expect(loot).toEqual({ title: "TREATS LOST", lost: true, res: [["food", 11]] });
});

test("a side's power is what the server says, also 0, else that of its babies", () => {
  // Power 0 without troops must still count as a given power, which a plain truthiness check would
  // miss.
  const vampire = { name: "Vampire", power: 0 };
  const { left, right } = card(fight({ crib: true, defender: vampire }));
  // Ann has no `power`, so hers is worked out from 10 recruits and 2 soldiers.
  expect(left.power).toBe(16);
  expect(right).toMatchObject({ power: 0, portrait: { glyph: "🧛" } });
  // The same side away from the Royal Crib gets the house.
  expect(card(fight({ defender: vampire })).right.portrait).toEqual({ glyph: "🏠" });
});

test("medals for what was won, and for nothing else", () => {
  const hero = { name: "Bo", emoji: "🤴", bonus: 0.1 };
  const side = (template?: string) => ({ name: "Ann", troops: {}, hero: { ...hero, template } });
  // One item for each way of captioning, plus `ore1k` with count 0, which must give no medal.
  const items = { food5k: 2, ore1k: 0, brew50: 1, heroFeast: 3, teleport: 1 };
  expect(medals(gather({ items, taskPoints: 0, heroXp: 1500 }))).toEqual([
    "×2 5k Box",
    "×1 +50 Milk",
    "×3 100 XP",
    "×1 Magic Balloon",
    "+1.5k Hero XP",
  ]);
  const won = { feast: 1, relics: 2, clanChest: true, taskPoints: 900, heroXp: 18 };
  expect(medals(tickle({ ...won, attacker: side() }))).toEqual([
    "×1 100 XP",
    "×2 Lucky Rattle",
    "×1 Clan Chest",
    "+900 Quest pts",
    "+18 Hero XP",
  ]);
  // the panel of known heroes tells their XP
  expect(medals(tickle({ heroXp: 18, attacker: side("wayfarer") }))).toEqual([]);
  // A hero with the template "wayfarer" is missing from the card's heroes, while one without a
  // template is listed.
  expect(card(tickle({ attacker: side("wayfarer") })).heroes).toEqual([]);
  expect(card(tickle({ attacker: side() })).heroes).toHaveLength(1);
});

test("records of a newer server are drawn as far as they are understood", () => {
  // An unknown item is captioned with its own key.
  expect(medals(gather({ items: { moonCake: 2 } }))).toEqual(["×2 moonCake"]);
  // Every plain object inherits `toString`, so an ordinary lookup would find a function. The card
  // must fall back to the tile name, which the ore in the default load decides.
  expect(card(gather({ pile: "toString" })).right.name).toBe("Block Pile");
  expect(card(tickle({ monster: { ...slain, kind: "moonRat" } })).right.name).toBe(
    "Grumpy Goblins",
  );
});
