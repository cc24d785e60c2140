/*
 * Lays boxes over a tall and a low view and checks where the pointer comes to stand on what
 * wayAround leaves free, and that it turns from there towards home.
 */
import type { Window } from "./geometry";
import { pointerTo, wayAround } from "./pointer";

const box = (left: number, top: number, right: number, bottom: number): Window => ({
  left,
  top,
  right,
  bottom,
});
const tall = { width: 360, height: 591 };
/**
 * Too low for the usual margins: the frame's top moves from 150 up to 209.5 - 89 = 120.5, its
 * bottom down to 298.5.
 */
const low = { width: 320, height: 419 };
const bubbles = box(0, 0, 80, 278);
const card = box(16, 101, 344, 300);
const lowCard = box(16, 46, 304, 240);
const walkers = box(110, 246, 210, 318);
/**
 * A box without height takes no room. If it were widened like the others, it would block the place
 * straight above.
 */
const gone = box(16, 150, 344, 150);

test.each([
  ["above", tall, [gone], { x: 180, y: -9000 }, { x: 180, y: 150 }],
  ["on the right", tall, [], { x: 9000, y: 305.5 }, { x: 326, y: 305.5 }],
  ["on the left, below the bubbles", tall, [bubbles], { x: -9000, y: 200 }, { x: 34, y: 307 }],
  ["above, beside a trip's card", tall, [card], { x: 180, y: -9000 }, { x: 34, y: 329 }],
  ["above the middle of a low view", low, [], { x: 160, y: -9000 }, { x: 160, y: 120.5 }],
  ["above, below a trip's card", low, [bubbles, lowCard], { x: 300, y: -9000 }, { x: 286, y: 269 }],
  [
    "below, beside who is followed",
    low,
    [lowCard, walkers],
    { x: 160, y: 9000 },
    { x: 81, y: 298.5 },
  ],
])("the pointer to a home %s stands on nothing else", (_, size, taken, home, place) => {
  const pointer = pointerTo(home, wayAround(size, taken));
  expect(pointer).toMatchObject(place);
  expect(pointer.angle).toBeCloseTo(Math.atan2(home.y - place.y, home.x - place.x));
});

test("a card that leaves no place hides the pointer", () => {
  expect(wayAround(low, [box(0, 90, 320, 330)]).free).toEqual([]);
});
