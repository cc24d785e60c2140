/*
 * Checks that a second press soon after the first doesn't spend a balloon, while a later one does.
 */
import { act, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { renderOnScreen, tap } from "@/ui/testing";
import { LandModal } from "./LandModal";

jest.mock("@/client/phone/haptics");

test("a slow double tap on FLOAT HERE only asks, also before a slow phone has drawn the question", async () => {
  jest.useFakeTimers();
  // Answers false, so the card neither closes nor moves the map after the call.
  const useItem = jest.fn(async () => false);
  useGame.setState({ me: examplePlayer({ items: { teleport: 1 } }), useItem });
  renderOnScreen(<LandModal tile={{ x: 20, y: 30 }} onClose={() => {}} />);
  const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
  const press = (label: string) => act(async () => tap(180, 500, screen.getByLabelText(label)));
  await wait(1000);

  await press("FLOAT HERE");
  // The button already reads CONFIRM! at 450 ms, yet a press must not count.
  await wait(450);
  await press("CONFIRM!");
  expect(useItem).not.toHaveBeenCalled();

  // Now 550 ms have passed since the first press, and the same button must work.
  await wait(100);
  await press("CONFIRM!");
  expect(useItem).toHaveBeenCalledWith("teleport", { x: 20, y: 30 });
});
