/** The browser has no Google sign-in; a browser test brings one of its own. */
declare global {
  var googleForTests: (() => Promise<string | null>) | undefined;
}

export const GOOGLE_FONT = "sans-serif";

export function googleAvailable(): boolean {
  return !!globalThis.googleForTests;
}

export async function googleToken(): Promise<string | null> {
  return globalThis.googleForTests?.() ?? null;
}
