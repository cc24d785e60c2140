import { CATALOG } from "../../catalog";
import { standing } from "../../blocks/fit";
import { figure, looks, type Part } from "../../blocks/figure";
import type { Sources } from "../../sources";
import { tent, wallow, wardrobe, washing } from "./back";
import { campfire, clock, lantern, signpost } from "./side";

const LAIRS: Record<string, () => Part[]> = {
  tent,
  logs: campfire,
  grave: wallow,
  cross: signpost,
  "dead-pine": washing,
  lantern,
  crypt: wardrobe,
  obelisk: clock,
};

export const pictures: Sources = Object.fromEntries(
  Object.entries(LAIRS).map(([name, lair]) => [
    name,
    () => figure(standing(lair(), CATALOG.lairs[name], looks.node), looks.node),
  ]),
);
