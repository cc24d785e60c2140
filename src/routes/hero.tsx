import { ComingSoonScreen } from "@/shell/ComingSoon";

export default function HeroScreen() {
  return <ComingSoonScreen title="Heroes" icon="helmet" />;
}
