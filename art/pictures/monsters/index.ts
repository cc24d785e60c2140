/*
 * Gathers the monster drawings under their picture names and hands them over as uncalled
 * functions.
 */
import { fitted } from "../../blocks/fit";
import { looks } from "../../blocks/figure";
import { sleepyDragon } from "./dragon";
import { goldenDucky } from "./ducky";
import { ghosts, giantGhost } from "./ghosts";
import { giantGoblin, goblins } from "./goblins";
import { giantPiglet, piglets } from "./piglets";
import { bedtimeVampire, vampires } from "./vampires";
import { bunnies, crabs, pumpkins, snowmen, socks } from "./visitors";

/**
 * Keys and drawings need not match: skeletons shows piglets and dragon shows vampires, while the
 * dragon itself is titan_sleepyDragon.
 */
export const pictures = fitted("monsters", looks.baby, {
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
});
