import { round } from "../../blocks/path";

interface Bank {
  color: string;
  opacity?: number;
  /** Where the billows end in the middle; towards the sides they hang lower by `sag`. */
  low: number;
  sag: number;
  /** Radii of the billows, in turn. */
  billows: number[];
  start: number;
}

/** From back to front. */
const BANKS: Bank[] = [
  { color: "#ffffff", opacity: 0.55, low: 478, sag: 108, billows: [78, 66, 92, 72], start: -30 },
  { color: "#cfeefa", low: 470, sag: 92, billows: [66, 94, 58, 82], start: 10 },
  { color: "#e8f8fe", low: 404, sag: 84, billows: [96, 62, 80, 70, 54], start: -50 },
  { color: "#ffffff", low: 330, sag: 62, billows: [60, 84, 104, 66], start: -10 },
];

function bank({ color, opacity, low, sag, billows, start }: Bank): string {
  const puffs: string[] = [];
  for (let x = start, i = 0; x < 1060; i++) {
    const r = billows[i % billows.length];
    const aside = Math.min(1, Math.abs(x - 500) / 500);
    // billows differ in height, but none hangs below the bank's edge
    const y = low + sag * aside ** 4 - r - (i % 3) * 12;
    puffs.push(
      `M${round(x - r)} ${round(y)}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`,
    );
    x += r * 1.02;
  }
  const [side, middle] = [low + sag - 92, low - 66];
  const body = `M0 0H1000V${side}C860 ${middle} 140 ${middle} 0 ${side}Z`;
  return `<path d="${body}${puffs.join("")}" fill="${color}"${opacity ? ` opacity="${opacity}"` : ""}/>`;
}

/** Clouds over the top of the City: white sky above, open towards the furthest plots. */
export const clouds = (): string =>
  [...BANKS.map(bank), `<path d="M0 0H1000V180H0Z" fill="#ffffff"/>`].join("\n");
