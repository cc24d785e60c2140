import { forgetLists } from "./lists";
import { track, forgetPlayer } from "./phone/analytics";
import { onAppState } from "./phone/appState";
import { deviceKey, guestKey } from "./phone/deviceKey";
import { keptSecret } from "./phone/kept";
import { currentPushToken, registerForPush } from "./phone/push";
import { tokenStorage } from "./phone/storage";
import { connect, connectAndAskAgain } from "./realtime";
import type { PlayerState } from "./records/player";
import { ApiError, api, strangeAnswer } from "./server/api";
import { callServer } from "./server/callServer";
import { closeChannel } from "./server/channel";
import { SessionLost, onRefusedToken } from "./server/renewal";
import { currentSession, endSession, startSession } from "./server/sessionNumber";
import { checkSnapshot, forgetIdentity, setMe } from "./snapshot";
import { forgetSessionData, store } from "./state";
import { forgetWorld } from "./world/worldLoading";

const TOKEN = "session-token";

type SignInReply = { token: string; deviceKey?: string | null; state: PlayerState };

function isStatus(error: unknown, ...statuses: number[]): boolean {
  return error instanceof ApiError && statuses.includes(error.status);
}

/** A phone whose storage fails is one that has nothing stored. */
function quietly<Value>(storageWork: Promise<Value>): Promise<Value | null> {
  return storageWork.catch(() => null);
}

/**
 * Signs in and yields whether it counts: of two sign-ins at once the one started last wins, and a
 * sign-out in between wins too.
 */
async function signIn(
  path: string,
  body?: Record<string, string>,
  session = startSession(),
): Promise<boolean> {
  const answered = await callServer<SignInReply>("POST", path, body, null);
  if (!answered) return false;
  return signedIn(answered.reply, session, body?.deviceKey);
}

/** A guest's latest key, which the phone has had no room for. Perhaps no other one leads back to the Playhouse. */
let keyInHand: { playerId: number; key: string } | null = null;

function dropKeyInHand(playerId: number) {
  if (keyInHand?.playerId === playerId) keyInHand = null;
}

/** Keeps the way back on this phone. A key that has just signed in goes on to serve where there is no new one. */
async function remember(
  { token, deviceKey: newKey, state }: SignInReply,
  session: number,
  usedKey?: string,
): Promise<void> {
  const key = newKey ?? usedKey;
  try {
    await tokenStorage.set(TOKEN, token);
    // it would sign its owner in when this session ends, and be forgotten when this player signs out
    const othersKey = !key && (await deviceKey.isOthers(state.id));
    if (session !== currentSession()) return;
    if (key) await deviceKey.set(key, state.id);
    if (othersKey) await deviceKey.remove();
    dropKeyInHand(state.id);
  } catch {
    if (state.account.guest && key) keyInHand = { playerId: state.id, key };
    // a session that is only renewed goes on
    if (store.getState().me) return;
    // so does one that the phone can open again
    const keptKey = (await quietly(deviceKey.get())) ?? (await quietly(guestKey.get()))?.key;
    if (keptKey && [usedKey, newKey].includes(keptKey)) return;
    throw new Error("Your phone has no room left to remember you. Free some space and try again.");
  }
}

async function signedIn(reply: SignInReply, session: number, usedKey?: string): Promise<boolean> {
  if (typeof reply?.token !== "string") throw strangeAnswer();
  checkSnapshot(reply.state);
  await remember(reply, session, usedKey);
  if (session !== currentSession()) return false;
  // the key that renews a session may be another player's
  if (store.getState().me?.id !== reply.state.id) startSession();

  setMe(reply.state);
  enter(reply.token, reply.state);
  return true;
}

function enter(token: string, me: PlayerState) {
  store.setState({ token });
  connect(token);
  settleIn(token, me);
}

function settleIn(token: string, me: PlayerState) {
  registerForPush(token, "never");
  quietly(keepGuest(me));
}

/** Notes the way back to a guest's Playhouse, until the account is saved. */
async function keepGuest({ id, account }: PlayerState) {
  if (account.guest) {
    if (keyInHand?.playerId === id) await deviceKey.set(keyInHand.key, id);
    const key = await deviceKey.get();
    if (key) await guestKey.set({ playerId: id, key });
  } else {
    await forgetGuest(id);
  }
}

// a full phone may have room by now
onAppState(() => {
  const { me } = store.getState();
  if (me && keyInHand) quietly(keepGuest(me));
});

// once the account is saved, nobody gets in by playing as a guest
store.subscribe(({ me }, { me: before }) => {
  const saved = me?.id === before?.id && before?.account.guest && !me?.account.guest;
  if (saved) quietly(forgetGuest(before.id));
});

async function forgetGuest(playerId: number) {
  dropKeyInHand(playerId);
  if ((await guestKey.get())?.playerId === playerId) await guestKey.remove();
}

/** Signs in with the key that the server once gave this device; a refused key is dropped. */
async function signInWithDevice(key: string, session?: number): Promise<boolean> {
  try {
    return await signIn("/auth/device", { deviceKey: key }, session);
  } catch (error) {
    if (isStatus(error, 401)) await quietly(dropKey(key));
    throw error;
  }
}

