import { CastleScreen } from "@/city/CastleScreen";

// one element for good: the router draws its screens anew at each move
const city = <CastleScreen />;

export default function CityScreen() {
  return city;
}
