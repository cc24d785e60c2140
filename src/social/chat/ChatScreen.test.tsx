/*
 * Tests the whole chat screen against the real game and settings stores, with only the loading
 * functions replaced. `open` fills the store and renders the screen, and each test then changes
 * the store or presses something and looks at what is shown. The cases cover blocking, the draft
 * shared by both rooms, muting, and the order in which shared reports arrive.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { useSettings } from "@/client/phone/deviceSettings";
import type { SharedReport } from "@/client/records/reports";
import type { ChatMessage } from "@/client/records/talk";
import { TestScreen } from "@/ui/testing";
import { ChatScreen } from "./ChatScreen";

jest.mock("@/client/phone/haptics");

// Fake timers let the mute test pass two minutes at once.
beforeEach(() => void jest.useFakeTimers());

const line = (id: number, playerId: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  playerId,
  username: `Baby${playerId}`,
  avatar: "knight",
  clanTag: "ZZZ",
  text: `Line ${id}`,
  createdAt: Date.now(),
  ...more,
});

const clan = { id: 3, tag: "NAP" } as never;

function open(me = {}) {
  const loadChat = jest.fn(async () => {});
  useGame.setState({ me: examplePlayer(me), loadChat, chat: [line(1, 1), line(2, 2)] });
  const chat = (focused: boolean) => (
    <TestScreen focused={focused}>
      <ChatScreen />
    </TestScreen>
  );
  const { rerender } = render(chat(true));
  return { loadChat, leave: () => rerender(chat(false)) };
}

test("blocked players are not heard, and own lines cannot be reported", () => {
  open({ blocked: [2] });
  screen.getByText("Line 1");
  expect(screen.queryByText("Line 2")).toBeNull();
  act(() => useGame.setState({ me: examplePlayer() }));
  screen.getByText("[ZZZ] Baby2");
  fireEvent.press(screen.getByLabelText("Report or block Baby2"));
  screen.getByText("“Line 2”");
  expect(screen.queryByLabelText("Report or block Baby1")).toBeNull();
});

test("what was typed goes along into the clan's room, which loads for each new clan", () => {
  const { loadChat } = open();
  fireEvent.changeText(screen.getByPlaceholderText("Say something nice…"), "psst");
  fireEvent.press(screen.getByLabelText("Clan chat"));
  expect(useSettings.getState().chatRoom).toBe("clan");
  screen.getByText("No clan yet");
  // Still the one call for the realm: the clan's room must not load while there is no clan.
  expect(loadChat).toHaveBeenCalledTimes(1);

  act(() => useGame.setState({ me: examplePlayer({ clan }), clanChat: [line(5, 2)] }));
  expect(loadChat).toHaveBeenLastCalledWith(true);
  // The name stands without its tag here, as the clan's room leaves tags out.
  screen.getByText("Baby2");
  expect(screen.getByPlaceholderText("Say something to your clan…").props.value).toBe("psst");
  // The settings store outlives this test, and the later ones expect to start in the realm's room.
  fireEvent.press(screen.getByLabelText("Realm chat"));
});

test("muted players read why, and until when", () => {
  open({ mutedUntil: Date.now() + 90_000 });
  screen.getByText(/paused for 1m 30s/);
  // The mute lasts 90 seconds, so after 120 the writing box must be back without any change to the
  // store.
  act(() => void jest.advanceTimersByTime(120_000));
  screen.getByPlaceholderText("Say something nice…");
});

test("of shared reports the one asked for last opens, unless the player has left", async () => {
  // Collects the resolvers in the order of asking, so the test can answer when it likes: index 0
  // and 2 belong to report 7, index 1 to report 8.
  const answers: ((shared: SharedReport | null) => void)[] = [];
  const loadSharedReport = () =>
    new Promise<SharedReport | null>((resolve) => void answers.push(resolve));
  const { leave } = open();
  act(() => {
    const chat = [line(1, 2, { reportId: 7 }), line(2, 2, { reportId: 8 })];
    useGame.setState({ chat, loadSharedReport });
  });
  const ask = (index: number) =>
    act(async () => void fireEvent.press(screen.getAllByLabelText("Open report")[index]));
  await ask(0);
  await ask(1);
  const shared = (id: number): SharedReport => ({
    report: {
      id,
      title: `Shared ${id}`,
      createdAt: 0,
      read: true,
      body: { type: "info", text: "" },
    },
    owner: { username: "Bo", avatar: "knight" },
  });
  // Answered in reverse: 8 was asked for last and must stay open when 7 comes in after it.
  await act(async () => answers[1](shared(8)));
  await act(async () => answers[0](shared(7)));
  screen.getByText("Shared 8");
  expect(screen.queryByText("Shared 7")).toBeNull();

  fireEvent.press(screen.getByTestId("close"));
  await ask(0);
  leave();
  await act(async () => answers[2](shared(7)));
  expect(screen.queryByText("Shared 7")).toBeNull();
});
