/*
 * Draws the comic avatars, each a call of portrait with odd headgear or features of its own. What
 * exists twice is drawn once on the left and mirrored by pair, or mapped over two values of x
 * where the halves need no turning. Where a hood, a pot or the like takes the place of the usual
 * outline of the head, the order within the hat list settles which piece lies on top.
 */
import { dot, fill, outlined, shine, stroke } from "../../blocks/details";
import { pair, part, place, plug } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { heart } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { portrait } from "../../blocks/portrait";
import { tones } from "../../blocks/tones";

/**
 * Only details drawn by hand need these colours; the parts name their tone as a string.
 */
const { green, orange, pink, steel, white } = tones;

/** Sir Potsalot sees nothing, and grins. */
export const potHead = () =>
  portrait({
    skin: "skinB",
    suit: "blue",
    mood: "grin",
    eyes: "shut",
    tilt: 3,
    hat: [
      ...pair([part("handle", limb(-92, -50, -104, -50, 9), "red", { shift: [-2, -3] })]),
      part(
        "pot",
        "M-95 36C-102 -20 -98 -66 -78 -102C-36 -122 36 -122 78 -102C98 -66 102 -20 95 36C40 14 -40 14 -92 36Z",
        "red",
        {
          shift: [-16, -7],
          over:
            shine("M-70 -14q-4 -44 2 -70", 11) +
            [-36, 0, 36].map((x) => fill(heart(x, -44, 13), white.base)).join(""),
        },
      ),
      part(
        "rim",
        "M-102 38C-106 26 -98 18 -88 14C-36 -6 36 -6 88 14C98 18 106 26 102 38C100 48 92 48 84 44C36 22 -36 22 -84 44C-92 48 -100 48 -102 38Z",
        "steel",
        { shift: [-3, -5] },
      ),
    ],
  });

/**
 * The goblin brings ears of his own, so the usual one is turned off. They are drawn behind the
 * head, which covers their inner edge, and share the green of the skin, so a change of skin needs
 * a change of ears. The small white triangle on the face has its tip at 8, 39 and so points
 * upwards, like a tooth from the lower jaw. The two dots beside it use the darker shade, as plain
 * green would vanish on the skin.
 */
export const goblinGoof = () =>
  portrait({
    skin: "green",
    iris: "amber",
    suit: "chocolate",
    mood: "tongue",
    brow: -4,
    noEar: true,
    onFace:
      outlined("M4 51l4 -12l8 9Z", "#ffffff", green.line) +
      dot(66, -14, 6, green.shade) +
      dot(76, 0, 4, green.shade),
    behindHead: pair([
      part("ear", "M-80 -16C-100 -40 -116 -44 -118 -34C-120 0 -108 40 -82 50Z", "green", {
        inside: fill("M-78 -2C-96 -22 -108 -26 -110 -20C-110 4 -100 28 -78 38Z", pink.base),
      }),
    ]),
    hat: [
      part(
        "tuft",
        "M-34 -80C-48 -104 -30 -116 -20 -108C-16 -122 4 -122 8 -108C20 -120 40 -110 30 -82C10 -74 -14 -74 -34 -80Z",
        "orange",
        { shift: [-5, -5] },
      ),
    ],
  });

/** Sir Cluckington: the brave one of the henhouse. */
export const chickenKnight = () =>
  portrait({
    skin: "skinD",
    iris: "amber",
    suit: "steel",
    mood: "grin",
    eyes: "keen",
    brow: 4,
    noEar: true,
    onSuit: stroke("M60 236h136M40 256h176", steel.shade, 6),
    hat: [
      part(
        "comb",
        "M-40 -108C-64 -122 -50 -156 -26 -144C-24 -170 14 -172 16 -146C38 -162 62 -138 46 -108Z",
        "red",
        { shift: [-6, -6] },
      ),
      ...hats.hood("white"),
      ...[-58, 58].map((x) =>
        part("eye", oval(x, -74, 12, 14), "night", {
          inlaid: true,
          flat: "line",
          over: dot(x - 4, -79, 4.5, "#ffffff"),
        }),
      ),
      part(
        "beak",
        "M-36 -82C-24 -102 24 -102 36 -82C32 -62 14 -40 0 -32C-14 -40 -32 -62 -36 -82Z",
        "orange",
        {
          shift: [-7, -7],
          over:
            stroke("M-30 -70Q0 -54 30 -70", orange.line, 5) +
            dot(-10, -86, 3, orange.line) +
            dot(10, -86, 3, orange.line),
        },
      ),
    ],
    clothes: [
      part("wattle", oval(114, 236, 13, 18), "red", { shift: [-3, -3] }),
      part("wattle", oval(138, 236, 13, 18), "red", { shift: [-3, -3] }),
    ],
  });

/**
 * The pan is made smaller and lifted by 14 to serve as a helmet. The horns stand outside that
 * call, so their numbers are those of the head and do not shrink with the pan; a new scale for the
 * pan means moving their roots by hand. They follow the pan in the list and lie over its sides.
 * The plaits come after the curls for the same reason.
 */
export const grumpyViking = () =>
  portrait({
    skin: "skinA",
    iris: "blue",
    suit: "wood",
    mood: "frown",
    eyes: "keen",
    brow: 9,
    clothes: [plug(205, 210, 4), plug(49, 211, 3)],
    hair: [...hair.curls("orange"), ...place(hair.plaits("orange", "red"), { scale: 0.92, y: 8 })],
    hat: [
      ...place(hats.pan(), { scale: 0.74, y: -14 }),
      ...pair([
        part(
          "horn",
          "M-50 -48C-78 -38 -104 -52 -101 -86C-100 -95 -90 -94 -88 -86C-84 -72 -70 -68 -52 -74Z",
          "cream",
          { shift: [-4, -4] },
        ),
      ]),
    ],
  });
