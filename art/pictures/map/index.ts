/*
 * Gathers the map's pictures from their modules into one table, keyed by the names the rest of the
 * program asks for. Only the gathering places and treasures pass through `fitted` first; the
 * others go in as they are.
 */
import { fitted } from "../../blocks/fit";
import { looks } from "../../blocks/figure";
import type { Sources } from "../../sources";
import { castle, castlePalace, castleTurrets } from "./castles";
import { crib, cribWon } from "./crib";
import { blockPile, candyTree, cookiePatch, sparklePile } from "./nodes";
import { island, plaza } from "./plaza";
import { campGround, glow, shadow, shieldBack, shieldFront } from "./soft";
import { candyHeap, dreamCakes, lostKeys, lostToys } from "./treasures";

/**
 * Most entries are drawing functions, not yet called. `glow` is called here because it takes a
 * colour and hands back the entry itself.
 */
export const pictures: Sources = {
  "castle-t1": castle,
  "castle-t2": castleTurrets,
  "castle-t3": castlePalace,
  "shield-back": shieldBack,
  "shield-front": shieldFront,
  shadow,
  "titan-glow": glow("#b06cff"),
  "glow-monster": glow("#ff7a5c"),
  "glow-node": glow("#ffe27a"),
  "camp-ground": campGround,
  ...fitted("map", looks.node, {
    "node-food": cookiePatch,
    "node-ore": blockPile,
    "node-gold": candyTree,
    "node-gems": sparklePile,
    "node-toys": lostToys,
    "node-cakes": dreamCakes,
    "node-keys": lostKeys,
    "node-candies": candyHeap,
  }),
  "crib-plaza": plaza,
  "crib-island": island,
  crib,
  "crib-won": cribWon,
};
