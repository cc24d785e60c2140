import { useEffect, useMemo, useState } from "react";
import { useGame } from "@/client/game";
import type { EventLists, EventView } from "@/client/records/events";
import type { PlayerState } from "@/client/records/player";
import type { LordRow, Ranking } from "@/client/records/rankings";
import { useAnswer } from "@/client/useAnswer";
import { addSeason } from "@/rules";
import { useCrib } from "../crib/useCrib";
import { type Claim, liveView, withClaims } from "../eventView";
import { usePull } from "../usePull";
import { boardOf } from "./boardItems";

const HOUR_MS = 3_600_000;

/** Changes with all that may have changed the server's lists. */
function scoreKey({ daily, hourly, quest, questRewards }: PlayerState): string {
  return [daily?.points, hourly?.id, hourly?.points, quest?.id, quest?.points, questRewards].join(
    " ",
  );
}

/** All that the quest board shows. It is loaded again when the hour turns and when the player scores. */
export function useBoard(me: PlayerState, now: number) {
  const turn = `${Math.floor(now / HOUR_MS)} ${scoreKey(me)}`;
  const events = useAnswer<EventLists>("/events", turn);
  const realm = useAnswer<Ranking<LordRow>>("/rankings", turn);
  const { crib, deeds, askAgain } = useCrib(turn);

  const loading = events.loading || realm.loading;
  const error = loading ? null : (events.error ?? realm.error);
  useEffect(() => {
    if (error) useGame.getState().showToast(error.message || "Could not load the quests");
  }, [error]);

  const listed = useMemo(() => {
    if (!events.reply) return null;
    // first of all: times, stars, prizes and colours come from them
    for (const { season } of Object.values(events.reply).flat()) if (season) addSeason(season);
    return boardOf(events.reply);
  }, [events.reply]);

  const [claims, setClaims] = useState<Claim[]>([]);
  const board = useMemo(() => {
    if (!listed) return null;
    const { active, ended, upcoming } = listed;
    const live = (views: EventView[]) =>
      views.map((view) => withClaims(liveView(view, me), claims));
    return { active: live(active), ended: live(ended), upcoming: live(upcoming) };
  }, [listed, me, claims]);

  /** Collects a star or the prize of an event. */
  async function claim({ event, what }: Claim): Promise<boolean> {
    const { claimStar, claimPrize } = useGame.getState();
    const done = what === "prize" ? await claimPrize(event) : await claimStar(event, what);
    if (done) setClaims((before) => [...before, { event, what }]);
    return done;
  }

  const pull = usePull(loading, () => {
    events.askAgain();
    realm.askAgain();
    askAgain();
  });

  return { board, realm: realm.reply, crib, deeds, claim, pull };
}
