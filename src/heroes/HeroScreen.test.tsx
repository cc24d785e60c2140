/*
 * Renders the hero screen with an example player in the real game store and replaces single
 * actions with mocks that refuse or change the hero. The tests press elements by test id and read
 * what the screen then shows, so they cover the way from a tap through the action and the store
 * back to the screen. Timers are fake, and time moves only where a test moves it.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { useCoach } from "@/ui/coach";
import { renderOnScreen } from "@/ui/testing";
import { HeroScreen } from "./HeroScreen";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/sounds");

const MINUTE = 60_000;

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with "mock". The value is read at each call, so `open` can change it before
 * rendering.
 */
let mockParams = {};
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  useLocalSearchParams: () => mockParams,
}));

/**
 * The async `act` lets the promises started by the press settle, so the screen already shows the
 * outcome of a mocked action.
 */
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));

function open(params = {}, changes = {}) {
  mockParams = params;
  useGame.setState({ me: examplePlayer(changes) });
  renderOnScreen(<HeroScreen />);
}

/** The server takes the action and sends the hero as it is then. */
const grow = (changes: Partial<typeof exampleHero>) =>
  jest.fn(async () => {
    useGame.setState({ me: examplePlayer({ heroes: [{ ...exampleHero, ...changes }] }) });
    return true;
  });

beforeEach(() => void jest.useFakeTimers());

test("one tap on Unlock asks once, and the refused hero stays under the blanket", async () => {
  const unlockHero = jest.fn(async () => false);
  useGame.setState({ unlockHero });
  open({ template: "bee", section: "feed" }, { items: { shardBee: 10 } });
  expect(screen.queryByTestId("strip:bee")).toBeNull();
  screen.getByText("Bea Stickers: 10/10");

  const button = screen.getByLabelText("Unlock Buzzy");
  await press("unlock");
  // The second tap goes to the button found before the first one, while the hero is still waking
  // up, and must not ask again.
  fireEvent.press(button);
  expect(unlockHero.mock.calls).toEqual([["bee"]]);
  screen.getByText("SOMEONE IS WAKING UP…");
  await act(async () => void jest.advanceTimersByTime(2000));
  expect(screen.queryByText("SOMEONE IS WAKING UP…")).toBeNull();
  screen.getByLabelText("Unlock Buzzy");
});

test("back closes the grid of all heroes first, then the panel, and leaves only then", async () => {
  const keys: (() => boolean | null | undefined)[] = [];
  // Keeps the handlers in the order they were added. React Native asks the newest first, which is
  // `keys.at(-1)` here, and `remove` takes a handler out as the real subscription does.
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_, key) => {
    keys.push(key);
    return { remove: () => void keys.splice(keys.indexOf(key), 1) };
  });
  open({ section: "rank" });
  await press("all-heroes");
  screen.getByText("1 of 14 heroes");
  // Android gives the key to the modal window in front
  fireEvent(screen.getByText("HERO HOUSE"), "requestClose");
  expect(screen.queryByText("HERO HOUSE")).toBeNull();
  screen.getByText("RANK UP");

  act(() => void keys.at(-1)?.());
  expect(screen.queryByText("RANK UP")).toBeNull();
  // With the panel closed no handler is left, so the next press would go past this screen.
  expect(keys).toEqual([]);
});

test("a hero picked from the grid stands on the stage", async () => {
  open({ section: "feed" });
  await press("all-heroes");
  await press("grid:pirate");
  expect(screen.queryByText("HERO HOUSE")).toBeNull();
  screen.getByTestId("stage:pirate");
  screen.getByTestId("strip:pirate");
  screen.getByText("💨 ZOOMIES · TRIPS +30% FASTER");
});

test("a new rank is cheered with the rank that the server gave", async () => {
  const rankUpHero = grow({ rank: 3 });
  open({}, { items: { shardWayfarer: 20 } });
  useGame.setState({ rankUpHero });
  await press("tile:rank");
  screen.getByText("Stickers: 20/20 · +2.5% strength");
  await press("rank-up");
  expect(rankUpHero).toHaveBeenCalledWith(exampleHero.id);
  screen.getByText("RANK 3!");
  screen.getByText("Rank 3 → 4");
  // `grow` builds the player anew without the items given to `open`, so the 20 stickers no longer
  // count towards rank 4.
  expect(screen.getByLabelText("Need 30 more stickers")).toBeDisabled();
});

test("the guide is shown the way to a fed hero", async () => {
  const spots = () => useCoach.getState().spots.map(({ id }) => id);
  const feedHero = grow({ xp: 1200 });
  open({}, { items: { heroFeast: 2 } });
  useGame.setState({ feedHero });
  expect(spots()).toEqual(expect.arrayContaining(["close", "hero:feedTile"]));
  await press("tile:feed");
  expect(spots()).toContain("hero:plus");
  // No cake is chosen yet; the guide points at the plus until one is, and then at the feed button.
  expect(screen.getByTestId("feed")).toBeDisabled();

  const row = within(screen.getByTestId("cake:heroFeast"));
  await act(async () => void fireEvent.press(row.getByLabelText("More")));
  expect(spots()).toContain("hero:feed");
  expect(spots()).not.toContain("hero:plus");
  await press("feed");
  expect(feedHero).toHaveBeenCalledWith(exampleHero.id, 1, "heroFeast");
  screen.getByText("+200 XP");
});

test("a rattle is clipped on, and a refused one leaves the picker open", async () => {
  const addHeroRelic = jest.fn(async () => false);
  const hero = { ...exampleHero, level: 8 };
  open({ section: "relics" }, { heroes: [hero], items: { heroRelicMud: 1 } });
  useGame.setState({ addHeroRelic });
  // Test ids count the slots from 0 and the title counts from 1, so `slot:3` opens RATTLE SLOT 4.
  await press("slot:3");
  const clip = () => within(screen.getByTestId("rattle:heroRelicMud")).getByLabelText("CLIP ON");
  await act(async () => void fireEvent.press(clip()));
  screen.getByText("Open · takes 1 rattle");
  // The mock in the store stays the same and only its behaviour changes: the second tap is
  // accepted, and only then does the picker close.
  addHeroRelic.mockImplementation(grow({ relics: 4 }));
  await act(async () => void fireEvent.press(clip()));
  expect(addHeroRelic).toHaveBeenLastCalledWith(hero.id, "heroRelicMud");
  expect(screen.queryByText("RATTLE SLOT 4")).toBeNull();
});

test("a growth gets cheaper to finish until its time is over", () => {
  // The end is reckoned from the fake clock at the moment of the call, so the later `left(2000)`
  // counts from the time already moved on.
  const left = (ms: number) => ({ ...exampleHero, relics: 5, evolveUntil: Date.now() + ms });
  open({ section: "relics" }, { heroes: [left(59 * MINUTE + 1000)] });
  screen.getByLabelText("Finish · 20");
  // Setting the clock runs no timers; the second that follows lets the screen notice. Then 56 of
  // the 59 minutes and 1 second are left, and the price falls from 20 to 19.
  jest.setSystemTime(Date.now() + 3 * MINUTE);
  act(() => void jest.advanceTimersByTime(1000));
  screen.getByLabelText("Finish · 19");

  act(() => useGame.setState({ me: examplePlayer({ heroes: [left(2000)] }) }));
  screen.getByLabelText("Finish · 1");
  // Passes the end by a second: the price stayed at 1 until then, and now the next tier is offered
  // instead.
  act(() => void jest.advanceTimersByTime(3000));
  screen.getByLabelText("Tier up · 1h 00m");
});
