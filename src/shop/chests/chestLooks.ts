/*
 * Holds the colours, icon and badge of each chest and picks the look to show. ChestCard takes all
 * of it, ChestDialog just the icon and badge.
 */
import type { ChestKey, LootableResource } from "@/rules";
import type { IconName } from "@/ui/text/icons";
import type { CardPaint } from "../store/ShelfCard";

type ChestLook = CardPaint & { icon: IconName; badge?: IconName };

/**
 * Typed as a full Record, so a new chest key does not compile until it has a look here.
 */
const CHEST_LOOKS: Record<ChestKey, ChestLook> = {
  toyBox: { face: "#5d8fc9", edge: "#3c6aa0", icon: "reward" },
  birthdayBox: { face: "#d0559a", edge: "#a3366f", icon: "reward", badge: "gems" },
  royalChest: { face: "#e8a81e", edge: "#b97d0c", icon: "reward", badge: "crown" },
  swapGold: { face: "#9b5fe0", edge: "#6c3aae", icon: "crates", badge: "gold" },
  swapFood: { face: "#e0662a", edge: "#b04814", icon: "crates", badge: "food" },
  swapOre: { face: "#3fbf7a", edge: "#23874f", icon: "crates", badge: "ore" },
  heroCoins: { face: "#7b5cd6", edge: "#4b3a8c", icon: "reward", badge: "helmet" },
  heroGems: { face: "#e8a81e", edge: "#b97d0c", icon: "reward", badge: "coinRare" },
};

/** A swap looks like what it costs today. */
const SWAP_LOOKS: Record<LootableResource, ChestLook> = {
  gold: CHEST_LOOKS.swapGold,
  food: CHEST_LOOKS.swapFood,
  ore: CHEST_LOOKS.swapOre,
};

/**
 * What a swap takes today wins over its own key: `swapOre` on a day when it takes food looks like
 * `swapFood`. Chests without `pays` use their own entry.
 */
export const chestLook = (chest: ChestKey, pays?: LootableResource) =>
  pays ? SWAP_LOOKS[pays] : CHEST_LOOKS[chest];
