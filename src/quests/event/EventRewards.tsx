/*
 * Stacks what an event pays: a season's avatars, the prize for the player's place, a card for each
 * star, and the table of ladder prizes. All claims leave through one callback, which gets the
 * event's id and either "prize" or a star's number.
 */
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { eventFullStars, type SeasonDef } from "@/rules";
import { KeptRow } from "@/ui/KeptRow";
import type { FlightItem } from "@/ui/rewards/rewardFlight";
import { type Claim, eventPhase, prizeToCollect } from "../eventView";
import { PrizeCard } from "./PrizeCard";
import { PrizeTable } from "./PrizeTable";
import { SeasonAvatars } from "./SeasonAvatars";
import { StarRewardCard } from "./StarRewardCard";

type Props = {
  event: EventView;
  season: SeasonDef | null;
  onClaim: (claim: Claim) => Promise<boolean>;
  /** Receives the medals of what was collected, where they stand. */
  onCollect: (medals: FlightItem[]) => void;
};

/** All that an event pays, and the way to collect it. */
export function EventRewards({ event, season, onClaim, onCollect }: Props) {
  // Decides whether the prize row is here and whether the star cards are open.
  const now = useNow(60_000);
  // Binds what is claimed and returns a function, so the cards can call it without arguments.
  const claim = (what: Claim["what"]) => () => onClaim({ event: event.id, what });
  // Stars count from 1: three full stars give [1, 2, 3], and none gives no cards.
  const stars = Array.from({ length: eventFullStars(event) }, (_, index) => index + 1);
  return (
    <>
      {season && <SeasonAvatars season={season} />}
      <KeptRow here={prizeToCollect(event, now)}>
        <PrizeCard event={event} claim={claim("prize")} onCollect={onCollect} />
      </KeptRow>
      {stars.map((star) => (
        <StarRewardCard
          key={star}
          star={star}
          event={event}
          open={eventPhase(event, now) !== "upcoming"}
          claim={claim(star)}
          onCollect={onCollect}
        />
      ))}
      <PrizeTable event={event} season={season} />
    </>
  );
}
