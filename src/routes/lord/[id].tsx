import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function LordScreen() {
  return <ComingSoonPopup title="Player" icon="crown" />;
}
