import { fromDecibels, peak, scale, tine, type Track, track } from "./synth";

const RATE = 32_000;
const BEAT_SEC = 60 / 80;

/** Notes with their beats, bar by bar; a dash rests. The first eight bars come again at the end. */
const OPENING = `
  A5:2 C6:1 | D6:1 C6:1 A5:1 | Bb5:2 A5:1 | G5:3 |
  A5:1 F5:1 A5:1 | C6:2 E6:1 | D6:1 Bb5:1 G5:1 | F5:2 -:1`;
const MIDDLE = `
  F6:1 E6:.5 D6:.5 C6:1 | A5:2 F5:1 | F5:1 A5:1 Bb5:1 | C6:2 Bb5:1 |
  A5:1.5 G5:.5 F5:1 | E5:2 C5:1 | G5:1 Bb5:1 G5:1 | F5:2 -:1 |
  D6:2 F6:1 | C6:2 A5:1 | Bb5:2 D6:1 | A5:3 |
  F5:1 Bb5:1 D6:1 | C6:1.5 A5:.5 F5:1 | G5:1 Bb5:1 A5:1 | G5:2 C5:1`;
const MELODY = [OPENING, MIDDLE, OPENING].join("|").split("|");

const CHORDS =
  "F Dm Bb C F Am Gm F  F Dm Bb C F Am C F  Bb F Gm Dm Bb F Gm C  F Dm Bb C F Am Gm F".split(/\s+/);

/** Root, fifth and third, one on each beat. */
const TONES: Record<string, [string, string, string]> = {
  F: ["F3", "C4", "A4"],
  Dm: ["D3", "A3", "F4"],
  Bb: ["Bb3", "F4", "D4"],
  C: ["C3", "G3", "E4"],
  Am: ["A3", "E4", "C4"],
  Gm: ["G3", "D4", "Bb3"],
};

/** The right side is a little later and softer, which gives room. */
const RIGHT = { delaySec: 0.004, strength: 0.86 };

/** A music-box lullaby without a seam, left and right. */
export function lullaby(): [Track, Track] {
  const left = track(MELODY.length * 3 * BEAT_SEC, RATE, true);
  MELODY.forEach((bar, number) => {
    let beat = number * 3;
    for (const step of bar.trim().split(/\s+/)) {
      const [note, beats] = step.split(":");
      if (note !== "-") tine(left, beat * BEAT_SEC, note, 1, 2.2);
      beat += Number(beats);
    }
    TONES[CHORDS[number]].forEach((note, i) =>
      tine(left, (number * 3 + i) * BEAT_SEC, note, 0.33, 2.4),
    );
  });
  const { samples } = left;
  scale(samples, fromDecibels(-3) / peak(samples));
  const late = RIGHT.delaySec * RATE;
  const right = samples.map(
    (_, i) => RIGHT.strength * samples[(i - late + samples.length) % samples.length],
  );
  return [left, { ...left, samples: right }];
}

/** Where the end meets the beginning, the wave must not jump further than it ever does. */
export function seamProblems({ samples }: Track): string[] {
  let steepest = 0;
  for (let i = 1; i < samples.length; i++)
    steepest = Math.max(steepest, Math.abs(samples[i] - samples[i - 1]));
  const jump = Math.abs(samples[0] - samples[samples.length - 1]);
  return jump > 0.5 * steepest ? ["clicks where it starts again"] : [];
}
