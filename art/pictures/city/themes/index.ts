import { autumn, beach, blossom, snow } from "./seasons";
import { mushrooms, pond, sweets, toys } from "./wonders";

/** From the island next to the big one upwards. */
export const THEMES = [beach, autumn, blossom, snow, sweets, mushrooms, pond, toys];
