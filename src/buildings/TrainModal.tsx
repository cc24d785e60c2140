/*
 * Shows a sheet with one fixed line about the yard and leaves closing it to the parent.
 */
import type { TroopType } from "@/rules";
import { Sheet } from "@/ui/Sheet";
import { T } from "@/ui/Text";

/** The yard where babies train. */
export function TrainModal({ onClose }: { initial?: TroopType; onClose: () => void }) {
  return (
    <Sheet visible title="Train babies" icon="sword" onClose={onClose}>
      <T center>The yard is being swept.</T>
    </Sheet>
  );
}
