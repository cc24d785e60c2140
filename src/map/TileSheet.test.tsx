/*
 * Checks that an open TileSheet follows a rally in the game store, from the castle's card to the
 * composer. The store is filled by hand with fake actions, so each change of the list is made by
 * the test itself.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import { emptyTroops } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { thing } from "./testing";
import { TileSheet } from "./TileSheet";

jest.mock("@/client/phone/haptics");

const castle = thing({ x: 450, y: 460, clanId: 5 });
/**
 * Each call builds a new object with the same id, which is how TileSheet finds the rally again and
 * sees that it has changed.
 */
const rally = (babies: number): Rally => ({
  id: 4,
  leaderId: 7,
  leaderName: "Lulla",
  castleId: 1,
  castleX: 450,
  castleY: 460,
  launchAt: Date.now() + 600_000,
  inCrib: false,
  cap: 600,
  babies,
  targetName: "Grumpf",
});

test("who joins a rally sees it fill up, and after a refusal how full it is", async () => {
  jest.useFakeTimers();
  const loadRallies = jest.fn(async () => {});
  const sendMarch = jest.fn(async () => false);
  const me = examplePlayer({
    clan: { id: 5 } as PlayerState["clan"],
    troops: { ...emptyTroops(), recruit: 900 },
  });
  useGame.setState({ me, rallies: [rally(100)], loadRallies, sendMarch });
  renderOnScreen(<TileSheet tile={castle} obj={castle} onClose={() => {}} />);
  const press = (name: RegExp) =>
    act(async () => void fireEvent.press(screen.getByRole("button", { name })));
  const see = (babies: number) => screen.getByText(new RegExp(`${babies} / 600 babies`));

  await press(/^JOIN RALLY/);
  see(100);
  act(() => useGame.setState({ rallies: [rally(550)] }));
  see(550);
  // Of 600 places 550 are taken, so 50 remain, although the player has 900 recruits.
  screen.getByText("BABIES 50");

  // From here on a reload brings 590, which must show after sendMarch has answered false.
  loadRallies.mockImplementation(async () => useGame.setState({ rallies: [rally(590)] }));
  await press(/^JOIN RALLY!/);
  see(590);
  // With the rally off the list, TileSheet finds nothing newer and keeps the last copy.
  act(() => useGame.setState({ rallies: [] }));
  see(590);
});
