import type { Sources } from "../../sources";
import { castle, castlePalace, castleTurrets } from "./castles";

export const pictures: Sources = {
  "castle-t1": castle,
  "castle-t2": castleTurrets,
  "castle-t3": castlePalace,
};
