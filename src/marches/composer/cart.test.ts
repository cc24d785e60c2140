/*
 * Checks how one row of the cart is bounded by the stock, the limit of 40,000 and what the other
 * rows hold.
 */
import { cartRow, EMPTY_CART } from "./cart";

/**
 * The fraction of food shows that stock is rounded down.
 */
const have = { food: 3000.9, ore: 100_000, gold: 4 };

test.each([
  ["food", EMPTY_CART, { stock: 3000, cap: 3000, max: 3000, step: 300 }],
  ["ore", EMPTY_CART, { stock: 100_000, cap: 40_000, max: 40_000, step: 4000 }],
  ["gold", EMPTY_CART, { stock: 4, cap: 4, max: 4, step: 1 }],
  ["ore", { food: 3000, ore: 500, gold: 0 }, { max: 37_000 }],
  ["food", { food: 0, ore: 40_000, gold: 0 }, { max: 0 }],
] as const)("the cart's row of %s beside %j", (type, cart, row) => {
  expect(cartRow(cart, type, have, 40_000)).toMatchObject(row);
});
