/*
 * Shows the shop one shelf at a time, as the route's `tab` says. Pressing a tab only changes the
 * route, and the next draw follows it. The offers of each tab give its badge, and those of the
 * open tab are marked as seen for the day.
 */
import { router, useLocalSearchParams } from "expo-router";
import { type ComponentType, useEffect } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { track } from "@/client/phone/analytics";
import { CoachScrollView } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { HeroShelf } from "./heroes/HeroShelf";
import { ClanShelf, LimitedShelf, ResourcesShelf } from "./shelves";
import { markShopSeen, useShopOffers } from "./shopBadges";
import type { ShopTab } from "./shopOffers";
import { Awning } from "./store/Awning";
import { storeStyles } from "./store/storeStyles";
import { StoreTabs } from "./store/StoreTabs";
import { StoreTopBar } from "./store/StoreTopBar";
import { useFreshCounters } from "./useGameDay";

/**
 * The order here is the order of the tabs on screen, since KEYS is read from it. The Record type
 * makes a forgotten tab a type error.
 */
const TABS: Record<ShopTab, { title: string; icon: IconName; Shelf: ComponentType }> = {
  hero: { title: "Heroes", icon: "crown", Shelf: HeroShelf },
  limited: { title: "Limited", icon: "reward", Shelf: LimitedShelf },
  resources: { title: "Treats", icon: "food", Shelf: ResourcesShelf },
  clan: { title: "Clan", icon: "brew", Shelf: ClanShelf },
};
const KEYS = Object.keys(TABS) as ShopTab[];

export function ShopScreen() {
  // May be missing or any text from a link; what is not a key of TABS falls back to "limited".
  const asked = useLocalSearchParams<{ tab?: string }>().tab;
  // the route keeps the tab, so that whatever leads here also turns a shop that is open already
  const tab = KEYS.find((key) => key === asked) ?? "limited";
  const playing = useGame(({ me }) => !!me);
  const { bottom } = useSafeAreaInsets();
  const { offers, today, countNew } = useShopOffers();
  // Joined into one text so that the effect below compares contents and not arrays, and runs only
  // when the offers really change. The names must hold no comma, as they are split at it again.
  const shown = offers[tab].join(",");
  useFreshCounters();
  // Runs at each turn to another tab as well, not just at the first opening.
  useEffect(() => track("shop_opened", { tab }), [tab]);
  // An empty shelf needs its own case, because splitting an empty text gives a list with one empty
  // name, not an empty list.
  useEffect(() => markShopSeen(shown ? shown.split(",") : [], today), [shown, today]);
  // Stands after all hooks, so their order is the same with and without a player.
  if (!playing) return null;

  const { Shelf } = TABS[tab];
  // The scroll view has the tab as its key, so each tab gets a new one and starts at the top
  // instead of where the last was left.
  return (
    <View style={storeStyles.screen}>
      <StoreTopBar />
      <Awning />
      <StoreTabs
        tabs={KEYS.map((key) => ({
          key,
          title: TABS[key].title,
          icon: <Icon name={TABS[key].icon} size={24} />,
          badge: countNew(offers[key]),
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
