/*
 * Plays through a refill with two short resources, using the real popup and a fake server answer
 * kept in the game store. Each round presses USE on a row, which opens the dialog, then USE in the
 * dialog, which adds to the store and lets the popup move on.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useGame } from "@/client/game";
import { examplePlayer } from "../../client/examplePlayer";
import { renderOnScreen } from "../testing";
import { RefillPopup } from "./refill";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/sounds");

/** The first USE belongs to a row, the last one to the dialog over the rows. */
const press = (index: number) =>
  act(async () => void fireEvent.press(screen.getAllByLabelText("USE").at(index)!));

/** The server's answer to a use: the player with more of a resource. */
function answerUses() {
  const bag = { food1k: 20, ore5k: 4 };
  const me = examplePlayer({
    buildings: {},
    items: bag,
    resources: { food: 3500, ore: 500, gold: 0, gems: 0 },
  });
  // Adds what the boxes hold but leaves the bag as it is, because the steps below depend on the
  // resources alone. Returning true reports success.
  const useItem = async (item: string, { count = 1 } = {}) => {
    const player = useGame.getState().me!;
    const resources = { ...player.resources };
    if (item === "food1k") resources.food += 1000 * count;
    else resources.ore += 5000 * count;
    useGame.setState({ me: { ...player, resources } });
    return true;
  };
  useGame.setState({ me, useItem });
}

test("opened boxes lead from one short resource to the next, and out", async () => {
  answerUses();
  const onClose = jest.fn();
  renderOnScreen(
    <RefillPopup resource="food" needs={{ food: 12_000, ore: 4000 }} onClose={onClose} />,
  );
  expect(screen.getByText("REQUIRED SNACKS")).toBeTruthy();
  expect(screen.getByText("/12k")).toBeTruthy();

  await press(0);
  // 12,000 - 3,500 leaves 8,500 missing, so the dialog opens with 9 boxes of 1,000 out of 20.
  expect(screen.getByText("9/20")).toBeTruthy();
  await press(-1);
  expect(screen.getByText("REQUIRED BLOCKS")).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();

  // Blocks lack 3,500, which one box of 5,000 covers, so nothing is short after this round and the
  // popup closes.
  await press(0);
  await press(-1);
  expect(onClose).toHaveBeenCalledTimes(1);
});
