/*
 * Explains why a lesson has to pause and counts down to the moment when it can go on. The end time
 * comes from the player's build queue or marches, and the clock runs in a small component of its
 * own, so its ticks do not render the whole card again. Only waiting for babies offers the wand,
 * and a way to skip appears when there is no end time.
 */
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import type { Wait } from "../beats";
import { GUIDE_INK } from "../colors";
import { SkipLink } from "../words/SkipLink";
import { CenterCard } from "./CenterCard";
import { waitEnd } from "./waitEnd";

/** A lesson cannot go on until builders or babies are free. */
export function WaitCard({ what }: { what: Wait["wait"] }) {
  const builders = what === "builders";
  // Stays empty while no player is loaded or nobody is away; the loose null checks below cover
  // both.
  const end = useGame(({ me }) => me && waitEnd(what, me));
  const [busy, run] = useBusy();
  return (
    <CenterCard>
      <T display center size={22} style={s.ink}>
        {builders ? "THE BUILDERS ARE BUSY" : "YOUR BABIES ARE OUT"}
      </T>
      <T bold center size={15} style={s.ink}>
        {builders
          ? "They can only build one thing at a time. Let’s wait for them together!"
          : "Your babies are still out on the map, and they bring their treats home with them. Normally you wait for them, but I can use a little magic!"}
      </T>
      {end != null && <TimeLeft end={end} />}
      {!builders && (
        <Button
          variant="purple"
          icon="✨"
          title="WAVE YOUR WAND, RODIVARU!"
          testID="wand"
          busy={busy}
          onPress={() => run(useGame.getState().tutorialHurry)}
        />
      )}
      {/* after a raid there may be nobody whom the wand could call home */}
      {end == null && <SkipLink />}
    </CenterCard>
  );
}

function TimeLeft({ end }: { end: number }) {
  const now = useNow(1000);
  // Times are in milliseconds and the formatter gets seconds: an end at 90000 seen at 15000 gives
  // 75. Once the end has passed it stays at 0 instead of going negative.
  return (
    <T display center size={30} style={s.ink}>
      {`⏳ ${formatDuration(Math.max(0, end - now) / 1000)}`}
    </T>
  );
}

const s = StyleSheet.create({ ink: { color: GUIDE_INK } });
