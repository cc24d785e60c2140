/*
 * Checks the sheet of a little building through its button. A shared helper sets up a player and a
 * fake buildLittle, draws the sheet for one plot and returns the fake, so a test can see what was
 * sent. Covered are the arguments for old and new buildings, the way to the refill popup, and a
 * running job on this plot or another.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { renderOnScreen } from "@/ui/testing";
import { LittleSheet } from "./LittleSheet";

jest.mock("@/client/phone/haptics");

beforeEach(() => void jest.useFakeTimers());

/**
 * The async act lets the promise behind the press settle before the test looks at the result.
 */
const press = (label: string) =>
  act(async () => void fireEvent.press(screen.getByLabelText(label)));

/**
 * Plot 0 holds a level 1 barracks and plot 1 is empty, so the spot alone decides between growing
 * and building. The changes are spread last and replace whole fields, such as all the resources at
 * once.
 */
function open(spot: number, changes: Partial<PlayerState> = {}) {
  const resources = { food: 1e6, ore: 1e6, gold: 1e6, gems: 0 };
  const me = examplePlayer({
    buildings: { keep: 5, barracks: 5 },
    little: [{ spot: 0, type: "barracks", level: 1 }],
    resources,
    ...changes,
  });
  const buildLittle = jest.fn(async () => true);
  useGame.setState({ me, buildLittle });
  renderOnScreen(<LittleSheet me={me} spot={spot} type="barracks" onClose={() => {}} />);
  return buildLittle;
}

test("only a new building is named to the server", async () => {
  const grow = open(0);
  await press("Grow to Lv 2");
  expect(grow.mock.calls).toEqual([[0]]);
  screen.unmount();
  const build = open(1);
  await press("Build");
  expect(build.mock.calls).toEqual([[1, "barracks"]]);
});

test("missing treats lead to more of them", async () => {
  // All stocks are at zero, yet the button must stay pressable: the press opens the popup and
  // builds nothing.
  const buildLittle = open(1, { resources: { food: 0, ore: 0, gold: 0, gems: 0 } });
  await press("Not enough treats");
  expect(buildLittle).not.toHaveBeenCalled();
  expect(screen.getByText("REQUIRED BLOCKS")).toBeTruthy();
});

test("the plot's own job takes the button's place, another one blocks it", () => {
  const times = { startedAt: Date.now(), completesAt: Date.now() + 60_000 };
  const job = { building: "barracks", little: 0, toLevel: 2, ...times } as const;
  open(0, { buildQueue: job });
  expect(screen.getByText("GROWING TO LV 2")).toBeTruthy();
  expect(screen.queryByTestId("build little")).toBeNull();
  screen.unmount();
  // The job belongs to plot 0, so plot 1 keeps its button, disabled and titled with the reason.
  open(1, { buildQueue: job });
  expect(screen.getByLabelText("Builders are busy")).toBeDisabled();
});
