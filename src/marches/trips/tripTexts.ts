import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  CRIB_X,
  CRIB_Y,
  isTreasurePile,
  monsterName,
  NODE_TYPES,
  ownRow,
  RESOURCE_INFO,
  RESOURCE_TYPES,
  TREASURE_PILE_INFO,
  TROOP_TYPES,
  TROOPS,
  type MarchKind,
} from "@/rules";
import { formatNumber } from "@/ui/text/format";

const TRIP_VERBS: Record<MarchKind, string> = {
  gather: "Gathering",
  monster: "Tickling",
  castle: "Pillow fight",
  teleport: "Ballooning",
  scout: "Peeking",
  supply: "Taking snacks to",
  reinforce: "Going to help at",
  rally: "Rally on",
  rallyJoin: "Joining a rally at",
};

const TRIP_EMOJI: Record<MarchKind, string> = {
  gather: "🛒",
  monster: "⚔️",
  castle: "🔥",
  teleport: "🔮",
  scout: "🔭",
  supply: "🎁",
  reinforce: "🛡️",
  rally: "📯",
  rallyJoin: "🤝",
};

const CRIB = "the Royal Crib";

type Stage = Pick<March, "kind" | "phase">;
type Place = Pick<March, "targetX" | "targetY">;

const isInCrib = ({ targetX, targetY }: Place) => targetX === CRIB_X && targetY === CRIB_Y;

export const tripEmoji = ({ kind, phase }: Stage) =>
  phase === "returning" ? "↩️" : (TRIP_EMOJI[kind] ?? "🚩");

/** What a trip is doing, on its card. */
export function tripLabel(trip: Stage & Place): string {
  const { kind, phase } = trip;
  switch (phase) {
    case "returning":
      return "Returning home";
    case "gathering":
      return "Gathering";
    case "stationed":
      if (isInCrib(trip)) return `Holding ${CRIB}`;
      return kind === "rallyJoin" ? "Waiting for the rally" : "Guarding a clan mate";
    case "waiting":
      return "Rally gathers";
    case "rallying":
      return "Rallying";
    case "outbound":
      return TRIP_VERBS[kind];
  }
}

/** The same in fewer words, for the City's pills. */
export function shortTripLabel(trip: Stage & Place): string {
  const { kind, phase } = trip;
  switch (phase) {
    case "returning":
      return "Coming home";
    case "gathering":
      return "Gathering";
    case "stationed":
      if (isInCrib(trip)) return `Holding ${CRIB}`;
      return kind === "rallyJoin" ? "Waiting for rally" : "Guarding";
    case "waiting":
      return "Rally gathers";
    default:
      return TRIP_VERBS[kind];
  }
}

/** Who is on a trip. */
export function tripCompany({ heroes = [], troops }: March): string {
  const babies = TROOP_TYPES.filter((kind) => (troops[kind] ?? 0) > 0).map(
    (kind) => `${TROOPS[kind].emoji}${troops[kind]}`,
  );
  return heroes.map(({ emoji }) => `${emoji} `).join("") + babies.join("  ");
}

/** What they carry home, each resource by itself: a line could break between a picture and its number. */
export const tripLoad = ({ load = {} }: March): string[] =>
  RESOURCE_TYPES.filter((type) => (load[type] ?? 0) > 0).map(
    (type) => `${RESOURCE_INFO[type].emoji}${formatNumber(load[type] ?? 0)}`,
  );

/** What stands at a trip's target; null while that part of the map is not loaded. */
export function targetLabel(place: Place, target: WorldObject | undefined): string | null {
  if (!target) return isInCrib(place) ? CRIB : null;
  const { kind, subtype, level, ownerName } = target;
  if (kind === "castle") return ownerName || "Playhouse";
  if (kind === "crib") return CRIB;
  const name = kind === "monster" ? monsterName(subtype) : nodeName(subtype);
  return name ? `Level ${level} ${name}` : null;
}

/** The name of a resource tile or treasure pile; none for kinds of a later version. */
export const nodeName = (subtype: string): string | undefined =>
  isTreasurePile(subtype)
    ? TREASURE_PILE_INFO[subtype].name
    : ownRow<{ name: string }>(NODE_TYPES, subtype)?.name;
