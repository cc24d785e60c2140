/*
 * Lists trips as cards under two tabs, the player's own and the incoming ones. Both lists are read
 * whichever tab is open, since the tabs show both counts. The open tab then decides the list, the
 * text for an empty one, whether cards are drawn as an enemy's, and whether the helpers follow
 * below.
 */
import { useState } from "react";
import { HelpersList } from "@/buildings/HelpersSheet";
import { useGame } from "@/client/game";
import type { March } from "@/client/records/trips";
import { PillTabs } from "@/ui/controls/PillTabs";
import { useDeafened } from "@/ui/fingers";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { TripCard } from "./TripCard";

/**
 * Shared by both selectors, so that without a player they return the same list each time instead
 * of a new one.
 */
const NONE: March[] = [];

/** The player's own trips, and those of others that come for a pillow fight. */
export function MarchList() {
  const mine = useGame(({ me }) => me?.marches ?? NONE);
  const incoming = useGame(({ me }) => me?.incoming ?? NONE);
  const [tab, setTab] = useState<"mine" | "incoming">("mine");
  // Gets the number of own trips, also while the incoming tab is open.
  useDeafened(mine.length);
  const own = tab === "mine";
  const trips = own ? mine : incoming;
  return (
    <>
      <PillTabs
        value={tab}
        onChange={setTab}
        ground={colors.parchmentDark}
        tabs={[
          { key: "mine", label: `MY TRIPS (${mine.length})`, color: colors.blue },
          { key: "incoming", label: `INCOMING (${incoming.length})`, color: colors.red },
        ]}
      />
      {trips.length === 0 && (
        <T dim center>
          {own
            ? "No babies out playing. Tap something on the world map!"
            : "Nobody is coming at your Playhouse."}
        </T>
      )}
      {trips.map((march) => (
        <TripCard key={march.id} march={march} enemy={!own} />
      ))}
      {own && <HelpersList compact />}
    </>
  );
}
