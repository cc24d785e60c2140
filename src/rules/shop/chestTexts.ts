/*
 * Builds the lines that say what a chest holds and how likely each roll is. Ranges and odds come
 * from the tables that the rolls use, scaled by the same power, but some counts and shares are
 * written out here and must be kept in step with `chestRolls` by hand. The `shown…` functions look
 * first in a module-wide map of overrides, which `setChestTexts` replaces, and build the lines
 * when the key is absent. `allChestTexts` writes the built lines under those same keys, so its
 * result can be handed to `setChestTexts`.
 */
import { ITEMS, type ItemType } from "../items";
import { groupDigits } from "../numbers";
import { totalWeight, type Odds } from "../random";
import {
  BIRTHDAY_SPARKLES,
  BIRTHDAY_SPEEDUPS,
  GOLDEN_COIN_ROLLS,
  HERO_COIN_ROLLS,
  ROYAL_SPARKLES,
  ROYAL_SPEEDUPS,
  SWAP_SURPRISES,
  TOY_SPARKLES,
  TOY_SPEEDUPS,
  TREAT_BOXES,
  type CoinRoll,
  type Range,
} from "./chestRolls";
import { CHEST_KEYS, chestLimit, chestPower, CHESTS, swapPays, type ChestKey } from "./chests";
import {
  KEY_CAKE_ROLLS,
  KEY_CHEST_MULT,
  KEY_CHEST_SEASON_TOKENS,
  KEY_CHEST_SIZES,
  KEY_CHEST_THEME_INFO,
  KEY_CHEST_THEMES,
  KEY_MILK_ROLLS,
  keySpeedOdds,
  type KeyChestSize,
  type KeyChestTheme,
  type SpeedFamily,
} from "./keyChests";

/** Commas in the whole part, at most three decimals. */
function amount(value: number): string {
  // Going through String drops trailing zeros, so 2328.75 splits into "2328" and "75" and a whole
  // number has no second part.
  const [whole, decimals] = String(Math.round(value * 1000) / 1000).split(".");
  return groupDigits(Number(whole)) + (decimals ? `.${decimals}` : "");
}

function range([lo, hi]: Range): string {
  return `${amount(lo)}–${amount(hi)}`;
}

/** Only shares below 1% need a decimal. */
function percent(share: number): string {
  // 0.25 gives "25%" and 0.005 gives "0.5%". Zero is left out of the decimal case, or it would
  // read "0.0%".
  const value = share * 100;
  return `${value >= 1 || value === 0 ? Math.round(value) : value.toFixed(1)}%`;
}

/** "snacks 45% · blocks 35% · candy 20%" */
function oddsText<Value>(odds: Odds<Value>, text: (value: Value) => string): string {
  // Dividing by the sum means that a table's weights need not add up to 100.
  const total = totalWeight(odds);
  return odds.map(([weight, value]) => `${text(value)} ${percent(weight / total)}`).join(" · ");
}

function itemOdds(odds: Odds<ItemType>): string {
  return oddsText(odds, (item) => ITEMS[item].name);
}

function sparkleOdds(odds: Odds<Range>, power = 1): string {
  // The ends are scaled without rounding to whole numbers, unlike those of `coins`, so a power of
  // 10.125 shows 3 as 30.375.
  return oddsText(odds, ([lo, hi]) => range([lo * power, hi * power]));
}

function coins({ coin, range: [lo, hi] }: CoinRoll, power: number): string {
  // Rounds both ends the way `rollCoins` does before its draw; the two must agree, or a roll could
  // fall outside the range shown.
  return `${range([Math.round(lo * power), Math.round(hi * power)])} ${ITEMS[coin].name}`;
}

const TREAT_WORDS = { food: "snacks", ore: "blocks", gold: "candy" };

/** The odds of a treat box, given the share of small ones. */
export function treatOdds(smallShare: number): string {
  const treats = oddsText(TREAT_BOXES, (treat) => TREAT_WORDS[treat]);
  // A share of 1 leaves no sizes to tell apart. The royal chest passes it to get the treats alone,
  // after naming its own sizes.
  if (smallShare >= 1) return treats;
  return `small ${percent(smallShare)}, bigger ${percent(1 - smallShare)}; ${treats}`;
}

