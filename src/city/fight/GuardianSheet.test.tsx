/*
 * Checks when the guardian sheet closes by itself, and when it promises XP.
 */
import { screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { heroXpLimit } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { GuardianSheet } from "./GuardianSheet";

test("in a city older than its guardians, a cleared plot of a sleeping row says when it wakes", () => {
  // Spots 0 to 11 are all cleared, but at keep level 4 the row of spot 9 still sleeps, so its
  // sheet stays and names the level. Spot 8 lies in a row that is awake, so the same sheet closes
  // there.
  const me = examplePlayer({
    buildings: { keep: 4 },
    guardians: Array.from({ length: 12 }, (_, spot) => spot),
  });
  const onClose = jest.fn();
  const sheet = (spot: number) => (
    <GuardianSheet me={me} spot={spot} onClose={onClose} onWon={() => {}} />
  );
  renderOnScreen(sheet(9));
  expect(screen.getByText("Wakes at Playhouse Lv 6")).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
  screen.rerender(sheet(8));
  expect(onClose).toHaveBeenCalled();
});

test("XP is promised only while a hero who would go can take it", () => {
  // A single hero makes up the team, so nobody else can keep the promise alive.
  const [hero] = examplePlayer().heroes;
  const promised = (xp: number) => {
    const me = examplePlayer({ heroes: [{ ...hero, tier: 1, xp }] });
    renderOnScreen(<GuardianSheet me={me} spot={0} onClose={() => {}} onWon={() => {}} />);
    return screen.queryByText("+60 XP for each hero") !== null;
  };
  // One XP below the limit still leaves room to learn; at the limit there is none.
  expect(promised(heroXpLimit(1) - 1)).toBe(true);
  expect(promised(heroXpLimit(1))).toBe(false);
});
