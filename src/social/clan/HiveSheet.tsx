/*
 * Lets the player type the tile of the clan's hive or fill in their own castle's. The fields hold
 * text, which typedTile turns into a tile; as long as it gives none, nothing can be saved. A
 * successful save closes the sheet.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { Button } from "@/ui/controls/buttons";
import { TileFields } from "@/ui/controls/TileFields";
import { useBusy } from "@/ui/controls/useBusy";
import { T } from "@/ui/text/Text";
import { typedTile, type TileText } from "@/ui/text/tileText";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";

type Props = { clan: ClanView; onClose: () => void };

const texts = (x: number, y: number): TileText => ({ x: String(x), y: String(y) });

/** Names the tile around which the clan gathers. */
export function HiveSheet({ clan, onClose }: Props) {
  const homeX = useGame(({ me }) => me?.castleX ?? 0);
  const homeY = useGame(({ me }) => me?.castleY ?? 0);
  // Read once on opening, so later changes to the clan don't overwrite what is being typed. With
  // ?? a hive at 0 is kept, and only a missing coordinate falls back to the castle's.
  const [text, setText] = useState(() => texts(clan.hiveX ?? homeX, clan.hiveY ?? homeY));
  const [busy, run] = useBusy();
  const closeThis = useOwnClose(onClose);
  const tile = typedTile(text);
  const save = () =>
    run(async () => {
      // The check on tile is needed although the button is disabled without one, since the fields'
      // onSubmit calls save as well. If the action gives nothing truthy, the sheet stays open with
      // the text.
      if (tile && (await useGame.getState().clanAction("hive", tile))) closeThis();
    });
  const button = (
    <Button icon="📍" title="Set the hive" disabled={!tile} busy={busy} onPress={save} />
  );
  return (
    <Sheet visible title="Move the hive" icon="📍" footer={button} onClose={onClose}>
      <T center>{"Every member sees the hive, even Newbies: it's where the clan gathers."}</T>
      <TileFields value={text} onChange={setText} onSubmit={save} />
      <Button
        small
        variant="white"
        title="Use my Playhouse"
        onPress={() => setText(texts(homeX, homeY))}
      />
    </Sheet>
  );
}
