import { StyleSheet, View, type TextStyle } from "react-native";
import { Field } from "@/ui/controls/Field";
import { Pressy } from "@/ui/motion/anim";
import { Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import type { Draft } from "./useDraft";

type Props = {
  draft: Draft;
  placeholder: string;
  /** Grows with the text; the keyboard's key starts a new line instead of sending. */
  multiline?: boolean;
};

/** Where players write to others. */
export function WriteBox({ draft, placeholder, multiline }: Props) {
  const { text, setText, limit, ready, send } = draft;
  return (
    <View style={s.box}>
      <View style={s.field}>
        <Field
          value={text}
          placeholder={placeholder}
          // words that came back may be too long together; none of them is cut
          maxLength={Math.max(limit, text.length)}
          multiline={multiline}
          autoCorrect
          autoCapitalize="sentences"
          style={multiline ? s.letter : s.line}
          onChange={setText}
          {...(!multiline && { returnKeyType: "send", blurOnSubmit: false, onSubmit: send })}
        />
        {text.length > limit && (
          <T bold size={11} style={s.tooLong}>{`${text.length} / ${limit}`}</T>
        )}
      </View>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel="Send"
        disabled={!ready}
        style={[s.send, !ready && s.resting]}
        onPress={send}
      >
        <Mark mark="check" size={26} color={ready ? colors.green : "#aab2c0"} />
      </Pressy>
    </View>
  );
}

const s = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "flex-end", gap: space.sm },
  field: { flex: 1 },
  line: { fontSize: 16 },
  // browsers know how to grow a box, but not by default
  letter: { minHeight: 50, maxHeight: 120, fontSize: 16, fieldSizing: "content" } as TextStyle,
  tooLong: { position: "absolute", right: 10, bottom: 3, color: colors.missing },
  send: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.white,
    ...shadows.small,
  },
  resting: { opacity: 0.6 },
});
