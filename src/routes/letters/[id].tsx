import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function LetterScreen() {
  return <ComingSoonPopup title="Letter" icon="letter" />;
}
