import { StyleSheet } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";

type Props = { x: number; y: number; size?: number; arrow?: boolean; hitSlop?: number };

/** The tile of a Playhouse; a tap leads to it. */
export function TileLink({ x, y, size = 13, arrow, hitSlop = 6 }: Props) {
  return (
    <Pressy role="link" hitSlop={hitSlop} style={s.words} onPress={() => showOnMap(x, y)}>
      <T bold size={size} style={{ color: colors.gold }}>
        {`🌍 X: ${x} Y: ${y}${arrow ? " ›" : ""}`}
      </T>
    </Pressy>
  );
}

// what lies beside the words is not the link's
const s = StyleSheet.create({ words: { alignSelf: "flex-start" } });
