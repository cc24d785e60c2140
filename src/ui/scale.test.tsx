/*
 * Checks that a mounted component using `useShort` renders again when the window's height changes.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { useShort } from "./scale";
import { T } from "./text/Text";

const Window = () => <T>{useShort() ? "low" : "high"}</T>;

const resize = (height: number) => {
  const window = { width: 360, height, scale: 2, fontScale: 1 };
  // `act` finishes the new render before the next query looks for its text.
  act(() => Dimensions.set({ window, screen: window }));
};

test("what is open follows the window into a split screen and back", () => {
  resize(740);
  render(<Window />);
  screen.getByText("high");
  resize(400);
  screen.getByText("low");
  resize(740);
  screen.getByText("high");
});
