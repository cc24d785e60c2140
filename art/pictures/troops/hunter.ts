/*
 * Draws the small bug catcher and supplies the hood and net that eliteHunter reuses. leafHood
 * works in head units and leaves the placing to its caller, whereas net takes the position of its
 * ring directly. The jar is a constant in picture coordinates, nudged into the near hand.
 */
import { trooper } from "../../blocks/baby";
import { dot, fill, outlined, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { moved } from "../../blocks/path";
import { EYE, tones } from "../../blocks/tones";

const { gold, green, grass, sky, white } = tones;

/** A green hood with two leaves for ears, in head units. */
export const leafHood = (): Part[] => {
  // One leaf, its foot near 0, 0, serves for both ears, so turn swings it about the foot.
  const leaf = part("leaf", "M0 4C-32 -10 -34 -46 0 -72C34 -46 32 -10 0 4Z", "grass", {
    over: stroke("M0 -50V-14", grass.line, 5),
  });
  // The hood comes last to cover the feet of the leaves.
  return [
    ...place([leaf], { x: -66, y: -82, turn: -42 }),
    ...place([leaf], { x: 66, y: -82, turn: 42 }),
    ...hats.hood("green"),
  ];
};

/** The bag of a butterfly net blown to the right; its ring stands on (x, y). */
export function net(x: number, y: number, length: number): Part[] {
  // length stretches the bag sideways while its mouth stays 60 high: net(49.5, 78, 112) has its
  // tip at 161.5, 56.
  const bag = `M${x} ${y - 60}C${x + length * 0.5} ${y - 62} ${x + length * 0.9} ${y - 44} ${x + length} ${y - 22}C${x + length * 0.8} ${y - 10} ${x + length * 0.5} ${y - 2} ${x} ${y}Z`;
  // Cross threads sit at fixed fractions of length, so a longer net has wider meshes. The two long
  // threads close in on the tip at y - 22, ending at y - 24 and y - 22.
  const mesh =
    [0.2, 0.42, 0.64, 0.84].map((k) => `M${x + length * k} ${y - 70}q10 34 0 70`).join("") +
    `M${x} ${y - 42}q${length / 2} -4 ${length} 18M${x} ${y - 20}q${length / 2} 4 ${length} -2`;
  // An SVG arc that ends exactly where it starts is not drawn, hence the 0.1 between the ends. The
  // inner oval runs the opposite way round, which leaves a hole under the nonzero fill rule.
  return [
    part("net-bag", bag, "white", { inside: stroke(mesh, white.shade, 4.5) }),
    part(
      "net-ring",
      `M${x} ${y - 64}a12 34 0 1 0 0.1 0ZM${x} ${y - 52}a5 22 0 1 1 -0.1 0Z`,
      "gold",
      { shift: [-2, -2] },
    ),
  ];
}

/**
 * The oval is made at 0, 0 so that it turns about its own middle. Wings at 153 and 175 sit 11
 * either side of the body at 164, which is drawn after them.
 */
const wing = (x: number, turn: number) =>
  outlined(moved(oval(0, 0, 11, 7), { x, y: 300, turn }), sky.light, sky.line, 3);

/** A jam jar with a firefly. */
const jar: Part[] = [
  part("jar", roundRect(134, 278, 60, 66, 17), "sky", {
    inside: spot(164, 313, 27, 28, gold.light),
    over:
      wing(153, 25) +
      wing(175, -25) +
      outlined(oval(164, 317, 13, 16), gold.base, gold.line) +
      stroke("M153 322h22", gold.line, 4) +
      dot(158, 312, 3, EYE) +
      dot(168, 312, 3, EYE) +
      stroke("M143 296v16", "#ffffff", 5),
  }),
  part("jar-lid", roundRect(138, 266, 52, 16, 6), "red", { shift: [-4, -3] }),
];

/** The Bug Catcher on tiptoe. */
export function hunter(): string {
  const x = 107.5;
  // The jar is drawn to fit x = 107, hence its shift of x - 107, here 0.5. The fist at 37.5, 302
  // has to stay on the pole, which passes x = 36.7 at that height.
  return figure(
    trooper({
      x,
      tilt: -3,
      lean: 5,
      skin: "skinC",
      iris: "green",
      suit: "green",
      booties: "wood",
      mood: "open",
      noEar: true,
      hat: place(leafHood(), { scale: 0.97, x: 3 }),
      onSuit: fill(
        `M${x - 30} 256C${x - 40} 300 ${x - 34} 332 ${x - 4} 334C${x + 26} 332 ${x + 32} 300 ${x + 22} 256Z`,
        green.light,
        0.6,
      ),
      farFoot: [x - 28, 349],
      nearFoot: [x + 34, 338, { turn: -24 }],
      farHand: [x - 70, 302, { shape: "fist", turn: -4, bow: 6 }],
      // the pole runs behind the head
      behind: [
        part("net-pole", limb(x - 74, 358, x - 58, 76, 5.5), "wood", { shift: [-2, 0] }),
        ...net(x - 58, 78, 112),
      ],
      nearHand: [x + 58, 262, { shape: "fist", bow: 6 }],
      nearHeld: place(jar, { x: x - 107, y: 4 }),
    }),
    looks.baby,
  );
}
