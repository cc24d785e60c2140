import { Skia, type SkCanvas, type SkImage, type SkPoint } from "@shopify/react-native-skia";

/** A picture that lies on a sheet with others: its place in the sheet's pixels. */
export type Cut = {
  image: SkImage;
  /** Round from the upper left. */
  corners: SkPoint[];
  x: number;
  y: number;
  width: number;
  height: number;
  aspect: number;
  /** How far over its lower edge it stands, in pixels. */
  foot: number;
};

export function cut(image: SkImage, x: number, y: number, width: number, height: number): Cut {
  const [right, bottom] = [x + width, y + height];
  const corners = [
    { x, y },
    { x: right, y },
    { x: right, y: bottom },
    { x, y: bottom },
  ];
  return { image, corners, x, y, width, height, aspect: width / height, foot: 0 };
}

/** Something to be drawn from (0, 0) on; sizes in points. */
export type Sketch = {
  width: number;
  height: number;
  draw: (canvas: SkCanvas) => void;
  /** Pixels a point; soft things need few. */
  density?: number;
  /** How far over its lower edge it stands. */
  foot?: number;
};

/** Keeps neighbours out of a picture that is drawn at an eighth of its size. */
const GAP = 8;
const SHEET_WIDTH = 1024;

/**
 * Draws texts and shapes once, as pictures. Drawn anew in each frame they would cost more than all
 * pictures of a scene together: every kind of shape is a program of its own on the graphics card,
 * and every zoom gives the letters another size.
 */
export function makeSheet(sketches: Record<string, Sketch>, sharp: number): Map<string, Cut> {
  const places: { name: string; x: number; y: number; width: number; height: number }[] = [];
  let [left, top, row] = [0, 0, 0];
  for (const [name, { width, height, density = sharp }] of Object.entries(sketches)) {
    const place = { width: width * density, height: height * density };
    if (left + place.width > SHEET_WIDTH) [left, top, row] = [0, top + row, 0];
    places.push({ name, x: left, y: top, ...place });
    left += Math.ceil(place.width) + GAP;
    row = Math.max(row, Math.ceil(place.height) + GAP);
  }
  // drawn by the processor: pictures of the graphics card belong to the thread that made them
  const surface = Skia.Surface.Make(SHEET_WIDTH, Math.max(1, top + row));
  if (!surface) throw new Error("No memory for a sheet of drawings");
  const canvas = surface.getCanvas();
  for (const { name, x, y } of places) {
    const { draw, density = sharp } = sketches[name];
    canvas.save();
    canvas.translate(x, y);
    canvas.scale(density, density);
    draw(canvas);
    canvas.restore();
  }
  surface.flush();
  const image = surface.makeImageSnapshot();
  surface.dispose();
  return new Map(
    places.map(({ name, x, y, width, height }) => {
      const { foot = 0, density = sharp } = sketches[name];
      return [name, { ...cut(image, x, y, width, height), foot: foot * density }];
    }),
  );
}
