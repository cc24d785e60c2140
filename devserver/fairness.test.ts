/*
 * Plays through what players may expect of each other and of the server: honest reports, rallies,
 * shields, clans, letters and the Great Bedtime. Each test signs in its guests with lord and acts
 * through their get and post; where time matters, it moves the server's clock instead of waiting.
 * Development calls name no player and act on the guest who signed in last, so whatever is set up
 * for one guest has to come before the next call of lord. Some expected values are worked out with
 * the functions of @/rules rather than written down.
 */
import type { PlayerState } from "@/client/records/player";
import type { ClanView } from "@/client/records/clans";
import type { CribState } from "@/client/records/crib";
import type { EventLists } from "@/client/records/events";
import type { BattleBody, Report } from "@/client/records/reports";
import type { LetterThread } from "@/client/records/talk";
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  CRIB_GUARD,
  CRIB_VAMPIRE,
  HERO_ITEM_BIOME,
  MAX_AREA_LEVEL,
  WORLD_SIZE,
  areaLevel,
  balance,
  castleDefense,
  isTitan,
  marchEffects,
  nextBedtime,
  researchEffects,
  tripTimeSec,
} from "@/rules";
import { addItems } from "./city/wealth";
import { testWorld } from "./testClient";

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

const client = testWorld();

/** A guest with babies at home, and a way to ask for things in their name. */
async function lord() {
  const { token, state } = await client.guest();
  await client.dev("babies", { home: { recruit: 100 } });
  const get = <Answer = PlayerState>(path: string) => client.call<Answer>("GET", path, token);
  const post = <Answer = PlayerState>(path: string, body?: object) =>
    client.call<Answer>("POST", path, token, body);
  // These troops are the same 100 recruits that were just put at home, so a march that takes them
  // all leaves none behind. Tests that send them twice have to let them come home in between.
  return { token, state, get, post, troops: { recruit: 100 }, heroIds: [state.heroes[0].id] };
}

/**
 * Whoever joins a public clan is a member at once; in one that is not public they leave a request
 * that waits for an answer.
 */
const found = (leader: Awaited<ReturnType<typeof lord>>, isPublic: boolean) =>
  leader.post<ClanView>("/clans", {
    name: "Nappers",
    tag: "NAP",
    description: "",
    public: isPublic,
  });

/**
 * The point is a corner of the window of 100 by 100 tiles, not its middle. Callers subtract 50 to
 * look around a place.
 */
const objectsAt = async (get: Awaited<ReturnType<typeof lord>>["get"], x: number, y: number) =>
  (await get<{ objects: WorldObject[] }>(`/world?x=${x}&y=${y}&w=100&h=100`)).objects;

test("a new guest has been nowhere, and bears nobody a grudge", async () => {
  const { get, state } = await lord();
  expect([await get("/reports"), await get("/blocked"), state.unreadReports]).toEqual([[], [], 0]);
});

test("reports of tickles name all that comes home", async () => {
  const { get, post, state, heroIds } = await lord();
  const troops = { eliteHunter: 200 };
  await client.dev("babies", { home: troops });
  await client.dev("levels", { research: { hunt1: 5, hunt2: 5 } });
  const near = await objectsAt(get, state.castleX - 50, state.castleY - 50);
  const monsters = near.filter(({ kind, subtype }) => kind === "monster" && !isTitan(subtype));
  // The bag starts as a copy of the guest's items and grows only by what the reports name, so
  // anything handed out but not reported, or the other way round, makes it differ from the
  // server's count.
  const bag = { ...state.items };
  for (const { id: targetId } of monsters.slice(0, 50)) {
    // The milk is topped up before each hunt, so that a long row of them does not depend on what
    // the last one left.
    await client.dev("grant", { milk: 1000 });
    await post("/marches", { targetId, troops, heroIds });
    // An hour covers the way there and back. The same babies and hero go out again in the next
    // round, so they have to be home by then.
    await client.dev("clock", { ms: HOUR_MS });
    // The newest report comes first, so this is the hunt that has just ended.
    const [{ body }] = await get<Report[]>("/reports");
    const { item, token, brewToken, feast, relics } = body as BattleBody;
    addItems(bag, { heroFeast: feast, heroRelic: relics });
    // A hunt need not bring all three of these, and a missing one must not become a key of the
    // bag.
    for (const key of [item, token, brewToken]) if (key) addItems(bag, { [key]: 1 });
  }
  expect((await get("/me")).items).toEqual(bag);
  // At least one hero item has to be in the bag, so that the comparison above covers this kind as
  // well.
  expect(Object.keys(bag).some((key) => key in HERO_ITEM_BIOME)).toBe(true);
});

