/*
 * Draws a baby dressed as a robot out of cardboard boxes, with ringed hoses for arms. The head box
 * is one path with a window cut in it for the face, and the chest is a second box with a panel and
 * buttons. `hose` works out each arm from three points, and `robot` puts the arms behind the body
 * and the hands in front, so the boxes hide where the arms begin.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, outlined, stroke } from "../../blocks/details";
import { figure, looks, type Part, part } from "../../blocks/figure";
import { hand } from "../../blocks/limbs";
import { heart } from "../../blocks/marks";
import { bent, oval, roundRect } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";

const { biscuit, gold, red, sky, steel } = tones;

/** The window for the face runs the other way round, so that it stays a hole. */
const WINDOW =
  "M-64 -46C-80 -46 -84 -40 -84 -26V54C-84 70 -78 76 -62 76H62C78 76 84 70 84 54V-26C84 -40 80 -46 64 -46Z";

/**
 * The head box comes last because it covers the roots of everything fixed to it: the spring starts
 * at -100 and the flaps at about -98, both below the box's top at -104, and the knobs reach in
 * past its sides at 104. Box and window are joined in one path string; as two parts the window
 * would be filled in.
 */
const box: Part[] = [
  part(
    "spring",
    "M-8 -100L8 -104L-8 -110L8 -116L-6 -122L4 -128L10 -124L4 -120L14 -114L2 -108L14 -102Z",
    "steel",
    { shift: [0, 0] },
  ),
  part("bulb", oval(2, -134, 15), "red", { shift: [-4, -4], over: dot(-3, -139, 4, "#ffffff") }),
  part("knob", roundRect(-114, -4, 24, 42, 9), "steel", { shift: [-3, -3] }),
  part("knob", roundRect(92, -4, 24, 42, 9), "steel", { shift: [-3, -3] }),
  part("flap", "M-100 -98L-112 -126L-30 -118L-22 -102Z", "biscuit", { shift: [-4, -4] }),
  part("flap", "M102 -98L114 -120L44 -122L34 -102Z", "biscuit", { flat: "shade" }),
  part("head-box", `${roundRect(-104, -104, 208, 198, 12)}${WINDOW}`, "biscuit", {
    shift: [-9, -8],
    inside: fill("M-22 -110H22V-78H-22Z", biscuit.light),
    over:
      [-82, 82].map((x) => dot(x, -74, 6, biscuit.line)).join("") +
      stroke("M-56 -74h18M40 -74h18", biscuit.shade, 6),
  }),
];

/** A silver hose for an arm. */
const hose = (from: Point, elbow: Point, to: Point): Part => {
  // The same three points feed the outline and the rings, so the rings follow the bend.
  const { outline } = bent(from, elbow, to, [12, 12]);
  // Five crosswise lines are set along the curve, clear of both ends. For the first arm below, t =
  // 0.5 gives the point 23.5, 253.5 and the ring `M11 267L36 240`.
  const rings = [0.15, 0.32, 0.5, 0.68, 0.85].map((t) => {
    // A point on the quadratic curve with `elbow` as its control point, one axis at a time; the
    // hose bends towards the elbow without passing through it.
    const at = (i: 0 | 1) => (1 - t) ** 2 * from[i] + 2 * t * (1 - t) * elbow[i] + t * t * to[i];
    // Half the curve's derivative. The factor of 2 is left out because only the direction is used.
    const along = (i: 0 | 1) => (1 - t) * (elbow[i] - from[i]) + t * (to[i] - elbow[i]);
    // This must not be zero, as it would be if all three points were the same, since the next step
    // divides by it.
    const length = Math.hypot(along(0), along(1));
    // The direction turned a quarter and stretched to 18. That is more than the 12 given to
    // `bent`, so each ring runs past the hose's edges and, being drawn inside, ends right at them.
    const [nx, ny] = [(-along(1) / length) * 18, (along(0) / length) * 18];
    return `M${Math.round(at(0) - nx)} ${Math.round(at(1) - ny)}L${Math.round(at(0) + nx)} ${Math.round(at(1) + ny)}`;
  });
  return part("hose", outline, "steel", {
    inside: stroke(rings.join(""), steel.line, 4, { opacity: 0.55 }),
  });
};

/** Beep-Boop Bolt, who dances as robots do. */
export function robot(): string {
  const x = 99.5;
  // The panel spans x - 36 to x + 12, which puts its middle at x - 12, and the heart is centred
  // there.
  const chest: Part[] = [
    part("body-box", roundRect(x - 48, 184, 96, 116, 10), "biscuit", {
      inside: fill(`M${x - 12} 180h24v22h-24Z`, biscuit.light),
      over:
        outlined(roundRect(x - 36, 212, 48, 42, 6), sky.light, biscuit.line) +
        fill(heart(x - 12, 232, 13), red.base) +
        outlined(oval(x + 30, 221, 7), red.base, biscuit.line) +
        outlined(oval(x + 30, 244, 7), gold.base, biscuit.line) +
        stroke(`M${x - 34} 274h52M${x - 34} 287h30`, biscuit.shade, 6),
    }),
  ];
  // No hand slots are filled here: the hands are made directly and put in `front`, over the hoses.
  // A hose ends close to its hand, such as x - 72, 222 for the hand at x - 68, 206, so the two
  // have to be moved together.
  return figure(
    hero({
      wrapped: true,
      x,
      tilt: -4,
      lean: 5,
      skin: "skinA",
      iris: "teal",
      suit: "steel",
      booties: "red",
      mood: "oh",
      brow: -5,
      noEar: true,
      hat: box,
      behind: [
        hose([x - 40, 252], [x - 96, 270], [x - 72, 222]),
        hose([x + 36, 212], [x + 90, 206], [x + 68, 264]),
      ],
      clothes: chest,
      farFoot: [x - 34, 349],
      nearFoot: [x + 42, 336, { turn: 20, bow: -4 }],
      front: [
        ...hand(-1, [x - 68, 206, { shape: "up", turn: 6 }], "skinA"),
        ...hand(1, [x + 64, 274, { turn: 16 }], "skinA"),
      ],
    }),
    looks.baby,
  );
}
