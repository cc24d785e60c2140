/*
 * Lets a child throw on demand inside the boundary and checks both ways back from it: the return
 * of the screen to the front, and the timer of the silent kind. The child reads a shared variable
 * at each drawing, so a test heals it by setting that to null before the boundary draws it anew.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { reportError } from "@/client/phone/crashReports";
import { TestScreen } from "../testing";
import { Mishap } from "./Mishap";

jest.mock("@/client/phone/crashReports", () => ({ reportError: jest.fn() }));

let fault: Error | null;
function Shaky() {
  if (fault) throw fault;
  return <Text>Shaky</Text>;
}

beforeEach(() => {
  jest.useFakeTimers();
  // The mock is shared by the tests, and each counts its own reports.
  jest.mocked(reportError).mockClear();
  fault = new Error("no such baby");
  // React tells there what has been caught
  jest.spyOn(console, "error").mockImplementation(() => {});
});

test("what breaks is reported, can be left, and is drawn anew when players come back to it", () => {
  const leave = jest.fn();
  const view = (focused: boolean) => (
    <>
      <Text>The rest</Text>
      <TestScreen focused={focused}>
        <Mishap leave={leave}>
          <Shaky />
        </Mishap>
      </TestScreen>
    </>
  );
  render(view(true));
  expect(screen.getByText("The rest")).toBeTruthy();
  expect(jest.mocked(reportError).mock.calls).toEqual([[fault]]);
  fireEvent.press(screen.getByRole("button", { name: "OK" }));
  expect(leave).toHaveBeenCalledTimes(1);
  // OK also draws the children anew; the fault still stands, so they throw again and the words
  // return.
  expect(screen.getByText("Something went wrong")).toBeTruthy();

  fault = null;
  screen.rerender(view(false));
  // Losing the front only notes that players have left; the healed child waits for their return.
  expect(screen.queryByText("Shaky")).toBeNull();
  screen.rerender(view(true));
  expect(screen.getByText("Shaky")).toBeTruthy();
});

test("what players can do without is just not there, and comes back by itself", () => {
  render(
    <Mishap silent>
      <Shaky />
    </Mishap>,
  );
  expect(screen.toJSON()).toBeNull();
  expect(reportError).toHaveBeenCalledTimes(1);
  fault = null;
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText("Shaky")).toBeTruthy();
});
