/*
 * Draws the head of a fight card: the result over a painted sky, the two fighters, and a strip
 * with their names, powers and the tile. The battle flag picks between two looks. A battle has a
 * power bar between the portraits, marks above them and a VS between the names; anything else has
 * a dotted trail, and its marks are invisible. All data comes ready in the card, and a tap on the
 * coordinates is handed to the caller through onShowTile.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { formatNumber } from "@/ui/text/format";
import { Glyph, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { SIDE_COLORS, type FightCard, type Fighter } from "./cardModel";
import { Portrait } from "./pictures";
import { powerShare } from "./sides";

type Props = { card: FightCard; onShowTile: () => void };

/** Who met whom, and how it ended. */
export function Stage({ card, onShowTile }: Props) {
  // The lengths of the two names decide the room below. "Bo" against "Maximilian" is 2 to 10, so
  // the left side may not shrink, up to half the strip, and the right one gives way. With equal
  // lengths both may shrink.
  const { battle, result, good, left, right, x, y } = card;
  return (
    <View>
      <LinearGradient colors={SKY} style={s.sky}>
        <Clouds />
        <T display light center size={30} style={{ color: good ? "#ffd23a" : "#ff8a7a" }}>
          {result}
        </T>
        <View style={s.fighters}>
          <FighterPortrait fighter={left} battle={battle} />
          {battle ? (
            <PowerBar percent={powerShare(left.power, right.power, left.won)} />
          ) : (
            <Trail />
          )}
          <FighterPortrait fighter={right} battle={battle} />
        </View>
      </LinearGradient>
      <View style={s.names}>
        <View style={[s.side, left.name.length < right.name.length && s.whole]}>
          <Power fighter={left} color="#ffd23a" />
          <FighterName fighter={left} />
        </View>
        {battle && (
          <T display light size={18}>
            VS
          </T>
        )}
        <View style={[s.side, s.rightSide, right.name.length < left.name.length && s.whole]}>
          <Power fighter={right} color={colors.white} />
          <FighterName fighter={right} />
          <T bold size={13} style={s.tile} testID="report:tile" onPress={onShowTile}>
            {`X: ${x} Y: ${y} ›`}
          </T>
        </View>
      </View>
    </View>
  );
}

/**
 * As a constant this is a tuple of three colours, not a string[] of unknown length.
 */
const SKY = ["#8fd8ff", "#4aa3e0", "#2f6fae"] as const;

/**
 * Written in relative commands and without a starting point, so the same outline can be drawn
 * wherever an M command puts it.
 */
const CLOUD = "a15 15 0 0 1 3-29a24 24 0 0 1 44-8a18 18 0 0 1 25 17a12 12 0 0 1-3 20z";

/**
 * Lies behind the result and the fighters because it comes first in the sky. "slice" scales the
 * 340 by 170 drawing until it covers the area and crops the rest: at 340 by 200 it grows to 400 by
 * 200 and loses 30 on each side.
 */
function Clouds() {
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 340 170" preserveAspectRatio="xMidYMid slice">
        <Path d={`M14 62${CLOUD}M250 48${CLOUD}`} fill="#ffffff" opacity={0.28} />
      </Svg>
    </View>
  );
}

/**
 * The mark above the portrait follows the fighter's own won flag. Outside a battle the bubble
 * turns transparent rather than being left out, so the portraits keep their height.
 */
function FighterPortrait({ fighter, battle }: { fighter: Fighter; battle: boolean }) {
  const { won, portrait } = fighter;
  return (
    <View style={s.fighter}>
      <View style={[s.bubble, !battle && s.unseen]}>
        <Mark mark={won ? "check" : "close"} size={18} color={won ? "#2fa84f" : "#d8343a"} />
        <View style={s.bubbleTip} />
      </View>
      <View style={s.ring}>
        <Portrait picture={portrait} />
      </View>
    </View>
  );
}

/**
 * Tests for undefined and not for a falsy value, so a power of 0 is still shown as a number.
 */
