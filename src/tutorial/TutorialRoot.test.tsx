/*
 * Runs the tutorial's books, cards and bubble against the real stores, with server actions
 * replaced by functions that each test controls. Time is faked, so cards that come and go by timer
 * move only when a test calls wait. The tests change a store or press a text, then check what is
 * on screen or what was called. Stores outlive a test, so what one sets stays unless it is set
 * again.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { tokenStorage } from "@/client/phone/storage";
import { emptyTroops } from "@/rules";
import { useCoach } from "@/ui/coach";
import { useWalls } from "@/ui/fingers";
import { renderOnScreen } from "@/ui/testing";
import { useTravel } from "@/ui/ways/travel";
import { GuideBubble } from "./GuideBubble";
import { useTutorial } from "./store";
import { TutorialRoot } from "./TutorialRoot";

jest.mock("@/client/phone/haptics");
// Storage answers that lesson 5 has been seen. So the book of step 5 stays shut, while that of
// step 6 opens.
jest.mock("@/client/phone/storage", () => ({
  tokenStorage: { get: jest.fn(async () => "5"), set: jest.fn(async () => {}) },
}));
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  usePathname: () => "/",
}));

/**
 * The marks tell what the pupil has done in the step: with "train" at step 5 the present can be
 * collected at once.
 */
const pupil = (step: number, marks: string[] = []) =>
  examplePlayer({ tutorial: { step, marks }, buildings: { keep: 1, barracks: 1 } });

/**
 * The async variant also lets promises settle between timers, and act flushes the renders that
 * follow.
 */
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.useFakeTimers();
  // setState merges, so an action such as claimTutorial from an earlier test stays until a test
  // replaces it.
  useGame.setState({ token: "t", me: pupil(5, ["train"]) });
  useTutorial.setState({ seen: null, cheer: null, farewell: false });
});

test("after a present comes the cheer, then the next lesson's book, which is remembered", async () => {
  // Keeps the promise's resolver, so that the test decides when the claim gets its answer.
  let arrive = (_done: boolean) => {};
  const claimTutorial = jest.fn(() => new Promise<boolean>((done) => (arrive = done)));
  useGame.setState({ claimTutorial });
  renderOnScreen(<TutorialRoot />);
  await wait(500);
  await press("COLLECT MY PRESENT");
  expect(claimTutorial).toHaveBeenCalledWith(5);
  // still under way for the card that comes back after a window
  act(() => useCoach.setState({ hosts: ["root", "host1"] }));
  act(() => useCoach.setState({ hosts: ["root"] }));
  expect(screen.getByText("WELL DONE!")).toBeTruthy();
  expect(screen.queryByText("COLLECT MY PRESENT")).toBeNull();

  // the snapshot is there before the cheer can be
  await act(async () => useGame.setState({ me: pupil(6) }));
  // Step 6 is above the seen 5, so the book would be due by number alone; the claim still under
  // way holds it back.
  expect(screen.queryByText("GOT IT, LET'S GO!")).toBeNull();
  await act(async () => arrive(true));
  expect(screen.getByText("On to the next lesson!")).toBeTruthy();
  // The book stays shut as long as there is a cheer, so its time has to run out before the button
  // can be pressed.
  await wait(1100);
  await press("GOT IT, LET'S GO!");
  expect(tokenStorage.set).toHaveBeenCalledWith("tutorial-lesson-seen", "6");
});

test("a refused present stays, and a player who leaves takes the cheer along", async () => {
  // The first press is refused and the second accepted, since shift takes the answers in order.
  const answers = [false, true];
  useGame.setState({ claimTutorial: async () => answers.shift()! });
  renderOnScreen(<TutorialRoot />);
  await wait(500);
  await press("COLLECT MY PRESENT");
  expect(screen.queryByText("YAY!")).toBeNull();
  await press("COLLECT MY PRESENT");
  expect(screen.getByText("YAY!")).toBeTruthy();
  act(() => useGame.setState({ token: null, me: null }));
  // Long enough for the cheer's time to pass: the end must not bring a farewell to a player who
  // has left.
  await wait(2000);
  expect(useTutorial.getState()).toMatchObject({ cheer: null, farewell: false });
});

