/*
 * Draws a baby disguised as a bush who peers through a telescope. The helpers make the leafy
 * outline, single leaves and twigs; `scout` passes them to `hero` as body, suit trimmings and hat,
 * along with its own legs and arm. The finished baby is then scaled and set on its ground line.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { hand } from "../../blocks/limbs";
import { limb, oval } from "../../blocks/outlines";
import { moved, round } from "../../blocks/path";
import { tones } from "../../blocks/tones";

const { grass, green, red } = tones;

/** A round crown of leaves, its edge in lobes. */
function bush(x: number, y: number, rx: number, ry: number, lobes: number): string {
  // Starts at the top (-90 degrees) and goes clockwise. With 11 lobes, `at(11)` is a full turn on
  // and gives the point of `at(0)` again, so the last arc closes the outline.
  const at = (i: number) => {
    const angle = ((i * 360) / lobes - 90) * (Math.PI / 180);
    return `${round(x + rx * Math.cos(angle))} ${round(y + ry * Math.sin(angle))}`;
  };
  // Neighbouring points lie about 3.14 * (rx + ry) / lobes apart, so an arc needs a radius of at
  // least half that, a factor of 1.57. With 1.75 it just spans the gap and bulges well: 68, 62 and
  // 11 lobes give 20.68.
  const r = round(((rx + ry) / lobes) * 1.75);
  const arcs = Array.from({ length: lobes }, (_, i) => `A${r} ${r} 0 0 1 ${at(i + 1)}`);
  return `M${at(0)}${arcs.join("")}Z`;
}

const leaf = (length: number): Part =>
  part(
    "leaf",
    `M0 4C${-length * 0.42} ${-length * 0.2} ${-length * 0.4} ${-length * 0.7} 0 ${-length}C${length * 0.4} ${-length * 0.7} ${length * 0.42} ${-length * 0.2} 0 4Z`,
    "grass",
    { shift: [-4, -4], over: stroke(`M0 -8V${-length * 0.65}`, grass.line, 4) },
  );

/** A twig with three leaves, in head units. */
const sprig = (x: number, turn: number): Part[] =>
  place(
    [
      part("twig", limb(0, 10, 0, -52, 6, 5), "wood", { shift: [-1, 0] }),
      ...place([leaf(46)], { y: -10, turn: -58 }),
      ...place([leaf(46)], { y: -20, turn: 58 }),
      ...place([leaf(60)], { y: -40 }),
    ],
    { x, y: -104, turn },
  );

/** A baby on tiptoe who takes himself for a bush. */
export function scout(): string {
  // Each oval is made at 0, 0 before it is moved, so that its turn spins it about its own middle.
  const leaves = [
    [-34, 226, -30],
    [10, 236, 24],
    [-50, 262, 20],
    [-8, 274, -24],
    [42, 264, 30],
    [-30, 300, 10],
    [22, 302, -16],
  ].map(([x, y, turn]) => fill(moved(oval(0, 0, 12, 6), { x, y, turn }), green.light));
  // `lift` shortens the leg and raises the bootie by the same amount, so they stay joined: with 16
  // the leg ends at y 332 and the sole at 360 instead of 376.
  const toes = (x: number, lift: number) => [
    part("leg", limb(x, 300, x, 348 - lift, 15, 13), "skinC"),
    part(
      "bootie",
      `M${x - 24} ${376 - lift}C${x - 28} ${360 - lift} ${x - 14} ${340 - lift} ${x} ${336 - lift}C${x + 14} ${336 - lift} ${x + 18} ${350 - lift} ${x + 12} ${362 - lift}C${x + 8} ${370 - lift} ${x} ${376 - lift} ${x - 6} ${376 - lift}Z`,
      "wood",
    ),
  ];
  // The hero's own legs are switched off because the uneven pair is passed in `behind`. In `front`
  // the fist follows the tube and the sleeve, so that it closes over both.
  const baby = hero({
    x: 0,
    tilt: -4,
    skin: "skinC",
    iris: "green",
    suit: "green",
    mood: "oh",
    brow: -5,
    noEar: true,
    noLegs: true,
    behind: [...toes(-18, 0), ...toes(28, 16)],
    body: bush(0, 258, 68, 62, 11),
    onSuit: leaves.join(""),
    overSuit:
      dot(36, 234, 7.5, red.base) + dot(-22, 250, 7.5, red.base) + dot(20, 280, 7.5, red.base),
    hat: [...sprig(-34, -16), ...sprig(34, 14), ...hats.hood("green")],
    front: [
      part("tube", limb(-30, 126, -52, 134, 15, 23), "gold"),
      part("lens", oval(-54, 135, 18, 19), "sky", {
        flat: "light",
        inlaid: true,
        over: shine("M-64 132q1 -8 8 -10", 5, 1),
      }),
      part("sleeve", limb(-30, 214, -46, 178, 15, 12), "green"),
      ...hand(-1, [-48, 164, { shape: "fist", turn: 70 }], "skinC"),
    ],
  });
  // The sole of the standing foot is at y 376, so this shift puts it at 310 after scaling. A new
  // scale has to be changed in both places.
  return figure(place(baby, { x: 73, y: 320 - 10 - 376 * 0.74, scale: 0.74 }), looks.node);
}
