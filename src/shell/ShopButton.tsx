import { Icon } from "@/ui/Glyph";
import { openScreen } from "@/ui/goTo";
import { scaled } from "@/ui/theme";
import { HudTile } from "./HudTile";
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
      <Icon name="shop" size={scaled(38)} />
    </HudTile>
  );
}
