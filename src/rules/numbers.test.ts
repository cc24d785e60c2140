/*
 * Pins the exact texts of the number formats, above all at the edges where a unit, a comma or a
 * rounding changes. Short forms are cut and never rounded up, so 999999 stays "999.9k", while a
 * time left is rounded up before it is split, so 59.1 seconds read "1m 00s".
 */
import { formatCompact, formatDuration, formatShort, groupDigits } from "./numbers";

test.each([
  [0, "0"],
  [999, "999"],
  [1000, "1k"],
  [1234, "1.2k"],
  [1999.99, "1.9k"],
  [8300, "8.3k"],
  [999999, "999.9k"],
  [1000000, "1M"],
  [1099999999, "1B"],
  [1234567890123456, "1234567.8B"],
  [-1500, "-1.5k"],
])("%d is short for players as %s", (n, text) => {
  expect(formatCompact(n)).toBe(text);
});

// The threshold only delays the "k": a million turns into "1M" even below it, and numbers under
// 1000 stay whole even above it.
test.each([
  [9999, 10000, "9,999"],
  [10000, 10000, "10k"],
  [-9999.5, 10000, "-9,999"],
  [999999, 5000000, "999,999"],
  [1000000, 5000000, "1M"],
  [500, 10, "500"],
])("%d with a threshold of %d reads %s", (n, threshold, text) => {
  expect(formatShort(n, threshold)).toBe(text);
});

test("a tenth is never lost to binary fractions", () => {
  // Runs through each tenth from 1k to 999.9k. The expected text is built from whole numbers
  // alone.
  for (let tenths = 10; tenths < 10000; tenths++) {
    const whole = Math.floor(tenths / 10);
    const text = tenths % 10 ? `${whole}.${tenths % 10}k` : `${whole}k`;
    expect(formatShort(tenths * 100)).toBe(text);
  }
});

test.each([
  [12, "12"],
  [123456, "123,456"],
  [1234567, "1,234,567"],
  [-1234, "-1,234"],
  [1000000, "1,000,000"],
  [NaN, "NaN"],
])("%d in groups is %s", (n, text) => {
  expect(groupDigits(n)).toBe(text);
});

test.each([
  [0, "0s"],
  [0.2, "1s"],
  [-5, "0s"],
  [59.1, "1m 00s"],
  [61, "1m 01s"],
  [3599, "59m 59s"],
  [3600, "1h 00m"],
  [3661, "1h 01m"],
  [86399.5, "1d 0h"],
  [200000, "2d 7h"],
])("%d seconds left read %s", (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text);
});
