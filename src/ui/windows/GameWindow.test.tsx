import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text, View } from "react-native";
import { setCoachTop, useCoach } from "../coach";
import { Button } from "../controls/buttons";
import { touch } from "../testing";
import { closeWindows, GameWindow } from "./GameWindow";
import { SettlingWall } from "./TouchWall";

jest.mock("@/client/phone/haptics");

beforeAll(() => void jest.useFakeTimers());
beforeAll(() => setCoachTop(({ host }) => <Text>{`toast of ${host}`}</Text>));

test("windows are closed from the top down, even when they appear together", () => {
  const closed: string[] = [];
  const view = (shown: boolean) => (
    <>
      <GameWindow onClose={() => closed.push("sheet")}>
        <GameWindow onClose={() => closed.push("dialog")} />
      </GameWindow>
      <GameWindow visible={shown} onClose={() => closed.push("popup")} />
    </>
  );
  render(view(true));
  closeWindows();
  expect(closed).toEqual(["popup", "dialog", "sheet"]);

  closed.length = 0;
  screen.rerender(view(false));
  closeWindows();
  expect(closed).toEqual(["dialog", "sheet"]);

  screen.unmount();
  closed.length = 0;
  closeWindows();
  expect(closed).toEqual([]);
});

test("a celebration shows the toast of the window beneath", () => {
  const reward = <GameWindow celebration onClose={() => {}} />;
  render(<View>{reward}</View>);
  expect(screen.getByText("toast of root")).toBeTruthy();

  screen.rerender(
    <View>
      <GameWindow onClose={() => {}} />
      {reward}
    </View>,
  );
  const [, sheet] = useCoach.getState().hosts;
  expect(screen.getAllByText(`toast of ${sheet}`)).toHaveLength(2);
});

test("for a moment nobody hears a touch after a window has opened or closed, but for a celebration", () => {
  const walls = () => screen.queryAllByTestId("settling").length;
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const view = (sheet: boolean, reward: boolean) => (
    <>
      <SettlingWall />
      {sheet && <GameWindow onClose={() => {}} />}
      <GameWindow celebration visible={reward} onClose={() => {}} />
    </>
  );
  render(view(false, false));
  wait(300);

  screen.rerender(view(true, false));
  wait(299);
  expect(walls()).toBe(2);
  wait(1);
  expect(walls()).toBe(0);

  screen.rerender(view(true, true));
  expect(walls()).toBe(2);
  wait(200);
  screen.rerender(view(false, false));
  wait(299);
  expect(walls()).toBe(1);
  wait(1);
  expect(walls()).toBe(0);
});

test("a slow double tap on what opens a window does not answer what the window asks", async () => {
  const pay = jest.fn();
  function Shop() {
    const [open, setOpen] = useState(false);
    return (
      <>
        <Button title="Milk" onPress={() => setOpen(true)} />
        <GameWindow visible={open} onClose={() => {}}>
          <Button title="Pay" onPress={pay} />
        </GameWindow>
      </>
    );
  }
  render(<Shop />);
  const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
  const tap = (title: string, x: number) => fireEvent.press(screen.getByText(title), touch(x, 90));
  await wait(1000);
  tap("Milk", 40);
  await wait(450);
  tap("Pay", 45);
  expect(pay).not.toHaveBeenCalled();
  tap("Pay", 140);
  expect(pay).toHaveBeenCalled();
});
