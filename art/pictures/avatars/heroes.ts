/*
 * Dresses the heroes of the game for their portraits. Each avatar spreads the look of its hero
 * first and sets its own fields afterwards, so those win, and a change to the hero shows here too.
 */
import { part, place, plug } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { portrait } from "../../blocks/portrait";
import { morwen, waves } from "../heroes/bogWitch";
import { brunhild } from "../heroes/mudfoot";
import { rowan } from "../heroes/ranger";
import { revura } from "../heroes/wayfarer";

export const wayfarer = () =>
  portrait({
    ...revura,
    suit: "purple",
    mood: "smile",
    clothes: [
      part(
        "ruff",
        "M50 214C80 244 176 244 206 214C222 226 206 252 128 254C50 252 34 226 50 214Z",
        "white",
        { shift: [-5, -6] },
      ),
    ],
  });

export const ranger = () => portrait({ ...rowan, suit: "grass", mood: "smile", brow: 4 });

/**
 * The empty list drops whatever the hero wears behind the head; her hair stays, with smaller
 * plaits added to it.
 */
export const mudfoot = () =>
  portrait({
    ...brunhild,
    behindHead: [],
    clothes: [plug(205, 210, 4), plug(49, 211, 3)],
    suit: "gold",
    mood: "open",
    hair: [...brunhild.hair, ...place(hair.plaits("red", "sky"), { scale: 0.92, y: 6 })],
  });

export const bogWitch = () =>
  portrait({
    ...morwen,
    behindHead: place([waves], { x: -10, scale: 0.88 }),
    suit: "mint",
    mood: "smile",
  });
