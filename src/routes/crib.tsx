import { ComingSoonScreen } from "@/shell/ComingSoon";

export default function CribScreen() {
  return <ComingSoonScreen title="Royal Crib" icon="crib" />;
}
