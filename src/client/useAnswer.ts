import { useEffect, useRef, useState } from "react";
import { useGame } from "./game";
import { ApiError } from "./server/api";
import { callServer } from "./server/callServer";
import { catchUp } from "./server/catchUp";
import { renewIfRefused } from "./server/renewal";

export type Answer<Reply> = {
  /** Null until the first; the last one stays while the next is fetched, and when that fails. */
  reply: Reply | null;
  /** Why the last try failed. Its status is 404 for what is not there, 0 without an answer. */
  error: ApiError | null;
};

type Asked<Reply> = Answer<Reply> & {
  /** The server has still to answer. */
  loading: boolean;
  askAgain: () => void;
  /** Puts what an action has answered in the place of the last reply, and of one on its way. */
  replace: (reply: Reply) => void;
};

type Held<Reply> = Answer<Reply> & { path: string | null; question: string };

/**
 * What the server says under a path, for the one screen that asks. Another `turn` asks again, and so does,
 * after a failure, a line that works again; no path asks nothing.
 */
export function useAnswer<Reply>(path: string | null, turn?: string | number): Asked<Reply> {
  const token = useGame((game) => game.token);
  const connected = useGame((game) => game.connected);
  const [held, setHeld] = useState<Held<Reply> | null>(null);
  const [times, setTimes] = useState(0);
  const failed = useRef(false);
  const question = [path, token, turn, times].join(" ");
  const asked = useRef({ path, question, forget() {} });

  const askAgain = () => setTimes((count) => count + 1);
  useEffect(() => {
    if (connected && failed.current) askAgain();
  }, [connected]);

  useEffect(() => {
    if (!path || !token) return;
    let current = true;
    const take = (answer: (last: Reply | null) => Answer<Reply>) => {
      if (!current) return;
      setHeld((last) => ({ path, question, ...answer(last?.path === path ? last.reply : null) }));
    };
    callServer<Reply>("GET", path).then(
      (answered) => {
        if (!answered) return;
        failed.current = false;
        take(() => ({ reply: answered.reply, error: null }));
      },
      (reason) => {
        renewIfRefused(reason, token);
        const error = reason instanceof ApiError ? reason : new ApiError(String(reason), 0);
        // bad lines lose single calls and stay up. What gets lost again waits for a new connection
        if (error.status === 0 && !failed.current) catchUp().then(() => current && askAgain());
        failed.current = true;
        take((reply) => ({ reply, error }));
      },
    );
    const forget = () => void (current = false);
    asked.current = { path, question, forget };
    return forget;
  }, [path, token, question]);

  const replace = (reply: Reply) => {
    if (asked.current.path !== path) return;
    asked.current.forget();
    setHeld({ path, question: asked.current.question, reply, error: null });
  };
  const { reply, error } = held && (!path || held.path === path) ? held : NOTHING;
  return { reply, error, loading: !!path && held?.question !== question, askAgain, replace };
}

const NOTHING = { reply: null, error: null };
