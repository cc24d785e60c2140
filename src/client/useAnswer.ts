import { useEffect, useState } from "react";
import { callServer } from "./calls";
import { useGame } from "./game";

/**
 * What the server says under a path, for the one screen that asks. Another `turn` asks again; meanwhile,
 * and after a failure, the last answer stays. Null until the first; no path asks nothing.
 */
export function useAnswer<Reply>(path: string | null, turn?: unknown): Reply | null {
  const token = useGame((game) => game.token);
  const [held, setHeld] = useState<{ path: string; reply: Reply } | null>(null);
  useEffect(() => {
    if (!path || !token) return;
    let current = true;
    callServer<Reply>("GET", path).then(
      (answered) => {
        if (answered && current) setHeld({ path, reply: answered.reply });
      },
      () => {},
    );
    return () => {
      current = false;
    };
  }, [path, token, turn]);
  return held && (!path || held.path === path) ? held.reply : null;
}