test("nobody lives in the Lava Core", async () => {
  const { get } = await lord();
  // Half the window's width is taken off, so the window lies around the centre of the world.
  const middle = WORLD_SIZE / 2 - 50;
  const castles = (await objectsAt(get, middle, middle)).filter(({ kind }) => kind === "castle");
  // Without a castle in the window the next check would pass on an empty list and prove nothing.
  expect(castles.length).toBeGreaterThan(0);
  expect(castles.filter(({ x, y }) => areaLevel(x, y) === MAX_AREA_LEVEL)).toEqual([]);
});

test("a rally with a quick hero takes the time that was announced", async () => {
  const leader = await lord();
  await found(leader, true);
  // The answer holds the player after the pirate has joined. The heroes are split off to find the
  // pirate's id, and the rest serves as the starting point for the distance.
  const { heroes, ...me } = await client.dev("heroes", { add: ["pirate"] });
  const near = await objectsAt(leader.get, me.castleX - 50, me.castleY - 50);
  const target = near.find(({ kind, ownerId }) => kind === "castle" && ownerId !== me.id)!;
  const heroIds = heroes.filter(({ template }) => template === "pirate").map(({ id }) => id);
  // The pirate replaces the first hero that the spread brings in. Only then does the trip depend
  // on the effects worked out below.
  const rally = { ...leader, heroIds, targetId: target.id, purpose: "rally", waitMin: 1 };
  await leader.post("/marches", rally);
  // The rally waits for one minute, so after exactly that minute it has just set out and its phase
  // spans the whole way.
  await client.dev("clock", { ms: MINUTE_MS });
  const [{ phase, phaseStartedAt, phaseEndsAt }] = (await leader.get("/me")).marches;
  const fx = marchEffects(researchEffects(), ["pirate"]);
  const announcedSec = tripTimeSec(me, target, leader.troops, fx);
  // Trip times are worked out in seconds and phases are kept in milliseconds, hence the factor of
  // 1000.
  expect([phase, phaseEndsAt - phaseStartedAt]).toEqual(["rallying", announcedSec * 1000]);
});

test("a speed-up that is longer than its job gives no treats on top", async () => {
  const { get, post } = await lord();
  await client.dev("levels", { buildings: { keep: 5, mill: 5, barracks: 5 } });
  await client.dev("grant", { items: { speedAny3d: 1 } });
  // This answer comes after the training has been paid for, so its food is a fair starting point
  // for the comparison below.
  const training = await post("/train", { troop: "recruit", count: 10 });
  await post("/items/use", { item: "speedAny3d", count: 1, queue: "train" });
  const trained = await get("/me");
  // The 100 recruits from lord and the 10 trained ones: the speed-up has finished the job.
  expect(trained.troops.recruit).toBe(110);
  // Time left over from the speed-up must not turn into production. The small margin leaves room
  // for what the mill makes between the two calls.
  expect(trained.resources.food - training.resources.food).toBeLessThan(10);
});

test("a shield that has just gone up takes no second one", async () => {
  const { get, post } = await lord();
  await client.dev("grant", { items: { shield8h: 1 } });
  // The items in this answer already lack the first shield. They are the mark for the end of the
  // test, where a refused shield must not have cost anything.
  const { items } = await post("/items/use", { item: "shield8h" });
  // One second later the running shield is a little shorter than a new one, so a second would gain
  // that second only. It is refused all the same.
  await client.dev("clock", { ms: 1000 });
  const again = post("/items/use", { item: "shield8h" });
  await expect(again).rejects.toThrow("Your bubble holds that long already");
  expect((await get("/me")).items).toEqual(items);
});

