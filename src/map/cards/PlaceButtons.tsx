/*
 * Draws the two small head buttons for a place, both working on the same pin: one moves the map to
 * its coordinates, the other switches it on or off.
 */
import type { NewPin } from "@/client/records/player";
import { PinToggle } from "@/marches/places/PinToggle";
import { showOnMap } from "@/ui/ways/places";
import { HeadButton } from "./MedallionCard";

/** Finds a place on the map, and keeps it among the pins. */
export function PlaceButtons({ pin }: { pin: NewPin }) {
  // PinToggle knows whether the pin is kept and hands down the switch, so no state is held here.
  return (
    <>
      <HeadButton icon="📍" label="Show on the map" onPress={() => showOnMap(pin.x, pin.y)} />
      <PinToggle pin={pin}>
        {(pinned, toggle) => (
          <HeadButton
            icon="📌"
            label={pinned ? "Unpin" : "Pin for later"}
            on={pinned}
            onPress={toggle}
          />
        )}
      </PinToggle>
    </>
  );
}
