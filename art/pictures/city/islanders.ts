/*
 * Draws little scenes of babies at play, straight in the units of the main island. A baby is first
 * built at full size round x 0, then `sitting` or `standing` shrinks it and sets its seat or feet
 * on a point of the island. Props held in a hand belong to the baby's own units, while those
 * around it use island units, so moving a scene means moving both. The bucket, duck and teddy are
 * put by name and rely on the stamps that `mainLand` defines.
 */
import { trooper } from "../../blocks/baby";
import { fill, spot, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { limb, oval } from "../../blocks/outlines";
import { put } from "../../blocks/scenery";
import { tones } from "../../blocks/tones";
import { cookie } from "../../blocks/treats";
import { sitting, standing } from "./folk";

/** Children of the island at play, where no building hides them. */

function sandbox(): string {
  // The spade is in the baby's units too: its handle runs from y 190 to 296 at x -76, right
  // through the fist at (-76, 236).
  const digger = trooper({
    x: 0,
    skin: "skinC",
    iris: "brown",
    suit: "gold",
    mood: "open",
    noLegs: true,
    hat: hair.curls("chocolate"),
    farHand: [-76, 236, { shape: "fist" }],
    farHeld: [
      part("handle", limb(-76, 190, -76, 296, 7), "red", { shift: [-3, 0] }),
      part("spade", "M-100 286H-52V318Q-76 350 -100 318Z", "red", { shift: [-6, -4] }),
    ],
    nearHand: [60, 290],
  });
  // Unlike the babies it is not shrunk, so its numbers are island units counted from its foot at
  // (228, 752).
  const castle = figure(
    place(
      [
        part("keep", "M-22 0V-34H-12V-28H-5V-34H5V-28H12V-34H22V0Q0 8 -22 0Z", "gold", {
          shift: [-8, -2],
        }),
        part("mast", limb(0, -34, 0, -52, 1.6), "wood", { flat: "base" }),
        part("flag", "M1 -54L20 -47L1 -40Z", "red", { flat: "base" }),
      ],
      { x: 228, y: 752 },
    ),
    looks.plant,
  );
  // Painted from the back: shadow, wooden rim, sand, then the digger. The small patch of sand
  // after the digger covers the seat, so the baby sits in the sand and not on it.
  return (
    spot(172, 754, 106, 44, "#2c5a18", 0.25) +
    spot(166, 746, 106, 46, tones.wood.shade) +
    spot(166, 738, 106, 46, tones.wood.light) +
    spot(166, 740, 92, 37, "#ffe9a8") +
    spot(150, 744, 60, 20, "#f5d283") +
    put("bucket", { x: 100, y: 748, scale: 0.85 }) +
    sitting(digger, 162, 748) +
    spot(166, 752, 34, 12, "#ffe9a8") +
    castle
  );
}

function pond(): string {
  // The suit has the tone of the skin, so the swimmer looks bare above the ring.
  const swimmer = trooper({
    x: 0,
    skin: "skinA",
    suit: "skinA",
    mood: "grin",
    eyes: "happy",
    noLegs: true,
    hat: hair.tuft("orange"),
    farHand: [-86, 216, { shape: "up", turn: -14 }],
    nearHand: [86, 212, { shape: "up", turn: 14 }],
  });
  // Shared by ring and swimmer, which keeps them together when the point is moved.
  const [x, y] = [806, 800];
  const ring = part("ring", oval(x, y, 42, 19), "red", {
    inside: `<path d="M${x - 30} ${y - 20}l14 40M${x + 6} ${y - 20}l0 44M${x + 40} ${y - 22}l-12 40" stroke="#fffaf0" stroke-width="13"/>`,
  });
  // A water lily leaf: from the centre to the right, the long way round by the large arc, and back
  // to the centre, which leaves a narrow notch at the upper right.
  const pad = (px: number, py: number, r: number) =>
    fill(
      `M${px} ${py}L${px + r} ${py - r * 0.2}A${r} ${r / 2} 0 1 1 ${px + r * 0.7} ${py - r * 0.36}Z`,
      tones.pine.base,
    );
  // Both blues end at y 849, but the dark one starts at 761 and the light one at 773, so a dark
  // band stays under the far bank. The ring follows the swimmer to hide the waist.
  return (
    spot(848, 812, 122, 56, "#4b8f2a") +
    spot(846, 804, 120, 54, "#f2dcab") +
    spot(846, 805, 106, 44, "#3b9fd6") +
    spot(846, 811, 102, 38, "#6ccaf0") +
    spot(830, 820, 60, 16, "#97e0f7") +
    pad(912, 800, 17) +
    pad(890, 830, 13) +
    put("duck", { x: 876, y: 796, scale: 0.5 }) +
    sitting(swimmer, x, y + 4) +
    figure([ring], looks.plant)
  );
}

/** A nap between two trees. */
function hammock(): string {
  // Head and cap are enough, as the cloth hides the place where a body would be.
  const sleeper = [
    ...head({ x: 0, y: 0, scale: 1 }, { skin: "skinB", mood: "sleep" }),
    ...hats.nightcap("blue"),
  ];
  // Hangs from x 30 to 136, between the trees that `PLANTS` in `mainLand` sets at (40, 1440) and
  // (136, 1436). Move those and the cloth has to follow.
  const cloth = part(
    "cloth",
    "M30 1404C50 1452 112 1452 136 1402C130 1444 112 1462 84 1462C54 1462 36 1444 30 1404Z",
    "red",
    {
      inside: `<path d="M52 1400l8 70M76 1400v70M100 1400l-6 70M120 1400l-12 70" stroke="#fffaf0" stroke-width="9"/>`,
    },
  );
  return (
    spot(88, 1474, 52, 12, "#2c5a18", 0.3) +
    figure(place(sleeper, { x: 66, y: 1418, scale: 0.24, turn: -24 }), looks.plant) +
    figure([cloth], looks.plant)
  );
}

/**
 * The blanket lies under both guests, and the teddy comes after the baby to sit in front.
 */
function picnic(): string {
  const eater = trooper({
    x: 0,
    skin: "skinD",
    suit: "sky",
    mood: "open",
    eyes: "happy",
    noLegs: true,
    hat: hair.puffs("chocolate", "gold"),
    farHand: [-62, 252, { shape: "fist" }],
    farHeld: [cookie(-66, 226, 30)],
    nearHand: [56, 300],
  });
  // The stripes are cut along the white diamond's edges: one red band takes the front half, the
  // other the last quarter at the back, and the quarter between them stays white.
  const blanket =
    spot(908, 1608, 52, 22, "#2c5a18", 0.25) +
    fill("M848 1596L906 1568L962 1596L906 1626Z", tones.white.base) +
    fill("M848 1596L877 1582L935 1611L906 1626ZM906 1568L962 1596L948 1603L891 1575Z", "#ff8a8a");
  return blanket + sitting(eater, 890, 1600) + put("teddy", { x: 934, y: 1602, scale: 0.44 });
}

function kiteFlyer(): string {
  const runner = trooper({
    x: 0,
    skin: "skinA",
    iris: "green",
    suit: "pink",
    mood: "shout",
    booties: "white",
    tilt: -6,
    lean: 7,
    behindHead: hair.plaits("red"),
    hat: hair.parted("red"),
    nearFoot: [38, 336, { turn: -28 }],
    farHand: [-96, 150, { shape: "fist" }],
    nearHand: [82, 262, { shape: "up", turn: 30 }],
  });
  // Turned about its own middle, so the lower tip, 44 below it, swings right towards the start of
  // the string at (76, 1692).
  const kite = place(
    [
      part("kite", "M0 -40L28 -6L0 44L-28 -6Z", "purple", {
        inside: stroke("M0 -40V44M-28 -6H28", tones.purple.light, 4),
      }),
    ],
    { x: 62, y: 1650, turn: -24 },
  );
  // The string goes first, so that kite and runner cover its ends.
  return (
    stroke("M76 1692C66 1720 100 1740 118 1776", tones.white.base, 3) +
    figure(kite, looks.plant) +
    standing(runner, 138, 1820)
  );
}

function gardener(): string {
  // The can's parts are turned and moved together before they count as held, so they follow every
  // later step of the baby, its mirroring included.
  const baby = trooper({
    x: 0,
    skin: "skinB",
    iris: "blue",
    suit: "blue",
    mood: "smile",
    booties: "red",
    tilt: 5,
    hat: hats.hood("gold"),
    noEar: true,
    farHand: [-92, 262, { shape: "fist" }],
    farHeld: place(
      [
        part("handle", "M-44 -30C-44 -84 44 -84 44 -30H30C30 -62 -30 -62 -30 -30Z", "gold"),
        part("spout", limb(-42, -2, -96, -46, 10, 14), "red", { shift: [-3, -5] }),
        part("can", "M-52 -34H52L60 48Q0 66 -60 48Z", "red", { shift: [-14, -6] }),
      ],
      { x: -108, y: 316, turn: -14 },
    ),
    nearHand: [56, 296],
  });
  const tulips = [
    [886, 1764, "#ff7fae"],
    [906, 1752, "#ffc83d"],
    [922, 1734, "#fffaf0"],
  ] as const;
  // Mirrored, the far hand points right: the spout's end at x -204 comes out near 848 + 204 × 0.28
  // = 905, above the middle tulip. Each stem ends inside its bloom, which is painted over it.
  return (
    standing(baby, 848, 1758, true) +
    tulips
      .map(
        ([x, y, color]) =>
          stroke(`M${x} ${y + 12}v-14M${x - 9} ${y + 4}l9 8l9 -8`, "#2f7a2a", 5) +
          fill(`M${x - 9} ${y - 16}l5 5l4 -7l4 7l5 -5v12q-9 9 -18 0Z`, color),
      )
      .join("")
  );
}

function butterflyHunter(): string {
  const baby = trooper({
    x: 0,
    skin: "skinA",
    iris: "blue",
    suit: "purple",
    mood: "open",
    booties: "gold",
    tilt: -8,
    lean: 8,
    hat: hair.swept("gold"),
    farFoot: [-40, 340, { turn: 24 }],
    farHand: [-98, 150, { shape: "up", turn: -16 }],
    nearHand: [88, 190, { shape: "up", turn: 18 }],
  });
  // Draws a whole butterfly round one point: two wings and the body between them.
  const wing = (x: number, y: number) =>
    spot(x - 6, y - 4, 7, 8, "#fff") +
    spot(x + 7, y - 5, 7, 8, "#fff") +
    stroke(`M${x} ${y - 8}v10`, "#5d4a8c", 3);
  // The butterfly is placed in island units, up and to the left of the raised far hand, and does
  // not move with the baby.
  return standing(baby, 628, 534) + wing(584, 446);
}

/**
 * Ordered from the top of the island to its lower end, so that nearer scenes would cover farther
 * ones.
 */
export const islanders = () =>
  [butterflyHunter(), sandbox(), pond(), hammock(), picnic(), gardener(), kiteFlyer()].join("");
