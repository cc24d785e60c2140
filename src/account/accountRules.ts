import type { Account } from "@/client/records/player";
import type { Provider } from "@/client/session";
import { EMAIL_PATTERN } from "@/rules";

export type Method = Provider | "email";

const PASSWORD_MIN = 6;

/** What is wrong with a new e-mail and its password, before the server is asked. */
export function emailProblem(email: string, password: string): string | null {
  if (!EMAIL_PATTERN.test(email.trim())) return "That email does not look right";
  if (password.length < PASSWORD_MIN) return "The password needs at least 6 characters";
  return null;
}

export function passwordProblem(password: string, again: string): string | null {
  if (password.length < PASSWORD_MIN) return "The new password needs at least 6 characters";
  if (password !== again) return "The new passwords are not the same";
  return null;
}

/** Where the player can still get in without the e-mail. */
export function canDropEmail({ email, apple, google }: Account): boolean {
  return !!email && (!!apple || !!google);
}

/** How the player can sign in again, such as "email or Google". */
export function waysBack({ email, apple, google }: Account): string {
  return [email && "email", apple && "Apple", google && "Google"].filter(Boolean).join(" or ");
}

/** What an unlinked method is called. */
export function methodName(method: Method, { email }: Account): string {
  if (method === "email") return email || "email";
  return method === "apple" ? "Apple" : "Google";
}

/** Whether a typed name or address is the player's `own`, however it is written. */
export function isOwn(typed: string, own?: string | null): boolean {
  return typed.trim().toLowerCase() === own?.toLowerCase();
}
