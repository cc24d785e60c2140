import { ComingSoonScreen } from "@/shell/ComingSoon";

export default function TasksScreen() {
  return <ComingSoonScreen title="Quests" icon="quest" />;
}
