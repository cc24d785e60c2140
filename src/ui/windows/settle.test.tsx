import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Button } from "../controls/buttons";
import { useBusy } from "../controls/useBusy";
import { useSettling } from "./settle";

jest.mock("@/client/phone/haptics");

beforeAll(() => void jest.useFakeTimers());

const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

/** Two buttons, and what they say once the first one's answer has come: null for a button that goes. */
function Counter({ then }: { then: (string | null)[] }) {
  const [titles, setTitles] = useState<(string | null)[]>(["Buy 9 for 1h 30m", "Auto: on"]);
  const [busy, run] = useBusy();
  const buy = async () => {
    await new Promise((answer) => setTimeout(answer, 1000));
    setTitles(then);
  };
  return titles.map(
    (title, i) => title && <Button key={i} title={title} busy={busy} onPress={() => run(buy)} />,
  );
}

test.each([
  ["goes", [null, "Auto: on"], true],
  ["means something else", ["Pay 9 for 1h 30m", "Auto: on"], true],
  ["does the same at another price", ["Buy 1,250 for 59m", "Auto: on"], false],
  ["stays while others change", ["Buy 9 for 1h 30m", "Auto: off"], false],
])(
  "a late answer to a press: whether touches are lost on a button that %s",
  async (_, then, deaf) => {
    render(<Counter then={then} />);
    fireEvent.press(screen.getByLabelText("Buy 9 for 1h 30m"));
    await wait(999);
    expect(useSettling.getState()).toBe(false);
    await wait(2);
    expect(useSettling.getState()).toBe(deaf);
    await wait(400);
    expect(useSettling.getState()).toBe(false);
  },
);
