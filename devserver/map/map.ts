/*
 * Answers what the app asks about the world map, and keeps each player's pins. The world grows on
 * demand, so `area` and `search` call `growBox` before they read `game.objects`; without that,
 * places nobody has looked at would seem empty. Both then filter all objects of the game, as there
 * is no index by place.
 */
import type { WorldObject } from "@/client/records/world";
import {
  MAX_PINS,
  SEARCH_RADIUS,
  SEARCH_RESULTS,
  WORLD_SIZE,
  biomeAt,
  distance,
  isTitan,
} from "@/rules";
import { effects } from "../city/wealth";
import { type Game, type Player, now } from "../game";
import { type Body, type Routes, refuse } from "../link/http";
import { text, whole } from "../link/input";
import { shownTrip } from "../trips/shownTrip";
import { growBox } from "./growth";
import { targetCard } from "./targetCards";

const PIN_KINDS = ["castle", "titan", "monster", "node", "tile"] as const;

/**
 * Both edges count, so a box with a `w` of 0 still covers one column of tiles.
 */
const inBox = (object: WorldObject, x: number, y: number, w: number, h: number) =>
  object.x >= x && object.x <= x + w && object.y >= y && object.y <= y + h;

function area(game: Game, query: URLSearchParams) {
  // All four are needed: a missing one is null, which `whole` refuses, as it does a negative one.
  const [x, y, w, h] = ["x", "y", "w", "h"].map((key) => whole(query.get(key)));
  growBox(game, x, y, x + w, y + h);
  // Compares the box around a march with the one asked for. With x 10 and w 5, a march from 0 to
  // 30 overlaps in x though neither end lies inside; a slanting one may be included without
  // crossing the box.
  const touches = ({ sx, ex, sy, ey }: { sx: number; ex: number; sy: number; ey: number }) =>
    Math.max(sx, ex) >= x &&
    Math.min(sx, ex) <= x + w &&
    Math.max(sy, ey) >= y &&
    Math.min(sy, ey) <= y + h;
  return {
    objects: [...game.objects.values()].filter((object) => inBox(object, x, y, w, h)),
    marches: [...game.trips.values()].filter(touches).map(shownTrip),
  };
}

/** Monsters or nodes of a level around the Playhouse, nearest first. */
function search(game: Game, player: Player, query: URLSearchParams) {
  const { castleX: x, castleY: y } = player;
  // This square may reach over the edge of the world, which `growBox` allows. Its corners lie
  // further away than the radius, so the distance is checked again below.
  growBox(game, x - SEARCH_RADIUS, y - SEARCH_RADIUS, x + SEARCH_RADIUS, y + SEARCH_RADIUS);
  const target = query.get("target");
  const level = whole(query.get("level"), 1);
  const biome = query.get("biome");
  const away = (object: WorldObject) => distance(x, y, object.x, object.y);
  return [...game.objects.values()]
    .filter(
      (object) =>
        object.level === level &&
        (target === "monster"
          ? object.kind === "monster" && !isTitan(object.subtype)
          : object.kind === "node" && object.subtype === target) &&
        away(object) <= SEARCH_RADIUS &&
        (!biome || biomeAt(object.x, object.y, game.biomeSeed) === biome),
    )
    .sort((a, b) => away(a) - away(b))
    .slice(0, SEARCH_RESULTS);
}

function addPin(game: Game, player: Player, body: Body) {
  const [x, y] = [body.x, body.y].map((tile) => whole(tile, 0, WORLD_SIZE - 1));
  const kind = PIN_KINDS.find((one) => one === body.kind) ?? refuse("That can't be pinned");
  if (player.pins.some((pin) => pin.x === x && pin.y === y)) refuse("You have pinned this", 409);
  if (player.pins.length >= MAX_PINS) refuse(`You can keep ${MAX_PINS} pins`);
  // `at` is also the key by which a pin is removed, so it must differ from all others. With the
  // clock at 1000 and a pin already at 1000, the new one gets 1001. It also keeps the newest pin
  // the highest.
  const at = Math.max(now(game), ...player.pins.map((pin) => pin.at + 1));
  // `text` may still refuse the label here; it throws before the assignment, so the pins stay as
  // they were.
  player.pins = [...player.pins, { x, y, kind, label: text(body.label, 60), at }];
}

export const mapActions: Routes = {
  "POST /pins": ({ game, player, body }) => addPin(game, player, body),
  "POST /pins/remove": ({ player, body }) => {
    // An `at` that matches no pin changes nothing and is not refused, so a repeated call does no
    // harm.
    player.pins = player.pins.filter(({ at }) => at !== body.at);
  },
};

export const mapRoutes: Routes = {
  "GET /world/meta": ({ game }) => ({ biomeSeed: game.biomeSeed }),
  "GET /world": ({ game, query }) => area(game, query),
  "GET /world/search": ({ game, player, query }) => search(game, player, query),
  "GET /world/objects/:id/card": ({ game, player, part }) => {
    // The object may have gone since the app last drew it, so an unknown id gets a message for the
    // player.
    const target = game.objects.get(whole(part.id)) ?? refuse("There is nothing there any more");
    return targetCard(target, effects(game, player), player.research, now(game));
  },
  "GET /marches": ({ game }) => [...game.trips.values()].map(shownTrip),
};
