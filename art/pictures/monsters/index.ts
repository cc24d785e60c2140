import { CATALOG } from "../../catalog";
import { standing } from "../../blocks/fit";
import { figure, looks, type Part } from "../../blocks/figure";
import type { Sources } from "../../sources";
import { sleepyDragon } from "./dragon";
import { goldenDucky } from "./ducky";
import { ghosts, giantGhost } from "./ghosts";
import { giantGoblin, goblins } from "./goblins";
import { giantPiglet, piglets } from "./piglets";
import { bedtimeVampire, vampires } from "./vampires";
import { bunnies, crabs, pumpkins, snowmen, socks } from "./visitors";

const MONSTERS: Record<string, () => Part[]> = {
  goblins,
  skeletons: piglets,
  wraiths: ghosts,
  dragon: vampires,
  pumpkins,
  socks,
  snowmen,
  bunnies,
  crabs,
  titan_goblins: giantGoblin,
  titan_skeletons: giantPiglet,
  titan_wraiths: giantGhost,
  titan_dragon: bedtimeVampire,
  titan_sleepyDragon: sleepyDragon,
  titan_golden: goldenDucky,
};

export const pictures: Sources = Object.fromEntries(
  Object.entries(MONSTERS).map(([name, monster]) => [
    name,
    () => figure(standing(monster(), CATALOG.monsters[name], looks.baby), looks.baby),
  ]),
);
