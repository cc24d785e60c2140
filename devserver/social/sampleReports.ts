/*
 * Fills a player's report list with made-up samples, mixing names, castles and stock of the player
 * and a neighbour with fixed numbers. Each builder returns pairs of title and body for one sort of
 * event, and sampleReports joins them, adds ids and times and replaces the list held before. No
 * trip or fight is run for them, so the figures need only agree among themselves.
 */
import type { BattleSide, ReportBody, ScoutIntel } from "@/client/records/reports";
import { CRIB_VAMPIRE, CRIB_X, CRIB_Y, emptyResources, emptyTroops, type Troops } from "@/rules";
import { type Game, type Player, newId, now } from "../game";

/**
 * Typing the body as ReportBody lets the compiler hold each sample against the shape that filed
 * reports have.
 */
type Sample = [title: string, body: ReportBody];

const HOUR_MS = 3_600_000;

/**
 * Lays the given counts over a complete record, so kinds that are not named keep the value from
 * emptyTroops.
 */
const babies = (counts: Partial<Troops>): Troops => ({ ...emptyTroops(), ...counts });

/**
 * Several samples share this one object, so it must not be changed in place; a sample that needs
 * more spreads it into a new one.
 */
const LOOT = { ...emptyResources(), food: 1200, ore: 700 };
const HERO = { template: "wayfarer", name: "Little Revura", emoji: "🤴", bonus: 0.1, level: 1 };

function peeks(player: Player, neighbour: Player, time: number): Sample[] {
  const me = { name: player.username, avatar: player.avatar, level: 1 };
  const them = { name: neighbour.username, avatar: neighbour.avatar, level: 0 };
  const at = { x: neighbour.castleX, y: neighbour.castleY };
  // Resources and troops are copied, so the report keeps what the neighbour had at this time while
  // the live records go on changing. Power and defense are fixed figures and are not worked out
  // from the neighbour.
  const seen: ScoutIntel = {
    resources: { ...neighbour.resources },
    lootable: LOOT,
    troops: { ...neighbour.troops },
    keep: neighbour.buildings.keep,
    wall: neighbour.buildings.wall,
    power: 12_000,
    heroes: [{ emoji: HERO.emoji, name: HERO.name, level: 1, away: false, wall: true }],
    defense: {
      strength: 900,
      helpers: 40,
      hideout: 60,
      wall: 0.05,
      heroes: 0.1,
      hospitalRoom: 200,
    },
  };
  // Tied to the given time, so that whenever the samples are made, since lies one hour back and
  // vampireAt one hour ahead.
  const crib = { hurt: 30, lullaby: 0.15, since: time - HOUR_MS, vampireAt: time + HOUR_MS };
  // Common to the reports in which the player does the scouting; the last sample swaps the two
  // sides instead. The const assertion keeps type and role as literal types, not plain strings.
  const sent = { type: "scout", role: "scout", scout: me, target: them } as const;
  return [
    ["Peekaboo", { ...sent, success: true, intel: seen, ...at }],
    [
      "Peekaboo at the Royal Crib",
      { ...sent, success: true, intel: { ...seen, crib }, x: CRIB_X, y: CRIB_Y },
    ],
    ["Caught peeking", { ...sent, success: false, ...at }],
    [
      "Somebody peeked",
      { type: "scout", role: "target", success: false, scout: them, target: me, ...at },
    ],
  ];
}

function pillowFights(player: Player, neighbour: Player): Sample[] {
  const at = { x: neighbour.castleX, y: neighbour.castleY };
  // This side attacks in one sample and defends in the others, with the same numbers whatever the
  // outcome. Losses and injured stay within the troops: 12 and 80 of 1200 recruits.
  const mine: BattleSide = {
    name: player.username,
    troops: babies({ recruit: 1200, soldier: 340, attacker: 25 }),
    heroes: [HERO],
    losses: babies({ recruit: 12 }),
    injured: babies({ recruit: 80, soldier: 9 }),
    boosts: [
      { label: "Lessons", value: 0.125 },
      { label: "Realm decree", value: 0 },
    ],
  };
  const theirs: BattleSide = {
    name: neighbour.username,
    troops: babies({ recruit: 800 }),
    losses: babies({ recruit: 80 }),
    injured: babies({ recruit: 560 }),
    hidden: 60,
  };
  // Has no troops record; its strength is told by power and minions instead.
  const vampire: BattleSide = {
    name: "Bedtime Vampire",
    power: 60_000,
    heroes: [{ name: "Count Snorula", emoji: "🧛", bonus: 0.5 }],
    minions: [
      { kind: "goblins", name: "Grumpy Goblins", count: 2400 },
      { kind: "snowmen", name: "Snowmen", count: 800 },
    ],
  };
  const fight = { type: "battle", loot: LOOT } as const;
  const raid = { ...fight, role: "attacker", attacker: mine, defender: theirs } as const;
  const visit = { ...fight, role: "defender", attacker: theirs, defender: mine } as const;
  // Later keys win in a spread: the visit to the crib starts from the neighbour's attack, then
  // puts the vampire in as attacker and empties the loot.
  return [
    ["Pillow fight won", { ...raid, victory: true, ...at }],
    ["Pillow fight lost", { ...visit, victory: false, ...at }],
    [
      "The Vampire came to the Royal Crib",
      {
        ...visit,
        victory: true,
        crib: true,
        loot: {},
        attacker: vampire,
        x: CRIB_X,
        y: CRIB_Y,
      },
    ],
  ];
}

