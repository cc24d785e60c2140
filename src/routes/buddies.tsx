import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function BuddiesScreen() {
  return <ComingSoonPopup title="Buddies" icon="heart" />;
}