async function dropKey(key: string) {
  if ((await deviceKey.get()) === key) await deviceKey.remove();
  if ((await guestKey.get())?.key === key) await guestKey.remove();
}

/** Runs once at the start, and ends signed in or not. */
export async function boot(): Promise<void> {
  try {
    if (await resume()) return;
    const key = await quietly(deviceKey.get());
    if (key && (await signInWithDevice(key))) track("logged_in", { method: "device" });
  } catch {
    // the login screen follows
  } finally {
    store.setState({ booted: true });
  }
}

/** Takes up the session of the last run; false when there is none or the server has ended it. */
async function resume(): Promise<boolean> {
  const token = await quietly(keptSecret(TOKEN));
  if (!token) return false;
  startSession();
  try {
    const me = await api<PlayerState>("GET", "/me", token);
    setMe(me);
    enter(token, me);
    renewToken(token);
  } catch (error) {
    if (isStatus(error, 401, 404)) {
      await quietly(tokenStorage.remove(TOKEN));
      return false;
    }
    store.setState({ token });
    connectAndAskAgain(token, error);
    onceThere(token, (me) => {
      settleIn(token, me);
      renewToken(token);
    });
  }
  return true;
}

/** For a start that has to wait for the server. */
function onceThere(token: string, go: (me: PlayerState) => void) {
  const stop = store.subscribe(({ me, token: held }) => {
    if (held === token && !me) return;
    stop();
    if (held === token && me) go(me);
  });
}

async function renewToken(token: string) {
  const isHeld = () => store.getState().token === token;
  try {
    const answered = await callServer<{ token?: string }>(
      "POST",
      "/auth/refresh",
      undefined,
      token,
    );
    const renewed = answered?.reply.token;
    if (!renewed || !isHeld()) return;
    await tokenStorage.set(TOKEN, renewed);
    if (isHeld()) store.setState({ token: renewed });
  } catch {
    // the old token still serves
  }
}

/** A guest who comes back gets the old Playhouse, not a new one in its place. */
export async function playAsGuest(): Promise<void> {
  for (const key of await keptKeys()) {
    try {
      if (await signInWithDevice(key)) track("logged_in", { method: "device" });
      return;
    } catch (error) {
      if (!isStatus(error, 401, 404)) throw error;
    }
  }
  if (await signIn("/auth/guest")) track("signed_up", { method: "guest" });
}

/**
 * The guest's comes first: the device's own may be that of somebody who has signed in since. Without an answer from
 * the phone's storage nobody knows whether an old Playhouse waits.
 */
async function keptKeys(): Promise<Set<string>> {
  try {
    const keys = [(await guestKey.get())?.key, await deviceKey.get(), keyInHand?.key];
    return new Set(keys.filter((key) => typeof key === "string"));
  } catch {
    throw new Error("Your phone did not say who played here last. Please try again.");
  }
}

export async function login(name: string, password: string): Promise<void> {
  const done = await signIn("/auth/login", { login: name, password });
  if (done) track("logged_in", { method: "password" });
}

export type Provider = "google" | "apple";

export async function loginWithProvider(provider: Provider, token: string): Promise<void> {
  if (await signIn("/auth/provider", { provider, token })) track("logged_in", { method: provider });
}

let renewals = 0;
let renewedAt = 0;

const CALM_MS = 60_000;

/** A server that refuses the tokens it has just given must not be stormed. */
function pauseBetweenRenewals(): Promise<void> {
  if (Date.now() - renewedAt > CALM_MS) renewals = 0;
  const pauseMs = renewals === 0 ? 0 : Math.min(1000 * 2 ** renewals, CALM_MS / 2);
  renewals++;
  return pauseMs === 0 ? Promise.resolve() : new Promise((done) => setTimeout(done, pauseMs));
}

/** The server no longer takes the token: the device's key opens the session again, unnoticed. */
async function renewSession(): Promise<void> {
  const session = currentSession();
  let keyRefused = false;
  try {
    await pauseBetweenRenewals();
    const key = await quietly(deviceKey.get());
    if (session !== currentSession()) return;
    if (key) {
      await signInWithDevice(key, session);
      renewedAt = Date.now();
      return;
    }
  } catch (error) {
    keyRefused = isStatus(error, 401);
  }
  if (session !== currentSession()) return;
  await clearSession();
  throw new SessionLost(keyRefused);
}

onRefusedToken(renewSession);

export async function logout(): Promise<void> {
  const { token, me } = store.getState();
  const session = endSession();
  const key = await quietly(deviceKey.get());
  if (token) {
    const notice = { pushToken: currentPushToken() ?? undefined, deviceKey: key ?? undefined };
    await api("POST", "/account/signout", token, notice).catch(() => {});
  }
  if (session !== currentSession()) return;
  await quietly(deviceKey.remove());
  if (me) await quietly(forgetGuest(me.id));
  await clearSession();
}

/** Ends the session on this device. */
export async function clearSession(): Promise<void> {
  endSession();
  if (store.getState().token) track("logged_out");
  forgetPlayer();
  forgetIdentity();
  closeChannel();
  await quietly(tokenStorage.remove(TOKEN));
  // screens may have asked for something during the wait
  endSession();
  forgetWorld();
  forgetLists();
  forgetSessionData();
}
