import { StyleSheet, View } from "react-native";
import { useStore } from "zustand";
import { useGame } from "@/client/game";
import { ShieldLockPill } from "@/marches/shield/ShieldLockPill";
import { IncomingBanner } from "@/marches/trips/IncomingBanner";
import { CribBubble } from "@/quests/crib/CribBubble";
import { CollectNudge } from "@/quests/hud/CollectNudge";
import { QuestBubble } from "@/quests/hud/QuestBanner";
import { GuideBubble } from "@/tutorial/GuideBubble";
import { hudColumns } from "@/ui/hud/HudTile";
import { useShort } from "@/ui/scale";
import { space } from "@/ui/theme";
import { take, taken } from "./world/taken";

/**
 * The map's bubbles, and beside them what is new. The middle of the view stays free: to there the map brings
 * what players look for.
 */
export function MapNews() {
  const attacked = useGame(({ me }) => !!me?.incoming.length);
  const crowded = useStore(
    taken,
    ({ bubbles, news }) => bubbles?.bottom > ONE_BUBBLE_AND_GUIDE || news?.bottom > ONE_BUBBLE,
  );
  const guideFolded = useShort() || crowded;
  // the card would leave half of the guide's face in sight, and of a reward's button
  const following = useStore(taken, ({ trip }) => trip?.bottom > trip?.top);
  return (
    <>
      <View style={[s.bubbles, hudColumns.bubbles]} onLayout={take("bubbles")}>
        <QuestBubble />
        <CribBubble />
        {!following && <GuideBubble folded={guideFolded} />}
      </View>
      <View style={s.news} onLayout={take("news")}>
        {attacked ? <IncomingBanner /> : !following && <CollectNudge />}
        <ShieldLockPill />
      </View>
    </>
  );
}

/** Where the guide's words begin under the first bubble, and what they need. */
const ONE_BUBBLE = 112;
const ONE_BUBBLE_AND_GUIDE = 200;

const s = StyleSheet.create({
  bubbles: { position: "absolute", top: 0, left: 0 },
  news: {
    position: "absolute",
    top: space.sm,
    // beside the bubbles, which are 72 wide
    left: 72 + 2 * space.sm,
    right: space.sm,
    alignItems: "flex-start",
    gap: space.sm,
    pointerEvents: "box-none",
  },
});
