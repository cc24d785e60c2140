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
 * Prints what a piece of work takes beside what it may take, and fails beyond that.
 * The best of many rounds counts: whatever else the machine does can only add time.
 */
export function measure(name: string, most: number, work: () => unknown): void {
  let own = Infinity;
  let fixed = Infinity;
  for (let round = 0; round < ROUNDS; round++) {
    fixed = Math.min(fixed, time(reference));
    own = Math.min(own, time(work));
  }
  const now = own / fixed;
  console.log(`${name.padEnd(44)} ${now.toFixed(2)} × reference (at most ${most})`);
  if (now > most) process.exitCode = 1;
}
