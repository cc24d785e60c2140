import { fitted } from "../../blocks/fit";
import { type Look, looks, type Part } from "../../blocks/figure";
import type { Sources } from "../../sources";
import { berryBush, flowers, rocks, stump, tallRock, toadstools } from "./ground";
import { appleTree, autumnTree, cone, darkCone, oak, redTree, swampTree, tree } from "./trees";

/** From its small twin on the map a plant leaves out details. */
type Plant = (simple?: boolean) => Part[];

const PLANTS: Record<string, Plant> = {
  tree,
  "tree-oak": oak,
  "tree-cone": cone,
  "tree-fat": appleTree,
  "tree-dark": swampTree,
  "tree-cone-dark": darkCone,
  "tree-fall": autumnTree,
  "tree-fat-fall": redTree,
  rock: rocks,
  "rock-tall": tallRock,
  mushrooms: toadstools,
  bush: berryBush,
  stump,
  flowers,
};

/** All plants and stones, each filling its canvas. */
export const planted = (folder: string, look: Look, simple?: boolean): Sources =>
  fitted(
    folder,
    look,
    Object.fromEntries(Object.entries(PLANTS).map(([name, plant]) => [name, () => plant(simple)])),
  );

export const pictures = planted("decor", looks.decor);
