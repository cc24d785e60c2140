import { useEffect, useRef, useState } from "react";
import { ApiError } from "./api";
import { callServer, renewIfRefused } from "./calls";
import { useGame } from "./game";

export type Answer<Reply> = {
  /** Null until the first; the last one stays while the next is fetched, and when that fails. */
  reply: Reply | null;
  /** Why the last try failed. Its status is 404 for what is not there, 0 without an answer. */
  error: ApiError | null;
};

type Held<Reply> = Answer<Reply> & { path: string };

/**
 * What the server says under a path, for the one screen that asks. Another `turn` asks again, and so does a
 * new connection after a failure; no path asks nothing.
 */
export function useAnswer<Reply>(path: string | null, turn?: unknown): Answer<Reply> {
  const token = useGame((game) => game.token);
  const connected = useGame((game) => game.connected);
  const [held, setHeld] = useState<Held<Reply> | null>(null);
  const [retry, setRetry] = useState(0);
  const failed = useRef(false);

  useEffect(() => {
    if (connected && failed.current) setRetry((count) => count + 1);
  }, [connected]);

  useEffect(() => {
    if (!path || !token) return;
    let current = true;
    const take = (answer: (last: Reply | null) => Answer<Reply>) => {
      if (!current) return;
      setHeld((last) => ({ path, ...answer(last?.path === path ? last.reply : null) }));
    };
    callServer<Reply>("GET", path).then(
      (answered) => {
        if (!answered) return;
        failed.current = false;
        take(() => ({ reply: answered.reply, error: null }));
      },
      (reason) => {
        failed.current = true;
        renewIfRefused(reason, token);
        const error = reason instanceof ApiError ? reason : new ApiError(String(reason), 0);
        take((reply) => ({ reply, error }));
      },
    );
    return () => {
      current = false;
    };
  }, [path, token, turn, retry]);

  if (!held || (path && held.path !== path)) return NOTHING;
  return held;
}

const NOTHING = { reply: null, error: null };
