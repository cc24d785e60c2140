/*
 * Wraps the platform's text input in the game's look, with an optional label above it. `onChange`
 * receives the bare text and `onSubmit` takes the place of `onSubmitEditing`. Focus on appearance
 * is handled here instead of by the input, because it has to wait for the `OnScreen` context.
 */
import { useContext, useEffect, useRef } from "react";
import { StyleSheet, TextInput, View, type TextInputProps } from "react-native";
import { T } from "../text/Text";
import { colors, fonts, radius } from "../theme";
import { OnScreen } from "../windows/GameWindow";

type Props = Omit<TextInputProps, "onChange" | "onSubmitEditing"> & {
  onChange: (text: string) => void;
  onSubmit?: () => void;
  /** Stands above the field. */
  label?: string;
  /** Hides what is typed. */
  secret?: boolean;
  email?: boolean;
};

/** Where players type: one line, or several with `multiline`. The keyboard's options pass through. */
export function Field({
  onChange,
  onSubmit,
  label,
  secret,
  email,
  multiline,
  autoFocus,
  style,
  ...rest
}: Props) {
  // Held only so that the delayed focus below can reach the input.
  const input = useRef<TextInput>(null);
  const onScreen = useContext(OnScreen);

  useEffect(() => {
    // `autoFocus` is taken out of the props and not handed to the input, so this effect alone
    // brings the focus. It runs again whenever `onScreen` turns true, which focuses the field
    // anew.
    if (!autoFocus || !onScreen) return;
    // sooner, Android sets the cursor but brings no keyboard
    const timer = setTimeout(() => input.current?.focus(), 100);
    // Leaving the screen or unmounting within the 100 ms cancels the focus.
    return () => clearTimeout(timer);
  }, [autoFocus, onScreen]);

  // `rest` is spread last, so a caller's `keyboardType` or `aria-label` beats the one derived
  // here.
  const field = (
    <TextInput
      ref={input}
      autoCapitalize={multiline ? "sentences" : "none"}
      autoCorrect={false}
      autoComplete={email ? "email" : secret ? "password" : "off"}
      keyboardType={email ? "email-address" : "default"}
      secureTextEntry={secret}
      multiline={multiline}
      placeholderTextColor="#8a93a6"
      allowFontScaling={false}
      aria-label={label ?? rest.placeholder}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      style={[s.field, multiline && s.tall, style]}
      {...rest}
    />
  );
  // Gaining or losing the label changes the tree around the input, so React mounts a new one.
  if (!label) return field;
  return (
    <View style={s.labelled}>
      <T bold size={14}>
        {label}
      </T>
      {field}
    </View>
  );
}

const s = StyleSheet.create({
  labelled: { gap: 4 },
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
  tall: { minHeight: 80, maxHeight: 140, textAlignVertical: "top" },
});
