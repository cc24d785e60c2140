import { useEffect } from "react";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import { Mishap } from "@/ui/windows/Mishap";
import { StarCollect } from "./StarCollect";
import { newStars, progressNow, type SeenStars } from "./starRewards";

/** Cheers at every new star, and lets the player collect the stars of an event that a screen asks for. */
export function StarPopup() {
  const event = useGame((game) => game.starPopup);

  useEffect(() => {
    let seen: SeenStars | null = null;
    const look = () => {
      const { me } = useGame.getState();
      if (!me) return;
      const first = !seen;
      seen ??= new Map();
      const reached = newStars(seen, progressNow(me));
      if (!first) reached.forEach(() => haptic("success"));
    };
    look();
    return useGame.subscribe(look);
  }, []);

  return (
    event && (
      <Mishap leave={close}>
        <StarCollect key={event} id={event} onClose={close} />
      </Mishap>
    )
  );
}

const close = () => useGame.getState().showStarPopup(null);
