import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CityTimersButton } from "@/buildings/jobs/CityTimers";
import { ShieldLockPill } from "@/marches/shield/ShieldLockPill";
import { IncomingBanner } from "@/marches/trips/IncomingBanner";
import { useCrowded } from "@/marches/trips/useCrowded";
import { CribBubble } from "@/quests/crib/CribBubble";
import { QuestBanner } from "@/quests/hud/QuestBanner";
import { ShopButton } from "@/shop/ShopButton";
import { GuideBubble } from "@/tutorial/GuideBubble";
import { HUD_TILE_WIDTH, hudColumns } from "@/ui/hud/HudTile";
import { useScaled, useShort } from "@/ui/scale";
import { space } from "@/ui/theme";

type Props = {
  /** Where the warning of an attack leads. */
  onOpenWall?: () => void;
  /** Above the timers: each scene has its own way to the player's trips. */
  trips?: ReactNode;
  /** Above the shop. */
  children?: ReactNode;
  /** The guide, where he stands between the lower tiles and not under the quests. */
  lowGuide?: ReactNode;
  /** Told where the bubbles in the upper left corner end. */
  onBubbles?: (end: number) => void;
};

/** The bubbles and tiles in the corners of City and Map. All that lies between them lets touches through. */
export function SceneHud({ onOpenWall, trips, children, lowGuide, onBubbles }: Props) {
  const crowded = useCrowded();
  const beside = useScaled()(HUD_TILE_WIDTH) + 2 * space.sm;
  const [bubblesEnd, setBubblesEnd] = useState(0);
  const guideFolded = useShort() || bubblesEnd > FIRST_BUBBLE_AND_GUIDE;
  return (
    <>
      <View style={s.top}>
        <View
          style={[s.bubbles, !crowded && s.aboveNews]}
          onLayout={({ nativeEvent }) => {
            setBubblesEnd(nativeEvent.layout.height);
            onBubbles?.(nativeEvent.layout.height);
          }}
        >
          <QuestBanner />
          <CribBubble />
          {!lowGuide && !crowded && <GuideBubble folded={guideFolded} />}
        </View>
        <View style={s.news}>
          <IncomingBanner onOpenWall={onOpenWall} />
          <ShieldLockPill />
        </View>
      </View>
      {lowGuide && <View style={[s.low, { left: beside, right: beside }]}>{lowGuide}</View>}
      <View style={hudColumns.left}>
        {trips}
        <CityTimersButton />
      </View>
      <View style={hudColumns.right}>
        {children}
        <ShopButton />
      </View>
    </>
  );
}

/** Under a second bubble the guide's words would lie over the middle of the map: only his face stands there. */
const FIRST_BUBBLE_AND_GUIDE = 200;

/** Where the news begin. Only a third bubble pushes them further down. */
const NEWS_TOP = 168;

const s = StyleSheet.create({
  top: { position: "absolute", top: 0, left: 0, right: 0, pointerEvents: "box-none" },
  bubbles: {
    alignItems: "flex-start",
    gap: space.sm,
    paddingVertical: space.sm,
    paddingLeft: space.sm,
    pointerEvents: "box-none",
  },
  aboveNews: { minHeight: NEWS_TOP },
  low: {
    position: "absolute",
    bottom: space.xs,
    alignItems: "flex-start",
    pointerEvents: "box-none",
  },
  news: { gap: space.sm, paddingHorizontal: space.md, pointerEvents: "box-none" },
});
