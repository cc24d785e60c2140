import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function LettersScreen() {
  return <ComingSoonPopup title="Letters" icon="letter" />;
}
