import type { ReactNode } from "react";
import { StyleSheet, View, type LayoutChangeEvent } from "react-native";
import { useGame } from "@/client/game";
import { ShieldLockPill } from "@/marches/shield/ShieldLockPill";
import { IncomingBanner } from "@/marches/trips/IncomingBanner";
import { CribBubble } from "@/quests/crib/CribBubble";
import { CollectNudge } from "@/quests/hud/CollectNudge";
import { QuestBubble } from "@/quests/hud/QuestBanner";
import { hudColumns } from "@/ui/hud/HudTile";
import { space } from "@/ui/theme";

type Props = {
  /** Under the bubbles. */
  children?: ReactNode;
  /** Keeps rewards to itself. */
  quiet?: boolean;
  onOpenWall?: () => void;
  /** Told where the bubbles and the news stand. */
  onLayout?: (part: "bubbles" | "news") => (event: LayoutChangeEvent) => void;
};

/** A scene's bubbles, and beside them what is new: an attack, or else a reward. The middle of the view stays free. */
export function SceneNews({ children, quiet, onOpenWall, onLayout }: Props) {
  const attacked = useGame(({ me }) => !!me?.incoming.length);
  return (
    <>
      <View style={[s.bubbles, hudColumns.bubbles]} onLayout={onLayout?.("bubbles")}>
        <QuestBubble />
        <CribBubble />
        {children}
      </View>
      <View style={s.news} onLayout={onLayout?.("news")}>
        {attacked ? <IncomingBanner brief onOpenWall={onOpenWall} /> : !quiet && <CollectNudge />}
        <ShieldLockPill />
      </View>
    </>
  );
}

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
