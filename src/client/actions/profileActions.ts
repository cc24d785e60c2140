import type { NotifyKind } from "@/rules";
import { act, ask, takeSnapshot, turn } from "../server/calls";
import { store } from "../state";

export async function refreshMe(): Promise<void> {
  if (store.getState().token) await ask("GET", "/me", undefined, takeSnapshot());
}

export function updateProfile(change: { username?: string; avatar?: string }): Promise<boolean> {
  return act("/profile", change, "profile_changed", {
    name: change.username !== undefined,
    avatar: change.avatar !== undefined,
  });
}

/** The switch moves at once and stays there, also when the server refuses. */
export function setNotify(patch: Partial<Record<NotifyKind, boolean>>): Promise<boolean> {
  store.setState(({ me }) => {
    if (!me) return {};
    const notify = { ...me.account.notify, ...patch };
    return { me: { ...me, account: { ...me.account, notify } } };
  });
  return turn("/settings/notify", patch);
}
