import type { Sources } from "../../sources";
import { mainLand } from "./mainLand";

export const pictures: Sources = { "iso-main": mainLand };
