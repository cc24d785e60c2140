/*
 * Asks for confirmation before the player leaves, and says what will follow. It does no leaving
 * itself: onLeave is the caller's.
 */
import type { ClanView } from "@/client/records/clans";
import { Button } from "@/ui/controls/buttons";
import { T } from "@/ui/text/Text";
import { Sheet } from "@/ui/windows/Sheet";

type Props = { clan: ClanView; onLeave: () => void; onClose: () => void };

function consequence({ myRank, members }: ClanView): string {
  // Must come before the rank check: a Leader who is alone has rank 4 too, but nobody is left to
  // take over.
  if (members === 1) return "You're the last one here: the clan closes when you leave.";
  return myRank === 4
    ? "The highest-ranked member becomes Leader. Your unopened chests stay yours."
    : "You can join another clan right away. Your unopened chests stay yours.";
}

export function LeaveSheet({ clan, onLeave, onClose }: Props) {
  const button = <Button variant="danger" title="Leave" onPress={onLeave} />;
  return (
    <Sheet visible title="Leave the clan?" footer={button} onClose={onClose}>
      <T center>{consequence(clan)}</T>
    </Sheet>
  );
}
