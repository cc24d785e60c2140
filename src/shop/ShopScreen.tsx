import { router, useLocalSearchParams } from "expo-router";
import { useEffect } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { track } from "@/client/phone/analytics";
import { CoachScrollView } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { Icon } from "@/ui/text/Glyph";
import { space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { HeroShelf } from "./heroes/HeroShelf";
import { ClanShelf, LimitedShelf, ResourcesShelf } from "./shelves";
import { markShopSeen, useShopBadges } from "./shopBadges";
import { Awning } from "./store/Awning";
import { storeStyles } from "./store/storeStyles";
import { StoreTabs } from "./store/StoreTabs";
import { StoreTopBar } from "./store/StoreTopBar";
import { useFreshCounters } from "./useGameDay";

const SHOP_TABS = [
  { key: "hero", title: "Heroes", icon: "crown", Shelf: HeroShelf },
  { key: "limited", title: "Limited", icon: "reward", Shelf: LimitedShelf },
  { key: "resources", title: "Treats", icon: "food", Shelf: ResourcesShelf },
  { key: "clan", title: "Clan", icon: "brew", Shelf: ClanShelf },
] as const;

type Tab = (typeof SHOP_TABS)[number]["key"];

export function ShopScreen() {
  const asked = useLocalSearchParams<{ tab?: string }>().tab;
  // the route keeps the tab, so that whatever leads here also turns a shop that is open already
  const tab: Tab = SHOP_TABS.find(({ key }) => key === asked)?.key ?? "limited";
  const playing = useGame(({ me }) => !!me);
  const { bottom } = useSafeAreaInsets();
  const { tabs: badges, ids, today } = useShopBadges();
  const offers = ids[tab].join(",");
  useFreshCounters();
  useEffect(() => track("shop_opened", { tab }), [tab]);
  useEffect(() => markShopSeen(offers ? offers.split(",") : [], today), [offers, today]);
  if (!playing) return null;

  const { Shelf } = SHOP_TABS.find(({ key }) => key === tab)!;
  return (
    <View style={storeStyles.screen}>
      <StoreTopBar />
      <Awning />
      <StoreTabs
        tabs={SHOP_TABS.map(({ key, title, icon }) => ({
          key,
          title,
          icon: <Icon name={icon} size={24} />,
          badge: badges[key],
        }))}
        value={tab}
        onChange={(key) => router.setParams({ tab: key })}
      />
      <CoachScrollView
        key={tab}
        contentContainerStyle={[storeStyles.content, { paddingBottom: bottom + space.lg }]}
      >
        <Shelf />
        <Button
          variant="info"
          icon="🎒"
          title="Everything else is in your bag"
          onPress={() => openPlace("items")}
        />
      </CoachScrollView>
    </View>
  );
}
