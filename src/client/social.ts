import type { Biome, ClanRank, EventId, Resources, Reward, SeasonDef, Troops } from "@/rules";

export type ChatMessage = {
  id: number;
  playerId: number;
  username: string;
  avatar: string;
  clanTag?: string | null;
  /** Only on lines of the clan room. */
  clanId?: number | null;
  ruler?: boolean;
  text: string;
  reportId?: number | null;
  createdAt: number;
};

export type Letter = {
  id: number;
  fromId: number;
  toId: number;
  text: string;
  createdAt: number;
};

export type LetterThread = {
  /** The other player. */
  playerId: number;
  username: string;
  avatar: string;
  unread: number;
  lastAt: number;
  lastText: string;
  lastFromMe: boolean;
};

/** The other player of a letter thread. */
export type LetterLord = { username: string; avatar: string; rank: number };

export type ReportHero = {
  template?: string;
  name: string;
  emoji: string;
  /** Strength bonus, a fraction. */
  bonus: number;
  level?: number;
  tier?: number;
  rank?: number;
  /** Home-defence bonus of a wall guard, a fraction. */
  home?: number;
};

export type BattleSide = {
  name: string;
  troops: Troops;
  power?: number;
  heroes?: ReportHero[];
  hero?: ReportHero;
  losses?: Troops;
  injured?: Troops;
  hidden?: number;
  minions?: { kind: string; name: string; count: number }[];
  boosts?: { label: string; value: number }[];
};

type Place = { x: number; y: number };

export type InfoBody = { type: "info"; text: string };

export type ScoutIntel = {
  resources: Partial<Resources>;
  lootable: Partial<Resources>;
  troops: Troops;
  keep: number;
  wall: number;
  power: number;
  heroes: { emoji: string; name: string; level: number; away: boolean; wall: boolean }[];
  defense?: {
    strength: number;
    helpers: number;
    hideout: number;
    wall: number;
    heroes: number;
    hospitalRoom: number;
  };
  /** Set when the babies were seen in the Royal Crib. */
  crib?: { hurt: number; lullaby: number; since: number; vampireAt?: number };
};

export type Peeker = { name: string; avatar: string; level: number };

export type ScoutBody = Place & {
  type: "scout";
  role: "scout" | "target";
  success: boolean;
  scout: Peeker;
  target: Peeker;
  intel?: ScoutIntel;
};

export type GatherBody = Place & {
  type: "gather";
  load: Partial<Resources>;
  pile?: string;
  token?: string;
  items?: Record<string, number>;
  taskPoints?: number;
  heroXp?: number;
  text?: string;
};

/** A fight; with a `monster` that carries `damage` it was a tickle, else a pillow fight. */
export type BattleBody = Place & {
  type: "battle";
  role?: "attacker" | "defender";
  victory: boolean;
  crib?: boolean;
  loot: Partial<Resources>;
  attacker: BattleSide;
  /** Of a tickled monster only the name is sent. */
  defender: Pick<BattleSide, "name"> & Partial<BattleSide>;
  monster?: { kind: string; level: number; damage?: number; health?: number; slain?: boolean };
  item?: string;
  token?: string;
  brewToken?: string;
  feast?: number;
  relics?: number;
  clanChest?: boolean;
  taskPoints?: number;
  heroXp?: number;
  brew?: number;
  titan?: { kind: string; level: number };
  gemPiles?: number;
};

export type ReportBody = InfoBody | ScoutBody | GatherBody | BattleBody;

export type Report = {
  id: number;
  title: string;
  createdAt: number;
  read: boolean;
  body: ReportBody;
};

export type SharedReport = { report: Report; owner: { username: string; avatar: string } };

export type ClanMember = {
  id: number;
  username: string;
  avatar: string;
  rank: ClanRank;
  power: number;
  online: boolean;
  /** Null where the server keeps the Playhouse's tile to itself. */
  x?: number | null;
  y?: number | null;
  keepLevel: number;
};

export type ClanJoinRequest = { id: number; username: string; avatar: string; power: number };

export type ClanChest = {
  id: number;
  level: number;
  /** Only on a gift that a clan mate's clan pack sent. */
  pack?: string;
  from: string;
  monster?: string;
};

