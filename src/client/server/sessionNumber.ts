let session = 0;
let ending = false;

/** Changes with every sign-in and sign-out. Whoever waited compares it before acting. */
export function currentSession(): number {
  return session;
}

/** Voids all that is still on its way for the session so far. */
export function startSession(): number {
  ending = false;
  return ++session;
}

export function endSession(): number {
  ending = true;
  return ++session;
}

export function isEnding(): boolean {
  return ending;
}
