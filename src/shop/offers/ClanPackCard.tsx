/*
 * Offers a gift for the whole clan: a showcase card with its price, and a sheet from which it is
 * sent. Whether the pack was bought today is read in the card and handed to the sheet, so the two
 * agree. After a successful buy the sheet plays a reveal, and the end of that reveal closes the
 * sheet.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import type { CLAN_PACKS } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { lootLines } from "@/ui/popups/medals";
import { LootReveal } from "@/ui/rewards/LootReveal";
import { formatCompact, formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { openPlace } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import { useGameDay } from "../useGameDay";
import { ContentsList } from "./ContentsList";
import { offerArt } from "./offerArts";
import { offerHeadline } from "./offerHeadline";
import { OfferShowcase } from "./OfferShowcase";

/**
 * The type of one entry, taken from the list itself, so that it follows any change made there.
 */
type Pack = (typeof CLAN_PACKS)[number];

/** Milk for the whole clan, once a day. */
export function ClanPackCard({ pack }: { pack: Pack }) {
  // Counts as not bought while there is no player. Once true, the card shows Tomorrow for the
  // price and passes an empty priceSub, since leaving that out would bring back the showcase's
  // default words.
  const bought = useGame(({ me }) => me?.clanPacksToday.includes(pack.id) ?? false);
  const [open, setOpen] = useState(false);
  return (
    <>
      <OfferShowcase
        tag={`For you and every clan mate: ${offerHeadline(pack.items)}!`}
        art={offerArt(pack.id)}
        lines={lootLines(pack.items)}
        price={bought ? "Tomorrow" : formatCompact(pack.gems)}
        priceSub={bought ? "" : "sparkles"}
        note={bought ? "Bought today. It comes back after the daily reset" : "Once a day"}
        testID={`offer:${pack.id}`}
        onPress={() => setOpen(true)}
      />
      {open && <ClanPackSheet pack={pack} bought={bought} onClose={() => setOpen(false)} />}
    </>
  );
}

type SheetProps = { pack: Pack; bought: boolean; onClose: () => void };

/**
 * Mounted only while open, so the party and busy states start anew at each opening.
 */
function ClanPackSheet({ pack: { id, name, gems, items }, bought, onClose }: SheetProps) {
  // Falls back to 0 without a player, which leads to the button for more sparkles if the pack
  // costs anything.
  const held = useGame(({ me }) => me?.resources.gems ?? 0);
  const { stale } = useGameDay();
  const [busy, run] = useBusy();
  // Turned on by a successful buy and never turned off here: the reveal's end calls onClose, which
  // unmounts the sheet.
  const [party, setParty] = useState(false);
  // who has given the party lacks nothing for it
  const enough = bought || held >= gems;
  const price = formatNumber(gems);
  // Opens the reveal only if run gives back a truthy result; otherwise the sheet stays as it is
  // and the player can try again.
  const give = async () => {
    if (await run(() => useGame.getState().buyClanPack(id))) setParty(true);
  };
  // The order of the footer's cases matters. Bought comes first, because enough is true then as
  // well and would offer the pack a second time. With a price of 500 and 300 held, neither holds,
  // and the button leads to the Limited tab instead.
  return (
    <Sheet
      visible
      title={name}
      footer={
        bought ? (
          <Button variant="purple" disabled title="Back after the daily reset" />
        ) : enough ? (
          <Button
            variant="go"
            icon="💎"
            title={`Send to the clan · ${price}`}
            testID="buy"
            disabled={stale}
            busy={busy}
            onPress={give}
          />
        ) : (
          <Button
            variant="purple"
            icon="💎"
            title="Get more sparkles"
            onPress={() => openPlace("shop", { tab: "limited" })}
          />
        )
      }
      onClose={onClose}
    >
      <ContentsList title="Every clan mate's chest holds:" lines={lootLines(items)} />
      <T center size={15}>
        {enough
          ? "You and every clan mate get a clan chest with all of this inside, ready to open."
          : `This takes ${price} sparkles and you have ${formatNumber(held)}. The Limited tab has more.`}
      </T>
      {party && (
        <LootReveal
          title="PARTY TIME!"
          note="A clan chest with all this waits for you and every clan mate"
          loot={lootLines(items)}
          source={<Icon name="gems" size={120} />}
          color="#6fe0a0"
          onDone={onClose}
        />
      )}
    </Sheet>
  );
}
