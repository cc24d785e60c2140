import type { BuildingType } from "@/rules";

/** What a tap in the City opens. A plot's number may be 0. */
export type CityWindow =
  /** `acting` once the player has chosen what to do: the building stays close until that is over. */
  | { kind: "bubble"; type: BuildingType; acting?: boolean }
  | { kind: "building"; type: BuildingType; upgradeOnly?: boolean }
  | { kind: "wallHeroes" }
  | { kind: "plot"; spot: number }
  | { kind: "little"; spot: number; type?: BuildingType }
  | { kind: "guardian"; spot: number };

export type OpenCityWindow = (window: CityWindow) => void;
