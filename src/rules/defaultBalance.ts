import type { TroopDef, TroopType } from "./babies/troops";
import type { BuildingDef, BuildingType } from "./buildings/buildings";
import { DECREES } from "./events/decrees";
import type { ItemCounts } from "./items";

/** Points (level, seconds) with a geometric course between them. */
export type TimeCurve = [level: number, seconds: number][];

type ByNumber = Record<number, number>;

const TIME_CURVE: TimeCurve = [
  [1, 10],
  [5, 120],
  [10, 1800],
  [15, 43200],
  [20, 864000],
  [25, 8640000],
];

/** The weighted pick of a dropped item walks them in this order. */
const ITEM_WEIGHTS: ItemCounts = {
  speedAny5m: 30,
  brew200: 12,
  heroRelic: 20,
  shardWayfarer: 12,
  shardRanger: 5,
  shardMudfoot: 5,
  shardBogWitch: 5,
  shardCatFighter: 2,
  shardPirate: 2,
  shardPumpkin: 2,
  shardBee: 2,
  shardChef: 2,
  shardDino: 2,
  shardNinja: 2,
  shardRobot: 2,
  shardAstronaut: 2,
  shardUnicorn: 2,
  speedBuild1h: 10,
  speedResearch1h: 10,
  speedTrain1h: 10,
  speedAny1h: 6,
  speedBuild8h: 3,
  speedResearch8h: 3,
  speedTrain8h: 1.5,
  speedAny8h: 1.5,
  speedBuild24h: 0.6,
  speedResearch24h: 0.6,
  speedAny24h: 0.3,
  teleport: 15,
  shield4h: 35,
  shield8h: 25,
  shield12h: 13,
  shield24h: 8,
  shield3d: 3,
  shield7d: 1,
};

interface BedtimeSchedule {
  from: string;
  everyDays: number;
  phaseHours: number[];
  holdHours: number;
}

interface CribStar {
  pacifiers: number;
  reward: { gems?: number; items?: ItemCounts };
}

const CRIB_STARS: CribStar[] = [
  { pacifiers: 500, reward: { gems: 100 } },
  { pacifiers: 1500, reward: { items: { speedAny1h: 2 } } },
  { pacifiers: 3000, reward: { gems: 200, items: { teleport: 1 } } },
  { pacifiers: 5000, reward: { items: { shield8h: 1, speedAny1h: 3 } } },
  { pacifiers: 8000, reward: { gems: 300 } },
  { pacifiers: 12000, reward: { items: { speedAny8h: 1, teleport: 1 } } },
  { pacifiers: 18000, reward: { gems: 500 } },
  { pacifiers: 25000, reward: { items: { speedAny8h: 2, shield24h: 1 } } },
  { pacifiers: 35000, reward: { gems: 1000, items: { speedAny24h: 1 } } },
];

/**
 * The game's tuning as it ships. Shares and chances are fractions: 0.25 is 25 %.
 * Values marked (server) are read by the server alone.
 */
