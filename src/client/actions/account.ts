import { track } from "../phone/analytics";
import { deviceKey } from "../phone/deviceKey";
import type { PlayerState } from "../records/player";
import { ApiError } from "../server/api";
import { callServer } from "../server/calls";
import { type Provider, logout } from "../session";
import { setMe } from "../snapshot";

/** Changes the account. A failure is thrown: the account screens show it where it arose. */
async function change(path: string, body: unknown): Promise<boolean> {
  const answered = await callServer<PlayerState>("POST", path, body);
  if (answered) setMe(answered.reply);
  return answered !== null;
}

/** The current password is needed only where the account has one. */
export async function linkEmail(
  email: string,
  password: string,
  currentPassword?: string,
): Promise<void> {
  const done = await change("/account/email", { email, password, currentPassword });
  if (done) track("account_linked", { method: "email" });
}

export async function changePassword(currentPassword: string, password: string): Promise<void> {
  await change("/account/password", { currentPassword, password });
}

export async function linkProvider(method: Provider, token: string): Promise<void> {
  const done = await change("/account/link", { provider: method, token });
  if (done) track("account_linked", { method });
}

export async function unlink(method: Provider | "email"): Promise<void> {
  await change("/account/unlink", { method });
}

/** `confirm` is the player's name as typed. */
export async function deleteAccount(confirm: string): Promise<void> {
  try {
    if (!(await callServer("POST", "/account/delete", { confirm }))) return;
  } catch (error) {
    // an account that is gone was deleted by an earlier try, whose answer got lost
    if (!(error instanceof ApiError && [401, 404].includes(error.status))) throw error;
  }
  track("account_deleted");
  await deviceKey.remove().catch(() => {});
  await logout();
}
