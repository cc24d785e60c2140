/*
 * Gathers the fourteen hero drawings into one record, so that they can be looked up by name.
 */
import type { Sources } from "../../sources";
import { astronaut } from "./astronaut";
import { bee } from "./bee";
import { bogWitch } from "./bogWitch";
import { catFighter } from "./catFighter";
import { chef } from "./chef";
import { dino } from "./dino";
import { mudfoot } from "./mudfoot";
import { ninja } from "./ninja";
import { pirate } from "./pirate";
import { pumpkin } from "./pumpkin";
import { ranger } from "./ranger";
import { robot } from "./robot";
import { unicorn } from "./unicorn";
import { wayfarer } from "./wayfarer";

/**
 * The functions are stored without being called, so building this record draws nothing. Each key
 * is the function's own name, and renaming an import changes the key that callers look up.
 */
export const pictures: Sources = {
  wayfarer,
  ranger,
  mudfoot,
  bogWitch,
  catFighter,
  pirate,
  pumpkin,
  bee,
  chef,
  dino,
  ninja,
  robot,
  astronaut,
  unicorn,
};
