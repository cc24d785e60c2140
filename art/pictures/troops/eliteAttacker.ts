import { bigKid } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { tones } from "../../blocks/tones";
import { pillow } from "../../blocks/treats";

const { gold } = tones;

/** The Big Kid Pillow Fighter. */
export function eliteAttacker(): string {
  return figure(
    bigKid({
      x: 108,
      skin: "skinA",
      suit: "red",
      booties: "blue",
      mood: "grin",
      brow: 4,
      hat: [...hair.bun("orange"), ...hats.headband("blue")],
      behind: [
        part(
          "cape",
          "M74 214C36 262 18 318 20 356C60 374 156 374 196 356C198 318 180 262 142 214Z",
          "gold",
          { shift: [-12, -4], inside: stroke("M52 260L40 380M164 260L176 380", gold.shade, 6) },
        ),
      ],
      onSuit: fill("M46 286H162V302H46Z", gold.line),
      overSuit: stroke("M104 232V276", gold.light, 5, { dashes: "0.1 14" }),
      clothes: [
        part(
          "collar",
          "M68 206C84 222 132 222 148 206C160 214 156 232 108 234C60 232 56 214 68 206Z",
          "gold",
          { shift: [-4, -5] },
        ),
      ],
      farHand: [50, 256],
      farHeld: [pillow(55, 294, 0.9, -12)],
      nearHand: [166, 256],
      nearHeld: [pillow(161, 294, 0.9, 12, "sky")],
    }),
    looks.baby,
  );
}
