import { tokenStorage } from "./storage";

const KEY = "device-key";

/** The server's credential for this device: a guest's only way back to the Playhouse. */
export const deviceKey = {
  get: () => tokenStorage.get(KEY),
  set: (value: string) => tokenStorage.set(KEY, value),
  remove: () => tokenStorage.remove(KEY),
};
