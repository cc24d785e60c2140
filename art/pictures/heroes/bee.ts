import { hero } from "../../blocks/baby";
import { fill, outlined, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { gold, night } = tones;

const feeler: Part[] = [
  part("feeler", limb(-26, -96, -52, -134, 5), "night"),
  part("knob", oval(-54, -136, 13), "gold", { shift: [-3, -3] }),
];

const wing: Part[] = [
  part("wing", "M30 204C66 154 108 160 106 194C102 228 60 240 30 226Z", "sky", {
    over: stroke("M56 196Q80 170 96 186", "#ffffff", 8),
  }),
];

const flower: Part[] = [
  part("stalk", limb(180, 278, 192, 232, 4), "green", { shift: [-1, 0] }),
  ...[0, 1, 2, 3, 4].map((i) => {
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    return part("petal", oval(194 + 13 * Math.cos(angle), 222 + 13 * Math.sin(angle), 10), "pink", {
      shift: [-3, -3],
    });
  }),
  part("heart", oval(194, 222, 8), "gold", { shift: [-2, -2] }),
];

const pot: Part[] = [
  part("pot", "M22 258C8 290 18 324 50 326C82 324 92 290 78 258Z", "orange", {
    shift: [-8, -3],
    inside: fill(
      "M0 240H100V270Q92 274 88 286Q82 296 76 282Q70 270 62 276Q56 300 48 300Q40 298 40 282Q34 268 26 276Q16 280 0 270Z",
      gold.light,
    ),
  }),
  part("pot-rim", roundRect(16, 246, 68, 16, 8), "wood", { shift: [-4, -3] }),
];

/** Buzzy Bea, honey on her nose. */
export function bee(): string {
  const x = 120;
  return figure(
    hero({
      x,
      skin: "skinC",
      suit: "gold",
      legs: "night",
      booties: "gold",
      mood: "tongue",
      lashes: true,
      noEar: true,
      onFace: outlined(
        "M-34 30q8 -12 18 -2q4 10 -4 16q-2 8 -6 0q-10 -2 -8 -14Z",
        gold.base,
        gold.line,
      ),
      behind: pair(wing, x),
      onSuit: fill(
        "M50 222Q120 246 190 222V248Q120 272 50 248ZM50 276Q120 300 190 276V302Q120 326 50 302Z",
        night.shade,
      ),
      hat: [...pair(feeler), ...hats.hood("gold", fill("M-18 -130H18V-40H-18Z", night.shade))],
      farHand: [50, 250],
      nearHand: [182, 254],
      nearHeld: flower,
      front: [...pot, part("hand", oval(50, 252, 14), "skinC", { shift: [-4, -4] })],
    }),
    looks.baby,
  );
}
