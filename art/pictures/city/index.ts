/*
 * Gathers the City's pictures in one table from name to drawing function. Nothing is drawn while
 * the table is built; a picture comes into being when its entry is called.
 */
import { SEA, tones } from "../../blocks/tones";
import type { Sources } from "../../sources";
import { clouds } from "./clouds";
import { dust, plainGround, sign, treePine } from "./furniture";
import { mainLand } from "./mainLand";
import { strip } from "./strips";
import { wallBiscuits, wallCastle, wallCrayons, wallPalace } from "./walls";

/**
 * Each arrow keeps its own `row`, giving `iso-strip-0` to `iso-strip-7`.
 */
const strips = Object.fromEntries(
  [0, 1, 2, 3, 4, 5, 6, 7].map((row) => [`iso-strip-${row}`, () => strip(row)]),
);

export const pictures: Sources = {
  "iso-main": mainLand,
  ...strips,
  clouds,
  forest: plainGround(tones.grass.shade),
  strip: plainGround(tones.grass.base),
  bottom: plainGround(SEA),
  "wall-wood": wallCrayons,
  "wall-t1": wallBiscuits,
  "wall-t2": wallCastle,
  "wall-t3": wallPalace,
  sign,
  "tree-pine": treePine,
  dust,
};
