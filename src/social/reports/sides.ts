import type { BattleSide, ReportHero } from "@/client/records/reports";
import type { Troops } from "@/rules";

export const sideHeroes = ({ heroes, hero }: BattleSide): ReportHero[] =>
  heroes ?? (hero ? [hero] : []);

/** The kinds that are there, as the server names them: it may know more than this app. */
export const babyKinds = (troops: Partial<Troops> = {}): [kind: string, count: number][] =>
  Object.entries(troops).filter(([, count]) => count > 0);

export const babyCount = (troops?: Partial<Troops>): number =>
  babyKinds(troops).reduce((sum, [, count]) => sum + count, 0);
