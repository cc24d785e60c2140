/*
 * Draws a player's face as layers that follow from its avatar key. Avatar settles the key first
 * and takes rarity, look and crown from it, so a face that falls back to the default also gets the
 * default's frame. The ruler's avatar is a case of its own, with other colours, a halo and a lower
 * size limit for its crown. The value selected from the game store is not used; it is there to
 * render again when it changes.
 */
import { LinearGradient } from "expo-linear-gradient";
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { API_URL } from "@/client/api";
import { useGame } from "@/client/game";
import { AVATARS, DEFAULT_AVATAR, ownRow, RULER_AVATAR } from "@/rules";
import { Icon } from "./Glyph";
import { usePulse, useSpin } from "./motion";
import { AVATAR_SPRITES } from "./sprites";
import { T } from "./Text";
import { colors } from "./theme";

type Gradient = readonly [string, string, ...string[]];
/**
 * `ring` colours the frame and `sky` the ground behind the picture; a look without `gem` shows
 * none.
 */
type Look = { label: string; color: string; ring: Gradient; sky: Gradient; gem?: string };

export type AvatarRarity = "common" | "rare" | "epic" | "legendary" | "mythic";

/** The frames of players' faces. Heroes have six rarities and colours of their own. */
export const RARITY: Record<AvatarRarity, Look> = {
  common: {
    label: "Common",
    color: "#8e9bb0",
    ring: ["#ffffff", "#d3dbe6", "#8e9bb0"],
    sky: ["#b9e6fb", colors.sky],
  },
  rare: {
    label: "Rare",
    color: "#2f8fe0",
    ring: ["#c8f3ff", "#4fb4f2", "#1d5aa3"],
    sky: ["#c9f0ff", "#5cc0ee"],
    gem: "#3fa7ea",
  },
  epic: {
    label: "Epic",
    color: "#9b5ef0",
    ring: ["#f4dcff", "#b07cff", "#5a2aa8"],
    sky: ["#ecd8ff", "#a785e8"],
    gem: "#b07cff",
  },
  legendary: {
    label: "Legendary",
    color: "#e8890f",
    ring: ["#fff7c2", "#ffc83d", "#e8890f", "#ffd84a"],
    sky: ["#fff1c4", "#f6b84a"],
    gem: "#ff5a3c",
  },
  mythic: {
    label: "Mythic",
    color: "#c43bff",
    ring: ["#fff3b0", "#ff9a1f", "#c43bff", "#3a0d6b", "#ff9a1f", "#fff3b0"],
    sky: ["#2a0d4a", "#ff7a1a"],
    gem: "#7dff6a",
  },
};

/**
 * Keeps mythic's label and colour. It is no entry of RARITY, so avatarRarity can't answer with it
 * and Avatar picks it by key.
 */
const ROYAL: Look = {
  ...RARITY.mythic,
  ring: ["#fff3b0", "#ffd24a", "#c8424f", "#7a1430", "#ffd24a", "#fff3b0"],
  sky: ["#ffd9a8", "#c8424f"],
  gem: "#ff4d6d",
};

/** From this size on, frames have room for a gem, a glow and a crown. */
const ORNATE = 52;
/** From this size on, the ruler's crown and halo show. */
const ROYAL_ORNATE = 30;

/**
 * A missing key, a key without a row and a rarity that RARITY lacks all end as common.
 * Object.hasOwn leaves out inherited names such as `toString`, which makes the cast hold.
 */
export function avatarRarity(key?: string | null): AvatarRarity {
  const rarity = key && ownRow(AVATARS, key)?.rarity;
  return rarity && Object.hasOwn(RARITY, rarity) ? (rarity as AvatarRarity) : "common";
}

type AvatarProps = { avatar?: string | null; size?: number; style?: StyleProp<ViewStyle> };

