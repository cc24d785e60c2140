/*
 * Offers the next waiting star or prize beside the quest banner and claims it on a tap. What it
 * shows comes from the player's snapshot by way of nextWaiting, so a changed snapshot moves it on
 * to another reward or makes it vanish. If nothing is left just after a successful claim, a wall
 * against touches briefly stands in its place.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { serverNow, useGame } from "@/client/game";
import { useBefore } from "@/client/live";
import { haptic } from "@/client/phone/haptics";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { measureInWindow } from "@/ui/measure";
import { Hop } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { TouchWall } from "@/ui/windows/TouchWall";
import { nextWaiting } from "./questStatus";

/**
 * The bubble and the wall share the width, but the bubble's height follows its content, so a
 * change to its texts or padding calls for a new HEIGHT.
 */
const WIDTH = 190;
const HEIGHT = 90;
const TOP = 6;

/** Who taps again so soon after the last reward does not mean what was behind it. */
const ONCE_MORE_MS = 500;

/** A speech bubble beside the quest banner that hands out the next waiting reward. */
export function CollectNudge() {
  const entry = useGame(({ me }) => me?.quest && nextWaiting(me));
  const [busy, run] = useBusy();
  const button = useRef<View>(null);
  const [collectedAt, setCollectedAt] = useState(0);
  // Starting from 0, the limit is long past, so no wall appears before the first claim.
  const justNow = useBefore(collectedAt + ONCE_MORE_MS);
  if (!entry) return justNow && <TouchWall testID="deaf" style={s.gone} />;
  const { event, star, rank, title, reward } = entry;

  const collect = () =>
    run(async () => {
      const { claimStar, claimPrize, showRewards } = useGame.getState();
      // Measured before the claim, since a new snapshot can take the button away while the claim
      // is awaited.
      const rect = await measureInWindow(button.current);
      const done = star ? await claimStar(event, star) : await claimPrize(event);
      // A refused claim changes nothing here, so the same reward can be tapped again.
      if (!done) return;
      setCollectedAt(serverNow());
      haptic("success");
      // The rewards start from the button's centre: x 100 and width 80 give 140.
      const from = rect && { x: rect.x + rect.width / 2, y: rect.y + rect.height / 2 };
      showRewards(reward, from ?? undefined);
    });

  return (
    <Hop height={3} duration={900} style={s.place}>
      <View style={s.bubble}>
        <View style={s.tail} />
        <T bold style={s.text}>
          {star ? `You earned a ${star}★ reward!` : `You placed #${rank}: a prize!`}
        </T>
        <T size={12} numberOfLines={1} style={s.title}>
          {title}
        </T>
        <View ref={button} collapsable={false}>
          <Button
            small
            variant="purple"
            title="COLLECT"
            testID="quest:collect"
            busy={busy}
            onPress={collect}
          />
        </View>
      </View>
    </Hop>
  );
}

const s = StyleSheet.create({
  place: { marginTop: TOP },
  gone: {
    position: "relative",
    width: WIDTH,
    height: HEIGHT,
    marginTop: TOP,
    // what stood below has taken its place
    marginBottom: -(TOP + HEIGHT + space.sm),
  },
  bubble: {
    width: WIDTH,
    gap: 3,
    padding: 7,
    borderRadius: 14,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#fff8e8",
    ...shadows.small,
  },
  tail: {
    position: "absolute",
    left: -10,
    top: 18,
    width: 16,
    height: 16,
    borderLeftWidth: 2.5,
    borderBottomWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#fff8e8",
    transform: [{ rotate: "45deg" }],
  },
  text: { color: colors.heading },
  title: { color: "#7a6f9a" },
});
