/*
 * Plays the composer through its buttons against a real store whose sendMarch is replaced by a
 * mock. The mock's promise stays open until the test answers it, so the window can be looked at
 * both while a trip is on its way to the server and after the reply. Each test calls open first,
 * which fills the store before it renders.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import type { WorldObject } from "@/client/records/world";
import { emptyTroops } from "@/rules";
import { useCoach } from "@/ui/coach";
import { renderOnScreen } from "@/ui/testing";
import { MarchComposer } from "./MarchComposer";
import type { Purpose } from "./tripMode";

jest.mock("@/client/phone/haptics");

// The void drops the return value, since a Jest hook may return nothing but a promise.
beforeEach(() => void jest.useFakeTimers());

const castle: WorldObject = {
  id: 9,
  x: 450,
  y: 460,
  kind: "castle",
  subtype: "",
  level: 4,
  amount: 0,
};

/**
 * Gives the player 40 soldiers and no other troops, unless the changes bring troops of their own.
 */
function open(changes: Partial<PlayerState> = {}, purpose?: Purpose) {
  // Does nothing until sendMarch is called; the mock then puts its promise's resolver here.
  let answer = (_: boolean) => {};
  const sendMarch = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  const troops = { ...emptyTroops(), soldier: 40 };
  useGame.setState({ me: examplePlayer({ troops, ...changes }), sendMarch });
  const close = jest.fn();
  const composer = (
    <MarchComposer
      target={castle}
      title="Lulla"
      purpose={purpose}
      onBack={() => {}}
      onClose={close}
    />
  );
  renderOnScreen(composer);
  // The wrapper reads the variable when it is called. Handing out the variable itself would pass
  // on the first, empty function. The async act lets the composer finish what follows the reply
  // before the test goes on.
  return { sendMarch, close, answer: (sent: boolean) => act(async () => answer(sent)) };
}

/**
 * The async act also waits for promises that the press has set off.
 */
const press = (label: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByLabelText(label)));

const spot = () => useCoach.getState().spots.find(({ id }) => id === "march:send");

test("those who were sent stay on show until the window closes", async () => {
  const { sendMarch, close, answer } = open();
  await press("PILLOW FIGHT!");
  // Without a purpose the composer passes undefined as the fourth argument, not an empty object.
  expect(sendMarch.mock.calls).toEqual([[9, { ...emptyTroops(), soldier: 40 }, [1], undefined]]);
  const me = useGame.getState().me!;
  const [hero] = me.heroes;
  // The store now says that the troops are gone and the hero is on march 5, while the reply is
  // still open. The window must go on showing the 40 babies and must not ask for a hero.
  const gone = { troops: emptyTroops(), heroes: [{ ...hero, marchId: 5 }] };
  act(() => useGame.setState({ me: { ...me, ...gone } }));
  expect(screen.getByLabelText("…")).toBeDisabled();
  expect(screen.getByText("BABIES 40")).toBeTruthy();
  expect(screen.queryByText(/Every trip needs a hero/)).toBeNull();
  expect(spot()?.short).toBe(false);
  await answer(true);
  expect(close).toHaveBeenCalledTimes(1);
});

test("a refused trip keeps its babies", async () => {
  const { close, answer } = open({}, "reinforce");
  // One press takes 4 of the 40 babies, which gives a count that differs from the automatic one.
  // It must still be 36 after the refusal.
  await press("Fewer");
  expect(screen.getByText("BABIES 36")).toBeTruthy();
  await press("HELP GUARD!");
  await answer(false);
  expect(close).not.toHaveBeenCalled();
  expect(screen.getByText("BABIES 36")).toBeTruthy();
  expect(screen.getByLabelText("HELP GUARD!")).toBeEnabled();
});

test("a shield is asked for before it drops", async () => {
  // The shield lasts another hour, so the first press brings up a question and sends nothing.
  const { sendMarch } = open({ shieldUntil: Date.now() + 3_600_000 }, "rally");
  await press("START RALLY!");
  expect(sendMarch).not.toHaveBeenCalled();
  await press("Fight anyway");
  // The rally goes out with a wait of 5 minutes though none was picked in the test.
  expect(sendMarch.mock.calls[0]).toContainEqual({ purpose: "rally", waitMin: 5 });
});

test("the guide learns that something is missing", async () => {
  open();
  expect(spot()?.short).toBe(false);
  // The label tells the present state, so this press turns the automatic fill off and empties the
  // trip. The later press has to look for OFF and brings the 40 back.
  await press("AUTO FILL: ON");
  expect(screen.getByLabelText("PILLOW FIGHT!")).toBeDisabled();
  expect(spot()?.short).toBe(true);
  await press("AUTO FILL: OFF");
  expect(screen.getByText("BABIES 40")).toBeTruthy();
});
