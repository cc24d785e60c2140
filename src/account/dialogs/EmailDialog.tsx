/*
 * Saves an email and password to sign in with, or changes them. `save` checks the input, then runs
 * `linkEmail` through `useSubmit`, and a good answer ends in `finish`. When the answer is lost,
 * the effect watches the account instead and ends in `finish` too, once the new address turns up
 * there.
 */
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { mayBeDone } from "@/client/server/failures";
import { Button } from "@/ui/controls/buttons";
import { Field } from "@/ui/controls/Field";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { canDropEmail, emailProblem, isOwn } from "../accountRules";
import { Dialog, ErrorText } from "./Dialog";
import { useSubmit } from "./useSubmit";

type Props = { me: PlayerState; onClose: () => void; onUnlink: () => void };

function finish(onClose: () => void) {
  useGame.getState().showToast("Email saved: sign in with it on any phone!", "info");
  onClose();
}

export function EmailDialog({ me: { username, account }, onClose, onUnlink }: Props) {
  const { linkEmail } = useGame.getState();
  // Filled from the account when the dialog mounts; later changes of `account.email` don't
  // overwrite what is typed.
  const [email, setEmail] = useState(account.email ?? "");
  const [password, setPassword] = useState("");
  const [current, setCurrent] = useState("");
  const { busy, error, setError, run } = useSubmit(() => finish(onClose));
  /** A new address, if the answer to its saving got lost. */
  const [unheard, setUnheard] = useState("");
  // True once the account carries the address whose answer was lost. The first check keeps it
  // false while no address is awaited.
  const saved = !!unheard && isOwn(unheard, account.email);
  useEffect(() => {
    if (saved) finish(onClose);
  }, [saved, onClose]);

  function save() {
    const problem = emailProblem(email, password);
    if (problem) return setError(problem);
    const address = email.trim();
    // An address that the account already has proves nothing: if just the password changed,
    // `saved` would be true at once and report a success that nobody confirmed.
    const isNew = !isOwn(address, account.email);
    // Forgets the last try, so that the effect can't close the dialog on its address during this
    // one.
    setUnheard("");
    run(async () => {
      try {
        await linkEmail(address, password, account.hasPassword ? current : undefined);
      } catch (failure) {
        if (isNew && mayBeDone(failure)) setUnheard(address);
        // Passed on so that `useSubmit` still sees a failure, even if the account later shows that
        // the address was saved.
        throw failure;
      }
    });
  }

  return (
    <Dialog title="Email & password" onClose={onClose}>
      <T center size={14} style={s.ink}>
        {`Sign in with these on any phone to get back to ${username}.`}
      </T>
      <Field email placeholder="Email" value={email} onChange={setEmail} />
      {account.hasPassword && (
        <Field secret placeholder="Current password" value={current} onChange={setCurrent} />
      )}
      <Field
        secret
        placeholder={account.hasPassword ? "New password" : "Password (6+ characters)"}
        value={password}
        onChange={setPassword}
        onSubmit={save}
      />
      <ErrorText error={error} />
      <Button title="Save" icon="💾" busy={busy} onPress={save} />
      {canDropEmail(account) && (
        <Pressy accessibilityRole="button" hitSlop={10} style={s.drop} onPress={onUnlink}>
          <T bold size={13} style={s.soft}>
            Stop signing in with email
          </T>
        </Pressy>
      )}
    </Dialog>
  );
}

const s = StyleSheet.create({
  ink: { color: colors.heading },
  drop: { alignSelf: "center" },
  soft: { color: colors.slate },
});
