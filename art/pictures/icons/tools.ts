/*
 * Draws tools and weapons as lists of parts that run from back to front, so a later part hides the
 * joint of the earlier ones, as the sword's guard does where blade meets grip. Long tools are
 * drawn straight along an axis through 0, 0, which keeps their numbers symmetric, and `icon` gets
 * a last number for the slant. The wheel and the lock go without that number. Shade and grain are
 * painted on top of a part's tone through `inside` and `over`.
 */
import { fill, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { hole, limb, oval, roundRect, softPolygon } from "../../blocks/outlines";
import { type Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

/**
 * The same names also occur as text, "wood" for instance: the text picks the tone of a part, the
 * objects here give single colours for its details.
 */
const { biscuit, gold, red, wood } = tones;

/** Carved from wood, with a red grip. */
export const sword = () =>
  icon(
    [
      part("grip", limb(0, 20, 0, 54, 9), "red", {
        inside: stroke("M-12 42L12 32M-12 56L12 46", red.light, 4),
      }),
      part("pommel", oval(0, 66, 12), "gold"),
      part("blade", "M-17 16V-58Q-17 -70 0 -86Q17 -70 17 -58V16Z", "biscuit", {
        shift: [0, 0],
        inside: fill("M0 -100H20V24H0Z", biscuit.shade) + stroke("M-9 2V-54", biscuit.light, 5),
      }),
      part("guard", limb(-30, 14, 30, 14, 9), "gold"),
    ],
    45,
  );

/** A toy hammer with one soft end. */
export const build = () =>
  icon(
    [
      part("handle", limb(0, 0, 0, 88, 10, 12), "wood", {
        inside: stroke("M-4 28V84", wood.light, 5),
      }),
      part("head", roundRect(-42, -26, 76, 48, 8), "steel", { inside: shine("M-20 -14H12", 6) }),
      part("knob", roundRect(-58, -32, 26, 60, 12), "red"),
      part("peen", roundRect(24, -32, 26, 60, 12), "gold"),
    ],
    -38,
  );

/** A key whose bow is a heart. */
export function key(): string {
  // Heart and hole are joined into one path, so the bow is a single part with an opening and not a
  // heart with a patch on it.
  const bow = heart(0, 0, 40) + hole(heart(0, -1, 18));
  return icon(
    [
      part("bit", roundRect(0, 60, 32, 14, 5), "gold"),
      part("bit", roundRect(0, 84, 26, 14, 5), "gold"),
      part("shaft", limb(0, 36, 0, 92, 9), "gold"),
      part("bow", bow, "gold"),
    ],
    -45,
  );
}

/** A wooden cogwheel. */
export function gear(): string {
  // Eight teeth stand 45 degrees apart, between radius 39 at the root and 54 at the tip.
  const [teeth, outer, inner] = [8, 54, 39];
  // A tooth takes four corners: up from the root at -15 degrees, along the tip from -10 to 10, and
  // down at 15. The degrees must stay in rising order or the outline crosses itself. A tooth is 30
  // degrees wide at its root, so 45 leaves 15 between neighbours, and twelve teeth would leave
  // nothing.
  const rim = Array.from({ length: teeth }, (_, i) =>
    [-15, -10, 10, 15].map((degrees, k): Point => {
      const angle = ((i * 360) / teeth + degrees) * (Math.PI / 180);
      // The two middle corners are the tip. For the second tooth, `k` 1 gives 45 - 10 = 35 degrees
      // at 54, about 44, 31.
      const r = k === 1 || k === 2 ? outer : inner;
      return [r * Math.cos(angle), r * Math.sin(angle)];
    }),
  ).flat();
  return icon([
    part("wheel", softPolygon(rim, 6) + hole(oval(0, 0, 17)), "wood", {
      inside: stroke("M-31 0A31 31 0 0 1 0 -31", wood.light, 6),
    }),
  ]);
}

/**
 * A padlock with a heart for its keyhole. The shackle is one closed outline with arms 18 wide;
 * they run down to y 66, and the body, which starts at y 52, hides their ends.
 */
export const lock = () =>
  icon([
    part("shackle", "M30 66V42C30 -4 98 -4 98 42V66H80V42C80 18 48 18 48 42V66Z", "steel"),
    part("lock", roundRect(16, 52, 96, 66, 18), "gold", {
      over: shine("M28 78V72Q28 64 36 64H44", 6) + fill(heart(64, 84, 17), gold.line),
    }),
  ]);

/** A toy pickaxe. */
export const pickaxe = () =>
  icon(
    [
      part("handle", limb(0, -20, 0, 78, 9, 11), "wood", {
        inside: stroke("M-4 14V70", wood.light, 4),
      }),
      part(
        "pick",
        "M-62 -2C-50 -34 -24 -46 0 -46C24 -46 50 -34 62 -2C62 6 54 6 50 0C38 -14 20 -18 0 -18C-20 -18 -38 -14 -50 0C-54 6 -62 6 -62 -2Z",
        "blue",
      ),
      part("socket", roundRect(-15, -52, 30, 40, 8), "gold"),
    ],
    38,
  );

/** A magnifying glass. */
export const magnifier = () =>
  icon(
    [
      part("handle", limb(0, 50, 0, 92, 11, 13), "wood"),
      part("ring", oval(0, 0, 44), "gold"),
      part("glass", oval(0, 0, 31), "sky", {
        flat: "light",
        over: stroke("M-20 0A20 20 0 0 1 0 -20", "#ffffff", 8),
      }),
    ],
    -45,
  );

/** A spyglass pulled out to its full length. */
export const telescope = () =>
  icon(
    [
      part("tube", roundRect(-70, -13, 40, 26, 6), "gold"),
      part("tube", roundRect(-40, -19, 44, 38, 6), "wood"),
      part("tube", roundRect(-4, -26, 56, 52, 7), "gold", { inside: shine("M8 -14H34", 6) }),
      part("rim", roundRect(44, -32, 18, 64, 8), "gold"),
      part("lens", oval(62, 0, 9, 26), "sky", { flat: "light" }),
    ],
    -38,
  );
