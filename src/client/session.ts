import { track, forgetPlayer } from "./phone/analytics";
import { ApiError, api, strangeAnswer } from "./api";
import { callServer, currentSession, endSession, onRefusedToken, startSession } from "./calls";
import { closeChannel } from "./channel";
import { deviceKey } from "./phone/deviceKey";
import { forgetLists } from "./lists";
import type { PlayerState } from "./records/player";
import { currentPushToken, registerForPush } from "./phone/push";
import { connect, connectAndAskAgain } from "./realtime";
import { checkSnapshot, forgetIdentity, setMe } from "./snapshot";
import { forgetSessionData, store } from "./state";
import { tokenStorage } from "./phone/storage";
import { forgetWorld } from "./worldLoading";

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
async function signIn(path: string, body?: unknown): Promise<boolean> {
  const session = startSession();
  const answered = await callServer<SignInReply>("POST", path, body, null);
  return answered !== null && signedIn(answered.reply, session);
}

async function signedIn(reply: SignInReply, session: number): Promise<boolean> {
  if (typeof reply.token !== "string") throw strangeAnswer();
  checkSnapshot(reply.state);
  await tokenStorage.set(TOKEN, reply.token);
  if (session !== currentSession()) return false;
  if (reply.deviceKey) await deviceKey.set(reply.deviceKey);
  if (session !== currentSession()) return false;

  setMe(reply.state);
  enter(reply.token);
  return true;
}

function enter(token: string) {
  store.setState({ token });
  connect(token);
  registerForPush(token, "never");
}

/** Signs in with the key that the server once gave this device; a refused key is dropped. */
async function signInWithDevice(key: string): Promise<boolean> {
  try {
    return await signIn("/auth/device", { deviceKey: key });
  } catch (error) {
    if (isStatus(error, 401)) await quietly(deviceKey.remove());
    throw error;
  }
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
  const token = await quietly(tokenStorage.get(TOKEN));
  if (!token) return false;
  startSession();
  try {
    setMe(await api<PlayerState>("GET", "/me", token));
    enter(token);
    renewToken(token);
  } catch (error) {
    if (isStatus(error, 401, 404)) {
      await quietly(tokenStorage.remove(TOKEN));
      return false;
    }
    store.setState({ token });
    connectAndAskAgain(token, error);
  }
  return true;
}

async function renewToken(token: string) {
  const session = currentSession();
  try {
    const answered = await callServer<{ token?: string }>(
      "POST",
      "/auth/refresh",
      undefined,
      token,
    );
    const renewed = answered?.reply.token;
    if (!renewed) return;
    await tokenStorage.set(TOKEN, renewed);
    if (session === currentSession()) store.setState({ token: renewed });
  } catch {
    // the old token still serves
  }
}

/** A guest who comes back gets the old Playhouse, not a new one in its place. */
export async function playAsGuest(): Promise<void> {
  const key = await quietly(deviceKey.get());
  try {
    if (key) {
      if (await signInWithDevice(key)) track("logged_in", { method: "device" });
      return;
    }
  } catch (error) {
    if (!isStatus(error, 401)) throw error;
  }
  if (await signIn("/auth/guest")) track("signed_up", { method: "guest" });
}

export async function login(name: string, password: string): Promise<void> {
  const done = await signIn("/auth/login", { login: name, password });
  if (done) track("logged_in", { method: "password" });
}

export type Provider = "google" | "apple";

export async function loginWithProvider(provider: Provider, token: string): Promise<void> {
  if (await signIn("/auth/provider", { provider, token })) track("logged_in", { method: provider });
}

let renewing = false;

/** The server no longer takes the token: the device's key may open a new session unnoticed. */
async function signInAgain() {
  if (renewing) return;
  renewing = true;
  let session = currentSession();
  try {
    const key = await quietly(deviceKey.get());
    if (session !== currentSession()) return;
    if (!key) return await clearSession();
    const attempt = signInWithDevice(key);
    session = currentSession();
    await attempt;
  } catch {
    if (session === currentSession()) await clearSession();
  } finally {
    renewing = false;
  }
}

onRefusedToken(signInAgain);

export async function logout(): Promise<void> {
  const { token } = store.getState();
  const session = endSession();
  const key = await quietly(deviceKey.get());
  if (token) {
    const notice = { pushToken: currentPushToken() ?? undefined, deviceKey: key ?? undefined };
    await api("POST", "/account/signout", token, notice).catch(() => {});
  }
  if (session !== currentSession()) return;
  await quietly(deviceKey.remove());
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
