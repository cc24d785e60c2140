/*
 * What only development and tests may do. All calls are POST with a JSON body and need no token.
 *
 * For everybody; answered with {}:
 * /dev/speed   {speed}          game speed: production, milk, jobs, trips
 * /dev/clock   {ms}             moves the clock on; all that falls due happens
 * /dev/season  {on}             the test seasons
 * /dev/clear   {x, y}          a place where a Playhouse can float to
 * /dev/quiet   {on?}            neighbours answer nothing, and do nothing by themselves: so it is in tests
 * /dev/terse   {on?}            null in place of all that an answer or a push may leave out
 * /dev/unsay   {text}           moderators remove the chat lines with these words
 * /dev/fault   {path?, status?, error?, delayMs?, stale?, drop?}
 *                               for the next call, or the next whose path begins with `path`
 * /dev/reset   {seed?}          a new world in which nobody is known
 *
 * For the player that `player` names, or the guest who came last; answered with that player's new
 * state, which the app gets by push as well:
 * /dev/grant   {resources?, items?, milk?}           gems in `resources` are Sparkles; `milk` is all there is
 * /dev/levels  {buildings?, research?, guardians?, little?, burnSec?}
 *                               levels by key; cleared plots by number; little buildings as records;
 *                               how long the Playhouse burns
 * /dev/babies  {home?, hurt?, freeHeals?}            babies by kind; how many free heals are used up
 * /dev/heroes  {add?, away?, wall?, set?}            hero templates to own; to send out gathering; to guard the wall;
 *                               growth by template: {level?, xp?, rank?, tier?, relics?, growSec?}
 * /dev/guests  {count?}                              clan mates' babies; the last group still walks
 * /dev/job     {queue, job, seconds?}                any job into a queue, also unknown lessons
 * /dev/attack  {seconds?, babies?}                   a neighbour sets out for a pillow fight
 * /dev/past    {}                                    reports of every kind, and a neighbour who is blocked
 * /dev/talk    {chat?, clan?, letter?, report?}      a neighbour writes these words, and shares a report
 * /dev/clan    {of?, out?}                           into the clan `of` a player, or one of their own; out of it
 * /dev/rank    {rank}                                the player's rank in the clan
 * /dev/rally   {minutes?}                            a clan mate calls a rally
 * /dev/join    {}                                    a neighbour asks to join the player's clan
 * /dev/chests  {count?, gift?}                       clan chests, or a clan mate's gifts
 * /dev/adopt   {}                                    a neighbour adopts the player
 * /dev/tutorial {step?, marks?, task?}               a lesson with these deeds done; without `step`
 *                                                    the lessons are over. The guide's next task
 * /dev/points  {points}                              points in every event that runs
 * /dev/trips   {count?}                              neighbours on errands of every kind near by
 * /dev/crib    {fight?, pacifiers?, holder?, won?, reign?, decree?}
 *                               a crib fight with a team; pacifiers for the player; the player's
 *                               "own" clan or an "other" in the crib; its victory; the player's
 *                               reign; the ruler's decree
 * /dev/mute    {ms}                                  no chatting for so long
 * /dev/hangup  {}                                    breaks the player's realtime connections
 * /dev/expire  {}                                    ends the player's sessions; the phones' keys stay good
 */
