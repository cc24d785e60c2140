/*
 * Draws a baby cook with a tall hat, a tasting spoon and a pan of flying peas, and returns the
 * drawing as a string. Hat, spoon and pan are lists of parts made once on loading, each around its
 * own origin. chef() places the spoon and pan at the fists, shifts and shrinks the hat a little
 * within head units, and lays buttons, apron and scarf out from x. Within each list the order
 * counts, because later parts lie over earlier ones.
 */
import { hero } from "../../blocks/baby";
import { dot, outlined, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

/**
 * Needed before the lists below, which take white.shade, red.base, wood.shade and green.base from
 * here while the module loads.
 */
const { green, red, white, wood } = tones;

/** Taller than he is, and it knows. */
const hat: Part[] = [
  part(
    "hat",
    "M-72 -56C-78 -76 -84 -82 -94 -88C-128 -98 -122 -142 -86 -140C-76 -154 -42 -154 -26 -144C-10 -156 24 -154 38 -143C58 -154 92 -150 98 -134C128 -130 126 -98 98 -88C88 -82 80 -74 76 -56Z",
    "white",
    {
      shift: [-12, -8],
      inside: stroke(
        "M-46 -60Q-50 -90 -62 -108M-14 -64Q-14 -96 -20 -112M20 -64Q20 -96 26 -112M50 -60Q52 -90 64 -106",
        white.shade,
        7,
      ),
    },
  ),
  part(
    "band",
    "M-92 -34C-96 -52 -92 -66 -84 -72C-34 -90 34 -90 84 -72C92 -64 96 -52 92 -34C40 -56 -40 -56 -92 -34Z",
    "white",
    { shift: [-5, -6], inside: stroke("M-100 -46C-40 -70 40 -70 100 -46", red.base, 7) },
  ),
];

/** Held at 0, 0; what is left of the tasting lies in it. */
const spoon: Part[] = [
  part("spoon", limb(0, 26, 0, -48, 6), "wood", { shift: [-2, 0] }),
  part("bowl", oval(0, -68, 17, 23), "wood", {
    shift: [-4, -4],
    over: spot(-1, -72, 11, 14, wood.shade) + spot(-1, -68, 9, 9, green.base),
  }),
];

/**
 * Gives back one part, not a list, so pan names single peas directly and spreads just the mapped
 * row of three. It must stay above pan, which calls it during loading. The highlight moves up and
 * left by 0.35 of the radius but keeps its own size of 2.6: for pea(26, -46, 9) it lands at about
 * (22.85, -49.15). In pan, the row at y -19 comes after the pan and before the rim, so the rim at
 * y -15 crosses the peas and they seem to lie inside.
 */
const pea = (x: number, y: number, r = 10) =>
  part("pea", oval(x, y, r), "green", {
    shift: [-3, -3],
    over: dot(x - r * 0.35, y - r * 0.35, 2.6, "#ffffff"),
  });

/** A pan held at 0, 0 by its handle, its peas in the air. */
const pan: Part[] = [
  pea(26, -46, 9),
  pea(56, -66, 9),
  part("handle", limb(-4, 0, 14, -6, 7), "wood", { shift: [-2, -3] }),
  part("pan", "M6 -18H72C74 6 62 18 40 18C18 18 4 6 6 -18Z", "steel", {
    shift: [-7, -5],
    over: shine("M16 -2q4 8 11 10", 5),
  }),
  ...[22, 40, 58].map((x) => pea(x, -19, 10)),
  part("pan-rim", limb(6, -15, 72, -15, 6.5), "steel", { shift: [-2, -3] }),
];

/** Chef Dumpling, who counts the peas while they fly. */
export function chef(): string {
  // The middle line, far enough left that the pan has room: it starts at x + 14, which is 111, and
  // its edge at 72 times 0.9 adds about 65, ending near 176.
  const x = 97;
  // The spoon is placed within one unit of the far fist and the pan exactly on the near fist at (x
  // + 14, 262), so each hand and its tool must be moved together. The body outline is written
  // around 0 without x, unlike the apron over it. The buttons come from three heights with two
  // dots each, at x - 20 and x + 10; flatMap turns the pairs into one flat list of six strings
  // before they are joined.
  return figure(
    hero({
      x,
      tilt: 6,
      lean: -4,
      skin: "skinB",
      iris: "blue",
      suit: "white",
      legs: "night",
      booties: "red",
      mood: "tongue",
      eyes: "wink",
      hat: place(hat, { x: -3, y: -4, scale: 0.92 }),
      body: "M-22 176C-44 183 -54 212 -61 246C-67 280 -56 302 -38 306C-14 312 14 312 38 306C56 302 67 280 61 246C54 212 44 183 22 176Z",
      overSuit:
        [224, 248, 272]
          .flatMap((y) => [dot(x - 20, y, 5.5, red.base), dot(x + 10, y, 5.5, red.base)])
          .join("") + stroke(`M${x - 6} 214Q${x - 12} 260 ${x - 6} 306`, white.shade, 4),
      clothes: [
        part(
          "apron",
          `M${x - 70} 276Q${x} 296 ${x + 70} 276Q${x + 64} 322 ${x + 36} 326Q${x} 334 ${x - 36} 326Q${x - 64} 322 ${x - 70} 276Z`,
          "red",
          {
            shift: [-5, -5],
            over: outlined(`M${x - 24} 298h34v14q-17 9 -34 0Z`, red.light, red.line, 3.5),
          },
        ),
      ],
      collar: [
        part(
          "scarf",
          `M${x - 40} 182Q${x} 206 ${x + 40} 182L${x + 42} 196Q${x} 222 ${x - 42} 196Z`,
          "red",
          {
            shift: [-2, -4],
          },
        ),
        part(
          "scarf-end",
          `M${x - 10} 204L${x - 30} 232L${x - 8} 228L${x + 10} 236L${x + 4} 206Z`,
          "red",
          {
            shift: [-2, -4],
          },
        ),
      ],
      farFoot: [x - 38, 349],
      nearFoot: [x + 40, 345, { turn: 14 }],
      farHand: [x - 66, 264, { shape: "fist", turn: -4, bow: 10 }],
      farHeld: place(spoon, { x: x - 67, y: 264, turn: 2, scale: 0.86 }),
      nearHand: [x + 14, 262, { shape: "fist", turn: 80, bow: 18 }],
      nearHeld: place(pan, { x: x + 14, y: 262, turn: -4, scale: 0.9 }),
    }),
    looks.baby,
  );
}
