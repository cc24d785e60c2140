/*
 * Holds the amounts, troops and building levels that a Playhouse starts with: only the keep
 * stands, at level 1.
 */
import type { Troops } from "../babies/troops";
import type { Resources } from "../resources";
import type { BuildingType } from "./buildings";

export const STARTING_RESOURCES: Resources = { food: 6000, ore: 3000, gold: 100, gems: 0 };

export const STARTING_TROOPS: Troops = {
  recruit: 0,
  soldier: 0,
  hunter: 0,
  attacker: 0,
  defender: 0,
  eliteHunter: 0,
  eliteAttacker: 0,
  eliteDefender: 0,
};

/**
 * The Record type demands an entry for each building type, so a new type needs its level here too.
 */
export const STARTING_BUILDINGS: Record<BuildingType, number> = {
  keep: 1,
  mill: 0,
  quarry: 0,
  barracks: 0,
  wall: 0,
  heroHouse: 0,
  university: 0,
  hospital: 0,
  clanHall: 0,
  buddyHall: 0,
};
