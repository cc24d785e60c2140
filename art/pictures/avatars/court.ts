/*
 * Draws the avatars of a royal household by handing portrait a set of choices and the parts that
 * belong to one figure alone. Hats and marks on the face are drawn around 0, the middle of the
 * head, while clothes, marks on the suit and things held in front use the canvas, whose middle
 * lies at 128. Lists of parts run from back to front, so their order decides what covers what. The
 * face looks a little to the left, which is why its details are not mirrored around 0.
 */
import { dot, fill, outlined, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place, plug } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { hand } from "../../blocks/limbs";
import { heart } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { moved } from "../../blocks/path";
import { portrait } from "../../blocks/portrait";
import { CHEEK, tones } from "../../blocks/tones";
import { cookie } from "../../blocks/treats";

/**
 * A part takes its tone by name, but dots, strokes and fills need one colour out of it, which is
 * read from here.
 */
const { biscuit, chocolate, gold, green, pink, red, steel, white } = tones;

/** Tin Hat: a colander for a helmet. */
export function knight(): string {
  // Five holes below and four above, set in the gaps of the lower row. Both rows drop towards the
  // sides, from -89 to -78 in the lower one, to follow the round of the bowl.
  const holes = [
    [-60, -78],
    [-32, -86],
    [0, -89],
    [32, -86],
    [60, -78],
    [-46, -100],
    [-16, -107],
    [16, -107],
    [46, -100],
  ]
    .map(([x, y]) => dot(x, y, 6, steel.line))
    .join("");
  // The handles come first so that the bowl covers their roots, and the rim last so that it hides
  // the lower edge of the bowl.
  const colander = [
    ...pair([
      part(
        "handle",
        "M-90 -50C-112 -58 -120 -30 -96 -22L-92 -32C-102 -36 -100 -44 -90 -40Z",
        "steel",
        { shift: [-2, -2] },
      ),
    ]),
    part(
      "bowl",
      "M-92 -40C-96 -92 -54 -118 0 -118C54 -118 96 -92 92 -40C40 -62 -40 -62 -92 -40Z",
      "steel",
      { shift: [-14, -8], inside: holes },
    ),
    part(
      "rim",
      "M-102 -34C-104 -44 -98 -52 -88 -56C-36 -74 36 -74 88 -56C98 -52 104 -44 102 -34C100 -26 92 -26 84 -30C36 -50 -36 -50 -84 -30C-92 -26 -100 -26 -102 -34Z",
      "steel",
      { shift: [-3, -5] },
    ),
  ];
  return portrait({
    skin: "skinB",
    iris: "brown",
    suit: "red",
    mood: "grin",
    eyes: "keen",
    brow: 5,
    tilt: 4,
    hat: colander,
  });
}

/**
 * A lady in a pointed hat with a veil, over dark curls.
 */
export function lady(): string {
  // The veil starts near the tip of the cone and is listed before it, so it seems to hang down
  // from behind. The trim comes last and covers the lower edge of the cone.
  const hat = [
    part(
      "veil",
      "M40 -114C86 -116 114 -72 112 -22C114 16 104 46 114 86C94 76 84 50 82 14C82 -30 68 -74 36 -98Z",
      "white",
      { shift: [-6, -4], inside: stroke("M66 -98Q100 -60 98 40", white.shade, 6) },
    ),
    part(
      "cone",
      "M-82 -44C-60 -78 -10 -104 34 -118Q50 -122 56 -108C62 -84 76 -62 90 -40C40 -62 -40 -62 -82 -44Z",
      "pink",
      {
        shift: [-10, -8],
        inside: [
          [-22, -72],
          [14, -84],
          [50, -74],
          [34, -104],
        ]
          .map(([x, y]) => fill(heart(x, y, 9), white.base))
          .join(""),
      },
    ),
    part(
      "trim",
      "M-94 -34Q-96 -44 -86 -48C-34 -64 38 -64 88 -46Q98 -42 96 -32C44 -50 -44 -50 -94 -34Z",
      "gold",
      { shift: [-3, -4] },
    ),
  ];
  return portrait({
    skin: "skinD",
    iris: "plum",
    suit: "pink",
    mood: "smile",
    lashes: true,
    hair: hair.curls("night"),
    hat,
  });
}

