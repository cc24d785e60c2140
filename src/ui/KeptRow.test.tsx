/*
 * Checks the kept rows through real buttons: a list is drawn three times with changing names, and
 * after each change every button is pressed, hidden ones too. The names that answer show both the
 * order and which rows are alive.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Button } from "./controls/buttons";
import { KeptRow, useKeptRows } from "./KeptRow";

jest.mock("@/client/phone/haptics");

const pressed: string[] = [];

function Names({ names }: { names: string[] }) {
  // every snapshot brings new records
  const rows = useKeptRows(
    names.map((name) => ({ name })),
    ({ name }) => name,
  );
  return rows.map(({ row: { name }, here }) => (
    <KeptRow key={name} here={here}>
      <Button title={name} onPress={() => pressed.push(name)} />
    </KeptRow>
  ));
}

test("rows keep their places, new ones come last, and of those that have gone nothing can be pressed", () => {
  const hidden = { includeHiddenElements: true };
  const { rerender } = render(<Names names={["Bo", "Pia", "Milo"]} />);
  const press = () => {
    const buttons = screen.getAllByRole("button", hidden);
    // Emptied so that each round reports its own presses only.
    pressed.length = 0;
    for (const button of buttons) fireEvent.press(button);
    return [buttons.length, ...pressed];
  };
  rerender(<Names names={["Lulla", "Milo"]} />);
  // Bo and Pia still count among the four but stay silent.
  expect(press()).toEqual([4, "Milo", "Lulla"]);
  expect(screen.queryByRole("button", { name: "Bo" })).toBeNull();
  rerender(<Names names={["Lulla", "Milo", "Pia"]} />);
  // Pia wakes in her old place, before Milo.
  expect(press()).toEqual([4, "Pia", "Milo", "Lulla"]);
});
