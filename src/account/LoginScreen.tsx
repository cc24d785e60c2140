/*
 * Lays out the login page: a night sky behind a scrolling column with logo, picture, one of two
 * panels, legal links and credit. `formOpen` chooses between the ways to sign in and the e-mail
 * form. Both panels get the same `signIn` call, so they share its busy state and error, and the
 * typed text is kept here too. The picture is sized in two passes: layout first gives it the
 * height left over, then `room` turns that into a width.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { KeyboardRoom } from "@/ui/windows/KeyboardRoom";
import { openLegal } from "./legal";
import { LoginForm } from "./LoginForm";
import { Logo } from "./Logo";
import { NightSky } from "./night/NightSky";
import { Playhouse, SHAPE } from "./night/Playhouse";
import { useCall } from "./useCall";
import { WaysIn } from "./WaysIn";

/** The way into the game. The screen goes by itself once the player is signed in. */
export function LoginScreen() {
  const [formOpen, setFormOpen] = useState(false);
  // Kept outside the form, which unmounts on going back, so that the text is still there when it
  // opens again.
  const [typed, setTyped] = useState({ name: "", password: "" });
  const signIn = useCall();
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // The picture's widest size, smaller with the form open to leave height for the fields. On a 390
  // by 844 window it is min(358, 420, 388) = 358 with the form closed and min(358, 420, 236) = 236
  // with it open.
  const widest = Math.min(width - 32, 420, height * (formOpen ? 0.28 : 0.46));
  /** The height that words and buttons leave for the picture. */
  const [room, setRoom] = useState(0);

  // The error belongs to the shared call, so it is cleared on each switch; otherwise a refused
  // login would show again under the other panel.
  const showForm = (open: boolean) => {
    setFormOpen(open);
    signIn.setError(null);
  };

  // `SHAPE` serves as height per width: it turns `widest` into the height limit and the measured
  // `room` back into a width. Until the first layout `room` is 0, and so is the picture's width.
  return (
    <View style={s.fill}>
      <NightSky />
      <KeyboardRoom>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          // in a split screen the page is longer than what is seen of it
          persistentScrollbar
          contentContainerStyle={[
            s.content,
            { paddingTop: insets.top + 24, paddingBottom: insets.bottom + 16 },
          ]}
        >
          <View style={s.column}>
            <Logo />
            <View
              style={[s.vignette, { maxHeight: SHAPE * widest }]}
              onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
            >
              <View style={s.picture}>
                <Playhouse width={Math.min(widest, room / SHAPE)} />
              </View>
            </View>
            {formOpen ? (
              <LoginForm
                signIn={signIn}
                typed={typed}
                onType={(change) => setTyped((before) => ({ ...before, ...change }))}
                onBack={() => showForm(false)}
              />
            ) : (
              <WaysIn signIn={signIn} onForm={() => showForm(true)} />
            )}
            <LegalLine />
            <T light center size={11} style={s.credit}>
              A Belvoka game
            </T>
          </View>
        </ScrollView>
      </KeyboardRoom>
    </View>
  );
}

/**
 * The pieces are separate items of a wrapping row, so the line can break between them on a narrow
 * phone. The last link and its full stop share an inner row, which keeps the stop from wrapping
 * alone.
 */
function LegalLine() {
  return (
    <View style={s.legal}>
      <T light size={12}>
        By playing you agree to our
      </T>
      <LegalLink title="Terms of Use" page="terms" />
      <T light size={12}>
        and
      </T>
      <View style={s.lastWords}>
        <LegalLink title="Privacy Policy" page="privacy" />
        <T light size={12}>
          .
        </T>
      </View>
    </View>
  );
}

/**
 * The small text gets 10 extra points of touch area on each side through `hitSlop`.
 */
function LegalLink({ title, page }: { title: string; page: "terms" | "privacy" }) {
  return (
    <Pressy accessibilityRole="link" hitSlop={10} onPress={() => openLegal(page)}>
      <T bold light size={12} style={s.link}>
        {title}
      </T>
    </Pressy>
  );
}

/**
 * `picture` is positioned absolutely so that its size cannot stretch `vignette`, whose measured
 * height decides that very size. `vignette` grows into free space but keeps at least 80.
 */
const s = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", alignItems: "center", paddingHorizontal: 24 },
  column: { flexGrow: 1, justifyContent: "center", width: "100%", maxWidth: 460 },
  vignette: { flexGrow: 1, minHeight: 80, marginTop: space.sm, marginBottom: space.md },
  picture: { ...StyleSheet.absoluteFill, alignItems: "center" },
  legal: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    columnGap: 3,
    marginTop: space.lg,
  },
  lastWords: { flexDirection: "row" },
  link: { textDecorationLine: "underline" },
  credit: { marginTop: space.md, opacity: 0.9 },
});
