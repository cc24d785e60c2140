import { fill, shine } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { gold } = tones;

/** A school bag. */
export const bag = () =>
  icon([
    part(
      "loop",
      "M46 24V16Q46 4 64 4Q82 4 82 16V24H72V18Q72 14 64 14Q56 14 56 18V24Z",
      "chocolate",
    ),
    part("pocket", roundRect(8, 66, 22, 40, 9), "red"),
    part("pocket", roundRect(98, 66, 22, 40, 9), "red"),
    part(
      "bag",
      "M20 58C20 30 36 18 64 18C92 18 108 30 108 58V104Q108 118 94 118H34Q20 118 20 104Z",
      "red",
    ),
    part("pocket", roundRect(34, 78, 60, 40, 12), "red", { inlaid: true }),
    part("flap", "M20 58C20 30 36 18 64 18C92 18 108 30 108 58Q64 82 20 58Z", "red", {
      inlaid: true,
      over: shine("M32 48Q34 34 46 30", 6),
    }),
    part("buckle", roundRect(53, 60, 22, 26, 7), "gold"),
  ]);

/** A toy chest tied with a bow. */
export const reward = () =>
  icon([
    part("chest", "M14 66H114V104Q114 118 100 118H28Q14 118 14 104Z", "purple", {
      inside: fill("M10 96Q32 96 32 120H10ZM118 96Q96 96 96 120H118Z", gold.base),
    }),
    part("lid", "M12 68V56Q12 22 44 22H84Q116 22 116 56V68Z", "purple", {
      over: shine("M25 54Q25 38 38 35", 6),
    }),
    part("rim", roundRect(8, 62, 112, 14, 6), "gold"),
    part("ribbon", "M52 24H76V118H52Z", "red", { inlaid: true }),
    part("loop", "M62 30C40 36 20 30 22 14C26 -2 54 4 64 26Z", "red"),
    part("loop", "M66 30C88 36 108 30 106 14C102 -2 74 4 64 26Z", "red"),
    part("knot", oval(64, 27, 13, 12), "red"),
  ]);
