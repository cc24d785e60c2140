import { loadList } from "../lists";
import { track } from "../phone/analytics";
import type { ClanForm, ClanView, OpenedClanChest } from "../records/clans";
import { expectList, strangeAnswer } from "../server/api";
import { ask } from "../server/calls";
import { store } from "../state";

const myClanId = () => store.getState().me?.clan?.id;

/** Keeps an answer about the own clan, unless the player has changed clans since it was asked. */
function keepClan(askedIn: number | undefined) {
  return (clan: ClanView | null) => {
    if (clan && typeof clan.id !== "number") throw strangeAnswer();
    if (myClanId() === askedIn || myClanId() === clan?.id) store.setState({ clan });
    return true;
  };
}

export async function loadClan(): Promise<void> {
  await loadList<ClanView | null, boolean>("clan", "/clan", (clan, { asked }) =>
    keepClan(asked.me?.clan?.id)(clan),
  );
}

export function findClans(search = ""): Promise<ClanView[] | null> {
  const path = `/clans?search=${encodeURIComponent(search)}`;
  return ask("GET", path, undefined, (found: ClanView[]) => expectList(found));
}

export async function createClan(form: ClanForm): Promise<boolean> {
  const keep = keepClan(myClanId());
  const done = await ask("POST", "/clans", form, (clan: ClanView) => {
    keep(clan);
    track("clan_created", { public: form.public !== false });
    return true;
  });
  return done ?? false;
}

export type JoinResult = "joined" | "requested" | "cancelled";

export async function joinClan(clanId: number): Promise<JoinResult | null> {
  const path = `/clans/${clanId}/join`;
  const result = await ask("POST", path, undefined, (reply: { result: JoinResult }) => {
    track("clan_join", { result: reply.result });
    return reply.result;
  });
  if (result === "joined") await loadClan();
  return result;
}

export async function leaveClan(): Promise<boolean> {
  const done = await ask("POST", "/clan/leave", undefined, () => {
    store.setState({ clan: null, clanChat: [] });
    return true;
  });
  return done ?? false;
}

export type ClanAction = "hive" | "settings" | "requests" | "rank" | "kick";

export async function clanAction(action: ClanAction, body?: unknown): Promise<boolean> {
  return (await ask("POST", `/clan/${action}`, body, keepClan(myClanId()))) ?? false;
}

export function openClanChests(ids: number[] | "all"): Promise<OpenedClanChest[] | null> {
  return ask("POST", "/clan/chests/open", { ids }, ({ opened }: { opened: OpenedClanChest[] }) => {
    const gone = new Set(expectList(opened).map(({ id }) => id));
    store.setState(({ clan }) => ({
      clan: clan && { ...clan, chests: clan.chests?.filter(({ id }) => !gone.has(id)) },
    }));
    return opened;
  });
}
