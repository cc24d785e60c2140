import { loadList } from "../lists";
import { track } from "../phone/analytics";
import { notePush } from "../pushedRecords";
import type { ChatMessage } from "../records/talk";
import { expectList } from "../server/api";
import { store } from "../state";
import { sendWords, withPushed, withRecord } from "../talk";

const KEPT_LINES = 100;

type Room = "chat" | "clanChat";

/** Puts a line at the end of its room, or in the place of its older copy. */
export function addLine(line: ChatMessage, room: Room = line.clanId ? "clanChat" : "chat"): void {
  notePush("chat", line.id);
  store.setState((state) => ({
    [room]: withRecord(state[room], line).slice(-KEPT_LINES),
  }));
}

export function removeLine(id: number): void {
  notePush("chat", id);
  const others = (line: ChatMessage) => line.id !== id;
  store.setState(({ chat, clanChat }) => ({
    chat: chat.filter(others),
    clanChat: clanChat.filter(others),
  }));
}

/** Loads the realm's room, or the clan's. */
export async function loadChat(clan = false): Promise<void> {
  const room: Room = clan ? "clanChat" : "chat";
  await loadList<ChatMessage[], void>(
    room,
    clan ? "/chat?clan=1" : "/chat",
    (lines, { pushed }) => {
      const state = store.getState();
      // the player may have changed clans meanwhile
      const here = ({ clanId }: ChatMessage) => !clan || clanId === state.me?.clan?.id;
      store.setState({
        [room]: withPushed(expectList(lines).filter(here), state[room], (id) => pushed("chat", id)),
      });
    },
  );
}

/** A report can be shared only with the clan. */
export async function sendChat(text: string, clan = false, reportId?: number): Promise<boolean> {
  const body = clan ? { text, clan: true, reportId } : { text };
  const room: Room = clan ? "clanChat" : "chat";
  const line = await sendWords<ChatMessage>(
    "/chat",
    body,
    (sent) => addLine(sent, room),
    () => store.getState()[room],
  );
  if (line) track("chat_sent", { length: text.length, clan });
  return line !== null;
}
