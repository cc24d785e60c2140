/*
 * Tests a building's sheet against the real store and rules, with the store's actions mocked where
 * a call matters. `open` puts a player into the store and renders the sheet, `press` taps and
 * waits for what follows, and `spots` reads which places the guide could point at. Several tests
 * change the store or the clock while the sheet is open, because it has to follow both.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { redrawTables } from "@/client/state";
import { buildCost, emptyTroops, setBalance, type BuildingType } from "@/rules";
import { useCoach } from "@/ui/coach";
import { renderOnScreen } from "@/ui/testing";
import { BuildingSheet } from "./BuildingSheet";
import { LittleSheet } from "./LittleSheet";

jest.mock("@/client/phone/haptics");

/**
 * Plenty of everything but gems, so a test that needs a shortage has to name it.
 */
const rich = { food: 1e7, ore: 1e7, gold: 1e7, gems: 0 };
const buildings = { keep: 5, mill: 4, quarry: 4, barracks: 4, wall: 4, hospital: 4 };

beforeEach(() => void jest.useFakeTimers());

/**
 * `changes` go in last and replace whole fields, so a test that alters one building spreads
 * `buildings` again to keep the rest.
 */
function open(type: BuildingType, changes: Partial<PlayerState> = {}, upgradeOnly = false) {
  useGame.setState({ me: examplePlayer({ buildings, resources: rich, ...changes }) });
  const asked = { close: jest.fn(), open: jest.fn() };
  renderOnScreen(
    <BuildingSheet
      type={type}
      upgradeOnly={upgradeOnly}
      onClose={asked.close}
      onOpenBuilding={asked.open}
    />,
  );
  return asked;
}

/**
 * Async, so that promises started by the press settle before the test goes on.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));

/** What the guide would point at. */
const spots = () =>
  useCoach
    .getState()
    .spots.filter(({ short }) => !short)
    .map(({ id }) => id);

/** A store action that answers when the test says so. */
function slowAction() {
  // Does nothing until the action is called, and is then replaced by that call's own resolver.
  // `answer` below looks it up when it runs, so it settles the latest call.
  let answer = (_: boolean) => {};
  const action = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  return { action, answer: (done: boolean) => act(async () => answer(done)) };
}

test("the builders are sent once, and the sheet goes on to their work", async () => {
  const { action, answer } = slowAction();
  useGame.setState({ build: action });
  open("mill");
  expect(screen.getByText("LV 4 SNACK FARM")).toBeTruthy();
  expect(spots()).toContain("sheet:upgrade");
  await press(screen.getByLabelText("UPGRADE"));
  // This press comes while the first call is still unanswered and must not send the builders
  // again.
  await press(screen.getByLabelText("UPGRADE"));
  expect(action.mock.calls).toEqual([["mill"]]);

  await answer(true);
  const now = Date.now();
  const buildQueue = { building: "mill", toLevel: 5, startedAt: now, completesAt: now + 9000 };
  // The mocked action changes nothing in the store, so the test adds the job that a real one would
  // bring.
  act(() => useGame.setState({ me: { ...useGame.getState().me!, buildQueue } as PlayerState }));
  expect(screen.getByText("UPGRADING TO LV 5")).toBeTruthy();
  expect(screen.queryByText("REQUIREMENTS")).toBeNull();
  expect(screen.queryByLabelText("UPGRADE")).toBeNull();
  expect(screen.getByLabelText("CLOSE")).toBeTruthy();
});

test("short of Blocks, the button offers more of them until enough are dug up", async () => {
  const build = jest.fn();
  useGame.setState({ build });
  // Taken from the rules and not written as a number, so the shortage stays exactly 2 when the
  // costs change.
  const { ore } = buildCost("mill", 5);
  open("mill", { resources: { ...rich, ore: ore - 2 } });
  expect(screen.getByText("need 2")).toBeTruthy();
  expect(spots()).not.toContain("sheet:upgrade");
  // The button can still be pressed, but it leads to the window for more Blocks and not to the
  // builders.
  await press(screen.getByLabelText("UPGRADE"));
  expect(build).not.toHaveBeenCalled();
  expect(screen.getByText("REQUIRED BLOCKS")).toBeTruthy();

  // Nothing is put into the store here: the passing of time alone makes up for the 2 missing
  // Blocks.
  act(() => void jest.advanceTimersByTime(20_000));
  expect(screen.queryByText("need 2")).toBeNull();
  expect(spots()).toContain("sheet:upgrade");
});

test("eyes lead to what is missing, and the guide points at the first", async () => {
  const now = Date.now();
  // The end time is already reached, but the builders count as busy for as long as the job stands
  // in the player's record.
  const buildQueue = { building: "wall", toLevel: 5, startedAt: now, completesAt: now } as const;
  const asked = open("keep", { buildings: { ...buildings, keep: 4, mill: 3 }, buildQueue });
  expect(screen.getByLabelText("UPGRADE")).toBeDisabled();
  // Each missing thing has an eye, yet just one of them is a spot for the guide.
  expect(spots().filter((id) => id === "sheet:need")).toHaveLength(1);
  for (const eye of screen.getAllByLabelText("Go to it")) await press(eye);
  // the Snack Farm, the Hero House, the Research Lab, and the builders at the wall
  expect(asked.open.mock.calls.flat()).toEqual(["mill", "heroHouse", "university", "wall"]);

  // The first sheet has to go before the second is rendered, or the spots of both would be
  // counted.
  screen.unmount();
  // The mill has caught up with the keep at level 5, so the guide is led to the keep and to the
  // way out.
  open("mill", { buildings: { ...buildings, mill: 5 } });
  expect(spots()).toEqual(["sheet:keep", "close"]);
});

