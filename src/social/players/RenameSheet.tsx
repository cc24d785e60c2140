/*
 * Lets the player type a new name and sends it through updateProfile in the game state. The price,
 * the balance and the free first change are read live, so button and texts follow while the sheet
 * is open. The sheet closes after a rename only once the update reports success.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import { NAME_MAX, RENAME_COST } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { Field } from "@/ui/controls/Field";
import { useBusy } from "@/ui/controls/useBusy";
import { Avatar } from "@/ui/pictures/Avatar";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";

export function RenameSheet({ onClose }: { onClose: () => void }) {
  const username = useGame(({ me }) => me?.username ?? "");
  const avatar = useGame(({ me }) => me?.avatar);
  const free = useGame(({ me }) => !!me?.account.freeRename);
  // Gems can be fractional. Rounding down keeps 4,999.9 from being shown as 5,000 while the button
  // still refuses the price.
  const sparkles = useGame(({ me }) => Math.floor(me?.resources.gems ?? 0));
  // The current name is only the starting value; later changes to it leave the typed text alone.
  const [typed, setTyped] = useState(username);
  const [busy, run] = useBusy();
  const closeThis = useOwnClose(onClose);

  // Compared and sent without outer spaces, so adding a space to the current name does not count
  // as a new one.
  const name = typed.trim();
  const payable = free || sparkles >= RENAME_COST;
  const cost = formatNumber(RENAME_COST);
  const rename = () =>
    run(async () => {
      // On a false answer the sheet stays open with the typed name, ready for another try.
      if (await useGame.getState().updateProfile({ username: name })) closeThis();
    });
  return (
    <Sheet
      visible
      bareIcon
      icon={<Avatar avatar={avatar} size={100} />}
      title="Rename"
      footer={
        <Button
          icon={free ? "✏️" : "💎"}
          title={free ? "Rename · free" : `Rename · ${cost}`}
          disabled={name === username || !payable}
          busy={busy}
          onPress={rename}
        />
      }
      onClose={onClose}
    >
      <Field
        autoFocus
        placeholder="Player name"
        maxLength={NAME_MAX}
        value={typed}
        onChange={setTyped}
      />
      <T dim center size={13}>
        3-16 letters, numbers or _. You can sign in with this name too.
      </T>
      <T bold center style={{ color: payable ? colors.greenDark : colors.redDark }}>
        {free
          ? "Your first new name is free!"
          : `A new name costs 💎 ${cost} · you have 💎 ${formatNumber(sparkles)}`}
      </T>
    </Sheet>
  );
}
