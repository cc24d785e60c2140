import { dot, fill, outlined, shine, stroke } from "../../blocks/details";
import { pair, part, place, plug } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { heart } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { portrait } from "../../blocks/portrait";
import { tones } from "../../blocks/tones";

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

export const goblinGoof = () =>
  portrait({
    skin: "green",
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

/** Sir Cluckington, visor up. */
export const chickenKnight = () =>
  portrait({
    skin: "skinD",
    suit: "steel",
    mood: "grin",
    brow: 4,
    noEar: true,
    hat: [
      part(
        "comb",
        "M-46 -104C-60 -134 -34 -154 -20 -136C-16 -164 16 -164 20 -136C34 -154 60 -134 46 -104Z",
        "red",
        { shift: [-6, -6] },
      ),
      ...hats.hood("white"),
      part(
        "visor",
        "M-108 -26C-96 -92 96 -92 108 -26C102 -8 88 -14 80 -22C40 -52 -40 -52 -80 -22C-88 -14 -102 -8 -108 -26Z",
        "steel",
        {
          shift: [-5, -8],
          over: stroke("M-64 -48v10M-42 -58v10M42 -58v10M64 -48v10", steel.line, 7),
        },
      ),
      part("beak", "M-26 -72Q0 -88 26 -72Q18 -36 0 -26Q-18 -36 -26 -72Z", "orange", {
        shift: [-5, -5],
        over: stroke("M-18 -56Q0 -48 18 -56", orange.line, 4),
      }),
    ],
    clothes: [part("wattle", oval(128, 238, 14, 17), "red", { shift: [-3, -3] })],
  });

export const grumpyViking = () =>
  portrait({
    skin: "skinA",
    suit: "wood",
    mood: "frown",
    brow: 11,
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
