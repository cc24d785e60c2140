/*
 * Drives the training window as a player would: a player is put into the game store, the window is
 * drawn, and presses are checked by the texts on screen or the calls made. The store's train
 * action is swapped for a mock whose promise stays open until the test answers it, which makes the
 * wait for the server testable. setPlayer has to run before open, because the window picks its
 * page and amount when it first renders.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { emptyTroops } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { TrainModal } from "./TrainModal";

jest.mock("@/client/phone/haptics");

// void drops what useFakeTimers returns, since a hook should return nothing or a promise.
beforeEach(() => void jest.useFakeTimers());

/**
 * The async act lets the updates that a press sets off settle before the next check.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));

/**
 * Changes replace whole fields, not single keys: buildings given as { barracks: 1 } leave the
 * player without a keep.
 */
function setPlayer(changes: Partial<PlayerState> = {}) {
  const troops = { ...emptyTroops(), recruit: 8 };
  const buildings = { keep: 15, barracks: 15 };
  useGame.setState({
    me: examplePlayer({ buildings, troops, research: { t2Unlock: 1 }, ...changes }),
  });
}

/** The window on the player's store, with a server that answers when the test says so. */
function open(props: Partial<Parameters<typeof TrainModal>[0]> = {}) {
  // Replaced by the resolver of the latest train call, so an answer settles the most recent order.
  // The returned function reads this variable only when called, and so reaches orders made after
  // open has returned.
  let answer = (_done: boolean) => {};
  const train = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  useGame.setState({ train });
  const onClose = jest.fn();
  const view = renderOnScreen(<TrainModal {...props} onClose={onClose} />);
  return { ...view, train, onClose, answer: (done: boolean) => act(async () => answer(done)) };
}

test("PROMOTE leads to the better babies with their source chosen, until the page is left", async () => {
  setPlayer();
  const { train, onClose, answer } = open({ initial: "recruit" });
  await press(screen.getByLabelText("PROMOTE"));
  expect(screen.getByText("TODDLER")).toBeTruthy();
  expect(screen.getByText("8/8")).toBeTruthy();

  await press(screen.getByTestId("train"));
  expect(train).toHaveBeenCalledWith("soldier", 8, "recruit");
  // The first order is still unanswered, so this press must not send a second one.
  await press(screen.getByTestId("train"));
  expect(train).toHaveBeenCalledTimes(1);
  await answer(false);
  expect(onClose).not.toHaveBeenCalled();

  // Leaving the page and coming back forgets the source: the next order is for 14 new babies, no
  // longer for 8 recruits.
  await press(screen.getByTestId("page:right"));
  await press(screen.getByTestId("page:left"));
  await press(screen.getByTestId("train"));
  expect(train).toHaveBeenLastCalledWith("soldier", 14, undefined);
  // The panel that sent the order is gone by the time the answer comes, but the window is still
  // there and has to close.
  await press(screen.getByTestId("page:right"));
  await answer(true);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a success that comes after the window has gone closes nothing", async () => {
  setPlayer();
  const { unmount, onClose, answer } = open();
  await press(screen.getByTestId("train"));
  unmount();
  await answer(true);
  expect(onClose).not.toHaveBeenCalled();
});

test("the picked amount survives a look at another source", async () => {
  setPlayer();
  open({ initial: "soldier" });
  expect(screen.getByText("14/900")).toBeTruthy();
  // Eight recruits cap the amount at 8, yet the 14 is kept behind it and returns with the first
  // source.
  await press(screen.getByTestId("source:recruit"));
  expect(screen.getByText("8/8")).toBeTruthy();
  await press(screen.getByTestId("source:new"));
  expect(screen.getByText("14/900")).toBeTruthy();
});

test("without Snacks the button leads to more of them", async () => {
  setPlayer({ resources: { food: 20, ore: 0, gold: 0, gems: 0 }, buildings: { barracks: 1 } });
  const { train } = open();
  // The amount stands at 1 and not at 0, which keeps the button live; the press then opens the
  // refill popup.
  expect(screen.getByText("1/60")).toBeTruthy();
  await press(screen.getByTestId("train"));
  expect(train).not.toHaveBeenCalled();
  expect(screen.getByText("REQUIRED SNACKS")).toBeTruthy();
});

test("a lesson that is missing is one press away", async () => {
  // Closing and navigating write to the same list, so their order can be checked.
  const steps: unknown[] = [];
  jest.spyOn(router, "navigate").mockImplementation((href) => void steps.push(href));
  setPlayer({ research: {} });
  const { onClose } = open({ initial: "soldier" });
  onClose.mockImplementation(() => steps.push("closed"));
  await press(screen.getByLabelText("RESEARCH"));
  expect(steps[0]).toBe("closed");
  expect(steps.at(-1)).toEqual({ pathname: "/university", params: { lesson: "t2Unlock" } });
});

test("every page shows the running training; when it ends, each its own again", async () => {
  const now = Date.now();
  const trainQueue = {
    troop: "soldier" as const,
    from: "recruit" as const,
    count: 1200,
    startedAt: now,
    completesAt: now + 90_000,
  };
  setPlayer({ trainQueue });
  open();
  // The window opens on the kind in training; the next page changes the name while the panel keeps
  // the job.
  expect(screen.getByText("TODDLER")).toBeTruthy();
  await press(screen.getByTestId("page:right"));
  expect(screen.getByText("CRAWLER")).toBeTruthy();
  expect(screen.getByText("PROMOTING")).toBeTruthy();
  expect(screen.getByText("1,200")).toBeTruthy();
  // A player without a trainQueue means that the job is over, so the page in view gets its form.
  act(() => setPlayer());
  expect(screen.getByText("TRAIN")).toBeTruthy();
});
