import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function ClanScreen() {
  return <ComingSoonPopup title="Clan" icon="shield" />;
}
