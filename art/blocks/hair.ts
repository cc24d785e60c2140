import { fill, outlined, stroke } from "./details";
import { type Part, part } from "./figure";
import { limb, oval } from "./outlines";
import { MOUTH, TONGUE, type ToneName, tones } from "./tones";

/** Hair in head units (see head.ts): list it in a pose, or `place` it with the head's placing. */

const { white } = tones;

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
