/** Whether the City has drawn since the player signed in; the game loader waits for it. */
let drawn = false;
let waiter: (() => void) | null = null;

export function cityDrawn() {
  drawn = true;
  waiter?.();
}

/** A new sign-in waits for a fresh draw. */
export function resetCityDrawn() {
  drawn = false;
}

/** Calls `tell` at the City's draw, at once if it has drawn already. Gives the way out. */
export function awaitCity(tell: () => void) {
  waiter = tell;
  if (drawn) tell();
  return () => {
    if (waiter === tell) waiter = null;
  };
}
