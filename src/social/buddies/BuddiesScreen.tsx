/*
 * Puts the three tabs of the buddies popup around one shared view. `useBuddies` supplies the view,
 * the busy flag and `run`, through which collecting, dropping and adopting all pass, so a deal
 * begun in one tab also marks the others busy. The tabs only report what was pressed; the deal
 * itself is chosen here.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { GamePopup } from "@/ui/popups/GamePopup";
import { PopupTabs } from "@/ui/popups/PopupTabs";
import { colors } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";
import { Activity } from "./Activity";
import { Adopt } from "./Adopt";
import { adopt, collect, letGo } from "./deals";
import { MyBuddies } from "./MyBuddies";
import { useBuddies } from "./useBuddies";

type Tab = "activity" | "mine" | "adopt";

/** The players whom this one has adopted, those to adopt, and what came of it. */
export function BuddiesScreen() {
  // What the game calls candy is the player's gold; it is undefined as long as there is no player.
  const candy = useGame(({ me }) => me?.resources.gold);
  const { view, busy, run } = useBuddies();
  const [tab, setTab] = useState<Tab>("mine");
  // Compared with undefined because 0 candy is a valid amount and must not leave the spinner
  // turning.
  const ready = view && candy !== undefined;
  return (
    <GamePopup
      screen
      tall
      title="Best buddies"
      onClose={goBack}
      tabs={
        <PopupTabs
          value={tab}
          onChange={setTab}
          tabs={[
            { key: "activity", label: "ACTIVITY", badge: view?.candy ? true : 0 },
            { key: "mine", label: "MY BUDDIES" },
            { key: "adopt", label: "ADOPT" },
          ]}
        />
      }
    >
      {!ready && <ActivityIndicator color={colors.white} size="large" style={s.spinner} />}
      {ready && tab === "activity" && (
        <Activity view={view} busy={busy} onCollect={() => run(collect)} />
      )}
      {ready && tab === "mine" && (
        <MyBuddies view={view} busy={busy} onDrop={(buddy) => run(() => letGo(buddy))} />
      )}
      {ready && tab === "adopt" && (
        <Adopt view={view} candy={candy} busy={busy} onAdopt={(buddy) => run(() => adopt(buddy))} />
      )}
    </GamePopup>
  );
}

const s = StyleSheet.create({ spinner: { flex: 1 } });
