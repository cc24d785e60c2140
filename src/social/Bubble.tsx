/*
 * Draws a speech bubble, coloured by whose words it holds, and the age of a message. The same
 * content goes into either a plain view or a pressable, depending on whether a press handler is
 * given.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import { Pressy } from "@/ui/motion/anim";
import { timeAgo } from "@/ui/text/format";
import { T } from "@/ui/text/Text";

type Props = {
  mine: boolean;
  /** Points at the writer's portrait. */
  tail?: boolean;
  onPress?: () => void;
  /**
   * Read out for the button, so it has an effect only together with `onPress`.
   */
  label?: string;
  children: ReactNode;
};

/** What somebody has said or written: the player's own words are green. */
export function Bubble({ mine, tail, onPress, label, children }: Props) {
  const face = mine ? s.mine : s.theirs;
  // The tail is a small turned square in the bubble's own colour, placed first so that the text
  // lies over its inner half.
  const content = (
    <>
      {tail && <View style={[s.tail, face, mine ? s.right : s.left]} />}
      {children}
    </>
  );
  // Without a handler the bubble is not announced as a button.
  if (!onPress) return <View style={[s.bubble, face]}>{content}</View>;
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      squish={0.97}
      style={[s.bubble, face]}
      onPress={onPress}
    >
      {content}
    </Pressy>
  );
}

/** How long ago something was written. */
export function Age({ at, light }: { at: number; light?: boolean }) {
  // The clock hook renders this again every 30 seconds, so the age moves on by itself.
  return (
    <T size={11} dim={!light} style={light && s.light}>
      {timeAgo(at, useNow(30_000))}
    </T>
  );
}

const s = StyleSheet.create({
  bubble: { maxWidth: "100%", paddingVertical: 8, paddingHorizontal: 12, borderRadius: 14 },
  mine: { backgroundColor: "#d5f3bd" },
  theirs: { backgroundColor: "#fff6dc" },
  tail: { position: "absolute", top: 12, width: 12, height: 12, transform: [{ rotate: "45deg" }] },
  left: { left: -5 },
  right: { right: -5 },
  light: { color: "#aebbd2" },
});
