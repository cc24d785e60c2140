import type { PlayerState } from "@/client/records/player";
import { KEY_CHEST_COST, type KeyChestSize } from "@/rules";

type Opener = Pick<PlayerState, "items" | "keyChestFree" | "keyChestBoost">;

/** What a key chest takes at its next opening. */
export function keyChestOffer(size: KeyChestSize, me: Opener) {
  const keys = me.items.eventKey ?? 0;
  const cost = KEY_CHEST_COST[size];
  const free = size === "medium" && me.keyChestFree;
  // the free one leaves the boost to the first that is paid for
  return { keys, cost, free, boost: !free && me.keyChestBoost, affordable: free || keys >= cost };
}
