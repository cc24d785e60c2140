import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { TestScreen } from "@/ui/testing";
import { server } from "../testServer";
import { LordScreen } from "./LordScreen";

// Only api is replaced; the module's other exports stay real.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  // Text, as a route gives it. The 7 has to match milo's id and the paths that the tests answer.
  useLocalSearchParams: () => ({ id: "7" }),
  router: { dismissTo: jest.fn(), push: jest.fn(), back: jest.fn(), canGoBack: () => true },
}));

const clan = { id: 3, tag: "ZZZ", name: "Sleepy Bears", rank: 3 };
/**
 * The outer rank is the place among all players, while the clan's rank 3 is what shows as
 * Moderator. Shortened numbers are cut, not rounded: 67,890 reads 67.8k.
 */
const milo = {
  ...{ id: 7, username: "Milo", avatar: "knight", power: 12_345, castle: { x: 0, y: 8 }, clan },
  ...{ rank: 12_345, total: 67_890, keepLevel: 4, heroes: 2, joinedAt: 0, masteries: [] },
};
/**
 * The cast leaves room for the timestamp that a later answer puts in place of null.
 */
const card = {
  ...{ id: 7, name: "Milo", avatar: "knight", gifts: {}, price: 1000, ownerId: null },
  ...{ lockedUntil: null as number | null },
};

const lordScreen = (focused = true) => (
  <TestScreen focused={focused}>
    <LordScreen />
  </TestScreen>
);
/**
 * The async act lets promises started by the press settle before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the calls of earlier tests, which matters where one expects that the router was not
  // called.
  jest.clearAllMocks();
  server.start();
  useGame.setState({ me: examplePlayer(), token: "night", toast: null });
});

async function open() {
  render(lordScreen());
  await server.answer("GET /lords/7", milo);
  await server.answer("GET /buddies/lord/7", { buddies: 0, value: 0, card });
}

test("a card that can't be had closes, but only once it is in front", async () => {
  render(lordScreen(false));
  await server.refuse("GET /lords/7", 404, "This player is gone");
  expect(useGame.getState().toast?.text).toBe("This player is gone");
  expect(router.back).not.toHaveBeenCalled();
  // The same mounted screen, now in front: the refusal from before takes effect without a new
  // request, and just once.
  screen.rerender(lordScreen());
  expect(router.back).toHaveBeenCalledTimes(1);
});

test("a stranger can be written to, visited, adopted and reported", async () => {
  await open();
  screen.getByText("#12.3k of 67.8k");
  screen.getByText("X: 0 Y: 8 ›");
  screen.getByText("Moderator");
  await press("Clan");
  expect(router.push).toHaveBeenCalledWith({ pathname: "/clan", params: { id: 3 } });
  await press("Message");
  expect(router.dismissTo).toHaveBeenCalledWith("/letters/7");

  await press("Adopt for 1,000 candy");
  await server.answer("POST /buddies/adopt", { buddies: {}, state: examplePlayer() });
  // The buddy info hasn't been answered again yet, so it is the patched owner that hides the
  // button.
  expect(screen.queryByText(/^Adopt for/)).toBeNull();
  // A second is enough, as the fake timers keep the clock from running on by itself.
  const lockedUntil = Date.now() + 1000;
  await server.answer("GET /buddies/lord/7", {
    buddies: 0,
    value: 0,
    card: { ...card, lockedUntil },
  });
  expect(screen.getByRole("button", { name: "Just adopted: resting" })).toBeDisabled();

  await press("Report or block");
  screen.getByText("Report Milo");
});

test("a blocked player gets no letters, a clan mate's clan is the own one, and nobody adopts themselves", async () => {
  await open();
  const me = examplePlayer({
    blocked: [7],
    clan: { ...clan, rank: 1, version: 1, chests: 0, requests: 0 },
  });
  // The player now shares clan 3 with Milo, so the Clan button leads to their own clan page
  // through dismissTo, without an id.
  await act(async () => useGame.setState({ me }));
  await press("Message");
  expect(router.dismissTo).not.toHaveBeenCalled();
  screen.getByText("Blocked · report or unblock");
  await press("Clan");
  expect(router.dismissTo).toHaveBeenCalledWith("/clan");

  // Taking Milo's id turns the open card into the player's own.
  await act(async () => useGame.setState({ me: { ...me, id: 7 } }));
  screen.getByText("My price");
  for (const text of ["Message", /^Adopt/, /report/]) expect(screen.queryByText(text)).toBeNull();
});
