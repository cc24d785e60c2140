import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

type Props = {
  icon: string;
  title: string;
  /** Of a season: light, and the page's ground may be no darker. */
  color?: string;
  children: ReactNode;
};

/** A titled group on an event's page. */
export function Section({ icon, title, color, children }: Props) {
  return (
    <View style={s.section}>
      <View style={s.head}>
        <Glyph icon={icon} size={20} />
        <T display light={!!color} size={17} style={[s.title, !!color && { color }]}>
          {title}
        </T>
      </View>
      {children}
    </View>
  );
}

const s = StyleSheet.create({
  section: { gap: 8 },
  head: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { letterSpacing: 0.5, color: colors.heading },
});
