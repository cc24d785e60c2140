/*
 * Gathers the drawing functions of the buildings into one table, from picture name to function.
 * The functions are stored, not called, so filling the table draws nothing. A building's plain key
 * holds its first look, the endings -t2 and -t3 the next two, -ruin the broken one, and the prefix
 * little- a small counterpart.
 */
import type { Sources } from "../../sources";
import { barracks, barracksArena, barracksRuin, barracksTents } from "./barracks";
import { buddyHall, buddyHallClub, buddyHallRuin, buddyHallSlide } from "./buddyHall";
import { clanHall, clanHallBridge, clanHallCrown, clanHallRuin } from "./clanHall";
import { construction } from "./construction";
import { heroHouse, heroHouseManor, heroHouseRuin, heroHouseStoreys } from "./heroHouse";
import { hospital, hospitalGarage, hospitalHeart, hospitalRuin } from "./hospital";
import { keep, keepCastle, keepPalace } from "./keep";
import {
  blockBucket,
  buddyBench,
  napNook,
  pillowPile,
  playpen,
  storyCorner,
} from "./littleCorners";
import { cookieStand, juiceCorner, lemonadeStand, toyWorkshop } from "./littleStands";
import { mill, millCake, millPalace, millRuin } from "./mill";
import { quarry, quarryCrane, quarryMountain, quarryRuin } from "./quarry";
import { university, universityDome, universityRuin, universityTowers } from "./university";
import { wall, wallMacarons, wallSweets } from "./wall";

/**
 * The key is what a lookup goes by, and it need not resemble the function: toyWorkshop is found
 * under little-keep. keep and wall have no ruin entry and construction has no further looks, so
 * code that makes names by adding an ending has to allow for gaps.
 */
export const pictures: Sources = {
  barracks,
  "barracks-t2": barracksTents,
  "barracks-t3": barracksArena,
  "barracks-ruin": barracksRuin,
  buddyHall,
  "buddyHall-t2": buddyHallSlide,
  "buddyHall-t3": buddyHallClub,
  "buddyHall-ruin": buddyHallRuin,
  clanHall,
  "clanHall-t2": clanHallBridge,
  "clanHall-t3": clanHallCrown,
  "clanHall-ruin": clanHallRuin,
  heroHouse,
  "heroHouse-t2": heroHouseStoreys,
  "heroHouse-t3": heroHouseManor,
  "heroHouse-ruin": heroHouseRuin,
  hospital,
  "hospital-t2": hospitalGarage,
  "hospital-t3": hospitalHeart,
  "hospital-ruin": hospitalRuin,
  keep,
  "keep-t2": keepCastle,
  "keep-t3": keepPalace,
  mill,
  "mill-t2": millCake,
  "mill-t3": millPalace,
  "mill-ruin": millRuin,
  quarry,
  "quarry-t2": quarryCrane,
  "quarry-t3": quarryMountain,
  "quarry-ruin": quarryRuin,
  university,
  "university-t2": universityDome,
  "university-t3": universityTowers,
  "university-ruin": universityRuin,
  wall,
  "wall-t2": wallMacarons,
  "wall-t3": wallSweets,
  "little-keep": toyWorkshop,
  "little-mill": cookieStand,
  "little-quarry": blockBucket,
  "little-barracks": playpen,
  "little-wall": pillowPile,
  "little-heroHouse": napNook,
  "little-university": storyCorner,
  "little-hospital": juiceCorner,
  "little-clanHall": lemonadeStand,
  "little-buddyHall": buddyBench,
  construction,
};
