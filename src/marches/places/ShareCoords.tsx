/*
 * Offers to send a place to a chat. The caller draws the control that opens the sheet, and `Rooms`
 * inside it sends the finished message to the chosen room, then reports and closes.
 */
import { useState, type ReactNode } from "react";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { coordsMessage } from "./coords";

type Props = {
  /** What the place is called. */
  label: string;
  x: number;
  y: number;
  /** Draws the control that opens the sheet. */
  children: (open: () => void) => ReactNode;
};

/** Tells others of a place in the clan's or the realm's chat. */
export function ShareCoords({ label, x, y, children }: Props) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      {children(() => setOpen(true))}
      <Sheet visible={open} title="Share this spot" icon="💬" onClose={close}>
        <Rooms message={coordsMessage(label, x, y)} onClose={close} />
      </Sheet>
    </>
  );
}

function Rooms({ message, onClose }: { message: string; onClose: () => void }) {
  // Without a clan only the realm's button is shown.
  const inClan = useGame(({ me }) => Boolean(me?.clan));
  const closeOwn = useOwnClose(onClose);
  const [, run] = useBusy();
  // Returns the press handler for a room, so both buttons share one `run`.
  const share = (room: "clan" | "realm") => () =>
    run(async () => {
      const { sendChat, showToast } = useGame.getState();
      // If sending fails, the sheet stays open with its message and neither buzz nor toast claims
      // success.
      if (!(await sendChat(message, room === "clan"))) return;
      haptic("success");
      showToast(`Shared in ${room} chat`, "info");
      closeOwn();
    });
  // Only the shown text goes through `unbroken`; the chat gets the message as it was. The `$` ties
  // the pattern to the coordinates at the end, so a label that contains some itself is left alone.
  return (
    <>
      <T dim center>
        {message.replace(/X: \d+ Y: \d+$/, unbroken)}
      </T>
      {inClan && <Button title="Clan chat" icon="🐝" onPress={share("clan")} />}
      <Button title="Realm chat" icon="🌍" variant="info" onPress={share("realm")} />
    </>
  );
}
