import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function SettingsScreen() {
  return <ComingSoonPopup title="Settings" icon="gear" />;
}
