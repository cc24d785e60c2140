/*
 * Draws an offer as one wide button: a painted band with figures, a ribbon with the headline, and
 * a dark strip along the bottom with up to three medals and a star-shaped price. The parts are
 * laid over each other by absolute position, so the band alone gives the card its height and the
 * order of drawing decides what covers what. The caller passes texts and art ready made; nothing
 * here knows about limits, purchases or the player. The note stands outside the button and doesn't
 * react to presses.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { Picture } from "@/ui/pictures/Picture";
import type { Sprite } from "@/ui/pictures/pictures";
import type { LootLine } from "@/ui/popups/medals";
import { formatCompact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import type { OfferArt } from "./offerArts";
import { rayPaths, STAR_PATH } from "./starBurst";

/**
 * The height is real and also the drawing's; the width belongs to the drawing only, whose rays are
 * stretched to the card's true width.
 */
const BAND = { width: 400, height: 168 };

/**
 * Filled in order, so an art's first floater takes the first spot. Sides are in percent to spread
 * with the card's width, while tops are fixed like the band's height.
 */
const FLOATER_SPOTS: (ViewStyle & { size: number })[] = [
  { left: "6%", top: 10, size: 46, transform: [{ rotate: "-14deg" }] },
  { left: "30%", top: 4, size: 38, transform: [{ rotate: "10deg" }] },
  { right: "8%", top: 14, size: 40, transform: [{ rotate: "16deg" }] },
  { left: "18%", top: 58, size: 30, transform: [{ rotate: "-6deg" }] },
  { right: "24%", top: 62, size: 28, transform: [{ rotate: "-18deg" }] },
];

type Props = {
  /** The headline on the ribbon. */
  tag: string;
  art: OfferArt;
  /**
   * Order counts: the first line gets the big medal, the next two get small ones, and any beyond
   * that become +MORE!
   */
  lines: LootLine[];
  /**
   * Left out, the star shows no price, only the line below it.
   */
  price?: string;
  /**
   * Left out, it reads "tap for details!"; an empty string removes the line.
   */
  priceSub?: string;
  /** Under the card. */
  note?: string;
  testID?: string;
  onPress: () => void;
};

/** On phones this narrow the medals make room for the price. */
const TIGHT = 400;

/** An offer as a shop window. */
export function OfferShowcase({ tag, art, lines, price, priceSub, note, testID, onPress }: Props) {
  // A window 399 wide is tight, one of 400 is not. The hook also follows rotation and resizing.
  const tight = useWindowDimensions().width < TIGHT;
  // With two gaps of 4, three medals take 48 + 34 + 34 + 8 = 124 when tight and 56 + 40 + 40 + 8 =
  // 144 otherwise.
  const [first, others] = tight ? [48, 34] : [56, 40];
  return (
    <View style={s.whole}>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel={tag}
        testID={testID}
        squish={0.97}
        style={s.card}
        onPress={onPress}
      >
        <Band art={art} />
        <RibbonTag text={tag} />
        <View style={s.strip}>
          <View style={s.medals}>
            {lines.slice(0, 3).map((line, i) => (
              <CountedMedal
                key={line.key}
                line={line}
                size={i === 0 ? first : others}
                big={i === 0}
              />
            ))}
            {lines.length > 3 && (
              <T display light size={tight ? 11 : 14}>
                +MORE!
              </T>
            )}
          </View>
          <PriceBurst price={price} sub={priceSub} />
        </View>
      </Pressy>
      {note && (
        <T display center size={14} style={s.note}>
          {note}
        </T>
      )}
    </View>
  );
}

/**
 * Later children cover earlier ones: rays, floaters, friends, then the figure in front. The first
 * friend stands at the right and any other at the left, so a third would land on the second.
 * Friends are 0.62 of the band's height, about 104, and the figure 0.95, about 160.
 */
