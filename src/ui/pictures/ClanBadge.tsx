import { StyleSheet, View } from "react-native";
import { Glyph } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";

/** A clan's shield with its tag. */
export function ClanBadge({ tag, size }: { tag: string; size: number }) {
  return (
    <View style={[s.badge, { width: size, height: size }]}>
      <Glyph icon="🛡️" size={size} />
      <View style={s.middle}>
        <T display light size={Math.round(size / (tag.length > 3 ? 4.6 : 3.8))} style={s.tag}>
          {tag}
        </T>
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  badge: { alignItems: "center", justifyContent: "center" },
  middle: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  // softer than the usual edge, which would fill such small letters
  tag: {
    textShadowColor: colors.navy,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
