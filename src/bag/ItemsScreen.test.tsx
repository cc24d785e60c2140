/*
 * Tests the bag as a whole screen, from the route's pocket to the calls it makes on the store and
 * the router. `open` sets the route's params and the player before it renders, and `press` and
 * `skip` then play the player's taps and the passing of time. Store actions are replaced by mocks
 * where a test wants to see what was asked for.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { router } from "expo-router";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { renderOnScreen } from "@/ui/testing";
import { ItemsScreen } from "./ItemsScreen";

jest.mock("@/client/phone/haptics");

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockParams = {};
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  // Reads the variable at each call, so `open` can swap the params after the mock has been set up.
  useLocalSearchParams: () => mockParams,
}));

const HOUR = 3_600_000;
/**
 * Counted from the moment the file loads, which leaves the jobs an hour to run.
 */
const times = { startedAt: 0, completesAt: Date.now() + HOUR };
const buildQueue = { ...times, building: "mill", toLevel: 5 } as const;
const trainQueue = { ...times, troop: "recruit", count: 3 } as const;

/** The clocks tick once, that much later. */
function skip(ms: number) {
  // Setting the system time fires no timers, so one more second is played to make the clocks tick.
  // In all, `skip(60_000)` moves time on by 61 seconds.
  jest.setSystemTime(Date.now() + ms);
  act(() => void jest.advanceTimersByTime(1000));
}

/**
 * The async `act` also waits for promises that the press has started to settle.
 */
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));

function open(pocket: string, changes = {}) {
  mockParams = { pocket };
  useGame.setState({ me: examplePlayer(changes) });
  renderOnScreen(<ItemsScreen />);
}

beforeEach(() => void jest.useFakeTimers());

// "constructor" is a key that every plain object inherits, so a pocket looked up by key in an
// object would seem to exist.
test.each(["gems", "constructor"])("an unknown pocket, %s, shows the boxes", (pocket) => {
  open(pocket);
  screen.getByText(/^Boxes can't be snatched/);
});

test("a shield waits for a longer one and for the end of the lock", async () => {
  const now = Date.now();
  const useItem = jest.fn(async () => true);
  useGame.setState({ useItem });
  const items = { shield4h: 1, shield24h: 1 };
  const shieldUntil = now + 5 * HOUR;
  open("shields", { items, shieldUntil, shieldLockUntil: now + 60_000 });
  screen.getByText("No bubbles after a pillow fight for:");
  expect(screen.getByTestId("use:shield24h")).toBeDisabled();

  // The lock is over and the shield has a little under 5 hours left: longer than the 4 hour one,
  // shorter than the 24 hour one.
  skip(60_000);
  expect(screen.getByLabelText("LONGER ON")).toBeDisabled();
  await press("use:shield24h");
  expect(useItem.mock.calls).toEqual([["shield24h", { count: 1 }]]);
  // Another hour brings the rest of the shield just below 4 hours, so the small one is worth using
  // again.
  skip(HOUR);
  expect(screen.getByTestId("use:shield4h")).toBeEnabled();
});

test("a speedup asks which of several jobs it is for", async () => {
  // With building and training under way, the first item fits two jobs, the second just one, and
  // the third none, which makes it the single IDLE button.
  const items = { speedAny5m: 1, speedBuild1h: 1, speedHeal5m: 1 };
  open("speedups", { items, buildQueue, trainQueue });
  screen.getByLabelText("IDLE");
  await press("use:speedAny5m");
  expect(screen.getAllByTestId(/^speed:/)).toHaveLength(2);
  await press("speed:train");
  screen.getByText(/^Training 3 /);
  // The bag has a close button too; the sheet is drawn after it, so its button comes last.
  await act(async () => void fireEvent.press(screen.getAllByTestId("close").at(-1)!));

  await press("use:speedBuild1h");
  screen.getByText("Snack Farm → Lv 5");
});

test("the last speedup leaves its job's sheet open", async () => {
  open("speedups", { items: { speedHeal5m: 1, speedAny5m: 2 }, buildQueue: null, trainQueue });
  await press("use:speedAny5m");
  // Stands in for the server's answer: the items are gone from the player, and with them the row
  // that opened the sheet.
  const useItem = jest.fn(async () => {
    useGame.setState({ me: examplePlayer({ items: {}, trainQueue }) });
    return true;
  });
  useGame.setState({ useItem });
  await act(async () => void fireEvent.press(screen.getByLabelText("Use")));
  screen.getByText(/^Training 3 /);
});

test("items lead to where they are used", async () => {
  const steps: unknown[] = [];
  jest.spyOn(router, "navigate").mockImplementation((href) => void steps.push(href));
  const items = { eventKey: 1, heroCoinRare: 1, heroFeastMega: 1, heroRelicMud: 1, shardBee: 1 };
  open("heroes", { items });
  // The keys come in the order they were written, which is the order of the expected steps.
  for (const item of Object.keys(items)) await press(`go:${item}`);
  expect(steps).toEqual([
    { pathname: "/shop", params: { tab: "limited" } },
    { pathname: "/shop", params: { tab: "hero" } },
    { pathname: "/hero", params: { section: "feed" } },
    { pathname: "/hero", params: { section: "relics" } },
    { pathname: "/hero", params: { template: "bee" } },
  ]);
});

test("who can't pay for one is led to the shop, past the bag", async () => {
  const replaced = jest.spyOn(router, "dismissTo").mockImplementation(() => {});
  // 10 gems against a price of 650, so not even one can be bought.
  const resources = { food: 0, ore: 0, gold: 0, gems: 10 };
  open("heroes", { items: {}, resources });
  const row = within(screen.getByTestId("buy:heroFeastMega"));
  row.getByText("650");
  await press("buy:heroFeastMega");
  await act(async () => void fireEvent.press(screen.getByLabelText("Get more sparkles")));
  expect(replaced).toHaveBeenCalledWith({ pathname: "/shop", params: { tab: "limited" } });
});
