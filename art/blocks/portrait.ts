import { figure, looks, type Part, part, place } from "./figure";
import { type HeadLook, head } from "./head";
import { extent } from "./path";
import type { ToneName } from "./tones";

/** Head and shoulders for a round frame. */
export interface Portrait extends HeadLook {
  suit: ToneName;
  /** Degrees by which the head leans, clockwise. */
  tilt?: number;
  onSuit?: string;
  /** Collars and what rises behind the head, in units of the canvas. */
  clothes?: readonly Part[];
  /** In head units, as in a pose. */
  behindHead?: readonly Part[];
  hair?: readonly Part[];
  /** A tall one is pressed down until it fits. */
  hat?: readonly Part[];
  front?: readonly Part[];
}

/** The whole is drawn a little smaller than the frame, so that ears, veils and bells stay inside. */
const ROOM = 0.9;
/** The edges of a round frame, and the line on which hats sit, in head units. */
const FRAME = { top: -134, side: 126, brows: -36 };

function pressed(hat: readonly Part[]): readonly Part[] {
  const extents = hat.map((piece) => extent(piece.outline));
  const scale = Math.min(1, FRAME.side / Math.max(...extents.map(({ reach }) => reach)));
  const rise = FRAME.brows - Math.min(...extents.map(({ top }) => top));
  const squash = Math.min(1, (FRAME.brows - FRAME.top) / (rise * scale));
  return place(hat, { y: FRAME.brows * (1 - squash * scale), scale, squash });
}

/** A face on a canvas of 256 × 256; the shoulders run off below. */
export function portrait(look: Portrait): string {
  const { behindHead = [], clothes = [], hair = [], hat = [], front = [] } = look;
  const at = { x: 128, y: 136, scale: 1, turn: look.tilt };
  const parts = [
    ...place(behindHead, at),
    part("shoulders", "M4 290C8 224 70 204 128 204C186 204 248 224 252 290Z", look.suit, {
      shift: [-10, -8],
      inside: look.onSuit,
    }),
    ...clothes,
    ...head(at, look),
    ...place([...hair, ...pressed(hat)], at),
    ...front,
  ];
  return figure(
    place(parts, { x: 128 * (1 - ROOM), y: 158 * (1 - ROOM), scale: ROOM }),
    looks.avatar,
  );
}
