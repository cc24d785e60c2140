/*
 * A small button with a green plus or a red minus for changing an amount. It knows nothing of the
 * amount: the caller decides how far a press goes and where it ends. The label gives the button a
 * name in words, which the mark alone would not.
 */
import { StyleSheet } from "react-native";
import { Chunky } from "@/ui/controls/buttons";
import { Mark } from "@/ui/text/Glyph";
import { colors } from "@/ui/theme";

type Props = { step: "more" | "fewer"; onPress: () => void };

export function StepButton({ step, onPress }: Props) {
  const more = step === "more";
  return (
    <Chunky
      small
      variant="white"
      label={more ? "More" : "Fewer"}
      style={s.button}
      faceStyle={s.face}
      onPress={onPress}
    >
      <Mark mark={more ? "plus" : "minus"} size={20} color={more ? colors.green : colors.red} />
    </Chunky>
  );
}

const s = StyleSheet.create({ button: { width: 42 }, face: { paddingHorizontal: 0 } });
