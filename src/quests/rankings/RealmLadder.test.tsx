/*
 * Checks the realm's ladder from the tabs down to the rows, with the server and the navigation
 * replaced by mocks. Each request stays open until the test answers it by its path, which lets
 * answers arrive late or in another order than they were asked. Every test starts with no open
 * requests and with the example player in the store.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { api } from "@/client/server/api";
import { renderOnScreen } from "@/ui/testing";
import { openClan, openLord, openPlace } from "@/ui/ways/places";
import { RealmLadder } from "./RealmLadder";

jest.mock("@/ui/ways/places");
// Only the request function is replaced; the module's other exports stay real.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));

const lord = (playerId: number, rank: number, username: string) => ({
  playerId,
  rank,
  username,
  avatar: "knight",
  score: 12_345,
});
/**
 * A reply in which the player has no rank, so the heading shows the board's title or the clan
 * text.
 */
const ranking = (...rows: object[]) => ({ ranking: rows, myRank: null, total: 40 });

/** The questions to the server that wait for their answer. */
let waiting: Record<string, (reply: object) => void>;
/**
 * Fails when the path was never requested, so each use also proves that the ladder asked for that
 * board.
 */
const answer = (path: string, reply: object) => act(async () => waiting[path](reply));
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));

beforeEach(() => {
  jest.useFakeTimers();
  // Resolvers left over from an earlier test must not be answered in this one.
  waiting = {};
  jest
    .mocked(api)
    .mockImplementation(
      (_method, path) => new Promise((resolve) => (waiting[path] = resolve as () => void)),
    );
  useGame.setState({ token: "fame", me: examplePlayer() });
});
afterEach(() => jest.useRealTimers());

test("each board is shown by its own answer, and at once when the player comes back to it", async () => {
  const power = { ranking: [lord(2, 1, "Bo")], myRank: 7, total: 40 };
  renderOnScreen(<RealmLadder realm={power} />);
  expect(screen.getByText("#7")).toBeTruthy();
  await press("tab:pvp");
  expect(screen.getByText("PILLOW CHAMPIONS")).toBeTruthy();
  expect(screen.getByText("Loading…")).toBeTruthy();
  await press("tab:loot");
  // The fights board is answered only after the player has moved on to treats, so its rows must
  // not appear there.
  await answer("/rankings?board=pvp", ranking(lord(3, 1, "Too late")));
  expect(screen.queryByText("Too late")).toBeNull();
  await answer("/rankings?board=loot", ranking(lord(4, 1, "Nibbles")));
  // The power board gets no answer in this test: Bo can only come from the ranking passed in as a
  // prop.
  await press("tab:power");
  expect(screen.getByText("Bo")).toBeTruthy();
  // No second answer is given for treats either, so the rows must be the ones kept from before.
  await press("tab:loot");
  expect(screen.getByText("Nibbles")).toBeTruthy();
});

test("rows lead to the cards of players and clans, the player's own to their profile", async () => {
  renderOnScreen(<RealmLadder realm={ranking(lord(1, 1, "Me"), lord(2, 2, "Bo")) as never} />);
  expect(within(screen.getByTestId("rank:1")).getByText("YOU")).toBeTruthy();
  await press("rank:1");
  expect(openPlace).toHaveBeenCalledWith("profile");
  await press("rank:2");
  expect(openLord).toHaveBeenCalledWith(2);

  await press("tab:clans");
  expect(screen.getByText("NO CLAN YET")).toBeTruthy();
  // Changing to clans keeps the chosen board, hence power in the path.
  await answer("/rankings/clans?board=power", ranking());
  expect(screen.getByText("No clans yet. Start one!")).toBeTruthy();
  await press("tab:pvp");
  // One member checks the singular, and a clan that is not the player's own checks that a press
  // opens its card.
  const clan = { clanId: 9, rank: 1, tag: "ZZZ", name: "Sleepy Bears", members: 1, score: 5 };
  await answer("/rankings/clans?board=pvp", ranking(clan));
  expect(screen.getByText("1 member")).toBeTruthy();
  await press("rank:1");
  expect(openClan).toHaveBeenCalledWith(9);
});
