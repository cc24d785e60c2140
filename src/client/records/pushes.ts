import type { SentState } from "./player";
import type { Report } from "./reports";
import type { ChatMessage, Letter } from "./talk";
import type { March } from "./trips";
import type { WorldObject } from "./world";

/** What the server pushes, by event. Of what has gone it tells the id. */
export type Pushes = {
  state: SentState;
  march: March;
  marchEnded: number;
  object: WorldObject;
  objectRemoved: number;
  chat: ChatMessage;
  chatRemoved: number;
  letter: Letter;
  report: Report;
};
