import { trooper } from "../../blocks/baby";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, part } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { blue, sky, steel, wood } = tones;

/** The Toddler: pyjamas, paper hat, wooden spoon, pot lid. */
export function soldier(): string {
  const lid = [
    part("lid", oval(158, 304, 40, 42), "steel", {
      shift: [-8, -8],
      inside:
        `<ellipse cx="155" cy="301" rx="27" ry="29" fill="none" stroke="${steel.shade}" stroke-width="4"/>` +
        shine("M130 288q7 -18 22 -21", 7, 1),
    }),
    part("knob", oval(157, 302, 11), "red", {
      shift: [-3, -3],
      over: dot(153, 298, 3.2, "#ffffff"),
    }),
  ];
  const bowl = part("spoon-bowl", oval(25, 248, 15, 19.5), "wood", {
    shift: [-4, -4],
    inside: spot(24, 246, 8, 11.5, wood.shade, 0.6),
  });
  return figure(
    trooper({
      x: 104,
      skin: "skinA",
      suit: "blue",
      mood: "open",
      onFace: hair.lock(),
      hat: hats.paper(),
      onSuit: fill("M74 258C66 300 72 330 100 332C128 330 134 300 126 258Z", sky.light, 0.6),
      overSuit: stroke("M100 266V326", blue.line, 4, { dashes: "0.1 13" }),
      farHand: [34, 302],
      nearHand: [159, 302],
      behind: [part("spoon-handle", limb(39, 332, 26, 262, 5, 5.5), "wood", { shift: [-3, -1] })],
      farHeld: [bowl],
      front: lid,
    }),
    looks.baby,
  );
}
