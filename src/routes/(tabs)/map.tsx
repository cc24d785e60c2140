import { MapScreen } from "@/map/MapScreen";

// one element for good: the router draws its screens anew at each move
const map = <MapScreen />;

export default function MapRoute() {
  return map;
}
