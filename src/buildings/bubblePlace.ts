const CARD = 196;
const EDGE = 8;
/** The tail never comes closer to the card's side than this. */
const TAIL_EDGE = 24;

/** Where the bubble of a building stands whose top is at a point of the screen. */
export function bubblePlace(at: { x: number; y: number }, windowWidth: number) {
  const centred = at.x - CARD / 2;
  const left = Math.max(EDGE, Math.min(windowWidth - CARD - EDGE, centred));
  const tail = Math.max(TAIL_EDGE, Math.min(CARD - TAIL_EDGE, at.x - left));
  return { left, width: CARD, height: Math.max(170, at.y), tail };
}