/** A player's face in the frame of its rarity. */
export function Avatar({ avatar, size = 46, style }: AvatarProps) {
  // a season's art can add and remove faces
  useGame((game) => game.seasonsVersion);

  const known = avatar != null && drawable(avatar);
  const key = known ? avatar : DEFAULT_AVATAR;
  const rarity = avatarRarity(key);
  const ruler = key === RULER_AVATAR;
  const look = ruler ? ROYAL : RARITY[rarity];
  const ornate = size >= ORNATE;
  const crown = crownBox(size, ruler, rarity);
  // The order is the order of painting: halo and glow lie behind the portrait, gem and crown on
  // it. These four reach past the box of `size` by `size`, so a parent that clips would cut them.
  return (
    <View style={[{ width: size, height: size }, style]}>
      {ruler && size >= ROYAL_ORNATE && <RoyalHalo size={size} />}
      {ornate && !ruler && <Glow size={size} rarity={rarity} />}
      <Portrait avatar={key} size={size} look={look} />
      {ornate && look.gem && <Gem size={size} color={look.gem} />}
      {crown && <Icon name="crown" size={crown.size} style={[s.crown, crown.place]} />}
    </View>
  );
}

/**
 * A row alone is not enough: without a bundled or a season's picture, Portrait would have no
 * source.
 */
function drawable(avatar: string): boolean {
  const def = ownRow(AVATARS, avatar);
  return def !== undefined && (Object.hasOwn(AVATAR_SPRITES, avatar) || Boolean(def.image));
}

/**
 * Null means no crown. The crown is centred and rises over the upper edge: a ruler's at size 46 is
 * 23 wide with 11.5 on each side and its top at -13.8. A legendary one at 100 is 38 wide with 31
 * on each side.
 */
function crownBox(size: number, ruler: boolean, rarity: AvatarRarity) {
  if (ruler) {
    if (size < ROYAL_ORNATE) return null;
    return { size: 0.5 * size, place: { left: 0.25 * size, top: -0.3 * size } };
  }
  if (size < ORNATE || (rarity !== "legendary" && rarity !== "mythic")) return null;
  return { size: 0.38 * size, place: { left: 0.31 * size, top: -0.2 * size } };
}

function Portrait({ avatar, size, look }: { avatar: string; size: number; look: Look }) {
  const image = ownRow(AVATARS, avatar)?.image;
  // A season's picture wins over a bundled one of the same key.
  const source = image ? { uri: `${API_URL}/season-art/${image}` } : AVATAR_SPRITES[avatar];
  const rim = Math.max(1.5, size / 34);
  // Rim and padding share the frame's width. At 46 the width is 4 and the rim 1.5, its least, so
  // 2.5 is left for the padding.
  const padding = Math.max(3, Math.round(0.085 * size)) - rim;
  return (
    <View style={[s.ring, { borderWidth: rim, borderRadius: size / 2 }]}>
      <LinearGradient
        colors={look.ring}
        start={{ x: 0.15, y: 0 }}
        end={{ x: 0.85, y: 1 }}
        style={[s.fill, { padding }]}
      >
        <View style={[s.window, { borderWidth: Math.max(1, size / 45), borderRadius: size / 2 }]}>
          <LinearGradient colors={look.sky} style={s.fill}>
            <Image source={source} resizeMode="cover" style={s.picture} />
          </LinearGradient>
        </View>
      </LinearGradient>
    </View>
  );
}

function Gem({ size, color }: { size: number; color: string }) {
  // At 60 the gem is 10 wide, starts at 25 and hangs 3.5 below the edge; the style sheet turns it
  // by 45 degrees into a diamond.
  const side = Math.round(0.17 * size);
  const place = { left: (size - side) / 2, bottom: -0.35 * side, width: side, height: side };
  const rim = { borderWidth: Math.max(1.5, size / 50), backgroundColor: color };
  return <View style={[s.gem, place, rim]} />;
}

/** A shining disc behind the ring. Elevation would lift it above the face on Android. */
function Glow({ size, rarity }: { size: number; rarity: AvatarRarity }) {
  if (rarity !== "legendary" && rarity !== "mythic") return null;
  // The portrait covers the disc, so what shows is its shadow: at 80 a blur of 10 for legendary
  // and 16 for mythic.
  const [fill, shine, reach] =
    rarity === "legendary"
      ? [colors.gold, "rgba(255,176,32,0.9)", size / 8]
      : [RARITY.mythic.color, "#ff8a1f", size / 5];
  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        { borderRadius: size / 2, backgroundColor: fill, boxShadow: glow(shine, reach) },
      ]}
    />
  );
}

