import { useEffect, useRef, useState } from "react";
import { useGame } from "./game";
import { ApiError } from "./server/api";
import { callServer } from "./server/callServer";
import { mayBeDone } from "./server/failures";
import { renewIfRefused } from "./server/renewal";
import { tryAgain } from "./server/tryAgain";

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
 * What the server says under a path, for the one screen that asks. Another `turn` asks again, no path asks nothing.
 * What a bad line keeps away comes later, and of its failures in a row the screen hears of the first.
 */
export function useAnswer<Reply>(path: string | null, turn?: string | number): Asked<Reply> {
  const token = useGame((game) => game.token);
  const [held, setHeld] = useState<Held<Reply> | null>(null);
  const [times, setTimes] = useState(0);
  const question = [path, token, turn, times].join(" ");
  const asked = useRef({ path, question, forget() {} });

  const askAgain = () => setTimes((count) => count + 1);
  useEffect(() => {
    if (!path || !token) return;
    let current = true;
    const take = (answer: (last: Reply | null) => Answer<Reply>) => {
      if (!current) return;
      setHeld((last) => ({ path, question, ...answer(last?.path === path ? last.reply : null) }));
    };
    /** Yields whether there is nothing more to ask. */
    const ask = async (again = false) => {
      if (again) take((reply) => ({ reply, error: null }));
      try {
        const answered = current && (await callServer<Reply>("GET", path));
        if (answered) take(() => ({ reply: answered.reply, error: null }));
        return true;
      } catch (reason) {
        // the new token asks again
        if (renewIfRefused(reason, token)) return true;
        const lost = mayBeDone(reason);
        const error =
          reason instanceof ApiError ? reason : new ApiError((reason as Error).message, 0);
        if (!again || !lost) take((reply) => ({ reply, error }));
        return !lost;
      }
    };
    ask().then((over) => {
      if (!over) tryAgain(() => ask(true));
    });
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
