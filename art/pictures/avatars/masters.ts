/*
 * Draws the avatars of the masters, whose headgear is grown, baked or borrowed from a pond. Pieces
 * that come several times, such as leaves and pies, are made by a small function that draws them
 * around 0 and then sets them in their place on the head. Portrait adds the face and the suit.
 */
import { spot, stroke } from "../../blocks/details";
import { pair, part, place } from "../../blocks/figure";
import { beard, hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { moon } from "../../blocks/marks";
import { oval } from "../../blocks/outlines";
import { portrait } from "../../blocks/portrait";
import { type ToneName, tones } from "../../blocks/tones";
import { frog } from "../../blocks/toys";

/**
 * The colours for veins, splashes and streaks, which are drawn without a part of their own.
 */
const { chocolate, grass, green, wood } = tones;

/** Wizard Rodivaru. */
export const wizard = () =>
  portrait({
    skin: "skinB",
    iris: "blue",
    suit: "purple",
    mood: "none",
    bushy: "white",
    brow: -3,
    hair: [beard()],
    hat: place(hats.lowWizard("purple", moon), { y: -9 }),
  });

/** The Meadow Monarch. */
export function grassMaster(): string {
  // A leaf has its foot near 0, 0 and its tip at -62, so x and y say where it grows and the turn
  // swings the tip outwards.
  const leaf = (tone: ToneName, x: number, y: number, turn: number) =>
    place(
      [
        part("leaf", "M0 8C-24 -8 -22 -40 0 -62C22 -40 24 -8 0 8Z", tone, {
          over: stroke("M0 -44V-8", green.line, 4),
        }),
      ],
      { x, y, turn },
    );
  // Two leaves on the left become four by mirroring, and one upright in the middle makes five. The
  // outermost come first, so those nearer the middle overlap them, and the flowers cover the feet
  // of them all.
  return portrait({
    skin: "skinD",
    iris: "green",
    suit: "grass",
    mood: "smile",
    hair: hair.curls("chocolate"),
    hat: [
      ...pair([...leaf("grass", -70, -52, -44), ...leaf("green", -30, -62, -18)]),
      ...leaf("grass", 0, -60, 0),
      ...hats.flowers(),
    ],
  });
}

/** Crowned with mud pies, fresh from the bucket. */
export function mudMaster(): string {
  // A pie is 54 units wide at the foot and 40 at the top, like something tipped out of a bucket,
  // with a shell on top. As the foot lies near 0, a turn leans the pie without moving it off its
  // spot.
  const pie = (x: number, y: number, turn: number) =>
    place(
      [
        part("pie", "M-27 6L-20 -42H20L27 6Z", "wood", {
          shift: [-6, -5],
          inside: stroke("M-30 -12H30M-24 -28H24", wood.shade, 4),
        }),
        part("shell", oval(0, -44, 9), "white", { shift: [-2, -3] }),
      ],
      { x, y, turn },
    );
  // The outer pies lean 24 degrees to either side and the middle one stands 12 units higher. The
  // mud comes last, because it must hide the feet of the three; its lower edge runs down the
  // forehead in drips.
  return portrait({
    skin: "skinB",
    iris: "brown",
    suit: "mint",
    mood: "grin",
    paint:
      spot(58, 58, 24, 13, chocolate.light) +
      spot(-84, 34, 12, 9, chocolate.light) +
      spot(-70, 22, 5, 4, chocolate.light),
    hat: [
      ...pie(-62, -62, -24),
      ...pie(62, -62, 24),
      ...pie(0, -74, 0),
      part(
        "mud",
        "M-97 -14C-106 -62 -66 -96 0 -96C66 -96 106 -62 97 -14C94 4 82 2 80 -14C76 -34 64 -36 60 -26C56 -12 42 -14 40 -30C34 -46 10 -48 4 -36C0 -24 -14 -24 -18 -38C-26 -48 -48 -42 -50 -28C-54 -14 -66 -16 -70 -28C-78 -32 -82 -22 -82 -10C-84 4 -94 2 -97 -14Z",
        "chocolate",
        {
          shift: [-8, -7],
          inside: stroke("M-64 -56q16 -12 34 -13", chocolate.light, 8),
        },
      ),
    ],
  });
}

/** The Bog Frog Sage thinks; the frog keeps watch. */
export const swampMaster = () =>
  portrait({
    skin: "skinC",
    suit: "green",
    mood: "smile",
    eyes: "shut",
    bushy: "white",
    hair: pair([
      part(
        "moss",
        "M-106 -44C-114 0 -110 34 -100 54C-94 36 -94 24 -88 12C-84 28 -80 28 -76 10C-70 -8 -72 -28 -70 -44Z",
        "grass",
        { shift: [-3, -3] },
      ),
    ]),
    hat: [
      part(
        "pad",
        "M-116 -40C-118 -66 -60 -84 0 -84C60 -84 118 -66 116 -40C108 -22 56 -34 0 -36C-56 -34 -108 -22 -116 -40Z",
        "grass",
        { shift: [-4, -7], over: stroke("M-78 -52L-46 -62M78 -52L46 -62", grass.light, 6) },
      ),
      ...place(frog("green"), { y: -52, scale: 1.08 }),
    ],
  });
