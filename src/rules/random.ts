/** Gives a number in [0, 1), each as likely as the other. */
export type Rng = () => number;

/** Rows of a roll with their weights. */
export type Odds<Value> = readonly (readonly [weight: number, value: Value])[];

export function totalWeight(rows: Odds<unknown>): number {
  return rows.reduce((sum, [weight]) => sum + weight, 0);
}

/** One draw among the rows. */
export function weighted<Value>(rng: Rng, rows: Odds<Value>): Value {
  let left = rng() * totalWeight(rows);
  const picked = rows.find(([weight]) => (left -= weight) < 0);
  return (picked ?? rows[rows.length - 1])[1];
}

/** A whole number from lo to hi. */
export function between(rng: Rng, lo: number, hi: number): number {
  return Math.round(lo + (hi - lo) * rng());
}
