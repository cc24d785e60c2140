/*
 * Maps an offer's id to the picture set that its showcase is painted with: two colours, a main
 * figure, companions and small icons floating around. Bundles and clan packs share the one table,
 * and an id without an entry gets a general picture of gems. A new offer therefore shows up
 * without any change here.
 */
import type { Sprite } from "@/ui/pictures/pictures";
import { buildingSprite, HERO_SPRITES, TROOP_SPRITES } from "@/ui/pictures/sprites";
import { ICONS, type IconName } from "@/ui/text/icons";

export type OfferArt = {
  /** Top and bottom. */
  colors: readonly [string, string];
  /**
   * May be left out; the band then shows only its sky, rays and whatever else is given.
   */
  figure?: Sprite;
  /** Beside the figure. */
  friends?: Sprite[];
  /** Around it. */
  floaters?: IconName[];
};

/**
 * Lets an icon stand where a figure is expected, treated as a square: its width equals its height.
 */
const icon = (name: IconName): Sprite => ({ source: ICONS[name], aspect: 1 });

/**
 * Narrowed to the three buildings used below, so a mistyped name fails at compile time.
 */
const house = (type: "keep" | "university" | "clanHall") => buildingSprite(type, 1);

/**
 * Keys must match the ids of the offers exactly, since a mismatch raises no error and just falls
 * back to ANY. Floaters fill the showcase's spots in order, so a name given several times is drawn
 * several times, and five is the most that are shown.
 */
const ARTS: Record<string, OfferArt> = {
  starter_pack: {
    colors: ["#8a6be0", "#3b2a7a"],
    figure: HERO_SPRITES.wayfarer,
    floaters: ["gems", "brew", "cake", "gems"],
  },
  builder_bundle: {
    colors: ["#f3b04a", "#a8551c"],
    figure: house("keep"),
    floaters: ["build", "ore", "timers", "pickaxe"],
  },
  safety_bundle: {
    colors: ["#5ab4ea", "#1d4f8a"],
    figure: TROOP_SPRITES.defender,
    floaters: ["shield", "crib", "shield"],
  },
  troop_pack: {
    colors: ["#ef7a3c", "#8a2f10"],
    figure: TROOP_SPRITES.soldier,
    friends: [TROOP_SPRITES.hunter, TROOP_SPRITES.recruit],
    floaters: ["food", "sword", "timers"],
  },
  research_pack: {
    colors: ["#a873ea", "#4b2a85"],
    figure: house("university"),
    floaters: ["research", "ore", "book", "gradcap"],
  },
  snack_crate: {
    colors: ["#f2be4a", "#b06a10"],
    figure: icon("crates"),
    floaters: ["food", "food", "food", "gems", "food"],
  },
  block_crate: {
    colors: ["#6fcf97", "#23764a"],
    figure: icon("crates"),
    floaters: ["ore", "ore", "ore", "gems", "ore"],
  },
  candy_crate: {
    colors: ["#f48cc0", "#a3366f"],
    figure: icon("crates"),
    floaters: ["gold", "gold", "gold", "gems", "gold"],
  },
  clan_milk_party: {
    colors: ["#6fcfe0", "#23708a"],
    figure: house("clanHall"),
    floaters: ["brew", "brew", "brew", "gems"],
  },
  clan_treat_party: {
    colors: ["#f3b04a", "#8a4a10"],
    figure: house("clanHall"),
    floaters: ["food", "ore", "gold", "gems"],
  },
  milk_party: {
    colors: ["#6fe0a0", "#23874f"],
    figure: house("clanHall"),
    floaters: ["brew", "brew", "brew"],
  },
  grand_milk_party: {
    colors: ["#3fbf7a", "#1a5a3d"],
    figure: house("clanHall"),
    friends: [TROOP_SPRITES.recruit],
    floaters: ["brew", "brew", "brew", "brew", "brew"],
  },
};

/**
 * Has the same colours as the starter pack, but gems alone for its figure and floaters.
 */
const ANY: OfferArt = {
  colors: ["#8a6be0", "#3b2a7a"],
  figure: icon("gems"),
  floaters: ["gems", "gems", "gems"],
};

/**
 * Asks for the table's own keys only. A plain lookup with an id such as "toString" would find what
 * objects inherit and hand back a function in place of an art.
 */
export const offerArt = (id: string) => (Object.hasOwn(ARTS, id) ? ARTS[id] : ANY);
