import { useNow } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { Tag } from "@/ui/Tag";
import { formatTimeLeft } from "@/ui/text/format";
import { colors } from "@/ui/theme";
import { cribLive } from "./cribPhase";

/** The time left in the Great Bedtime, and then who has won it: in a few words, or `long`. */
export function CribClock({ crib, long }: { crib: CribState; long?: boolean }) {
  const now = useNow(1000);
  const live = cribLive(crib, now);
  return (
    <Tag
      text={clockText(crib, live, now, long)}
      color={live ? colors.red : OVER}
      size={long ? 14 : 12}
      style={{ borderColor: colors.white }}
    />
  );
}

/** The ground of labels about what has ended. */
export const OVER = "#7a7290";

function clockText({ running, hold }: CribState, live: boolean, now: number, long?: boolean) {
  if (live) {
    const left = formatTimeLeft((running!.endsAt - now) / 1000, true);
    return long ? `Ends in ${left}` : left;
  }
  const winner = hold?.winner;
  if (!winner) return long ? "Ended" : "ENDED";
  const tag = `[${winner.clanTag}]`;
  return long ? `Won by ${tag} ${winner.clanName}` : `WON: ${tag}`;
}
