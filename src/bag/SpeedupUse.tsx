/*
 * Finds the running jobs that a speedup fits and lets the player settle on one. Nothing is spent
 * here: the chosen job goes up through `onSpeedup`, and the button changes between idle, use and a
 * choice of jobs as the player's queues change.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { JobQueue } from "@/client/actions/cityActions";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { SPEED_INFO, speedupFits, type ItemType } from "@/rules";
import { Button, Chunky } from "@/ui/controls/buttons";
import { Glyph } from "@/ui/text/Glyph";

/**
 * Each name plus "Queue" is a field of the player, so the names have to match those fields. Their
 * order is also the order of the buttons.
 */
const QUEUES: readonly JobQueue[] = ["build", "research", "train", "heal"];

/** The running jobs that a speedup can shorten. */
const fittingQueues = (item: ItemType, me: PlayerState): JobQueue[] =>
  QUEUES.filter((queue) => me[`${queue}Queue`] && speedupFits(item, queue));

type Props = { item: ItemType; onSpeedup: (queue: JobQueue) => void };

/** Leads to the job that the item can shorten. With several to choose from, it asks which one. */
export function SpeedupUse({ item, onSpeedup }: Props) {
  const me = useGame((game) => game.me);
  const [choosing, setChoosing] = useState(false);
  // A missing player counts as having no jobs and gets the idle button.
  const fitting = me ? fittingQueues(item, me) : [];
  if (fitting.length === 0) return <Button small disabled title="IDLE" />;
  if (!choosing) {
    // With one job the question is skipped; with two, say building and training, the first press
    // only opens the choice.
    const use = () => (fitting.length > 1 ? setChoosing(true) : onSpeedup(fitting[0]));
    return <Button small title="USE" testID={`use:${item}`} onPress={use} />;
  }
  return (
    <View style={s.queues}>
      {fitting.map((queue) => (
        <Chunky
          key={queue}
          small
          label={SPEED_INFO[queue].name}
          style={s.queue}
          faceStyle={s.face}
          testID={`speed:${queue}`}
          onPress={() => {
            // Closes the choice as well, so the row is back at its use button when the sheet goes
            // away.
            setChoosing(false);
            onSpeedup(queue);
          }}
        >
          <Glyph icon={SPEED_INFO[queue].emoji} size={20} />
        </Chunky>
      ))}
    </View>
  );
}

const s = StyleSheet.create({
  queues: { flexDirection: "row", flexWrap: "wrap", gap: 4 },
  queue: { flexGrow: 1, flexBasis: "40%" },
  face: { paddingHorizontal: 4 },
});
