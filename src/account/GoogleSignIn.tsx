import type { ReactNode } from "react";
import { currentSession } from "@/client/server/sessionNumber";
import { googleToken } from "./googleToken";
import { messageOf } from "./messageOf";

type Props = {
  onToken: (idToken: string) => void;
  /** Without it, failures are silent. */
  onError?: (message: string) => void;
  /** Draws the control that starts the sign-in, once that is ready. */
  children: (start: () => void, ready: boolean) => ReactNode;
};

/** Google sign-in around any control. */
export function GoogleSignIn({ onToken, onError, children }: Props) {
  async function start() {
    const session = currentSession();
    try {
      const token = await googleToken();
      // who has got in another way meanwhile keeps that Playhouse
      if (token && session === currentSession()) onToken(token);
    } catch (failure) {
      onError?.(messageOf(failure, "Google sign-in did not work. Please try again"));
    }
  }
  return children(start, true);
}
