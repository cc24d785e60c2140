import type { March } from "@/client/records/trips";
import { TRIP_COLORS } from "@/marches/figures/drawings";
import { gatherers } from "@/marches/figures/gatherers";
import { posed, type Motion, type Piece } from "@/marches/figures/piece";
import { marchHeroes, squadOf } from "@/marches/figures/squad";
import { scout, walkers } from "@/marches/figures/travellers";
import { tripEmoji } from "@/marches/trips/tripTexts";
import { iconFor } from "@/ui/text/icons";
import type { World } from "../things/placeAll";
import { isMoving, legOf } from "./legs";

/** Whose a trip is. */
export function tripColor({ playerId, clanId }: March, me: World["me"]): string {
  if (playerId === me.id) return TRIP_COLORS.mine;
  return me.clan && clanId === me.clan.id ? TRIP_COLORS.clan : TRIP_COLORS.others;
}

/** What a trip is for, on a disc over it. */
function badge(march: March, color: string): Piece[] {
  const picture = march.phase === "returning" ? "back" : `icons/${iconFor(tripEmoji(march))}`;
  return [
    posed({ picture: `disc${color}`, height: 18 }, { x: 21, y: -42 }),
    posed({ picture, height: 12.5 }, { x: 21, y: -44.75 }),
  ];
}

const still = (pieces: Piece[]): Motion => ({ ms: 1, at: () => pieces });

/**
 * The figures of a trip, back to front. Trips with the same `name` look the same. `resource` is what the
 * node holds at which it gathers.
 */
export function tripFigure(
  march: March,
  color: string,
  resource?: string,
): { name: string; motions: Motion[] } {
  const { from, to } = legOf(march);
  const right = to.x > from.x;
  const company = { squad: squadOf(march.troops), heroes: marchHeroes(march) };
  const figures = () => {
    if (march.kind === "scout") return scout(right);
    if (isMoving(march)) return walkers(company, color, right);
    return gatherers({ ...company, resource });
  };
  const returns = march.phase === "returning";
  const { squad, heroes } = company;
  return {
    name: [march.kind, isMoving(march), returns, color, right, resource, squad, heroes].join(),
    motions: [
      still([posed({ picture: `feet${color}`, height: 20 }, { y: 10 })]),
      ...figures(),
      still(badge(march, color)),
    ],
  };
}
