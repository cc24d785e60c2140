/*
 * Checks that a window inside a resting tab vanishes when another tab comes to the front, and
 * returns with its own.
 */
import { act, screen } from "@testing-library/react-native";
import { renderOnScreen } from "@/ui/testing";
import { T } from "@/ui/text/Text";
import { setActiveTab } from "@/ui/ways/travel";
import { GameWindow } from "@/ui/windows/GameWindow";
import { RestingTab } from "./RestingTab";

test("a window shows only while its tab is in front", () => {
  // Set before the first render, so that the window starts out visible; later switches run in act
  // to let React redraw before the checks.
  setActiveTab("map");
  renderOnScreen(
    <RestingTab name="map">
      <GameWindow onClose={() => {}}>
        <T>MILK</T>
      </GameWindow>
    </RestingTab>,
  );
  expect(screen.getByText("MILK")).toBeTruthy();
  act(() => setActiveTab("index"));
  expect(screen.queryByText("MILK")).toBeNull();
  act(() => setActiveTab("map"));
  expect(screen.getByText("MILK")).toBeTruthy();
});