/** What a chest holds at its n-th opening of the day, from 0. A swap chest's boxes follow the day. */
export function chestContents(chest: ChestKey, n: number, dayKey?: string): string[] {
  const power = chestPower(chest, n);
  const times = (count: number) => amount(count * power);
  // Goes by the power itself, so it fits just the cakes that come once per power, not those that
  // come twice.
  const plural = power === 1 ? "" : "s";
  if (chest === "birthdayBox") {
    return [
      `💎 ${times(3)}–${times(230)} sparkles`,
      `⏩ ${times(2)} speedups (1 h – 24 h)`,
      `📦 ${times(2)} boxes of treats`,
      `🎂 ${times(1)} Birthday Cake${plural}, maybe Party Cakes`,
    ];
  }
  if (chest === "royalChest") {
    return [
      `💎 ${times(6)}–${times(540)} sparkles`,
      `⏩ ${times(3)} speedups (8 h – 24 h)`,
      `📦 ${times(3)} big boxes of treats`,
      `🎂 ${times(2)} Birthday + ${times(1)} Party Cake${plural}, maybe Mega Cakes and Lucky Rattles`,
    ];
  }
  if (chest === "heroGems") {
    const starts = ["⚪", "🟢 or", "🔵 or"];
    // The starts are matched to the rolls by position, so a new row in the table needs a start
    // here. The "s" makes the item's name plural.
    return GOLDEN_COIN_ROLLS.map(([, roll], i) => `${starts[i]} ${coins(roll, power)}s`);
  }
  const { contents } = CHESTS[chest];
  // Without a day, or for a chest that is not a swap, this is falsy and the chest's own lines are
  // returned.
  const pays = dayKey && swapPays(chest, dayKey);
  if (!pays) return contents;
  // Borrows from the swap chest whose listed price is that treat, since its first line names the
  // other two. On a day when `swapGold` costs ore, it shows "candy and snack boxes".
  const boxesOfDay = Object.values(CHESTS).find((row) => row.pays === pays)?.contents ?? contents;
  // Replaces just the first line, because the number of surprises belongs to the chest and not to
  // the day.
  return [boxesOfDay[0], ...contents.slice(1)];
}

/** The odds of every roll of a chest at its n-th opening of the day, from 0. */
export function chestOdds(chest: ChestKey, n = 0): string[] {
  const power = chestPower(chest, n);
  const times = (count: number) => amount(count * power);
  switch (chest) {
    case "toyBox":
      return [
        `💎 Sparkles: ${sparkleOdds(TOY_SPARKLES)}`,
        `⏩ Speedup: ${itemOdds(TOY_SPEEDUPS)}`,
        `📦 Treat box: ${treatOdds(0.85)}`,
      ];
    case "birthdayBox":
      return [
        `💎 Sparkles: ${sparkleOdds(BIRTHDAY_SPARKLES, power)}`,
        `⏩ Each of ${times(2)} speedups: ${itemOdds(BIRTHDAY_SPEEDUPS)}`,
        `📦 Each of ${times(2)} treat boxes: ${treatOdds(0.4)}`,
        `🎂 ${times(1)} Birthday Cakes always, and for each a 25% chance of a Party Cake`,
      ];
    case "royalChest":
      return [
        `💎 Sparkles: ${sparkleOdds(ROYAL_SPARKLES, power)}`,
        `⏩ Each of ${times(3)} speedups: ${itemOdds(ROYAL_SPEEDUPS)}`,
        `📦 Each of ${times(3)} treat boxes: medium 30%, big 70%; ${treatOdds(1)}`,
        `🎂 ${times(2)} Birthday + ${times(1)} Party Cakes always; ${times(1)} tries at a Mega Cake 10% and at a Lucky Rattle 35%`,
      ];
    case "heroCoins":
      return [`🪙 Coins: ${oddsText(HERO_COIN_ROLLS, (roll) => coins(roll, 1))}`];
    case "heroGems":
      return [`🔵 Coins: ${oddsText(GOLDEN_COIN_ROLLS, (roll) => coins(roll, power))}`];
    // The swap chests end up here. The 1.2–1.8 repeats the factor in `rollSwap`.
    default:
      return [
        "📦 Boxes of the other two treats worth 1.2–1.8 times what you pay, every time",
        `❓ Each surprise: ${itemOdds(SWAP_SURPRISES)}`,
      ];
  }
}

const SIZE_AMOUNTS: Record<KeyChestSize, string> = {
  small: "a few",
  medium: "a pile of",
  big: "heaps of",
};

