import { dot, fill, outlined, shine, stroke } from "./details";
import { type Part, part } from "./figure";
import { star } from "./marks";
import { limb, oval } from "./outlines";
import { MOUTH, TONGUE, type ToneName, tones } from "./tones";

/** Hair and hats in head units (see head.ts): list them in a pose, or `place` them with the head's placing. */

const { gold, red, sky, white } = tones;

export const hair = {
  /** A lock in the middle of the forehead, for `onFace`. */
  lock: (tone: ToneName = "chocolate") =>
    `<path d="M-30 -66q-10 16 -26 18q16 2 30 -6q-2 12 -12 18q20 -2 28 -26" fill="${tones[tone].light}" stroke="${tones[tone].shade}" stroke-width="4.5" stroke-linejoin="round"/>`,

  /** Short and combed to the side. */
  parted: (tone: ToneName = "chocolate"): Part[] => [
    part(
      "hair",
      "M-93 -3C-106 -61 -69 -100 -25 -103C-31 -96 -28 -90 -21 -85C8 -120 78 -112 92 -53C100 -28 94 -6 89 6C83 -19 78 -36 61 -44C19 -36 -36 -42 -61 -53C-78 -44 -89 -25 -93 -3Z",
      tone,
      {
        shift: [-10, -8],
        inside: stroke("M-64 -72q14 -14 28 -15M19 -81q28 -3 44 17", tones[tone].light, 7.5),
      },
    ),
  ],

  /** Tousled, with a fringe in locks. */
  tousled: (tone: ToneName = "chocolate"): Part[] => [
    part(
      "hair",
      "M-98 12C-116 -50 -78 -102 -12 -106C60 -110 110 -66 99 16C92 24 86 10 83 -6C80 -22 74 -34 62 -44C54 -32 38 -26 16 -28C26 -34 30 -42 30 -50C12 -30 -20 -20 -52 -26C-44 -32 -40 -40 -40 -48C-60 -34 -78 -22 -84 2C-87 14 -94 22 -98 12Z",
      tone,
      {
        shift: [-9, -7],
        inside: stroke(
          "M-74 -52Q-56 -84 -22 -90M6 -92Q44 -90 64 -66M-30 -62Q-6 -62 14 -76",
          tones[tone].light,
          7,
        ),
      },
    ),
  ],

  /** One tuft standing up. */
  tuft: (tone: ToneName = "chocolate"): Part[] => [
    part(
      "hair",
      "M-24 -84C-40 -100 -34 -122 -14 -128C-16 -116 -6 -114 4 -124C14 -112 16 -96 14 -84C2 -78 -12 -78 -24 -84Z",
      tone,
    ),
  ],

  /** A cap of round curls. */
  curls: (tone: ToneName = "chocolate"): Part[] => [
    part(
      "hair",
      "M-90 8C-112 4 -114 -28 -94 -36C-104 -62 -78 -86 -58 -78C-50 -106 -10 -112 4 -94C22 -112 60 -102 62 -76C88 -82 108 -56 94 -34C114 -24 110 8 90 10C84 -4 84 -16 78 -26C66 -18 56 -26 54 -38C40 -28 22 -34 20 -48C6 -36 -14 -38 -20 -50C-28 -36 -46 -34 -54 -44C-58 -28 -72 -24 -78 -28C-84 -18 -84 -4 -90 8Z",
      tone,
      {
        shift: [-9, -8],
        inside: stroke(
          "M-66 -58q8 -14 22 -12M-2 -80q14 -10 26 0M46 -62q14 -6 22 6",
          tones[tone].light,
          7,
        ),
      },
    ),
  ],

  /** Curls with two round puffs on top, tied with ribbons. */
  puffs: (tone: ToneName = "chocolate", ribbon: ToneName = "pink"): Part[] => [
    ...[-58, 58].flatMap((x) => [
      part("puff", oval(x, -124, 42, 40), tone, {
        shift: [-9, -8],
        inside: stroke(`M${x - 22} -128q6 -18 22 -20`, tones[tone].light, 7),
      }),
      part("ribbon", oval(x * 0.9, -90, 22, 9), ribbon, { shift: [-3, -4] }),
    ]),
    ...hair.curls(tone),
  ],

  /** Combed back from the forehead. */
  swept: (tone: ToneName = "chocolate"): Part[] => [
    part(
      "hair",
      "M-92 -13C-100 -73 -65 -108 0 -108C65 -108 103 -73 95 -16C92 0 81 0 78 -13C57 -51 30 -62 0 -62C-30 -62 -57 -51 -76 -13C-81 3 -89 0 -92 -13Z",
      tone,
      { shift: [-10, -8], inside: stroke("M-58 -70q14 -20 36 -24", tones[tone].light, 7) },
    ),
  ],

  /** Swept up into one big knot on top. */
  bun: (tone: ToneName = "chocolate"): Part[] => [
    part("bun", oval(6, -136, 46, 40), tone, {
      shift: [-9, -8],
      inside: stroke("M-24 -128q4 -26 32 -28M-6 -116q20 14 38 -10", tones[tone].light, 7),
    }),
    ...hair.swept(tone),
  ],

  /** Two plaits hanging from under a hat; `ribbon` ties their ends. */
  plaits: (tone: ToneName = "red", ribbon: ToneName = "gold"): Part[] =>
    [-1, 1].flatMap((side) => [
      part(`plait-top`, oval(side * 100, 34, 17, 20), tone),
      part(`plait`, oval(side * 108, 66, 16, 19), tone),
      part(`plait-end`, limb(side * 112, 96, side * 114, 112, 12, 5), tone),
      part(`ribbon`, oval(side * 110, 86, 13, 6), ribbon),
    ]),
};

