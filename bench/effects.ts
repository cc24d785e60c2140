/*
 * Times 100 runs of `researchEffects` for a player with every lesson at its top level, 24 mills
 * and hero bonuses, against half of the reference work.
 */
import { researchEffects } from "../src/rules/lessons/effects";
import { RESEARCH } from "../src/rules/lessons/lessonTable";
import { measure } from "./reference";

const everyLesson = Object.fromEntries(
  Object.entries(RESEARCH).map(([id, { maxLevel }]) => [id, maxLevel]),
);
const plots = Array.from({ length: 24 }, () => ({ type: "mill", level: 10 }));
const heroes = { buildSpeed: 0.2, gatherSpeed: 0.3, "buddy:grass": 0.1 };

measure("100 × the effects of every lesson", 0.5, () => {
  for (let i = 0; i < 100; i++) researchEffects(everyLesson, plots, heroes);
});
