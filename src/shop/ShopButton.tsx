/*
 * Draws the tile that opens the shop at its limited offers, with the shop's own count as badge.
 */
import { HudIcon, HudTile } from "@/ui/hud/HudTile";
import { openPlace } from "@/ui/ways/places";
import { useShopBadge } from "./shopBadges";

export function ShopButton() {
  return (
    <HudTile
      label="Shop"
      testID="shop"
      badge={useShopBadge()}
      onPress={() => openPlace("shop", { tab: "limited" })}
    >
      <HudIcon name="shop" />
    </HudTile>
  );
}
