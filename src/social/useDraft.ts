import { useEffect } from "react";
import { create } from "zustand";
import { serverNow, useGame } from "@/client/game";
import type { ChatMessage, Letter } from "@/client/records/talk";
import { findOwn } from "@/client/talk";

/** Words that came back unsent, and when they had been sent off. */
type Unsent = { words: string; at: number };
type Box = { text: string; unsent: Unsent[] };

const EMPTY: Box = { text: "", unsent: [] };

/** What players are writing, by who writes and to whom. It waits for them while they are elsewhere. */
const useBoxes = create<Record<string, Box>>(() => ({}));

export type Draft = {
  text: string;
  setText: (text: string) => void;
  limit: number;
  /** There is something to send, and it is not too long. */
  ready: boolean;
  send: () => Promise<void>;
};

type Options = {
  to: number | "chat";
  limit: number;
  /** Parts what came back from what was typed since. */
  gap: string;
  /** The lines or letters among which the words will stand. */
  list: ChatMessage[] | Letter[] | undefined;
  post: (text: string) => Promise<boolean>;
};

/**
 * What a player is writing. The box is empty as soon as it is sent. Words that did not go out come back before
 * whatever was typed since, in the order of sending, and leave again if they turn out to have arrived.
 */
export function useDraft({ to, limit, gap, list, post }: Options): Draft {
  const key = useGame(({ me }) => `${me?.id} to ${to}`);
  const text = useBoxes((boxes) => boxes[key]?.text ?? "");

  useEffect(() => {
    const missing = ({ words, at }: Unsent) => !findOwn<ChatMessage | Letter>(list, words, at);
    changeUnsent(key, gap, (unsent) => unsent.filter(missing));
  }, [key, gap, list]);

  const words = text.trim();
  const ready = words.length > 0 && words.length <= limit;
  const send = async () => {
    if (!ready) return;
    const sent = { words, at: serverNow() };
    useBoxes.setState({ [key]: EMPTY });
    if (await post(words)) return;
    changeUnsent(key, gap, (unsent) => [...unsent, sent].sort((a, b) => a.at - b.at));
  };
  return { text, setText: (next) => edit(key, gap, next), limit, ready, send };
}

/** How a text begins in which all of these words still stand. */
const beginning = (unsent: Unsent[], gap: string) =>
  unsent.map(({ words }) => words + gap).join("");

/** Words that came back are like any others as soon as their writer changes them. */
function edit(key: string, gap: string, text: string) {
  const { unsent } = useBoxes.getState()[key] ?? EMPTY;
  const unchanged = (text + gap).startsWith(beginning(unsent, gap));
  useBoxes.setState({ [key]: { text, unsent: unchanged ? unsent : [] } });
}

function changeUnsent(key: string, gap: string, change: (unsent: Unsent[]) => Unsent[]) {
  const { text, unsent } = useBoxes.getState()[key] ?? EMPTY;
  const next = change(unsent);
  if (next.length === unsent.length) return;
  const typed = text.slice(beginning(unsent, gap).length);
  const parts = [...next.map(({ words }) => words), ...(typed ? [typed] : [])];
  useBoxes.setState({ [key]: { text: parts.join(gap), unsent: next } });
}
