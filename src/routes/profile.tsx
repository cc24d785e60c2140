import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function ProfileScreen() {
  return <ComingSoonPopup title="Profile" icon="crown" />;
}
