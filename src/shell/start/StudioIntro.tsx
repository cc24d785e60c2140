/*
 * Shows the studio's logo in a short animation and calls `onDone` at its end or at a tap. The
 * intro starts once, when the logo has loaded or after four seconds without it. Starting sets
 * three shared values in motion and a timer for the end; the animated styles follow those values
 * without a new draw by React.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { Pressy } from "@/ui/motion/anim";
import { soft } from "@/ui/motion/motion";
import { Picture } from "@/ui/pictures/Picture";
import { T } from "@/ui/text/Text";
import { layers } from "@/ui/theme";
import { STUDIO_BG, STUDIO_LOGO } from "./studio";

const LOGO = 260;
const START_ANYWAY_MS = 4_000;
/**
 * Must match the fade in `start`: 1700 of delay and 450 of fading make 2150, so the end comes as
 * the screen has vanished.
 */
const LENGTH_MS = 2_150;

const breath = { duration: 700, easing: soft };

/** The studio presents the game, once per start; a tap skips it. */
export function StudioIntro({ onDone }: { onDone: () => void }) {
  const fade = useSharedValue(1);
  const breathe = useSharedValue(0);
  const presents = useSharedValue(0);
  // A ref, since it has to outlast redraws and causes none itself.
  const started = useRef(false);
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);

  function start() {
    // Both the logo's load and the four-second timer come here. Without this, a late logo would
    // play the intro anew and set a second end timer, with the first one's handle lost.
    if (started.current) return;
    started.current = true;
    // Up and down take 1400 ms, so the logo is at rest before the fade sets in at 1700.
    breathe.set(withSequence(withTiming(1, breath), withTiming(0, breath)));
    presents.set(withDelay(350, withTiming(1, { duration: 500 })));
    fade.set(withDelay(1_700, withTiming(0, { duration: 450 })));
    end.current = setTimeout(onDone, LENGTH_MS);
  }

  // Gives the timer the latest `start`, and with it the latest `onDone`, while the effect runs
  // only once; otherwise each redraw would begin the four seconds again.
  const startAnyway = useEffectEvent(start);
  useEffect(() => {
    const patience = setTimeout(() => startAnyway(), START_ANYWAY_MS);
    // A tap leaves the end timer running, and only unmounting stops it. The owner must therefore
    // take the intro away on `onDone`, or it is called twice.
    return () => {
      clearTimeout(patience);
      clearTimeout(end.current);
    };
  }, []);

  const screen = useAnimatedStyle(() => ({ opacity: fade.value }));
  // At its widest the logo is 1.04 times its size, 270.4 instead of 260.
  const logo = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.04 * breathe.value }] }));
  const word = useAnimatedStyle(() => ({
    opacity: presents.value,
    transform: [{ translateY: 8 * (1 - presents.value) }],
  }));

  return (
    <Animated.View style={[styles.screen, screen]}>
      <Pressy
        squish={1}
        style={styles.middle}
        onPress={onDone}
        accessibilityLabel="Skip intro"
        testID="studio-intro"
      >
        <Animated.View style={logo}>
          <Picture source={STUDIO_LOGO} style={styles.logo} onLoad={start} fadeDuration={0} />
        </Animated.View>
        <Animated.View style={[styles.presents, word]}>
          <T display size={16} style={styles.word}>
            presents
          </T>
        </Animated.View>
      </Pressy>
    </Animated.View>
  );
}

/**
 * `presents` is taken out of the layout so that the logo alone is centred. Its margin of 260 / 2 +
 * 8 = 138 from the middle puts it 8 below the logo.
 */
const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: STUDIO_BG,
    ...layers.intro,
  },
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  logo: { width: LOGO, height: LOGO },
  presents: { position: "absolute", top: "50%", marginTop: LOGO / 2 + 8 },
  word: { color: "rgba(251,233,192,0.7)", letterSpacing: 2 },
});
