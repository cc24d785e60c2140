/*
 * Builds headgear as lists of parts, ordered from back to front, that a pose can spread among its
 * own parts or pass through `place` with the head's placing. A call makes new parts from fixed
 * outlines; its arguments mostly choose tones, which are looked up in the shared `tones` table for
 * details and handed on by name for the parts themselves. Details travel as SVG strings: `figure`
 * cuts `inside` off at the part's outline and draws `over` uncut on top. Blossom outlines are
 * computed by `petals` instead of being written out.
 */
import { dot, fill, outlined, shine, stroke } from "./details";
import { type Part, part } from "./figure";
import { star } from "./marks";
import { limb, oval } from "./outlines";
import { type ToneName, tones } from "./tones";

/** Hats in head units, like hair. */

const { gold, red, sky, white } = tones;

/**
 * Order inside a list matters, since later parts cover earlier ones: the nightcap's cuff hides the
 * cap's lower edge, and the saucepan's handle starts behind the pan. Stripes in `inside` may
 * overshoot because they are clipped: the paper hat's stripe runs from x -102.4 to 104.8, while
 * the hat spans only -95.2 to 97.6. `saucepan` can refer to `hats` because the lookup happens when
 * it is called, after the object exists.
 */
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

  // The back's spikes at x -36 and 36 show through the front's dips at x -34 and 34, and `flat`
  // keeps them in shade without a lit face. The band line runs slightly past both sides, so it
  // must stay in `inside` to be cut off. `gem` colours only the middle stone. The tips come last
  // to cover the points of the spikes; they share a name, which `idFor` makes unique when drawn.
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
  // Gives a point `reach` away from the centre, in steps of one petal. Halves are allowed and fall
  // in the notches between petals.
  const at = (i: number, reach: number) => {
    // SVG's y grows downwards, so -90 puts petal 0 at the top and rising `i` goes clockwise: 0
    // gives -90 degrees, 0.5 gives -54, 1 gives -18.
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    // With the centre at -64, -58, `at(0, 28.5)` gives "-64.0 -86.5".
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  };
  // A quadratic curve doesn't reach its control point, so 1.9 is not the petal's length. With `r`
  // 15 the notches lie 12 from the centre, the control points 28.5, and the petals peak at about
  // 19. The 72 degrees and the five indices belong together: another number of petals needs both
  // changed.
  const arcs = [0, 1, 2, 3, 4].map((i) => `Q${at(i, r * 1.9)} ${at(i + 0.5, r * 0.8)}`);
  // Starts in the notch before petal 0, at -126 degrees. The last curve ends at 4.5 steps, 234
  // degrees, which is the same point, so the ring closes without a visible straight edge. Having a
  // single M also keeps `isGrownTogether` from matching the blossom.
  return `M${at(-0.5, r * 0.8)}${arcs.join("")}Z`;
}
