/** What chat lines and letters have in common. */
import { cleanText } from "@/rules";
import type { ChatMessage, Letter } from "./records/talk";
import { strangeAnswer } from "./server/api";
import { write } from "./server/calls";
import { serverNow, store } from "./state";

type Words = ChatMessage | Letter;

/** Puts a record in the place of its older copy, or at the end. */
export function withRecord<Item extends { id: number }>(list: Item[], record: Item): Item[] {
  if (!list.some(({ id }) => id === record.id)) return [...list, record];
  return list.map((held) => (held.id === record.id ? record : held));
}

/** A list that was loaded while some of its records came, changed or went by push. */
export function withPushed<Item extends { id: number }>(
  loaded: Item[],
  held: Item[],
  pushed: (id: number) => boolean,
): Item[] {
  const news = held.filter(({ id }) => pushed(id));
  const gone = ({ id }: Item) => pushed(id) && !news.some((record) => record.id === id);
  return news.reduce(
    withRecord,
    loaded.filter((record) => !gone(record)),
  );
}

/** The player's own line or letter with these words, if it was written after `since`. */
export function findOwn<Kind extends Words>(
  list: Kind[] | undefined,
  words: string,
  since: number,
): Kind | undefined {
  const { me } = store.getState();
  const text = cleanText(words);
  return list?.find((one) => {
    const writer = "fromId" in one ? one.fromId : one.playerId;
    return writer === me?.id && one.text === text && one.createdAt >= since;
  });
}

/** Sends a line or a letter; `list` is where it will stand. Yields null when it did not get out. */
export function sendWords<Kind extends Words>(
  path: string,
  body: { text: string } & Record<string, unknown>,
  add: (sent: Kind) => void,
  list: () => Kind[] | undefined,
): Promise<Kind | null> {
  const since = serverNow();
  const take = (sent: Kind) => {
    if (sent?.id == null) throw strangeAnswer();
    add(sent);
  };
  return write(path, body, take, () => findOwn(list(), body.text, since));
}
