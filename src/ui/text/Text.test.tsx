/*
 * Checks the style T ends up with for its props, how its size follows the window, and which emoji
 * it swaps for pictures. Styles are flattened before they are compared, because T passes an array
 * of them.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Dimensions, Image, StyleSheet } from "react-native";
import { WindowScale } from "../scale";
import { colors, fonts } from "../theme";
import { ICONS } from "./icons";
import { T } from "./Text";

const style = () => StyleSheet.flatten(screen.getByText("nap").props.style);

// toMatchObject compares just the listed fields. The pairs show which style wins: display over
// bold, light over the colour of dim and faint, while the opacity of faint stays.
test.each([
  [{}, { color: colors.ink, fontFamily: fonts.body, fontSize: 15 }],
  [{ bold: true, display: true }, { fontFamily: fonts.display }],
  [
    { dim: true, light: true },
    { color: colors.white, textShadowColor: colors.outline },
  ],
  [
    { faint: true, light: true },
    { color: colors.white, opacity: 0.7 },
  ],
  [
    { light: true, size: 20, style: { color: "red" } },
    { color: "red", fontSize: 20 },
  ],
])("a text with %j", (props, expected) => {
  render(<T {...props}>nap</T>);
  expect(style()).toMatchObject(expected);
});

test("texts on screen follow the window's width, but not a size given as style", () => {
  const sizes = () =>
    screen.getAllByText("nap").map(({ props }) => StyleSheet.flatten(props.style).fontSize);
  render(
    <WindowScale>
      <T size={20}>nap</T>
      <T style={{ fontSize: 20 }}>nap</T>
    </WindowScale>,
  );
  expect(sizes()).toEqual([20, 20]);
  const window = { width: 300, height: 700, scale: 2, fontScale: 1 };
  // At 300 wide the size prop drops from 20 to 17. act lets the change render before the sizes are
  // read again.
  act(() => Dimensions.set({ window, screen: window }));
  expect(sizes()).toEqual([17, 20]);
});

const pictures = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source);

// A skin tone goes with its emoji, so nothing of it is left in the text. A symbol T has no picture
// for stays as it was, even 🧸, which Glyph shows as a sprite.
test.each([
  ["Get 5 💎", "Get 5 ", [ICONS.gems]],
  ["👷🏽 at work", " at work", [ICONS.build]],
  // joined emoji are one picture, not two
  ["❤️‍🔥", "❤️‍🔥", []],
  ["👷🏽‍♀️", "👷🏽‍♀️", []],
  ["up ↔ down 🧸", "up ↔ down 🧸", []],
])("%s keeps the text %s", (text, left, icons) => {
  render(<T>{text}</T>);
  expect(screen.getByText(left)).toBeTruthy();
  expect(pictures()).toEqual(icons);
});

// JSX hands the outer T strings, a number and a nested T rather than one string.
test("symbols are found between values and beside other texts", () => {
  const count = 3;
  render(
    <T>
      ⭐ {count} of <T bold>5 🔑</T>
    </T>,
  );
  expect(pictures()).toEqual([ICONS.quest, ICONS.key]);
  expect(screen.getByText(/3 of/)).toBeTruthy();
});
