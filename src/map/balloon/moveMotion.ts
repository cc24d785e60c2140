import { posed, type Motion, type Piece } from "@/marches/figures/piece";
import { MOVE_MS } from "../things/moves";
import { CYAN, GOLD, VIOLET } from "./magicDrawings";

// A Playhouse that has floated away: both ends of its move as functions of time. Places count from the
// middle of its tile.

const part = (ms: number, from: number, length: number) =>
  Math.min(1, Math.max(0, (ms - from) / length));

/** Draws back before it sets off. */
const backIn = (t: number) => t * t * (3 * t - 2);
const backOut = (t: number) => 1 - backIn(1 - t);

/** A column of light that flares up and narrows. */
function flash(ms: number, delay: number, y: number, height: number): Piece[] {
  const light = part(ms, delay, 220) - part(ms, delay + 220, 520);
  if (light <= 0) return [];
  const wide = (0.4 + 0.6 * light) * (80 / (2 * height));
  // the front of its foot
  const front = 0.14 * height;
  return [
    posed({ picture: "flash", height: height + front }, { y: y + front, wide, opacity: light }),
  ];
}

const BITS = Array.from({ length: 10 }, (_, i) => i);
const REACH = 70;

/** Stars that fly out over the ground and rise a little. */
function burst(ms: number, delay: number, y: number, color: string): Piece[] {
  const left = 1 - part(ms, delay, 750);
  const t = 1 - left ** 3;
  if (t === 0 || t === 1) return [];
  return BITS.map((i) => {
    const angle = (2 * Math.PI * i) / BITS.length + 0.3;
    const reach = REACH * [0.7, 0.9, 1.1][i % 3] * t;
    const size = 1.3 - 0.8 * t;
    return posed(
      { picture: `star${i % 2 ? color : CYAN}`, height: 16 },
      {
        x: reach * Math.cos(angle),
        // from its middle to its feet
        y: y + 0.5 * reach * Math.sin(angle) - 20 * t + 8 * size,
        wide: size,
        tall: size,
        opacity: 1 - t,
      },
    );
  });
}

/** A whole figure, shrunk and turned about its feet. */
function shrunk(figure: Piece[], feet: number, size: number, tilt: number, opacity = 1): Piece[] {
  if (size <= 0) return [];
  const angle = (tilt * Math.PI) / 180;
  const [cos, sin] = [size * Math.cos(angle), size * Math.sin(angle)];
  return figure.map((piece) => ({
    ...piece,
    x: cos * piece.x - sin * (piece.y - feet),
    y: feet + sin * piece.x + cos * (piece.y - feet),
    tilt: piece.tilt + tilt,
    wide: size * piece.wide,
    tall: size * piece.tall,
    opacity: opacity * piece.opacity,
  }));
}

type Castle = {
  /** All that it is drawn of. */
  figure: Piece[];
  /** How far in front of its tile's middle it stands. */
  feet: number;
  height: number;
};

/** Swells, shrinks and spins away in a column of light. */
export const vanishing = ({ figure, feet, height }: Castle): Motion => ({
  ms: MOVE_MS,
  at(ms) {
    const t = backIn(part(ms, 0, 650));
    return [
      ...shrunk(figure, feet, 1 - t, 25 * t, 1 - Math.max(0, t - 0.7) / 0.3),
      ...flash(ms, 420, 0, 1.2 * height),
      ...burst(ms, 500, -0.25 * height, VIOLET),
    ];
  },
});

const ARRIVES_MS = 900;

/** Pops up where it lands, once it has vanished where it stood. */
export const arriving = ({ figure, feet, height }: Castle): Motion => ({
  ms: MOVE_MS,
  at(ms) {
    const t = backOut(part(ms, ARRIVES_MS, 650));
    const ground = feet - 25.2;
    return [
      ...shrunk(figure, feet, t, 25 * (1 - t)),
      ...flash(ms, ARRIVES_MS - 100, ground, 1.2 * height),
      ...burst(ms, ARRIVES_MS + 50, ground - 0.3 * height, GOLD),
    ];
  },
});
