/*
 * Plays through the report sheet with store calls that stay open until the test answers them. That
 * makes it possible to check what shows before an answer, after a refusal, and when the answer
 * comes after the sheet has closed or opened for someone else. Answers are given in the order in
 * which the calls were made, so the order of presses in a test decides which call each one
 * settles.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { renderOnScreen } from "@/ui/testing";
import { ReportSheet, type ReportTarget } from "./ReportSheet";

jest.mock("@/client/phone/haptics");

beforeEach(() => void jest.useFakeTimers());

const milo = { playerId: 7, username: "Milo" };
const pia = { playerId: 8, username: "Pia" };

/** Opens the sheet for a player, on a server that answers when the test says so. */
function start(props: { showCard?: boolean } = {}) {
  // One queue for all three calls: each call adds its resolver at the end, and `answer` takes the
  // oldest from the front.
  const answers: ((done: boolean) => void)[] = [];
  const call = () => jest.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)));
  const calls = { reportPlayer: call(), blockPlayer: call(), unblockPlayer: call() };
  useGame.setState({ me: examplePlayer(), toast: null, ...calls });

  const sheet = (target: ReportTarget | null) => (
    <ReportSheet target={target} {...props} onClose={() => open(null)} />
  );
  const { rerender } = renderOnScreen(sheet(null));
  const open = (target: ReportTarget | null) => rerender(sheet(target));
  return { ...calls, open, answer: (done: boolean) => act(async () => answers.shift()!(done)) };
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
/**
 * Replaces the whole blocked list, as the mocked calls change nothing in the store.
 */
const block = (...blocked: number[]) =>
  act(() => useGame.setState({ me: examplePlayer({ blocked }) }));

test.each([
  [{ chatId: 3, text: "You smell" }, "Report this message", "“You smell”"],
  [{ letterId: 4, text: "Boo" }, "Report this letter", "“Boo”"],
  [{}, "Report Milo", null],
])("a report names what it is about: %j", async (about, title, quote) => {
  const { open, reportPlayer, answer } = start({ showCard: false });
  open({ ...milo, ...about });
  expect(screen.queryByText("See their player card")).toBeNull();
  if (quote) screen.getByText(quote);
  else expect(screen.queryByText(/“/)).toBeNull();
  await press(title);
  await press("Send report");
  // No reason is chosen yet, so the press must not reach the server.
  expect(reportPlayer).not.toHaveBeenCalled();

  await press("○ Spam");
  await press("Send report");
  const { chatId, letterId } = about as ReportTarget;
  expect(reportPlayer).toHaveBeenCalledWith(7, "spam", { chatId, letterId });
  // A refusal keeps the page and the chosen reason, so the same report can be sent again.
  await answer(false);
  screen.getByText("● Spam");

  await press("Send report");
  await answer(true);
  screen.getByText(/^Thank you/);
});

test("blocking closes the sheet, but not the thanks for a report", async () => {
  const { open, answer, blockPlayer, unblockPlayer } = start();
  open(milo);
  await press("Block Milo");
  await answer(true);
  expect(useGame.getState().toast?.text).toMatch(/^Milo is blocked/);
  expect(screen.queryByText("Milo")).toBeNull();

  open(milo);
  await press("Report Milo");
  await press("○ Bad words");
  await press("Send report");
  await answer(true);
  await press("Block Milo too");
  // The list changes before the answer comes, which takes the block button off the thanks page
  // while its call is still open.
  block(7);
  await answer(true);
  expect(blockPlayer).toHaveBeenCalledTimes(2);
  expect(screen.queryByText(/^Block/)).toBeNull();
  await press("Done");

  open(milo);
  await press("Unblock Milo");
  expect(unblockPlayer).toHaveBeenCalledWith(7);
  await answer(true);
  expect(useGame.getState().toast?.text).toBe("Milo is unblocked");
});

test("a late answer leaves the sheet of the next player alone", async () => {
  const { open, answer } = start();
  open(milo);
  await press("Report Milo");
  await press("○ Spam");
  await press("Send report");
  // Closes with Milo's report unanswered; the next answer is therefore his, not the one for
  // blocking Pia.
  open(null);
  open(pia);
  await press("Block Pia");
  await answer(true);
  expect(screen.queryByText(/^Thank you/)).toBeNull();

  open(null);
  open(milo);
  // Now Pia's block is answered: its toast still shows, but Milo's sheet must stay open.
  await answer(true);
  expect(useGame.getState().toast?.text).toMatch(/^Pia is blocked/);
  screen.getByText("Block Milo");
});
