import { WorldMap } from "@/map/WorldMap";

// one element for good: the router draws its screens anew at each move
const map = <WorldMap />;

export default function MapScreen() {
  return map;
}
