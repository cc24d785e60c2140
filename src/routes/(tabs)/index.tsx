import { City } from "@/city/City";

// one element for good: the router draws its screens anew at each move
const city = <City />;

export default function CityScreen() {
  return city;
}
