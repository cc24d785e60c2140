/*
 * Draws two drinks, a corked flask and a glass with a straw, as lists of parts that run from back
 * to front. The straw starts at y 60 behind the glass and stands 34 above its brim at y 0. The
 * liquids are waves drawn wider than their vessels, so they count on `inside` being cut off at the
 * outline.
 */
import { dot, fill, shine } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { limb, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

/**
 * These colours are for details only; a part takes its own tone by name, as in "sky".
 */
const { purple, white } = tones;

/** A flask of purple juice. */
export const research = () =>
  icon(
    [
      part("cork", roundRect(48, -2, 32, 22, 7), "wood"),
      part(
        "flask",
        "M46 18H82V46L112 94C120 108 112 118 98 118H30C16 118 8 108 16 94L46 46Z",
        "sky",
        {
          flat: "light",
          inside:
            fill("M0 72Q32 60 64 72T128 72V130H0Z", purple.base) +
            dot(48, 92, 8, purple.light) +
            dot(76, 100, 6, purple.light) +
            dot(70, 82, 4, purple.light) +
            shine("M52 30V48L44 61", 6, 1),
        },
      ),
      part("lip", roundRect(38, 12, 52, 15, 7), "sky"),
    ],
    10,
  );

/** A glass of milk with a straw. */
export const glass = () =>
  icon(
    [
      part("straw", limb(70, 60, 92, -34, 8), "red", { shift: [-2, 0] }),
      part("glass", "M10 0H118L104 108Q102 122 88 122H40Q26 122 24 108Z", "sky", {
        flat: "light",
        inside:
          fill("M0 30Q32 20 64 30T128 30V130H0Z", white.light) +
          fill("M108 30L90 130H130V30Z", white.shade) +
          shine("M32 52L38 94", 8, 0.9),
      }),
    ],
    6,
  );