function tickles({ username, castleX: x, castleY: y }: Player): Sample[] {
  const attacker = { name: username, troops: babies({ recruit: 240, hunter: 12 }), heroes: [HERO] };
  // The usual case is a win with loot; the sample of a lost fight must override both victory and
  // loot.
  const fight = { type: "battle", victory: true, loot: LOOT, attacker, x, y } as const;
  const goblins = { name: "Grumpy Goblins" };
  const goblin = { kind: "goblins", level: 1 };
  // In the first sample damage 12.5 and health 87.5 make up 100 and the monster stays awake; in
  // the second the same damage brings health to 0, so slain is true.
  return [
    [
      "Tickled Grumpy Goblins",
      {
        ...fight,
        defender: goblins,
        monster: { ...goblin, damage: 12.5, health: 87.5, slain: false },
        feast: 1,
        heroXp: 18,
        brew: 25,
      },
    ],
    [
      "Grumpy Goblins sleep",
      {
        ...fight,
        defender: goblins,
        monster: { ...goblin, damage: 12.5, health: 0, slain: true },
        titan: { kind: "titan:goblins", level: 1 },
        clanChest: true,
        taskPoints: 1250,
        heroXp: 40,
        brew: 25,
      },
    ],
    [
      "Too weak for Grumpy Goblins",
      {
        ...fight,
        victory: false,
        loot: {},
        defender: goblins,
        monster: { ...goblin, level: 9, damage: 0, health: 100, slain: false },
      },
    ],
    [
      "A giant sleeps",
      {
        ...fight,
        defender: { name: "Bedtime Vampire" },
        monster: { kind: CRIB_VAMPIRE, level: 1, damage: 3.2, health: 0, slain: true },
        loot: { ...LOOT, gems: 150 },
        item: "shield4h",
        token: "food5k",
        relics: 2,
        brewToken: "brew50",
        gemPiles: 4,
      },
    ],
  ];
}

/**
 * The treasure sample has the form in which a filed pile of keys appears: the keys stand under
 * items and the load stays empty.
 */
function gathering({ castleX: x, castleY: y }: Player): Sample[] {
  const trip = { type: "gather", x, y } as const;
  return [
    ["Back with full pockets", { ...trip, load: { food: 900 }, taskPoints: 900 }],
    [
      "Back with Sparkles",
      { ...trip, load: { gems: 40 }, items: { food5k: 1, heroFeast: 2 }, heroXp: 60 },
    ],
    [
      "Treasure found",
      {
        ...trip,
        pile: "keys",
        load: {},
        items: { eventKey: 10 },
        text: "Your babies brought home 10 Quest Keys!",
      },
    ],
  ];
}

/** One report of every kind, already read, for whoever looks at them without having been anywhere. */
export function sampleReports(game: Game, player: Player, neighbour: Player) {
  const time = now(game);
  const samples: Sample[] = [
    ["Welcome to the Rizidevizur", { type: "info", text: "Your Playhouse stands. Sleep tight!" }],
    ...gathering(player),
    ...peeks(player, neighbour, time),
    ...pillowFights(player, neighbour),
    ...tickles(player),
  ];
  // Each report is dated a minute before the one above it, so the list runs newest first as
  // addReport keeps it: the first stands at time, the third two minutes earlier.
  player.backstage.reports = samples.map(([title, body], index) => ({
    id: newId(game),
    title,
    createdAt: time - index * 60_000,
    read: true,
    body,
  }));
}
