import type { BattleSide, ReportHero, ScoutIntel } from "@/client/records/reports";
import { RESOURCE_TYPES, type Resources, type ResourceType } from "@/rules";

/** A picture by what it shows: what a card says is decided without drawing it. */
export type CardPicture =
  { avatar: string } | { glyph: string } | { monster: string } | { tile: string };

export type Fighter = {
  portrait: CardPicture;
  name: string;
  /** Stands behind the name. */
  tag?: string;
  power?: number;
  won: boolean;
  /** The side of whose report it is. */
  mine: boolean;
};

export type ReportMedal = {
  icon: CardPicture;
  count: string;
  caption?: string;
  ring?: string;
};

/** A piece of the summary; its colour tells whose side a name is on. */
export type Segment = { text: string; color?: string };

export type Loot = { title: string; lost: boolean; res: [ResourceType, number][] };

export type FightCard = {
  kind: "fight";
  /** Both sides have a power, and one of them has won. */
  battle: boolean;
  title: string;
  result: string;
  good: boolean;
  left: Fighter;
  right: Fighter;
  summary: Segment[];
  note?: string;
  rewardsTitle: string;
  rewards: ReportMedal[];
  intel?: ScoutIntel;
  heroes?: ReportHero[];
  /** Heroes who guarded the wall. */
  guards?: ReportHero[];
  loot?: Loot;
  mySide?: BattleSide;
  foe?: BattleSide;
  armies?: [attacker: BattleSide, defender: BattleSide];
  /** A tickled monster, in percent. */
  hp?: { health: number; damage: number };
  heroXp?: number;
  brew?: number;
  x: number;
  y: number;
};

export type ReportCardModel = { kind: "info"; text: string } | FightCard;

/** Whose report it is: the reader's own or, when `shared`, a clan mate's. */
export type Teller = { username: string; avatar: string; shared?: boolean };

export const you = ({ username, shared }: Teller) => own(shared ? username : "You");

export const SIDE_COLORS = { own: "#5fe3ff", foe: "#ff5a5a", place: "#ffd23a" };

export const own = (text: string): Segment => ({ text, color: SIDE_COLORS.own });
export const foe = (text: string): Segment => ({ text, color: SIDE_COLORS.foe });
export const place = (text: string): Segment => ({ text, color: SIDE_COLORS.place });

export const sentence = (...parts: (string | Segment)[]): Segment[] =>
  parts.map((part) => (typeof part === "string" ? { text: part } : part));

/** What there is of each resource. */
export const resourceList = (resources: Partial<Resources> = {}): Loot["res"] =>
  RESOURCE_TYPES.map((key): Loot["res"][number] => [key, Math.round(resources[key] ?? 0)]).filter(
    ([, amount]) => amount > 0,
  );
