import { openPlace } from "@/ui/places";
import { HudIcon, HudTile } from "@/ui/hud/HudTile";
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
