import * as SecureStore from "expo-secure-store";

let lastTurn: Promise<unknown> = Promise.resolve();

/** The phone may finish two writes in the wrong order, and a removed token would come back. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => {});
  return turn;
}

const ROOM = "room";

/**
 * Android says nothing when a text doesn't fit on the disk, and forgets it with the app's end. It complains only where
 * one can't be removed.
 */
async function write(key: string, value: string): Promise<void> {
  const before = await SecureStore.getItemAsync(key).catch(() => null);
  await SecureStore.setItemAsync(key, value);
  try {
    await SecureStore.setItemAsync(ROOM, "?");
    await SecureStore.deleteItemAsync(ROOM);
  } catch (error) {
    // what counts as not kept must not come to the disk later
    if (before === null) await SecureStore.deleteItemAsync(key).catch(() => {});
    else await SecureStore.setItemAsync(key, before);
    throw error;
  }
}

/** Small texts that only this app can read and that outlive it. */
export const tokenStorage = {
  get: (key: string) => inTurn(() => SecureStore.getItemAsync(key)),
  set: (key: string, value: string) => inTurn(() => write(key, value)),
  remove: (key: string) => inTurn(() => SecureStore.deleteItemAsync(key)),
};
