const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** The pitch of a note such as "A5" or "Bb4". */
export function frequency(note: string): number {
  const [, letter, flat, octave] = /^([A-G])(b?)(\d)$/.exec(note) ?? [];
  if (!letter) throw new Error(`No such note: ${note}`);
  const key = 12 * (Number(octave) + 1) + STEPS[letter] - (flat ? 1 : 0);
  return 440 * 2 ** ((key - 69) / 12);
}

export interface Track {
  samples: Float32Array;
  rate: number;
  /** What rings past the end comes in again at the beginning. */
  loops?: boolean;
}

export const track = (seconds: number, rate: number, loops = false): Track => ({
  samples: new Float32Array(Math.round(seconds * rate)),
  rate,
  loops,
});

/** Adds a sound of `length` seconds; `wave` gives its value at each moment. */
export function add(
  { samples, rate, loops }: Track,
  startSec: number,
  length: number,
  wave: (timeSec: number) => number,
): void {
  const start = Math.round(startSec * rate);
  for (let i = 0; i < length * rate; i++) {
    const at = start + i;
    if (at >= samples.length && !loops) return;
    samples[at % samples.length] += wave(i / rate);
  }
}

/** A tongue of a music box: `ring` says how long it sounds. */
export function tine(
  to: Track,
  startSec: number,
  note: string,
  strength: number,
  ring: number,
): void {
  const pitch = frequency(note);
  const partials = [
    [1, 1, ring],
    [2, 0.18, 0.55 * ring],
    [3, 0.07, 0.35 * ring],
    [6.27, 0.12, 0.05],
  ].filter(([multiple]) => multiple * pitch < 0.45 * to.rate);
  add(to, startSec, 3 * ring, (t) => {
    const rise = Math.min(1, t / 0.002);
    let value = 0;
    for (const [multiple, gain, decay] of partials)
      value += gain * Math.exp((-3 * t) / decay) * Math.sin(2 * Math.PI * pitch * multiple * t);
    return value * rise * strength;
  });
}

/** The same hiss on every machine. */
export function noise(): () => number {
  let seed = 7;
  return () => {
    seed = (seed * 1103515245 + 12345) % 2 ** 31;
    return seed / 2 ** 30 - 1;
  };
}

export const peak = (samples: Float32Array) =>
  samples.reduce((highest, value) => Math.max(highest, Math.abs(value)), 0);

export const fromDecibels = (db: number) => 10 ** (db / 20);

export function scale(samples: Float32Array, factor: number): void {
  samples.forEach((value, i) => (samples[i] = value * factor));
}

/** A mono file of 16 bits. */
export function wav({ samples, rate }: Track): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write("RIFF", 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write("data", 36);
  file.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((value, i) => file.writeInt16LE(Math.round(value * 32767), 44 + 2 * i));
  return file;
}
