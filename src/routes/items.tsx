import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function ItemsScreen() {
  return <ComingSoonPopup title="Inventory" icon="bag" />;
}
