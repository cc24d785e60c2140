/*
 * Draws a season's title in capitals on a banner in the season's own colours.
 */
import { StyleSheet, View } from "react-native";
import type { SeasonDef } from "@/rules";
import { T } from "@/ui/text/Text";
import { shade } from "../cardLook";

export function SeasonRibbon({ season: { title, theme } }: { season: SeasonDef }) {
  // The rim is worked out from the banner's colour, so a theme needs no separate colour for it.
  const paint = { backgroundColor: theme.banner, borderColor: shade(theme.banner, -0.3) };
  return (
    <View style={[s.ribbon, paint]}>
      <T display center size={24} style={{ color: theme.bannerText }}>
        {title.toUpperCase()}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  ribbon: {
    paddingVertical: 6,
    paddingHorizontal: 18,
    borderRadius: 14,
    borderWidth: 3,
    borderBottomWidth: 6,
  },
});
