/*
 * Shows a small link that a press turns into a question with two buttons, so skipping takes two
 * presses. The link itself is shared with the speech bubble, which also uses it to stop showing a
 * task.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { GUIDE_INK, GUIDE_MUTED } from "../colors";

/** The way out of the lessons, which asks once more. */
export function SkipLink() {
  // Lives only in this component: mounted anew, it starts with the link again.
  const [asking, setAsking] = useState(false);
  // KEEP GOING is disabled while `busy` is set, so the question stays open. skipTutorial is read
  // from the store at the press, with no subscription.
  const [busy, run] = useBusy();
  if (!asking) return <SmallLink title="Skip tutorial" onPress={() => setAsking(true)} />;
  return (
    <View style={s.question}>
      <T bold size={13} style={s.ink}>
        {"Skip all my lessons? I won't show you again."}
      </T>
      <View style={s.buttons}>
        <Button
          small
          variant="white"
          title="KEEP GOING"
          disabled={busy}
          style={s.button}
          onPress={() => setAsking(false)}
        />
        <Button
          small
          variant="danger"
          title="SKIP"
          style={s.button}
          onPress={() => run(useGame.getState().skipTutorial)}
        />
      </View>
    </View>
  );
}

/** A quiet link under the guide's words. */
export function SmallLink({ title, onPress }: { title: string; onPress: () => void }) {
  // The text is only 11 in size, so the hit slop adds 8 to press on each side.
  return (
    <Pressy accessibilityRole="button" hitSlop={8} style={s.link} onPress={onPress}>
      <T bold size={11} style={s.muted}>
        {title}
      </T>
    </Pressy>
  );
}

const s = StyleSheet.create({
  link: { alignSelf: "flex-end" },
  muted: { color: GUIDE_MUTED },
  question: { gap: 6 },
  ink: { color: GUIDE_INK },
  buttons: { flexDirection: "row", gap: 8 },
  button: { flex: 1 },
});
