import { act, fireEvent, screen } from "@testing-library/react-native";
import { router, useLocalSearchParams } from "expo-router";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { ClanSummary } from "@/client/records/player";
import { useWalls } from "@/ui/fingers";
import { renderOnScreen } from "@/ui/testing";
import { server } from "../testServer";
import { ClanScreen } from "./ClanScreen";

// Just api is replaced; the module's other exports stay real, so code that relies on them behaves
// as in the app.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));
/**
 * Jest lifts jest.mock calls above the other statements and lets their factories name outer
 * variables only if these begin with "mock", so the prefix has to stay.
 */
const mockNavigation = { isFocused: jest.fn(() => true) };
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  useLocalSearchParams: jest.fn(),
  // Reads mockNavigation when a component renders, not when the factory runs, since the constant
  // may not be set that early.
  useNavigation: () => mockNavigation,
  router: { dismissTo: jest.fn() },
}));

const bears = {
  id: 7,
  tag: "ZZZ",
  name: "Sleepy Bears",
  public: false,
  leader: "Bo",
  members: 3,
  power: 12_345,
};
const own = {
  ...bears,
  myRank: 4,
  memberList: [],
  chests: [{ id: 1, level: 2, from: "Bo", monster: "goblins" }],
};
/**
 * Defaults to the same id as bears, so a test has to pass a change or null for the player to be
 * anything but a member of clan 7.
 */
const summary = (change: Partial<ClanSummary> = {}): ClanSummary => ({
  ...{ id: 7, version: 1, chests: 1, requests: 0, rank: 4, tag: "ZZZ", name: "Sleepy Bears" },
  ...change,
});

beforeEach(() => {
  // The search waits on a timer, which the tests move forward by hand.
  jest.useFakeTimers();
  // Calls would otherwise add up: the run of the late welcome that expects no navigation would
  // still see the one from the run before.
  jest.mocked(router.dismissTo).mockClear();
  // Undoes the false that a test may have left behind.
  mockNavigation.isFocused.mockReturnValue(true);
  server.start();
});

/**
 * The store's clan starts as undefined, the state in which the own clan counts as not loaded yet.
 * The closing empty act lets effects and settled promises finish before the test goes on.
 */
