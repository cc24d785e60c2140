/*
 * A themed single-line text input whose defaults suit typed credentials, with the change and
 * submit callbacks mapped to the names React Native expects.
 */
import { StyleSheet, TextInput, type TextInputProps } from "react-native";
import { colors, fonts, radius } from "@/ui/theme";

/**
 * The two names are left out of the native props because here they carry plain text and no
 * argument instead of native events.
 */
type Props = Omit<TextInputProps, "onChange" | "onSubmitEditing"> & {
  onChange: (text: string) => void;
  onSubmit?: () => void;
  /** Hides what is typed. */
  secret?: boolean;
  /**
   * Wins over `secret` when the autofill hint is chosen.
   */
  email?: boolean;
};

/** One line to type in. */
export function Field({ onChange, onSubmit, secret, email, ...rest }: Props) {
  // `rest` is spread last, so a caller's `autoComplete` or `style` replaces the default entirely.
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={email ? "email" : secret ? "password" : "off"}
      keyboardType={email ? "email-address" : "default"}
      secureTextEntry={secret}
      placeholderTextColor="#8a93a6"
      allowFontScaling={false}
      aria-label={rest.placeholder}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      style={s.field}
      {...rest}
    />
  );
}

const s = StyleSheet.create({
  field: {
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 2.5,
    borderColor: colors.outline,
    borderRadius: radius.md,
    backgroundColor: colors.white,
    color: colors.ink,
    fontFamily: fonts.body,
    fontSize: 17,
  },
});