import {
  BUILDINGS,
  CLAN_PACKS,
  type ClanRank,
  GUIDE_TASKS,
  HEROES,
  type HeroKey,
  RESOURCE_TYPES,
  TROOPS,
  distance,
  emptyTroops,
  marchDurationSec,
  setSeasons,
} from "@/rules";
import { QUEUES, jobTimes } from "./city/jobs";
import { addItems, addResources, addTroops, countUp } from "./city/wealth";
import { heroOf, sendHeroesAway, setHeroes } from "./devHeroes";
import { clearPlace, sendNeighbours, stageCrib } from "./devMap";
import { type Game, type Player, now } from "./game";
import { connectionsOf, playerChanged } from "./link/changes";
import { type Body, type Call, type Routes, refuse } from "./link/http";
import { keyOf, whole } from "./link/input";
import { neighbours, strangers } from "./neighbours/neighbours";
import { addPoints, runningEvents } from "./quests/scoring";
import { testSeasons } from "./quests/season";
import { newRealm } from "./realm";
import { takeIn } from "./social/buddies";
import { say, unsay } from "./social/chatLines";
import { addChest } from "./social/clanChests";
import { addMember, clanChanged, clanOf, membersOf } from "./social/clanMembers";
import { foundClan, leaveClan } from "./social/clans";
import { post } from "./social/letterBox";
import { sampleReports } from "./social/sampleReports";
import { setOut, stay } from "./trips/journeys";
import { callRally } from "./trips/rallies";

type Counts = Record<string, number>;

const counts = (value: unknown, table?: Readonly<Record<string, unknown>>): Counts =>
  Object.fromEntries(
    Object.entries((value ?? {}) as Counts).map(([key, count]) => [
      table ? keyOf(table, key) : key,
      whole(count),
    ]),
  );

const keys = <K extends string>(table: Readonly<Record<K, unknown>>, value: unknown): K[] =>
  Array.isArray(value) ? value.map((key) => keyOf(table, key)) : [];

const stranger = (game: Game, player: Player) => strangers(game, player)[0];

function bringGuests(game: Game, player: Player, count: number) {
  const castle = game.objects.get(player.castleId)!;
  const clan = clanOf(game, player);
  const mates = clan ? membersOf(game, clan.id).filter(({ backstage }) => backstage.bot) : [];
  const hosts = [...new Set([...mates, ...neighbours(game, player)])].slice(0, count);
  hosts.forEach((mate, index) => {
    const troops = { ...emptyTroops(), recruit: 40 + 10 * index };
    addTroops(mate.troops, troops);
    const plan = { kind: "reinforce", target: castle, troops, seconds: 600 } as const;
    const trip = setOut(game, mate, plan);
    if (index === count - 1) return;
    trip.phase = "stationed";
    stay(game, trip, castle, 0);
  });
}

function sendAttacker(game: Game, player: Player, { seconds, babies }: Body) {
  const attacker = stranger(game, player);
  const troops = { ...emptyTroops(), recruit: whole(babies ?? 100, 1) };
  addTroops(attacker.troops, troops);
  const target = game.objects.get(player.castleId)!;
  const way = distance(attacker.castleX, attacker.castleY, target.x, target.y);
  const walk = seconds == null ? marchDurationSec(troops, way, game.speed) : whole(seconds, 1);
  setOut(game, attacker, { kind: "castle", target, troops, seconds: walk });
}

function putJob(game: Game, player: Player, { queue, job, seconds }: Body) {
  const times = jobTimes(game, whole(seconds ?? 600, 1));
  Object.assign(player, { [QUEUES[keyOf(QUEUES, queue)]]: { ...(job as Body), ...times } });
}

function setLevels(game: Game, player: Player, body: Body) {
  const { buildings, research, guardians, little, burnSec } = body;
  Object.assign(player.buildings, counts(buildings, BUILDINGS));
  Object.assign(player.research, counts(research));
  if (Array.isArray(guardians)) player.guardians = guardians.map((spot) => whole(spot));
  if (Array.isArray(little)) {
    player.little = little.map(({ spot, type, level }) => ({
      spot: whole(spot),
      type: keyOf(BUILDINGS, type),
      level: whole(level),
    }));
  }
  if (burnSec != null) player.burningUntil = now(game) + 1000 * whole(burnSec);
}

function setBabies(game: Game, player: Player, { home, hurt, freeHeals }: Body) {
  Object.assign(player.troops, counts(home, TROOPS));
  Object.assign(player.injured, counts(hurt, TROOPS));
  if (freeHeals != null) {
    player.backstage.freeHeals = { used: whole(freeHeals), since: now(game) };
  }
}

