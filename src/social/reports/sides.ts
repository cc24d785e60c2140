import type { BattleSide, ReportHero } from "@/client/records/reports";
import type { Troops } from "@/rules";

export const sideHeroes = ({ heroes, hero }: BattleSide): ReportHero[] =>
  heroes ?? (hero ? [hero] : []);

/** The kinds that are there, as the server names them: it may know more than this app. */
export const babyKinds = (troops: Partial<Troops> = {}): [kind: string, count: number][] =>
  Object.entries(troops).filter(([, count]) => count > 0);

export const babyCount = (troops?: Partial<Troops>): number =>
  babyKinds(troops).reduce((sum, [, count]) => sum + count, 0);

/** How much of the bar between two fighters is the left one's, in percent. Without powers the winner takes most. */
export function powerShare(left = 0, right = 0, leftWon: boolean): number {
  const share = left + right > 0 ? left / (left + right) : leftWon ? 0.8 : 0.2;
  return Math.round(100 * Math.min(0.92, Math.max(0.08, share)));
}
