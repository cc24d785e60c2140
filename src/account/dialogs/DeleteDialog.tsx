/*
 * Asks for the player's name before the account is deleted. What is typed both unlocks the button
 * and is handed to `deleteAccount`; `useSubmit` runs that call and supplies the busy state and the
 * error shown above the button.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { Button } from "@/ui/controls/buttons";
import { Field } from "@/ui/controls/Field";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { isOwn } from "../accountRules";
import { Dialog, ErrorText } from "./Dialog";
import { useSubmit } from "./useSubmit";

type Props = { me: PlayerState; onClose: () => void };

export function DeleteDialog({ me: { username }, onClose }: Props) {
  const { deleteAccount } = useGame.getState();
  // The name shows as a mere placeholder and is not filled in: the button stays locked until
  // `isOwn` accepts the typed text as `username`. The call then gets that text as typed.
  const [typed, setTyped] = useState("");
  // the deletion signs out, and the dialog goes with the session
  const { busy, error, run } = useSubmit(() => {});
  return (
    <Dialog title="Delete account" onClose={onClose}>
      <T center style={s.danger}>
        {`This deletes ${username} for good: your Playhouse, babies, heroes, items and sparkles. It can't be undone.`}
      </T>
      <T center size={14} style={s.ink}>
        Type your player name to confirm:
      </T>
      <Field placeholder={username} value={typed} onChange={setTyped} />
      <ErrorText error={error} />
      <Button
        title="Delete forever"
        variant="danger"
        icon="🗑️"
        disabled={!isOwn(typed, username)}
        busy={busy}
        onPress={() => run(() => deleteAccount(typed))}
      />
    </Dialog>
  );
}

const s = StyleSheet.create({
  ink: { color: colors.heading },
  danger: { color: colors.redDark },
});
