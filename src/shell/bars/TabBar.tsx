/*
 * Draws the bar under the tabs and passes the current tab on to the travel module. GameTabBar
 * boils the navigator's state down to whether the Map is shown and how much room to leave below,
 * and Bar lays out its tiles from that. The chat and travel tiles close the menu before they lead
 * away, while the menu tile flips the same `menuOpen` flag in the game store.
 */
import type { BottomTabBarProps } from "expo-router/tabs";
import { memo, useEffect, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useGame } from "@/client/game";
import { CoachSpot } from "@/ui/coach";
import { HudIcon, HudTile } from "@/ui/hud/HudTile";
import { BORDER, bottomSpace, TILE_HEIGHT } from "@/ui/hud/tabBarHeight";
import { useScaled } from "@/ui/scale";
import { space } from "@/ui/theme";
import { goToTab } from "@/ui/ways/goTo";
import { setActiveTab, travel } from "@/ui/ways/travel";
import { Mishap } from "@/ui/windows/Mishap";
import { ChatPreview } from "./ChatPreview";
import { useMenuBadges } from "./menuBadges";

/** The bar under the tabs: the game menu, the latest chat, and the way between City and Map. */
export function GameTabBar({ state, insets }: Pick<BottomTabBarProps, "state" | "insets">) {
  const tab = state.routes[state.index].name;
  // Has to stand before the early return: hooks must run in the same order at every draw, and the
  // Chat must be reported too, although it has no bar.
  useEffect(() => setActiveTab(tab), [tab]);
  if (tab === "chat") return null;
  return <Bar onMap={tab === "map"} bottom={bottomSpace(insets.bottom)} />;
}

/**
 * Reads the store at the press and not while drawing, so the handlers below can be made once.
 * Their identity never changes, which keeps a memorized child from drawing again.
 */
const leave = (go: () => void) => () => {
  useGame.getState().setMenuOpen(false);
  go();
};
const toChat = leave(() => goToTab("/chat"));
const toCity = leave(() => travel("city"));
const toMap = leave(() => travel("map"));

function Bar({ onMap, bottom }: { onMap: boolean; bottom: number }) {
  // Narrowed to a boolean, so the bar draws again when attacks begin or end, not at each change of
  // the list. Without a player it is false.
  const attacked = useGame((game) => !!game.me?.incoming.length);
  return (
    <View style={[s.bar, { paddingBottom: bottom }]}>
      <Mishap silent>
        <MenuButton />
      </Mishap>
      <Mishap silent>
        <ChatPreview onPress={toChat} />
      </Mishap>
      <SquareButton
        testID="travel"
        badge={onMap && attacked ? "!" : ""}
        onPress={onMap ? toCity : toMap}
      >
        <HudIcon name={onMap ? "castle" : "map"} />
        <CoachSpot id={onMap ? "tab:city" : "tab:map"} style={StyleSheet.absoluteFill} />
      </SquareButton>
    </View>
  );
}

// memorized, like the chat beside it: a travel has enough to draw
const MenuButton = memo(function MenuButton() {
  const open = useGame((game) => game.menuOpen);
  const { total } = useMenuBadges();
  const scaled = useScaled();
  const toggle = () => useGame.getState().setMenuOpen(!open);
  // While the menu is open its count is 0, which shows no badge, the sign is turned to point down,
  // and the coach's spot is off.
  return (
    <SquareButton testID="menu" badge={open ? 0 : total} onPress={toggle}>
      <View style={open && s.turned}>
        <Chevron size={scaled(26)} />
      </View>
      <CoachSpot id="tab:menu" when={!open} style={StyleSheet.absoluteFill} />
    </SquareButton>
  );
});

/** Drawn, since the game's fonts have no such sign. */
function Chevron({ size }: { size: number }) {
  // The round stroke of 5 softens the corners and adds 2.5 on each side, so the shape reaches from
  // 5 to 21 in height and stays within the 26 of the view box.
  return (
    <Svg width={size} height={size} viewBox="0 0 26 26">
      <Path
        d="M13 7.5 21 18.5H5Z"
        fill="#6a3fd6"
        stroke="#6a3fd6"
        strokeWidth={5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}

type SquareProps = {
  onPress: () => void;
  badge: number | string;
  testID: string;
  children: ReactNode;
};

function SquareButton(props: SquareProps) {
  return <HudTile width={60} height={TILE_HEIGHT} {...props} />;
}

const s = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingTop: space.sm,
    paddingHorizontal: space.sm,
    borderTopWidth: BORDER,
    borderTopColor: "#b8742e",
    backgroundColor: "#f0b46a",
  },
  turned: { transform: [{ rotate: "180deg" }] },
});
