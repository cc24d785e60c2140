/*
 * Checks through the fake phone's record of events what leaves the device, and that withdrawn
 * consent drops events instead of queueing them.
 */
import { newPhone, phone } from "../fakes";

test("usage stats name screens without their ids, and stop with the player's consent", () => {
  newPhone();
  const { setUsageStats, track, trackScreen } =
    jest.requireActual<typeof import("./analytics")>("./analytics");
  // Only segments made wholly of digits are replaced, also two in a row.
  for (const path of ["/(tabs)/map", "/lord/42", "/letters/77/edit", "/12/34", "/top10/2b"]) {
    trackScreen(path);
  }
  expect(phone.tracked.map(([, properties]) => (properties as { screen: string }).screen)).toEqual([
    ...["/(tabs)/map", "/lord/[id]", "/letters/[id]/edit", "/[id]/[id]", "/top10/2b"],
  ]);
  phone.tracked.length = 0;
  setUsageStats(false);
  track("unheard");
  setUsageStats(true);
  track("heard");
  expect(phone.tracked).toEqual([["heard", {}]]);
});
