import { isSendable, keptRecord, keptSecret } from "./kept";
import { tokenStorage } from "./storage";

type OwnKey = { playerId: number; key: string };

const ownKeyIn = (name: string) => ({
  get: async (): Promise<OwnKey | null> => {
    const { playerId = 0, key } = (await keptRecord<OwnKey>(name)) ?? {};
    return isSendable(key) ? { playerId, key } : null;
  },
  set: (own: OwnKey) => tokenStorage.set(name, JSON.stringify(own)),
  remove: () => tokenStorage.remove(name),
});

const KEY = "device-key";
/** Names the key, too: of another key it says nothing. */
const owner = ownKeyIn("device-key-owner");

/** The server's credential for this device: a guest's only way back to the Playhouse. */
export const deviceKey = {
  get: () => keptSecret(KEY),
  set: (key: string, playerId: number) =>
    Promise.all([owner.set({ playerId, key }), tokenStorage.set(KEY, key)]),
  remove: () => Promise.all([owner.remove(), tokenStorage.remove(KEY)]),
  /** Whether it is known to open somebody else's account. */
  isOthers: async (playerId: number) => {
    // phones that noted no owner yet still know their guest
    const own = (await owner.get()) ?? (await guestKey.get());
    return !!own && own.playerId !== playerId && own.key === (await deviceKey.get());
  },
};

/**
 * The key of a guest who has not saved the account yet. It outlives a sign-in as somebody else, which
 * takes the device's own key.
 */
export const guestKey = ownKeyIn("guest-key");
