import type { Resources } from "../resources";

export const TROOP_TYPES = [
  "recruit",
  "soldier",
  "hunter",
  "attacker",
  "defender",
  "eliteHunter",
  "eliteAttacker",
  "eliteDefender",
] as const;
export type TroopType = (typeof TROOP_TYPES)[number];

/** Counts of babies; where a record is partial, a missing kind counts as 0. */
export type Troops = Record<TroopType, number>;

export type Specialty = "hunter" | "attacker" | "defender";

export interface TroopDef {
  name: string;
  emoji: string;
  tier: 1 | 2 | 3 | 4;
  specialty?: Specialty;
  attack: number;
  defense: number;
  hp: number;
  secPerTile: number;
  /** Weight that one baby carries. */
  load: number;
  /** With `upgradeFrom`, cost and time come on top of one baby of that kind. */
  cost: Partial<Resources>;
  trainTimeSec: number;
  /** Training Camp level from which it can be trained. */
  barracksLevel: number;
  power: number;
  upgradeFrom?: TroopType;
}

/** The balance table rewrites these rows in place: read them at the time of use. */
export const TROOPS: Record<TroopType, TroopDef> = {
  recruit: {
    name: "Crawler",
    emoji: "🪖",
    tier: 1,
    attack: 10,
    defense: 10,
    hp: 50,
    secPerTile: 4,
    load: 50,
    cost: { food: 80 },
    trainTimeSec: 10,
    barracksLevel: 1,
    power: 1,
  },
  soldier: {
    name: "Toddler",
    emoji: "🛡️",
    tier: 2,
    attack: 20,
    defense: 20,
    hp: 95,
    secPerTile: 3.7,
    load: 75,
    cost: { food: 240 },
    trainTimeSec: 45,
    barracksLevel: 15,
    power: 3,
  },
  hunter: {
    name: "Bug Catcher",
    emoji: "🏹",
    tier: 3,
    specialty: "hunter",
    attack: 32,
    defense: 26,
    hp: 150,
    secPerTile: 3,
    load: 160,
    cost: { food: 490 },
    trainTimeSec: 90,
    barracksLevel: 20,
    power: 6,
  },
  attacker: {
    name: "Pillow Fighter",
    emoji: "⚔️",
    tier: 3,
    specialty: "attacker",
    attack: 40,
    defense: 24,
    hp: 150,
    secPerTile: 3.7,
    load: 90,
    cost: { food: 530 },
    trainTimeSec: 90,
    barracksLevel: 20,
    power: 6,
  },
  defender: {
    name: "Blanket Hugger",
    emoji: "🏰",
    tier: 3,
    specialty: "defender",
    attack: 24,
    defense: 40,
    hp: 175,
    secPerTile: 4.3,
    load: 60,
    cost: { food: 530 },
    trainTimeSec: 90,
    barracksLevel: 20,
    power: 6,
  },
  eliteHunter: {
    name: "Big Kid Bug Catcher",
    emoji: "🦅",
    tier: 4,
    specialty: "hunter",
    attack: 52,
    defense: 42,
    hp: 240,
    secPerTile: 2.7,
    load: 240,
    cost: { food: 750 },
    trainTimeSec: 180,
    barracksLevel: 24,
    power: 10,
    upgradeFrom: "hunter",
  },
  eliteAttacker: {
    name: "Big Kid Pillow Fighter",
    emoji: "🗡️",
    tier: 4,
    specialty: "attacker",
    attack: 64,
    defense: 38,
    hp: 240,
    secPerTile: 3.3,
    load: 130,
    cost: { food: 790 },
    trainTimeSec: 180,
    barracksLevel: 24,
    power: 10,
    upgradeFrom: "attacker",
  },
  eliteDefender: {
    name: "Big Kid Blanket Hugger",
    emoji: "🏯",
    tier: 4,
    specialty: "defender",
    attack: 38,
    defense: 64,
    hp: 280,
    secPerTile: 4,
    load: 90,
    cost: { food: 790 },
    trainTimeSec: 180,
    barracksLevel: 24,
    power: 10,
    upgradeFrom: "defender",
  },
};

/** Factor on attack and defence of a baby that does what it does best. */
export const SPECIALTY_BONUS = 1.5;
/** Factor on the hit points of Blanket Huggers that guard a Playhouse. */
export const DEFENDER_HP_BONUS = 1.25;
/** How much faster a group made of Bug Catchers alone gathers. */
export const HUNTER_GATHER_BONUS = 0.5;
