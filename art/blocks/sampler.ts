/*
 * Builds one SVG sheet that shows drawing blocks side by side, each with its name beneath. A list
 * of names and parts is made afresh on each call and then laid out row by row, so the order of the
 * list is the order on the sheet. The drawings keep to the coordinates of their own cell, and a
 * group around each moves it to its place. Irises and hats are read from their objects and so
 * appear by themselves, while the other blocks are named by hand.
 */
import {
  awning,
  bricks,
  bunting,
  chimney,
  door,
  flag,
  parapet,
  porthole,
  turret,
  valance,
  window,
} from "./architecture";
import { hero, trooper } from "./baby";
import { figure, type Look, looks, type Part, part, place, svg } from "./figure";
import { leaves } from "./foliage";
import { hair } from "./hair";
import { hats } from "./headwear";
import { type Eyes, head, type Mood } from "./head";
import { hand, shoe } from "./limbs";
import { heart, moon, star } from "./marks";
import { feet, type Lids, monsterHead, nappy } from "./monster";
import { limb, oval, softPolygon } from "./outlines";
import { patchwork } from "./patchwork";
import { brokenWall } from "./ruins";
import { lily } from "./scenery";
import {
  bell,
  bellTiles,
  box,
  cone,
  coneSeams,
  dome,
  drum,
  grid,
  icing,
  softBox,
  tower,
} from "./solids";
import { type Iris, irises, tones } from "./tones";
import { ball, bucket, duck, fish, frog, paperBoat, teddy } from "./toys";
import * as treats from "./treats";

/**
 * The drawings below use fixed numbers, such as 65 for the middle, that fit a cell of 130. Another
 * value here would space the cells differently but leave the drawings as they are.
 */
const CELL = 130;
const COLUMNS = 9;

/**
 * Head and hat take this same placing, which keeps a hat on its head whatever the numbers are.
 */
const headAt = { x: 65, y: 86, scale: 0.36 };
/**
 * The hat's parts follow the head's in the list. Plaits go the other way: they are put in front of
 * a head with no hat, with the same scale and place written out as numbers.
 */
const wearing = (hat: Part[], onFace = "") => [
  ...head(headAt, { skin: "skinB", onFace }),
  ...place(hat, headAt),
];
/**
 * Brings the origin of the parts to (x, y), by default the middle of the cell near its foot. The
 * hero's foot at 334, scaled by 0.32 and moved by 4, comes to about 111 and so stays inside the
 * 130.
 */
const small = (parts: Part[], scale: number, x = 65, y = 118) => place(parts, { x, y, scale });

