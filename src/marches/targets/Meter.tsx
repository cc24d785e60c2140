import { StyleSheet, View } from "react-native";
import { ProgressBar } from "@/ui/meters";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";

type Props = { label: string; value: string; fraction: number; color: string };

/** How awake a monster is, or how much is left of a patch. */
export const Meter = ({ label, value, fraction, color }: Props) => (
  <View style={s.meter}>
    <T display size={15}>
      {label}
    </T>
    <View style={s.bar}>
      <ProgressBar striped height={24} progress={fraction} color={color} text={value} />
    </View>
  </View>
);

const s = StyleSheet.create({
  meter: { flexDirection: "row", alignItems: "center", gap: space.sm },
  bar: { flex: 1 },
});