/** One of his own arrows has come back. */
export const archer = () =>
  portrait({
    skin: "skinC",
    iris: "green",
    suit: "green",
    mood: "grin",
    eyes: "wink",
    noEar: true,
    hat: [
      ...hats.hood("green"),
      part("shaft", limb(-46, -74, -68, -100, 4.5), "cream", { shift: [-1, -1] }),
      part(
        "sucker",
        moved("M-17 0C-16 -10 -6 -14 0 -14C6 -14 16 -10 17 0Q0 7 -17 0Z", {
          x: -43,
          y: -68,
          turn: -38,
        }),
        "red",
        { shift: [-3, -3] },
      ),
      part("feather", "M-2 -70C8 -104 50 -116 84 -98C78 -66 44 -52 8 -58Z", "white", {
        shift: [-4, -4],
        over: stroke("M8 -64Q36 -82 62 -90", white.line, 5),
      }),
    ],
  });

/** The opening runs the other way round than the cowl, so that it stays open. */
const COWL_OPENING =
  "M-4 -72C-56 -72 -90 -36 -92 12C-92 60 -60 90 -4 90C54 90 92 60 94 12C92 -36 48 -72 -4 -72Z";
/**
 * Cowl and opening are one path. They run in opposite directions, so by SVG's usual fill rule
 * their turns add up to 1 - 1 = 0 within the opening, and the face shows through.
 */
const COWL = `M-116 140C-122 90 -124 30 -112 -24C-100 -80 -46 -106 14 -118C64 -112 100 -78 112 -24C124 30 122 90 116 140Z${COWL_OPENING}`;

/**
 * The friar's cowl is lined by a dark stroke along its opening; at a width of 22 it reaches 11
 * units to either side of that edge. The hand follows the cookie in the front list, so the fingers
 * lie over it. The two cheeks at -72 and 50 differ in width because the head is turned.
 */
export const friar = () =>
  portrait({
    skin: "skinA",
    suit: "wood",
    mood: "oh",
    eyes: "happy",
    noEar: true,
    onFace:
      spot(-72, 50, 24, 19, CHEEK, 0.5) +
      spot(50, 52, 28, 21, CHEEK, 0.5) +
      dot(-34, 74, 3, biscuit.line) +
      dot(4, 76, 3, biscuit.line),
    hat: [
      part("cowl", COWL, "wood", {
        shift: [-14, -10],
        inside: stroke(COWL_OPENING, chocolate.base, 22),
      }),
    ],
    front: [cookie(74, 226, 24), ...hand(-1, [98, 238, { turn: -30 }], "skinA")],
  });

/**
 * The king's fur collar, in units of the canvas and therefore centred on 128. Its dark tails stand
 * 34 units apart, and those with an odd index, at 94 and 162, hang 8 units lower than the rest.
 */
const ermine: Part = part(
  "ermine",
  "M30 236C60 206 196 206 226 236C238 262 200 272 128 272C56 272 18 262 30 236Z",
  "white",
  {
    shift: [-5, -6],
    over: [60, 94, 128, 162, 196]
      .map((x, i) => spot(x, i % 2 ? 244 : 236, 4, 7, tones.night.base))
      .join(""),
  },
);

/**
 * The king's jewels sit in mirrored pairs around the middle one. They drop from -64 in the middle
 * to -46 at the sides, because the lower edge of the crown does the same, from about -47 to -26.
 * Move one without the other and the jewels leave the band.
 */
export const king = () =>
  portrait({
    skin: "skinD",
    iris: "teal",
    suit: "red",
    mood: "dummy",
    clothes: [ermine],
    tilt: -3,
    hat: [
      part(
        "crown",
        "M-98 -26L-90 -84L-60 -66L-46 -106L-20 -78L0 -117L20 -78L46 -106L60 -66L90 -84L98 -26C40 -54 -40 -54 -98 -26Z",
        "gold",
        {
          shift: [-12, -7],
          over:
            outlined(oval(0, -64, 12, 13), red.base, gold.line) +
            [-42, 42].map((x) => outlined(oval(x, -58, 9), tones.sky.base, gold.line)).join("") +
            [-76, 76].map((x) => outlined(oval(x, -46, 7), green.base, gold.line)).join(""),
        },
      ),
    ],
  });

/**
 * The bun is listed before the swept hair, so the hair lies over its lower edge. The tiara is
 * drawn around 0 like the head, but the necklace, as a piece of clothing, around 128.
 */
