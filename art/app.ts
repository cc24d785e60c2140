/*
 * Draws the app's own pictures as SVG markup: the studio logo, the splash, the icons and the
 * notification shape. APP_PICTURES ties each name to a canvas size and a drawing function, and
 * appDocument looks the name up and hands both to svg. The splash is the logo made smaller; the
 * icons share one Crawler, placed large for the full square or by SAFE for the two adaptive
 * layers.
 */
import { fill, spot, stroke } from "./blocks/details";
import { figure, type Look, type Part, part, place, set, svg } from "./blocks/figure";
import { hats } from "./blocks/headwear";
import { head } from "./blocks/head";
import { star } from "./blocks/marks";
import { oval } from "./blocks/outlines";
import { round, transform } from "./blocks/path";
import { CHEEK, EYE, tones } from "./blocks/tones";
import { bottle } from "./blocks/treats";

interface AppPicture {
  /** Canvas units along each side, and pixels of the file unless it says otherwise. */
  size: number;
  /**
   * Left out, the file has one pixel per unit. The favicon sets 64 and so reuses the icon's
   * drawing on its 1024 unit canvas.
   */
  pixels?: number;
  draw: () => string;
}

const LOGO_LOOK: Look = { contour: 12, inner: 7, shift: [-16, -12] };
const ICON_LOOK: Look = { contour: 28, inner: 12, shift: [-20, -20] };

/** The studio's name under a sleeping moon, for a dark ground. */
function studioLogo(): string {
  const { gold, blue, white, purple } = tones;
  // Drawn in canvas units like the moon's outline, not relative to it: whoever moves the moon must
  // move these numbers too.
  const face =
    spot(352, 342, 26, 17, CHEEK, 0.55) +
    stroke("M302 282q25 25 54 4", EYE, 12) +
    stroke("M292 354q20 22 42 8", gold.line, 10);
  const moon = part(
    "moon",
    "M432 132C300 92 188 190 196 316C204 438 318 522 440 490C482 479 516 456 538 426C440 440 372 384 366 306C361 236 388 172 432 132Z",
    "gold",
    { over: face },
  );
  const cap = [
    part(
      "cap",
      "M214 212C226 118 318 42 430 66C520 86 574 160 566 250C564 270 540 268 536 250C526 204 500 176 462 166C478 178 484 192 482 210C394 158 296 166 214 212Z",
      "blue",
      {
        inside: `<path d="M286 60Q420 96 450 190M206 130Q330 110 392 186M400 40Q520 96 560 200" fill="none" stroke="${tones.sky.light}" stroke-width="26"/>`,
      },
    ),
    part(
      "cuff",
      "M190 216C184 190 200 178 222 168C312 124 410 126 486 172C506 186 508 208 494 224C480 236 466 228 450 220C386 188 312 192 244 232C218 246 196 244 190 216Z",
      "white",
    ),
    part("bobble", oval(552, 276, 34), "white"),
  ];
  const stars = [
    [640, 150, 34, 12],
    [118, 250, 24, -14],
    [618, 400, 22, 8],
  ].map(([x, y, r, turn]) => part("star", star(x, y, r, turn), "gold", { shift: [-5, -5] }));
  const name = (dy: number, color: string, more = "") =>
    `<text x="390" y="${672 + dy}" fill="${color}"${more}>Belvoka</text>`;
  const edge = ` stroke="${purple.line}" stroke-width="26" stroke-linejoin="round"`;
  // Later text covers earlier text, so the order matters. Both outlined copies come first, at
  // baselines 684 and 672; then blue at 683 and white at 672, which leaves blue showing up to 11
  // units below the white letters. Outlines drawn last would eat 13 units into the letters.
  return `${figure([...stars, moon, ...cap], LOGO_LOOK)}
  <g font-family="Lilita One" font-size="182" text-anchor="middle">${name(12, purple.line, edge)}${name(0, purple.line, edge)}${name(11, blue.base)}${name(0, white.base)}</g>`;
}

/** Phones cut the picture of the first moment to a circle of 192 of its 260 points. */
const splash = () => set(studioLogo(), { x: 141, y: 148, scale: 0.64 });

/** The Crawler under a red saucepan; the head's middle at (x, y). */
function crawler(x: number, y: number, scale: number): Part[] {
  const at = { x, y, scale, turn: -4 };
  const face = head(at, { skin: "skinB", iris: "blue", mood: "dummy", eyes: "keen", brow: 7 });
  // The inner placing works in head units and must come first; the outer one then carries the pan
  // along with the head. At scale 4.5 the lift of 8 becomes 36 canvas units.
  return [...face, ...place(place(hats.saucepan(132, -122, "red"), { y: -8, squash: 0.82 }), at)];
}

