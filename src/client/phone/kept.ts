/** What the phone has kept of earlier runs. Whatever is spoiled counts as nothing: it must keep nobody out. */
import { tokenStorage } from "./storage";

/** Whether a token or key can be sent: in the head of a call, and without a server refusing it for its length. */
export const isSendable = (secret: unknown): secret is string =>
  typeof secret === "string" && /^[ -~]{1,8000}$/.test(secret);

export async function keptSecret(name: string): Promise<string | null> {
  const kept = await tokenStorage.get(name);
  return isSendable(kept) ? kept : null;
}

export async function keptRecord<Kept>(name: string): Promise<Partial<Kept> | null> {
  const text = await tokenStorage.get(name);
  try {
    const kept = JSON.parse(text ?? "null");
    return typeof kept === "object" && !Array.isArray(kept) ? kept : null;
  } catch {
    return null;
  }
}
