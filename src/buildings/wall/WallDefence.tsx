/*
 * Shows the defence popup and switches its body between the strength overview and the helpers,
 * with the chosen tab held here. Only one body is mounted at a time, so a switch discards the
 * other's local state, such as the overview's sort order.
 */
import { useState } from "react";
import type { PlayerState } from "@/client/records/player";
import { GamePopup } from "@/ui/popups/GamePopup";
import { PopupTabs } from "@/ui/popups/PopupTabs";
import { Helpers } from "./Helpers";
import { Overview } from "./Overview";

type Tab = "overview" | "helpers";

/** How well the Playhouse is guarded, and by whom. */
export function WallDefence({ me, onClose }: { me: PlayerState; onClose: () => void }) {
  const [tab, setTab] = useState<Tab>("overview");
  return (
    <GamePopup
      tall
      title="Playhouse defence"
      onClose={onClose}
      tabs={
        <PopupTabs<Tab>
          value={tab}
          onChange={setTab}
          tabs={[
            { key: "overview", icon: "shield", label: "Overview" },
            { key: "helpers", icon: "castle", label: "Helpers", badge: me.guests.length },
          ]}
        />
      }
    >
      {tab === "overview" ? <Overview me={me} /> : <Helpers me={me} />}
    </GamePopup>
  );
}
