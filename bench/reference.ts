const ROUNDS = 30;

/** A fixed piece of work. Every figure is a multiple of its time, since machines differ. */
function reference(): number {
  let hash = 1;
  for (let i = 0; i < 100000; i++) hash = Math.imul(hash ^ i, 16777619);
  return hash;
}

function time(work: () => unknown): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/**
 * Prints what a piece of work takes beside what it took in its first, straightforward version.
 * The best of many rounds counts: whatever else the machine does can only add time.
 */
export function measure(name: string, firstVersion: number, work: () => unknown): void {
  let own = Infinity;
  let fixed = Infinity;
  for (let round = 0; round < ROUNDS; round++) {
    fixed = Math.min(fixed, time(reference));
    own = Math.min(own, time(work));
  }
  const now = own / fixed;
  const share = Math.round((now / firstVersion) * 100);
  console.log(
    `${name.padEnd(44)} ${now.toFixed(2)} × reference, first version ${firstVersion.toFixed(2)} (now ${share} %)`,
  );
}

/** Prints what a piece of work takes beside what it may take. */
export function limit(name: string, ms: number, work: () => unknown): void {
  const own = Math.min(...Array.from({ length: ROUNDS }, () => time(work)));
  console.log(`${name.padEnd(44)} ${own.toFixed(1)} ms (at most ${ms})`);
}
