/*
 * Checks the helpers list against a fake game store and fake timers. The first test walks through
 * the two taps that send everybody home, including taps that come too late or too early, and the
 * second checks that the compact list leaves nothing on screen without guests.
 */
import { act, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { emptyTroops } from "@/rules";
import { renderOnScreen, tap } from "@/ui/testing";
import { HelpersList } from "./HelpersSheet";

jest.mock("@/client/phone/haptics");

const guest = (marchId: number, arrivesAt?: number) => ({
  marchId,
  username: `Mate ${marchId}`,
  avatar: "knight",
  troops: { ...emptyTroops(), recruit: 40 },
  arrivesAt,
});

beforeEach(() => void jest.useFakeTimers());

const press = (control: Parameters<typeof tap>[2]) => act(async () => tap(180, 300, control));

test("all are sent home one after another, but only after a second tap that means it", async () => {
  const sent: number[] = [];
  const sendGuestHome = async (id: number) => {
    sent.push(id);
    // Guest 1 is refused, to show that the loop goes on to guest 2 and that the toast counts
    // successes: two tries, 1 group.
    return id !== 1;
  };
  const guests = [guest(1), guest(2, Date.now() + 60_000)];
  useGame.setState({ me: examplePlayer({ guests, helperRoom: 500 }), sendGuestHome, toast: null });
  renderOnScreen(<HelpersList />);
  // Two guests of 40 babies each, the one still on its way included.
  expect(screen.getByText("80 / 500")).toBeTruthy();
  expect(screen.getByText("40 babies · arrive in 1m\u00a000s")).toBeTruthy();

  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  const all = () => screen.getByTestId("send all home");
  wait(400);
  await press(all());
  expect(screen.getByText("Send them ALL home?")).toBeTruthy();
  // Left alone for 3 seconds, the question goes away and the button shows its first title again.
  wait(3000);
  expect(screen.getByText("SEND ALL HOME (2)")).toBeTruthy();
  wait(600);
  await press(all());
  // This tap lands 450 ms after the one that asked, too soon to count as an answer, so nothing is
  // sent.
  wait(450);
  await press(all());
  expect(sent).toEqual([]);
  // Now 550 ms have passed since the question came up, and the same tap goes through.
  wait(100);
  await press(all());
  expect(sent).toEqual([1, 2]);
  expect(useGame.getState().toast?.text).toBe("🛌 1 group of helpers heading home");
});

test("under the trips nothing is drawn while nobody helps", () => {
  useGame.setState({ me: examplePlayer({ guests: [] }) });
  renderOnScreen(<HelpersList compact />);
  expect(screen.toJSON()).toHaveProperty("children", null);
});