/** The Crawler fills the square. */
function icon(): string {
  const sky = `<linearGradient id="sky" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="#2b3fb8"/><stop offset="1" stop-color="#8a3fd6"/></linearGradient>`;
  // Twelve wedges start 30 degrees apart and are 14 wide, leaving gaps of 16. For i = 3 the edges
  // lie at 83 and 97 degrees, which points straight down because y grows downwards. The radius of
  // 900 exceeds the 789 units from (512, 600) to the farthest corner, so the outer ends stay out
  // of sight.
  const beams = Array.from({ length: 12 }, (_, i) => {
    const edge = (turn: number) => {
      const angle = ((i * 30 + turn) * Math.PI) / 180;
      return `${round(512 + 900 * Math.cos(angle))} ${round(600 + 900 * Math.sin(angle))}`;
    };
    return `M512 600L${edge(-7)}L${edge(7)}Z`;
  });
  return [
    `<defs>${sky}</defs>`,
    fill("M0 0H1024V1024H0Z", "url(#sky)"),
    fill(beams.join(""), "#ffffff", 0.09),
    figure(crawler(498, 590, 4.5), ICON_LOOK),
  ].join("\n");
}

/** Launchers cut it to a shape of their own: only the middle two thirds are safe. */
const SAFE = { x: 478, y: 578, scale: 1.92 };
const safeCrawler = () => crawler(SAFE.x, SAFE.y, SAFE.scale);

const adaptiveForeground = () =>
  figure(safeCrawler(), { contour: 16, inner: 7, shift: [-12, -12] });

/** One colour for themed launchers: eyes, dummy and the pan's edge are left open. */
function adaptiveMonochrome(): string {
  const parts = safeCrawler();
  // Found by name: if the saucepan's rim were called something else, the list would be empty and
  // the pan's edge would close up without an error.
  const rim = parts.filter(({ name }) => name === "pan-rim").map(({ outline }) => outline);
  const open = (path: string) => `<path d="${path}" fill="none" stroke="#000" stroke-width="15"/>`;
  // In head units, which transform(SAFE) turns into canvas units: the left eye's x of -52 lands at
  // 478 - 52 * 1.92, about 378. Each white glint must follow its black oval, or it would be
  // covered.
  const eyes = [
    [-52, 14.5],
    [22, 17],
  ].map(([x, rx]) => spot(x, 18, rx, 22, "#000") + spot(x - 5, 9, 6.5, 7, "#fff"));
  const dummy = `<ellipse cx="-14" cy="57" rx="25" ry="17" fill="none" stroke="#000" stroke-width="7"/>${spot(-14, 56, 9, 7, "#000")}`;
  // White in the mask keeps the final square, black cuts it away, and so does whatever is left
  // unpainted. The outlines are already in canvas units, so only the eyes and the dummy need the
  // transform.
  return `<mask id="face" maskUnits="userSpaceOnUse" x="0" y="0" width="1024" height="1024">
    <g fill="#fff">${parts.map(({ outline }) => `<path d="${outline}"/>`).join("")}</g>
    ${rim.map(open).join("")}
    <g transform="${transform(SAFE)}">${eyes.join("")}${dummy}</g>
  </mask>
  <path d="M0 0H1024V1024H0Z" fill="#fff" mask="url(#face)"/>`;
}

/** A milk bottle as a plain shape. */
function notification(): string {
  // Relies on the bottle listing its body, ring and teat first, in this order.
  const [body, ring, teat] = bottle(48, 92, 0.84).map(({ outline }) => outline);
  // The stroke of 8 lies half inside the ring. Filling the ring again restores that half and
  // leaves a seam of 4 units around it.
  return `<mask id="seams" maskUnits="userSpaceOnUse" x="0" y="0" width="96" height="96">
    <path d="${body}${teat}" fill="#fff"/><path d="${ring}" fill="#fff" stroke="#000" stroke-width="8"/><path d="${ring}" fill="#fff"/>
  </mask>
  <path d="M0 0H96V96H0Z" fill="#fff" mask="url(#seams)"/>`;
}

/** Pictures of the app itself, as PNG files: phones' own tools read no others. */
export const APP_PICTURES: Record<string, AppPicture> = {
  "studio-logo": { size: 780, draw: studioLogo },
  splash: { size: 780, draw: splash },
  icon: { size: 1024, draw: icon },
  "adaptive-foreground": { size: 1024, draw: adaptiveForeground },
  "adaptive-monochrome": { size: 1024, draw: adaptiveMonochrome },
  notification: { size: 96, draw: notification },
  favicon: { size: 1024, pixels: 64, draw: icon },
};

export const appDocument = (name: string) => {
  // A name that is not in the table throws here, before anything is drawn.
  const { size, pixels = size, draw } = APP_PICTURES[name];
  return svg({ width: size, height: size, pixels: [pixels, pixels] }, `app/${name}`, draw);
};
