/*
 * Shows one clan window for two cases: another clan's card, loaded by id, or the player's own
 * clan, kept in the game store. ClanScreen picks the case from the route. Each case works out a
 * face, meaning the title, tabs and content, and hands it to the same ClanWindow, so the members
 * page, notices and tabs swap inside one popup. The own clan follows the summary in the player's
 * record, while the other card is loaded again after each join attempt that doesn't end in
 * "joined".
 */
import { useLocalSearchParams, useNavigation } from "expo-router";
import { useEffect, useState, type ComponentProps } from "react";
import type { JoinResult } from "@/client/actions/clans";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { useAnswer } from "@/client/useAnswer";
import { GamePopup } from "@/ui/popups/GamePopup";
import { PopupTabs } from "@/ui/popups/PopupTabs";
import { goBack, replaceScreen } from "@/ui/ways/goTo";
import { Notice } from "../Page";
import { ChestsTab } from "./ChestsTab";
import { CreateClan } from "./CreateClan";
import { FindClans } from "./FindClans";
import { InfoTab } from "./InfoTab";
import { JoinButton } from "./JoinButton";
import { MembersPage } from "./MembersPage";
import { RaidsTab } from "./RaidsTab";

/** The clan that the route names, or the player's own. */
export function ClanScreen() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const ownId = useGame(({ me }) => me?.clan?.id);
  // A missing id or a word gives NaN and "0" gives 0; both are falsy and lead to the own clan.
  const named = Number(id);
  // The key gives each id a fresh OtherClan, so an open members page doesn't carry over to the
  // next clan.
  return named && named !== ownId ? <OtherClan key={named} id={named} /> : <MyClan />;
}

/** What the one window shows, which stays open from face to face. */
type Face = Pick<ComponentProps<typeof GamePopup>, "title" | "tabs" | "onBack" | "children">;

const ClanWindow = (face: Face) => <GamePopup screen tall onClose={goBack} {...face} />;

const membersOf = (clan: ClanView, onBack: () => void): Face => ({
  title: "Members",
  onBack,
  children: <MembersPage clan={clan} />,
});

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
    // Shows the new state at once, "requested" as true and "cancelled" as false, before the reload
    // confirms it. A null result changes nothing here but still reloads, as the card may be out of
    // date.
    if (clan && result) replace({ ...clan, requested: result === "requested" });
    askAgain();
  };

  const face = (): Face => {
    // A 404 also replaces a clan already on show; after other errors a loaded clan stays.
    if (!clan || error?.status === 404) {
      return {
        title: "Clan",
        children: <Notice>{error ? "That clan is gone." : "Loading…"}</Notice>,
      };
    }
    if (members) return membersOf(clan, () => setMembers(false));
    const join = <JoinButton onCard clan={clan} onJoin={onJoin} />;
    return {
      title: "Clan",
      children: <InfoTab clan={clan} onMembers={() => setMembers(true)} join={join} />,
    };
  };
  // The faces are props rather than elements, so React updates one popup instead of mounting a new
  // one.
  return <ClanWindow {...face()} />;
}

/** The player's own clan, or where players without one find it or start their own. */
function MyClan() {
  // Here undefined means not loaded yet and null means no clan, so the two need separate checks.
  const clan = useGame((game) => game.clan);
  const summary = useGame(({ me }) => me?.clan);
  // One state serves both sets of tabs. The starting "chests" reads as "find" without a clan, and
  // "create" reads as "chests" once the new clan is there.
  const [tab, setTab] = useState<"info" | "raids" | "chests" | "find" | "create">("chests");
  const [members, setMembers] = useState(false);

  const { id, version, chests, requests } = summary ?? {};
  // Depends on the four values instead of the summary object, which may be new though nothing in
  // it changed.
  useEffect(() => {
    useGame.getState().loadClan();
  }, [id, version, chests, requests]);

  const face = (): Face => {
    if (clan === undefined) return { title: "Clan", children: <Notice>Loading…</Notice> };
    if (clan === null) {
      const starting = tab === "create";
      return {
        title: "Clans",
        tabs: (
          <PopupTabs
            value={starting ? "create" : "find"}
            onChange={setTab}
            tabs={[
              { key: "find", label: "Find", icon: "eye" },
              { key: "create", label: "Start one", icon: "build" },
            ]}
          />
        ),
        children: starting ? <CreateClan /> : <FindClans />,
      };
    }
    if (members) return membersOf(clan, () => setMembers(false));
    const shown = tab === "info" || tab === "raids" ? tab : "chests";
    // All three elements are created, but only the one picked by shown gets mounted.
    return {
      title: "My clan",
      tabs: (
        <PopupTabs
          value={shown}
          onChange={setTab}
          tabs={[
            { key: "info", label: "Info", icon: "shield", badge: clan.requests?.length },
            { key: "raids", label: "Raids", icon: "sword" },
            { key: "chests", label: "Chests", icon: "reward", badge: clan.chests?.length },
          ]}
        />
      ),
      children: {
        info: <InfoTab clan={clan} onMembers={() => setMembers(true)} />,
        raids: <RaidsTab />,
        chests: <ChestsTab clan={clan} />,
      }[shown],
    };
  };
  return <ClanWindow {...face()} />;
}