export const DEFAULT_BALANCE = {
  monsters: {
    /** Power that a group needs, by strength; the others follow a formula. */
    power: { 6: 16791, 7: 50373, 8: 151119, 9: 453357, 10: 1360071 } as ByNumber,
    /** Loot of each resource at strength 1, and its growth per strength. */
    lootBase: 1500,
    lootGrowth: 1.5,
    /** (server) */
    respawnSec: 300,
    /** (server) */
    spawnShieldSec: 10,
    /** Percent of a monster's health that a tickle takes: with just enough power, and at best. */
    minDamage: 10,
    maxDamage: 25,
    /** How many times the needed power the best damage takes. */
    maxDamagePowerRatio: 2.5,
    /** Milk for a tickle at strength 1, and for each strength more. */
    tickleMilk: 25,
    tickleMilkPerLevel: 5,
  },
  drops: {
    sparkleChance: 1 / 3,
    sparkles: 25,
    itemChanceBase: 0.06,
    itemChancePerLevel: 0.02,
    itemWeights: ITEM_WEIGHTS,
    /** From each time on, its factor on the chance of speed-ups and boxes. */
    easing: [
      ["2026-11-02T00:00:00Z", 0.9],
      ["2026-11-05T21:00:00Z", 0.85],
      ["2026-11-08T21:00:00Z", 0.8],
      ["2026-11-11T21:00:00Z", 0.75],
    ] as [from: string, factor: number][],
    tokenChance: 0.3,
    feastChance: 0.25,
    relicChance: 0.15,
    /** (server) */
    milkChance: 0.05,
    gatherFeastChance: 0.2,
    emptyTileFeastChance: 0.5,
    gatherRelicChance: 0.12,
    /** (server) */
    gatherMilkChance: 0.05,
  },
  giants: {
    /** (server) */
    wakeChance: 0.08,
    /** (server) */
    randomEverySec: 5400,
    /** (server) */
    maxAlive: 40,
    lootFactor: 3,
    minDamage: 1,
    maxDamage: 3,
    /** (server) */
    sparklePiles: 6,
    /** Sparkles by the giant's level: for the last tickle, and in each pile it leaves. */
    killSparkles: [1000, 2000, 3000],
    pileSparkles: [500, 1000, 2000],
    /** (server) */
    visitorWakeChance: 1 / 3,
    visitorCandyFactor: 2,
  },
  buildings: {
    costGrowth: 1.45,
    timeCurve: TIME_CURVE,
    /** Fields written over the rows of the buildings. */
    each: {} as Partial<Record<BuildingType, Partial<BuildingDef>>>,
  },
  economy: {
    production: 1,
    productionGrowth: 1.12,
    gatherSpeed: 1,
    tileSize: 1,
  },
  research: {
    cost: 1,
    time: 1,
    timeCurve: TIME_CURVE,
    /** Seconds of a lesson's first level. */
    firstSec: 60,
    /** Seconds of the lessons that unlock babies, by the babies' tier. */
    unlockSec: { 2: 7200, 3: 86400, 4: 259200 } as ByNumber,
  },
  power: {
    /** Power of the Playhouse's level 1 and level 25. */
    playhouse: [1000, 10000000],
    /** Share of that curve that a lesson's level is worth. */
    lessonShare: 1,
    /** Power of the lessons that unlock babies, by the babies' tier. */
    unlocks: { 2: 50000, 3: 500000, 4: 5000000 } as ByNumber,
    buildingShare: {} as Partial<Record<BuildingType, number>>,
    /** Targets of three stars as shares of the Playhouse's power, by kind of quest. */
    questStars: {
      hour: { building: [0.1, 0.3, 0.6], research: [0.1, 0.3, 0.6], power: [0.15, 0.5, 1] },
      day: { build: [0.15, 0.5, 1.2], research: [0.15, 0.5, 1.2], power: [0.2, 0.7, 1.6] },
    },
  },
  troops: {
    /** Babies on a trip before lessons. */
    tripSize: 300,
    trainTime: 1,
    /** Fields written over the rows of the babies. */
    each: {} as Partial<Record<TroopType, Partial<TroopDef>>>,
  },
  milk: {
    cap: 1000,
    perHour: 100,
  },
  heroes: {
    biomeBonus: 0.25,
    allBiomeBonus: 0.1,
    perLevel: 0.01,
    perRank: 0.025,
    perTier: 0.05,
    perRelic: 0.01,
    huntXp: 5,
    gatherXp: 40,
    /** Chance that a dropped cake or rattle is the biome's own kind. */
    biomeDropChance: 0.7,
    /** Offers of stickers by purchases of the day; the last one stays. */
    shopLadder: [
      { price: 100, stickers: 20 },
      { price: 200, stickers: 50 },
      { price: 500, stickers: 200 },
      { price: 1000, stickers: 500 },
    ],
  },
  shop: {
    prices: {} as ItemCounts,
    /** Sparkles by openings of the day; the last price stays. */
    chestPrices: {
      birthdayBox: [100, 200, 500, 1000],
      royalChest: [1000, 2000, 5000],
      heroGems: [300, 600, 1000],
    } as Record<string, number[]>,
    /** (server) */
    freeChestHours: 4,
  },
  hospital: {
    /** Share of a baby's training cost and time that healing takes. */
    healShare: 0.5,
  },
  buddies: {
    minPrice: 1000,
    pricePerPower: 0,
    priceGrowth: 1.1,
    ownerProfit: 0.5,
    buddyCut: 0.25,
    /** (server) */
    dropRefund: 0.5,
    /** (server) */
    lockHours: 0,
    benchSlots: 2,
    benchEveryFrom: 20,
    baseGift: 0.005,
    giftPerLevel: 0.0025,
    hugsPerLevel: 0.02,
    capPerLevel: 0.02,
    heroGift: 0.002,
    hallSlots: 10,
    hallSlotsPerLevel: 1,
    benchEvery: 3,
  },
  crib: {
    notBefore: "2026-11-13T00:00:00Z",
    extraDates: ["2026-11-13T18:00:00Z"],
    /** Length of a phase before the regular calendar begins, and of the extra dates' phases. */
    hoursPerPhase: 24,
    extraPhaseHours: [24, 27, 24],
    /** Null leaves the first Friday of each month. */
    schedule: {
      from: "2026-11-27T21:00:00Z",
      everyDays: 14,
      phaseHours: [72, 48, 48],
      holdHours: 6,
    } as BedtimeSchedule | null,
    /** (server) */
    guardCount: 24,
    /** (server) */
    guardLevels: [5, 6, 7, 8],
    /** By the vampire's level; the last one stays. */
    vampireStrength: [8, 9],
    guardPoints: 1,
    vampirePoints: 10,
    lastDayFactor: 2,
    reignDays: 14,
    rulerReward: { gems: 5000, items: { speedAny24h: 3, shield24h: 2 } as ItemCounts },
    clanReward: { gems: 500, items: { speedAny8h: 1 } as ItemCounts },
    /** (server) */
    playerPrizes: [
      { from: 1, to: 1, gems: 2000 },
      { from: 2, to: 2, gems: 1000 },
      { from: 3, to: 3, gems: 500 },
      { from: 4, to: 10, gems: 200 },
    ],
    takingPartGems: 100,
    stars: CRIB_STARS,
    starClaimDays: 3,
    /** `hours`, `lullabyPer1000` and `lullabyMax` shape the hold on screen; the rest is the server's. */
    hold: {
      hours: 3,
      vampireEveryMin: [20, 30],
      vampirePower: 60000,
      vampireHero: 0.5,
      vampireMinionPower: 10,
      pacifiersPerMin: 20,
      growthPerHour: 0.5,
      takeOverPacifiers: 500,
      lullabyPer1000: 0.01,
      lullabyMax: 0.5,
    },
    decrees: DECREES,
  },
};

export type Balance = typeof DEFAULT_BALANCE;
