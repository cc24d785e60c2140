import { useGame } from "@/client/game";

const CHESTS = [
  "heroCoins",
  "toyBox",
  "birthdayBox",
  "royalChest",
  "swapGold",
  "swapFood",
  "swapOre",
];

/** The shop's chests that the player has not opened today. */
export function useShopBadges() {
  const opened = useGame((game) => game.me?.chestOpens);
  return { total: opened ? CHESTS.filter((chest) => !opened[chest]).length : 0 };
}