/** A clan as a search row, as another clan's card, or (with `myRank`) as the player's own clan. */
export type ClanView = {
  id: number;
  tag: string;
  name: string;
  description?: string | null;
  public: boolean;
  leader: string;
  members: number;
  power: number;
  rank?: number | null;
  memberList?: ClanMember[];
  requested?: boolean;
  /** Only the player's own clan has it. */
  myRank?: ClanRank;
  requests?: ClanJoinRequest[];
  chests?: ClanChest[];
  chestCap?: number;
  hiveX?: number | null;
  hiveY?: number | null;
};

export type ClanForm = { name: string; tag: string; description: string; public: boolean };

export type OpenedClanChest = {
  id: number;
  reward: { items?: Record<string, number>; resources?: Partial<Resources>; gems?: number };
};

/** Another player's card. */
export type LordCard = {
  id: number;
  username: string;
  avatar: string;
  power: number;
  castle?: Place | null;
  clan?: { id: number; rank: ClanRank; tag: string; name: string } | null;
  rank: number;
  /** How many players the highscore holds. */
  total: number;
  keepLevel: number;
  heroes: number;
  joinedAt: number;
  masteries?: Biome[];
};

/** A fraction for each biome; a missing biome counts as 0. */
export type BiomeShares = Partial<Record<Biome, number>>;

export type BuddyCard = {
  id: number;
  name: string;
  avatar: string;
  clanTag?: string | null;
  ownerId?: number | null;
  ownerName?: string | null;
  gifts: BiomeShares;
  /** Candy. */
  price: number;
  lockedUntil?: number | null;
};

export type BuddyLogEntry = {
  id: number;
  kind: "adopted" | "lost" | "adoptedMe" | "dropped";
  at: number;
  buddyName?: string;
  otherName?: string | null;
  refund?: number;
  profit?: number;
};

export type BuddyView = {
  me: BuddyCard;
  log: BuddyLogEntry[];
  /** Earned and not yet collected. */
  candy: number;
  buddies: BuddyCard[];
  slots: number;
  cap: number;
  help: BiomeShares;
};

/** What a player card shows of that player's buddies. */
export type BuddySummary = { buddies: number; value: number; card: BuddyCard };

export type EventView = {
  id: EventId;
  kind: string;
  startsAt: number;
  endsAt: number;
  claimUntil: number;
  points: number;
  stars: number;
  /** Star numbers, from 1. */
  claimed: number[];
  /** The player's place, null when not on the ladder. */
  rank: number | null;
  /** How many players stand on the ladder. */
  ranked: number;
  prizeClaimed: boolean;
  tier: number;
  level?: number;
  season?: SeasonDef;
};

export type Bedtime = {
  id?: string;
  startsAt?: number;
  endsAt: number;
  phaseHours: number[];
  holdHours?: number;
};

export type CribHold = {
  /** The map object that a peek at the holders goes to. */
  objectId?: number;
  /** How long a holder must stay to win. */
  needMs?: number;
  winner?: { clanTag: string; clanName: string; leader: string } | null;
  holder?: {
    mine: boolean;
    clanTag: string;
    leader: string;
    babies: number;
    since: number;
  } | null;
};

export type CribRuler = {
  eventId: string;
  username: string;
  avatar: string;
  clanTag: string;
  clanName?: string;
  endsAt: number;
  /** Empty until the ruler has chosen. */
  decree?: string | null;
};

export type CribTeam = {
  name?: string | null;
  goals: { pacifiers: number; reward: Reward }[];
  points: number;
  stars: number;
  claimed: number[];
  claimUntil: number;
};

export type CribScore = { tag: string; name: string; points: number };

/** The Royal Crib as the player sees it. */
export type CribState = {
  running: Bedtime | null;
  next?: Bedtime | null;
  hold?: CribHold | null;
  ruler?: CribRuler | null;
  isRuler: boolean;
  hall: { eventId: string; username: string; avatar: string; clanTag: string; startedAt: number }[];
  team?: CribTeam | null;
  my?: { points: number; rank: number | null } | null;
  clans: CribScore[];
  players: CribScore[];
};
