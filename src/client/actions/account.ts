import { track } from "../phone/analytics";
import { deviceKey } from "../phone/deviceKey";
import type { Account, PlayerState } from "../records/player";
import { showToast } from "../screenRequests";
import { callServer, renewing } from "../server/callServer";
import { askForState, catchUp } from "../server/catchUp";
import { mayBeDone } from "../server/failures";
import { watchGrowth } from "../server/lostAnswers";
import { SessionLost, isRefused } from "../server/renewal";
import { sendOnce } from "../server/sameRequest";
import { type Provider, logout } from "../session";
import { setMe } from "../snapshot";
import { store } from "../state";

type Body = Record<string, string | undefined>;

const post = (path: string, body: Body) => callServer<PlayerState>("POST", path, body);

/** Here a 401 may speak of a wrong password, too. Whether the session has ended, the player's state tells. */
const forAccount = <Reply>(call: () => Promise<Reply | null>) =>
  renewing(call, (token) =>
    askForState(callServer("GET", "/me", undefined, token)).then(() => false, isRefused),
  );

/** Changes of the password of which nobody knows whether they were made: their answers got lost. */
let unheard: Body[] = [];
store.subscribe(({ me }, { me: before }) => {
  if (unheard.length === 0 || me === before) return;
  if (me?.id !== before?.id || me?.account.email !== before?.account.email) unheard = [];
});

/**
 * Who gives the same old password again after a lost answer is not refused because the new one counts already. The
 * old one must be right: a phone left lying about lets nobody else in.
 */
async function postPassword(path: string, body: Body) {
  const mayCount = new Set([body.currentPassword]);
  for (const { currentPassword, password } of unheard) {
    if (mayCount.has(currentPassword)) mayCount.add(password);
  }
  let refusal: unknown;
  for (const currentPassword of mayCount) {
    try {
      const answered = await post(path, { ...body, currentPassword });
      unheard = [];
      return answered;
    } catch (error) {
      if (mayBeDone(error)) {
        unheard.push(body);
        throw error;
      }
      refusal ??= error;
    }
  }
  throw refusal;
}

/**
 * Changes the account. A failure is thrown: the account screens show it where it arose. `isSo` tells by the account
 * whether a change was made whose answer got lost.
 */
function change(
  path: string,
  body: Body,
  isSo: (account: Account) => boolean = () => false,
  onDone = () => {},
): Promise<void> {
  return sendOnce("POST", path, body, async () => {
    const isNew = watchGrowth(({ account }) => isSo(account));
    try {
      const answered = await forAccount(() => (body.password ? postPassword : post)(path, body));
      if (!answered) return;
      setMe(answered.reply);
    } catch (error) {
      if (!mayBeDone(error)) throw error;
      // the screen hears of the failure now, and later from the account whether it was one
      await askForState().catch(() => void catchUp());
      if (!isNew()) throw error;
    }
    onDone();
  });
}

/** The current password is needed only where the account has one. */
export function linkEmail(
  email: string,
  password: string,
  currentPassword?: string,
): Promise<void> {
  return change(
    "/account/email",
    { email, password, currentPassword },
    (account) => account.email?.toLowerCase() === email.toLowerCase(),
    () => track("account_linked", { method: "email" }),
  );
}

export function changePassword(currentPassword: string, password: string): Promise<void> {
  return change("/account/password", { currentPassword, password });
}

export function linkProvider(method: Provider, token: string): Promise<void> {
  return change(
    "/account/link",
    { provider: method, token },
    (account) => !!account[method],
    () => track("account_linked", { method }),
  );
}

export function unlink(method: Provider | "email"): Promise<void> {
  return change("/account/unlink", { method }, (account) => !account[method]);
}

/** `confirm` is the player's name as typed. */
export async function deleteAccount(confirm: string): Promise<void> {
  try {
    if (!(await forAccount(() => post("/account/delete", { confirm })))) return;
  } catch (error) {
    if (!(error instanceof SessionLost)) throw error;
    // the login screen alone would look like success
    if (!error.keyRefused)
      return showToast("Your account was not deleted. Sign in again to delete it.");
    // neither session nor device: it was deleted by an earlier try, whose answer got lost
  }
  track("account_deleted");
  await deviceKey.remove().catch(() => {});
  await logout();
}
