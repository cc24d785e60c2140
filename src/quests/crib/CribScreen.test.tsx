/*
 * Renders the crib's screen and the quest page against a mocked api and checks what the server's
 * answers put on them. serve sets the answers, open renders and lets the first load finish,
 * pressTwice presses and lets the results arrive, and calls lists the requests since the last
 * serve. A test that calls serve again before a press therefore sees only the requests that
 * follow. The store and the realm's decree outlive a single test, so they are set before and
 * cleared after each one.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { RefreshControl, ScrollView } from "react-native";
import { useGame } from "@/client/game";
import type { CribState } from "@/client/records/crib";
import { api, ApiError } from "@/client/server/api";
import { balance, setRealmDecree } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { CribQuestDetail } from "./CribQuestDetail";
import { CribScreen } from "./CribScreen";
import { useCrib } from "./useCrib";

jest.mock("@/client/phone/haptics");
// Only api is replaced. The rest of the module stays real, so the ApiError thrown here is the same
// class that the app's code imports.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));

const HOUR = 3_600_000;
/**
 * Read once as the file loads. The fake clock starts from the real time, so ends that lie an hour
 * or more ahead are still to come when the tests run.
 */
const now = Date.now();
const empty: CribState = { running: null, isRuler: false, hall: [], clans: [], players: [] };
/**
 * Has no decree, which is the state in which a rule can still be picked; tests that need one add
 * it.
 */
const ruler = {
  eventId: "1",
  username: "Bo",
  avatar: "king",
  clanTag: "ZZZ",
  endsAt: now + 30 * HOUR,
};
/**
 * 1700.4 points lie between the goals 1500 and 3000, hence 2 stars. The fraction puts the rounding
 * to the test: 3000 - 1700.4 = 1299.6 is shown as 1,300.
 */
const team = {
  name: "Sleepy Bears",
  goals: [500, 1500, 3000].map((pacifiers) => ({ pacifiers, reward: { gems: 5 } })),
  points: 1700.4,
  stars: 2,
  claimed: [],
  claimUntil: now + HOUR,
};
const bedtime = { ...empty, running: { endsAt: now + HOUR, phaseHours: [24, 27, 24] }, team };

/** What the server answers, in turn; the last one for ever. An error refuses. */
function serve(...replies: (CribState | Error)[]) {
  // The reset also forgets the recorded calls, on which the checks of calls() rely.
  jest.mocked(api).mockReset();
  jest.mocked(api).mockImplementation(async () => {
    // The last reply is read without being taken out: serve(a, b) answers a, b, b and so on.
    const reply = replies.length > 1 ? replies.shift() : replies[0];
    if (reply instanceof Error) throw reply;
    return reply as never;
  });
}
const calls = () => jest.mocked(api).mock.calls.map(([method, path]) => `${method} ${path}`);

/**
 * The empty async act lets the pending promises settle, so the first answer is drawn before the
 * test looks.
 */
async function open(screenOf = <CribScreen />) {
  renderOnScreen(screenOf);
  await act(async () => {});
}
/**
 * Both presses fall into one act, like a hasty double tap; the tests then check that a single
 * request went out.
 */
async function pressTwice(text: string) {
  await act(async () => {
    fireEvent.press(screen.getByText(text));
    fireEvent.press(screen.getByText(text));
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  useGame.setState({ token: "crown", toast: null });
});
afterEach(() => {
  setRealmDecree(null);
  jest.useRealTimers();
});

// Each row is laid over the empty state. The picker must be absent in all of them, even in the
// fourth, where the viewer rules but has already chosen.
test.each<[string, Partial<CribState>, string]>([
  ["nobody rules", {}, "THE CRIB IS EMPTY"],
  ["another rules without a rule", { ruler }, "The ruler hasn't picked a rule yet."],
  ["the rule is one that this app lacks", { ruler: { ...ruler, decree: "naps" } }, "[ZZZ] Bo"],
  ["the rule stands", { ruler: { ...ruler, decree: "milk" }, isRuler: true }, "Milk Party Week"],
  ["a clan has won", { hold: { winner: { clanTag: "A", clanName: "B", leader: "C" } } }, "[A] B"],
])("while %s, the crib says so", async (_, state, text) => {
  serve({ ...empty, ...state });
  await open();
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText("PICK ONE RULE FOR THE WHOLE REALM")).toBeNull();
});

test("the ruler picks one rule, and it counts at once", async () => {
  const { trainTime } = balance().troops;
  const reign = { ...empty, ruler, isRuler: true };
  // The first reply is for the load and the second refuses the pick; the third serves whatever is
  // asked afterwards.
  serve(reign, new ApiError("The realm naps", 400), reign);
  await open();
  await pressTwice("Nap Drill Week");
  expect(useGame.getState().toast?.text).toBe("The realm naps");
  expect(screen.getByText("PICK ONE RULE FOR THE WHOLE REALM")).toBeTruthy();
  expect(balance().troops.trainTime).toBe(trainTime);
  // No scroll is expected yet: after the refusal the picker is still there, so it has not reported
  // that it is gone.
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  expect(scrollTo).not.toHaveBeenCalled();

  // The answer to the pick itself carries the decree, so one POST must be enough to change both
  // the page and the balance, with no further load.
  serve({ ...reign, ruler: { ...ruler, decree: "drill" } });
  await pressTwice("Nap Drill Week");
  expect(calls()).toEqual(["POST /crib/decree"]);
  expect(screen.queryByText("PICK ONE RULE FOR THE WHOLE REALM")).toBeNull();
  expect(balance().troops.trainTime).toBeLessThan(trainTime);
  // from where the picker was to what has been picked
  expect(scrollTo).toHaveBeenCalledTimes(1);
});

test("a pull asks again, and a failure leaves what is there", async () => {
  serve({ ...empty, ruler }, new ApiError("no line", 0));
  await open();
  // Looked up anew each time, because a render replaces the props.
  const pull = () => screen.UNSAFE_getByType(RefreshControl).props;
  // This act is not awaited, so the test can see the spinner before the refusal arrives.
  act(() => pull().onRefresh());
  expect(pull().refreshing).toBe(true);
  await act(async () => {});
  expect(pull().refreshing).toBe(false);
  expect(screen.getByText("[ZZZ] Bo")).toBeTruthy();
  expect(useGame.getState().toast).toBeNull();
});

describe("the quest page", () => {
  // Wires the page to the real useCrib, so an answer to a press comes back as new props.
  function Page() {
    const { crib, deeds } = useCrib();
    return crib && <CribQuestDetail crib={crib} deeds={deeds} />;
  }

  test("all waiting stars are collected by one press", async () => {
    const scored = { ...bedtime, my: { points: 3, rank: 1 } };
    serve(scored);
    await open(<Page />);
    expect(screen.getByText("1,300 to star 3")).toBeTruthy();
    // Two stars reached and both claimed leaves none waiting, so the button has to go.
    serve({ ...scored, team: { ...team, claimed: [1, 2] } });
    await pressTwice("COLLECT 2 STARS");
    expect(calls()).toEqual(["POST /crib/stars"]);
    expect(screen.queryByText(/^COLLECT/)).toBeNull();
    expect(useGame.getState().toast?.text).toBe("Stars collected!");
  });

  test("who has no pacifiers learns how to get some", async () => {
    serve({ ...bedtime, my: { points: 0, rank: null } });
    await open(<Page />);
    expect(screen.getByText(/^Tickle a Crib Guard/)).toBeTruthy();
    expect(screen.queryByText(/in the realm$/)).toBeNull();
  });
});
