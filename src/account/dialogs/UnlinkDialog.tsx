/*
 * Asks before one way of signing in is taken off the account. `method` picks both the name in the
 * question and what `unlink` is called with.
 */
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { Button } from "@/ui/controls/buttons";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { methodName, type Method } from "../accountRules";
import { Dialog, ErrorText } from "./Dialog";
import { useSubmit } from "./useSubmit";

type Props = { me: PlayerState; method: Method; onClose: () => void };

export function UnlinkDialog({ me: { username, account }, method, onClose }: Props) {
  const { unlink } = useGame.getState();
  // Closing is all that follows a success. After a failure the dialog stays open, so that the
  // player can read the error.
  const { busy, error, run } = useSubmit(onClose);
  return (
    <Dialog title="Unlink" onClose={onClose}>
      <T center style={s.ink}>
        {`Stop signing in to ${username} with ${methodName(method, account)}?`}
      </T>
      <ErrorText error={error} />
      <Button
        title="Unlink"
        variant="danger"
        busy={busy}
        onPress={() => run(() => unlink(method))}
      />
    </Dialog>
  );
}

const s = StyleSheet.create({ ink: { color: colors.heading } });
