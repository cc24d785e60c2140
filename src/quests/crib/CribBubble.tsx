import { useNow } from "@/client/live";
import { bedtimeAt } from "@/rules";
import { HudBubble, StarTally } from "@/ui/hud/HudBubble";
import { useLow } from "@/ui/scale";
import { formatTimeLeft } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { colors } from "@/ui/theme";
import { useInFront } from "@/ui/ways/inFront";
import { openPlace } from "@/ui/ways/places";
import { cribStarsWaiting } from "./cribPhase";
import { useCribState } from "./useCrib";

const STARS = 9;
const STEP_MS = 180_000;

const PINK = {
  ring: ["#ffc2d1", "#e2475e", "#8a1f3c", "#f06d86"],
  glow: "rgba(240,109,134,0.8)",
  window: "#3c2a45",
  rim: "#5e1027",
  edge: "#f06d86",
  clock: colors.red,
} as const;

/**
 * The Great Bedtime while it runs and no clan has won the crib. Low windows have no room for it, and the quest's bubble
 * leads there, too; but the app still learns which decree holds.
 */
export function CribBubble() {
  const low = useLow();
  const now = useNow(5000);
  const turn = Math.floor(now / STEP_MS);
  const { reply: crib } = useCribState(useInFront(), turn);
  const bedtime = bedtimeAt(now);
  if (low || !bedtime || crib?.hold?.winner) return null;

  const team = crib?.team;
  return (
    <HudBubble
      paint={PINK}
      picture={<Icon name="crib" size={46} />}
      stars={<StarTally text={`${team?.stars ?? 0}/${STARS}`} />}
      gifts={cribStarsWaiting(crib, now)}
      clock={formatTimeLeft((bedtime.endsAt - now) / 1000, true)}
      label={`The Great Bedtime${team ? `: ${team.stars} of ${STARS} stars` : ""}`}
      testID="crib"
      onPress={() => openPlace("quests", { event: "crib" })}
    />
  );
}
