/*
 * Signs the player out on this phone, in one of two forms. With an account, one press is enough,
 * since the text names the ways back in. A guest would lose the Playhouse for good, so there the
 * press goes through `useArmed` and the button's title asks again. Both forms end in `leave`.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { Button } from "@/ui/controls/buttons";
import { useArmed } from "@/ui/controls/useArmed";
import { useTight } from "@/ui/scale";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { waysBack } from "../accountRules";
import { Dialog } from "./Dialog";

type Props = { me: PlayerState; onClose: () => void };

export function SignOutDialog({ me: { username, account }, onClose }: Props) {
  const [busy, setBusy] = useState(false);
  // `sure` turns the title into a question; `ask` is given `leave` instead of the button calling
  // it directly.
  const [sure, ask] = useArmed();
  const tight = useTight();
  const leave = () => {
    // for good: the dialog goes with the session
    setBusy(true);
    // `busy` is never set back, so "Keep playing" stays disabled once leaving has begun.
    useGame.getState().logout();
  };
  // Below the hooks, because React needs the same hooks to run on each render, even if `guest`
  // changes while the dialog is open.
  if (!account.guest) {
    return (
      <Dialog title="Disconnect device" onClose={onClose}>
        <T center style={s.ink}>
          {`Sign out of ${username} on this phone. Sign back in any time with your ${waysBack(account)}.`}
        </T>
        <Button title="Disconnect" variant="primary" icon="🚪" busy={busy} onPress={leave} />
      </Dialog>
    );
  }
  return (
    <Dialog title="Switch player" onClose={onClose}>
      <T center style={s.danger}>
        {`${username} isn't saved to an account. If you leave now, you can never come back to this Playhouse!`}
      </T>
      <Button
        title={sure ? "Really leave it forever?" : "Leave this Playhouse forever"}
        variant="danger"
        // on the narrowest phones the picture would cut off "forever"
        icon={tight ? undefined : "🚪"}
        busy={busy}
        onPress={() => ask(true, leave)}
      />
      <Button
        small
        title="Keep playing"
        variant="white"
        disabled={busy}
        style={s.stay}
        onPress={onClose}
      />
    </Dialog>
  );
}

const s = StyleSheet.create({
  ink: { color: colors.heading },
  danger: { color: colors.redDark },
  stay: { alignSelf: "center" },
});
