/*
 * Draws a trooper with a spoon in the far hand and a pot lid before the near one. The spoon is
 * made around its grip at 0, 0 and moved by place, while lid takes its final centre and works its
 * coordinates out from there.
 */
import { trooper } from "../../blocks/baby";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { blue, sky, steel, wood } = tones;

/** Held at 0, 0. */
const spoon: Part[] = [
  part("spoon-handle", limb(0, 26, 0, -34, 5.5), "wood", { shift: [-3, -1] }),
  part("spoon-bowl", oval(0, -50, 16, 21), "wood", {
    shift: [-4, -4],
    inside: spot(-1, -52, 8.5, 12, wood.shade, 0.6),
  }),
];

/**
 * Ring, shine and knob are offsets from x, y, so the lid moves as one piece. The ring sits 3 up
 * and to the left of the middle.
 */
const lid = (x: number, y: number): Part[] => [
  part("lid", oval(x, y, 41, 43), "steel", {
    shift: [-8, -8],
    inside:
      `<ellipse cx="${x - 3}" cy="${y - 3}" rx="27" ry="29" fill="none" stroke="${steel.shade}" stroke-width="4"/>` +
      shine(`M${x - 28} ${y - 16}q7 -18 22 -21`, 7, 1),
  }),
  part("knob", oval(x - 1, y - 2, 11), "red", {
    shift: [-3, -3],
    over: dot(x - 5, y - 6, 3.2, "#ffffff"),
  }),
];

/** The Toddler: pyjamas, paper hat, wooden spoon, pot lid; one foot already off to war. */
export function soldier(): string {
  const x = 105;
  // The top of the belly patch runs from x - 30 to x + 22, so the buttons follow its middle, x -
  // 4. The far foot is lifted by standing at 340 instead of 349. The near hand at 153, 302 ends up
  // behind the lid centred at 157, 300.
  return figure(
    trooper({
      x,
      tilt: 3,
      lean: -4,
      skin: "skinA",
      iris: "blue",
      suit: "blue",
      mood: "open",
      onFace: hair.lock(),
      hat: hats.paper(),
      onSuit: fill(
        `M${x - 30} 258C${x - 38} 300 ${x - 32} 330 ${x - 4} 332C${x + 24} 330 ${x + 30} 300 ${x + 22} 258Z`,
        sky.light,
        0.6,
      ),
      overSuit: stroke(`M${x - 4} 266V326`, blue.line, 4, { dashes: "0.1 13" }),
      farFoot: [x - 32, 340, { turn: 18 }],
      nearFoot: [x + 26, 349],
      farHand: [x - 72, 282, { shape: "fist", turn: -8, bow: 6 }],
      farHeld: place(spoon, { x: x - 73, y: 282, turn: -6, scale: 0.9 }),
      nearHand: [x + 48, 302],
      front: lid(x + 52, 300),
    }),
    looks.baby,
  );
}
