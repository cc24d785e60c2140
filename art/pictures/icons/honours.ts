/*
 * Draws awards and headgear as icons: crown, medals, trophy, helmet and scholar's cap. Their parts
 * overlap on purpose, since a later part hides the cut ends of an earlier one, so the order in a
 * list matters as much as the shapes. The three medals share one drawing and differ in the metal
 * and ribbon passed to it.
 */
import { dot, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { star } from "../../blocks/marks";
import { oval, roundRect } from "../../blocks/outlines";
import { type Tone, type ToneName, tones } from "../../blocks/tones";
import { icon } from "./icon";

const { gold, steel } = tones;
/**
 * A complete tone of its own, so medal can hand it to part just as it does with steel and gold.
 */
const bronze: Tone = { base: "#d98b4e", shade: "#ad6128", light: "#f3b582", line: "#5f2f10" };

/**
 * The pearls are listed before the crown, so its points at 12,38, 64,20 and 116,38 stand in front
 * of them.
 */
export const crown = () =>
  icon([
    part("pearl", oval(12, 34, 9), "red"),
    part("pearl", oval(116, 34, 9), "red"),
    part("pearl", oval(64, 16, 10), "red"),
    part("crown", "M22 102L12 38L40 62L64 20L88 62L116 38L106 102Q64 118 22 102Z", "gold", {
      shift: [-7, -7],
      over: shine("M24 58L29 80", 6),
    }),
    part("band", "M20 90Q64 106 108 90L106 106Q64 122 22 106Z", "gold"),
    part("gem", oval(64, 78, 11, 13), "blue", { over: dot(60, 73, 3.5, "#ffffff") }),
  ]);

/** A disc with a star in relief on a ribbon. */
const medal = (metal: Tone, ribbon: ToneName) =>
  icon([
    part("ribbon", "M28 8H56L84 56L58 66Z", ribbon),
    part("ribbon", "M100 8H72L44 56L70 66Z", ribbon),
    part("disc", oval(64, 80, 38), metal, { shift: [-6, -6] }),
    part("star", star(64, 81, 26), metal, { inlaid: true, shift: [-4, -4] }),
  ]);

/**
 * The metal goes in as a tone object, the ribbon as a tone's name.
 */
export const medalBronze = () => medal(bronze, "green");
export const medalSilver = () => medal(steel, "blue");
export const medalGold = () => medal(gold, "red");

/**
 * The stem runs from 70 to 98, while the cup reaches down to 82 and the base starts at 94. Both
 * cover its ends, so moving one of them by more than the overlap opens a gap.
 */
export const trophy = () =>
  icon([
    part(
      "handles",
      "M28 26H100Q122 24 120 42Q118 66 88 70V58Q106 56 108 42Q108 36 98 38H30Q20 36 20 42Q22 56 40 58V70Q10 66 8 42Q6 24 28 26Z",
      "gold",
    ),
    part("stem", "M56 70H72L76 98H52Z", "gold"),
    part("base", roundRect(34, 94, 60, 24, 7), "wood"),
    part("cup", "M26 12Q64 18 102 12C106 54 90 82 64 82C38 82 22 54 26 12Z", "gold", {
      shift: [-8, -5],
      over: shine("M37 28Q37 44 44 56", 7),
    }),
  ]);

/** A knight's helmet for play, with a plume. */
export const helmet = () =>
  icon([
    part(
      "plume",
      "M58 26C40 6 62 -14 92 -8C118 -4 130 22 118 44C112 34 104 32 96 34C88 24 74 20 58 26Z",
      "red",
    ),
    part(
      "helmet",
      "M16 74C12 40 32 20 62 20C92 20 112 40 108 74L104 98Q84 118 62 118Q40 118 20 98Z",
      "steel",
      { shift: [-9, -6], over: shine("M28 50Q34 36 48 32", 7) },
    ),
    part("visor", "M12 62Q62 46 112 62L106 92Q84 114 62 114Q40 114 18 92Z", "steel", {
      over:
        stroke("M32 72Q62 62 92 72", steel.line, 10) +
        stroke("M48 90V98M62 88V100M76 90V98", steel.line, 6),
    }),
    part("rivet", oval(14, 66, 8), "gold"),
    part("rivet", oval(110, 66, 8), "gold"),
  ]);

/** A scholar's cap. */
export const gradcap = () =>
  icon([
    part("cap", "M30 54H98V88Q64 112 30 88Z", "blue"),
    part(
      "board",
      "M58 18Q64 15 70 18L118 42Q124 46 118 50L70 74Q64 77 58 74L10 50Q4 46 10 42Z",
      "blue",
    ),
    part("cord", "M62 42Q100 46 106 60V82H98V64Q92 54 62 50Z", "gold", { shift: [0, 0] }),
    part("tassel", "M96 80H108L112 104Q102 110 92 104Z", "gold"),
  ]);