async function open(id: string | undefined, clan: ClanSummary | null) {
  jest.mocked(useLocalSearchParams).mockReturnValue(id === undefined ? {} : { id });
  useGame.setState({ me: examplePlayer({ clan }), token: "night", clan: undefined, toast: null });
  renderOnScreen(<ClanScreen />);
  await act(async () => {});
}
/**
 * The async act also waits for what the tap sets going, so a test that needs two taps in a row
 * uses a bare fireEvent for the second.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

describe("another clan's card", () => {
  test("asks once for each tap, and outlives a hiccup, but not the clan", async () => {
    await open("7", null);
    screen.getByText("Loading…");
    await server.answer("GET /clans/7", bears);
    // The POST is left unanswered here, so the second tap hits a busy button and must not add
    // another request.
    await press("ASK TO JOIN");
    fireEvent.press(screen.getByRole("button", { name: "ASK TO JOIN" }));
    expect(server.asked()).toEqual(["POST /clans/7/join"]);
    // A refused join makes the card load the clan again. When that load fails too, with status 0,
    // the card keeps the clan it already has; GET /me is answered first, then the repeated load.
    await server.refuse("POST /clans/7/join", 409);
    await server.refuse("GET /clans/7", 0);
    screen.getByText("ASK TO JOIN");
    await server.answer("GET /me", examplePlayer());
    await server.answer("GET /clans/7", bears);

    await press("ASK TO JOIN");
    await server.answer("POST /clans/7/join", { result: "requested" });
    // Shown before the reload is answered, since the card applies the result of the join by
    // itself.
    screen.getByText("ASKED (TAP TO TAKE BACK)");
    await server.answer("GET /clans/7", { ...bears, members: 50, requested: true });
    // a full clan still gives a request back
    await press("FULL");
    await server.answer("POST /clans/7/join", { result: "cancelled" });
    // A 404 wins over the clan that is still held from the earlier reply.
    await server.refuse("GET /clans/7", 404);
    screen.getByText("That clan is gone.");
  });

  test.each([true, false])(
    "a late welcome leads to the own clan while in front: %s",
    async (front) => {
      await open("7", null);
      await server.answer("GET /clans/7", { ...bears, public: true });
      await press("JOIN");
      // Focus changes between the tap and its answer, as when the player closes the card while
      // waiting.
      mockNavigation.isFocused.mockReturnValue(front);
      await server.answer("POST /clans/7/join", { result: "joined" });
      await server.answer("GET /clan", own);
      expect(jest.mocked(router.dismissTo).mock.calls).toEqual(front ? [["/clan"]] : []);
    },
  );
});

// Number turns undefined and "bears" into NaN and "0" into 0, none of which names a clan, while
// "7" is the player's own id.
test.each([undefined, "7", "0", "bears"])("the id %s shows the own clan", async (id) => {
  await open(id, summary());
  await server.answer("GET /clan", own);
  screen.getByText("LV 2 CLAN CHEST");
});

test("the own clan is loaded again when something has changed about it, and only then", async () => {
  await open(undefined, summary());
  await server.answer("GET /clan", own);
  const change = (clan: ClanSummary | null, power = 1) =>
    act(async () => useGame.setState({ me: examplePlayer({ clan, power }) }));
  // A new summary object with equal fields beside a changed power: the values that the screen
  // watches are the same, so nothing is loaded.
  await change(summary(), 2);
  expect(server.asked()).toEqual([]);
  await change(summary({ chests: 2 }));
  await server.answer("GET /clan", own);
  // Losing the clan also counts as a change; the null reply then brings up the search.
  await change(null);
  await server.answer("GET /clan", null);
  screen.getByPlaceholderText("Search by name or tag");
});

test("leaders let lords in and promote them, with one request at a time", async () => {
  const asking = { id: 9, username: "Milo", avatar: "knight", power: 1250 };
  const newbie = { ...asking, rank: 1, online: false, x: 0, y: null, keepLevel: 2 };
  await open(undefined, summary());
  await server.answer("GET /clan", { ...own, requests: [asking] });
  await press("Info");
  await act(async () => void fireEvent.press(screen.getByLabelText("See the members")));
  await press("✔");
  // Pressed while the ✔ is unanswered, so one lord can't be let in and turned away at once.
  fireEvent.press(screen.getByText("✖"));
  expect(server.asked()).toEqual(["POST /clan/requests"]);
  const inside = { ...own, memberList: [newbie] };
  expect(await server.answer("POST /clan/requests", inside)).toEqual({ playerId: 9, accept: true });
  screen.getByText("NEWBIE (1)");
  // Milo has x 0 but y null; half a position must not become a link to the map.
  expect(screen.queryByText(/X: 0/)).toBeNull();

  await press("Milo");
  await press("Promote to 🧸 Member");
  fireEvent.press(screen.getByText("Kick from the clan"));
  expect(server.asked()).toEqual(["POST /clan/rank"]);
  // After a refusal the button has to work again, which the second press proves.
  await server.refuse("POST /clan/rank", 403);
  await press("Promote to 🧸 Member");
  const promoted = { ...own, memberList: [{ ...newbie, rank: 2 }] };
  expect(await server.answer("POST /clan/rank", promoted)).toEqual({ playerId: 9, rank: 2 });
  screen.getByText("MEMBER (1)");
  expect(screen.queryByText("Kick from the clan")).toBeNull();
});

test("who reaches for a member does not answer the lord who asks to join just then", async () => {
  const asking = { id: 9, username: "Milo", avatar: "knight", power: 1250 };
  await open(undefined, summary());
  await server.answer("GET /clan", own);
  await press("Info");
  await act(async () => void fireEvent.press(screen.getByLabelText("See the members")));
  // Set to 0 after the members page is open, so the 1 at the end comes from the row that appears
  // later.
  await act(async () => useWalls.setState({ standing: 0 }));
  // The higher version and request count make the screen load the clan again, this time with
  // Milo's request.
  const clan = summary({ version: 2, requests: 1 });
  await act(async () => useGame.setState({ me: examplePlayer({ clan }) }));
  await server.answer("GET /clan", { ...own, requests: [asking] });
  screen.getByText("Milo");
  expect(useWalls.getState().standing).toBe(1);
});

test("only the latest search counts, and a request shows on its row", async () => {
  await open(undefined, null);
  await server.answer("GET /clan", null);
  const search = async (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText("Search by name or tag"), text);
    // As long as the pause that FindClans waits for; a shorter step would send no search.
    await act(async () => void jest.advanceTimersByTime(250));
  };
  await search("be");
  await search("bears");
  // The newer search is answered first. The empty list for "be" comes after it and must not wipe
  // out the row for Sleepy Bears.
  await server.answer("GET /clans?search=bears", [bears]);
  await server.answer("GET /clans?search=be", []);
  await press("ASK");
  await server.answer("POST /clans/7/join", { result: "requested" });
  expect(useGame.getState().toast?.text).toBe("Asked to join Sleepy Bears");
  await press("ASKED");
  await server.answer("POST /clans/7/join", { result: "cancelled" });

  await press("ASK");
  await server.refuse("POST /clans/7/join", 0);
  await server.answer("GET /me", examplePlayer());
  // After a join that failed with status 0, the next tap reads the clan before it sends anything.
  // The clan already counts as requested, so no second POST goes out and the row just turns to
  // ASKED.
  fireEvent.press(screen.getByRole("button", { name: "ASK" }));
  await server.answer("GET /clans/7", { ...bears, requested: true });
  expect(server.asked()).not.toContain("POST /clans/7/join");
  screen.getByText("ASKED");
  await search("  ");
  // Spaces are sent as typed, each as %20, and count as a search, so the notice is the one about
  // the name.
  await server.answer("GET /clans?search=%20%20", []);
  screen.getByText("No clan by that name.");

  await search("zzz");
  // Status 0 keeps the notice at "Looking…" and the search is sent again, unlike the 400 further
  // down, which shows its message and ends the matter.
  await server.refuse("GET /clans?search=zzz", 0);
  screen.getByText("Looking…");
  await server.answer("GET /me", examplePlayer());
  await server.answer("GET /clans?search=zzz", [bears]);
  screen.getByText("Sleepy Bears");

  // what the server doesn't want to search for is asked once
  await search("?");
  await server.refuse("GET /clans?search=%3F", 400, "Letters only");
  screen.getByText("Letters only");
  await act(async () => void jest.advanceTimersByTime(60_000));
  expect(server.asked()).not.toContain("GET /clans?search=%3F");
});
