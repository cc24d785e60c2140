/*
 * Checks the label and the destination of the button for every kind of event. Navigation is
 * mocked, so pressing the button only records the place asked for, while the game store is real
 * and shows whether training was opened.
 */
import { useGame } from "@/client/game";
import { setSeasons } from "@/rules";
import { season } from "@/rules/testing";
import { replaceScreen } from "@/ui/ways/goTo";
import { openPlace } from "@/ui/ways/places";
import { eventGo } from "./eventGo";

jest.mock("@/ui/ways/places");
jest.mock("@/ui/ways/goTo");

const [quest] = season().loop;
/**
 * The order matters: slot 0 of the loop is "raid", slot 1 "research" and so on, as the table of
 * cases expects.
 */
const loop = (["raid", "research", "build", "hero", "power"] as const).map((scoring) => ({
  ...quest,
  scoring,
}));

beforeEach(() => {
  // The season's button names the biome of the current day, so the clock must stand still for
  // "Swamp" to hold.
  jest.useFakeTimers().setSystemTime(Date.parse("2026-05-12T12:00:00Z"));
  setSeasons([season({ loop })]);
  useGame.setState({ trainOpen: null });
});
afterEach(() => jest.useRealTimers());

test.each([
  ["day:2026-05-11", "daily", "Go to the Mudlands", "map"],
  ["season:spooky", "season", "Go to the Swamp", "map"],
  ["hour:1", "monsters", "Find monsters", "map"],
  ["hour:1", "gathering", "Go gather", "map"],
  ["hour:1", "building", "Upgrade buildings", "city"],
  ["hour:1", "power", "Grow stronger", "city"],
  ["hour:1", "training", "Train babies", "city"],
  ["hour:1", "research", "Go to Research Lab", "/university"],
  ["loop:spooky:0", "loop", "Find Playhouses", "map"],
  ["loop:spooky:1", "loop", "Go to Research Lab", "/university"],
  ["loop:spooky:2", "loop", "Train & build", "city"],
  ["loop:spooky:3", "loop", "Go to Heroes", "/hero"],
  ["loop:spooky:4", "loop", "Grow your Playhouse", "map"],
  ["loop:gone:0", "loop", "Find Playhouses", "map"],
])("%s of kind %s: %s", (id, kind, label, place) => {
  const button = eventGo({ id, kind });
  expect(button.label).toBe(label);
  button.go();
  // Destinations beginning with a slash are routes and go through `replaceScreen`; the others are
  // places for `openPlace`.
  expect(place.startsWith("/") ? replaceScreen : openPlace).toHaveBeenLastCalledWith(place);
  // Only the training button may touch this flag; for the others it keeps the null set before each
  // test.
  expect(useGame.getState().trainOpen).toBe(kind === "training" ? true : null);
});