/** Every block once, in a cell of 130 × 130 units. */
function samples(): [name: string, parts: Part[], look?: Look][] {
  // The type rejects a wrong name but does not ask for a complete list. A mood added to the heads
  // must be added here as well, or the sheet lacks its face.
  const moods: Mood[] = [
    "smile",
    "open",
    "grin",
    "shout",
    "laugh",
    "smirk",
    "sleep",
    "dummy",
    "frown",
    "oh",
    "tongue",
    "fangs",
  ];
  // Written out by hand like the moods, so a new kind of eyes needs its entry here.
  const eyes: Eyes[] = ["keen", "soft", "sleepy", "shut", "happy", "wink"];
  // Outline and inner lines must get the same solid, or seams and tiles would miss the sides of
  // the roof. The 5 given to the bell's tiles falls by two from row to row: 5, 3, 1, and the
  // fourth row stays empty.
  const roof = [65, 90, 46, 70] as const;
  // A cube of one unit on this grid reaches from x 35 to 95 and from y 14 to 80, so it fits the
  // cell and keeps clear of the name.
  const corner = grid(65, 50, 30);
  return [
    ["limb", [part("limb", limb(30, 100, 95, 35, 18, 12), "blue")]],
    [
      "softPolygon",
      [
        part(
          "soft",
          softPolygon(
            [
              [25, 100],
              [65, 25],
              [105, 100],
            ],
            14,
          ),
          "green",
        ),
      ],
    ],
    [
      "tower",
      [
        tower("tower", [65, 100, 40, 60], "cream", {
          inside: bricks([65, 100, 40, 60], tones.cream.shade),
        }),
      ],
    ],
    ["drum", drum("drum", [65, 95, 42, 50], "biscuit")],
    ["dome", [dome("dome", [65, 90, 46, 60], "chocolate")]],
    ["cone", [cone("cone", roof, "red", { inside: coneSeams(roof, tones.red.line) })]],
    ["bell", [bell("bell", roof, "red", { inside: bellTiles(roof, tones.red.line, 5) })]],
    [
      "icing",
      [
        dome("dome", [65, 84, 48, 60], "chocolate"),
        icing("icing", [65, 76, 44, 55], "pink", [12, 20, 10, 24, 12]),
      ],
    ],
    ["box", box("box", corner, [0, 0, 0], [1, 1, 1], "orange")],
    ["softBox", [softBox("box", corner, [0, 0, 0], [1, 1, 1], "orange")]],
    [
      "star moon heart",
      [
        part("s", star(30, 65, 26), "gold"),
        part("m", moon(68, 65, 22), "purple"),
        part("h", heart(104, 65, 20), "red"),
      ],
    ],
    ["door", door(65, 110)],
    ["window porthole", [window(40, 60), porthole(90, 66)]],
    ["awning", [awning(25, 105, 50)]],
    [
      "valance bunting",
      [valance(65, 50, 48, 15, "blue"), ...bunting([14, 90], [116, 90], 14, ["red", "gold"])],
    ],
    ["turret", turret([65, 105, 24, 44], { rim: "gold" })],
    ["brokenWall", brokenWall([65, 85, 48, 40], "sky", [1, 0.6, 0.9, 0.4, 0.8, 1])],
    ["flag chimney", [...flag(30, 110, 70), ...chimney(95, 110, 60)]],
    ["merlons", [...drum("drum", [65, 90, 48, 30], "cream"), parapet([65, 60, 48], 18, "cream")]],
    ["cookie cherry", [treats.cookie(40, 65, 26), ...treats.cherry(98, 70)]],
    ["wheat", treats.wheat(65, 115)],
    ["bottle", treats.bottle(65, 118)],
    ["plaster", [treats.plaster(65, 65)]],
    ["balloon", treats.balloon(65, 118, 45, 28, "purple")],
    ["pillow", [treats.pillow(65, 65)]],
    [
      "block",
      [...treats.block(36, 80, 50, "blue", "star"), ...treats.block(94, 80, 50, "red", "heart", 8)],
    ],
    ["candy lollipop", [...treats.candy(42, 70, 22), ...treats.lollipop(100, 115, 60, 22)]],
    ...moods.map((mood): [string, Part[]] => [
      `face ${mood}`,
      head({ x: 62, y: 66, scale: 0.5 }, { skin: "skinA", mood }),
    ]),
    ...eyes.map((kind): [string, Part[]] => [
      `eyes ${kind}`,
      head({ x: 62, y: 66, scale: 0.5 }, { skin: "skinD", eyes: kind }),
    ]),
    ...(Object.keys(irises) as Iris[]).map((iris): [string, Part[]] => [
      `iris ${iris}`,
      head({ x: 62, y: 66, scale: 0.5 }, { skin: "skinB", iris }),
    ]),
    [
      "mitten fist up",
      [
        ...hand(-1, [26, 70], "skinA"),
        ...hand(-1, [66, 70, { shape: "fist" }], "skinB"),
        ...hand(-1, [104, 70, { shape: "up" }], "skinC"),
      ],
    ],
    ["shoe", shoe([72, 66], "red")],
    ...(["parted", "tousled", "tuft", "curls", "puffs", "swept", "bun", "plaits"] as const).map(
      (kind): [string, Part[]] => [
        `hair.${kind}`,
        kind === "plaits"
          ? [...small(hair.plaits(), 0.36, 65, 86), ...wearing([])]
          : wearing(hair[kind]()),
      ],
    ),
    ...Object.entries(hats).map(([kind, hat]): [string, Part[]] => [
      `hats.${kind}`,
      wearing(
        kind === "hood" ? hats.hood("green") : (hat as () => Part[])(),
        kind === "paper" ? hair.lock() : "",
      ),
    ]),
    [
      "trooper",
      small(
        trooper({
          x: 0,
          skin: "skinC",
          suit: "green",
          farHand: [-60, 300],
          nearHand: [66, 262, { shape: "up" }],
        }),
        0.32,
        65,
        4,
      ),
      looks.icon,
    ],
    [
      "hero",
      small(
        hero({
          x: 0,
          skin: "skinD",
          suit: "orange",
          lean: 6,
          farHand: [-76, 230, { bow: 8 }],
          nearHand: [46, 262, { bow: 22 }],
          nearFoot: [56, 334, { turn: -28 }],
        }),
        0.32,
        65,
        4,
      ),
      looks.icon,
    ],
    ...(["grumpy", "sleepy", "shut"] as Lids[]).map((lids): [string, Part[]] => [
      `monster ${lids}`,
      monsterHead({ x: 65, y: 66, scale: 0.5 }, "green", { lids }),
    ]),
    ["feet nappy", [...small(feet(30, "green"), 1), ...small(nappy(-70, 50, 50), 1)]],
    ["leaves", [leaves("green", 1, [48, 72, 28], [82, 60, 34], [74, 88, 24])]],
    [
      "patchwork",
      [
        part("quilt", oval(65, 65, 50), "white", {
          flat: "base",
          inside: patchwork(5, 5, 40, [
            ["pink", "sky", "gold"],
            ["gold", "pink", "sky"],
            ["sky", "gold", "pink"],
          ]),
        }),
      ],
    ],
    ["ball bucket", [...small(ball(), 1, 35), ...small(bucket(), 1, 95)]],
    ["teddy", small(teddy(), 1, 65, 118)],
    ["frog lily", [...small(frog(), 0.9, 38, 100), ...small(lily(), 0.75, 94, 96)]],
    ["duck", small(duck(), 1, 60, 80)],
    ["boat fish", [...small(paperBoat(), 0.8, 45, 60), ...small(fish(), 0.8, 90, 115)]],
  ];
}

