import { posed, wave, type Motion } from "@/marches/figures/piece";
import type { ContentPoint, Window } from "../world/geometry";
import { CYAN } from "./magicDrawings";

// The Magic Balloon on its way

/** How high over the straight way it flies in the middle. */
export const liftOf = (from: ContentPoint, to: ContentPoint) =>
  Math.min(170, 70 + 0.25 * Math.hypot(to.x - from.x, to.y - from.y));

/** The height over the straight way at a share of it. */
export function rise(lift: number, share: number): number {
  "worklet";
  return 4 * lift * share * (1 - share);
}

const WIZARD = 74;
const BOB_MS = 1300;

/** The wizard over his glow; he looks to where he flies. */
export const wizard = (right: boolean): Motion => ({
  ms: BOB_MS,
  at(ms) {
    const bob = 0.5 - 0.5 * Math.cos((2 * Math.PI * ms) / BOB_MS);
    return [
      posed({ picture: "wizardGlow", height: 34 }, { y: -2, wide: 1.7 }),
      posed(
        { picture: "magic/wizard", height: WIZARD },
        { y: -18 - 5 * bob, wide: right ? -1 : 1 },
      ),
    ];
  },
});

/** His shadow over the whole way: it shrinks and fades while he is high. */
export const flightShadow: Motion = {
  ms: 1,
  at(share) {
    const high = rise(1, share);
    const size = 1 - 0.4 * high;
    const look = { y: 7 * size, wide: size, tall: size, opacity: 0.35 - 0.2 * high };
    return [posed({ picture: "flightShadow", height: 14 }, look)];
  },
};

/** Sparkles that follow him; number 0 is the largest. */
export const SPARKLES = [0, 1, 2, 3];
export const sparkleLag = (i: number, way: number, lift: number) => (22 * (i + 1)) / (way + lift);

/** Four times a turn it looks the same. */
export const sparkle = (i: number): Motion => ({
  ms: 1,
  at(turn) {
    const height = 14 - 2 * i;
    const tilt = 90 * turn;
    const angle = (tilt * Math.PI) / 180;
    const x = (-height / 2) * Math.sin(angle);
    const y = height / 2 - 30 + (height / 2) * Math.cos(angle);
    return [posed({ picture: `star${CYAN}`, height }, { x, y, tilt, opacity: 0.95 })];
  },
});

const RUNES_MS = 1600;

/** The light of a rune circle throbs. */
export const runeGlow = (size: number): Motion => ({
  ms: RUNES_MS,
  at: (ms) => [
    posed(
      { picture: "runeGlow", height: size },
      { y: size / 4, tall: 0.5, opacity: 0.6 + 0.4 * wave(ms / RUNES_MS) },
    ),
  ],
});

const DOT_GAP = 14;

/** The dots of its curved way, as far as a window shows them. */
export function flightDots(from: ContentPoint, to: ContentPoint, win: Window): ContentPoint[] {
  const lift = liftOf(from, to);
  const way = Math.hypot(to.x - from.x, to.y - from.y) + lift;
  const count = Math.floor(way / DOT_GAP);
  const dots: ContentPoint[] = [];
  for (let i = 0; i <= count; i++) {
    const share = i / Math.max(1, count);
    const x = from.x + (to.x - from.x) * share;
    const y = from.y + (to.y - from.y) * share - rise(lift, share);
    if (x > win.left && x < win.right && y > win.top && y < win.bottom) dots.push({ x, y });
  }
  return dots;
}
