/*
 * Renders the game's bottom bar with hand-made route state and drives it through the game,
 * settings and travel stores. Those stores are put back to a known start before each test; a test
 * then changes a store, presses a tile or draws another tab, and reads badges, texts and store
 * values. `goToTab` is mocked, so the way to the Chat is checked by its call, while `travel` is
 * real and is checked by what it leaves in its store.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Dimensions, StyleSheet, Text } from "react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { useSettings } from "@/client/phone/deviceSettings";
import type { PlayerState } from "@/client/records/player";
import type { ChatMessage } from "@/client/records/talk";
import { barHeight } from "@/ui/hud/tabBarHeight";
import { WindowScale } from "@/ui/scale";
import { renderOnScreen } from "@/ui/testing";
import { goToTab } from "@/ui/ways/goTo";
import { useSceneShown, useTravel } from "@/ui/ways/travel";
import { GameTabBar } from "./TabBar";

jest.mock("@/ui/ways/goTo");
// With the shop fixed at 0, the menu's total comes from the player alone: 3 quest rewards show as
// 3.
jest.mock("@/shop/shopBadges", () => ({ useShopBadge: () => 0 }));

const TABS = ["index", "map", "army", "reports", "chat"];

/**
 * Stands in for the navigator. `tab` must be one of TABS, or the index is -1 and the bar finds no
 * route. The extra text makes visible what `useSceneShown` says of the Chat.
 */
function Bar({ tab }: { tab: string }) {
  const state = { index: TABS.indexOf(tab), routes: TABS.map((name) => ({ name, key: name })) };
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  const chatting = useSceneShown("chat");
  return (
    <>
      <GameTabBar {...({ state, insets } as ComponentProps<typeof GameTabBar>)} />
      {chatting && <Text>chatting</Text>}
    </>
  );
}

const line = (id: number, playerId: number): ChatMessage => ({
  id,
  playerId,
  username: `Baby${playerId}`,
  avatar: "knight",
  clanTag: "NAP",
  text: `line ${id}`,
  createdAt: 0,
});

const loadChat = jest.fn(async () => {});
/**
 * Builds a new player at each call, so fields given to an earlier call are gone. No heroes and no
 * items keep the heroes' count at 0. `act` is needed because a mounted bar listens to the store.
 */
const play = (me: Partial<PlayerState> = {}) =>
  act(() => useGame.setState({ me: examplePlayer({ heroes: [], items: {}, ...me }) }));

// The stores live outside the drawn tree and would carry one test's values into the next.
beforeEach(() => {
  loadChat.mockClear();
  useGame.setState({ menuOpen: false, chat: [line(1, 1)], clanChat: [], loadChat });
  useSettings.setState({ chatRoom: "realm" });
  useTravel.setState({ to: null });
  play();
});

/**
 * Takes the raw child out of the badge's inner element, so 3 stays a number and "!" a string;
 * without a badge it gives undefined. It leans on the exact nesting inside the badge.
 */
const badge = (tile: string) =>
  within(screen.getByTestId(tile)).queryByTestId("badge")?.props.children.props.children;

test("the menu's count hides while the menu is open", () => {
  renderOnScreen(<Bar tab="index" />);
  expect(badge("menu")).toBeUndefined();
  play({ questRewards: 3 });
  expect(badge("menu")).toBe(3);
  fireEvent.press(screen.getByTestId("menu"));
  expect(useGame.getState().menuOpen).toBe(true);
  expect(badge("menu")).toBeUndefined();
});

test("an attack calls back from the Map only", () => {
  play({ incoming: [{ id: 1 }] as PlayerState["incoming"] });
  renderOnScreen(<Bar tab="index" />);
  expect(badge("travel")).toBeUndefined();
  // The attack is the same in both draws; only the tab changes, so the mark must depend on it.
  screen.rerender(<Bar tab="map" />);
  expect(badge("travel")).toBe("!");
});

test.each([
  ["index", "map"],
  ["reports", "map"],
  ["map", "city"],
])("from %s the travel tile leads to %s and closes the menu", (tab, to) => {
  // The menu starts open, or the last check would pass without the tile doing anything.
  useGame.setState({ menuOpen: true });
  renderOnScreen(<Bar tab={tab} />);
  fireEvent.press(screen.getByTestId("travel"));
  expect(useTravel.getState().to).toBe(to);
  expect(useGame.getState().menuOpen).toBe(false);
});

test("the Chat has no bar, but counts as shown", () => {
  renderOnScreen(<Bar tab="index" />);
  fireEvent.press(screen.getByTestId("chat"));
  expect(goToTab).toHaveBeenCalledWith("/chat");
  screen.rerender(<Bar tab="chat" />);
  expect(screen.queryByTestId("menu")).toBeNull();
  expect(screen.getByText("chatting")).toBeTruthy();
});

describe("the chat preview", () => {
  const lines = () => within(screen.getByTestId("chat")).queryAllByText(/line/);

  test("shows the last two lines, without those of blocked players", () => {
    useGame.setState({ chat: [line(1, 1), line(2, 2), line(3, 3), line(4, 9)] });
    play({ blocked: [9] });
    renderOnScreen(<Bar tab="index" />);
    expect(lines()).toHaveLength(2);
    expect(lines()[1]).toHaveTextContent("[NAP] Baby3: line 3");
    expect(loadChat).not.toHaveBeenCalled();
  });

  test("follows the clan's room while there is a clan", () => {
    useSettings.setState({ chatRoom: "clan" });
    useGame.setState({ chat: [] });
    renderOnScreen(<Bar tab="index" />);
    expect(screen.getByText("Say hello to everyone…")).toBeTruthy();
    play({ clan: { id: 3, tag: "NAP" } as PlayerState["clan"] });
    expect(screen.getByText("Say hello to your clan…")).toBeTruthy();
    // The setting says "clan" from the start, yet the first load is for the realm, as there is no
    // clan; the second comes once the player has one.
    expect(loadChat.mock.calls).toEqual([[false], [true]]);

    act(() => useGame.setState({ clanChat: [line(1, 4)] }));
    expect(lines()[0]).toHaveTextContent("Baby4: line 1");
  });
});

test("the game menu ends where the bar begins", () => {
  // An inset of 24 adds only 16 to the height, so it is not simply put on top.
  expect([0, 24].map(barHeight)).toEqual([74, 90]);
});

test("the tiles follow the window's width while they stand", () => {
  renderOnScreen(
    <WindowScale>
      <Bar tab="index" />
    </WindowScale>,
  );
  const width = () => StyleSheet.flatten(screen.getByTestId("travel").props.style).width;
  expect(width()).toBe(60);
  const window = { width: 300, height: 700, scale: 2, fontScale: 1 };
  // The bar stays mounted here, so the new width, 51 or 0.85 of 60, has to come from a listener to
  // the window.
  act(() => Dimensions.set({ window, screen: window }));
  expect(width()).toBe(51);
});
