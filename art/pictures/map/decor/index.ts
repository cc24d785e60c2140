/*
 * Gets the map's decor from `planted`, in the map's own look.
 */
import { looks } from "../../../blocks/figure";
import { planted } from "../../decor";

export const pictures = planted("map/decor", looks.mapDecor, true);
