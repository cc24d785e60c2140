import { BUILDINGS, ITEMS, TROOPS } from "../src/rules";

/** What the stand-in server is asked for: the path under /dev, and its body. */
export type Fortune = [act: string, details?: object];

const HOUR_MS = 3_600_000;

const all = (things: object, count: number) =>
  Object.fromEntries(Object.keys(things).map((key) => [key, count]));

/** What a player has when a walk begins; a lord's Playhouse may have any level from 10 on. */
export const PLAYERS = {
  newcomer: (): Fortune[] => [["grant", { resources: { food: 2000, ore: 2000, gold: 500 } }]],
  lord: (level: number): Fortune[] => [
    [
      "levels",
      {
        buildings: { ...all(BUILDINGS, level - 1), keep: level },
        guardians: Array.from({ length: 2 * (level - 8) }, (_, spot) => spot),
        little: [{ spot: 0, type: "mill", level: 5 }],
      },
    ],
    ["babies", { home: all(TROOPS, 200), hurt: { recruit: 40 } }],
    ["heroes", { add: ["pirate", "bee", "chef", "dino"], wall: ["chef"] }],
    ["heroes", { away: ["bee"] }],
    ["grant", { resources: { food: 2e5, ore: 2e5, gold: 2e5, gems: 5000 }, items: all(ITEMS, 9) }],
    ["job", { queue: "build", job: { building: "mill", toLevel: level } }],
    ["past"],
    ["clan"],
    ["rally", { minutes: 10 }],
    ["guests"],
    ["chests"],
    ["join"],
    ["adopt"],
    ["trips"],
    ["attack", { seconds: 60 }],
    ["talk", { chat: "Who sleeps?", clan: "Look!", letter: "Hello!", report: true }],
    ["points", { points: 5000 }],
  ],
};

/** What may befall a player on the way. */
export const TURNS: Fortune[] = [
  ["tutorial", { step: 1 }],
  ["tutorial", { step: 4 }],
  ["attack", { seconds: 5 }],
  ["clock", { ms: HOUR_MS }],
  ["clock", { ms: 24 * HOUR_MS }],
  ["season", { on: true }],
  ["season", { on: false }],
  ["crib", { fight: true }],
  ["crib", { holder: "own" }],
  ["crib", { holder: "other" }],
  ["crib", { won: true }],
  ["crib", { reign: true }],
  ["clan", { out: true }],
  ["rally"],
  ["talk", { clan: "Look again!", report: true }],
  ["points", { points: 2000 }],
  ["mute", { ms: HOUR_MS }],
  ["hangup"],
  ["terse"],
  ["terse", { on: false }],
];
