import { useState } from "react";
import type { TargetCard, WorldObject } from "@/client/records/world";
import { useAnswer } from "@/client/useAnswer";

export type TargetNews = {
  /** The last card that came for this sheet. */
  card: TargetCard | null;
  hint: string;
};

/** What the server tells of a target, asked again whenever its amount changes. The sheet works without it. */
export function useTargetCard({ id, amount }: WorldObject): TargetNews {
  const { reply, error } = useAnswer<TargetCard>(`/world/objects/${id}/card`, amount);
  const [last, setLast] = useState(reply);
  if (reply && reply !== last) setLast(reply);
  const card = reply ?? last;
  return { card, hint: card?.hint ?? hintWithout(!card && error !== null) };
}

const hintWithout = (failed: boolean) =>
  failed ? "Could not check what this drops. Close it and tap again." : "Checking what this drops…";
