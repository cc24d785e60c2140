/*
 * Shows a key chest before and after it is opened. keyChestOffer works out from the player's
 * record whether the next opening is free, boosted or affordable, and the button follows from
 * that. Loot returned by the store mounts a numbered ChestBurst, and `opening` holds the sheet and
 * the button until the loot is in sight.
 */
import { useState } from "react";
import type { KeyChestLoot } from "@/client/actions/shopActions";
import { useGame } from "@/client/game";
import {
  keyChestName,
  seasonDef,
  shownKeyChestContents,
  shownKeyChestOdds,
  type KeyChestSize,
  type KeyChestTheme,
} from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { tokenTiles } from "@/ui/rewards/RewardTiles";
import { Tag } from "@/ui/Tag";
import { unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { Sheet } from "@/ui/windows/Sheet";
import { useGameDay } from "../useGameDay";
import { ChestBurst } from "./ChestBurst";
import { ChestContents } from "./ChestContents";
import { KeyChestArt } from "./KeyChestArt";
import { keyChestOffer } from "./keyChestOffer";

/** Tokens of a season that this app does not know have no picture. */
const knownTokens = (won: KeyChestLoot["seasonTokens"]) =>
  tokenTiles(
    won.flatMap(({ season: id, tokens }) => {
      // A season without a definition yields an empty list, which flatMap drops, so one unknown
      // season does not cost the player the sight of the other tokens.
      const season = seasonDef(id);
      return season ? [{ season, tokens }] : [];
    }),
  );

type Props = { size: KeyChestSize; theme: KeyChestTheme; onClose: () => void };

export function KeyChestDialog({ size, theme, onClose }: Props) {
  const me = useGame((game) => game.me);
  const { stale } = useGameDay();
  const [busy, run] = useBusy();
  // True from the moment the loot arrives until the burst calls `onShown`.
  const [opening, setOpening] = useState(false);
  // The count goes up with each opening and is the key of the burst, so the next chest starts from
  // the beginning.
  const [opened, setOpened] = useState<{ count: number; loot: KeyChestLoot } | null>(null);
  // Stands below the hooks, which React needs to run in the same order on each render.
  if (!me) return null;

  // Read anew on each render, so after an opening the button already speaks of the next one, for
  // example with a price once the free chest is gone.
  const { keys, cost, free, boost, affordable } = keyChestOffer(size, me);
  const held = `${cost} 🔑 ${unbroken(`(you have ${keys})`)}`;
  const word = opened ? "Open another" : "Open";
  // Has no check of the keys, since the button is disabled when the chest is not affordable or the
  // day is stale. No loot means the opening did not happen, and the dialog stays as it was.
  const open = async () => {
    const loot = await run(() => useGame.getState().openKeyChest(size, theme));
    if (!loot) return;
    setOpening(true);
    setOpened((last) => ({ count: (last?.count ?? 0) + 1, loot }));
  };
  // The title has three forms. With a cost of 7 it reads "Open · 7 🔑 (you have 9)" with 9 keys and
  // "Needs 7 🔑 (you have 2)" with 2, while a free chest says so whatever the keys. The boost tag
  // belongs to the view before the first opening and does not return after a burst.
  return (
    <Sheet
      visible
      firm={opening}
      title={keyChestName(theme, size)}
      icon={<KeyChestArt theme={theme} size={size} px={56} />}
      footer={
        <Button
          variant={free ? "go" : "purple"}
          icon={free ? "🎁" : undefined}
          title={free ? `${word} · FREE today` : affordable ? `${word} · ${held}` : `Needs ${held}`}
          testID="open"
          disabled={!affordable || stale}
          busy={busy || opening}
          onPress={open}
        />
      }
      onClose={onClose}
    >
      {opened ? (
        <ChestBurst
          key={opened.count}
          art={<KeyChestArt theme={theme} size={size} px={140} />}
          reward={opened.loot.reward}
          tokens={knownTokens(opened.loot.seasonTokens)}
          onShown={() => setOpening(false)}
        />
      ) : (
        <>
          {boost && (
            <Tag
              text="+50% inside: today's first chest bought with keys"
              color="#2fbf3a"
              size={13}
              lines={2}
            />
          )}
          <ChestContents
            lines={shownKeyChestContents(theme, size)}
            odds={shownKeyChestOdds(theme, size)}
          />
          <T dim center size={13}>
            Get 🔑 Quest Keys from stars on the daily quest and the season quests: 3, 7 and 11 keys.
            Tomorrow brings a new mix of chests.
          </T>
        </>
      )}
    </Sheet>
  );
}
