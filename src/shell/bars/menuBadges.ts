/*
 * Counts what waits behind each tile of the game menu and adds it up. The counting is a plain
 * function of player, settings and shop count; the hook feeds it from the stores and keeps the
 * result until one of these changes.
 */
import { useMemo } from "react";
import { useGame } from "@/client/game";
import { shownHeroNeed, useSettings, type DeviceSettings } from "@/client/phone/deviceSettings";
import type { PlayerState } from "@/client/records/player";
import { heroNeed, HEROES } from "@/rules";
import { useShopBadge } from "@/shop/shopBadges";

type Waiting = Pick<PlayerState, "unreadReports" | "questRewards" | "heroes" | "items" | "clan">;
type Shown = Pick<DeviceSettings, "badgeRank" | "badgeTier">;

/** How much waits behind the tiles of the game menu. */
export function menuBadges(me: Waiting | null, settings: Shown, shop: number) {
  const counts = {
    reports: me?.unreadReports ?? 0,
    quest: me?.questRewards ?? 0,
    heroes: me ? heroesWaiting(me, settings) : 0,
    clan: (me?.clan?.chests ?? 0) + (me?.clan?.requests ?? 0),
    shop,
  };
  // The sum is taken before `total` joins the object, so it never counts itself. A new entry in
  // `counts` is added to it without further work.
  return { ...counts, total: Object.values(counts).reduce((sum, count) => sum + count) };
}

function heroesWaiting({ heroes, items }: Waiting, settings: Shown): number {
  // Goes through the heroes of the rules, not the owned ones, since one still to be woken can wait
  // too: ten `shardRanger` and no heroes give 1. "capped" is truthy and must be ruled out by name.
  return Object.keys(HEROES).filter((template) => {
    const owned = heroes.find((hero) => hero.template === template);
    const need = shownHeroNeed(heroNeed(template, owned, items), settings);
    return need && need !== "capped";
  }).length;
}

export type MenuBadges = ReturnType<typeof menuBadges>;

export function useMenuBadges(): MenuBadges {
  const me = useGame((game) => game.me);
  // Each switch is picked alone, so other settings cause no new draw and the memo compares plain
  // values.
  const badgeRank = useSettings((settings) => settings.badgeRank);
  const badgeTier = useSettings((settings) => settings.badgeTier);
  const shop = useShopBadge();
  return useMemo(
    () => menuBadges(me, { badgeRank, badgeTier }, shop),
    [me, badgeRank, badgeTier, shop],
  );
}
