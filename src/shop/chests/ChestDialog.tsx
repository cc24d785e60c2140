/*
 * Shows what a chest can hold and, once it is opened, the burst with its loot in the same sheet.
 * Pressing the button first looks for a missing resource, then asks the store, and a reward that
 * comes back mounts a ChestBurst. Until that burst reports its loot as shown, `opening` keeps the
 * sheet firm and the button busy.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import { shownChestContents, shownChestOdds, type ChestKey, type Reward } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { firstShort, type NeedKey } from "@/ui/popups/needs";
import { RefillPopup } from "@/ui/popups/refill";
import { Sheet } from "@/ui/windows/Sheet";
import { useGameDay } from "../useGameDay";
import { ChestArt } from "./ChestArt";
import { ChestBurst } from "./ChestBurst";
import { ChestContents } from "./ChestContents";
import { chestLook } from "./chestLooks";
import { openTitle } from "./chestOffer";
import { useChestOffer } from "./useChestOffer";

type Props = { chest: ChestKey; onClose: () => void };

/** What a chest can hold, and its opening. */
export function ChestDialog({ chest, onClose }: Props) {
  const offer = useChestOffer(chest);
  const { today, stale } = useGameDay();
  const live = useLiveResources();
  const [busy, run] = useBusy();
  const [opening, setOpening] = useState(false);
  // The last reward, with a running number that serves as the key of its burst. Two equal rewards
  // in a row still differ by number, so the second one plays too.
  const [opened, setOpened] = useState<{ count: number; reward: Reward } | null>(null);
  const [refill, setRefill] = useState<NeedKey | null>(null);
  const { name, amount, pays, left } = offer;
  // Only swaps are checked here before asking. For a chest that takes Sparkles this stays empty.
  const needs = pays ? { [pays]: amount } : {};
  const { icon, badge } = chestLook(chest, pays);
  const art = (size: number) => <ChestArt icon={icon} badge={badge} size={size} />;

  // Without live resources the check is skipped and the store decides. A shortage opens the refill
  // popup and sends nothing, and a refused opening leaves contents or earlier loot in place.
  const open = async () => {
    const short = live && firstShort(needs, live.resources);
    if (short) return setRefill(short);
    const reward = await run(() => useGame.getState().openChest(chest));
    if (!reward) return;
    // Must be set by the time the burst mounts: without animation its first effect already sets it
    // back to false.
    setOpening(true);
    setOpened((last) => ({ count: (last?.count ?? 0) + 1, reward }));
  };

  return (
    <Sheet
      visible
      firm={opening}
      title={name}
      icon={art(56)}
      footer={
        <CoachSpot id="chest:open" when={left > 0 && !opened} busy={busy}>
          <Button
            variant={amount === 0 ? "go" : "purple"}
            icon={amount === 0 ? "🎁" : undefined}
            title={openTitle(chest, offer, !!opened)}
            testID="open"
            disabled={left <= 0 || stale}
            busy={busy || opening}
            onPress={open}
          />
        </CoachSpot>
      }
      onClose={onClose}
    >
      {opened ? (
        <ChestBurst
          key={opened.count}
          art={art(140)}
          reward={opened.reward}
          onShown={() => setOpening(false)}
        />
      ) : (
        <ChestContents
          lines={shownChestContents(chest, offer.opened, today)}
          odds={shownChestOdds(chest, offer.opened)}
        />
      )}
      {refill && <RefillPopup resource={refill} needs={needs} onClose={() => setRefill(null)} />}
    </Sheet>
  );
}
