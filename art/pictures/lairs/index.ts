/*
 * Ties each lair name to the function that draws it and hands the table to `fitted` in the node
 * look.
 */
import { fitted } from "../../blocks/fit";
import { looks } from "../../blocks/figure";
import { tent, wallow, wardrobe, washing } from "./back";
import { campfire, clock, lantern, signpost } from "./side";

export const pictures = fitted("lairs", looks.node, {
  tent,
  logs: campfire,
  grave: wallow,
  cross: signpost,
  "dead-pine": washing,
  lantern,
  crypt: wardrobe,
  obelisk: clock,
});
