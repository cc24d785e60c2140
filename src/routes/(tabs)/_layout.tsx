import { Tabs } from "expo-router";
import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TrainModal } from "@/buildings/training/TrainModal";
import { useGame } from "@/client/game";
import { GameMenu } from "@/shell/bars/GameMenu";
import { ResourceBar } from "@/shell/bars/ResourceBar";
import { GameTabBar } from "@/shell/bars/TabBar";
import { RestingTab } from "@/shell/RestingTab";
import { SceneCurtain } from "@/shell/SceneCurtain";
import { ReportsModal } from "@/social/reports/ReportsModal";
import { CoachScreen } from "@/ui/coach";
import { barHeight } from "@/ui/hud/tabBarHeight";
import { colors } from "@/ui/theme";
import { TAB_HISTORY } from "@/ui/ways/tabHistory";
import { useTravel } from "@/ui/ways/travel";

type TabsProps = ComponentProps<typeof Tabs>;

// made once: with new ones at each draw, a travel would draw every tab anew
const tabBar: TabsProps["tabBar"] = (bar) => <GameTabBar {...bar} />;
const screenLayout: TabsProps["screenLayout"] = ({ route, children }) => (
  <RestingTab name={route.name}>{children}</RestingTab>
);
const screenOptions: TabsProps["screenOptions"] = ({ route }) => ({
  // nobody would see it behind the curtain
  animation: useTravel.getState().to ? "none" : "fade",
  sceneStyle: { backgroundColor: colors.woodDark },
  header: () => (
    <RestingTab name={route.name}>
      <ResourceBar />
    </RestingTab>
  ),
});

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
  const training = useGame((game) => game.trainOpen);
  const reportsOpen = useGame((game) => game.reportsOpen);
  const { closeTrain, setReportsOpen } = useGame.getState();
  return (
    <>
      {menuOpen && <GameMenu bottom={barHeight(bottom)} />}
      {training && (
        <TrainModal initial={training === true ? undefined : training} onClose={closeTrain} />
      )}
      {reportsOpen && <ReportsModal onClose={() => setReportsOpen(false)} />}
    </>
  );
}
