import { create } from "zustand";
import { useGame } from "@/client/game";

/** What players are writing, by who writes and to whom. It waits for them while they are elsewhere. */
const useDrafts = create<Record<string, string>>(() => ({}));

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
  to: number | "chat",
  limit: number,
  gap: string,
  post: (text: string) => Promise<boolean>,
): Draft {
  const key = useGame(({ me }) => `${me?.id} to ${to}`);
  const text = useDrafts((drafts) => drafts[key] ?? "");
  const setText = (next: string) => useDrafts.setState({ [key]: next });
  const words = text.trim();
  const ready = words.length > 0 && words.length <= limit;
  const send = async () => {
    if (!ready) return;
    setText("");
    if (await post(words)) return;
    const typed = useDrafts.getState()[key];
    setText(typed ? words + gap + typed : words);
  };
  return { text, setText, limit, ready, send };
}
