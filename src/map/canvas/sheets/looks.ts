import {
  BlendMode,
  Skia,
  type SkImage,
  type SkTypefaceFontProvider,
} from "@shopify/react-native-skia";
import { PixelRatio } from "react-native";
import type { Piece } from "@/marches/figures/piece";
import { MAP_ATLAS } from "@/ui/pictures/mapAtlas";
import type { Picture } from "../../things/placement";
import { MAX_SCALE } from "../../world/camera";
import { colorOf } from "../paint";
import type { Icons } from "../signs/letters";
import { signPainter } from "../signs/signs";
import { cut, makeSheet, type Cut, type Sketch } from "./sheet";
import { RARE_SKETCHES, TRIP_SKETCHES } from "./sketches";
import { drawStamps, UNMOVED, type Stamp } from "./stamps";

/** Sharp up to the map's largest zoom. */
const DENSITY = Math.min(3, MAX_SCALE * PixelRatio.get());

/** More signs than that are seldom seen twice. */
const REMEMBERED = 300;

/** How large trips show their pictures, in points. */
const TRAVELLERS: Record<string, number> = {
  troops: 28,
  heroes: 66,
  "magic/scout": 52,
  "magic/wizard": 74,
  icons: 26,
};

/** All that trips are made of comes onto one sheet: so a company reaches the graphics card in one piece. */
function travellers(cuts: Map<string, Cut>): Record<string, Sketch> {
  const sketches: Record<string, Sketch> = { ...TRIP_SKETCHES };
  for (const [name, look] of cuts) {
    const height = TRAVELLERS[name] ?? TRAVELLERS[name.split("/")[0]];
    if (!height) continue;
    const width = height * look.aspect;
    const stamp = { ...UNMOVED, look, x: width / 2, y: height, width };
    sketches[name] = { width, height, draw: (canvas) => drawStamps(canvas, [stamp]) };
  }
  return sketches;
}

/** A glow in the colour of who lives there. */
function tinted(look: Cut, color: string): Sketch {
  const paint = Skia.Paint();
  paint.setColorFilter(Skia.ColorFilter.MakeBlend(colorOf(color), BlendMode.SrcIn));
  paint.setAlphaf(0.75);
  const { x, y, width, height } = look;
  const from = Skia.XYWHRect(x, y, width, height);
  const box = Skia.XYWHRect(0, 0, width, height);
  const draw: Sketch["draw"] = (canvas) => canvas.drawImageRect(look.image, from, box, paint);
  return { width, height, density: 1, draw };
}

export type Looks = ReturnType<typeof makeLooks>;
/** A picture, and how it is drawn if nobody has asked for it before. */
export type Wanted = { name: string; sketch: () => Sketch };

/** Every picture that the map draws, by name: cut from the sheets, or drawn here once. */
export function makeLooks(sheets: SkImage[], provider: SkTypefaceFontProvider) {
  const cuts = new Map<string, Cut>();
  for (const [name, [sheet, x, y, width, height]] of Object.entries(MAP_ATLAS))
    cuts.set(name, cut(sheets[sheet], x, y, width, height));
  for (const [name, look] of makeSheet(travellers(cuts), DENSITY)) cuts.set(name, look);

  const icons: Icons = {
    has: (picture) => cuts.has(picture),
    draw(canvas, picture, x, y, size) {
      const look = cuts.get(picture)!;
      drawStamps(canvas, [{ ...UNMOVED, look, x: x + size / 2, y: y + size, width: size }]);
    },
  };
  const signs = signPainter(provider, icons);
  const drawn = new Map<string, Cut>();

  /** The pictures by their names; those that are new are drawn together. */
  function find(wanted: Wanted[]): Cut[] {
    const fresh: Record<string, Sketch> = {};
    for (const { name, sketch } of wanted)
      if (!cuts.has(name) && !drawn.has(name)) fresh[name] ??= sketch();
    if (Object.keys(fresh).length > 0)
      for (const [name, look] of makeSheet(fresh, DENSITY)) drawn.set(name, look);
    return wanted.map(({ name }) => (cuts.get(name) ?? drawn.get(name))!);
  }

  return {
    find,
    signs,
    /** Called between two windows. */
    forget() {
      if (drawn.size > REMEMBERED) drawn.clear();
    },
  };
}

/** A figure's pieces as pictures. */
export function stampPieces(looks: Looks, pieces: Piece[]): Stamp[] {
  const found = looks.find(
    pieces.map((piece) => {
      if (!("text" in piece)) {
        return known(piece.picture);
      }
      const { text, size, color, shadow } = piece;
      return {
        name: [text, size, color, shadow].join(),
        sketch: () => looks.signs.words(text, size, color, shadow),
      };
    }),
  );
  return pieces.map((piece, i) => {
    const look = found[i];
    const height = "text" in piece ? look.height / DENSITY : piece.height;
    return { ...piece, look, width: height * look.aspect };
  });
}

const known = (name: string): Wanted => ({ name, sketch: () => RARE_SKETCHES[name] });

/** Pictures that fill their boxes. */
export function stampPictures(looks: Looks, pictures: Picture[]): Stamp[] {
  const found = looks.find(
    pictures.map(({ picture, tint = "" }) => ({
      name: picture + tint,
      sketch: () => (tint ? tinted(looks.find([known(picture)])[0], tint) : RARE_SKETCHES[picture]),
    })),
  );
  return pictures.map(({ left, top, width, height }, i) => {
    const look = found[i];
    const own = height * look.aspect;
    return {
      ...UNMOVED,
      look,
      x: left + width / 2,
      y: top + height,
      width: own,
      wide: width / own,
    };
  });
}
