import { useLocalSearchParams, useNavigation } from "expo-router";
import { useEffect, useState } from "react";
import type { JoinResult } from "@/client/actions/clans";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { useAnswer } from "@/client/useAnswer";
import { GamePopup } from "@/ui/popups/GamePopup";
import { PopupTabs } from "@/ui/popups/PopupTabs";
import { goBack, replaceScreen } from "@/ui/ways/goTo";
import { Notice } from "../Page";
import { ChestsTab } from "./ChestsTab";
import { InfoTab } from "./InfoTab";
import { MembersPage } from "./MembersPage";
import { NoClan } from "./NoClan";
import { RaidsTab } from "./RaidsTab";

/** The clan that the route names, or the player's own. */
export function ClanScreen() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const ownId = useGame(({ me }) => me?.clan?.id);
  const named = Number(id);
  return named && named !== ownId ? <OtherClan key={named} id={named} /> : <MyClan />;
}

function OtherClan({ id }: { id: number }) {
  const navigation = useNavigation();
  const [members, setMembers] = useState(false);
  const { reply: clan, error, askAgain, replace } = useAnswer<ClanView>(`/clans/${id}`);

  const onJoin = (result: JoinResult | null) => {
    if (result === "joined") {
      // the card may have been closed meanwhile
      if (navigation.isFocused()) replaceScreen("/clan");
      return;
    }
    // at once: a second tap would take the request back
    if (clan && result) replace({ ...clan, requested: result === "requested" });
    askAgain();
  };

  if (!clan || error?.status === 404) {
    return (
      <GamePopup screen tall title="Clan" onClose={goBack}>
        <Notice>{error ? "That clan is gone." : "Loading…"}</Notice>
      </GamePopup>
    );
  }
  if (members) return <Members clan={clan} onBack={() => setMembers(false)} />;
  return (
    <GamePopup screen tall title="Clan" onClose={goBack}>
      <InfoTab clan={clan} onMembers={() => setMembers(true)} onJoin={onJoin} />
    </GamePopup>
  );
}

type Tab = "info" | "raids" | "chests";

function MyClan() {
  const clan = useGame((game) => game.clan);
  const summary = useGame(({ me }) => me?.clan);
  const [tab, setTab] = useState<Tab>("chests");
  const [members, setMembers] = useState(false);

  const { id, version, chests, requests } = summary ?? {};
  useEffect(() => {
    useGame.getState().loadClan();
  }, [id, version, chests, requests]);

  if (clan === undefined) {
    return (
      <GamePopup screen tall title="Clan" onClose={goBack}>
        <Notice>Loading…</Notice>
      </GamePopup>
    );
  }
  if (clan === null) return <NoClan />;
  if (members) return <Members clan={clan} onBack={() => setMembers(false)} />;
  return (
    <GamePopup
      screen
      tall
      title="My clan"
      onClose={goBack}
      tabs={
        <PopupTabs
          value={tab}
          onChange={setTab}
          tabs={[
            { key: "info", label: "Info", icon: "shield", badge: clan.requests?.length },
            { key: "raids", label: "Raids", icon: "sword" },
            { key: "chests", label: "Chests", icon: "reward", badge: clan.chests?.length },
          ]}
        />
      }
    >
      {tab === "info" && <InfoTab clan={clan} onMembers={() => setMembers(true)} />}
      {tab === "raids" && <RaidsTab />}
      {tab === "chests" && <ChestsTab clan={clan} />}
    </GamePopup>
  );
}

function Members({ clan, onBack }: { clan: ClanView; onBack: () => void }) {
  return (
    <GamePopup screen tall title="Members" onBack={onBack} onClose={goBack}>
      <MembersPage clan={clan} />
    </GamePopup>
  );
}
