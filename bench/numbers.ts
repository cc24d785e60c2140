/*
 * Times the two number formatters on 10,000 values each.
 */
import { formatDuration, formatShort } from "../src/rules/numbers";
import { measure } from "./reference";

/**
 * Grows evenly in ratio, from 0.5 to about 475 million.
 */
const amounts = Array.from({ length: 10000 }, (_, i) => 1.002 ** i - 0.5);
const countdowns = Array.from({ length: 10000 }, (_, i) => i * i * 0.01);

measure("10,000 amounts as in the resource bar", 1, () => {
  for (const amount of amounts) formatShort(amount, 10000);
});
measure("10,000 countdowns", 0.8, () => {
  for (const seconds of countdowns) formatDuration(seconds);
});
