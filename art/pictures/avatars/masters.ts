import { spot, stroke } from "../../blocks/details";
import { pair, part, place } from "../../blocks/figure";
import { beard, hair, hats } from "../../blocks/headwear";
import { portrait } from "../../blocks/portrait";
import { type ToneName, tones } from "../../blocks/tones";
import { frog } from "../../blocks/toys";

const { chocolate, grass, green, white } = tones;

/** Wizard Rodivaru. */
export const wizard = () =>
  portrait({
    skin: "skinB",
    suit: "purple",
    mood: "none",
    hair: [beard()],
    hat: hats.lowWizard(),
  });

/** The Meadow Monarch. */
export function grassMaster(): string {
  const leaf = (tone: ToneName, x: number, y: number, turn: number) =>
    place(
      [
        part("leaf", "M0 8C-24 -8 -22 -40 0 -62C22 -40 24 -8 0 8Z", tone, {
          over: stroke("M0 -44V-8", green.line, 4),
        }),
      ],
      { x, y, turn },
    );
  return portrait({
    skin: "skinD",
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
  const pie = (x: number, y: number, turn: number) =>
    place(
      [
        part("pie", "M-28 4L-22 -40L-10 -40V-33H-4V-40H8V-33H14V-40L22 -40L28 4Z", "chocolate", {
          shift: [-6, -5],
        }),
      ],
      { x, y, turn },
    );
  return portrait({
    skin: "skinB",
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
    onFace: stroke("M-72 -10q14 -12 34 -4l-12 12M6 -14q18 -12 36 2l10 14", white.base, 11),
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
