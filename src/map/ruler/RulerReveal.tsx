/*
 * Plays a full-window ceremony for a new ruler: night sky and falling paper, then the portrait, a
 * burst of stars, the title and at last the card with the decree. Each part runs its own animation
 * from the moment it mounts, and only their delays keep them in order, so a change to one must be
 * weighed against the others. Closing the window and pressing the button both call onDone; the
 * parent then has to take the ceremony away.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from "react-native-reanimated";
import { haptic } from "@/client/phone/haptics";
import type { CribRuler } from "@/client/records/crib";
import { CribRays } from "@/quests/crib/CribLights";
import { balance, RULER_AVATAR } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { soft, spring, usePulse, useRun, useSpin } from "@/ui/motion/motion";
import { Avatar } from "@/ui/pictures/Avatar";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { Fitted } from "@/ui/windows/Fitted";
import { GameWindow } from "@/ui/windows/GameWindow";
import { BurstStar, Confetti } from "./pieces";

const GOLD = "#ffd76a";
const out = Easing.out(Easing.cubic);
/**
 * Runs past its end value and comes back, unlike the cubic curve above, so what uses it must bear
 * values over 1.
 */
const outBack = Easing.out(Easing.back(1.6));
/**
 * Ten angles in radians, 36 degrees apart; the full turn is left out since it would repeat 0. They
 * also serve as keys, so they must differ.
 */
const STARS = Array.from({ length: 10 }, (_, i) => (i / 10) * 2 * Math.PI);
const PAPERS = Array.from({ length: 28 }, (_, i) => i);

type Props = { ruler: CribRuler; onDone: () => void };

/** Announces who won the Royal Crib, and the rule that they have made for the whole realm. */
export function RulerReveal({ ruler, onDone }: Props) {
  return (
    <GameWindow celebration onClose={onDone}>
      <Ceremony ruler={ruler} onDone={onDone} />
    </GameWindow>
  );
}

function Ceremony({ ruler, onDone }: Props) {
  const { width, height } = useWindowDimensions();
  // Follows the shorter side, so the stage fits when the phone is turned. At 400 by 800 it is 360:
  // the stage is 223.2 high, and rays of 360 that start at -68.4 have their middle at 111.6, just
  // that of the stage.
  const size = 0.9 * Math.min(width, height);
  const show = useRun(400, soft);
  const burst = useRun(1100, out, 650);
  const fall = useSpin(true, 3800);
  // Buzzes once, while the stars are flying; closing the window sooner cancels it.
  useEffect(() => {
    const timer = setTimeout(() => haptic("success"), 1100);
    return () => clearTimeout(timer);
  }, []);
  const shown = useAnimatedStyle(() => ({ opacity: show.value }));
  return (
    <Animated.View style={[s.fill, shown]}>
      <LinearGradient colors={["#1a0f3d", "#3b1650", "#120a2a"]} style={s.night}>
        {PAPERS.map((i) => (
          <Confetti key={i} i={i} fall={fall} width={width} height={height} />
        ))}
        <Fitted style={s.middle}>
          <View style={[s.stage, { width: size, height: 0.62 * size }]}>
            <CribRays royal size={size} style={{ left: 0, top: -0.19 * size }} />
            <Portrait />
            {STARS.map((angle) => (
              <BurstStar key={angle} burst={burst} angle={angle} reach={0.42 * size} />
            ))}
          </View>
          <Title ruler={ruler} />
          <DecreeCard id={ruler.decree} onDone={onDone} />
        </Fitted>
      </LinearGradient>
    </Animated.View>
  );
}

/**
 * Springs in from a fifth of its size and then bobs gently.
 */
