import type { Sources } from "../../sources";
import { barracks, barracksArena, barracksTents } from "./barracks";
import { buddyHall, buddyHallClub, buddyHallSlide } from "./buddyHall";
import { clanHall, clanHallBridge, clanHallCrown } from "./clanHall";
import { heroHouse, heroHouseManor, heroHouseStoreys } from "./heroHouse";
import { hospital, hospitalGarage, hospitalHeart } from "./hospital";
import { keep, keepCastle, keepPalace } from "./keep";
import { mill, millCake, millPalace } from "./mill";
import { quarry, quarryCrane, quarryMountain } from "./quarry";
import { university, universityDome, universityTowers } from "./university";

export const pictures: Sources = {
  barracks,
  "barracks-t2": barracksTents,
  "barracks-t3": barracksArena,
  buddyHall,
  "buddyHall-t2": buddyHallSlide,
  "buddyHall-t3": buddyHallClub,
  clanHall,
  "clanHall-t2": clanHallBridge,
  "clanHall-t3": clanHallCrown,
  heroHouse,
  "heroHouse-t2": heroHouseStoreys,
  "heroHouse-t3": heroHouseManor,
  hospital,
  "hospital-t2": hospitalGarage,
  "hospital-t3": hospitalHeart,
  keep,
  "keep-t2": keepCastle,
  "keep-t3": keepPalace,
  mill,
  "mill-t2": millCake,
  "mill-t3": millPalace,
  quarry,
  "quarry-t2": quarryCrane,
  "quarry-t3": quarryMountain,
  university,
  "university-t2": universityDome,
  "university-t3": universityTowers,
};
