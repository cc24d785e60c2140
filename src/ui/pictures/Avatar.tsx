/*
 * Draws a player's round portrait with the ornaments that its frame calls for. `avatarFrame`
 * settles the look once, and `Avatar` hands its parts to small components that scale them to
 * `size`. Later siblings lie on top, so halo and glow come before the portrait, gem and crown
 * after it. The halo alone moves, driven by a pulse and a spin.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useTables } from "@/client/live";
import { usePulse, useSpin } from "../motion/motion";
import { Tag } from "../Tag";
import { Icon } from "../text/Glyph";
import { colors } from "../theme";
import { avatarFrame, RARITY, type AvatarFrame, type AvatarRarity } from "./avatarFrame";
import { Picture } from "./Picture";

type AvatarProps = { avatar?: string | null; size?: number; style?: StyleProp<ViewStyle> };

/** A player's face in the frame of its rarity. */
export function Avatar({ avatar, size = 46, style }: AvatarProps) {
  // a season's art can add and remove faces
  useTables();

  const frame = avatarFrame(avatar, size);
  const { halo, glow, gem, crown } = frame;
  return (
    <View style={[{ width: size, height: size }, style]}>
      {halo && <RoyalHalo size={size} />}
      {glow && <Glow rarity={glow} size={size} />}
      <Portrait frame={frame} size={size} />
      {gem && <Gem color={gem} size={size} />}
      {crown && <Crown shares={crown} size={size} />}
    </View>
  );
}

function Portrait({ frame: { look, source }, size }: { frame: AvatarFrame; size: number }) {
  // Rim and padding together make up 8.5% of the size, but at least 3 points: at 46 the rim is 1.5
  // and the padding 4 - 1.5 = 2.5. From 51 upwards the rim grows too.
  const rim = Math.max(1.5, size / 34);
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
            <Picture source={source} resizeMode="cover" style={s.picture} />
          </LinearGradient>
        </View>
      </LinearGradient>
    </View>
  );
}

/**
 * The shares are fractions of the avatar's size, in the order side, left, top: a side of 0.5 on an
 * avatar of 100 makes a crown 50 wide.
 */
function Crown({ shares, size }: { shares: [number, number, number]; size: number }) {
  const [side, left, top] = shares.map((share) => share * size);
  return <Icon name="crown" size={side} style={[s.crown, { left, top }]} />;
}

/**
 * A small square that its style turns by 45 degrees into a diamond, centred on the lower edge's
 * middle and hanging over it by 35% of its side. At size 46 the side is 8 and `left` is 19.
 */
function Gem({ color, size }: { color: string; size: number }) {
  const side = Math.round(0.17 * size);
  const place = { left: (size - side) / 2, bottom: -0.35 * side, width: side, height: side };
  const rim = { borderWidth: Math.max(1.5, size / 50), backgroundColor: color };
  return <View style={[s.gem, place, rim]} />;
}

/**
 * A shadow without offset, which spreads evenly to all sides. Within `Avatar` the same name means
 * the frame's rarity instead.
 */
const glow = (color: string, blurRadius: number) => [{ offsetX: 0, offsetY: 0, blurRadius, color }];

/** A shining disc behind the ring. Elevation would lift it above the face on Android. */
function Glow({ rarity, size }: { rarity: "legendary" | "mythic"; size: number }) {
  // The mythic blur reaches further: at size 40 it is 8, against 5 for the legendary one.
  const shine =
    rarity === "legendary"
      ? { backgroundColor: colors.gold, boxShadow: glow("rgba(255,176,32,0.9)", size / 8) }
      : { backgroundColor: RARITY.mythic.color, boxShadow: glow("#ff8a1f", size / 5) };
  return <View style={[StyleSheet.absoluteFill, { borderRadius: size / 2 }, shine]} />;
}

const SPARKS = Array.from({ length: 10 }, (_, i) => i);

/** The ruler's shine: a breathing glow in a ring of turning sparks. */
export function RoyalHalo({ size }: { size: number }) {
  // The halo sticks out by this much on every side, which the negative `inset` below brings about
  // without changing the avatar's own box. At size 100 the margin is 16 and the halo 132 wide.
  const margin = 0.16 * size;
  const side = size + 2 * margin;
  // 1400 ms is one way, so a full breath takes 2.8 seconds, between opacities of 0.45 and 0.85.
  const pulse = usePulse(true, 1400);
  const turns = useSpin(true, 9000);
  const breathing = useAnimatedStyle(() => ({
    opacity: 0.45 + 0.4 * pulse.value,
    transform: [{ scale: 1 + 0.05 * pulse.value }],
  }));
  // The whole layer turns, so the sparks keep their places within it. Whole turns look alike, so
  // the spin can start over without a visible jump.
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${360 * turns.value}deg` }],
  }));
  const spark = Math.max(3, 0.075 * size);
  // Centres lie 0.8 of a spark inside the edge, and a big spark reaches out by only half its
  // width, so the ring stays within the halo. At size 100 the orbit is 66 - 6 = 60.
  const orbit = side / 2 - 0.8 * spark;
  return (
    <View pointerEvents="none" style={[s.halo, { inset: -margin }]}>
      <Animated.View style={[s.haloGlow, { borderRadius: side / 2 }, breathing]} />
      <Animated.View style={[StyleSheet.absoluteFill, turning]}>
        {SPARKS.map((i) => {
          // Big and small sparks take turns; with an even count the pattern also closes where the
          // ring ends.
          const big = i % 2 === 0;
          const d = big ? spark : 0.6 * spark;
          // 36 degrees is a tenth of a circle: it must change along with the length of `SPARKS`,
          // or the ring gets a gap or an overlap.
          const angle = (i * 36 * Math.PI) / 180;
          // Half the disc is taken off, since `left` and `top` place its corner and the orbit its
          // centre.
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
 * Takes its colour from the same `RARITY` table as the mythic glow, so a change there shows in
 * both.
 */
export function RarityTag({ rarity, size }: { rarity: AvatarRarity; size?: number }) {
  const { label, color } = RARITY[rarity];
  return <Tag text={label.toUpperCase()} color={color} size={size} />;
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
});
