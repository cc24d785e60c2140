/*
 * Draws the choices for entering the game: play as a guest, continue with Apple or Google where
 * available, or open the e-mail form. Guest play and both providers run through the shared
 * `signIn` call, which supplies the busy state and the error. Apple fetches its token inside that
 * call, while Google fetches it before the call begins. The e-mail choice signs nobody in and just
 * tells the parent.
 */
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from "expo-apple-authentication";
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useGame } from "@/client/game";
import { appleAvailable, appleIdentityToken } from "@/client/phone/signInProviders";
import { Button } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { GoogleLogo } from "./GoogleLogo";
import { GoogleSignIn } from "./GoogleSignIn";
import { GOOGLE_FONT, googleAvailable } from "./googleToken";
import { Pulse } from "./night/Pulse";
import type { Call } from "./useCall";

/** The choices of the login screen: play at once, or sign in. */
export function WaysIn({ signIn, onForm }: { signIn: Call; onForm: () => void }) {
  // The actions are read without subscribing, so changes in the store do not render this again.
  const { playAsGuest, loginWithProvider } = useGame.getState();
  const { busy, error, setError, run } = signIn;
  // False until the phone has answered, so Apple's button appears a moment later rather than
  // vanishing where it is not supported.
  const [apple, setApple] = useState(false);
  useEffect(() => {
    appleAvailable().then(setApple);
  }, []);

  // Both steps are inside `run`, so the game is already busy while Apple's own dialog is open.
  const withApple = () =>
    run(async () => {
      const token = await appleIdentityToken();
      // No token means there is nothing to sign in with, and the call ends without reaching the
      // server.
      if (token) await loginWithProvider("apple", token);
    });

  // For Google, `run` starts in `onToken`, so the other buttons stay usable while the player
  // chooses an account. A failure before that has no call to report it and goes to `setError`,
  // which puts it in the same place as the call's own errors.
  return (
    <View style={s.ways}>
      <Pulse>
        <Button title="PLAY NOW!" icon="🍼" busy={busy} onPress={() => run(playAsGuest)} />
      </Pulse>
      {error && (
        <T bold light center>
          {error}
        </T>
      )}
      <View style={s.divider}>
        <View style={s.line} />
        <T display light size={14}>
          or sign in
        </T>
        <View style={s.line} />
      </View>
      {apple && (
        <AppleAuthenticationButton
          buttonType={AppleAuthenticationButtonType.CONTINUE}
          buttonStyle={AppleAuthenticationButtonStyle.BLACK}
          cornerRadius={radius.md}
          style={s.apple}
          onPress={withApple}
        />
      )}
      {googleAvailable() && (
        <GoogleSignIn
          onToken={(token) => run(() => loginWithProvider("google", token))}
          onError={setError}
        >
          {(start) => (
            <Pressy
              accessibilityRole="button"
              disabled={busy}
              style={[s.way, s.google]}
              onPress={start}
            >
              <GoogleLogo size={22} />
              <Text allowFontScaling={false} style={s.googleTitle}>
                Continue with Google
              </Text>
            </Pressy>
          )}
        </GoogleSignIn>
      )}
      <Pressy accessibilityRole="button" style={[s.way, s.email]} onPress={onForm}>
        <Glyph icon="✉️" size={24} />
        <T display size={17}>
          Sign in with email
        </T>
      </Pressy>
    </View>
  );
}

/**
 * Apple's button is a native view that takes its look from its own props, so its height and corner
 * radius repeat those of `way` to keep the choices alike.
 */
const s = StyleSheet.create({
  ways: { gap: space.md },
  divider: { flexDirection: "row", alignItems: "center", gap: 10 },
  line: { flex: 1, height: 2, backgroundColor: "rgba(255,255,255,0.55)" },
  apple: { height: 50 },
  way: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    height: 50,
    borderRadius: radius.md,
  },
  google: { borderWidth: 1.5, borderColor: "#dadce0", backgroundColor: colors.white },
  googleTitle: { fontFamily: GOOGLE_FONT, fontWeight: "600", fontSize: 17, color: "#1f1f1f" },
  email: { borderWidth: 2.5, borderColor: colors.outline, backgroundColor: "#fff6df" },
});
