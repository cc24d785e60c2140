type Stop = [at: number, rgb: readonly [number, number, number]];

const STOPS: Stop[] = [
  [0, [63, 212, 106]],
  [0.6, [255, 207, 63]],
  [0.85, [255, 140, 40]],
  [1, [226, 57, 47]],
];
const FULL = "#e2392f";

/** From green to red as a stock fills what the Playhouse protects; from 1 on, raiders can take some. */
export function safeColor(ratio: number): string {
  const next = STOPS.findIndex(([at]) => at > ratio);
  if (next < 1) return next === 0 ? rgb(STOPS[0][1]) : FULL;
  const [from, before] = STOPS[next - 1];
  const [to, after] = STOPS[next];
  const t = (ratio - from) / (to - from);
  return rgb(before.map((channel, i) => Math.round(channel + t * (after[i] - channel))));
}

const rgb = (channels: readonly number[]) => `rgb(${channels.join(", ")})`;
