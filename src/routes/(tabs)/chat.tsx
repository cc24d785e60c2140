import { ComingSoonScreen } from "@/shell/ComingSoon";

export default function ChatScreen() {
  return <ComingSoonScreen title="Chat" icon="chat" />;
}
