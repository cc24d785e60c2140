import * as SecureStore from "expo-secure-store";

let lastTurn: Promise<unknown> = Promise.resolve();

/** The phone may finish two writes in the wrong order, and a removed token would come back. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => {});
  return turn;
}

/** Small texts that only this app can read and that outlive it. */
export const tokenStorage = {
  get: (key: string) => inTurn(() => SecureStore.getItemAsync(key)),
  set: (key: string, value: string) => inTurn(() => SecureStore.setItemAsync(key, value)),
  remove: (key: string) => inTurn(() => SecureStore.deleteItemAsync(key)),
};