export function keyChestContents(theme: KeyChestTheme, size: KeyChestSize): string[] {
  const tokens = range(KEY_CHEST_SEASON_TOKENS[size]);
  return [
    `🎟️ ${tokens} season event tokens (while a season runs)`,
    ...KEY_CHEST_THEME_INFO[theme].holds.map((held) =>
      held.replace(" ", ` ${SIZE_AMOUNTS[size]} `),
    ),
  ];
}

/** The odds of a key chest's rolls, without its treat boxes and season tokens. */
export function keyChestOdds(theme: KeyChestTheme, size: KeyChestSize): string[] {
  // Rounds to whole rolls, unlike the counts in `chestOdds`, which may show decimals.
  const times = (count: number) => amount(Math.round(count * KEY_CHEST_MULT[size]));
  const speedups = (family: SpeedFamily) => itemOdds(keySpeedOdds(family, size));
  // There is no default case, so under strict type checks a theme without a case of its own does
  // not compile.
  switch (theme) {
    case "troops":
      return [
        `⏩ Each of ${times(2)} training speedups: ${speedups("Train")}`,
        `🩹 Each of ${times(2)} healing speedups: ${speedups("Heal")}`,
      ];
    case "research":
      return [`⏩ Each of ${times(3)} research speedups: ${speedups("Research")}`];
    case "buildings":
      return [`⏩ Each of ${times(3)} building speedups: ${speedups("Build")}`];
    case "monsters":
      return [
        `🍼 Each of ${times(2)} milk bottles: ${itemOdds(KEY_MILK_ROLLS)}`,
        `🎂 Each of ${times(2)} hero cakes: ${itemOdds(KEY_CAKE_ROLLS)}`,
      ];
  }
}

/** Lines by chest and opening ("toyBox:0") or theme and size ("troops:big"), with ":odds" for odds. */
export type ChestTexts = Record<string, string[]>;

/**
 * Shared by every caller in the process; an empty map means that all lines are built.
 */
let overrides: ChestTexts = {};

/** The server's own lines, in place of all earlier ones. */
export function setChestTexts(texts?: ChestTexts | null): void {
  // Replaces the map instead of merging into it, so keys missing from the new texts fall back to
  // built lines. Null or no argument clears it.
  overrides = texts ?? {};
}

export function shownChestContents(chest: ChestKey, n: number, dayKey?: string): string[] {
  // Only a missing key falls back: an empty list is not nullish and is shown as it is.
  return overrides[`${chest}:${n}`] ?? chestContents(chest, n, dayKey);
}

/** The third opening's odds stand for all later ones. */
export function shownChestOdds(chest: ChestKey, n: number): string[] {
  // Openings count from 0, so opening 7 reads the key ending in ":2:odds". The fallback still gets
  // the real n and builds that opening's own odds.
  return overrides[`${chest}:${Math.min(n, 2)}:odds`] ?? chestOdds(chest, n);
}

export function shownKeyChestContents(theme: KeyChestTheme, size: KeyChestSize): string[] {
  return overrides[`${theme}:${size}`] ?? keyChestContents(theme, size);
}

export function shownKeyChestOdds(theme: KeyChestTheme, size: KeyChestSize): string[] {
  return overrides[`${theme}:${size}:odds`] ?? keyChestOdds(theme, size);
}

/** Every built text, in the shape that `setChestTexts` takes. */
export function allChestTexts(): ChestTexts {
  const texts: ChestTexts = {};
  for (const chest of CHEST_KEYS) {
    // Stops at the chest's daily limit, and at three openings, the last one that `shownChestOdds`
    // looks up.
    for (let n = 0; n < Math.min(chestLimit(chest), 3); n++) {
      // Calls the builders and not the `shown…` functions, so overrides in place do not leak into
      // the result. No day is passed, so a swap chest gets its own lines.
      texts[`${chest}:${n}`] = chestContents(chest, n);
      texts[`${chest}:${n}:odds`] = chestOdds(chest, n);
    }
  }
  for (const theme of KEY_CHEST_THEMES) {
    for (const size of KEY_CHEST_SIZES) {
      texts[`${theme}:${size}`] = keyChestContents(theme, size);
      texts[`${theme}:${size}:odds`] = keyChestOdds(theme, size);
    }
  }
  return texts;
}
