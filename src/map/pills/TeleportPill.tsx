/*
 * Shows a balloon trip with its time left, and offers to shorten it for gems. Both the countdown
 * and the price follow from the march's times and a clock that ticks while the pill is shown, so
 * neither is stored. Pressing the trip looks at its target; pressing the price goes through the
 * armed state before boostMarch is called with the id alone.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import { marchBoostCost } from "@/rules";
import { useArmed } from "@/ui/controls/useArmed";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { formatDuration, unbroken } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";

/** The player's Playhouse on its way by balloon, and the button that hurries it. */
export function TeleportPill({ march }: { march: March }) {
  const { id, targetX, targetY, phaseStartedAt, phaseEndsAt } = march;
  // Actions are taken without subscribing; only the gems below cause a new render when they
  // change.
  const { boostMarch, focusTile } = useGame.getState();
  const gems = useGame(({ me }) => me?.resources.gems ?? 0);
  const now = useNow(500);
  const [armed, ask] = useArmed();
  const [, run] = useBusy();
  // Rounded up, so 1200 ms still show as 2 seconds, and "Landing…" appears only when no time is
  // left.
  const seconds = Math.ceil(Math.max(0, phaseEndsAt - now) / 1000);
  // Counts from the start of the phase if the clock is still before it: with a phase from 10 s to
  // 70 s and a clock at 8 s, 60 s are priced, not 62.
  const cost = marchBoostCost(phaseEndsAt - Math.max(now, phaseStartedAt));

  // The price button goes away for the last two seconds. With too few gems it is only dimmed and
  // can still be pressed.
  return (
    <View style={s.row}>
      <Pressy
        accessibilityRole="button"
        testID="map:floating"
        style={[s.pill, s.way]}
        onPress={() => focusTile(targetX, targetY)}
      >
        <Icon name="teleport" size={22} />
        <T display light center size={15} style={s.text}>
          {seconds > 0
            ? `Floating to ${unbroken(`${targetX}, ${targetY} · ${formatDuration(seconds)}`)}`
            : "Landing…"}
        </T>
      </Pressy>
      {phaseEndsAt - now > 2000 && (
        <Pressy
          accessibilityRole="button"
          accessibilityLabel={armed ? `Pay ${cost} sparkles?` : `Speed up for ${cost} sparkles`}
          style={[s.pill, s.boost, gems < cost && s.short]}
          onPress={() => ask(true, () => run(() => boostMarch(id)))}
        >
          <Icon name="gems" size={18} />
          <T display light size={14}>
            {armed ? `Pay ${cost}?` : cost}
          </T>
        </Pressy>
      )}
    </View>
  );
}

/**
 * The row itself takes no touches, so those beside the pills reach what lies behind. Only the
 * trip's pill shrinks when its text is long; the price keeps its width.
 */
const s = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    pointerEvents: "box-none",
  },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 18,
    borderWidth: 2.5,
    borderColor: colors.outline,
    ...shadows.small,
  },
  way: { flexShrink: 1, backgroundColor: colors.purple },
  text: { flexShrink: 1 },
  boost: { backgroundColor: colors.green },
  short: { opacity: 0.6 },
});
