import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { renderOnScreen, touch } from "@/ui/testing";
import { LandModal } from "./LandModal";

jest.mock("@/client/phone/haptics");

test("a slow double tap on FLOAT HERE only asks, also before a slow phone has drawn the question", async () => {
  jest.useFakeTimers();
  const useItem = jest.fn(async () => false);
  useGame.setState({ me: examplePlayer({ items: { teleport: 1 } }), useItem });
  renderOnScreen(<LandModal tile={{ x: 20, y: 30 }} onClose={() => {}} />);
  const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
  const tap = (label: string) =>
    act(async () => void fireEvent.press(screen.getByLabelText(label), touch(180, 500)));
  await wait(1000);

  await tap("FLOAT HERE");
  await wait(450);
  await tap("CONFIRM!");
  expect(useItem).not.toHaveBeenCalled();

  await wait(100);
  await tap("CONFIRM!");
  expect(useItem).toHaveBeenCalledWith("teleport", { x: 20, y: 30 });
});
