/*
 * Draws an alarm clock and an hourglass from parts listed back to front. The clock's feet, bells
 * and clapper come first, so its round case covers their inner ends; case, dial and the bend of
 * the hands share the middle 64, 68. In the hourglass one fill makes the upper sand and the
 * stream, 12 wide in a neck of 24, and a second makes the heap. The lids come last and hide the
 * ends of the glass.
 */
import { fill, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { night, pink } = tones;

/** An alarm clock with two bells. */
export const clock = () =>
  icon([
    part("foot", limb(40, 100, 28, 114, 8), "gold"),
    part("foot", limb(88, 100, 100, 114, 8), "gold"),
    part("clapper", limb(64, 20, 64, 34, 7), "red"),
    part("bell", "M14 44C8 24 32 6 50 18Z", "gold"),
    part("bell", "M114 44C120 24 96 6 78 18Z", "gold"),
    part("clock", oval(64, 68, 47), "red"),
    part("dial", oval(64, 68, 33), "white", {
      shift: [4, 4],
      over: stroke("M64 48V68L78 76", night.base, 8),
    }),
  ]);

/** An hourglass with pink sand. */
export const timers = () =>
  icon([
    part(
      "glass",
      "M30 20H98V34C98 52 76 56 76 64C76 72 98 76 98 94V108H30V94C30 76 52 72 52 64C52 56 30 52 30 34Z",
      "sky",
      {
        flat: "light",
        inside:
          fill("M20 36Q64 44 108 36V50L70 62V90H58V62L20 50Z", pink.base) +
          fill("M20 112Q36 86 64 84Q92 86 108 112Z", pink.base) +
          shine("M40 30V38", 6, 1),
      },
    ),
    part("lid", roundRect(18, 8, 92, 18, 9), "gold"),
    part("lid", roundRect(18, 102, 92, 18, 9), "gold"),
  ]);
