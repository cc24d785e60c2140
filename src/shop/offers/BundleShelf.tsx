/*
 * Lists the bundles of one shelf that the player has not used up, each as a showcase that opens a
 * sheet with its contents. The packs already had are counted against each bundle's limit, and what
 * is left becomes the note under the card.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import { BUNDLES, type Bundle } from "@/rules";
import { lootLines } from "@/ui/popups/medals";
import { Sheet } from "@/ui/windows/Sheet";
import { StoreSection } from "../store/StoreSection";
import { Blurb, ContentsList } from "./ContentsList";
import { offerArt } from "./offerArts";
import { offerHeadline } from "./offerHeadline";
import { OfferShowcase } from "./OfferShowcase";

/**
 * Without a shelf, only bundles that name none themselves are matched.
 */
type Props = { shelf?: Bundle["shelf"]; title: string };

/** The offers of one shelf that the player can still have. */
export function BundleShelf({ shelf, title }: Props) {
  // With no player yet this is undefined, and each pack then counts as never had.
  const had = useGame(({ me }) => me?.packs);
  // A limit of 3 with 1 had leaves 2. A bundle without a limit keeps left undefined and stays,
  // while 0 or less drops it.
  const offers = BUNDLES.filter((pack) => pack.shelf === shelf)
    .map((pack) => ({ pack, left: pack.limit && pack.limit - (had?.[pack.id] ?? 0) }))
    .filter(({ left }) => left === undefined || left > 0);
  // Takes the section's title away too, once nothing is left to offer.
  if (offers.length === 0) return null;
  return (
    <StoreSection title={title} color="purple">
      {offers.map(({ pack, left }) => (
        <BundleCard key={pack.id} pack={pack} left={left} />
      ))}
    </StoreSection>
  );
}

/**
 * Each card keeps its own open state, so its sheet knows nothing of the others.
 */
function BundleCard({ pack, left }: { pack: Bundle; left?: number }) {
  const [open, setOpen] = useState(false);
  const { id, name, blurb, tag, items, gems, clanItems } = pack;
  const headline = `${offerHeadline(items, gems)}!`;
  // Built once for the showcase and the sheet, so both list the same things in the same order.
  const lines = lootLines(items, gems);
  const close = () => setOpen(false);
  return (
    <>
      <OfferShowcase
        tag={tag ? `${tag}: ${headline}` : headline}
        art={offerArt(id)}
        lines={lines}
        note={left === undefined ? undefined : `Limit: ${left} left`}
        testID={`offer:${id}`}
        onPress={() => setOpen(true)}
      />
      <Sheet visible={open} title={name} onClose={close}>
        <Blurb text={blurb} />
        <ContentsList
          lines={lines}
          extra={
            clanItems && (
              <ContentsList
                title="And a clan chest for every clan mate:"
                lines={lootLines(clanItems)}
              />
            )
          }
        />
      </Sheet>
    </>
  );
}
