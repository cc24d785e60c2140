import { useEffect, useMemo } from "react";

/** The plots on which a guardian has been seen since the app's start; none before the first look at the City. */
let seen: Set<number> | null = null;

export const freshGuardians = (spots: number[]) =>
  new Set(spots.filter((spot) => seen && !seen.has(spot)));

export function noteGuardians(spots: number[]) {
  seen = new Set([...(seen ?? []), ...spots]);
}

/** Whose guardians come into view for the first time. They count as seen only once they are really drawn. */
export function useFreshGuardians(spots: number[]): Set<number> {
  const fresh = useMemo(() => freshGuardians(spots), [spots]);
  useEffect(() => noteGuardians(spots), [spots]);
  return fresh;
}