test("the levels begin at the present one", async () => {
  open("mill");
  await press(screen.getByText("LEVELS"));
  expect(within(screen.getByTestId("level:4")).getByText("Complete!")).toBeTruthy();
  expect(within(screen.getByTestId("level:5")).getByText("Next")).toBeTruthy();
  // Levels below the present 4 stay folded away until they are asked for.
  expect(screen.queryByTestId("level:3")).toBeNull();
  await press(screen.getByText("Show levels 1–3 (built)"));
  expect(screen.getByTestId("level:1")).toBeTruthy();
});

test.each([
  ["a building", "2h 00m", () => void open("mill")],
  [
    "a little building",
    "48m 00s",
    () => {
      // The little sheet gets its player as a prop, so this wrapper subscribes to the store for
      // it.
      const Sheet = () => {
        const me = useGame((game) => game.me);
        return me && <LittleSheet me={me} spot={0} type="mill" onClose={() => {}} />;
      };
      useGame.setState({ me: examplePlayer({ buildings, resources: rich }) });
      renderOnScreen(<Sheet />);
    },
  ],
])("the levels of %s follow a new balance while they are open", async (_which, time, openSheet) => {
  openSheet();
  await press(screen.getByText("LEVELS"));
  const next = () => within(screen.getByTestId("level:5"));
  // The time must not be there yet, or finding it later would prove nothing.
  expect(next().queryByText(time)).toBeNull();
  // One point on the curve gives 7,200 seconds for every level, and with a factor of 1 the mill
  // takes 2 hours. The little building's 48 minutes are 2,880 seconds, 0.4 of that.
  setBalance({ buildings: { timeCurve: [[1, 7200]], each: { mill: { timeFactor: 1 } } } });
  // The balance lies outside React, so the open sheet has to be told to draw its tables again.
  act(redrawTables);
  expect(next().getByText(time)).toBeTruthy();
  // The balance is shared by all tests here, so the change is taken back for those that follow.
  setBalance();
});

test("a building at its top has nothing left to ask for", () => {
  // Level 25 is the top: the requirements go, while the line with the hourly output stays.
  open("mill", { buildings: { ...buildings, mill: 25 } });
  expect(screen.getByText(/MAX LEVEL REACHED/)).toBeTruthy();
  expect(screen.getByText(/snacks \/ hour$/)).toBeTruthy();
  expect(screen.queryByText("REQUIREMENTS")).toBeNull();
});

test("the wall's heroes are not shown twice to who comes from its bubble", () => {
  open("wall");
  expect(screen.getByText("HEROES ON THE WALL")).toBeTruthy();
  screen.unmount();
  // The third argument is `upgradeOnly`, which leaves the heroes' part out of the sheet.
  open("wall", {}, true);
  expect(screen.queryByText("HEROES ON THE WALL")).toBeNull();
});

test("the Training Camp's window gives way to the yard", async () => {
  const steps: string[] = [];
  useGame.setState({ openTrain: () => void steps.push("train") });
  const asked = open("barracks");
  // Both mocks write to the same list, which shows that the sheet closes before the yard opens.
  asked.close.mockImplementation(() => steps.push("close"));
  await press(screen.getByLabelText("Train babies"));
  expect(steps).toEqual(["close", "train"]);
});

describe("the hospital", () => {
  const injured = { ...emptyTroops(), recruit: 30 };

  test("heals as many as were picked, also once more babies are hurt", async () => {
    // All 30 are picked at first, so one step down makes 20. When 90 are hurt the choice stays at
    // 20, which is more than the 15 free ones. The mocked heal leaves the store as it was, so the
    // next step gives 10, and those are free. A choice of 0 disables the button even though it
    // would cost nothing.
    const heal = jest.fn(async () => true);
    useGame.setState({ heal });
    open("hospital", { injured, freeHeal: { left: 15, resetsAt: 0 } });
    await press(screen.getByLabelText("−10"));
    act(() => {
      const me = useGame.getState().me!;
      useGame.setState({ me: { ...me, injured: { ...injured, recruit: 90 } } });
    });
    await press(screen.getByLabelText("Heal 20"));
    expect(heal).toHaveBeenCalledWith(20);
    await press(screen.getByLabelText("−10"));
    expect(screen.getByLabelText("Heal 10 for FREE")).toBeEnabled();
    await press(screen.getByLabelText("0"));
    expect(screen.getByLabelText("Heal 0 for FREE")).toBeDisabled();
  });

  // Without Snacks, a mill or free healing there is nothing to pay with, and waiting wouldn't
  // bring any. The button stays pressable and leads to more Snacks, and `heal` is not called.
  test("offers more Snacks when not one baby can be paid for", async () => {
    const heal = jest.fn();
    useGame.setState({ heal });
    open("hospital", {
      injured,
      resources: { ...rich, food: 0 },
      buildings: { ...buildings, mill: 0 },
      freeHeal: { left: 0, resetsAt: 0 },
    });
    await press(screen.getByLabelText("Not enough resources"));
    expect(heal).not.toHaveBeenCalled();
    expect(screen.getByText("REQUIRED SNACKS")).toBeTruthy();
  });
});
