const STOPS: [at: number, rgb: number[]][] = [
  [0, [63, 212, 106]],
  [0.6, [255, 207, 63]],
  [0.85, [255, 140, 40]],
  [1, [226, 57, 47]],
];

/** From green to red as a stock fills what the Playhouse protects; from 1 on, raiders can take some. */
export function safeColor(ratio: number): string {
  if (ratio >= 1) return "#e2392f";
  const next = STOPS.findIndex(([at]) => at > ratio);
  const [from, before] = STOPS[next - 1];
  const [to, after] = STOPS[next];
  const t = (ratio - from) / (to - from);
  const mixed = before.map((channel, i) => Math.round(channel + t * (after[i] - channel)));
  return `rgb(${mixed.join(", ")})`;
}
