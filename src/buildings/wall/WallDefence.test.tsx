/*
 * Checks both ways of changing the wall's heroes, the popup with its cards and the sheet with its
 * slots, by pressing them and looking at what reaches the store. `setWallHeroes` is a mock that
 * stores nothing, so the player record stays the same and each press starts from the same wall.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { renderOnScreen } from "@/ui/testing";
import { WallDefence } from "./WallDefence";
import { WallGuards } from "./WallGuards";

jest.mock("@/client/phone/haptics");

const heroes = [exampleHero, { ...exampleHero, id: 2, template: "ranger", name: "Ranger" }];
/**
 * Wall level 5 opens one slot, so a single hero already fills the wall.
 */
const player = (changes: Partial<PlayerState>) =>
  examplePlayer({ heroes, buildings: { keep: 10, wall: 5 }, ...changes });

/**
 * The async `act` lets the mocked store call settle, with the state updates that follow it, before
 * the next expectation runs.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));

let setWallHeroes: jest.Mock;
beforeEach(() => {
  jest.useFakeTimers();
  setWallHeroes = jest.fn(async () => true);
  useGame.setState({ setWallHeroes, toast: null });
});

test("a tap puts a hero on the wall or takes it down, while there is room", async () => {
  renderOnScreen(<WallDefence me={player({ wallHeroes: [1] })} onClose={() => {}} />);
  expect(screen.getByText("1/1")).toBeTruthy();
  await press(screen.getByTestId("hero:ranger"));
  expect(setWallHeroes).not.toHaveBeenCalled();
  expect(useGame.getState().toast).toMatchObject({
    kind: "info",
    text: "The Wall holds 1 now: take a hero down first (another spot at Wall Lv 10)",
  });
  await press(screen.getByTestId("hero:wayfarer"));
  expect(setWallHeroes).toHaveBeenCalledWith([]);
});

test("the wall's sheet fills slot by slot and closes the choice after each change", async () => {
  renderOnScreen(<WallGuards me={player({ wallHeroes: [1] })} />);
  expect(screen.getByText("Wall Lv 10")).toBeTruthy();
  await press(screen.getByLabelText("Wall hero Little Revura"));
  expect(screen.getByTestId("guard:wayfarer")).toBeDisabled();
  await press(screen.getByTestId("guard:ranger"));
  expect(setWallHeroes).toHaveBeenLastCalledWith([2]);
  expect(screen.queryByTestId("guard:ranger")).toBeNull();

  // Hero 1 still has the slot, as the mock did not apply the change to hero 2.
  await press(screen.getByLabelText("Wall hero Little Revura"));
  await press(screen.getByText("Take the hero down"));
  expect(setWallHeroes).toHaveBeenLastCalledWith([]);
});
