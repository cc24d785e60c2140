/*
 * Tests the report list and the card against a store filled with fixed data and mock actions. Each
 * test calls start first, which puts a player with a clan, the reports and the mocks into the
 * store, and then renders the modal or a single card. Later changes to the store stand in for news
 * from the server. The tests cover stepping between reports, marking them as read, whose hero data
 * is shown, and double taps on sharing.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { BattleBody, Report } from "@/client/records/reports";
import { renderOnScreen } from "@/ui/testing";
import { ReportCard } from "./ReportCard";
import { ReportsModal } from "./ReportsModal";

jest.mock("@/client/phone/haptics");

/**
 * A won fight with one hero, whose tier of 4 is what the card must show when a clan mate has
 * shared it.
 */
const body: BattleBody = {
  type: "battle",
  role: "attacker",
  victory: true,
  loot: {},
  attacker: {
    name: "Ann",
    troops: { recruit: 10 },
    heroes: [{ template: "wayfarer", name: "Bo", emoji: "🤴", bonus: 0.1, level: 31, tier: 4 }],
  },
  defender: { name: "Tom" },
  x: 1,
  y: 2,
};
/**
 * Read unless a test says otherwise, so opening such a report marks nothing.
 */
const report = (id: number, read = true): Report => ({
  id,
  title: `Fight ${id}`,
  createdAt: 0,
  read,
  body,
});

/** The store's actions, without a server. */
function start(reports: Report[] = []) {
  const markReportsRead = jest.fn(async () => {});
  // This promise never settles, so the first send is still under way when the second tap comes.
  const sendChat = jest.fn(() => new Promise<boolean>(() => {}));
  // The cast lets a clan with nothing but an id pass the type check.
  const clan = { id: 3 } as never;
  const me = examplePlayer({ clan });
  useGame.setState({ me, reports, markReportsRead, sendChat, loadReports: async () => {} });
  return { markReportsRead, sendChat };
}

beforeEach(() => void jest.useFakeTimers());

test("the open report stays when new ones come, and its arrows lead to its neighbours", () => {
  const { markReportsRead } = start([report(3), report(2, false), report(1)]);
  renderOnScreen(<ReportsModal onClose={() => {}} />);
  fireEvent.press(screen.getByText("Fight 2"));
  expect(markReportsRead).toHaveBeenCalledWith([2]);

  // The open report 2 moves from index 1 to 2. One step older is 1, the end of the list; three
  // steps newer pass 2 and 3 and end at 4.
  act(() => useGame.setState({ reports: [4, 3, 2, 1].map((id) => report(id)) }));
  fireEvent.press(screen.getByLabelText("Older report"));
  expect(screen.queryByLabelText("Older report")).toBeNull();
  fireEvent.press(screen.getByLabelText("Newer report"));
  fireEvent.press(screen.getByLabelText("Newer report"));
  fireEvent.press(screen.getByLabelText("Newer report"));
  expect(screen.queryByLabelText("Newer report")).toBeNull();

  // Report 4 was open and is now gone, so the modal falls back to the list, where 3 is left.
  act(() => useGame.setState({ reports: [report(3)] }));
  screen.getByText("Fight 3");
});

test("reports that come while the list is open are read as well", () => {
  const { markReportsRead } = start();
  renderOnScreen(<ReportsModal onClose={() => {}} />);
  screen.getByText(/^No reports yet/);
  expect(markReportsRead).not.toHaveBeenCalled();
  // The count goes from 0 to 2, which triggers the marking. The mock leaves the count as it is, so
  // the button still says 2.
  act(() => useGame.setState({ me: examplePlayer({ unreadReports: 2 }) }));
  expect(markReportsRead).toHaveBeenCalledWith("all");
  screen.getByText("Mark all 2 as read");
});

test("heroes stand as they are today, but a clan mate's as the report tells", () => {
  start();
  const props = { report: report(1), onBack: () => {}, onClose: () => {} };
  const { rerender } = renderOnScreen(<ReportCard {...props} />);
  screen.getByText(`Tier: ${exampleHero.tier}`);
  rerender(<ReportCard {...props} owner={{ username: "Ann", avatar: "knight" }} />);
  screen.getByText("Tier: 4");
  expect(screen.queryByText("Share to clan")).toBeNull();
});

test("a second tap on sharing posts no second line", async () => {
  const { sendChat } = start();
  renderOnScreen(<ReportCard report={report(1)} onBack={() => {}} onClose={() => {}} />);
  const share = screen.getByLabelText("Share to clan");
  // Both taps fall into one act, before the first send could finish.
  await act(async () => {
    fireEvent.press(share);
    fireEvent.press(share);
  });
  expect(sendChat).toHaveBeenCalledTimes(1);
  expect(sendChat).toHaveBeenCalledWith("📍 📜 Fight 1 · HOORAY! X: 1 Y: 2", true, 1);
});
