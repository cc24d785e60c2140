import { useState } from "react";
import { useGame } from "@/client/game";
import { HudIcon, HudTile } from "@/ui/hud/HudTile";
import { Sheet } from "@/ui/windows/Sheet";
import { MarchFooter } from "./MarchFooter";
import { MarchList } from "./MarchList";

type Props = { visible: boolean; onClose: () => void };

export const TripsSheet = (window: Props) => (
  <Sheet {...window} title="Your trips" icon="march" footer={<MarchFooter />}>
    <MarchList />
  </Sheet>
);

/** The HUD's tile that opens the trips. */
export function TripsTile({ onPress }: { onPress: () => void }) {
  const count = useGame(({ me }) => me?.marches.length);
  return (
    <HudTile label="Your trips" testID="trips" badge={count} onPress={onPress}>
      <HudIcon name="march" />
    </HudTile>
  );
}

/** Babies are under way, or clan mates' babies sleep over. */
export const useAnyTrips = () =>
  useGame(({ me }) => Boolean(me?.marches.length || me?.guests.length));

/** The trips, in the Map's corner. */
export function TripsButton() {
  const any = useAnyTrips();
  const [open, setOpen] = useState(false);
  return (
    <>
      {any && <TripsTile onPress={() => setOpen(true)} />}
      <TripsSheet visible={open} onClose={() => setOpen(false)} />
    </>
  );
}
