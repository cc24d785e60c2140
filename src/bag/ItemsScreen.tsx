/*
 * Shows the bag one pocket at a time, with tabs above the list and, when a job was chosen, the
 * speedup sheet over it. The open pocket lives in the route: a tap on a tab writes the param, and
 * the new value comes back through `asked`. Items come from the store, and `pockets` decides which
 * of them are listed and what each badge counts.
 */
import { router, useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { SpeedupSheet } from "@/buildings/jobs/speedups";
import type { JobQueue } from "@/client/actions/cityActions";
import { useGame } from "@/client/game";
import { useNow, useTables } from "@/client/live";
import { CoachScrollView } from "@/ui/coach";
import { priceOf } from "@/ui/popups/amounts";
import { GamePopup, Stat } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { PopupTabs } from "@/ui/popups/PopupTabs";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";
import { BagRow } from "./BagRow";
import { BAG_POCKETS, kindsIn, POCKET_EMPTY_TEXTS, pocketItems } from "./pockets";

const BOXES_NOTE =
  "Boxes can't be snatched: keep them in your bag and open them when you need them.";

/** The bag: what the player has, and what can be had for Sparkles. */
export function ItemsScreen() {
  const items = useGame(({ me }) => me?.items);
  useTables();
  // the route keeps the pocket, so that whatever leads here also turns a bag that is open already
  const asked = useLocalSearchParams<{ pocket?: string }>().pocket;
  // Searching the list of pockets turns an unknown or absent param into "resources", so the code
  // below always has a real pocket.
  const pocket = BAG_POCKETS.find(({ key }) => key === asked)?.key ?? "resources";
  // Kept here and not in the row, because using up the last piece can remove the row while its
  // job's sheet should stay open.
  const [speeding, setSpeeding] = useState<JobQueue | null>(null);
  // Stands after all the hooks, which have to run in the same order on each render.
  if (!items) return null;

  const listed = pocketItems(pocket, items);
  // The scroll view is keyed by pocket, so a change of tab mounts a new one that begins at the
  // top. `setSpeeding` goes to the rows as it is, since a state setter keeps its identity and a
  // fresh arrow function would defeat their memo.
  return (
    <GamePopup
      screen
      tall
      title="Bag"
      onClose={goBack}
      overlay={speeding && <SpeedupSheet queue={speeding} onClose={() => setSpeeding(null)} />}
      tabs={
        <PopupTabs
          tabs={BAG_POCKETS.map((tab) => ({ ...tab, badge: kindsIn(tab.key, items) }))}
          value={pocket}
          onChange={(key) => router.setParams({ pocket: key })}
        />
      }
    >
      {pocket === "shields" && <ShieldStats />}
      <CoachScrollView key={pocket} style={popupStyles.fill} contentContainerStyle={s.list}>
        {listed.length === 0 && <Note>{POCKET_EMPTY_TEXTS[pocket]}</Note>}
        {listed.map((item) => (
          <BagRow
            key={item}
            item={item}
            count={items[item] ?? 0}
            price={priceOf(item)}
            onSpeedup={setSpeeding}
          />
        ))}
        {pocket === "resources" && <Note>{BOXES_NOTE}</Note>}
      </CoachScrollView>
    </GamePopup>
  );
}

/**
 * Has its own clock, so the tick each second redraws these figures and not the whole screen. The
 * lock's figure disappears once its time has passed.
 */
function ShieldStats() {
  const until = useGame(({ me }) => me?.shieldUntil ?? 0);
  const lockedUntil = useGame(({ me }) => me?.shieldLockUntil ?? 0);
  const now = useNow(1000);
  // The end times are in milliseconds and `formatDuration` takes seconds: 60,000 ms left become
  // 60.
  const left = (end: number) => formatDuration((end - now) / 1000);
  return (
    <View style={popupStyles.stats}>
      <Stat icon="shield" label="Shield" value={until > now ? left(until) : "None"} />
      {lockedUntil > now && (
        <Stat icon="nope" label="No bubbles after a pillow fight for" value={left(lockedUntil)} />
      )}
    </View>
  );
}

const Note = ({ children }: { children: string }) => (
  <T center size={13} style={s.note}>
    {children}
  </T>
);

const s = StyleSheet.create({
  list: { gap: space.sm, padding: space.sm, paddingBottom: space.lg },
  note: { padding: space.sm, color: colors.dim },
});
