import { add, frequency, fromDecibels, noise, peak, scale, tine, type Track, track } from "./synth";

const RATE = 22_050;
const FADE_SEC = 0.01;

interface Effect {
  lengthSec: number;
  /** Loudest moment, in decibels below full. */
  peakDb: number;
  play: (to: Track) => void;
}

/** All on the five notes F G A C D, so that any of them may sound together and over the music. */
export const EFFECTS: Record<string, Effect> = {
  /** A soft wooden tock, heard thousands of times. */
  tap: {
    lengthSec: 0.08,
    peakDb: -12,
    play: (to) => {
      const hiss = noise();
      let [phase, breath] = [0, 0];
      add(to, 0, 0.08, (t) => {
        phase += (2 * Math.PI * (480 + 420 * Math.exp(-t / 0.012))) / RATE;
        breath += 0.35 * (hiss() - breath);
        const tock = Math.sin(phase) * Math.exp(-t / 0.016) * Math.min(1, t / 0.001);
        return tock + 0.5 * breath * Math.exp(-t / 0.004);
      });
    },
  },
  select: {
    lengthSec: 0.14,
    peakDb: -14,
    play: (to) => tine(to, 0, "C6", 1, 0.12),
  },
  success: {
    lengthSec: 0.75,
    peakDb: -8,
    play: (to) =>
      ["C6", "F6", "A6"].forEach((note, i) => tine(to, i * 0.075, note, 0.8 + 0.1 * i, 0.5)),
  },
  /** A mild "uh-oh". */
  warning: {
    lengthSec: 0.42,
    peakDb: -9,
    play: (to) =>
      ["C5", "A4"].forEach((note, i) => {
        const pitch = frequency(note);
        add(to, i * 0.15, 0.27, (t) => {
          // the pitch sinks by 3 % a second
          const turns = 2 * Math.PI * pitch * (t - 0.015 * t * t);
          const voice = [1, 3, 5].reduce((sum, k) => sum + Math.sin(k * turns) / (k * k), 0);
          return voice * Math.min(1, t / 0.006) * Math.exp(-t / 0.09);
        });
      }),
  },
  /** A coin into a jar; often cut after its first tenth of a second. */
  reward: {
    lengthSec: 0.5,
    peakDb: -8,
    play: (to) => {
      const hiss = noise();
      tine(to, 0, "A6", 0.9, 0.25);
      tine(to, 0.06, "C7", 1, 0.4);
      add(to, 0, 0.5, (t) => 0.05 * hiss() * Math.exp(-t / 0.05));
    },
  },
  levelup: {
    lengthSec: 1.5,
    peakDb: -6,
    play: (to) => {
      ["F5", "A5", "C6", "F6"].forEach((note, i) => tine(to, i * 0.09, note, 0.8, 0.7));
      ["A5", "C6", "F6", "A6"].forEach((note, i) => tine(to, 0.42 + i * 0.012, note, 0.8, 1));
    },
  },
};

/** The effect at its loudness, its end faded out. */
export function effect({ lengthSec, peakDb, play }: Effect): Track {
  const result = track(lengthSec, RATE);
  play(result);
  const { samples } = result;
  scale(samples, fromDecibels(peakDb) / peak(samples));
  const fade = Math.round(FADE_SEC * RATE);
  for (let i = 0; i < fade; i++) samples[samples.length - 1 - i] *= i / fade;
  return result;
}

/** What is wrong with a sound that `wanted` describes. */
export function soundProblems(wanted: Effect, { samples, rate }: Track): string[] {
  const found: string[] = [];
  const loudest = peak(samples);
  const offDb = 20 * Math.log10(loudest) - wanted.peakDb;
  if (Math.abs(samples.length / rate - wanted.lengthSec) > 0.001)
    found.push("has the wrong length");
  if (Math.abs(offDb) > 0.1) found.push(`is ${offDb.toFixed(1)} dB off its loudness`);
  const opening = peak(samples.subarray(0, Math.round(0.003 * rate)));
  if (opening < 0.1 * loudest) found.push("begins with silence");
  if (Math.abs(samples[samples.length - 1]) > 1e-4) found.push("ends with a click");
  const [fadeStart, lastMs] = [
    samples.length - Math.round(0.01 * rate),
    samples.length - Math.round(0.001 * rate),
  ];
  if (peak(samples.subarray(lastMs)) > 0.2 * Math.max(1e-3, peak(samples.subarray(fadeStart))))
    found.push("does not fade out");
  return found;
}
