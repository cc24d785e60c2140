import { spot, stroke } from "./details";
import { figure, looks, type Part, part, place } from "./figure";
import { oval } from "./outlines";
import { type Placing, round, transform } from "./path";
import { PAVING, tones } from "./tones";

/** A water lily's flower growing from 0, 0; 76 wide. */
export function lily(): Part[] {
  const petal = (turn: number, length: number) =>
    place(
      [
        part(
          "petal",
          `M0 8C-26 -8 -24 ${round(-length * 0.7)} 0 ${-length}C24 ${round(-length * 0.7)} 26 -8 0 8Z`,
          "pink",
          { shift: [-4, -4] },
        ),
      ],
      { turn },
    );
  return [
    ...petal(-62, 58),
    ...petal(62, 58),
    ...petal(-32, 64),
    ...petal(32, 64),
    ...petal(0, 68),
    part("heart", oval(0, -2, 18, 10), "gold", { shift: [-2, -3] }),
  ];
}

/** Drawings that recur in a picture, defined once and then `put`. */
export function stamps(parts: Record<string, Part[]>, look = looks.plant): string {
  const groups = Object.entries(parts).map(
    ([id, list]) => `<g id="stamp-${id}">\n${figure(list, look)}\n</g>`,
  );
  return `<defs>\n${groups.join("\n")}\n</defs>`;
}

export const put = (id: string, placing: Placing) =>
  `<use href="#stamp-${id}" transform="${transform(placing)}"/>`;

/** The shadow of a plant on the ground. */
export const grassShadow = (x: number, y: number, r: number, color = MEADOW.shadow) =>
  spot(x + 8, y + 1, r, r * 0.4, color, 0.35);

export function tuft(x: number, y: number, scale = 1, color = tones.grass.shade): string {
  const blade = (dx: number, lean: number, up: number) =>
    `M${round(x + dx * scale)} ${round(y)}l${round(lean * scale)} ${round(-up * scale)}`;
  return stroke(blade(-9, 4, 13) + blade(0, 0, 17) + blade(9, -4, 13), color, 4.5 * scale);
}

export function daisy(x: number, y: number, color = "#fff6c8"): string {
  const petals = [
    [-6, 0],
    [6, 0],
    [0, -5],
    [0, 5],
  ].map(([dx, dy]) => spot(x + dx, y + dy, 5, 5, color));
  return petals.join("") + spot(x, y, 4, 4, tones.gold.base);
}

/** A flat stone in a way. */
export const stone = (x: number, y: number, rx = 17, ry = rx / 2) =>
  spot(x, y, rx, ry, PAVING.stone);

/** Paved ways along a path; all of them in one call, so that they melt into each other. */
export const ways = (path: string, width = 50) =>
  `<g transform="translate(0 5)">${stroke(path, PAVING.edge, width + 12)}</g>` +
  stroke(path, PAVING.base, width);

export const wave = (x: number, y: number, scale = 1) =>
  stroke(
    `M${round(x)} ${round(y)}q${round(9 * scale)} ${round(-9 * scale)} ${round(18 * scale)} 0t${round(18 * scale)} 0`,
    "#a9ecfb",
    5 * scale,
  );

/** The colours of a piece of land: grass or sand, its lit rim, the lip over the cliff, and the cliff from its foot up. */
export interface Soil {
  top: string;
  rim: string;
  lip: string;
  cliff: readonly [low: string, middle: string, high: string];
  shadow: string;
}

export const MEADOW: Soil = {
  top: tones.grass.base,
  rim: "#b4ec76",
  lip: "#4c8a26",
  cliff: ["#a5743c", "#c99752", "#e0b878"],
  shadow: "#2c5a18",
};

interface Land {
  /** How far the cliff hangs below the outline. */
  cliff: number;
  /** The lip over the cliff. */
  lip: number;
  /** What lies on the grass, cut off at its edge. */
  ground?: string;
  soil?: Soil;
}

/** A piece of land in the sea: foam, cliff, lip and grass. */
export function land(outline: string, { cliff, lip, ground = "", soil = MEADOW }: Land): string {
  const layer = (y: number, color: string, more = "") =>
    `<use href="#land" y="${round(y)}" fill="${color}"${more}/>`;
  const outlined = (color: string, width: number, opacity: number) =>
    ` stroke="${color}" stroke-width="${width}" stroke-linejoin="round" opacity="${opacity}"`;
  // stacked copies close the steps between them
  const layers = (height: number, color: string) =>
    [6, 5, 4, 3, 2, 1].map((i) => layer((height * i) / 6, color)).join("");
  const [low, middle, high] = soil.cliff;
  return `<defs><path id="land" d="${outline}"/><clipPath id="on-land"><use href="#land"/></clipPath></defs>
  <g id="shore">${layer(cliff + 24, "#4fb4da", ' opacity=".55"')}${layer(cliff + 6, "#a9ecfb", outlined("#a9ecfb", 40, 0.6))}${layer(cliff + 4, "#ffffff", outlined("#ffffff", 14, 0.9))}</g>
  <g id="cliff">${layers(cliff, low)}${layers(cliff * 0.625, middle)}${layer(cliff * 0.35, high)}${layer(lip, soil.lip)}</g>
  <use href="#land" fill="${soil.top}"/>
  <g id="ground" clip-path="url(#on-land)">${ground}<use href="#land" y="5" fill="none" stroke="${soil.rim}" stroke-width="13"/></g>`;
}

/** A small round island to hop on. */
export function steppingStone(x: number, y: number, r: number, soil = MEADOW): string {
  const disc = (dy: number, color: string, size = r) => spot(0, dy, size, size / 2, color);
  const [low, middle] = soil.cliff;
  return `<g transform="translate(${round(x)} ${round(y)})"><ellipse cy="26" rx="${r + 9}" ry="${r / 2 + 4}" fill="#ffffff" opacity=".85"/>${disc(18, low)}<path d="M${-r} 4V18H${r}V4Z" fill="${low}"/>${disc(9, middle)}${disc(4, soil.lip)}${disc(0, soil.top)}${disc(-3, soil.rim, r * 0.6)}</g>`;
}
