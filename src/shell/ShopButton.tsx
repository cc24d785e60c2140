/*
 * Draws a tile that opens the shop at its limited tab and carries the total of the shop's badges.
 */
import { openScreen } from "@/ui/goTo";
import { HudIcon, HudTile } from "./HudTile";
import { useShopBadges } from "./shopBadges";

export const useShopBadge = () => useShopBadges().total;

export function ShopButton() {
  return (
    <HudTile
      label="Shop"
      testID="shop"
      badge={useShopBadge()}
      onPress={() => openScreen("/shop?tab=limited")}
    >
      <HudIcon name="shop" />
    </HudTile>
  );
}
