/*
 * Adds up the strength of the incoming marches and sets it against the castle's defence in a
 * pulsing banner. The outer component reads the player and mounts the banner only when something
 * is coming, so the sums and the animation don't run otherwise. Each attacker's line reads the
 * clock by itself. The whole banner is one button, disabled when no onOpenWall is given.
 */
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import type { March } from "@/client/records/trips";
import { attackStrength, castleDefense, troopCount } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { useAnimate, usePulse } from "@/ui/motion/motion";
import { useShort } from "@/ui/scale";
import { formatCompact, formatDuration, unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";

type Props = {
  /** Leads to the Wall, where heroes help. */
  onOpenWall?: () => void;
  /** Tells of the next attacker alone. */
  brief?: boolean;
};

/** Warns of pillow fights on their way here, and weighs them against the Playhouse. */
export function IncomingBanner(props: Props) {
  const me = useGame((game) => game.me);
  // Without a player this gives null and with an empty list false; React draws nothing for either.
  return me && me.incoming.length > 0 && <Banner {...props} me={me} />;
}

function Banner({ me, onOpenWall, brief }: Props & { me: PlayerState }) {
  const { incoming } = me;
  // Sorted as a copy, because sort works in place and incoming belongs to the game's state.
  const byArrival = [...incoming].sort((a, b) => a.phaseEndsAt - b.phaseEndsAt);
  // The brief form needs the earliest arrival, so it takes the first of the sorted copy. The full
  // form keeps the order in which the player's record lists them.
  const listed = brief ? byArrival.slice(0, 1) : incoming;
  const short = useShort();
  // Counts every incoming march, also in the brief form that lists just one, so the comparison is
  // the same in both.
  const attack = incoming.reduce((sum, { troops }) => sum + attackStrength(troops), 0);
  // Worked out again only when the player's record is a new object, not at other renders.
  const defence = useMemo(() => castleDefense(me).total, [me]);
  const t = usePulse(useAnimate(), 400);
  // The scale follows t: 0 leaves the banner at its size, 1 makes it 4% larger.
  const pulsing = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.04 * t.value }] }));
  return (
    <Animated.View style={pulsing}>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel="Open the Wall"
        disabled={!onOpenWall}
        squish={0.96}
        style={[s.banner, brief && s.brief]}
        onPress={onOpenWall}
      >
        <T display light size={brief ? 15 : 18}>
          ⚠️ Pillow fight incoming!
        </T>
        {listed.map((march) => (
          <Attacker key={march.id} march={march} more={incoming.length - listed.length} />
        ))}
        <View style={s.forces}>
          <T display light size={16}>{`⚔️ ~${formatCompact(attack)}`}</T>
          <T light size={13}>
            vs
          </T>
          <T display light size={16} style={defence >= attack ? s.safe : s.short}>
            {`🛡️ ${formatCompact(defence)}`}
          </T>
        </View>
        {!brief && (
          <T light center size={12} style={s.note}>
            {`Tap to put heroes on the Wall.${short ? "" : " Babies away on trips can't help!"}`}
          </T>
        )}
      </Pressy>
    </Animated.View>
  );
}

function Attacker({ march, more }: { march: March; more: number }) {
  const { playerName, troops, phaseEndsAt } = march;
  const left = formatDuration((phaseEndsAt - useNow()) / 1000);
  // More than 0 only in the brief form: with 3 marches coming, the one that is listed ends in +2.
  const others = more > 0 ? ` · +${more}` : "";
  return (
    <T bold light center size={14}>
      {`${playerName} with ${unbroken(`${troopCount(troops)} babies · ${left}${others}`)}`}
    </T>
  );
}

/**
 * In the brief form its style comes after banner in the list and so overrides gap and paddings.
 * The defence is coloured with safe when it is at least the attack, so a tie counts as safe, and
 * with short below that.
 */
const s = StyleSheet.create({
  banner: {
    alignItems: "center",
    gap: 3,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.red,
    ...shadows.raised,
  },
  brief: { gap: 1, paddingHorizontal: 10, paddingVertical: 5 },
  forces: { flexDirection: "row", alignItems: "center", gap: space.sm },
  safe: { color: "#d6ffc4" },
  short: { color: "#ffef9e" },
  // two lines of about the same length
  note: { maxWidth: 250 },
});