test("quests of the day and the hour have a ladder for each tier, the season's have one for all", async () => {
  const small = await lord();
  // The points have to be given before the second guest signs in, or they would go to the wrong
  // player.
  await client.dev("points", { points: 1e6 });
  await lord();
  await client.dev("levels", { buildings: { keep: 25 } });
  await client.dev("points", { points: 1e7 });
  const { active } = await small.get<EventLists>("/events");
  // The second guest has ten times the points. On a shared ladder that pushes the small player to
  // rank 2, while on the ladders split by tier the small player stays first, as a keep of 25 puts
  // the other in a different tier.
  expect(active.map(({ id, rank }) => [id.split(":")[0], rank])).toEqual([
    ["season", 2],
    ["loop", 2],
    ["day", 1],
    ["hour", 1],
  ]);
});

test("whoever deletes their account leaves nobody waiting, and no word behind", async () => {
  const leader = await lord();
  const mate = await lord();
  const clan = await found(leader, true);
  await mate.post(`/clans/${clan.id}/join`);
  const { castleX, castleY } = leader.state;
  // Twenty tiles to each side of the leader's castle, asked for by the corner and the size.
  const path = `/world?x=${castleX - 20}&y=${castleY - 20}&w=40&h=40`;
  const { objects } = await mate.get<{ objects: WorldObject[] }>(path);
  const lords = [leader.state.id, mate.state.id];
  // The target must belong to neither of the two clan mates.
  const foe = objects.find(({ kind, ownerId }) => kind === "castle" && !lords.includes(ownerId!));
  const { troops, heroIds } = leader;
  const rally = { targetId: foe!.id, troops, heroIds, purpose: "rally", waitMin: 10 };
  await leader.post("/marches", rally);
  // Joining a rally is a march of its own, aimed at the castleId that the rally lists, with the
  // rally's id beside it.
  const [{ id: rallyId, castleId: targetId }] = await mate.get<Rally[]>("/rallies");
  await mate.post("/marches", { targetId, troops, heroIds: [], purpose: "rallyJoin", rallyId });
  // One minute before the rally would leave, the mate has arrived and stands waiting. The account
  // has to go in just this state, or nobody would be left waiting.
  await client.dev("clock", { ms: 9 * MINUTE_MS });
  expect((await mate.get("/me")).marches).toMatchObject([{ phase: "stationed" }]);

  const { id: lineId } = await leader.post<{ id: number }>("/chat", { text: "Good night!" });
  // The channel opens before the account is deleted, so the removal of the chat line cannot slip
  // by unheard.
  const channel = await client.listen(mate.token);
  await leader.post("/account/delete", { confirm: leader.state.username });
  await channel.hear<number>("chatRemoved", (id) => id === lineId);
  await client.dev("clock", { ms: HOUR_MS });
  // The mate's babies are all home again, no march is left hanging, and the clan lives on with the
  // mate at rank 4.
  expect(await mate.get("/me")).toMatchObject({ marches: [], troops, clan: { rank: 4 } });
});

test("a clan outlives players who asked to join and are gone", async () => {
  const leader = await lord();
  const asking = await lord();
  // The clan is not public, so the join below stays a request and the guest is no member when they
  // go.
  const clan = await found(leader, false);
  await asking.post(`/clans/${clan.id}/join`);
  await asking.post("/account/delete", { confirm: asking.state.username });
  // The request must be gone from the clan's list and from the count in the leader's own snapshot,
  // which are two separate answers.
  expect(await leader.get<ClanView>("/clan")).toMatchObject({ requests: [] });
  expect((await leader.get("/me")).clan).toMatchObject({ requests: 0 });
});

test("peekers see another clan's babies in the crib", async () => {
  const leader = await lord();
  await found(leader, true);
  await client.dev("crib", { fight: true });
  const { hold } = await leader.get<CribState>("/crib");
  const targetId = hold!.objectId;
  const stranger = await lord();
  // As long as nobody holds the crib there is nothing to see, and the peek is refused.
  await expect(stranger.post("/scout", { targetId })).rejects.toThrow("nobody to peek at");

  const { troops, heroIds } = leader;
  await leader.post("/marches", { targetId, troops, heroIds, purpose: "rally", waitMin: 1 });
  // The rally waits for a minute and then walks, so after an hour it is in the crib.
  await client.dev("clock", { ms: HOUR_MS });
  // The holder's own clan is refused with another message than an empty crib gives.
  await expect(leader.post("/scout", { targetId })).rejects.toThrow("your own");
  await stranger.post("/scout", { targetId });
  await client.dev("clock", { ms: 10 * MINUTE_MS });
  const [{ body }] = await stranger.get<Report[]>("/reports");
  const crib = { since: expect.any(Number) };
  // The stranger reads the exact troops of the leader's rally, and since when it has held the
  // crib.
  expect(body).toMatchObject({ type: "scout", role: "scout", intel: { troops, crib } });
});

