/*
 * Draws the quest board as one full-screen gradient with a head on top and a single body below it.
 * The board's data comes from one hook and the open page and tab from another. The page then picks
 * the body: the ladder, the crib, one event, or else the lists. An event opened by the route is
 * looked up in the loaded lists, so the lists stand in its place until they hold it.
 */
import { LinearGradient } from "expo-linear-gradient";
import { router, useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { StatusBar, StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { eventSeason } from "@/rules";
import { goBack } from "@/ui/ways/goTo";
import { useInFront } from "@/ui/ways/inFront";
import { useBackKey } from "@/ui/windows/backKey";
import { cribShown } from "../crib/cribPhase";
import { CribQuestDetail } from "../crib/CribQuestDetail";
import { EventDetail } from "../event/EventDetail";
import { RealmLadder } from "../rankings/RealmLadder";
import { BoardHead } from "./BoardHead";
import { BoardLists } from "./BoardLists";
import { boardGround, type BoardPage, firstTab, pageTitle } from "./boardPages";
import { useBoard } from "./useBoard";

/** The quests of the hour, the day and the season, a page for each of them, and the realm's highscores. */
export function QuestBoardScreen() {
  const me = useGame((game) => game.me);
  return me && <QuestBoard me={me} />;
}

function QuestBoard({ me }: { me: PlayerState }) {
  // One tick a minute is enough here: it moves the hour for which useBoard loads and rechecks
  // whether the crib may be shown. Faster clocks live further down.
  const now = useNow(60_000);
  const { board, realm, crib, deeds, claim, pull } = useBoard(me, now);
  const { page, setPage, tab, setTab } = usePage();
  // The lists have no page to leave, so the head and the back key both get undefined there.
  const onBack = page === null ? undefined : () => setPage(null);
  useBackKey(onBack);

  const events = board ? Object.values(board).flat() : [];
  const event = events.find(({ id }) => id === page);
  const theme = event && eventSeason(event)?.theme;
  // A crib page whose crib is no longer shown gives null, and the body falls through to the lists.
  const bedtime = page === "crib" && cribShown(crib, now) ? crib : null;

  return (
    <LinearGradient colors={boardGround(page, event, tab)} style={s.screen}>
      {useInFront() && <StatusBar barStyle={theme ? "light-content" : "dark-content"} />}
      <BoardHead
        title={bedtime ? "GREAT BEDTIME" : pageTitle(page, event)}
        theme={theme}
        rank={realm?.myRank}
        onRealm={() => setPage("realm")}
        onBack={onBack}
        onClose={goBack}
      />
      {page === "realm" ? (
        <RealmLadder realm={realm} />
      ) : bedtime ? (
        <CribQuestDetail crib={bedtime} deeds={deeds} />
      ) : event ? (
        <EventDetail key={event.id} event={event} onClaim={claim} />
      ) : (
        <BoardLists
          board={board}
          crib={crib}
          tab={tab}
          onTab={setTab}
          onOpen={setPage}
          pull={pull}
        />
      )}
    </LinearGradient>
  );
}

/** The open page, first the one that the route asks for, and the tab behind it. */
function usePage() {
  const { event } = useLocalSearchParams<{ event?: string | string[] }>();
  // A parameter given twice arrives as an array, of which the first counts. A missing or empty one
  // becomes null, the lists.
  const asked: BoardPage = (Array.isArray(event) ? event[0] : event) || null;
  const [shown, setShown] = useState(asked);
  const [page, setPage] = useState(asked);
  const [tab, setTab] = useState(() => firstTab(asked));
  // State is set while rendering, so React renders again before the old page reaches the screen.
  // Without storing the new request first, this condition would stay true and loop. A request that
  // turns to null leaves the page as it is, so clearing the parameter in turnPage closes nothing.
  if (asked !== shown) {
    setShown(asked);
    if (asked) {
      setPage(asked);
      setTab(firstTab(asked));
    }
  }
  const turnPage = (next: BoardPage) => {
    setPage(next);
    // else nobody could ask for the same page again
    if (asked) router.setParams({ event: undefined });
  };
  return { page, setPage: turnPage, tab, setTab };
}

const s = StyleSheet.create({ screen: { flex: 1 } });
