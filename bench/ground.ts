/*
 * Times the painting alone: the biomes are worked out beforehand, so their cost stays out.
 */
import { biomeAt } from "../src/rules/world/biomeMap";
import { paintGround } from "../src/rules/world/ground";
import { measure } from "./reference";

const FROM = 300;
const SIZE = 72;

const row = SIZE + 2;
const known = Array.from({ length: row * row }, (_, i) =>
  biomeAt(FROM - 1 + (i % row), FROM - 1 + Math.floor(i / row), 1),
);
/**
 * The border of one tile shifts the index: (299, 299) reads entry 0, (300, 300) entry 75.
 */
const biome = (x: number, y: number) => known[(y - FROM + 1) * row + x - FROM + 1];

measure("painted ground of 72 × 72 known tiles", 2.7, () => {
  paintGround(biome, FROM, FROM, FROM + SIZE, FROM + SIZE, 32);
});
