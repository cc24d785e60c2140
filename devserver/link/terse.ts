/*
 * Shortens records before they are sent, by putting null for each optional field that holds just
 * what it would count as if it were missing. `KINDS` ties the marks of a record to those defaults,
 * and `terse` walks down from the top, judging each nested record by its own marks. The order of
 * the table matters where marks overlap: a `ReportHero` may carry a `template` too, so it has to
 * come before `Hero`, and `Hero` before `Guest`, as both may have a `marchId`. The `Missing` type
 * makes a kind list all optional fields of its record.
 */
import { isDeepStrictEqual } from "node:util";
import type { BuddyCard, BuddyLogEntry } from "@/client/records/buddies";
import type { ClanChest, ClanMember, ClanView } from "@/client/records/clans";
import type { Bedtime, CribHold, CribRuler, CribState, CribTeam } from "@/client/records/crib";
import type { EventView } from "@/client/records/events";
import type { LordCard } from "@/client/records/lords";
import {
  type Account,
  type BuildJob,
  type Guest,
  type Hero,
  NOTHING_YET,
  type SentState,
  type TrainJob,
  type WaitingReward,
} from "@/client/records/player";
import type { Ranking } from "@/client/records/rankings";
import type { BattleSide, ReportHero } from "@/client/records/reports";
import type { ChatMessage } from "@/client/records/talk";
import type { March, MarchBattle } from "@/client/records/trips";
import type { TargetCard, WorldObject } from "@/client/records/world";
import { type Resources, type SeasonArt, type Troops, emptyResources, emptyTroops } from "@/rules";

/** All fields that may be missing from a record, with what each counts as then; null if it is just not there. */
type Missing<R> = { [K in keyof R as object extends Pick<R, K> ? K : never]-?: R[K] | null };

/** `marks` are fields by which a record is known. */
const kind = <R>(marks: (keyof R & string)[], missing: Missing<R>) => ({ marks, missing });

/** The records that this server sends whole. The first kind that fits counts. */
const KINDS: { marks: string[]; missing: Record<string, unknown> }[] = [
  kind<SentState>(["serverTime"], {
    ...NOTHING_YET,
    mapTheme: "normal",
    burningUntil: 0,
    buildQueue: null,
    researchQueue: null,
    trainQueue: null,
    healQueue: null,
    teleport: null,
    shieldUntil: 0,
    shieldLockUntil: 0,
    quest: null,
    daily: null,
    hourly: null,
    tutorial: null,
    tips: null,
    freeChestAt: 0,
    clan: null,
    mutedUntil: 0,
  }),
  kind<Account>(["guest"], {
    email: null,
    google: false,
    apple: false,
    hasPassword: false,
    notify: {},
    freeRename: false,
  }),
  kind<ReportHero>(["bonus"], { template: null, level: null, tier: null, rank: null, home: 0 }),
  kind<Hero>(["template"], { evolveUntil: 0, marchId: null }),
  kind<BuildJob>(["building"], { little: null }),
  kind<TrainJob>(["troop"], { from: null }),
  kind<Guest>(["marchId"], { arrivesAt: null }),
  kind<WaitingReward>(["event", "reward"], { star: null, rank: null }),
  kind<Partial<Troops>>(["recruit"], emptyTroops()),
  kind<Partial<Resources>>(["food"], emptyResources()),

  kind<March>(["phase"], { clanId: null, heroes: [], load: {}, battle: null }),
  kind<MarchBattle>(["killed"], { won: false, slain: false, damage: 0, lost: 0, killed: 0 }),
  kind<WorldObject>(["subtype"], {
    ownerId: null,
    ownerName: null,
    avatar: null,
    power: null,
    clanId: null,
    clanTag: null,
    occupiedBy: null,
    shieldUntil: 0,
    burningUntil: 0,
    ruler: false,
  }),
  kind<TargetCard>(["stats"], { stats: [], loot: [], hint: "", lock: "", milk: null, full: null }),

  kind<ClanView>(["public"], {
    description: "",
    rank: 0,
    memberList: null,
    requested: false,
    myRank: null,
    requests: [],
    chests: [],
    chestCap: null,
    hiveX: null,
    hiveY: null,
  }),
  kind<ClanMember>(["online"], { x: null, y: null }),
  kind<ClanChest>(["level", "from"], { pack: "", monster: null }),
  kind<BuddyCard>(["gifts"], { clanTag: "", ownerId: null, ownerName: null, lockedUntil: 0 }),
  kind<BuddyLogEntry>(["id", "at"], { buddyName: "", otherName: null, refund: 0, profit: 0 }),
  kind<LordCard>(["joinedAt"], { castle: null, clan: null, masteries: [] }),
  kind<ChatMessage>(["username", "text"], {
    clanTag: "",
    clanId: null,
    ruler: false,
    reportId: null,
  }),
  kind<BattleSide>(["losses"], {
    troops: {},
    power: null,
    heroes: [],
    hero: null,
    losses: {},
    injured: {},
    hidden: 0,
    minions: [],
    boosts: [],
  }),

  kind<EventView>(["ranked"], { rank: 0, level: null, season: null }),
  kind<Ranking<unknown>>(["ranking"], { myRank: null }),
  kind<SeasonArt>(["icons"], { rewards: null, balance: null, decree: null, chestTexts: {} }),
  kind<CribState>(["isRuler"], {
    running: null,
    next: null,
    hold: null,
    ruler: null,
    team: null,
    my: null,
  }),
  kind<Bedtime>(["phaseHours"], { id: null, startsAt: null, holdHours: null }),
  kind<CribHold>(["holder"], { objectId: null, needMs: null, winner: null, holder: null }),
  kind<CribRuler>(["eventId", "endsAt"], { clanName: "", decree: "" }),
  kind<CribTeam>(["goals"], { name: "" }),
];

/** The same with null for all that a server may as well leave out. */
export function terse(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(terse);
  if (!value || typeof value !== "object") return value;
  // A mark counts when the key is there, even if its value is null. A record that fits no kind
  // gets no defaults: its own fields are all kept and only their contents are walked.
  const { missing = {} } = KINDS.find(({ marks }) => marks.every((mark) => mark in value)) ?? {};
  // The defaults are spread first, so an optional field that the record lacks still turns up in
  // the result, as an explicit null. Where the record has the field, its own value wins.
  const fields = Object.entries({ ...missing, ...value }).map(([key, field]) => {
    // For a `WorldObject`, a `shieldUntil` of 0 becomes null, while 500 stays. The comparison is
    // deep because defaults such as [] and {} are never the same object as the field, and it looks
    // at the field before its contents are shortened. A field that is already null or undefined
    // counts as its default. Fields that the kind does not list are walked, never blanked for
    // their value.
    const untold = key in missing && isDeepStrictEqual(field ?? missing[key], missing[key]);
    return [key, untold ? null : terse(field)];
  });
  // The result is built anew and the given value stays untouched, so live game records can be
  // passed in. Only plain data survives: a Date or a Map has no entries of its own and would come
  // out as an empty record.
  return Object.fromEntries(fields);
}