/**
 * Has to be set before the style sheet below, which calls it while the module loads.
 */
const glow = (color: string, radius: number) => [
  { offsetX: 0, offsetY: 0, blurRadius: radius, color },
];

/**
 * Ten sparks, 36 degrees apart, close the circle; another count needs another angle below.
 */
const SPARKS = Array.from({ length: 10 }, (_, i) => i);

/** The ruler's shine: a breathing glow in a ring of turning sparks. */
export function RoyalHalo({ size }: { size: number }) {
  const margin = 0.16 * size;
  const side = size + 2 * margin;
  const pulse = usePulse(true, 1400);
  const turns = useSpin(true, 9000);
  const breathing = useAnimatedStyle(() => ({
    opacity: 0.45 + 0.4 * pulse.value,
    transform: [{ scale: 1 + 0.05 * pulse.value }],
  }));
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${360 * turns.value}deg` }],
  }));
  const spark = Math.max(3, 0.075 * size);
  // Keeps the sparks inside the halo. At 100 the halo is 132 wide, a big spark 7.5 and the orbit
  // 60, so the spark ends 63.75 from the middle, short of 66.
  const orbit = side / 2 - 0.8 * spark;
  return (
    <View pointerEvents="none" style={[s.halo, { inset: -margin }]}>
      <Animated.View style={[s.haloGlow, { borderRadius: side / 2 }, breathing]} />
      <Animated.View style={[StyleSheet.absoluteFill, turning]}>
        {SPARKS.map((i) => {
          const big = i % 2 === 0;
          const d = big ? spark : 0.6 * spark;
          const angle = (i * 36 * Math.PI) / 180;
          // `left` and `top` place a corner, so half the spark is taken off to centre it on the
          // orbit. At 100 the first one stands at 122.25, 62.25.
          const place = {
            left: side / 2 + orbit * Math.cos(angle) - d / 2,
            top: side / 2 + orbit * Math.sin(angle) - d / 2,
          };
          const disc = { width: d, height: d, borderRadius: d / 2 };
          return <View key={i} style={[s.spark, place, disc, !big && s.smallSpark]} />;
        })}
      </Animated.View>
    </View>
  );
}

/**
 * Takes label and colour from RARITY alone, so the ruler's own look plays no part here.
 */
export function RarityTag({ rarity, size = 11 }: { rarity: AvatarRarity; size?: number }) {
  const { label, color } = RARITY[rarity];
  return (
    <View style={[s.tag, { backgroundColor: color }]}>
      <T display light size={size}>
        {label.toUpperCase()}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  fill: { flex: 1 },
  ring: { ...StyleSheet.absoluteFill, borderColor: colors.outline, overflow: "hidden" },
  window: { flex: 1, borderColor: "rgba(0,0,0,0.35)", overflow: "hidden" },
  picture: { width: "100%", height: "100%" },
  gem: {
    position: "absolute",
    borderRadius: 3,
    borderColor: colors.white,
    transform: [{ rotate: "45deg" }],
  },
  crown: { position: "absolute" },
  halo: { position: "absolute" },
  haloGlow: {
    ...StyleSheet.absoluteFill,
    backgroundColor: "rgba(255,210,74,0.35)",
    boxShadow: glow("#ff4d6d", 12),
  },
  spark: {
    position: "absolute",
    backgroundColor: "#fff3b0",
    borderWidth: 1,
    borderColor: "#b5651d",
    boxShadow: glow("#fff3b0", 3),
  },
  smallSpark: { backgroundColor: "#ffd24a" },
  tag: {
    alignSelf: "center",
    borderRadius: 8,
    paddingHorizontal: 7,
    paddingVertical: 1,
    borderWidth: 2,
    borderColor: colors.outline,
  },
});
