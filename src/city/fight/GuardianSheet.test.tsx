import { screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { renderOnScreen } from "@/ui/testing";
import { GuardianSheet } from "./GuardianSheet";

test("in a city older than its guardians, a cleared plot of a sleeping row says when it wakes", () => {
  const me = examplePlayer({
    buildings: { keep: 4 },
    guardians: Array.from({ length: 12 }, (_, spot) => spot),
  });
  const onClose = jest.fn();
  const sheet = (spot: number) => (
    <GuardianSheet me={me} spot={spot} onClose={onClose} onWon={() => {}} />
  );
  renderOnScreen(sheet(9));
  expect(screen.getByText("Wakes at Playhouse Lv 6")).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
  screen.rerender(sheet(8));
  expect(onClose).toHaveBeenCalled();
});