test("the farewell comes after the last present", async () => {
  const claimTutorial = async () => {
    // The player loses the tutorial before the claim resolves, so the farewell cannot rely on a
    // step that is still there.
    useGame.setState({ me: { ...pupil(6), tutorial: null } });
    return true;
  };
  useGame.setState({ me: pupil(6, ["hunt"]), claimTutorial });
  renderOnScreen(<TutorialRoot />);
  await wait(500);
  await press("GOT IT, LET'S GO!");
  await press("COLLECT MY PRESENT");
  expect(screen.getByText("That was the last lesson!")).toBeTruthy();
  await wait(1100);
  expect(screen.getByText("BYE-BYE, RODIVARU!")).toBeTruthy();
});

test("nobody waits for babies that a raid has taken", async () => {
  // This promise never settles, which keeps the skip under way for the rest of the test.
  const skipTutorial = jest.fn(() => new Promise<boolean>(() => {}));
  // Without troops canHunt is false, so the hunt has nothing to send.
  useGame.setState({ me: { ...pupil(6), troops: emptyTroops(), marches: [] }, skipTutorial });
  renderOnScreen(<TutorialRoot />);
  await wait(500);
  await press("GOT IT, LET'S GO!");
  await press("Skip tutorial");
  await press("SKIP");
  expect(skipTutorial).toHaveBeenCalled();
  // it would look as if the lessons went on
  await press("KEEP GOING");
  expect(screen.getByText("SKIP")).toBeTruthy();
});

test("what the guide puts there takes no tap that was meant for something else", async () => {
  useTravel.setState({ to: "map" });
  renderOnScreen(<TutorialRoot />);
  await wait(1000);
  // Set back after rendering, so that the 1 expected below comes from the guide's appearance when
  // the journey ends.
  useWalls.setState({ standing: 0 });
  act(() => useTravel.setState({ to: null }));
  expect(useWalls.getState().standing).toBe(1);
});

test("the guide keeps quiet until the curtain between City and Map has gone", async () => {
  useTravel.setState({ to: "map" });
  renderOnScreen(<TutorialRoot />);
  await wait(500);
  expect(screen.queryByText("COLLECT MY PRESENT")).toBeNull();
  act(() => useTravel.setState({ to: null }));
  expect(screen.getByText("COLLECT MY PRESENT")).toBeTruthy();
});

test("the guide's bubble makes room for what the guide points at", () => {
  useGame.setState({ me: pupil(1) });
  // The bubble is rendered without TutorialRoot, which would read the seen lesson from storage, so
  // it is set by hand.
  useTutorial.setState({ seen: 1 });
  renderOnScreen(<GuideBubble />);
  expect(screen.getByTestId("guide")).toBeTruthy();
  // The id is that of the first beat of the guardian step, so registering this spot gives the
  // guide something to point at.
  const spot = {
    id: "city:guardian",
    host: "root",
    screen: "tabs",
    ref: { current: null },
  } as const;
  act(() => useCoach.setState({ spots: [spot] }));
  expect(screen.queryByTestId("guide")).toBeNull();
});

test("the story is claimed once, however often the back key is pressed", async () => {
  useGame.setState({ me: pupil(0) });
  const claimTutorial = jest.fn(() => new Promise<boolean>(() => {}));
  useGame.setState({ claimTutorial });
  renderOnScreen(<TutorialRoot />);
  await press("NEXT");
  await press("LET'S PLAY!");
  // onRequestClose is what the back key calls on a Modal. The first claim is still pending, so
  // this one must not reach claimTutorial.
  act(() => screen.UNSAFE_getAllByProps({ transparent: true })[0].props.onRequestClose());
  expect(claimTutorial.mock.calls).toEqual([[0]]);
});