function Portrait() {
  const entrance = useSharedValue(0);
  useEffect(() => {
    entrance.set(withDelay(300, withSpring(1, spring(9, 120))));
  }, [entrance]);
  const bob = usePulse(true, 900, 1600);
  // The spring can overshoot 1, so the opacity is capped while the scale may swell. At 0.5 the
  // portrait is already opaque, but only 0.6 of its size.
  const sprung = useAnimatedStyle(() => ({
    opacity: Math.min(1, 2 * entrance.value),
    transform: [{ translateY: -6 * bob.value }, { scale: 0.2 + 0.8 * entrance.value }],
  }));
  return (
    <Animated.View style={[s.portrait, sprung]}>
      <Avatar avatar={RULER_AVATAR} size={160} />
    </Animated.View>
  );
}

/**
 * Rises from 30 points below at 0.8 of its size, overshooting a little, and names the winner.
 */
function Title({ ruler: { username, clanTag, clanName } }: { ruler: CribRuler }) {
  const rise = useRun(500, outBack, 1500);
  // a new balance must not change what is being announced
  const [days] = useState(() => balance().crib.reignDays);
  const risen = useAnimatedStyle(() => ({
    opacity: rise.value,
    transform: [{ translateY: 30 * (1 - rise.value) }, { scale: 0.8 + 0.2 * rise.value }],
  }));
  // The clan's name and tag are checked apart, as a ruler may come with either missing.
  const won = clanName ? `${clanName} won the Royal Crib` : "Winner of the Royal Crib";
  return (
    <Animated.View style={[s.title, risen]}>
      <T display center size={16} style={s.hail}>
        ALL HAIL THE NEW RULER
      </T>
      <T display light center size={30} numberOfLines={1}>
        {`${clanTag ? `[${clanTag}] ` : ""}${username}`}
      </T>
      <T light center size={14} style={s.clan}>
        {`${won} · rules for ${days} days`}
      </T>
    </Animated.View>
  );
}

/**
 * Slides up last from 80 points below, without overshoot, and carries the button that ends the
 * ceremony.
 */
function DecreeCard({ id, onDone }: { id?: string | null; onDone: () => void }) {
  const rise = useRun(600, out, 2100);
  const risen = useAnimatedStyle(() => ({
    opacity: rise.value,
    transform: [{ translateY: 80 * (1 - rise.value) }],
  }));
  // Finds nothing if the id is empty or the balance has no such decree. The card then leaves out
  // the decree but keeps its heading and button, so the player can still go on.
  const decree = balance().crib.decrees.find((row) => row.id === id);
  return (
    <Animated.View style={[s.card, risen]}>
      <T display center size={13} style={s.heading}>
        THE RULE FOR THE WHOLE REALM
      </T>
      {decree && (
        <View style={s.decree}>
          <Glyph icon={decree.emoji} size={44} />
          <View style={s.texts}>
            <T display light size={20}>
              {decree.name}
            </T>
            <T light size={14}>
              {decree.blurb}
            </T>
          </View>
        </View>
      )}
      <Button title="HOORAY!" style={s.hooray} onPress={onDone} />
    </Animated.View>
  );
}

/**
 * The portrait is 160 plus two borders of 6, so 172 across; a radius of 90 is more than half of
 * that and keeps it round. A larger avatar needs a larger radius.
 */
const s = StyleSheet.create({
  fill: { flex: 1 },
  night: { flex: 1, padding: space.lg },
  // room for the crown
  middle: { alignItems: "center", paddingVertical: space.lg },
  stage: { alignItems: "center", justifyContent: "center" },
  portrait: {
    borderRadius: 90,
    borderWidth: 6,
    borderColor: GOLD,
    backgroundColor: "#2a1450",
  },
  title: { alignItems: "center", gap: 4, marginVertical: space.lg },
  hail: { color: GOLD, letterSpacing: 2 },
  clan: { opacity: 0.85 },
  card: {
    width: "100%",
    maxWidth: 420,
    padding: space.lg,
    gap: space.sm,
    borderRadius: 18,
    borderWidth: 3,
    borderColor: GOLD,
    backgroundColor: "rgba(20,10,45,0.85)",
  },
  heading: { color: GOLD },
  decree: { flexDirection: "row", alignItems: "center", gap: space.md },
  texts: { flex: 1, gap: 2 },
  hooray: { marginTop: space.sm },
});
