/*
 * Wraps `useCall` for the dialogs: adds a buzz for the outcome and a check of the session.
 */
import { haptic } from "@/client/phone/haptics";
import { currentSession } from "@/client/server/sessionNumber";
import { useCall } from "../useCall";

/** Runs a dialog's call; `onDone` follows once it went well. */
export function useSubmit(onDone: () => void) {
  const { run: runCall, ...call } = useCall();

  async function run(action: () => Promise<void>) {
    const session = currentSession();
    const done = await runCall(action);
    haptic(done ? "success" : "warning");
    // A session that changed during the call gets no `onDone`, which was meant for the earlier
    // one.
    if (done && session === currentSession()) onDone();
  }

  return { ...call, run };
}
