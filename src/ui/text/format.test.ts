/*
 * Checks the number and time texts around the values where their form changes, such as 10,000, a
 * full day or a full minute.
 */
import { formatExact, formatNumber, formatTimeLeft, timeAgo } from "./format";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

test.each([
  [999.9, "999"],
  [9_999, "9,999"],
  [10_000, "10k"],
  [999_999, "999.9k"],
  [1_250_000, "1.2M"],
  [-15_500, "-15.5k"],
])("%d shows as %s", (n, text) => expect(formatNumber(n)).toBe(text));

test("exact numbers are cut, not rounded", () => expect(formatExact(12_345.9)).toBe("12,345"));

// Seconds are rounded up and held at 0 or more: 59.2 becomes 60, and 86,399.5 becomes 86,400,
// which switches to days and hours.
test.each([
  [-5, "0s", "0s"],
  [59.2, "1m 00s", "1m 00s"],
  [86_399.5, "1 day 0 hours", "1d 0h"],
  [90_000, "1 day 1 hour", "1d 1h"],
  [180_000, "2 days 2 hours", "2d 2h"],
])("%d seconds left show as %s, short as %s", (seconds, long, short) => {
  expect(formatTimeLeft(seconds)).toBe(long);
  expect(formatTimeLeft(seconds, true)).toBe(short);
});

// Ages are rounded down, so a millisecond short of an hour is still 59m, and a time yet to come
// counts as just now.
test.each([
  [-HOUR, "just now"],
  [MINUTE - 1, "just now"],
  [MINUTE, "1m ago"],
  [HOUR - 1, "59m ago"],
  [HOUR, "1h ago"],
  [DAY, "1d ago"],
  [30 * DAY, "30d ago"],
])("an age of %d ms shows as %s", (age, text) => expect(timeAgo(DAY, DAY + age)).toBe(text));
