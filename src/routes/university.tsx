import { ComingSoonPopup } from "@/shell/ComingSoon";

export default function UniversityScreen() {
  return <ComingSoonPopup title="Research Lab" icon="research" />;
}
