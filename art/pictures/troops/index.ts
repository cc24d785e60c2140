/*
 * Gathers the folder's eight drawing functions in one record, where the shorthand keys make each
 * function's name the name of its picture.
 */
import type { Sources } from "../../sources";
import { attacker } from "./attacker";
import { defender } from "./defender";
import { eliteAttacker } from "./eliteAttacker";
import { eliteDefender } from "./eliteDefender";
import { eliteHunter } from "./eliteHunter";
import { hunter } from "./hunter";
import { recruit } from "./recruit";
import { soldier } from "./soldier";

export const pictures: Sources = {
  recruit,
  soldier,
  hunter,
  attacker,
  defender,
  eliteHunter,
  eliteAttacker,
  eliteDefender,
};
