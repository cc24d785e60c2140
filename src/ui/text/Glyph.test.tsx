/*
 * Renders single glyphs at size 20 and checks which kind of element each symbol becomes and how
 * large it is drawn. The last test changes the season's art under a glyph that is already mounted.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Image, StyleSheet, Text } from "react-native";
import Svg from "react-native-svg";
import { useGame } from "@/client/game";
import { seasonArt, setSeasonArt } from "@/rules";
import { monsterSprite, QUEST_ART } from "../pictures/sprites";
import { Glyph } from "./Glyph";
import { ICONS } from "./icons";

const picture = () => {
  const { source, style } = screen.UNSAFE_getByType(Image).props;
  const { width, height } = StyleSheet.flatten(style);
  return { source, width, height };
};

test.each([
  ["✖", 18],
  ["check", 18],
])("%s is a drawn mark", (icon, size) => {
  render(<Glyph icon={icon} size={20} />);
  expect(screen.UNSAFE_getByType(Svg).props.width).toBe(size);
});

// Icons measure 1.15 × 20 = 23 and sprites 1.1 × 20 = 22 high, with a narrow sprite's width cut by
// its aspect. The products are floating point, hence closeTo.
test.each([
  ["ore", ICONS.ore, 23, 23],
  ["👹", ICONS.ogre, 23, 23],
  ["🐲", QUEST_ART.trail.source, 22 * Math.min(1, QUEST_ART.trail.aspect), 22],
  ["🧛", monsterSprite("titan:cribVampire").source, 13.75, 22],
])("%s is a picture", (icon, source, width, height) => {
  render(<Glyph icon={icon} size={20} />);
  const shown = picture();
  expect(shown.source).toBe(source);
  expect([shown.width, shown.height]).toEqual([expect.closeTo(width), expect.closeTo(height)]);
});

// This arrow lacks the variation selector of the one listed as a mark, so it gets through to the
// season's icons.
test("a season's symbol takes the place of its word as soon as its art arrives", () => {
  render(<Glyph icon="⬅" size={20} />);
  expect(screen.UNSAFE_getByType(Text).props.children).toBe("⬅");

  setSeasonArt({ ...seasonArt(), icons: { "⬅": "arrow.webp" } });
  // The version is raised after the art is set, so the render it causes reads the new icons.
  act(() => useGame.setState(({ seasonsVersion }) => ({ seasonsVersion: seasonsVersion + 1 })));
  expect(picture().source.uri).toMatch(/\/season-art\/arrow\.webp$/);
});
