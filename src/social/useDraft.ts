import { useState } from "react";

export type Draft = {
  text: string;
  setText: (text: string) => void;
  limit: number;
  /** There is something to send, and it is not too long. */
  ready: boolean;
  send: () => Promise<void>;
};

/**
 * What a player is writing. The box is empty as soon as it is sent; words that did not go out come back
 * before whatever was typed since, parted from it by `gap`.
 */
export function useDraft(
  limit: number,
  gap: string,
  post: (text: string) => Promise<boolean>,
): Draft {
  const [text, setText] = useState("");
  const words = text.trim();
  const ready = words.length > 0 && words.length <= limit;
  const send = async () => {
    if (!ready) return;
    setText("");
    if (await post(words)) return;
    setText((typed) => (typed ? words + gap + typed : words));
  };
  return { text, setText, limit, ready, send };
}