function Band({ art: { colors: sky, figure, friends = [], floaters = [] } }: { art: OfferArt }) {
  return (
    <LinearGradient colors={sky} style={s.band}>
      <Svg
        width="100%"
        height={BAND.height}
        viewBox={`0 0 ${BAND.width} ${BAND.height}`}
        preserveAspectRatio="none"
        style={StyleSheet.absoluteFill}
      >
        <Path d={RAYS} fill="#fff" opacity={0.09} />
      </Svg>
      {floaters.slice(0, FLOATER_SPOTS.length).map((name, i) => {
        // The size goes to the icon, and the rest is style for the View. The slice above keeps the
        // index within the spots, so floaters beyond the fifth are dropped.
        const { size, ...spot } = FLOATER_SPOTS[i];
        return (
          <View key={i} style={[s.floater, spot]}>
            <Icon name={name} size={size} />
          </View>
        );
      })}
      {friends.map((friend, i) => (
        <View key={i} style={[s.friend, i === 0 ? { right: "6%" } : { left: "8%" }]}>
          <Standing sprite={friend} height={0.62 * BAND.height} />
        </View>
      ))}
      {figure && (
        <View style={s.figure}>
          <Standing sprite={figure} height={0.95 * BAND.height} />
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * Worked out once when the module loads, as it depends on constants alone. Band reads it only when
 * it renders, by which time it is set.
 */
const RAYS = rayPaths(BAND.width, BAND.height);

/**
 * The width follows from the height: at a height of 100, an aspect of 0.8 gives a width of 80, so
 * the picture keeps its shape.
 */
function Standing({ sprite: { source, aspect }, height }: { sprite: Sprite; height: number }) {
  return <Picture source={source} style={{ height, width: height * aspect }} />;
}

/** From so many letters on, a headline is written smaller: its end tells the most. */
const LONG_TAG = 34;

/**
 * A text of 33 letters is written at 15, one of 34 at 12. It stays on one line either way, and
 * what still doesn't fit is cut off. The small drawing after it is the ribbon's notched end.
 */
function RibbonTag({ text }: { text: string }) {
  return (
    <View style={s.ribbon}>
      <View style={s.ribbonFace}>
        <T display light size={text.length < LONG_TAG ? 15 : 12} numberOfLines={1}>
          {text}
        </T>
      </View>
      <Svg width={14} height={30}>
        <Path d="M0 0H14L5 15L14 30H0Z" fill="#e0336a" />
      </Svg>
    </View>
  );
}

/**
 * Only the disc takes up room in the row. The count lies over it, at the lower left of the big
 * medal and the upper right of a small one, so a long number doesn't push the next medal away.
 */
function CountedMedal({ line, size, big }: { line: LootLine; size: number; big: boolean }) {
  return (
    <View style={{ width: size }}>
      <Disc size={size} color="#6c4bc0" rim={colors.gold} rimWidth={3}>
        {line.art(0.86 * size)}
      </Disc>
      <View style={big ? s.bigCount : s.count}>
        <T display light size={big ? 17 : 14}>
          {`×${formatCompact(line.count)}`}
        </T>
      </View>
    </View>
  );
}

/**
 * The default steps in only for undefined, which is why an empty string can be used to hide the
 * line.
 */
function PriceBurst({ price, sub = "tap for details!" }: { price?: string; sub?: string }) {
  return (
    <View style={s.burst}>
      <Svg width={132} height={84} style={StyleSheet.absoluteFill}>
        <Path d={STAR_PATH} fill="#c8327f" stroke={colors.outline} strokeWidth={2.5} />
      </Svg>
      {price && (
        <T display light size={22} numberOfLines={1}>
          {price}
        </T>
      )}
      {sub !== "" && (
        <T bold light size={11}>
          {sub}
        </T>
      )}
    </View>
  );
}

/**
 * Some of these numbers hang together. The star is 132 wide and sits 6 beyond the right edge, so
 * 126 of it shows, and the medals' right margin of 124 keeps them clear of it. It also rises 6
 * above the strip of 74, while the card's hidden overflow trims what hangs over its edges.
 */
const s = StyleSheet.create({
  whole: { alignSelf: "stretch", gap: 5 },
  card: {
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#2a2140",
    overflow: "hidden",
  },
  band: { height: BAND.height, overflow: "hidden" },
  floater: { position: "absolute" },
  friend: { position: "absolute", bottom: 4 },
  figure: { position: "absolute", left: 0, right: 0, bottom: -6, alignItems: "center" },
  ribbon: { position: "absolute", top: 10, left: 0, right: 40, flexDirection: "row" },
  ribbonFace: {
    flexShrink: 1,
    height: 30,
    justifyContent: "center",
    paddingHorizontal: 10,
    backgroundColor: "#e0336a",
  },
  strip: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: 74,
    justifyContent: "center",
    backgroundColor: "rgba(14,10,24,0.72)",
  },
  medals: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingLeft: 8,
    marginRight: 124,
  },
  bigCount: { position: "absolute", left: 4, bottom: -6 },
  count: { position: "absolute", right: -8, top: -6 },
  burst: {
    position: "absolute",
    right: -6,
    bottom: -4,
    width: 132,
    height: 84,
    alignItems: "center",
    justifyContent: "center",
  },
  note: { color: "#aab4cc" },
});
