/*
 * Draws the form for signing in with a name or e-mail and a password, and hands the attempt to the
 * call it was given. The text lives with the parent: each keystroke goes up through `onType` and
 * comes back as `typed`. Both the button and the password field's submit go through the same
 * `submit`, and the call supplies the busy state and the error shown above the button.
 */
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { Button } from "@/ui/controls/buttons";
import { Field } from "@/ui/controls/Field";
import { Pressy } from "@/ui/motion/anim";
import { Panel } from "@/ui/panels";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import type { Call } from "./useCall";

type Typed = { name: string; password: string };

type Props = {
  signIn: Call;
  typed: Typed;
  /**
   * Takes just the changed field, so the parent has to merge it into the other one.
   */
  onType: (change: Partial<Typed>) => void;
  onBack: () => void;
};

export function LoginForm({ signIn, typed: { name, password }, onType, onBack }: Props) {
  const { login } = useGame.getState();
  const { busy, error, run } = signIn;
  // Spaces around the name are dropped, while those in a password count: " Lina " and " secret "
  // are sent as "Lina" and " secret ".
  const submit = () => run(() => login(name.trim(), password));
  return (
    <Panel style={s.panel}>
      <T display center size={20}>
        Welcome back, little one!
      </T>
      <Field
        placeholder="Player name or email"
        placeholderTextColor={colors.inkSoft}
        autoComplete="username"
        value={name}
        onChange={(text) => onType({ name: text })}
      />
      <Field
        secret
        placeholder="Password"
        placeholderTextColor={colors.inkSoft}
        value={password}
        onChange={(text) => onType({ password: text })}
        onSubmit={submit}
      />
      {error && (
        <T bold center style={s.error}>
          {error}
        </T>
      )}
      <Button
        title="Let's play!"
        icon="🍼"
        variant="primary"
        disabled={!name || !password}
        busy={busy}
        onPress={submit}
      />
      <Pressy accessibilityRole="button" hitSlop={10} style={s.back} onPress={onBack}>
        <T bold dim>
          ‹ Back
        </T>
      </Pressy>
    </Panel>
  );
}

const s = StyleSheet.create({
  panel: { gap: space.md },
  error: { color: colors.redDark },
  back: { alignSelf: "center" },
});