function Power({ fighter: { power }, color }: { fighter: Fighter; color: string }) {
  if (power === undefined) return null;
  return (
    <T display light size={19} style={{ color }}>
      {formatNumber(power)}
    </T>
  );
}

/** The tag stays whole where a long name is cut. */
function FighterName({ fighter: { name, tag, mine } }: { fighter: Fighter }) {
  // Name and tag share one colour, which depends on whether the fighter is the reader's side and
  // not on who won.
  const style = { color: mine ? SIDE_COLORS.own : SIDE_COLORS.foe };
  // Beside a tag the type is smaller, to leave the name more room.
  const size = tag ? 12 : 14;
  return (
    <View style={s.name}>
      <T display light size={size} numberOfLines={1} style={[s.cut, style]}>
        {name.toUpperCase()}
      </T>
      {tag && (
        <T display light size={size} numberOfLines={1} style={[s.tag, style]}>
          {tag}
        </T>
      )}
    </View>
  );
}

/**
 * Percent is the left fighter's part. At 70 the blue covers 70% from the left, the red ground
 * shows through on the other 30%, and the swords stand where they meet. The swords lie outside the
 * bar because it clips its content, which would cut off an icon taller than itself.
 */
function PowerBar({ percent }: { percent: number }) {
  return (
    <View style={s.between}>
      <View style={s.bar}>
        <View style={[s.mine, { width: `${percent}%` }]} />
      </View>
      <View style={[s.swords, { left: `${percent}%` }]}>
        <Glyph icon="⚔️" size={26} />
      </View>
    </View>
  );
}

/**
 * Takes the place of the power bar where nobody fought, pointing from the left portrait to the
 * right one.
 */
function Trail() {
  return (
    <View style={[s.between, s.trail]}>
      {[0, 1, 2, 3, 4].map((dot) => (
        <View key={dot} style={s.dot} />
      ))}
      <T display light size={20}>
        ➜
      </T>
    </View>
  );
}

/**
 * The portraits stand on a common lower line, and the bar or trail between them takes all the
 * width they leave. The swords' negative margin is about half the icon's width, which centres them
 * on the meeting point rather than starting there.
 */
const s = StyleSheet.create({
  sky: { gap: 2, paddingTop: space.sm, paddingBottom: space.md, paddingHorizontal: space.md },
  fighters: { flexDirection: "row", alignItems: "flex-end", gap: space.sm },
  fighter: { alignItems: "center", gap: 5 },
  bubble: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  bubbleTip: {
    position: "absolute",
    bottom: -4,
    alignSelf: "center",
    width: 9,
    height: 9,
    backgroundColor: colors.white,
    transform: [{ rotate: "45deg" }],
  },
  // keeps its room, so that all cards are alike
  unseen: { opacity: 0 },
  ring: { padding: 2, borderRadius: 42, borderWidth: 4, borderColor: "#ffd23a" },
  between: { flex: 1, height: 84, justifyContent: "center" },
  bar: {
    height: 18,
    borderRadius: 9,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#e04848",
    overflow: "hidden",
  },
  mine: { height: "100%", backgroundColor: "#3f8ff0" },
  swords: { position: "absolute", marginLeft: -15 },
  trail: { flexDirection: "row", alignItems: "center", gap: 5 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.white },
  names: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingVertical: space.sm,
    // clear of the arrows at the card's sides
    paddingHorizontal: 20,
    backgroundColor: "#1d2b47",
  },
  // the longer name takes what the shorter one leaves
  side: { flexGrow: 1, flexShrink: 1 },
  whole: { flexShrink: 0, maxWidth: "50%" },
  name: { flexDirection: "row", gap: 4, maxWidth: "100%" },
  cut: { flexShrink: 1 },
  tag: { flexShrink: 0 },
  rightSide: { alignItems: "flex-end" },
  tile: { color: colors.white, textDecorationLine: "underline" },
});
