/*
 * Renders the monster and node sheets with a mocked useAnswer and a game store filled by hand,
 * then checks the texts and presses that a player would meet. The answer and the store are set
 * before the first render, so that the sheet finds them there. A changed answer reaches a sheet
 * that is already open at its next rerender.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { March } from "@/client/records/trips";
import type { TargetCard, WorldObject } from "@/client/records/world";
import { useAnswer } from "@/client/useAnswer";
import { useCoach } from "@/ui/coach";
import { renderOnScreen } from "@/ui/testing";
import { MonsterModal } from "./MonsterModal";
import { NodeModal } from "./NodeModal";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/useAnswer");

// The void drops what useFakeTimers returns, so the hook itself returns nothing. With the clock
// faked, Date.now() stands still unless a test moves it, which keeps the amounts below exact.
beforeEach(() => void jest.useFakeTimers());

const answer = (reply: TargetCard | null, error: object | null = null) =>
  jest.mocked(useAnswer).mockReturnValue({ reply, error } as ReturnType<typeof useAnswer>);

/**
 * The async act lets promises that the press started settle before the test goes on to its checks.
 */
const press = (label: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByLabelText(label)));

const place = { id: 9, x: 450, y: 460 };
const monster: WorldObject = {
  ...place,
  kind: "monster",
  subtype: "goblins",
  level: 2,
  amount: 74.59999999999999,
};
const patch: WorldObject = { ...place, kind: "node", subtype: "food", level: 2, amount: 900 };

// Rerenders one mounted sheet instead of opening new ones, because the last card lives in that
// sheet's state. The steps go from waiting, to failed with no card yet, to a card, to failed with
// that card kept.
test("a sheet keeps the last card when the next one does not come", () => {
  answer(null);
  const sheet = () => <MonsterModal monster={monster} onAttack={() => {}} onClose={() => {}} />;
  useGame.setState({ me: examplePlayer() });
  renderOnScreen(sheet());
  expect(screen.getByText("Checking what this drops…")).toBeTruthy();
  expect(screen.getByText("74.6%")).toBeTruthy();
  // An empty object is enough of an error: the hook asks whether it is null, not what it holds.
  answer(null, {});
  screen.rerender(sheet());
  expect(screen.getByText("Could not check what this drops. Close it and tap again.")).toBeTruthy();
  answer({ hint: "It snores." });
  screen.rerender(sheet());
  answer(null, {});
  screen.rerender(sheet());
  expect(screen.getByText("It snores.")).toBeTruthy();
});

test("a tickle without enough milk leads to more of it", async () => {
  answer({ milk: 101 });
  // A brew of 100.9 is told as 100, and brewPerHour 0 keeps it from growing up to the 101 that the
  // card asks for.
  useGame.setState({ me: examplePlayer({ brew: 100.9, brewPerHour: 0 }) });
  const attack = jest.fn();
  renderOnScreen(<MonsterModal monster={monster} onAttack={attack} onClose={() => {}} />);
  expect(screen.getByText("Not enough milk: you have 100, this needs 101")).toBeTruthy();
  expect(useCoach.getState().spots.find(({ id }) => id === "target:action")?.short).toBe(true);
  await press("TICKLE!");
  expect(attack).not.toHaveBeenCalled();
  expect(screen.getByText("REQUIRED MILK")).toBeTruthy();
});

describe("a patch", () => {
  // The trip began 600 seconds ago at 0.15 per second, so it has gathered 90. Of the patch's 900
  // that leaves 810, which is 90% of the card's full 900.
  const trip = (playerId: number) =>
    ({
      id: 5,
      playerId,
      playerName: "Lulla",
      phase: "gathering",
      targetId: 9,
      phaseStartedAt: Date.now() - 600_000,
      phaseEndsAt: Date.now() + 60_000,
      gatherRate: 0.15,
    }) as March;

  const sheet = (node: WorldObject, close = () => {}) => (
    <NodeModal node={node} onGather={() => {}} onClose={close} />
  );

  // The player is number 1, so trip(1) is their own and trip(2) somebody else's. Trips are stored
  // by id, and a patch's occupiedBy has to match such an id for the trip to be found.
  function open(node: WorldObject, marches: March[] = []) {
    useGame.setState({
      me: examplePlayer({ id: 1 }),
      marches: Object.fromEntries(marches.map((one) => [one.id, one])),
    });
    const close = jest.fn();
    renderOnScreen(sheet(node, close));
    return close;
  }

  test("with own babies can be left, also where lessons would not lead any more", async () => {
    answer({ full: 900, lock: "Too high" });
    // The promise stays open until the test calls recalled, which leaves room for the patch to
    // change in between.
    let recalled = (_: boolean) => {};
    const recall = jest.fn(() => new Promise<boolean>((resolve) => (recalled = resolve)));
    useGame.setState({ recall });
    const close = open({ ...patch, occupiedBy: 5 }, [trip(1)]);
    expect(screen.getByText("810 · 90%")).toBeTruthy();
    expect(screen.queryByText("Too high")).toBeNull();
    await press("RECALL");
    expect(recall.mock.calls).toEqual([[5]]);
    // the map hears of it before the answer is there
    screen.rerender(sheet(patch, close));
    // The sheet must still close, and just once, although its patch is no longer occupied by the
    // time the recall succeeds.
    await act(async () => recalled(true));
    expect(close).toHaveBeenCalledTimes(1);
  });

  // Number 77 matches no trip in the store, so the second row names nobody. The flag is cut from
  // the expected text before the search, which also accepts a part of a longer text.
  test.each([
    ["🚩 Being gathered by Lulla", { ...patch, occupiedBy: 5 }, {}],
    ["🚩 Being gathered", { ...patch, occupiedBy: 77 }, {}],
    ["Too high", patch, { lock: "Too high" }],
    ["0 · 0%", { ...patch, amount: 0 }, {}],
  ])("says %s", (text, node, card) => {
    answer(card);
    open(node, [trip(2)]);
    expect(screen.getByText(text.replace("🚩 ", ""), { exact: false })).toBeTruthy();
  });
});
