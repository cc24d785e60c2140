import { laidOut, paving } from "./architecture";
import { figure, looks, type Part, part, place } from "./figure";
import { limb, oval } from "./outlines";
import { type Point, round } from "./path";
import type { Round } from "./solids";
import { INK, type ToneName } from "./tones";

/** Colours as after a long time in the sun; ink stays. */
function faded(drawing: string): string {
  const dust = [239, 228, 207];
  return drawing.replace(/(fill|stroke)="#([0-9a-f]{6})"/g, (whole, use: string, hex: string) => {
    if (`#${hex}` === INK) return whole;
    const mixed = dust.map((value, i) => {
      const own = parseInt(hex.slice(2 * i, 2 * i + 2), 16);
      return Math.round(own * 0.7 + value * 0.3)
        .toString(16)
        .padStart(2, "0");
    });
    return `${use}="#${mixed.join("")}"`;
  });
}

const blade = (long: number, turn: number, tone: ToneName = "green"): Part[] =>
  place(
    [
      part("leaf", `M0 2C-9 -6 -8 ${8 - long} 0 ${-long}C8 ${8 - long} 9 -6 0 2Z`, tone, {
        shift: [-2, -2],
      }),
    ],
    { turn },
  );

/** Growing from 0, 0: grass, a dandelion gone to seed, clover. */
const WEEDS: (() => Part[])[] = [
  () => [...blade(30, -34), ...blade(34, 30), ...blade(42, -4)],
  () => [
    part("stem", limb(0, 0, 3, -32, 2.2), "green", { flat: "base" }),
    part("clock", oval(3, -38, 10), "white", { shift: [-3, -3] }),
    ...blade(22, -62),
    ...blade(22, 62),
  ],
  () => [
    part("stem", limb(0, 0, 0, -18, 2.2), "green", { flat: "base" }),
    ...[-78, 0, 78].flatMap((turn) => place(blade(17, 0, "pine"), { y: -14, turn })),
  ],
];

const weeds = (places: readonly Point[]): Part[] =>
  places.flatMap(([x, y]) => place(WEEDS[Math.round(x + y) % WEEDS.length](), { x, y }));

/** A round wall broken off at shares of its height, from left to right along the front. */
export function brokenWall(
  [x, y, r, h]: Round,
  tone: ToneName,
  shares: readonly number[],
  { inside = "", lining = tone }: { inside?: string; lining?: ToneName } = {},
): Part[] {
  const edge = (side: 1 | -1, level: (i: number) => number) =>
    shares.map((_, i) => {
      const angle = (Math.PI * i) / (shares.length - 1);
      const [px, py] = [x - r * Math.cos(angle), y + ((side * r) / 2) * Math.sin(angle)];
      return `${round(px)} ${round(py - h * level(i))}`;
    });
  const front = edge(1, (i) => shares[i]);
  // the far side is broken, too, and not in the same places
  const back = edge(-1, (i) => shares[(i * 2 + 1) % shares.length] * 0.45);
  const foot = (sweep: 0 | 1, end: number) =>
    `A${round(r)} ${round(r / 2)} 0 0 ${sweep} ${round(end)} ${round(y)}`;
  return [
    part(
      "far-wall",
      `M${round(x - r)} ${round(y)}L${back.join("L")}L${round(x + r)} ${round(y)}${foot(1, x - r)}Z`,
      lining,
      {
        flat: "shade",
      },
    ),
    part(
      "broken-wall",
      `M${round(x - r)} ${round(y)}L${front.join("L")}L${round(x + r)} ${round(y)}${foot(1, x - r)}Z`,
      tone,
      {
        shift: [-0.45 * r, -2],
        inside,
      },
    ),
  ];
}

/** What is left of a building: paler, and weeds grow in it. */
export function ruin(parts: readonly Part[], overgrown: readonly Point[]): string {
  const left = [figure(parts, looks.building), figure(weeds(overgrown), looks.plant)];
  return laidOut(paving(330, 146, 72), faded(left.join("\n")));
}
