/*
 * Lays out the game's tabs with their shared resource bar and tab bar, and puts the menu, training
 * and reports windows over them. Each screen is wrapped by its route name in a resting layer and
 * in a Mishap that may have its own way out. The windows open and close through flags in the game
 * store, so any part of the game can call them up without knowing this layout.
 */
import { Tabs } from "expo-router";
import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TrainModal } from "@/buildings/training/TrainModal";
import { useGame } from "@/client/game";
import { SceneReport } from "@/scene/SceneReport";
import { GameMenu } from "@/shell/bars/GameMenu";
import { ResourceBar } from "@/shell/bars/ResourceBar";
import { GameTabBar } from "@/shell/bars/TabBar";
import { RestingTab } from "@/shell/RestingTab";
import { SceneCurtain } from "@/shell/SceneCurtain";
import { ReportsModal } from "@/social/reports/ReportsModal";
import { CoachScreen } from "@/ui/coach";
import { barHeight } from "@/ui/hud/tabBarHeight";
import { colors } from "@/ui/theme";
import { goToTab } from "@/ui/ways/goTo";
import { TAB_HISTORY } from "@/ui/ways/tabHistory";
import { useTravel } from "@/ui/ways/travel";
import { Mishap } from "@/ui/windows/Mishap";

type TabsProps = ComponentProps<typeof Tabs>;

/** Loader and curtain wait for a scene, but for no broken one. The other tabs have no bars that lead out of them. */
const BROKEN: Record<string, Pick<ComponentProps<typeof Mishap>, "leave" | "instead">> = {
  index: { instead: <SceneReport scene="city" /> },
  map: { instead: <SceneReport scene="map" /> },
  chat: { leave: () => goToTab("/") },
};

// made once: with new ones at each draw, a travel would draw every tab anew
const tabBar: TabsProps["tabBar"] = (bar) => <GameTabBar {...bar} />;
/**
 * Routes without an entry in the table above spread undefined, which adds no props.
 */
const screenLayout: TabsProps["screenLayout"] = ({ route, children }) => (
  <RestingTab name={route.name}>
    <Mishap {...BROKEN[route.name]}>{children}</Mishap>
  </RestingTab>
);
/**
 * Reads the travel state at the moment the options are made, without subscribing to it.
 */
const screenOptions: TabsProps["screenOptions"] = ({ route }) => ({
  // nobody would see it behind the curtain
  animation: useTravel.getState().to ? "none" : "fade",
  sceneStyle: { backgroundColor: colors.woodDark },
  // The bar has a Mishap of its own, apart from the one around the screen. The chat tab turns this
  // header off.
  header: () => (
    <RestingTab name={route.name}>
      <Mishap silent>
        <ResourceBar />
      </Mishap>
    </RestingTab>
  ),
});

/**
 * Later siblings are drawn over earlier ones, so the windows come after the tabs and the curtain
 * after both.
 */
export default function TabsLayout() {
  return (
    <CoachScreen value="tabs">
      <Tabs
        backBehavior={TAB_HISTORY}
        tabBar={tabBar}
        screenLayout={screenLayout}
        screenOptions={screenOptions}
      >
        <Tabs.Screen name="index" options={{ title: "City" }} />
        <Tabs.Screen name="map" options={{ title: "Map" }} />
        <Tabs.Screen name="army" options={{ title: "Babies" }} />
        <Tabs.Screen name="reports" options={{ title: "Reports" }} />
        <Tabs.Screen name="chat" options={{ title: "Chat", headerShown: false }} />
      </Tabs>
      <TabOverlays />
      <SceneCurtain />
    </CoachScreen>
  );
}

/** What the game store asks to be shown over the tabs. */
function TabOverlays() {
  const { bottom } = useSafeAreaInsets();
  const menuOpen = useGame((game) => game.menuOpen);
  // Either true, for the window without a preset choice, or the value it should start with. That
  // is why true is turned into undefined below.
  const training = useGame((game) => game.trainOpen);
  const reportsOpen = useGame((game) => game.reportsOpen);
  // Taken from the store without subscribing, as these are actions to call and not values to show.
  const { closeTrain, setMenuOpen, setReportsOpen } = useGame.getState();
  // Shared by the window and the Mishap around it, so that leaving either way clears the flag and
  // removes both.
  const closeReports = () => setReportsOpen(false);
  return (
    <>
      {menuOpen && (
        <Mishap leave={() => setMenuOpen(false)}>
          <GameMenu bottom={barHeight(bottom)} />
        </Mishap>
      )}
      {training && (
        <Mishap leave={closeTrain}>
          <TrainModal initial={training === true ? undefined : training} onClose={closeTrain} />
        </Mishap>
      )}
      {reportsOpen && (
        <Mishap leave={closeReports}>
          <ReportsModal onClose={closeReports} />
        </Mishap>
      )}
    </>
  );
}
