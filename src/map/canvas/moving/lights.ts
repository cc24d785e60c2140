import { turnOf, type Motion, type Piece } from "@/marches/figures/piece";
import {
  breathAt,
  DOME_MS,
  domeBack,
  domeFront,
  SPARKLE_MS,
  sparkle,
  SPARKLES,
  spawnShieldFrame,
} from "@/marches/shield/dome";
import { SNORE_COLORS } from "@/quests/crib/cribDrawings";
import {
  BEAM_MS,
  beamAt,
  RIPPLE_MS,
  rippleAt,
  SNORE,
  SNORE_MS,
  snoreAt,
  STARS,
  starAt,
  THIRDS,
  TWINKLE_MS,
} from "@/quests/crib/cribMotion";
import { FLAME_MS, FLAMES, flameAt, SMOKE, SMOKE_MS, smokeAt } from "@/scene/fireMotion";
import type { Pose } from "@/ui/motion/pose";

// Lights and fires of the map as motions. Views turn and grow about their middle, pieces about their feet.

/** A piece that turns and grows about its middle, which lies at (x, y). */
function aboutMiddle(picture: string, height: number, x: number, y: number, pose: Pose): Piece {
  const angle = (pose.tilt * Math.PI) / 180;
  const down = (pose.tall * height) / 2;
  return {
    ...pose,
    picture,
    height,
    x: x + pose.x - down * Math.sin(angle),
    y: y + pose.y + down * Math.cos(angle),
  };
}

type Size = { width: number; height: number };

/** The column of light over a won crib, from the middle of its foot. */
export const beam = ({ height }: Size): Motion => ({
  ms: BEAM_MS,
  at: (ms) => [{ ...beamAt(ms / BEAM_MS), picture: "beam", height }],
});

/** Rings that spread round their middle. */
export const ripples = ({ height }: Size): Motion => ({
  ms: RIPPLE_MS,
  at: (ms) =>
    THIRDS.map((offset) => aboutMiddle("ripple", height, 0, 0, rippleAt(ms / RIPPLE_MS, offset))),
});

/** From the crib's upper left corner. */
export const cribStars = ({ width, height }: Size): Motion => ({
  ms: TWINKLE_MS,
  at: (ms) =>
    STARS.map(({ x, y, size }, i) => {
      const pose = starAt(ms / TWINKLE_MS + i / STARS.length);
      return aboutMiddle("cribStar", size * width, x * width, y * height, pose);
    }),
});

export const snores = ({ width, height }: Size): Motion => ({
  ms: SNORE_MS,
  at: (ms) =>
    THIRDS.map((offset) => {
      const size = SNORE.size * width;
      const pose = snoreAt(ms / SNORE_MS + offset, width);
      const letter = { text: "Z", size, color: SNORE_COLORS.letter, shadow: SNORE_COLORS.shadow };
      const x = SNORE.x * width + 0.3 * size + pose.x;
      return { ...pose, ...letter, x, y: SNORE.y * height + size + pose.y };
    }),
});

/** A burning Playhouse, from the upper left corner of its picture. */
export const fire = ({ width, height }: Size): Motion[] => [
  {
    ms: SMOKE_MS,
    at: (ms) =>
      SMOKE.map((puff) => {
        const pose = smokeAt(ms + SMOKE_MS, puff, width);
        return aboutMiddle("smoke", puff.width * width, puff.x * width, puff.y * height, pose);
      }),
  },
  ...FLAMES.map((flame) => {
    const round = FLAME_MS + flame.delayMs;
    const feet = { x: flame.x * width, y: flame.y * height };
    const look = { picture: "flame", height: 1.5 * flame.width * width };
    return { ms: round, at: (ms: number) => [{ ...flameAt(ms + round, flame), ...feet, ...look }] };
  }),
];

/** The bubble over something that the server shields, from the upper left corner of its picture. */
export function dome({ width, height }: Size): Motion[] {
  const frame = spawnShieldFrame(width, height);
  const middle = { x: frame.left + frame.width / 2, y: frame.top + frame.height / 2 };
  const layer = (picture: string, pose: Pose) =>
    aboutMiddle(picture, frame.height, middle.x, middle.y, pose);
  return [
    {
      ms: DOME_MS,
      at(ms) {
        const breath = breathAt(turnOf(ms, DOME_MS));
        return [
          layer("map/shield-back", domeBack(breath)),
          layer("map/shield-front", domeFront(breath)),
        ];
      },
    },
    {
      ms: SPARKLE_MS,
      at: (ms) =>
        SPARKLES.map(({ x, y, size, delay }) => {
          const side = size * frame.width;
          const pose = sparkle(breathAt(turnOf(ms, SPARKLE_MS, delay)));
          const place = { x: frame.left + x * frame.width, y: frame.top + y * frame.height };
          return aboutMiddle("bubbleStar", side, place.x + side / 2, place.y + side / 2, pose);
        }),
    },
  ];
}
