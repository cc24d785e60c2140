import { tokenStorage } from "./storage";

const KEY = "device-key";

/** The server's credential for this device: a guest's only way back to the Playhouse. */
export const deviceKey = {
  get: () => tokenStorage.get(KEY),
  set: (value: string) => tokenStorage.set(KEY, value),
  remove: () => tokenStorage.remove(KEY),
};

const GUEST = "guest-key";

type GuestKey = { playerId: number; key: string };

/**
 * The key of a guest who has not saved the account yet. It outlives a sign-in as somebody else, which
 * takes the device's own key.
 */
export const guestKey = {
  get: async (): Promise<GuestKey | null> => {
    const kept = await tokenStorage.get(GUEST);
    return kept ? JSON.parse(kept) : null;
  },
  set: (guest: GuestKey) => tokenStorage.set(GUEST, JSON.stringify(guest)),
  remove: () => tokenStorage.remove(GUEST),
};
