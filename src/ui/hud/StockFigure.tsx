import { StyleSheet } from "react-native";
import { useTight } from "../scale";
import { T } from "../text/Text";

/** An amount in a small pill, beside the picture of its resource. */
export function StockFigure({ text }: { text: string }) {
  // "894.8k" has to fit beside the icon, also on the narrowest phones, and must not jump at "895k"
  const small = useTight() && /^\d{3}\D/.test(text);
  return (
    <T display light size={small ? 11 : 13} numberOfLines={1} style={s.figure}>
      {text}
    </T>
  );
}

const s = StyleSheet.create({ figure: { letterSpacing: 0 } });
