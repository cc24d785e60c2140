/*
 * Draws the avatars that haunt. Those with a head are calls of portrait, with hats around 0 and
 * clothes around 128; the two ghosts have neither head nor suit, so they are built by figure
 * directly, in units of the canvas throughout. The ghosts share one sheet, its creases, the eyes
 * and the blush, so a change to any of these alters both. Where a cape is drawn around 0, pair is
 * given 128 as the line to mirror on.
 */
import { dot, fill, outlined, spot, stroke } from "../../blocks/details";
import { figure, looks, pair, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { hand } from "../../blocks/limbs";
import { heart } from "../../blocks/marks";
import { blob, limb, oval } from "../../blocks/outlines";
import { portrait } from "../../blocks/portrait";
import { lily } from "../../blocks/scenery";
import { CHEEK, EYE, EYE_GLOW, MOUTH, tones } from "../../blocks/tones";
import { bottle, candy } from "../../blocks/treats";

/**
 * Single colours for strokes, dots and fills; the parts themselves go by the name of the tone.
 */
const { gold, green, mint, night, orange, purple, white } = tones;

/** The Bedtime Vampire: up past bedtime with two tiny teeth. */
export const dragon = () =>
  portrait({
    skin: "white",
    iris: "plum",
    suit: "night",
    mood: "fangs",
    hat: hats.nightcap("purple"),
    clothes: [
      ...pair(
        [
          part("cape", "M0 262C-40 250 -86 214 -112 152C-116 190 -116 240 -104 270H0Z", "red", {
            shift: [-6, -6],
          }),
        ],
        128,
      ),
    ],
  });

/** Spooky Crown, face painted by himself. */
export const skeletonKing = () =>
  portrait({
    skin: "skinC",
    suit: "purple",
    mood: "none",
    paint:
      fill(
        "M-88 20C-92 -30 -52 -58 -14 -58C28 -58 74 -30 70 20C68 50 44 76 -10 78C-60 76 -86 50 -88 20Z",
        white.base,
      ) +
      spot(-52, 16, 24, 31, night.light) +
      spot(22, 16, 27, 31, night.light),
    onFace:
      fill(heart(-20, 38, 9, 180), night.base) +
      stroke("M-48 56Q-14 74 22 55M-34 55v12M-20 60v12M-6 60v12M8 56v12", night.base, 5),
    hat: place(hats.crown("purple"), { y: 12, scale: 1.15, turn: 7 }),
  });

/**
 * The stalk and its leaves are listed before the pumpkin, which hides the foot of the stalk. The
 * leaf begins at 2, just across the middle, so its mirrored twin begins at -2 and the two overlap
 * by 4 units with no gap at the stalk.
 */
export const pumpkinSprout = () =>
  portrait({
    skin: "skinC",
    iris: "green",
    suit: "green",
    mood: "open",
    hat: [
      part("stalk", limb(0, -100, 2, -126, 5), "green", { shift: [-1, -1] }),
      ...pair([
        part("leaf", "M2 -122C-12 -146 -40 -148 -54 -134C-44 -116 -18 -110 2 -122Z", "grass", {
          shift: [-4, -3],
          over: stroke("M-12 -126L-36 -132", green.shade, 4),
        }),
      ]),
      part(
        "pumpkin",
        "M-100 -30C-118 -70 -84 -102 -50 -100C-34 -110 34 -110 50 -100C84 -102 118 -70 100 -30C92 -18 76 -26 66 -32C30 -50 -30 -50 -66 -32C-76 -26 -92 -18 -100 -30Z",
        "orange",
        {
          shift: [-12, -9],
          inside: stroke(
            "M-44 -104Q-76 -76 -66 -30M44 -104Q76 -76 66 -30M-14 -108Q-26 -76 -22 -44M14 -108Q26 -76 22 -44",
            orange.shade,
            6,
          ),
        },
      ),
    ],
  });

/**
 * The outline of both ghosts, from the crown down the left side and up the right. It is even on
 * both sides: the x of facing points adds up to 256, as with 70 and 186. Move one and its partner
 * must move too. The foot at 290 lies lower than anything else on the ghosts.
 */
const SHEET = blob([
  [128, 17],
  [70, 36],
  [38, 90],
  [32, 160],
  [24, 230],
  [22, 290],
  [234, 290],
  [232, 230],
  [224, 160],
  [218, 90],
  [186, 36],
]);

/** Eyes that look out through holes in a sheet. */
const lookingOut = [80, 150]
  .map(
    (x) =>
      spot(x, 152, 17, 23, EYE) +
      spot(x, 164, 10.5, 9, EYE_GLOW) +
      dot(x - 6, 141, 8, "#ffffff") +
      dot(x + 6, 161, 3.4, "#ffffff"),
  )
  .join("");
/**
 * The cheeks belong to the eyes at 80 and 150, whose middle is 115 and not 128, since the ghosts
 * look to the left. The right cheek is the wider one, being nearer. A mouth has to be centred on
 * 115 as well.
 */
const blush = spot(56, 186, 17, 11, CHEEK, 0.5) + spot(178, 186, 19, 11, CHEEK, 0.5);
/**
 * Both folds in one path, without a colour, since each ghost strokes them in the shade of its own
 * sheet.
 */
const creases = "M48 250Q56 228 54 208M206 252Q200 230 204 210";

/**
 * A ghost with sweets for a crown. The face is painted over the sheet by hand, as there is no
 * portrait to supply one, and its mouth spans 96 to 134, around the middle of the eyes. The sweets
 * are parts of their own and follow the sheet, so they lie on it; the outer two of the three on
 * top lean 35 degrees away from each other.
 */
export const candyGhost = () =>
  figure(
    [
      part("sheet", SHEET, "white", {
        shift: [-14, -10],
        inside: stroke(creases, white.shade, 9),
        over:
          lookingOut +
          blush +
          outlined("M96 186q18 10 38 0q0 22 -18 22q-18 0 -20 -22Z", MOUTH, EYE),
      }),
      ...candy(76, 74, 17, "red", -35),
      ...candy(128, 48, 15, "purple", 10),
      ...candy(180, 78, 16, "green", 35),
      ...candy(128, 234, 19, "pink", -8),
    ],
    looks.avatar,
  );

/**
 * One pad of the pair on top of the bog ghost, with its joint at 0, 0 and its tip at -66. It is
 * placed twice on the same spot with turns of 18 and 162 degrees, which add up to 180, so the tips
 * come out level, about 63 units to either side (66 times the cosine of 18).
 */
const lilyPad = part("leaf", "M0 0C-20 -18 -54 -20 -66 0C-54 18 -20 16 0 0Z", "green", {
  shift: [-3, -4],
});

/** The Bog Ghost, more mist than sheet, water lily on top. */
export const wraith = () =>
  figure(
    [
      part("sheet", SHEET, "mint", {
        shift: [-14, -10],
        inside:
          stroke(creases, mint.shade, 9) +
          stroke("M-10 250q24 -26 48 -8t48 0t48 0t48 0t48 0t48 -4", mint.light, 22),
        over:
          lookingOut +
          fill("M56 146C64 110 96 110 104 146ZM126 146C134 110 168 110 176 146Z", mint.base) +
          stroke("M60 146Q80 132 100 142M130 142Q150 132 172 146", mint.line, 6) +
          blush +
          outlined(oval(115, 196, 10, 11), MOUTH, mint.line),
      }),
      ...place([lilyPad], { x: 128, y: 44, turn: 18 }),
      ...place([lilyPad], { x: 128, y: 44, turn: 162 }),
      ...place(lily(), { x: 128, y: 54, scale: 0.62 }),
    ],
    looks.avatar,
  );

/**
 * The bat's ears are listed before the hood of the same tone, so the hood covers their feet and
 * they seem to grow out of it. The usual ear is turned off because the hood would lie over it. In
 * front, the hand follows the bottle, so that the fingers close around it.
 */
export const batBaby = () =>
  portrait({
    skin: "skinB",
    suit: "night",
    mood: "none",
    eyes: "sleepy",
    noEar: true,
    hat: [
      ...pair([
        part(
          "ear",
          "M-88 -60C-96 -98 -84 -128 -68 -143Q-60 -149 -54 -140C-46 -126 -30 -114 -8 -106Z",
          "night",
          {
            shift: [-4, -4],
            inside: fill(
              "M-74 -84C-78 -106 -72 -120 -62 -130C-56 -120 -46 -110 -32 -104Z",
              purple.base,
            ),
          },
        ),
      ]),
      ...hats.hood("night"),
    ],
    front: [...bottle(50, 264, 0.98, 38, "purple"), ...hand(-1, [62, 236, { turn: 30 }], "skinB")],
  });

/**
 * Bubbles rise in front of the little witch, each given by its middle and radius in units of the
 * canvas. The glint scales with the bubble: at 40, 214 with a radius of 17 it sits about 6 units
 * up and to the left, with a radius of about 4, so a new bubble needs no numbers beyond its own
 * three.
 */
export const witchBaby = () =>
  portrait({
    skin: "skinA",
    iris: "green",
    suit: "purple",
    mood: "grin",
    eyes: "wink",
    lashes: true,
    hair: hair.curls("orange"),
    hat: hats.lowWizard("night"),
    front: [
      [40, 214, 17],
      [68, 236, 13],
      [28, 184, 9],
      [212, 220, 15],
    ].map(([x, y, r]) =>
      part("bubble", oval(x, y, r), "green", {
        shift: [-4, -4],
        over: dot(x - r * 0.35, y - r * 0.35, r * 0.24, "#ffffff"),
      }),
    ),
  });

/** The Pumpkin King, a candle under his chin. */
export const pumpkinKing = () =>
  portrait({
    skin: "skinB",
    iris: "amber",
    suit: "purple",
    mood: "laugh",
    brow: 3,
    noEar: true,
    paint: spot(-12, 96, 92, 60, gold.light, 0.55) + spot(-12, 100, 62, 44, gold.light, 0.7),
    hat: [
      part("stalk", "M-12 -112C-12 -134 4 -148 20 -146C28 -138 16 -130 16 -112Z", "green", {
        shift: [-3, -3],
      }),
      part(
        "pumpkin",
        "M-108 8C-122 -60 -92 -112 -46 -112C-30 -122 30 -122 46 -112C92 -112 122 -60 108 8L84 -22L62 -2L38 -34L8 -12L-20 -36L-44 -6L-66 -30L-84 -4Z",
        "orange",
        {
          shift: [-14, -10],
          inside: stroke(
            "M-46 -116Q-88 -80 -78 0M46 -116Q88 -80 78 0M-14 -118Q-30 -80 -24 -20M14 -118Q32 -80 26 -10",
            orange.shade,
            7,
          ),
        },
      ),
      part("circlet", "M-112 -44C-60 -86 60 -86 112 -44L110 -22C60 -62 -60 -62 -110 -22Z", "gold", {
        shift: [-4, -6],
        over:
          outlined(oval(0, -64, 13, 14), tones.red.base, gold.line) +
          [-56, 56].map((x) => outlined(oval(x, -55, 9), tones.purple.light, gold.line)).join(""),
      }),
    ],
    clothes: [
      part(
        "collar",
        "M36 230Q50 214 74 232Q100 210 128 234Q156 210 182 232Q206 214 220 230C220 262 190 272 128 272C66 272 36 262 36 230Z",
        "green",
        { shift: [-4, -5] },
      ),
    ],
  });