/** A beard of cotton wool that laughs, for Wizard Rodivaru; list it with the hair. */
export const beard = (): Part => {
  const laugh =
    outlined("M-30 66q15 7 33 0q1 20 -16 20q-16 0 -17 -20Z", MOUTH, white.line, 4) +
    fill("M-23 78q10 -6 20 0q-4 6 -10 6q-7 0 -10 -6Z", TONGUE);
  return part(
    "beard",
    "M-96 22C-104 62 -92 88 -66 90C-62 112 -34 120 -18 110C-2 124 30 118 36 104C60 108 80 96 84 78C104 66 108 40 99 16C94 44 70 58 46 55C26 48 4 48 -14 56C-32 48 -50 52 -64 56C-82 54 -92 42 -96 22Z",
    "white",
    { shift: [-6, -7], over: laugh },
  );
};

export const hats = {
  /** Folded from paper, with a painted stripe. */
  paper: (stripe: ToneName = "red"): Part[] => [
    part(
      "hat",
      "M-95.2 -52.4C-50 -81 50 -81 97.6 -50L85.7 -85.7C61.9 -95.2 28.6 -126.2 2.4 -181C-16.7 -126.2 -57.1 -97.6 -83.3 -83.3Z",
      "white",
      {
        shift: [-7.1, -7.1],
        inside:
          fill(
            "M2.4 -181L23.8 -66.7L97.6 -54.8L85.7 -85.7C61.9 -95.2 28.6 -126.2 2.4 -181Z",
            white.shade,
          ) +
          fill(
            "M-102.4 -64.3C-45.2 -88.1 50 -88.1 104.8 -61.9L100 -42.9C50 -76.2 -47.6 -76.2 -97.6 -45.2Z",
            tones[stripe].base,
          ) +
          fill(
            "M23.8 -75C54.8 -72.6 83.3 -66.7 104.8 -57.1L100 -42.9C76.2 -54.8 50 -64.3 21.4 -66.7Z",
            tones[stripe].shade,
          ),
        over: stroke("M3.6 -171.4L20.2 -88.1", white.line, 3.6),
      },
    ),
  ],

  crown: (gem: ToneName = "red"): Part[] => [
    part("crown-back", "M-56 -118L-36 -146L-4 -124L30 -146L56 -118Z", "gold", { flat: "shade" }),
    part(
      "crown",
      "M-57 -84L-67 -140L-34 -116L0 -152L34 -116L67 -140L57 -84C24 -70 -24 -70 -57 -84Z",
      "gold",
      {
        shift: [-11, -7],
        inside: stroke("M-62 -90C-24 -76 24 -76 62 -90", gold.line, 3.5, { opacity: 0.6 }),
        over:
          outlined(oval(0, -103, 11, 12), tones[gem].base, gold.line, 4.5) +
          [-34, 34].map((x) => outlined(oval(x, -104, 7), sky.base, gold.line, 4.5)).join("") +
          dot(-3, -107, 3.4, "#ffffff"),
      },
    ),
    ...[
      [-68, -144],
      [0, -157],
      [68, -144],
    ].map(([x, y]) => part("crown-tip", oval(x, y, 10), "gold", { shift: [-3, -3] })),
  ],

  /** A pan worn as a helmet. */
  pan: (tone: ToneName = "steel"): Part[] => [
    part(
      "pan",
      "M-86 -46C-92 -96 -84 -132 -70 -140C-30 -156 34 -156 74 -140C88 -132 94 -96 90 -46C40 -70 -40 -70 -86 -46Z",
      tone,
      { shift: [-14, -7], over: shine("M-62 -76q-4 -32 4 -46", 9) },
    ),
    part(
      "pan-rim",
      "M-98 -50C-100 -60 -94 -66 -84 -70C-36 -88 40 -88 88 -70C98 -66 104 -60 102 -50C100 -40 92 -40 84 -44C36 -64 -34 -64 -80 -44C-90 -40 -96 -40 -98 -50Z",
      tone,
      {
        shift: [-3, -5],
      },
    ),
  ],

  /** A saucepan worn as a helmet; its handle ends at the given point. */
  saucepan: (handleX = 140, handleY = -128, tone: ToneName = "steel"): Part[] => [
    part("pan-handle", limb(70, -104, handleX, handleY, 8, 10), "wood", { shift: [-3, -4] }),
    ...hats.pan(tone),
  ],

  /** A hanging nightcap with a bobble. */
  nightcap: (tone: ToneName = "blue"): Part[] => [
    part(
      "nightcap",
      "M-86 -52C-84 -112 -30 -146 30 -142C90 -138 130 -100 132 -40C132 -26 118 -22 112 -34C102 -66 92 -78 80 -84C90 -70 92 -58 92 -46C40 -74 -34 -76 -86 -52Z",
      tone,
      {
        shift: [-10, -8],
        inside: `<path d="M-72 -98Q6 -132 104 -94M-40 -134Q30 -158 122 -122" fill="none" stroke="${white.base}" stroke-width="13" opacity=".85"/>`,
      },
    ),
    part(
      "cuff",
      "M-98 -44C-100 -62 -92 -68 -80 -72C-34 -92 38 -92 86 -70C100 -64 104 -58 102 -44C98 -32 88 -34 80 -38C34 -60 -32 -60 -76 -38C-86 -32 -94 -34 -98 -44Z",
      "white",
      {
        shift: [-3, -6],
      },
    ),
    part("bobble", oval(122, -24, 17), "white"),
  ],

  /** A wide-brimmed pointed hat with a star, its tip bent. */
  wizard: (tone: ToneName = "purple", mark = star): Part[] => [
    part(
      "hat",
      "M-72 -56C-50 -104 -34 -132 12 -160C28 -170 50 -158 36 -142C28 -124 58 -98 78 -54C30 -70 -26 -70 -72 -56Z",
      tone,
      {
        shift: [-13, -9],
        inside: fill(mark(4, -96, 20), gold.base),
      },
    ),
    part(
      "brim",
      "M-112 -46C-60 -74 64 -74 116 -44C120 -26 106 -22 88 -26C32 -44 -28 -44 -82 -26C-102 -22 -116 -28 -112 -46Z",
      tone,
      {
        shift: [-5, -6],
      },
    ),
  ],

  /** The same hat for a round frame, its tip drooping. */
  lowWizard: (tone: ToneName = "purple", mark = star): Part[] => [
    part(
      "hat",
      "M-94 -36C-86 -72 -52 -80 -26 -104C-8 -122 34 -122 62 -108C82 -98 88 -78 76 -72C66 -72 62 -88 42 -86C52 -74 84 -66 94 -36C40 -56 -40 -56 -94 -36Z",
      tone,
      {
        shift: [-13, -8],
        inside: fill(mark(-4, -82, 20), gold.base),
      },
    ),
    part(
      "brim",
      "M-116 -30C-112 -46 -96 -52 -84 -56C-36 -74 36 -74 84 -56C96 -52 112 -46 116 -30C114 -16 98 -20 86 -26C36 -48 -36 -48 -86 -26C-98 -20 -114 -16 -116 -30Z",
      tone,
      { shift: [-4, -6] },
    ),
  ],

  /** A hood round the face; ears, horns or feelers go behind it. `inside` takes stripes or spots. */
  hood: (tone: ToneName, inside = ""): Part[] => [
    part(
      "hood",
      "M-105 25C-128 -67 -75 -117 0 -117C75 -117 128 -67 105 25C97 42 83 36 83 19C80 -25 44 -53 0 -53C-44 -53 -80 -25 -83 19C-83 36 -97 42 -105 25Z",
      tone,
      { shift: [-14, -11], inside },
    ),
  ],

  /** A ribbon round the forehead, knotted at the right. */
  headband: (tone: ToneName = "gold"): Part[] => [
    part("ribbon-end", "M92 -42L108 -14Q104 -4 94 -2L84 -28Z", tone, { shift: [-4, -4] }),
    part("ribbon-end", "M92 -44L113 -38Q117 -26 109 -17L88 -26Z", tone, { shift: [-4, -4] }),
    part("headband", "M-99 -46C-51 -78 51 -78 100 -46L97 -22C51 -51 -51 -51 -97 -22Z", tone, {
      shift: [0, -7],
    }),
    part("knot", oval(95, -36, 11, 13), tone, { shift: [-3, -3] }),
  ],

  /** A flower crown, for grown-up sprites and meadow heads. */
  flowers: (): Part[] => [
    part(
      "wreath",
      "M-92 -44C-50 -82 52 -82 96 -44C96 -30 88 -26 80 -30C40 -56 -38 -56 -78 -30C-88 -26 -94 -32 -92 -44Z",
      "green",
      { shift: [-4, -5] },
    ),
    ...(
      [
        [-64, -58, "pink"],
        [-22, -76, "white"],
        [26, -77, "gold"],
        [68, -58, "pink"],
      ] as const
    ).map(([x, y, tone]) =>
      part("blossom", petals(x, y, 15), tone, {
        over: dot(x, y, 6, tone === "gold" ? red.base : gold.base),
      }),
    ),
  ],
};

/** Five round petals around (x, y). */
function petals(x: number, y: number, r: number): string {
  const at = (i: number, reach: number) => {
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  };
  const arcs = [0, 1, 2, 3, 4].map((i) => `Q${at(i, r * 1.9)} ${at(i + 0.5, r * 0.8)}`);
  return `M${at(-0.5, r * 0.8)}${arcs.join("")}Z`;
}
