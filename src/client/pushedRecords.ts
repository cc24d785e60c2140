export type PushedKind =
  "object" | "march" | "chat" | "letter" | "report" | "readReport" | "readThread";
export type WasPushed = (kind: PushedKind, id: number | "all") => boolean;

const watches = new Set<Set<string>>();

/** Notes that a record has come, changed or gone by push, or that the player has read it. */
export function notePush(kind: PushedKind, id: number | "all"): void {
  for (const seen of watches) seen.add(kind + id);
}

/**
 * Runs a load whose answer may be older than what the server pushes meanwhile. For records that
 * were pushed, what the store holds is right, and so is their absence.
 */
export async function duringPushes<Result>(
  load: (pushed: WasPushed) => Promise<Result>,
): Promise<Result> {
  const seen = new Set<string>();
  watches.add(seen);
  try {
    return await load((kind, id) => seen.has(kind + id));
  } finally {
    watches.delete(seen);
  }
}
