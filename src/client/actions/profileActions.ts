/*
 * Changes the player's own profile and notification settings, and fetches the player's state anew
 * where there is a token to ask with.
 */
import type { NotifyKind } from "@/rules";
import { act, ask, takeSnapshot, turn } from "../server/calls";
import { store } from "../state";

export async function refreshMe(): Promise<void> {
  if (store.getState().token) await ask("GET", "/me", undefined, takeSnapshot);
}

export function updateProfile(change: { username?: string; avatar?: string }): Promise<boolean> {
  const { username, avatar } = change;
  return act("/profile", {
    body: change,
    tracks: ["profile_changed", { name: username !== undefined, avatar: avatar !== undefined }],
    // A field left out is compared with itself and so always matches: a change of the avatar alone
    // is judged by the avatar alone.
    grows: (me) => me.username === (username ?? me.username) && me.avatar === (avatar ?? me.avatar),
  });
}

/** The switch moves at once and stays there, also when the server refuses. */
export function setNotify(patch: Partial<Record<NotifyKind, boolean>>): Promise<boolean> {
  store.setState(({ me }) => {
    if (!me) return {};
    // Kinds that the patch leaves out keep their value here, while the server is sent the patch
    // alone.
    const notify = { ...me.account.notify, ...patch };
    return { me: { ...me, account: { ...me.account, notify } } };
  });
  return turn("/settings/notify", patch);
}
