/*
 * Lets the player type a tile, starting from the one in the middle of the map, and hands it to
 * onGo once the text can be read as a tile. It does not close itself after that; the parent must
 * do so.
 */
import { useState } from "react";
import type { Tile } from "@/client/records/world";
import { WORLD_SIZE } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { TileFields } from "@/ui/controls/TileFields";
import { typedTile } from "@/ui/text/tileText";
import { Sheet } from "@/ui/windows/Sheet";
import { useMapCenter } from "./mapCenter";

type Props = { onClose: () => void; onGo: (tile: Tile) => void };

/** Leads to a tile whose numbers the player types. */
export function GoToSheet({ onClose, onGo }: Props) {
  // Read once and without subscribing, so a moving map cannot overwrite what is being typed.
  const [text, setText] = useState(() => {
    const { tile } = useMapCenter.getState();
    return { x: String(tile?.x ?? ""), y: String(tile?.y ?? "") };
  });
  const tile = typedTile(text);
  // The fields can submit while the button is disabled, hence the check.
  const go = () => tile && onGo(tile);
  return (
    <Sheet
      visible
      title="Go to"
      icon="📍"
      footer={
        <Button
          icon="📍"
          title={tile ? `Go to ${tile.x}, ${tile.y}` : `Pick 0–${WORLD_SIZE - 1}`}
          disabled={!tile}
          onPress={go}
        />
      }
      onClose={onClose}
    >
      <TileFields value={text} onChange={setText} onSubmit={go} />
    </Sheet>
  );
}
