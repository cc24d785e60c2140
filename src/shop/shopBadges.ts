import { useEffect } from "react";
import { create } from "zustand";
import { serverNow, useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { tokenStorage } from "@/client/phone/storage";
import { dayKey } from "@/rules";
import { newOffers, readSeen, shopOffers, withSeen, type SeenOffers } from "./shopOffers";

const KEY = "shop-seen";

const useSeen = create<{ seen: SeenOffers | null }>(() => ({ seen: null }));
let asked = false;

/** Reads once in the app's life what the device remembers. */
async function load() {
  if (asked) return;
  asked = true;
  const text = await tokenStorage.get(KEY).catch(() => null);
  useSeen.setState({ seen: readSeen(text) });
}

/** The shop's offers of the game day, and a way to count those that the player has not looked at. */
export function useShopOffers() {
  const me = useGame((game) => game.me);
  const seen = useSeen((state) => state.seen);
  useNow(60_000); // the day may turn without any news
  useEffect(() => void load(), []);

  const today = dayKey(serverNow());
  const countNew = (ids: string[]) => newOffers(ids, seen, today);
  return { offers: shopOffers(me), today, countNew };
}

export function useShopBadge() {
  const { offers, countNew } = useShopOffers();
  return countNew(Object.values(offers).flat());
}

/** Takes offers out of the badges for the rest of their game day. */
export function markShopSeen(ids: string[], day: string) {
  const { seen } = useSeen.getState();
  if (!seen) return;
  const next = withSeen(seen, ids, day);
  if (next === seen) return;
  useSeen.setState({ seen: next });
  tokenStorage.set(KEY, JSON.stringify(next)).catch(() => {});
}
