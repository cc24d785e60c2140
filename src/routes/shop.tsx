import { ComingSoonScreen } from "@/shell/ComingSoon";

export default function ShopScreen() {
  return <ComingSoonScreen title="Shop" icon="shop" />;
}
