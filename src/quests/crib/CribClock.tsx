import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { formatTimeLeft } from "@/ui/format";
import { T } from "@/ui/Text";
import { colors } from "@/ui/theme";
import { cribLive } from "./cribPhase";

/** The time left in the Great Bedtime, and then who has won it: in a few words, or `long`. */
export function CribClock({ crib, long }: { crib: CribState; long?: boolean }) {
  const now = useNow(1000);
  const live = cribLive(crib, now);
  return (
    <View style={[s.chip, live && s.live]}>
      <T display light center size={long ? 14 : 12} numberOfLines={long ? 2 : 1}>
        {clockText(crib, live, now, long)}
      </T>
    </View>
  );
}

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

const s = StyleSheet.create({
  chip: {
    alignSelf: "center",
    paddingHorizontal: 9,
    paddingVertical: 1,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: "#7a7290",
  },
  live: { backgroundColor: colors.red },
});
