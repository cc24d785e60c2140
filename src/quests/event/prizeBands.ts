/*
 * Turns an event into the rows of its prize ladder. The kind selects the bands, bands without a
 * reward are dropped, and the rest get a medal label and a mark if the player has collected them.
 */
import type { EventView } from "@/client/records/events";
import { eventRankReward, loopQuest, type PlaceBand, type Reward, seasonDef } from "@/rules";

export type PrizeBand = {
  /** Its first place. */
  rank: number;
  label: string;
  reward: Reward;
  /** The player has won and collected it. */
  collected: boolean;
};

const HOURLY: PlaceBand[] = [
  { from: 1, to: 1 },
  { from: 2, to: 2 },
  { from: 3, to: 3 },
  { from: 4, to: 10 },
];
const DAILY = [...HOURLY, { from: 11, to: 30 }];

/**
 * A season or loop quest that cannot be found gives an empty ladder. Any kind other than season,
 * loop and daily gets the hourly bands.
 */
function bandsOf({ id, kind }: EventView): PlaceBand[] {
  if (kind === "season") return seasonDef(id)?.prizes ?? [];
  if (kind === "loop") return loopQuest(id)?.quest.prizes ?? [];
  return kind === "daily" ? DAILY : HOURLY;
}

const MEDALS = ["🥇", "🥈", "🥉"];

const medalOf = (place: number) => MEDALS[place - 1] ?? (place <= 10 ? "🏅" : "🎀");

/** "#4-10" */
export const placesLabel = ({ from, to }: PlaceBand) => `#${from}${to > from ? `-${to}` : ""}`;

/** What the places of an event's ladder win, best first. */
export function prizeBands(event: EventView): PrizeBand[] {
  const { rank, prizeClaimed } = event;
  const bands = bandsOf(event).flatMap((band) => {
    // The reward of a band's first place stands for the whole band.
    const reward = eventRankReward(event, band.from);
    return reward ? [{ ...band, reward }] : [];
  });
  // The player's band is the last one starting at or before their rank: with starts 1, 2, 3, 4 and
  // 11, rank 7 gives 4. This needs the bands in ascending order. A rank of 0 or none marks
  // nothing.
  const own = prizeClaimed && rank ? bands.findLast(({ from }) => from <= rank) : undefined;
  return bands.map((band) => ({
    rank: band.from,
    label: `${medalOf(band.from)} ${placesLabel(band)}`,
    reward: band.reward,
    collected: band === own,
  }));
}
