/*
 * Renders the menu by itself against the real game store, while opening a place is mocked and
 * merely recorded. The menu is drawn whatever menuOpen says, so closing it is read from the store
 * and not from the screen.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { renderOnScreen } from "@/ui/testing";
import { openPlace } from "@/ui/ways/places";
import { GameMenu } from "./GameMenu";

jest.mock("@/ui/ways/places");
jest.mock("@/shop/shopBadges", () => ({ useShopBadge: () => 0 }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(openPlace).mockClear();
  useGame.setState({ menuOpen: true, toast: null });
});

/**
 * Presses one tile as a player with the given university level, and checks that the menu closes
 * whatever the tile does. Unmounting lets a test call this twice without finding two menus.
 */
function press(key: string, university = 0) {
  useGame.setState({ me: examplePlayer({ buildings: { keep: 3, university } }) });
  const { unmount } = renderOnScreen(<GameMenu bottom={74} />);
  fireEvent.press(screen.getByTestId(`menu:${key}`));
  expect(useGame.getState().menuOpen).toBe(false);
  unmount();
}

test("research needs a Research Lab", () => {
  press("research");
  // Level 0 counts as not built.
  expect(openPlace).not.toHaveBeenCalled();
  expect(useGame.getState().toast).toMatchObject({
    text: "Build a Research Lab to start learning",
    kind: "info",
  });
  press("research", 1);
  expect(openPlace).toHaveBeenCalledWith("university");
});

test("the phone's back key closes the menu, not the game", () => {
  const listen = jest.spyOn(BackHandler, "addEventListener");
  renderOnScreen(<GameMenu bottom={74} />);
  const [, back] = listen.mock.calls[0];
  expect(back()).toBe(true);
  expect(useGame.getState().menuOpen).toBe(false);
});
