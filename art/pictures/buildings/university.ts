/*
 * Draws a school at three stages of growth and once as a wreck, each returned as a single string.
 * Most props are drawn around 0, 0 and then moved, turned or scaled by place, which lets the looks
 * share them; the towers, walls and doors take their position directly. Each list runs from back
 * to front, and many props rely on a later part to hide their lower end. When a wall changes
 * height, the book and the shadow under it have to move along.
 */
import { building, door, eavesShadow, window } from "../../blocks/architecture";
import { dot, fill, shine, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { moon, star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { brokenWall, ruin } from "../../blocks/ruins";
import { dome, type Round, tower } from "../../blocks/solids";
import { EYE, type ToneName, tones } from "../../blocks/tones";

const { gold, green, purple, red, sky, white } = tones;

/** An open picture book lying on 0, 0, 268 wide, a ribbon hanging out of it. */
function openBook(): Part[] {
  // One outline serves both pages: side is -1 for the left and 1 for the right, and multiplies the
  // x values. The drawing is not mirrored, so it must already lie on its own side.
  const page = (side: -1 | 1, drawing: string) => {
    // The lower edge of a page, raised by up. It opens with its own M, so it can begin the outline
    // or be strung together as separate lines; 5 and 11 give the edges of further sheets.
    const edge = (up: number) =>
      `M0 ${-4 - up}C${20 * side} ${-40 - up} ${78 * side} ${-44 - up} ${120 * side} ${-22 - up}`;
    // The shift stays negative on both sides, so it does not mirror with the outline.
    return part(
      "page",
      `${edge(0)}L${104 * side} -112C${70 * side} -128 ${20 * side} -124 0 -94Z`,
      "white",
      {
        shift: side < 0 ? [-5, 0] : [-12, 0],
        inside: stroke(edge(5) + edge(11), white.shade, 3) + drawing,
      },
    );
  };
  // Every x here is negative, which keeps the picture on the left page. Each t repeats the first
  // curve mirrored, so one q is enough for a whole wave.
  const picture =
    fill(moon(-72, -84, 20), gold.base) +
    fill(star(-40, -70, 11) + star(-92, -56, 8), gold.base) +
    stroke("M-100 -44q12 -10 24 0t24 0t24 -2", sky.base, 6);
  // Three lines of writing 18 apart, all on positive x for the right page; the last one ends
  // early, like the end of a paragraph.
  const scribble = stroke(
    "M22 -98q10 -8 20 -6t20 -4t20 -2M22 -80q10 -10 20 -8t20 -4t26 0M24 -62q10 -10 20 -8t20 -4",
    white.line,
    5,
  );
  // The ribbon comes first, so only the piece hanging below the spine shows, from about 12 down to
  // 42. The cover reaches 134 to each side and the pages 120, which leaves a purple border.
  return [
    part("ribbon", "M-8 0H8V42L0 34L-8 42Z", "red", { shift: [-3, 0] }),
    part(
      "cover",
      "M0 12C24 -26 80 -30 134 -6L116 -118C76 -136 20 -130 0 -100C-20 -130 -76 -136 -116 -118L-134 -6C-80 -30 -24 -26 0 12Z",
      "purple",
    ),
    page(-1, picture),
    page(1, scribble),
  ];
}

/** A bookworm with round glasses, looking over the edge at 0, 0. */
export function bookworm(): Part[] {
  // At -9 and 9 with a radius of 9 the two lenses touch at 0, where their frames run together into
  // the bridge.
  const lens = (x: number) =>
    `<circle cx="${x}" cy="-28" r="9" fill="#ffffff" stroke="${red.base}" stroke-width="4"/>` +
    dot(x, -27, 4, EYE);
  // The body reaches 8 below 0, so whatever it peeps over has to come later in the list to hide
  // that end.
  return [
    part("worm", limb(0, 8, 0, -26, 15, 18), "green", {
      shift: [-5, -4],
      inside: stroke("M-20 -4q20 8 40 0", green.shade, 4),
      over: lens(-9) + lens(9) + stroke("M-5 -13q5 4 10 0", green.line, 3),
    }),
  ];
}

/** A pencil standing on 0, 0 as a chimney. */
function pencil(height: number): Part[] {
  // Up is negative, so a height of 172 puts the tip at -172. The top 30 are the sharpened cone, so
  // the height must stay above 30 for any gold to remain.
  const tip = -height;
  return [
    part("pencil", `M-13 0V${tip + 30}H13V0Z`, "gold", {
      shift: [-7, 0],
      inside: stroke(`M-4 0V${tip + 20}M5 0V${tip + 20}`, gold.shade, 3),
    }),
    part(
      "wood",
      `M-13 ${tip + 30}L-3 ${tip + 2}Q0 ${tip - 3} 3 ${tip + 2}L13 ${tip + 30}Q0 ${tip + 38} -13 ${tip + 30}Z`,
      "cream",
      {
        shift: [-5, 0],
        inside: dot(0, tip, 9, red.base),
      },
    ),
  ];
}

/** The Story School, first look: a round school under an open book. */
export function university(): string {
  const wall: Round = [256, 342, 100, 100];
  // The pencil's foot at 250 and the worm's lower end are hidden by the book, which therefore
  // follows them.
  return building([
    ...place(pencil(172), { x: 340, y: 250, turn: 7 }),
    ...place(bookworm(), { x: 176, y: 142, turn: -8 }),
    tower("wall", wall, "sky", { inside: eavesShadow(256, 230, 116, "sky") }),
    ...place(openBook(), { x: 256, y: 268 }),
    ...door(186, 380, { lean: 8, tone: "red" }),
    window(328, 322, 13, 22),
  ]);
}

/** Second look: an observatory looks over the book. */
export function universityDome(): string {
  // The wall is 16 lower than in the first look, so the book moves from 268 to 284 and the shadow
  // from 230 to 246.
  const wall: Round = [256, 342, 104, 84];
  return building([
    ...place(pencil(140), { x: 152, y: 264, turn: -6 }),
    ...observatory([278, 250, 70, 112]),
    ...place(bookworm(), { x: 190, y: 160, turn: -8 }),
    tower("wall", wall, "sky", { inside: eavesShadow(256, 246, 116, "sky") }),
    ...place(openBook(), { x: 256, y: 284 }),
    ...door(186, 382, { lean: 8, tone: "red" }),
    window(330, 328, 12, 20),
  ]);
}

/** A round tower under a dome with a telescope in its slit. */
function observatory(solid: Round): Part[] {
  const [x, y, r, h] = solid;
  const top = y - h;
  // The dome is a tenth wider than the tower, 77 against 70, and so overhangs it. The telescope
  // must follow the dome, as it starts within the slit, and the lens caps its far end.
  return [
    tower("tower", solid, "sky", { inside: eavesShadow(x, top + 8, r * 1.1, "sky") }),
    dome("dome", [x, top, r * 1.1, r * 0.95], "purple", {
      inside:
        stroke(
          `M${x + 8} ${top - r}Q${x + 28} ${top - r * 0.6} ${x + 26} ${top + 20}`,
          purple.line,
          26,
        ) + shine(`M${x - r * 0.78} ${top - r * 0.25}q6 -22 24 -30`, 8),
    }),
    part("telescope", limb(x + 20, top - 24, x + 62, top - 62, 12, 15), "gold", {
      shift: [-4, -5],
    }),
    part("lens", oval(x + 65, top - 65, 9, 15), "steel", { shift: [3, 3] }),
  ];
}

/**
 * The length has to match the % 6 in bookTower, and so does the list of offsets there.
 */
const SHELF: ToneName[] = ["red", "gold", "mint", "purple", "orange", "blue"];

/** Closed books piled on (x, y); their spines and pages show in turn. */
export function bookTower(
  x: number,
  y: number,
  width: number,
  count: number,
  first: number,
): Part[] {
  const thick = 25;
  return Array.from({ length: count }, (_, i) => {
    const low = y - i * thick;
    // Small sideways offsets make the pile look uneven. With first = 2 the lowest book of the
    // tower at 152, 68 wide, starts at 152 - 34 - 3 = 115 and is mint. A negative first would miss
    // both lists.
    const left = x - width / 2 + [0, 4, -3, 2, -4, 3][(i + first) % 6];
    const tone = SHELF[(i + first) % 6];
    // Moved right by 5 at full width, the pages leave cover at the left, top and bottom but run
    // out at the right edge.
    const pages = fill(roundRect(left + 5, low - thick + 6, width, thick - 12, 2), white.base);
    const bands = stroke(
      `M${left + 12} ${low - thick}v${thick}M${left + width - 12} ${low - thick}v${thick}`,
      tones[tone].light,
      5,
    );
    // The choice depends on i alone, so the lowest book shows its spine whatever first is.
    return part("book", roundRect(left, low - thick, width, thick, 6), tone, {
      shift: [-6, -4],
      inside: i % 2 ? pages : bands,
    });
  });
}

/** A round flask standing on 0, 0. */
const flask = (glass: ToneName, juice = ""): Part[] => [
  part("flask", "M-12 -82H12V-58C44 -48 44 0 14 0H-14C-44 0 -44 -48 -12 -58Z", glass, {
    shift: [-6, -4],
    inside: juice,
  }),
  part("lip", limb(-13, -82, 13, -82, 5), "white", { shift: [-2, -1] }),
];

/** The flask full of purple juice, boiling over. */
function boilingFlask(): Part[] {
  const bubbles = [
    [2, -92, 11],
    [-12, -104, 8],
    [10, -112, 9],
  ] as const;
  // The juice is a box with a wavy top at -34, wider than the bulb, which reaches about 36 to each
  // side; the flask's outline cuts it to shape.
  const juice =
    fill("M-50 -34Q-20 -42 0 -34T50 -34V10H-50Z", purple.base) + shine("M-24 -24q2 12 8 14", 5);
  // Bubbles come first, so the lowest one seems to rise from behind the lip.
  return [
    ...bubbles.map(([x, y, r]) =>
      part("bubble", oval(x, y, r), "purple", {
        shift: [-3, -3],
        over: dot(x - 3, y - 3, 2.4, "#ffffff"),
      }),
    ),
    ...flask("white", juice),
  ];
}

/** Third look: three towers of books, a flask boiling on the highest. */
export function universityTowers(): string {
  const wall: Round = [256, 342, 104, 92];
  // The props on the piles depend on the counts: three books of 25 on 234 end at 159, and the
  // flask stands at 162. Adding a book means raising what stands on it by 25.
  return building([
    ...bookTower(256, 234, 82, 3, 0),
    ...place(boilingFlask(), { x: 256, y: 162, scale: 0.86 }),
    ...place(bookworm(), { x: 150, y: 128, turn: -8 }),
    ...bookTower(152, 300, 68, 7, 2),
    ...bookTower(360, 300, 68, 6, 4),
    ...place(pencil(60), { x: 350, y: 153, turn: -8 }),
    ...place(pencil(48), { x: 370, y: 153, turn: 10 }),
    tower("wall", wall, "sky", { inside: eavesShadow(256, 242, 112, "sky") }),
    ...place(openBook(), { x: 256, y: 282, scale: 0.8 }),
    ...door(186, 380, { lean: 8, tone: "red" }),
    window(330, 326, 13, 20),
  ]);
}

/** The book has slid off its broken wall; a flask burnt black, and loose pages. */
export function universityRuin(): string {
  const sheet = (x: number, y: number, turn: number) =>
    place(
      [
        part("sheet", "M-22 -14L18 -18L24 12L-18 16Z", "white", {
          shift: [-3, -3],
          over: stroke("M-12 -4q8 -5 12 -2t14 -2M-9 6q8 -5 10 -2t10 -1", white.line, 3.4),
        }),
      ],
      { x, y, turn },
    );
  // The wall and door come first, so that the tilted book lies across them; the flask and sheets
  // are on the ground in front.
  return ruin(
    [
      ...brokenWall([250, 334, 100, 66], "sky", [1, 1.05, 0.8, 0.9, 0.62, 0.5, 0.6, 0.42, 0.3]),
      ...door(180, 372, { lean: 8, tone: "red", rise: 34 }),
      ...place(openBook(), { x: 290, y: 318, scale: 0.74, turn: 13 }),
      ...place(flask("night"), { x: 238, y: 398, scale: 0.72, turn: -10 }),
      ...sheet(140, 388, -14),
      ...sheet(330, 386, 12),
    ],
    [[392, 352]],
  );
}
