/*
 * Tests the sound code on freshly rendered samples: each effect must pass `soundProblems`, spoiled
 * copies must fail it, loops must wrap round and encoding must be repeatable.
 */
import { ogg } from "./ogg";
import { EFFECTS, effect, soundProblems } from "./sounds";
import { add, type Track, track } from "./synth";

test.each(Object.keys(EFFECTS))("%s is ready to play", (name) => {
  expect(soundProblems(EFFECTS[name], effect(EFFECTS[name]))).toEqual([]);
});

test("a faulty sound is found out", () => {
  const wanted = EFFECTS.success;
  const good = effect(wanted);
  // The copy matters: `fill` writes in place and would spoil `good` for the cases after it.
  const changed = (change: (samples: Float32Array) => Float32Array): Track => ({
    ...good,
    samples: change(good.samples.slice()),
  });
  const cases: [string, Track][] = [
    ["has the wrong length", changed((samples) => samples.subarray(0, 9000))],
    ["off its loudness", changed((samples) => samples.map((value) => value / 2))],
    ["begins with silence", changed((samples) => samples.fill(0, 0, 300))],
    ["ends with a click", changed((samples) => samples.fill(0.2, samples.length - 5))],
  ];
  for (const [complaint, sound] of cases)
    expect(soundProblems(wanted, sound).join("; ")).toContain(complaint);
});

test("what rings past the end of a loop comes in again at its beginning", () => {
  const loop = track(1, 1000, true);
  // At 1000 samples a second this fills 900 to 999 and goes on from 0 to 199, so sample 500 stays
  // silent.
  add(loop, 0.9, 0.3, () => 1);
  expect([loop.samples[100], loop.samples[500], loop.samples[950]]).toEqual([1, 0, 1]);
});

test("music is encoded to the same bytes each time", async () => {
  const side = track(0.5, 32_000);
  add(side, 0, 0.5, (t) => 0.5 * Math.sin(2000 * t));
  const [one, two] = [await ogg([side, side]), await ogg([side, side])];
  expect(one.subarray(0, 4).toString()).toBe("OggS");
  expect(one.equals(two)).toBe(true);
});