/** One sheet with every block and its name, to pick from. */
export function sampler(): string {
  const cells = samples();
  // Rounds up, so that a last row that is not full still gets its height: 82 cells take 10 rows.
  const rows = Math.ceil(cells.length / COLUMNS);
  // The 18 units added to each row hold the name, whose baseline at 142 lies below the drawing.
  const [width, height] = [COLUMNS * CELL, rows * (CELL + 18)];
  return svg({ width, height, pixels: [width, height] }, "blocks", () => {
    // An entry without a look of its own is drawn with the icon look.
    const drawn = cells.map(([name, parts, look = looks.icon], i) => {
      // Fills a row before it starts the next: index 20 is column 2 of row 2, counted from 0, so x
      // is 260 and y is 296.
      const [x, y] = [(i % COLUMNS) * CELL, Math.floor(i / COLUMNS) * (CELL + 18)];
      return `<g transform="translate(${x} ${y})">${figure(parts, look)}<text x="65" y="142" text-anchor="middle">${name}</text></g>`;
    });
    // The background must come first, because SVG paints in the order of the text. The font is set
    // once on the group, and the names inherit it.
    return `<rect width="100%" height="100%" fill="${tones.grass.light}"/><g font-family="Lilita One" font-size="14">${drawn.join("\n")}</g>`;
  });
}