/** A clan mate who lives on the server; a neighbour joins where there is none. */
function mateOf(game: Game, player: Player): Player {
  const clan = clanOf(game, player) ?? refuse("The player has no clan");
  const mate = membersOf(game, clan.id).find(({ backstage }) => backstage.bot);
  if (mate) return mate;
  const friend = stranger(game, player);
  leaveClan(game, friend);
  addMember(game, clan, friend);
  return friend;
}

function callMatesRally(game: Game, player: Player, minutes: number) {
  const mate = mateOf(game, player);
  const target = game.objects.get(stranger(game, player).castleId)!;
  const troops = { ...emptyTroops(), recruit: 100 };
  addTroops(mate.troops, troops);
  callRally(game, mate, target, { troops, heroIds: [], seconds: 60 }, minutes);
}

function talk(game: Game, player: Player, { chat, clan, letter, report }: Body) {
  const friend = stranger(game, player);
  if (chat) say(game, friend, String(chat), "realm");
  if (letter) post(game, friend, player, String(letter));
  if (!clan) return;
  const mate = mateOf(game, player);
  if (report) sampleReports(game, mate, player);
  const shared = mate.backstage.reports.find(({ body }) => report && body.type === "battle");
  say(game, mate, String(clan), "clan", shared?.id);
}

function changeClan(game: Game, player: Player, { of, out }: Body) {
  leaveClan(game, player);
  if (out) return;
  const mate = of ? devPlayer(game, { player: of }) : undefined;
  const clan = mate && clanOf(game, mate);
  if (clan) addMember(game, clan, player);
  else foundClan(game, player, { name: "Nappers", tag: "NAP", description: "", public: true });
}

function askToJoin(game: Game, player: Player) {
  const clan = clanOf(game, player) ?? refuse("The player has no clan");
  const lord = neighbours(game, player).find(
    ({ id, backstage }) => backstage.clanId == null && !clan.requests.has(id),
  );
  if (lord) clan.requests.add(lord.id);
  clanChanged(game, clan);
}

function everybodyChanged(game: Game) {
  for (const player of game.players.values()) playerChanged(game, player);
}

type Acts = Record<string, (call: Call) => unknown>;

/** What concerns everybody, and works before anybody has come. */
const realmActs: Acts = {
  speed({ game, body }) {
    for (const player of game.players.values()) countUp(game, player);
    game.speed = Number(body.speed) > 0 ? Number(body.speed) : refuse("The speed must be above 0");
    everybodyChanged(game);
  },
  clock({ game, body }) {
    game.clock.aheadMs += whole(body.ms);
    everybodyChanged(game);
  },
  season({ game, body }) {
    setSeasons(body.on ? testSeasons(now(game)) : []);
    everybodyChanged(game);
  },
  clear({ game, body }) {
    clearPlace(game, whole(body.x), whole(body.y));
  },
  quiet({ game, body }) {
    game.quiet = body.on !== false;
  },
  terse({ game, body }) {
    game.terse = body.on !== false;
  },
  unsay({ game, body }) {
    const gone = game.chat.filter(({ text }) => text === body.text);
    unsay(game, gone);
  },
  fault({ game, body }) {
    game.faults.push({ ...body, path: String(body.path ?? "/") });
  },
  reset({ game, body }) {
    const { quiet, terse, connections } = game;
    const seed = whole(body.seed ?? game.seed);
    Object.assign(game, newRealm(seed, now(game), connections), { quiet, terse });
  },
};

