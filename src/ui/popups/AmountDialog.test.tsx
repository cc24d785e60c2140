/*
 * Runs the dialog against a game store whose actions are replaced by one mock, so a test decides
 * whether a use or a purchase works. Buttons are pressed by their accessibility label, and the
 * parent's callbacks push their names into one shared array. Comparing that array checks both
 * which callbacks ran and in what order.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useGame } from "@/client/game";
import { examplePlayer } from "../../client/examplePlayer";
import { renderOnScreen } from "../testing";
import { AmountDialog } from "./AmountDialog";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/sounds");

const calls: string[] = [];
const onClose = () => calls.push("close");
const onDone = () => calls.push("done");

/**
 * The same mock stands in for both actions, so the arguments tell them apart: a use passes `{
 * count }`, a purchase the bare number.
 */
function answerWith(worked: boolean) {
  const answer = jest.fn(async () => worked);
  useGame.setState({ me: examplePlayer(), useItem: answer, buy: answer });
  return answer;
}

/**
 * The async `act` also lets the mocked answer resolve and the state it sets render before the test
 * goes on.
 */
const press = (title: string) =>
  act(async () => void fireEvent.press(screen.getByLabelText(title)));

// Emptied in place, since `onClose` and `onDone` push into this very array.
beforeEach(() => void calls.splice(0));

test("a use opens as many boxes as are missing, reports and closes", async () => {
  const answer = answerWith(true);
  renderOnScreen(
    <AmountDialog item="food1k" mode="use" want={8500} onDone={onDone} onClose={onClose} />,
  );
  // 8,500 missing at 1,000 a box rounds up to 9; the 12 is what the example player owns.
  expect(screen.getByText("9/12")).toBeTruthy();
  expect(screen.getByText("(9,000 Snacks)")).toBeTruthy();
  await press("USE");
  expect(answer).toHaveBeenCalledWith("food1k", { count: 9 });
  expect(calls).toEqual(["done", "close"]);
});

test("a refused use keeps the dialog and its count", async () => {
  answerWith(false);
  renderOnScreen(<AmountDialog item="food1k" mode="use" onDone={onDone} onClose={onClose} />);
  await press("More");
  await press("USE");
  expect(calls).toEqual([]);
  expect(screen.getByText("2/12")).toBeTruthy();
});

test("a late answer does not close what was opened since", async () => {
  answerWith(true);
  renderOnScreen(<AmountDialog item="food1k" mode="use" onDone={onDone} onClose={onClose} />);
  // Not the `press` helper, which would wait for the answer: the dialog has to unmount while the
  // use is still pending.
  fireEvent.press(screen.getByLabelText("USE"));
  screen.unmount();
  await act(async () => {});
  expect(calls).toEqual(["done"]);
});

test("a purchase is celebrated, and collecting it closes the dialog", async () => {
  jest.useFakeTimers();
  const answer = answerWith(true);
  renderOnScreen(<AmountDialog item="brew200" mode="buy" onDone={onDone} onClose={onClose} />);
  await press("More");
  await press("BUY");
  expect(answer).toHaveBeenCalledWith("brew200", 2);
  expect(calls).toEqual([]);
  // One Collect leaves the reveal standing; only the second, plus 400 ms of fake time, leads to
  // `onClose`.
  await press("Collect");
  expect(screen.getByText("BOUGHT!")).toBeTruthy();
  expect(screen.getByText("200 Milk carton")).toBeTruthy();
  await press("Collect");
  act(() => void jest.advanceTimersByTime(400));
  expect(calls).toEqual(["close"]);
  jest.useRealTimers();
});

test("who can't pay for one is sent to the Sparkles", async () => {
  useGame.setState({ me: examplePlayer({ resources: { food: 0, ore: 0, gold: 0, gems: 12 } }) });
  renderOnScreen(
    <AmountDialog
      item="gold1k"
      mode="buy"
      onNeedGems={() => calls.push("gems")}
      onClose={onClose}
    />,
  );
  expect(screen.getByText("Not enough sparkles: one costs 30")).toBeTruthy();
  await press("Get more sparkles");
  expect(calls).toEqual(["close", "gems"]);
});