export const queen = () =>
  portrait({
    skin: "skinC",
    iris: "amber",
    suit: "purple",
    mood: "smile",
    eyes: "soft",
    lashes: true,
    hair: [part("bun", oval(8, -92, 40, 24), "chocolate", { shift: [-8, -6] }), ...hair.swept()],
    hat: [
      part(
        "tiara",
        "M-72 -52L-66 -76L-42 -72L-28 -92L0 -104L28 -92L42 -72L66 -76L72 -52C30 -70 -30 -70 -72 -52Z",
        "gold",
        {
          shift: [-8, -5],
          over: outlined(heart(0, -80, 12), pink.base, gold.line),
        },
      ),
    ],
    clothes: [
      part("necklace", "M84 226C100 248 156 248 172 226L178 236C160 264 96 264 78 236Z", "gold", {
        shift: [-3, -4],
      }),
    ],
  });

/**
 * The jester's two sides swap their colours. The left half of the suit, up to 128, is filled with
 * purple over the gold, to match the purple horn above it; the other side stays gold.
 */
export function jester(): string {
  // One horn of the cap with the bell at its tip, drawn for the left and mirrored for the right.
  // It is called once for each side instead of going through pair, since each side needs tones of
  // its own.
  const horn = (mirror: boolean) =>
    place(
      [
        part(
          "horn",
          "M10 -40C4 -92 -30 -118 -66 -116C-100 -112 -120 -78 -114 -44C-108 -34 -98 -38 -97 -48C-94 -66 -86 -70 -78 -58L-70 -36Z",
          mirror ? "gold" : "purple",
          { shift: [-9, -8] },
        ),
        part("bell", oval(-104, -30, 13), mirror ? "purple" : "gold", {
          shift: [-3, -3],
          over: stroke("M-110 -26h12", chocolate.base, 4),
        }),
      ],
      { mirror },
    );
  // The horns lie over the cap, and the band over the roots of both. In the clothes the collar
  // comes after the plug for the same reason.
  return portrait({
    skin: "skinD",
    iris: "teal",
    suit: "gold",
    onSuit: fill("M0 190H128V280H0Z", tones.purple.base),
    mood: "tongue",
    eyes: "wink",
    hat: [
      part("cap", "M-80 -36C-76 -76 -40 -98 0 -98C40 -98 76 -76 80 -36Z", "purple"),
      ...horn(false),
      ...horn(true),
      part(
        "band",
        "M-92 -22Q-96 -38 -84 -44C-36 -66 36 -66 84 -44Q96 -38 92 -22C40 -46 -40 -46 -92 -22Z",
        "red",
        { shift: [-3, -5] },
      ),
    ],
    clothes: [
      plug(40, 81, 3),
      part(
        "collar",
        "M40 226L62 256L84 232L106 262L128 236L150 262L172 232L194 256L216 226C180 204 76 204 40 226Z",
        "red",
        { shift: [-4, -5] },
      ),
    ],
  });
}

/**
 * Dark glasses hide the eyes of this one. Both lenses are one path and so share one outline; the
 * left is 56 units wide and the right 64, as the head is turned, and only the right side shows an
 * arm, from 56 to 92. The tuft of hair goes in where others have a hat.
 */
export const babyKing = () =>
  portrait({
    skin: "skinA",
    suit: "night",
    mood: "smirk",
    eyes: "shut",
    tilt: 5,
    hat: hair.tuft(),
    onFace:
      outlined(
        "M-84 4Q-54 -6 -28 4Q-24 46 -54 46Q-82 46 -84 4ZM-8 4Q24 -8 56 4Q56 48 24 48Q-8 46 -8 4Z",
        tones.night.shade,
        tones.night.line,
        6,
      ) +
      stroke("M-28 6Q-18 0 -8 6M56 6L92 0", tones.night.line, 7) +
      stroke("M-70 12L-60 30M8 12L20 32", "#ffffff", 6, { opacity: 0.8 }),
    clothes: [
      part("shirt", "M92 214L128 262L164 214Z", "white"),
      part(
        "bow-tie",
        "M122 238L92 226Q84 242 92 258L122 248H134L164 258Q172 242 164 226L134 238Z",
        "red",
        { shift: [-3, -4] },
      ),
    ],
  });
