import { spot, stroke } from "./details";
import { figure, looks, type Part, part, place } from "./figure";
import { limb, oval } from "./outlines";
import { type Placing, round, transform } from "./path";
import { PAVING, type ToneName, tones } from "./tones";

/** Plants stand on 0, 0 and are up to 160 high. */
const CROWNS = {
  round: {
    outline:
      "M-48 -66C-70 -100 -36 -118 -34 -128C-26 -164 30 -164 36 -128C40 -116 70 -98 48 -66C34 -46 -34 -46 -48 -66Z",
    shift: [-12, -10],
    gleam: "M-30 -120q10 -20 30 -20M-44 -84q2 -12 12 -16",
    trunk: 46,
  },
  cone: {
    outline:
      "M-46 -24C-50 -36 -30 -46 -24 -60C-38 -58 -36 -74 -24 -86C-14 -98 -6 -124 0 -138C6 -124 14 -98 24 -86C36 -74 38 -58 24 -60C30 -46 50 -36 46 -24C28 -14 -28 -14 -46 -24Z",
    shift: [-13, -4],
    gleam: "",
    trunk: 30,
  },
} as const;

export function tree(kind: keyof typeof CROWNS, tone: ToneName = "green"): Part[] {
  const { outline, shift, gleam, trunk } = CROWNS[kind];
  return [
    part("trunk", limb(0, -4, 0, -trunk, 10, 8), "wood", { shift: [-7, -7] }),
    part("crown", outline, tone, {
      shift,
      inside: gleam && stroke(gleam, tones[tone].light, 9),
    }),
  ];
}

export const bush = (tone: ToneName = "green"): Part[] => [
  part(
    "bush",
    "M-42 0C-52 -22 -34 -34 -26 -32C-18 -52 18 -52 24 -34C40 -36 52 -18 42 0C24 8 -24 8 -42 0Z",
    tone,
    {
      shift: [-9, -8],
    },
  ),
];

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

/** Two toadstools, 60 high. */
export function mushrooms(tone: ToneName = "red"): Part[] {
  const one = (x: number, size: number): Part[] => {
    const at = (dx: number, dy: number) => `${round(x + dx * size)} ${round(dy * size)}`;
    const spots = [
      [-16, -42, 5],
      [4, -50, 6],
      [19, -38, 4],
    ];
    return [
      part("stalk", limb(x, -6 * size, x, -28 * size, 10 * size, 8 * size), "cream", {
        shift: [-4, -2],
      }),
      part(
        "cap",
        `M${at(-30, -28)}C${at(-32, -64)} ${at(32, -64)} ${at(30, -28)}C${at(14, -20)} ${at(-14, -20)} ${at(-30, -28)}Z`,
        tone,
        {
          shift: [-5, -5],
          inside: spots
            .map(([dx, dy, r]) =>
              spot(x + dx * size, dy * size, r * size, r * size * 0.85, tones.white.base),
            )
            .join(""),
        },
      ),
    ];
  };
  return [...one(-12, 1), ...one(24, 0.66)];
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

/** The shadow of a plant on grass. */
export const grassShadow = (x: number, y: number, r: number) =>
  spot(x + 8, y + 1, r, r * 0.4, "#2c5a18", 0.35);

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

/** A darker or lighter patch of grass. */
export const patch = (x: number, y: number, rx: number, ry: number, color = "#8fd04b") =>
  spot(x, y, rx, ry, color, 0.75);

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

interface Land {
  /** How far the cliff hangs below the outline. */
  cliff: number;
  /** The green lip over the cliff. */
  lip: number;
  /** What lies on the grass, cut off at its edge. */
  ground?: string;
}

/** A piece of grassy land in the sea: foam, cliff, lip and grass. */
export function land(outline: string, { cliff, lip, ground = "" }: Land): string {
  const layer = (y: number, color: string, more = "") =>
    `<use href="#land" y="${round(y)}" fill="${color}"${more}/>`;
  const outlined = (color: string, width: number, opacity: number) =>
    ` stroke="${color}" stroke-width="${width}" stroke-linejoin="round" opacity="${opacity}"`;
  // stacked copies close the steps between them
  const layers = (height: number, color: string) =>
    [6, 5, 4, 3, 2, 1].map((i) => layer((height * i) / 6, color)).join("");
  return `<defs><path id="land" d="${outline}"/><clipPath id="on-land"><use href="#land"/></clipPath></defs>
  <g id="shore">${layer(cliff + 24, "#4fb4da", ' opacity=".55"')}${layer(cliff + 6, "#a9ecfb", outlined("#a9ecfb", 40, 0.6))}${layer(cliff + 4, "#ffffff", outlined("#ffffff", 14, 0.9))}</g>
  <g id="cliff">${layers(cliff, "#a5743c")}${layers(cliff * 0.625, "#c99752")}${layer(cliff * 0.35, "#e0b878")}${layer(lip, "#4c8a26")}</g>
  <use href="#land" fill="${tones.grass.base}"/>
  <g id="ground" clip-path="url(#on-land)">${ground}<use href="#land" y="5" fill="none" stroke="#b4ec76" stroke-width="13"/></g>`;
}

/** A small round island to hop on. */
export function steppingStone(x: number, y: number, r: number): string {
  const disc = (dy: number, color: string, size = r) => spot(0, dy, size, size / 2, color);
  return `<g transform="translate(${round(x)} ${round(y)})"><ellipse cy="26" rx="${r + 9}" ry="${r / 2 + 4}" fill="#ffffff" opacity=".85"/>${disc(18, "#a5743c")}<path d="M${-r} 4V18H${r}V4Z" fill="#a5743c"/>${disc(9, "#c99752")}${disc(4, "#4c8a26")}${disc(0, tones.grass.base)}${disc(-3, tones.grass.light, r * 0.6)}</g>`;
}
