/*
 * Counts down the time in which no new shield can go up. The outer component decides whether a
 * lock is running, and the inner one, which reads the clock, is mounted only while it is.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useBefore, useNow } from "@/client/live";
import { useShort } from "@/ui/scale";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";

/** How long the player can put up no shield after a pillow fight of their own. */
export function ShieldLockPill() {
  const until = useGame(({ me }) => me?.shieldLockUntil ?? 0);
  return useBefore(until) && <Pill until={until} />;
}

function Pill({ until }: { until: number }) {
  // Both times are in milliseconds while formatDuration takes seconds, so 90000 left goes in as
  // 90.
  const left = until - useNow();
  const short = useShort();
  return (
    <View style={s.pill}>
      <T display light size={14}>{`⛔ No shields · ${formatDuration(left / 1000)}`}</T>
      {!short && (
        <T light size={12} style={s.reason}>
          You started a pillow fight
        </T>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.redDark,
    pointerEvents: "none",
    ...shadows.small,
  },
  reason: { opacity: 0.85 },
});
