import { posed, turnOf, wave, type Motion } from "./piece";

const PULSE_MS = 1200;

/** Lies round the target of an attack that is still on its way; in one of the `TRIP_COLORS`. */
export function targetRing(color: string): Motion {
  const at = (ms: number) => {
    const swell = wave(turnOf(ms, PULSE_MS));
    const size = 0.9 + 0.12 * swell;
    const pose = { y: 24 * size, wide: size, tall: size, opacity: 0.5 + 0.5 * swell };
    return [posed({ picture: `ring${color}`, height: 48 }, pose)];
  };
  return { ms: PULSE_MS, at };
}
