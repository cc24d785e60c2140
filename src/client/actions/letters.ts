import { loadList, unfollowList } from "../lists";
import { track } from "../phone/analytics";
import { notePush } from "../pushedRecords";
import type { Letter, LetterLord, LetterThread } from "../records/talk";
import { showToast } from "../screenRequests";
import { expectList } from "../server/api";
import { callServer } from "../server/callServer";
import { store } from "../state";
import { sendWords, withPushed, withRecord } from "../talk";

export async function loadLetterThreads(): Promise<void> {
  await loadList("letterThreads", "/letters", (threads: LetterThread[], { pushed }) => {
    const letterThreads = expectList(threads).map((thread) =>
      pushed("readThread", thread.playerId) ? { ...thread, unread: 0 } : thread,
    );
    store.setState({ letterThreads });
  });
}

/** Opens the thread with another player and yields who that is. */
export function openLetters(playerId: number): Promise<LetterLord | null> {
  store.setState({ readingLettersWith: playerId });
  return loadList(
    "letters",
    `/letters/${playerId}`,
    (reply: { letters?: Letter[]; lord: LetterLord }, { pushed }) => {
      const written = expectList(reply.letters ?? []);
      notePush("readThread", playerId);
      store.setState(({ letters, letterLords, letterThreads }) => ({
        letterLords: { ...letterLords, [playerId]: reply.lord },
        letters: {
          ...letters,
          [playerId]: withPushed(written, letters[playerId] ?? [], (id) => pushed("letter", id)),
        },
        letterThreads:
          letterThreads?.map((thread) =>
            thread.playerId === playerId ? { ...thread, unread: 0 } : thread,
          ) ?? null,
      }));
      return reply.lord;
    },
  );
}

/** Leaves a thread. Where another one has opened above it, that one stays open. */
export function closeLetters(playerId: number): void {
  if (store.getState().readingLettersWith !== playerId) return;
  unfollowList("letters");
  store.setState({ readingLettersWith: null });
}

export async function sendLetter(to: number, text: string): Promise<boolean> {
  const letter = await sendWords<Letter>(
    "/letters",
    { to, text },
    (sent) => addLetter(to, sent),
    () => store.getState().letters[to],
  );
  if (letter) track("letter_sent", { length: text.length });
  return letter !== null;
}

function addLetter(playerId: number, letter: Letter) {
  notePush("letter", letter.id);
  store.setState(({ letters }) => ({
    letters: { ...letters, [playerId]: withRecord(letters[playerId] ?? [], letter) },
  }));
}

/** A letter that has just been written, by the player (perhaps on another device) or to them. */
export async function receiveLetter(letter: Letter): Promise<void> {
  const { me, letters, readingLettersWith } = store.getState();
  if (!me) return;
  const mine = letter.fromId === me.id;
  const other = mine ? letter.toId : letter.fromId;
  // the open thread may still be on its way
  if (letters[other] || readingLettersWith === other) addLetter(other, letter);
  if (!mine) {
    // asking for the open thread marks the letter read; only then the inbox may count
    if (readingLettersWith === other) await callServer("GET", `/letters/${other}`).catch(() => {});
    else showToast("✉️ A new letter has arrived", "info");
  }
  if (store.getState().letterThreads) loadLetterThreads();
}
