/*
 * Builds two pieces of SVG as strings: a baby afloat in a tub, and a landing with its ladder, door
 * and lamp. Both functions collect parts first and then join figures in paint order, so a later
 * figure covers an earlier one. They share no state, and their positions are fixed picture
 * coordinates.
 */
import { trooper } from "../../blocks/baby";
import { dot, fill, spot, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { limb, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

/** What swims around the main island, and what is built at its cliff. */

/** A baby sailing in a washtub. */
export function sailor(): string {
  const [x, y] = [150, 134];
  const baby = trooper({
    x: 0,
    skin: "skinB",
    suit: "white",
    mood: "grin",
    noLegs: true,
    hat: hats.paper("blue"),
    farHand: [-66, 280],
    nearHand: [60, 300],
  });
  const tub = [
    part("mast", limb(42, -10, 42, -104, 3.5), "wood", { shift: [-1, 0] }),
    part("sail", "M46 -102Q86 -66 92 -26L46 -22Z", "white", {
      inside: fill("M40 -62H100V-44H40Z", tones.red.base),
    }),
  ];
  const hull = part("hull", "M-58 -20H58L46 14Q0 26 -46 14Z", "wood", {
    shift: [-8, -4],
    inside: stroke("M-60 -6Q0 6 60 -6", tones.gold.base, 6),
  });
  // The hull comes last because it has to hide the lower end of the baby, which has no legs. Mast
  // and sail stay behind the baby for the same reason of depth.
  return (
    spot(x, y + 16, 84, 19, "#a9ecfb") +
    spot(x + 2, y + 14, 64, 14, "#4fb4da") +
    figure(place(tub, { x, y }), looks.plant) +
    figure(place(baby, { x: x - 12, y: y - 98, scale: 0.28 }), looks.plant) +
    figure(place([hull], { x, y }), looks.plant)
  );
}

/** A landing with a moored boat, and a mouse's front door in the cliff. */
export function harbour(): string {
  const [left, top, width] = [622, 1964, 140];
  const posts = [left + 14, left + width - 10].map((x) =>
    part("post", limb(x, top + 30, x, top + 44, 6), "wood", { shift: [-2, 0] }),
  );
  // Five plank joints, 24 apart from x 646 to 742. They run 30 down while the deck is only 27
  // deep, so they reach its lower edge.
  const seams = Array.from({ length: 5 }, (_, i) => `M${left + 24 + i * 24} ${top}l-4 30`).join("");
  const deck = [
    ...posts,
    part("front", roundRect(left - 6, top + 20, width + 4, 18, 4), "wood", { flat: "shade" }),
    part(
      "deck",
      `M${left + 4} ${top}H${left + width}L${left + width - 4} ${top + 27}H${left - 5}Z`,
      "biscuit",
      {
        flat: "base",
        inside: stroke(seams, tones.biscuit.line, 3),
      },
    ),
  ];
  // The rails end at y 1974, ten below the deck's upper edge at 1964, so the ladder must be
  // painted after the deck. Its numbers are not derived from left and top: moving the deck means
  // moving these too.
  const ladder = [
    part("rail", limb(668, 1900, 668, 1974, 4), "wood", { shift: [-1, 0] }),
    part("rail", limb(700, 1900, 700, 1974, 4), "wood", { shift: [-1, 0] }),
    ...[1914, 1932, 1950].map((y) =>
      part("rung", limb(670, y, 698, y, 3), "biscuit", { flat: "base" }),
    ),
  ];
  // Drawn round its own origin and then placed; the foot of the frame lands at 1946 + 24 = 1970.
  const door = place(
    [
      part("frame", "M-21 24V0A21 21 0 0 1 21 0V24Z", "cream", { shift: [-3, -2] }),
      part("door", "M-14 24V1A14 14 0 0 1 14 1V24Z", "red", {
        shift: [-4, -2],
        over: dot(8, 10, 2.6, tones.gold.base),
      }),
    ],
    { x: 372, y: 1946 },
  );
  const lamp = place([part("lamp", roundRect(-7, -9, 14, 18, 5), "gold", { shift: [2, 2] })], {
    x: 410,
    y: 1944,
  });
  return [
    figure(deck, looks.plant),
    figure(ladder, looks.plant),
    figure([...door, ...lamp], looks.plant),
  ].join("");
}
