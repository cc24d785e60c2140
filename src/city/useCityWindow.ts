import { useEffect, useRef, useState } from "react";
import { useGame } from "@/client/game";
import { useTravel } from "@/ui/ways/travel";
import type { CityWindow } from "./cityWindow";

/** An action that has led nowhere by then leads nowhere any more. */
const PATIENCE_MS = 1000;

const withoutBubble = (open: CityWindow | null) => (open?.kind === "bubble" ? null : open);

/** What is open over the City, with all that opens and closes it besides taps. */
export function useCityWindow(focused: boolean) {
  const [open, setOpen] = useState<CityWindow | null>(null);

  // a bubble stands on the City itself, and would still be there on the player's return
  useEffect(() => {
    if (focused) return () => setOpen(withoutBubble);
  }, [focused]);

  // until the chosen action is over, its building stays close
  const acting = open?.kind === "bubble" && open.acting;
  const training = useGame((game) => game.trainOpen !== null);
  useEffect(() => {
    if (!acting) return;
    const end = () => setOpen(withoutBubble);
    if (training) return end;
    const timer = setTimeout(end, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [acting, training]);

  // another screen may ask for a building: each request is answered once, when the City is in sight
  const request = useGame((game) => game.buildingRequest);
  const arrived = useTravel(({ to }) => !!request && to === null) && focused;
  const answered = useRef<typeof request>(null);
  useEffect(() => {
    if (!arrived || !request || request === answered.current) return;
    answered.current = request;
    setOpen({ kind: "building", type: request.type });
  }, [arrived, request]);

  return [open, setOpen] as const;
}
