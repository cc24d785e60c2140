/*
 * Turns rises in the player's event points into tags that float over the screen and vanish after a
 * while. A store subscription compares each snapshot with the one before, and the gains become new
 * tags or enlarge the newest one. The list lives both in the effect, where it is current at once,
 * and in React state, which draws it.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeInDown, FadeOutUp } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { eventTitle } from "@/rules";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, layers, shadows } from "@/ui/theme";
import { EventPortrait } from "../EventPortrait";
import { gains, scoreOf, withGain, type Score, type Tag } from "./pointTags";

/**
 * Counted from a tag's creation; points merged in later do not prolong it.
 */
const LIFE_MS = 2600;

/** Watches the store itself: of two snapshots between two pictures both count. */
function useTags(): Tag[] {
  const [tags, setTags] = useState<Tag[]>([]);
  useEffect(() => {
    let score: Score | null = null;
    // Several gains can arrive before React renders, so add builds on this copy; the state value
    // seen by the effect would stay the empty first list.
    let shown: Tag[] = [];
    let made = 0;
    const timers: ReturnType<typeof setTimeout>[] = [];

    const show = (next: Tag[]) => {
      shown = next;
      setTags(next);
    };
    const add = (gain: Score[number]) => {
      // Only a proposal: if the gain merges, the newest tag keeps its old key, and neither a
      // number nor a timer is used. If a new tag is pushed out early, its timer later finds
      // nothing to remove.
      const key = made + 1;
      show(withGain(shown, gain, key, Date.now()));
      if (shown.at(-1)?.key !== key) return;
      made = key;
      timers.push(setTimeout(() => show(shown.filter((tag) => tag.key !== key)), LIFE_MS));
    };
    const look = () => {
      const { me } = useGame.getState();
      // A missing player leaves the last score in place for the next comparison.
      if (!me) return;
      const next = scoreOf(me);
      // The first snapshot yields no gains, or points earned long ago would pop up on mounting.
      const gained = score ? gains(score, next) : [];
      score = next;
      gained.forEach(add);
    };

    // Takes the baseline before subscribing, so that the first change already has something to be
    // compared with.
    look();
    const stop = useGame.subscribe(look);
    return () => {
      stop();
      timers.forEach(clearTimeout);
    };
  }, []);
  return tags;
}

/** Tells wherever the player is that something has just scored for an event. */
export function QuestPoints() {
  const { top } = useSafeAreaInsets();
  const tags = useTags();
  return (
    <View style={[s.column, { top: top + 186 }]}>
      {tags.map(({ key, event, points }) => (
        <Animated.View
          key={key}
          testID="quest-points"
          entering={FadeInDown.duration(250)}
          exiting={FadeOutUp.duration(400)}
          style={s.tag}
        >
          <EventPortrait event={event} size={30} bare />
          <View>
            <T display light size={17}>
              {`+${formatNumber(points)}`}
            </T>
            <T light size={10} numberOfLines={1} style={s.title}>
              {eventTitle(event)}
            </T>
          </View>
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * The column takes no touches, so what lies under the tags can still be pressed.
 */
const s = StyleSheet.create({
  column: {
    position: "absolute",
    left: 10,
    gap: 6,
    alignItems: "flex-start",
    pointerEvents: "none",
    ...layers.points,
  },
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: 7,
    paddingVertical: 4,
    paddingLeft: 5,
    paddingRight: 12,
    borderRadius: 18,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#6c5bd4",
    ...shadows.small,
  },
  title: { maxWidth: 130, opacity: 0.9 },
});
