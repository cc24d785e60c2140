import { LOOTABLE_RESOURCES, type Resources } from "@/rules";

type Treat = (typeof LOOTABLE_RESOURCES)[number];
export type Cart = Record<Treat, number>;

export const EMPTY_CART: Cart = { food: 0, ore: 0, gold: 0 };

export const cartTotal = (cart: Cart) =>
  LOOTABLE_RESOURCES.reduce((sum, type) => sum + cart[type], 0);

/** One row of the cart: what there is, what the slider spans, what still fits, and the step of a button. */
export function cartRow(cart: Cart, type: Treat, have: Partial<Resources>, limit: number) {
  const stock = Math.floor(have[type] ?? 0);
  const cap = Math.min(stock, limit);
  const max = Math.max(0, Math.min(stock, limit - (cartTotal(cart) - cart[type])));
  return { stock, cap, max, step: Math.max(1, Math.round(cap / 10)) };
}
