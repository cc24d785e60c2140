/*
 * Runs the whole buddies screen against a fake server that the test answers or refuses request by
 * request. The first view is always answered in `open`; after that, the tests follow deals,
 * refusals, searches and a return to the screen, checking which requests go out and what shows
 * afterwards. The last two tables test the log's texts directly, without a screen.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { BuddyCard, BuddyLogEntry, BuddyView } from "@/client/records/buddies";
import { TestScreen } from "@/ui/testing";
import { server } from "../testServer";
import { agoText, entryTexts } from "./activityTexts";
import { BuddiesScreen } from "./BuddiesScreen";

// Only `api` is replaced; the rest of the module stays real.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const buddy = (id: number, name: string, more: Partial<BuddyCard> = {}): BuddyCard => ({
  ...{ id, name, avatar: "knight", gifts: { grass: 0.0125 }, price: 1000 },
  ...more,
});
const bo = buddy(2, "Bo");
const view = (more: Partial<BuddyView> = {}): BuddyView => ({
  ...{ me: buddy(1, "Sleepyhead"), log: [], candy: 0, buddies: [], slots: 2, cap: 0, help: {} },
  ...more,
});
/**
 * An example player whose candy, kept as `gold`, is set while the other resources stay.
 */
const state = (gold: number) => {
  const me = examplePlayer();
  return { ...me, resources: { ...me.resources, gold } };
};

async function open(first: BuddyView) {
  useGame.setState({ me: state(1234.7), token: "night", toast: null });
  render(
    <TestScreen>
      <BuddiesScreen />
    </TestScreen>,
  );
  await server.answer("GET /buddies", first);
}
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const toast = () => useGame.getState().toast?.text;

beforeEach(() => {
  jest.useFakeTimers();
  server.start();
});

test("one deal at a time, and its answer shows until the server is asked again", async () => {
  await open(view({ buddies: [bo], cap: 0 }));
  screen.getByText("1/2");
  // A cap of 0 is still a cap and gets its note; only an undefined one has none. There is one note
  // for each biome.
  expect(screen.getAllByText("Max +0.00% (Buddy Clubhouse)")).toHaveLength(3);
  await press("DROP");
  // Pressed again while the first deal is unanswered; only one request may have gone out.
  fireEvent.press(screen.getByText("DROP"));
  expect(server.asked()).toEqual(["POST /buddies/drop"]);
  expect(await server.answer("POST /buddies/drop", { buddies: view(), state: state(5) })).toEqual({
    buddyId: 2,
  });
  expect(toast()).toBe("You let Bo go");
  screen.getByText("No buddies yet: adopt some in the ADOPT tab!");
});

test("who was adopted from their own card is there on the way back", async () => {
  await open(view());
  // Loses the focus and gains it again, upon which the screen must ask for the buddies anew.
  for (const focused of [false, true]) {
    const buddies = <BuddiesScreen />;
    await act(async () => screen.rerender(<TestScreen focused={focused}>{buddies}</TestScreen>));
  }
  await server.answer("GET /buddies", view({ buddies: [bo] }));
  screen.getByText("1/2");
});

test("a refused deal says why, and shows what has changed meanwhile", async () => {
  await open(view({ candy: 250 }));
  await press("ACTIVITY");
  await press("COLLECT");
  await server.refuse("POST /buddies/collect", 409, "There is no buddy candy to collect");
  expect(toast()).toBe("There is no buddy candy to collect");
  // After a refusal the view is fetched again. This one has no candy, so COLLECT ends up disabled.
  await server.answer("GET /buddies", view());
  expect(screen.getByRole("button", { name: "COLLECT" })).toBeDisabled();
});

test("players are found by what one can pay or by name, and adopted while there is room", async () => {
  await open(view());
  await press("ADOPT");
  const resting = buddy(3, "Pia", { lockedUntil: Date.now() + HOUR });
  // Milo costs 1234.8 and the player has 1234.7, so he is too dear by a tenth.
  const found = [bo, resting, buddy(4, "Milo", { price: 1234.8 })];
  // The most to pay is sent without its fraction: 1234.7 becomes 1234.
  await server.answer("GET /buddies/search?min=0&max=1234", found);
  screen.getByText("RESTING");
  screen.getByText("TOO DEAR");
  // The first ADOPT on the screen is the tab, the second is Bo's button.
  await act(async () => void fireEvent.press(screen.getAllByText("ADOPT")[1]));
  // One buddy in a single slot leaves no room for another.
  const buddies = view({ buddies: [bo], slots: 1 });
  await server.answer("POST /buddies/adopt", { buddies, state: state(234) });
  expect(toast()).toBe("Bo is your buddy now!");
  expect(screen.getAllByText("NO SLOT")).toHaveLength(2);

  const field = screen.getByPlaceholderText(/^Search by name/);
  // The blanks around the name are dropped and the one inside is encoded, as the request below
  // shows.
  fireEvent.changeText(field, " Lady Bo ");
  await press("FIND");
  fireEvent.changeText(field, "Milo");
  await press("FIND");
  // The later search is answered first. The answer to the earlier one then finds its list gone, so
  // Pia must not appear.
  await server.answer("GET /buddies/search?name=Milo", [found[2]]);
  await server.answer("GET /buddies/search?name=Lady%20Bo", [resting]);
  expect(screen.queryByText("Pia")).toBeNull();
  // The same name again, which must still send a new request.
  await press("FIND");
  await server.refuse("GET /buddies/search?name=Milo", 500);
  screen.getByText("Nobody found.");
});

// Halves round up, so 90 minutes read as 2 h. The unit is chosen before rounding: a millisecond
// short of an hour is still 60 min.
test.each([
  [30_000, "1 min ago"],
  [HOUR - 1, "60 min ago"],
  [90 * MINUTE, "2 h ago"],
  [24 * HOUR, "1 days ago"],
  [36 * HOUR, "2 days ago"],
])("what is %d ms old happened %s", (age, text) => expect(agoText(1000, 1000 + age)).toBe(text));

// Without another player's name, a lost buddy went to "?" and a dropped one "back home". An
// unknown kind gives an empty text instead of failing.
test.each<[Partial<BuddyLogEntry>, string, string]>([
  [{ kind: "adopted", buddyName: "Bo" }, "Bo", "You adopted: Bo"],
  [{ kind: "lost", buddyName: "Bo" }, "Bo", "Adopted away by: ?"],
  [{ kind: "adoptedMe", otherName: "Pia" }, "Pia", "Adopted you: Pia"],
  [{ kind: "dropped", buddyName: "Bo" }, "Bo", "You let go of: back home"],
  [{ kind: "swapped" as never, buddyName: "Bo" }, "Bo", ""],
])("%j reads %s: %s", (entry, who, what) =>
  expect(entryTexts(entry as BuddyLogEntry)).toEqual({ who, what }),
);
