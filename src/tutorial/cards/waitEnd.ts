import type { PlayerState } from "@/client/records/player";
import type { Wait } from "../beats";

/** When the builders, or the first babies on a trip, are free again; null when nobody is away. */
export function waitEnd(
  what: Wait["wait"],
  { buildQueue, marches }: Pick<PlayerState, "buildQueue" | "marches">,
): number | null {
  if (what === "builders") return buildQueue?.completesAt ?? null;
  // whoever is still on the way there needs about as long for the way home
  const homes = marches.map(({ phase, phaseStartedAt, phaseEndsAt }) =>
    phase === "returning" ? phaseEndsAt : 2 * phaseEndsAt - phaseStartedAt,
  );
  return homes.length > 0 ? Math.min(...homes) : null;
}
