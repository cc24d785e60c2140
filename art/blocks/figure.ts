import { crescent } from "./details";
import { oval } from "./outlines";
import { girth, moved, type Placing, type Point, round, transform } from "./path";
import { grid, nameTag } from "./ruler";
import { INK, type Tone, type ToneName, tones } from "./tones";

/** One form of a figure. Parts are listed from back to front. */
export interface Part {
  name: string;
  outline: string;
  tone: Tone;
  /** How far the lit face moves towards the light; what it leaves shows as shade. */
  shift?: Point;
  /** A flat face in one colour of the tone, without a crescent of shade. */
  flat?: keyof Tone;
  /** Details cut off at the outline: stripes, crumbs, seams. */
  inside?: string;
  /** Details lying on top: a face, buttons. */
  over?: string;
  /** Lines thinner or thicker than the figure's. */
  weight?: number;
  /** Draws no contour around itself: it lies wholly on another part. */
  inlaid?: boolean;
  /** Its line is drawn in `over`: it flows into the part below. */
  open?: boolean;
}

type Details = Omit<Part, "name" | "outline" | "tone">;

export function part(
  name: string,
  outline: string,
  tone: ToneName | Tone,
  details: Details = {},
): Part {
  return { name, outline, tone: typeof tone === "string" ? tones[tone] : tone, ...details };
}

/** Closes a pinhole that the ground would shine through. List it before the parts around it. */
export const plug = (x: number, y: number, r: number): Part =>
  part("plug", oval(x, y, r), "night", { flat: "line" });

/** Widths of contour and inner lines, and the usual shade shift, by the size of the canvas. */
export interface Look {
  contour: number;
  inner: number;
  shift: Point;
  /** The contour's colour, where ink would push itself forward. */
  ink?: string;
}

export const looks = {
  baby: { contour: 8, inner: 3.5, shift: [-7, -7] },
  building: { contour: 7, inner: 3, shift: [-7, -7] },
  /** Castles and scenery, 320 units. */
  decor: { contour: 6, inner: 3, shift: [-6, -6] },
  /** Nodes, treasures, lairs, wizard, scout. */
  node: { contour: 8, inner: 3.5, shift: [-7, -7] },
  crib: { contour: 8, inner: 4, shift: [-14, -10] },
  wall: { contour: 9, inner: 4, shift: [-8, -4] },
  mapDecor: { contour: 4, inner: 2, shift: [-4, -4] },
  avatar: { contour: 7, inner: 3.5, shift: [-9, -8] },
  icon: { contour: 5, inner: 2.5, shift: [-5, -5] },
  /** Toys and children on the City's islands. */
  plant: { contour: 5, inner: 2.5, shift: [-7, -7] },
  /** Greenery on the City's islands stays behind the houses. */
  green: { contour: 4.5, inner: 2.5, shift: [-7, -7], ink: "#1f4f22" },
} satisfies Record<string, Look>;

/** Names given out in the picture being drawn: two cookies must not share one shape. */
let taken = new Map<string, number>();

function idFor(name: string): string {
  const count = (taken.get(name) ?? 0) + 1;
  taken.set(name, count);
  return count === 1 ? name : `${name}-${count}`;
}

/** For artists at work: each part tells its name. */
let named = false;

