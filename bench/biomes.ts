import { biomeAt } from "../src/rules/world/biomeMap";
import { measure } from "./reference";

// a new world each time: nothing about its tiles is known
let seed = 0;

measure("biomes of 72 × 72 tiles never seen before", 2.7, () => {
  seed++;
  for (let y = 600; y < 672; y++) for (let x = 200; x < 272; x++) biomeAt(x, y, seed);
});
