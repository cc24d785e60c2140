/*
 * Chooses the button that fits an item and carries out or starts its use. Tokens open an amount
 * dialog, speedups hand a job to `onSpeedup`, shields are used at once through the store, and
 * whatever is left gets a button that leads to another screen. The buttons with state are
 * components of their own, so `ItemAction` can return early without upsetting the order of hooks.
 */
import { useState } from "react";
import type { JobQueue } from "@/client/actions/cityActions";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import {
  CAKE_XP,
  HERO_COINS,
  ITEMS,
  RELICS,
  longerShieldOn,
  shardHero,
  type ItemType,
} from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { AmountDialog } from "@/ui/popups/AmountDialog";
import { tokenInfo } from "@/ui/popups/tokens";
import { formatDuration } from "@/ui/text/format";
import { openPlace } from "@/ui/ways/places";
import { travel } from "@/ui/ways/travel";
import { SpeedupUse } from "./SpeedupUse";

type Props = { item: ItemType; onSpeedup: (queue: JobQueue) => void };

/** Uses an item, or leads to where it is used. */
export function ItemAction({ item, onSpeedup }: Props) {
  const { speed, shieldHours } = ITEMS[item];
  // The first match wins, so an item that is a token never reaches the checks for speed or shield
  // hours.
  if (tokenInfo(item)) return <TokenUse item={item} />;
  if (speed) return <SpeedupUse item={item} onSpeedup={onSpeedup} />;
  if (shieldHours) return <ShieldUse item={item} />;
  const { title, go } = wayOf(item);
  return <Button small variant="info" title={title} testID={`go:${item}`} onPress={go} />;
}

type Way = { title: string; go: () => void };

/**
 * Falls through from the special kinds to the general one. What no branch catches is treated as a
 * hero's shard, so a new kind of item needs its branch above the last return.
 */
function wayOf(item: ItemType): Way {
  if (item === "eventKey") {
    return { title: "SHOP", go: () => openPlace("shop", { tab: "limited" }) };
  }
  if (Object.values(HERO_COINS).includes(item)) {
    return { title: "SHOP", go: () => openPlace("shop", { tab: "hero" }) };
  }
  if (item === "teleport") return { title: "MAP", go: floatAway };
  // A lookup that finds no XP is falsy and passes the item on to the next check.
  if (CAKE_XP[item]) return { title: "FEED", go: () => openPlace("heroes", { section: "feed" }) };
  if (RELICS.includes(item)) {
    return { title: "SET", go: () => openPlace("heroes", { section: "relics" }) };
  }
  return { title: "HERO", go: () => openPlace("heroes", { template: shardHero(item) }) };
}

/**
 * A balloon is spent on a tile of the map and not here, so the player gets the hint along with the
 * trip.
 */
function floatAway() {
  useGame.getState().showToast("Tap an empty tile on the map, then “Float here”", "info");
  travel("map");
}

function TokenUse({ item }: { item: ItemType }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button small title="USE" testID={`use:${item}`} onPress={() => setOpen(true)} />
      {open && <AmountDialog item={item} mode="use" onClose={() => setOpen(false)} />}
    </>
  );
}

/**
 * Reads both end times from the store, with 0 for a missing player, which means neither shield nor
 * lock. `now` moves on each second, so the button frees itself without a change in the store.
 */
function ShieldUse({ item }: { item: ItemType }) {
  const until = useGame(({ me }) => me?.shieldUntil ?? 0);
  const lockedUntil = useGame(({ me }) => me?.shieldLockUntil ?? 0);
  const now = useNow(1000);
  const [busy, run] = useBusy();
  const locked = lockedUntil > now;
  const longerOn = longerShieldOn(item, until, now);
  // The lock goes before the longer shield. With 60,000 ms of it left, `formatDuration` gets 60,
  // as it counts in seconds.
  const title = locked
    ? `⛔ ${formatDuration((lockedUntil - now) / 1000)}`
    : longerOn
      ? "LONGER ON"
      : "USE";
  return (
    <Button
      small
      title={title}
      testID={`use:${item}`}
      disabled={locked || longerOn}
      busy={busy}
      onPress={() => run(() => useGame.getState().useItem(item, { count: 1 }))}
    />
  );
}
