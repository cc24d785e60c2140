/*
 * Switches between finding a clan and starting one inside a single popup. The chosen tab is local
 * state and begins with the search. As one pane is drawn at a time, changing tabs unmounts the
 * other and drops its local state.
 */
import { useState } from "react";
import { GamePopup } from "@/ui/popups/GamePopup";
import { PopupTabs } from "@/ui/popups/PopupTabs";
import { goBack } from "@/ui/ways/goTo";
import { CreateClan } from "./CreateClan";
import { FindClans } from "./FindClans";

/** Where players without a clan find one or start their own. */
export function NoClan() {
  const [tab, setTab] = useState<"find" | "create">("find");
  return (
    <GamePopup
      screen
      tall
      title="Clans"
      onClose={goBack}
      tabs={
        <PopupTabs
          value={tab}
          onChange={setTab}
          tabs={[
            { key: "find", label: "Find", icon: "eye" },
            { key: "create", label: "Start one", icon: "build" },
          ]}
        />
      }
    >
      {tab === "find" ? <FindClans /> : <CreateClan />}
    </GamePopup>
  );
}
