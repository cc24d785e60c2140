/*
 * Carries out what a player does with clans, from founding and joining to opening chests, and
 * keeps the own clan in the store. Views of that clan pass through one gate, which discards a clan
 * the player has left. Requests also bring a test that tells from later state or a fresh look
 * whether the deed went through although its answer was lost.
 */
import { type ClanRank, cleanText } from "@/rules";
import { loadList, watchOrder } from "../lists";
import { track } from "../phone/analytics";
import type { ClanForm, ClanView, OpenedClanChest } from "../records/clans";
import { expectJson, expectList, strangeAnswer } from "../server/api";
import { ask } from "../server/calls";
import { findInBag, look } from "../server/lostAnswers";
import { store } from "../state";

const myClanId = () => store.getState().me?.clan?.id;

/** Keeps an answer about the own clan, unless the player has changed clans since it was asked. */
function keepClan(askedIn: number | undefined) {
  return (clan: ClanView | null) => {
    // Null may pass, since it stands for having no clan.
    if (clan && typeof clan.id !== "number") throw strangeAnswer();
    // Asked in clan 7 by a player who is now in 9, a view of 7 is discarded and one of 9 is kept.
    // Either way the result is true, because it reports the deed and not the storing.
    if (myClanId() === askedIn || myClanId() === clan?.id) store.setState({ clan });
    return true;
  };
}

/** For a deed that is answered with the own clan. */
function keepAnswer() {
  // Read before the request goes out; read on arrival, the id could no longer reveal a change of
  // clan.
  const keep = keepClan(myClanId());
  const isNewest = watchOrder("/clan");
  return (clan: ClanView) => {
    // what was loaded meanwhile may be older or newer than this
    if (!isNewest()) void loadClan();
    return keep(clan);
  };
}

export async function loadClan(): Promise<void> {
  await loadList<ClanView | null, boolean>("clan", "/clan", (clan, { asked }) =>
    keepClan(asked.me?.clan?.id)(clan),
  );
}

export async function createClan(form: ClanForm): Promise<boolean> {
  const done = await ask("POST", "/clans", form, keepAnswer(), {
    tracks: ["clan_created", { public: form.public !== false }],
    grows: ({ clan }) => !!clan,
    whenDone: () => true,
  });
  return done ?? false;
}

export type JoinResult = "joined" | "requested" | "cancelled";

/** `asked` says whether a request is there already, which is taken back then. */
export async function joinClan(clanId: number, asked = false): Promise<JoinResult | null> {
  const take = (reply: { result: JoinResult }) => {
    const { result } = expectJson(reply);
    track("clan_join", { result });
    return result;
  };
  const result = await ask("POST", `/clans/${clanId}/join`, undefined, take, {
    whenDone: async () => {
      // The player's own state settles this without another request.
      if (myClanId() === clanId) return take({ result: "joined" });
      const path = `/clans/${clanId}`;
      // A missing flag counts as false, so a first request is done once the flag is true, and a
      // withdrawal once it is gone.
      const clan = await look<ClanView>(path, ({ requested = false }) => requested !== asked);
      return clan && take({ result: asked ? "cancelled" : "requested" });
    },
  });
  if (result === "joined") await loadClan();
  return result;
}

export async function leaveClan(): Promise<boolean> {
  const forget = () => {
    // The room holds lines of whichever clan is current, so the old ones go along with the clan.
    store.setState({ clan: null, clanChat: [] });
    return true;
  };
  const done = await ask("POST", "/clan/leave", undefined, forget, {
    grows: ({ clan }) => !clan,
    whenDone: forget,
  });
  return done ?? false;
}

type ClanChange = Partial<ClanForm> & {
  x?: number;
  y?: number;
  playerId?: number;
  accept?: boolean;
  rank?: ClanRank;
};

/** Whether the clan shows that an action is done. */
const isDone = {
  hive: ({ hiveX, hiveY }, { x, y }) => hiveX === x && hiveY === y,
  // All four fields must match, so the change has to hold the whole form: a name left out is
  // compared as an empty one.
  settings: (clan, { name = "", tag, description = "", public: open }) =>
    clan.name === name.trim() &&
    clan.tag === tag &&
    clan.public === open &&
    (clan.description ?? "") === cleanText(description.trim()),
  // Accepting and refusing both take the player off this list, so `accept` plays no part.
  requests: ({ requests = [] }, { playerId }) => !requests.some(({ id }) => id === playerId),
  rank: ({ memberList = [] }, { playerId, rank }) =>
    memberList.some((member) => member.id === playerId && member.rank === rank),
  kick: ({ memberList = [] }, { playerId }) => !memberList.some(({ id }) => id === playerId),
} satisfies Record<string, (clan: ClanView, change: ClanChange) => boolean>;

/**
 * The key picks the test and also ends the request's path, as in `/clan/kick`.
 */
export type ClanAction = keyof typeof isDone;

export async function clanAction(action: ClanAction, change: ClanChange): Promise<boolean> {
  const keep = keepAnswer();
  const done = await ask("POST", `/clan/${action}`, change, keep, {
    whenDone: async () => {
      const clan = await look<ClanView>("/clan", (now) => isDone[action](now, change));
      // A failed look leaves null, which ends as false below.
      return clan && keep(clan);
    },
  });
  return done ?? false;
}

export function openClanChests(ids: number[] | "all"): Promise<OpenedClanChest[] | null> {
  const take = ({ opened }: { opened: OpenedClanChest[] }) => {
    // With "all", only the reply tells which chests to take out of the view.
    const gone = new Set(expectList(opened).map(({ id }) => id));
    store.setState(({ clan }) => ({
      clan: clan && { ...clan, chests: clan.chests?.filter(({ id }) => !gone.has(id)) },
    }));
    return opened;
  };
  return ask("POST", "/clan/chests/open", { ids }, take, {
    // Negated so that fewer chests count as growth: going from 3 to 1 raises the value from -3 to
    // -1. Without a clan it is the lowest possible.
    grows: ({ clan }) => -(clan?.chests ?? Infinity),
    whenDone: findInBag,
  });
}
