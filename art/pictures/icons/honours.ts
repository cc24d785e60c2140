import { dot } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { oval } from "../../blocks/outlines";
import { icon } from "./icon";

export const crown = () =>
  icon([
    part("pearl", oval(12, 34, 9), "red"),
    part("pearl", oval(116, 34, 9), "red"),
    part("pearl", oval(64, 16, 10), "red"),
    part("crown", "M22 102L12 38L40 62L64 20L88 62L116 38L106 102Q64 118 22 102Z", "gold", {
      shift: [-7, -7],
    }),
    part("band", "M20 90Q64 106 108 90L106 106Q64 122 22 106Z", "gold"),
    part("gem", oval(64, 78, 11, 13), "blue", { over: dot(60, 73, 3.5, "#ffffff") }),
  ]);