test("the crib goes to the rally that stays in it, not to one that went home", async () => {
  const leader = await lord();
  await found(leader, true);
  await client.dev("crib", { fight: true });
  // Sends the leader's rally, lets an hour pass and checks that it holds the crib, so a failed
  // climb shows up here and not in the later checks. It returns the march's id, which the recall
  // needs.
  const climbIn = async () => {
    const { hold } = await leader.get<CribState>("/crib");
    const { troops, heroIds } = leader;
    const rally = { targetId: hold!.objectId, troops, heroIds, purpose: "rally", waitMin: 1 };
    const { marches } = await leader.post("/marches", rally);
    await client.dev("clock", { ms: HOUR_MS });
    expect((await leader.get<CribState>("/crib")).hold!.holder).toMatchObject({ mine: true });
    return marches[0].id;
  };

  await leader.post(`/marches/${await climbIn()}/recall`);
  // The crib is free as soon as the rally is called back, not only when its babies are home.
  expect((await leader.get<CribState>("/crib")).hold!.holder).toBeNull();
  // Five hours on, the time in the crib before the recall has made nobody the winner. They also
  // give the babies and the hero time to get home, as the second climb sends the same ones.
  await client.dev("clock", { ms: 5 * HOUR_MS });
  expect((await leader.get<CribState>("/crib")).hold!.winner).toBeNull();

  await climbIn();
  // This is well past the end of the bedtime, so the rally that stayed has won, the event is over
  // and its babies have gone home.
  await client.dev("clock", { ms: 72 * HOUR_MS });
  const crib = await leader.get<CribState>("/crib");
  expect(crib).toMatchObject({ running: null, isRuler: true });
  expect((await leader.get("/me")).marches).toEqual([]);
});

test("raiders are all announced, each reads of their own treats, both sides of strengths that the wall tells too, and only their leader can put up no shield", async () => {
  const leader = await lord();
  const mate = await lord();
  const clan = await found(leader, true);
  await mate.post(`/clans/${clan.id}/join`);
  const victim = await lord();
  // The victim signed in last, so the walls, babies and food of these calls are theirs and not the
  // raiders'.
  await client.dev("levels", { buildings: { keep: 3, wall: 3 } });
  await client.dev("babies", { home: { recruit: 50 } });
  await client.dev("grant", { resources: { food: 20_000 } });
  // The snapshot is taken before the raid, because the defence is worked out from it at the end,
  // when the real castle has already lost babies and food.
  const { castleId: targetId, ...home } = await victim.get("/me");

  const { troops, heroIds } = leader;
  await leader.post("/marches", { targetId, troops, heroIds, purpose: "rally", waitMin: 10 });
  const [{ id: rallyId, castleId }] = await mate.get<Rally[]>("/rallies");
  await mate.post("/marches", { ...mate, targetId: castleId, purpose: "rallyJoin", rallyId });
  await client.dev("clock", { ms: 10 * MINUTE_MS });
  const { incoming } = await victim.get("/me");
  // Both parties show up one by one with 100 recruits each, instead of as a single march of 200 or
  // only the leader's.
  expect(incoming.map(({ troops }) => troops.recruit)).toEqual([100, 100]);
  await client.dev("clock", { ms: HOUR_MS });

  const reportOf = async ({ get }: typeof leader) =>
    (await get<Report[]>("/reports"))[0].body as BattleBody;
  const [first, second, lost] = await Promise.all([leader, mate, victim].map(reportOf));
  const food = ({ loot }: BattleBody) => loot.food!;
  expect([food(first) > 0, food(second) > 0]).toEqual([true, true]);
  // The loot is split without loss: the two shares add up to what the victim reads. Shares may be
  // fractions, so the sum is compared with a little slack.
  expect(food(first) + food(second)).toBeCloseTo(food(lost));
  expect(first.defender.power).toBe(castleDefense(home).total);
  const [started, joined] = await Promise.all([leader, mate].map(({ get }) => get("/me")));
  // Only the player who started the rally is barred from a shield; for the one who joined, the
  // lock stays at 0.
  expect([started.shieldLockUntil! > 0, joined.shieldLockUntil]).toEqual([true, 0]);
});

