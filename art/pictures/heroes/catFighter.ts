import { hero } from "../../blocks/baby";
import { fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { type ToneName, tones } from "../../blocks/tones";

const FUR: ToneName = "steel";
const { pink, steel, white } = tones;

const ear = part("ear", "M-92 -60C-98 -104 -96 -134 -86 -146C-62 -138 -36 -120 -24 -104Z", FUR, {
  over: fill("M-82 -84C-86 -106 -84 -120 -80 -126C-66 -120 -54 -112 -46 -104Z", pink.base),
});

const whiskers = stroke("M-92 42l-20 -4M-92 54l-20 4M68 42l22 -4M68 54l22 4", steel.line, 5);

/** A round woolly outline of so many tufts. */
function woolly(x: number, y: number, r: number, tufts: number): string {
  const at = (i: number, reach: number) => {
    const angle = (i / tufts) * 2 * Math.PI;
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  };
  const arcs = Array.from({ length: tufts }, (_, i) => `Q${at(i + 0.5, r * 1.2)} ${at(i + 1, r)}`);
  return `M${at(0, r)}${arcs.join("")}Z`;
}

const PAW =
  "M-40 16C-50 -4 -48 -22 -38 -28C-36 -48 -16 -52 -8 -42C0 -56 22 -54 24 -40C38 -46 50 -30 44 -12C50 4 46 20 38 30C20 44 -26 42 -40 16Z";

/** A boxing mitten like a cat's paw, with a woolly cuff. */
const mitten = (x: number, y: number, turn: number): Part[] =>
  place(
    [
      part("cuff", woolly(0, 40, 24, 9), "white", { shift: [-4, -5] }),
      part("mitten", PAW, "red", {
        shift: [-9, -9],
        over:
          spot(-1, 10, 17, 13, pink.light) +
          [
            [-22, -12],
            [-1, -22],
            [20, -12],
          ]
            .map(([dx, dy]) => spot(dx, dy, 7.5, 9, pink.light))
            .join(""),
      }),
    ],
    { x, y, turn },
  );

/** Mittens the Kitty Boxer. */
export function catFighter(): string {
  const x = 129.5;
  return figure(
    hero({
      x,
      tilt: -4,
      skin: "skinB",
      suit: FUR,
      booties: "white",
      mood: "grin",
      brow: 5,
      noEar: true,
      onFace: whiskers + fill("M-32 32h16l-8 9Z", pink.shade),
      hat: [
        ...pair([ear]),
        ...hats.hood(FUR, stroke("M-24 -120v34M0 -124v42M24 -120v34", steel.shade, 11)),
      ],
      behind: [
        part(
          "tail",
          "M150 300C206 312 222 290 212 262C204 238 214 214 230 222C256 244 250 336 150 332Z",
          FUR,
          { inside: fill("M180 190h80v52h-80Z", white.base) },
        ),
      ],
      onSuit: spot(x, 268, 32, 44, white.base),
      farHand: [66, 268],
      nearHand: [184, 274],
      front: [...mitten(62, 228, -8), ...mitten(188, 236, 8)],
    }),
    looks.baby,
  );
}
