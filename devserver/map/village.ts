/*
 * Fills a new world with its first inhabitants and later settles guests among them. foundVillage
 * runs first, since it sets game.village, around which all later places are wished for. A wish is
 * a random spot near the middle, and freePlaceNear turns it into one with room. Whatever gets a
 * place is put on the map before the next search, so that two things don't end up on the same
 * tiles.
 */
import {
  CASTLE_GAP,
  CRIB_X,
  CRIB_Y,
  MAX_SPAWN_AREA,
  SPAWN_GAP,
  TREASURE_PILES,
  areaRadius,
  biomeAt,
  treasureAmount,
} from "@/rules";
import { type Game, type Player, newId } from "../game";
import { greet } from "../neighbours/answers";
import { buildCastle, guestName, newPlayer, refreshCastle } from "../players";
import { between } from "../random";
import { say } from "../social/chatLines";
import { addMember } from "../social/clanMembers";
import { foundClan } from "../social/clans";
import { homeOf } from "../trips/journeys";
import { newBot } from "./bots";
import { addMonster, addNode, growBox } from "./growth";
import { addObject, freePlaceNear } from "./tiles";

/** How far the village's areas reach, and how far its lords live from its middle. */
const GROWN_TILES = 60;
const VILLAGE_TILES = 14;
const VILLAGE_LORDS = 18;

/**
 * The position in this list decides who joins: lords whose index leaves the same remainder when
 * divided by 4.
 */
const CLANS = [
  { name: "Sleepy Bears", tag: "ZZZ", description: "Naps first, pillows later.", public: true },
  { name: "Snack Pirates", tag: "YUM", description: "Arr! We share our cookies.", public: true },
  { name: "Pillow Knights", tag: "PUFF", description: "Ask nicely to join.", public: false },
];

/**
 * Spoken by the first four lords, one line each. The test of quiet neighbours counts on exactly
 * four lines in the chat.
 */
const FIRST_LINES = [
  "Good morning, everybody! 🌞",
  "Has anyone seen my other sock?",
  "Giant near the swamp, bring your heroes!",
  "Who wants to be buddies? 💞",
];

function villagePlace({ random, biomeSeed }: Game) {
  // Halfway between the outer edges of two neighbouring areas, so the village lies in the middle
  // of the ring just beyond MAX_SPAWN_AREA.
  const away = (areaRadius(MAX_SPAWN_AREA) + areaRadius(MAX_SPAWN_AREA + 1)) / 2;
  // Tries random angles on that circle until one hits grass. It would not end on a circle without
  // any.
  for (;;) {
    const angle = random() * 2 * Math.PI;
    const x = Math.round(CRIB_X + away * Math.cos(angle));
    const y = Math.round(CRIB_Y + away * Math.sin(angle));
    if (biomeAt(x, y, biomeSeed) === "grass") return { x, y };
  }
}

/**
 * Needs game.village to be set. The spot may be taken, so it is a wish and not yet a place.
 */
const near = ({ random, village }: Game, tiles: number) => ({
  x: village.x + between(random, -tiles, tiles),
  y: village.y + between(random, -tiles, tiles),
});

/** Builds the neighbourhood that new players come to: lords, clans, a giant and some treasure. */
export function foundVillage(game: Game) {
  const { random } = game;
  // The crib skips the search for a free place, because isFree refuses the clearing around it.
  addObject(game, {
    id: (game.crib.objectId = newId(game)),
    x: CRIB_X,
    y: CRIB_Y,
    kind: "crib",
    subtype: "",
    level: 1,
    amount: 0,
  });
  const { x, y } = (game.village = villagePlace(game));
  const lords: Player[] = [];
  while (lords.length < VILLAGE_LORDS) {
    const wish = near(game, VILLAGE_TILES);
    const place = freePlaceNear(game, wish.x, wish.y, CASTLE_GAP);
    lords.push(newBot(game, random, place.x, place.y, between(random, 1, 4)));
  }
  // Comes after the lords have picked their places, so that the growth doesn't take the room they
  // need.
  growBox(game, x - GROWN_TILES, y - GROWN_TILES, x + GROWN_TILES, y + GROWN_TILES);

  const free = () => {
    const wish = near(game, VILLAGE_TILES);
    return freePlaceNear(game, wish.x, wish.y, SPAWN_GAP);
  };
  const giant = free();
  addMonster(game, giant.x, giant.y, 1, true);
  for (const subtype of TREASURE_PILES) {
    const amount = treasureAmount(subtype, 1);
    addObject(game, {
      id: newId(game),
      ...free(),
      kind: "node",
      subtype,
      level: 1,
      amount,
    });
  }
  CLANS.forEach((form, index) => {
    // With 18 lords the first two clans get five members each and the third gets four. The four
    // lords with remainder 3 stay without a clan, so there are strangers in the village too.
    const members = lords.filter((_, place) => place % 4 === index);
    const clan = foundClan(game, members[0], form);
    // where its Leader lives: newcomers see no other member's place
    clan.hive = homeOf(members[0]);
    for (const member of members.slice(1)) addMember(game, clan, member, 2);
  });
  // their clans' tags
  for (const lord of lords) refreshCastle(game, lord);
  FIRST_LINES.forEach((line, index) => say(game, lords[index], line, "realm"));
}

/** A new guest moves in, with something to tickle and to gather right by the door. */
export function welcomeGuest(game: Game): Player {
  const player = newPlayer(game, guestName(game));
  const wish = near(game, VILLAGE_TILES);
  const { x, y } = freePlaceNear(game, wish.x, wish.y, CASTLE_GAP);
  buildCastle(game, player, x, y);
  // Starts four tiles off the Playhouse's corner and searches again on every call, so each thing
  // must be added before the next place is asked for.
  const atDoor = () => freePlaceNear(game, x + 4, y + 4, SPAWN_GAP);
  const monster = atDoor();
  addMonster(game, monster.x, monster.y, 1);
  for (const type of ["food", "ore", "gold"] as const) {
    const place = atDoor();
    addNode(game, place.x, place.y, type, 1);
  }
  game.lastGuestId = player.id;
  greet(game, player);
  return player;
}
