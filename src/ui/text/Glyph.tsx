/*
 * Turns a symbol's text into something drawn at a size matched to its kind. Glyph tries the marks
 * first, then the icons, and hands the rest to SeasonGlyph, which tries the season's icons, the
 * sprites and at last plain text. The first match wins, so a symbol known to an earlier table does
 * not reach a later one.
 */
import { Text, type ImageStyle, type StyleProp } from "react-native";
import { useTables } from "@/client/live";
import { API_URL } from "@/client/server/api";
import { CRIB_VAMPIRE, seasonArt } from "@/rules";
import { Drawn, type Drawing } from "../pictures/Drawn";
import { Picture } from "../pictures/Picture";
import { monsterSprite, QUEST_ART, TREASURE_SPRITES } from "../pictures/sprites";
import { colors } from "../theme";
import { ICONS, iconFor, textEmoji, type IconName } from "./icons";

/** Strokes on a 24 × 24 grid. */
const MARKS = {
  back: "M14 4L4 12L14 20M5 12H20",
  close: "M6 6L18 18M18 6L6 18",
  plus: "M12 5V19M5 12H19",
  minus: "M5 12H19",
  check: "M5 13L10 18L19 7",
  up: "M12 20V5M5 11L12 4L19 11",
};

export type MarkName = keyof typeof MARKS;

/**
 * An emoji with and without its variation selector are different strings, so each form needs its
 * own entry to match.
 */
const markOfKey = new Map<string, MarkName>([
  ...(Object.keys(MARKS) as MarkName[]).map((mark) => [mark, mark] as const),
  ["⬅️", "back"],
  ["↩️", "back"],
  ["✖️", "close"],
  ["✖", "close"],
  ["❌", "close"],
  ["➕", "plus"],
  ["➖", "minus"],
  ["✔️", "check"],
  ["✅", "check"],
  ["⬆️", "up"],
  ["⬆", "up"],
]);

/** Emoji that show a bigger picture of the game rather than a symbol. */
const spriteOfEmoji = new Map([
  ["💪", QUEST_ART.power],
  ["🐲", QUEST_ART.trail],
  ["🧸", TREASURE_SPRITES.toys],
  ["🌟", TREASURE_SPRITES.cakes],
  ["🍬", TREASURE_SPRITES.candies],
  ["⛄", monsterSprite("snowmen")],
  ["🧛", monsterSprite(CRIB_VAMPIRE)],
]);

export function Icon({
  name,
  size = 24,
  style,
}: {
  name: IconName;
  size?: number;
  /**
   * Applied after the size, so a width or height given here wins.
   */
  style?: StyleProp<ImageStyle>;
}) {
  return (
    <Picture
      source={ICONS[name]}
      resizeMode="contain"
      style={[{ width: size, height: size }, style]}
    />
  );
}

/**
 * The same path is stroked twice, and the order matters: the wide outline lies below, and the
 * narrower colour on top leaves an edge of (7 − 3.6) / 2 = 1.7 grid units on each side.
 */
export const markDrawing = (mark: MarkName, color: string): Drawing => ({
  width: 24,
  height: 24,
  shapes: [
    { d: MARKS[mark], stroke: colors.outline, strokeWidth: 7 },
    { d: MARKS[mark], stroke: color, strokeWidth: 3.6 },
  ],
});

type MarkProps = { mark: MarkName; size?: number; color?: string };

export const Mark = ({ mark, size = 24, color = colors.white }: MarkProps) => (
  <Drawn drawing={markDrawing(mark, color)} width={size} />
);

/** Draws whatever symbol the game's content names: a mark, an icon, a season's picture or an emoji. */
export function Glyph({ icon, size }: { icon: string; size: number }) {
  const mark = markOfKey.get(icon);
  if (mark) return <Mark mark={mark} size={0.9 * size} />;
  const name = iconFor(icon);
  if (name) return <Icon name={name} size={1.15 * size} />;
  // A component of its own because it calls a hook, which must not come after the early returns
  // above.
  return <SeasonGlyph icon={icon} size={size} />;
}

function SeasonGlyph({ icon, size }: { icon: string; size: number }) {
  // Called for the render it causes when the tables change, since seasonArt() is a plain read that
  // React does not follow.
  useTables();
  const { icons } = seasonArt();
  const side = 1.1 * size;
  // Own keys only, so a name inherited from Object.prototype, such as "constructor", does not
  // count as an icon.
  if (Object.hasOwn(icons, icon)) {
    const source = { uri: `${API_URL}/season-art/${icons[icon]}` };
    return <Picture source={source} resizeMode="contain" style={{ width: side, height: side }} />;
  }
  const sprite = spriteOfEmoji.get(icon);
  if (sprite) {
    // Only a sprite narrower than it is tall shrinks the box: aspect 0.625 at size 20 gives 13.75
    // × 22, while 1.5 keeps 22 × 22 and is fitted inside by contain.
    const width = side * Math.min(1, sprite.aspect);
    return <Picture source={sprite.source} resizeMode="contain" style={{ width, height: side }} />;
  }
  return (
    <Text allowFontScaling={false} style={{ fontSize: 0.85 * size }}>
      {textEmoji(icon)}
    </Text>
  );
}
