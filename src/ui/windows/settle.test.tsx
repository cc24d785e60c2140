/*
 * Presses a button whose answer comes a second later, and reads from the shared store which walls
 * stand before the answer, just after it and once they have had time to fall. Fake timers drive
 * the answer and the walls alike.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Button } from "../controls/buttons";
import { useBusy } from "../controls/useBusy";
import { touch } from "../testing";
import { useWalls } from "./settle";

jest.mock("@/client/phone/haptics");

beforeAll(() => void jest.useFakeTimers());

const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const walls = () => useWalls.getState().walls.map(({ finger }) => finger ?? "everywhere");

/** Two buttons, and what they say once the first one's answer has come: null for a button that goes. */
function Counter({ then }: { then: (string | null)[] }) {
  const [titles, setTitles] = useState<(string | null)[]>(["Buy 9 for 1h 30m", "Auto: on"]);
  const [busy, run] = useBusy();
  const buy = async () => {
    await new Promise((answer) => setTimeout(answer, 1000));
    setTitles(then);
  };
  // The index as key keeps a button mounted when its title changes, so only null makes it go.
  return titles.map(
    (title, i) => title && <Button key={i} title={title} busy={busy} onPress={() => run(buy)} />,
  );
}

// Figures are cut before labels are compared: "Buy 9 for 1h 30m" and "Buy 1,250 for 59m" both
// leave "Buy for ", while "Pay" differs.
test.each([
  ["goes", [null, "Auto: on"], ["everywhere"]],
  ["means something else", ["Pay 9 for 1h 30m", "Auto: on"], [{ x: 40, y: 90 }]],
  ["does the same at another price", ["Buy 1,250 for 59m", "Auto: on"], []],
  ["stays while others change", ["Buy 9 for 1h 30m", "Auto: off"], []],
])("a late answer to a press: where touches are lost if the button %s", async (_, then, lost) => {
  render(<Counter then={then} />);
  fireEvent.press(screen.getByLabelText("Buy 9 for 1h 30m"), touch(40, 90));
  await wait(999);
  expect(walls()).toEqual([]);
  await wait(2);
  expect(walls()).toEqual(lost);
  // A wall falls 300 ms after the next frame, which 400 outlasts.
  await wait(400);
  expect(walls()).toEqual([]);
});
