import { addLine, removeLine } from "./actions/chat";
import { receiveLetter } from "./actions/letters";
import { receiveReport } from "./actions/reports";
import { reloadLists } from "./lists";
import { onOverdue } from "./overdue";
import { notePush } from "./pushedRecords";
import { callServer } from "./server/callServer";
import { askForState, catchUp } from "./server/catchUp";
import { type Listeners, openChannel, reconnections } from "./server/channel";
import { fail } from "./server/failures";
import { isRefused } from "./server/renewal";
import { setMe } from "./snapshot";
import { store } from "./state";
import { dropAreas, loadWantedArea } from "./world/worldAreas";
import { loadRallies, loadWorld } from "./world/worldLoading";

/** Begins the clan lines that call to a rally. */
const RALLY_CALL = "📯";

onOverdue(() => {
  const { token } = store.getState();
  if (token) refresh(token);
});

/** After a start without a snapshot. The channel alone would not do: some networks let only calls through. */
export function connectAndAskAgain(token: string, error: unknown): void {
  connect(token);
  fail(error, token);
  void catchUp();
}

/** Opens the server's channel in place of the last one. */
export function connect(token: string): void {
  store.setState({ connected: false });
  const listeners: Listeners = {
    connect: () => welcome(token),
    disconnect: () => store.setState({ connected: false }),
    state: (me) => {
      try {
        setMe(me);
      } catch (error) {
        fail(error, token);
      }
    },
    march: (march) => {
      notePush("march", march.id);
      store.setState(({ marches }) => ({ marches: { ...marches, [march.id]: march } }));
    },
    marchEnded: (id) => {
      notePush("march", id);
      store.setState(({ marches }) => ({ marches: without(marches, id) }));
    },
    object: (object) => {
      notePush("object", object.id);
      store.setState(({ objects }) => ({ objects: { ...objects, [object.id]: object } }));
    },
    objectRemoved: (id) => {
      notePush("object", id);
      store.setState(({ objects }) => ({ objects: without(objects, id) }));
    },
    chat: (line) => {
      addLine(line);
      if (line.clanId && line.text.startsWith(RALLY_CALL)) loadRallies();
    },
    chatRemoved: removeLine,
    letter: receiveLetter,
    report: receiveReport,
  };
  // the session may have ended
  openChannel(token, listeners, () => refresh(token));
}

function without<Item>(items: Record<number, Item>, id: number): Record<number, Item> {
  const { [id]: _gone, ...others } = items;
  return others;
}

/** The channel is up. What changed before is unheard of, so all that was loaded is asked for again. */
function welcome(token: string) {
  if (reconnections() > 0) {
    store.setState({ connected: true, worldLoaded: false });
    loadWorld();
  } else {
    store.setState({ connected: true });
    dropAreas();
    loadWantedArea();
  }
  reloadLists();
  refresh(token);
}

async function refresh(token: string) {
  try {
    await askForState(callServer("GET", "/me", undefined, token));
  } catch (error) {
    const { token: held } = store.getState();
    if (isRefused(error) && held && held !== token) return connect(held);
    fail(error, token);
    if (!isRefused(error)) void catchUp();
  }
}