const playerActs: Acts = {
  grant({ game, player, body }) {
    const known = Object.fromEntries(RESOURCE_TYPES.map((key) => [key, 0]));
    addResources(player, counts(body.resources, known));
    addItems(player.items, counts(body.items));
    if (body.milk != null) Object.assign(player, { brew: whole(body.milk), brewAt: now(game) });
  },
  levels: ({ game, player, body }) => setLevels(game, player, body),
  babies: ({ game, player, body }) => setBabies(game, player, body),
  heroes({ game, player, body }) {
    for (const template of keys(HEROES, body.add)) heroOf(game, player, template);
    setHeroes(game, player, (body.set ?? {}) as Body);
    sendHeroesAway(game, player, keys(HEROES, body.away));
    const guards = keys(HEROES, body.wall);
    if (guards.length === 0) return;
    const guarding = player.heroes.filter(({ template }) => guards.includes(template as HeroKey));
    player.wallHeroes = guarding.map(({ id }) => id);
  },
  guests: ({ game, player, body }) => bringGuests(game, player, whole(body.count ?? 3, 1)),
  job: ({ game, player, body }) => putJob(game, player, body),
  attack: ({ game, player, body }) => sendAttacker(game, player, body),
  past({ game, player }) {
    const [friend, grump] = neighbours(game, player);
    sampleReports(game, player, friend);
    player.blocked = [grump.id];
  },
  talk: ({ game, player, body }) => talk(game, player, body),
  clan: ({ game, player, body }) => changeClan(game, player, body),
  rank({ game, player, body }) {
    player.backstage.clanRank = whole(body.rank, 1, 4) as ClanRank;
    clanChanged(game, clanOf(game, player) ?? refuse("The player has no clan"));
  },
  rally: ({ game, player, body }) => callMatesRally(game, player, whole(body.minutes ?? 5, 1)),
  join: ({ game, player }) => askToJoin(game, player),
  chests({ game, player, body }) {
    const source = body.gift ? { pack: CLAN_PACKS[0].name } : { monster: "goblins" };
    for (let i = 0; i < whole(body.count ?? 1); i++) {
      addChest(game, player, { level: 1, from: stranger(game, player).username, ...source });
    }
  },
  adopt({ game, player }) {
    const { ownerId } = player.backstage.buddy;
    const others = neighbours(game, player).filter((lord) => lord !== player);
    takeIn(
      game,
      others.find(({ id }) => id !== ownerId)!,
      player,
    );
  },
  tutorial({ player, body: { step, marks, task } }) {
    const deeds = Array.isArray(marks) ? marks.map(String) : [];
    player.tutorial = step == null ? null : { step: whole(step), marks: deeds };
    if (task == null) return;
    const tasks = GUIDE_TASKS.map(({ key }) => key);
    const next = tasks.indexOf(String(task));
    player.tips = next < 0 ? refuse("There is no such task") : tasks.slice(0, next);
  },
  points({ game, player, body }) {
    for (const { id } of runningEvents(game)) addPoints(player, id, whole(body.points));
  },
  trips: ({ game, player, body }) => sendNeighbours(game, player, whole(body.count ?? 20, 1)),
  crib: ({ game, player, body }) => stageCrib(game, player, body),
  mute({ game, player, body }) {
    player.mutedUntil = now(game) + whole(body.ms);
  },
  hangup({ game, player }) {
    for (const connection of connectionsOf(game, player.id)) connection.drop();
  },
  expire({ game, player }) {
    for (const [token, { playerId }] of game.sessions) {
      if (playerId === player.id) game.sessions.delete(token);
    }
  },
};

const routesOf = (acts: Acts, handle: (call: Call, act: Acts[string]) => unknown): Routes =>
  Object.fromEntries(
    Object.entries(acts).map(([name, act]) => [`POST /dev/${name}`, (call) => handle(call, act)]),
  );

export const devRoutes: Routes = {
  ...routesOf(realmActs, (call, act) => {
    act(call);
    return {};
  }),
  ...routesOf(playerActs, (call, act) => {
    if (!call.player) refuse("There is no such player");
    act(call);
    playerChanged(call.game, call.player);
  }),
};

/** The player whom a development call is about. */
export function devPlayer(game: Game, { player: name }: Body): Player | undefined {
  if (name == null) return game.players.get(game.lastGuestId ?? NaN);
  return [...game.players.values()].find(({ username }) => username === name);
}