/** The whole picture as a document of so many pixels; with a grid to measure it by, if asked for. */
export function svg(
  canvas: { width: number; height: number; pixels: readonly [width: number, height: number] },
  title: string,
  draw: () => string,
  withGrid = false,
): string {
  taken = new Map();
  named = withGrid;
  const [width, height] = canvas.pixels;
  // pixels are whole numbers, so the shape may differ from the canvas's by a hair
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${canvas.width} ${canvas.height}" width="${width}" height="${height}" preserveAspectRatio="none">
  <!-- ${title} -->
${draw()}
${withGrid ? grid(canvas.width, canvas.height) : ""}</svg>
`;
}

/** Below this girth a form gets a smaller crescent of shade and a finer lit edge, or it would be nothing else. */
const FULL_GIRTH = 44;

/** Small pictures keep clean faces: a shadow or a lit edge would be a smudge there. */
const MODELLED = new Set<Look>([
  looks.baby,
  looks.building,
  looks.decor,
  looks.node,
  looks.crib,
  looks.wall,
]);

/** Leaves and keys: an edge along each of their outlines would show inside them. */
const isGrownTogether = (outline: string) => /m[^m]*m/i.test(outline);

/** What a form keeps of its tone's light along its upper left. */
function litEdge({ outline, tone, flat }: Part, share: number, look: Look): string {
  if (flat || share < 0.3 || !MODELLED.has(look) || isGrownTogether(outline)) return "";
  const width = look.contour * 0.5 * share;
  return crescent(outline, [width, width], tone.light, 0.8);
}

type Shape = Part & { id: string };

/** The shadow that a form throws on those behind it, to the lower right. */
function castShadow({ id }: Shape, behind: readonly Shape[], look: Look): string {
  if (!behind.length || !MODELLED.has(look)) return "";
  const clip = behind.map((shape) => `<use href="#${shape.id}"/>`).join("");
  const [x, y] = [round(look.contour * 0.7), round(look.contour * 1.15)];
  return `    <clipPath id="${id}-behind">${clip}</clipPath>
    <g clip-path="url(#${id}-behind)"><use href="#${id}" x="${x}" y="${y}" fill="${INK}" stroke="${INK}" stroke-width="${2 * look.inner}" stroke-linejoin="round" opacity=".17"/></g>`;
}

/** The parts as SVG: one silhouette in ink, then each form with line, shade, lit face and details. */
export function figure(parts: readonly Part[], look: Look): string {
  const shapes = parts.map((part) => ({ ...part, id: idFor(part.name) }));
  const defs = shapes.map(
    ({ id, outline }) => `    <path id="${id}" d="${outline}"/>
    <clipPath id="${id}-clip"><use href="#${id}"/></clipPath>`,
  );
  const contour = shapes
    .filter((shape) => !shape.inlaid)
    .map(({ id, weight }) => {
      const width = weight ? ` stroke-width="${round(2 * look.contour * weight)}"` : "";
      return `    <use href="#${id}"${width}/>`;
    });
  const { ink = INK } = look;
  const solid = shapes.filter((shape) => !shape.inlaid);
  const forms = shapes.map((shape) => {
    const { id, tone, flat, weight = 1 } = shape;
    const fill = flat ? tone[flat] : tone.shade;
    const share = Math.min(1, girth(shape.outline) / FULL_GIRTH);
    const [dx, dy] = shape.shift ?? [look.shift[0] * share, look.shift[1] * share];
    const lit = flat
      ? ""
      : `<use href="#${id}" x="${round(dx)}" y="${round(dy)}" fill="${tone.base}"/>`;
    const clipped = lit + (shape.inside ?? "") + litEdge(shape, share, look);
    return [
      `  <g id="part-${id}">`,
      castShadow(shape, solid.slice(0, Math.max(0, solid.indexOf(shape))), look),
      `    <use href="#${id}" fill="${fill}" stroke="${tone.line}" stroke-width="${shape.open ? 0 : round(2 * look.inner * weight)}" stroke-linejoin="round"/>`,
      // the fill again, so that only the outer half of the line stays
      `    <use href="#${id}" fill="${fill}"/>`,
      clipped && `    <g clip-path="url(#${id}-clip)">${clipped}</g>`,
      shape.over && `    ${shape.over}`,
      `  </g>`,
    ]
      .filter(Boolean)
      .join("\n");
  });
  return `  <defs>
${defs.join("\n")}
  </defs>
  <g fill="${ink}" stroke="${ink}" stroke-width="${2 * look.contour}" stroke-linejoin="round" stroke-linecap="round">
${contour.join("\n")}
  </g>
${forms.join("\n")}${named ? shapes.map(nameTag).join("") : ""}`;
}

/** The parts moved, scaled, turned or mirrored; their lines keep the figure's widths. */
export function place(parts: readonly Part[], placing: Placing): Part[] {
  const group = (details?: string) =>
    details && `<g transform="${transform(placing)}">${details}</g>`;
  const { scale = 1 } = placing;
  return parts.map((part) => ({
    ...part,
    outline: moved(part.outline, placing),
    shift: part.shift && [part.shift[0] * scale, part.shift[1] * scale],
    inside: group(part.inside),
    over: group(part.over),
  }));
}

/** The parts, drawn round 0, and their mirror image: ears, wings, horns. */
export const pair = (parts: readonly Part[], x = 0, y = 0): Part[] => [
  ...place(parts, { x, y }),
  ...place(parts, { x, y, mirror: true }),
];

/** A finished drawing set down somewhere, its lines scaled with it. */
export function set(drawing: string, placing: Placing): string {
  return `<g transform="${transform(placing)}">${drawing}</g>`;
}
