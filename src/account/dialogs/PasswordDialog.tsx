/*
 * Changes the player's password, with the current one sent along. The new password is typed twice
 * and checked on the phone by `passwordProblem`; then `changePassword` runs through `useSubmit`,
 * and a success brings a toast and closes the dialog. A failure leaves it open with the error.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import { Button } from "@/ui/controls/buttons";
import { Field } from "@/ui/controls/Field";
import { passwordProblem } from "../accountRules";
import { Dialog, ErrorText } from "./Dialog";
import { useSubmit } from "./useSubmit";

export function PasswordDialog({ onClose }: { onClose: () => void }) {
  const { changePassword, showToast } = useGame.getState();
  const [current, setCurrent] = useState("");
  const [password, setPassword] = useState("");
  const [again, setAgain] = useState("");
  const { busy, error, setError, run } = useSubmit(() => {
    showToast("Password changed", "info");
    onClose();
  });

  function change() {
    const problem = passwordProblem(password, again);
    // The problem takes the same error line as a failed call, and no call is made.
    if (problem) return setError(problem);
    run(() => changePassword(current, password));
  }

  return (
    <Dialog title="Change password" onClose={onClose}>
      <Field secret placeholder="Current password" value={current} onChange={setCurrent} />
      <Field secret placeholder="New password" value={password} onChange={setPassword} />
      <Field
        secret
        placeholder="New password again"
        value={again}
        onChange={setAgain}
        onSubmit={change}
      />
      <ErrorText error={error} />
      <Button title="Change it" icon="🔑" busy={busy} onPress={change} />
    </Dialog>
  );
}