test("whoever leaves a clan takes their guards home, and sends its guests home", async () => {
  const leader = await lord();
  const mate = await lord();
  const clan = await found(leader, true);
  await mate.post(`/clans/${clan.id}/join`);
  const guard = { troops: { recruit: 10 }, heroIds: [], purpose: "reinforce" };
  // Each of the two guards the other's castle, so the mate's leaving has to send babies home in
  // both directions.
  await leader.post("/marches", { ...guard, targetId: mate.state.castleId });
  await mate.post("/marches", { ...guard, targetId: leader.state.castleId });
  await client.dev("clock", { ms: HOUR_MS });
  expect(await mate.get("/me")).toMatchObject({ guests: [{}], marches: [{ phase: "stationed" }] });

  await mate.post("/clan/leave");
  await client.dev("clock", { ms: HOUR_MS });
  for (const { get } of [leader, mate]) {
    // 90 recruits stayed at home and 10 were away on guard, so 100 means that none got lost on the
    // way back.
    expect(await get("/me")).toMatchObject({ guests: [], marches: [], troops: { recruit: 100 } });
  }
});

test("treats from a clan mate come with a letter, also where the two have blocked each other", async () => {
  const giver = await lord();
  const mate = await lord();
  const clan = await found(giver, true);
  await mate.post(`/clans/${clan.id}/join`);
  const { castleId: targetId, resources } = mate.state;
  await giver.post("/marches", { targetId, purpose: "supply", load: { food: 1000 } });
  // The blocks go up while the treats are on their way, so both hold by the time the load and its
  // letter arrive.
  await giver.post(`/players/${mate.state.id}/block`);
  await mate.post(`/players/${giver.state.id}/block`);
  await client.dev("clock", { ms: HOUR_MS });
  // The starting amount dates from the sign-in and the castle may have made food since, hence at
  // least 1000 more and not exactly.
  expect((await mate.get("/me")).resources.food).toBeGreaterThanOrEqual(resources.food + 1000);
  const letters = await mate.get<LetterThread[]>("/letters");
  // The letter names the giver and the amount, with a comma for the thousands.
  const words = new RegExp(`${giver.state.username} .* 1,000 Snacks`);
  expect(letters).toMatchObject([{ unread: 1, lastText: expect.stringMatching(words) }]);
});

test("the Great Bedtime comes and goes by the calendar: guards, the Vampire, and prizes", async () => {
  const { get } = await lord();
  // Counts the guards and the Vampires in a window around the crib, in this order.
  const around = async () => {
    const { objects } = await get<{ objects: WorldObject[] }>("/world?x=430&y=430&w=40&h=40");
    const kinds = objects.map(({ subtype }) => subtype);
    return [CRIB_GUARD, CRIB_VAMPIRE].map((kind) => kinds.filter((one) => one === kind).length);
  };
  const { guardCount, takingPartGems, playerPrizes } = balance().crib;
  const { serverTime } = await get("/me");
  const { startsAt, endsAt, phaseHours } = nextBedtime(serverTime)!;
  // The clock jumps right to the first moment of the next bedtime in the calendar.
  await client.dev("clock", { ms: startsAt - serverTime });
  expect(await around()).toEqual([guardCount, 0]);
  expect((await get<CribState>("/crib")).team).toMatchObject({ points: 0 });
  // The Vampire turns up when the first phase ends, and the guards are all still there.
  await client.dev("clock", { ms: phaseHours![0] * HOUR_MS });
  expect(await around()).toEqual([guardCount, 1]);

  await client.dev("crib", { pacifiers: 100_000 });
  // The gems are read after the pacifiers were given, so that only what the end of the event pays
  // is counted.
  const { gems } = (await get("/me")).resources;
  // The first phase is already over, so adding the whole length of the event lands safely behind
  // its end.
  await client.dev("clock", { ms: endsAt - startsAt });
  expect(await around()).toEqual([0, 0]);
  // Two prizes come together: one for taking part, and the first of the players' prizes, which the
  // 100,000 pacifiers have earned.
  expect((await get("/me")).resources.gems - gems).toBe(takingPartGems + playerPrizes[0].gems);
});
