/*
 * Shows a bundle as a chest card of the given width, and on a press opens a sheet with its blurb
 * and contents. It has no buy button and only informs.
 */
import { useState } from "react";
import type { Bundle } from "@/rules";
import { lootLines } from "@/ui/popups/medals";
import { Sheet } from "@/ui/windows/Sheet";
import { ChestArt } from "../chests/ChestArt";
import { Blurb, ContentsList } from "../offers/ContentsList";
import { artSize, ShelfCard } from "../store/ShelfCard";

const ROYAL = { face: "#d8344a", edge: "#a01f33" };

/** An offer that stands among the chests. */
export function OfferChestCard({ pack, width }: { pack: Bundle; width: number }) {
  const [open, setOpen] = useState(false);
  // One drawing for the card and the sheet's title: badge and overhang grow with the size, so at
  // 56 they are 23.52 and 3.36.
  const art = (size: number) => (
    <ChestArt icon="reward" badge="crown" size={size} badgeSize={0.42 * size} out={0.06 * size} />
  );
  return (
    <>
      <ShelfCard
        width={width}
        paint={ROYAL}
        title={pack.name}
        testID={`offer:${pack.id}`}
        onPress={() => setOpen(true)}
      >
        {art(artSize(width))}
      </ShelfCard>
      <Sheet visible={open} title={pack.name} icon={art(56)} onClose={() => setOpen(false)}>
        <Blurb text={pack.blurb} />
        <ContentsList title="This chest contains:" lines={lootLines(pack.items, pack.gems)} />
      </Sheet>
    </>
  );
}
