import { Sheet } from "@/ui/Sheet";
import { T } from "@/ui/Text";

/** The reports of trips and pillow fights. */
export function ReportsModal({ onClose }: { onClose: () => void }) {
  return (
    <Sheet visible title="Reports" icon="reports" onClose={onClose}>
      <T center>The scouts are still learning to write.</T>
    </Sheet>
  );
}
