/*
 * Works out from an object and its box which signs it carries and where a tap means one of them.
 * `tagsOf` lists the signs and `tagHitsOf` the areas to touch, and both ask `nameOf` for the
 * words, so that an empty name yields neither sign nor area. Places are reckoned from the box's
 * edges, partly in shares of its size and partly in fixed distances.
 */
import type { WorldObject } from "@/client/records/world";
import { bedtimeAt, isTitan, monsterName, type CastleRelation } from "@/rules";
import { colors } from "@/ui/theme";
import type { Box } from "../world/geometry";
import type { Tag } from "./placement";
import { GIANT_COLOR, PLATES, type PlateLook } from "./plates";

/** How a Playhouse's badge, name and glow tell whose it is. */
export const relationColor = (relation: CastleRelation) =>
  relation === "foreign" ? colors.red : colors.blue;

/** What is written under a thing. */
function nameOf({ kind, subtype, clanTag, ownerName }: WorldObject): string {
  if (kind === "crib") return "ROYAL CRIB";
  if (kind === "castle") return `${clanTag ? `[${clanTag}] ` : ""}${ownerName ?? ""}`;
  return kind === "monster" && isTitan(subtype) ? monsterName(subtype).toUpperCase() : "";
}

function badgeColor({ kind, subtype }: WorldObject, relation: CastleRelation): string {
  if (kind === "castle") return relationColor(relation);
  if (kind !== "monster") return colors.gold;
  return isTitan(subtype) ? GIANT_COLOR : colors.red;
}

function plateOf({ kind }: WorldObject, relation: CastleRelation): PlateLook {
  // The crib has its own plates and nameless things get none, so what comes here besides a
  // Playhouse is a giant.
  if (kind !== "castle") return "giant";
  return relation === "foreign" ? "stranger" : "friend";
}

type Signs = { relation: CastleRelation; rally: boolean; now: number };

export function tagsOf(object: WorldObject, box: Box, { relation, rally, now }: Signs): Tag[] {
  const { kind, level, amount, shieldUntil, ruler, occupiedBy } = object;
  const { left, top, width: w, height: h } = box;
  const middle = left + w / 2;
  const bottom = top + h;
  const side = bottom - 0.22 * h;
  const bar = { left: left + 0.22 * w, width: 0.56 * w, bottom: side - 28 };

  const tags: Tag[] = [];
  // A Playhouse's bubble is drawn among its parts instead, as a back and a front.
  if (kind !== "castle" && shieldUntil) tags.push({ dome: box, until: shieldUntil });
  if (kind !== "crib") {
    tags.push({ badge: `${level}`, color: badgeColor(object, relation), left, bottom: side });
  }
  if (ruler) {
    tags.push({ picture: "icons/crown", left: middle - 13, top: top - 10, width: 26, height: 26 });
  }
  if (occupiedBy) {
    tags.push({ picture: "icons/march", left: left + w - 22, top, width: 20, height: 20 });
  }
  if (rally) {
    const text = relation === "own" ? "📯 RALLY GATHERING" : "📯 RALLY! SEND BABIES";
    tags.push({ plate: "rally", text, x: middle, bottom: top - 30 + PLATES.rally.height });
  }
  // `amount` counts as a percentage here: 40 fills 0.4 of the bar, and values below 0 or above 100
  // are held at its ends.
  if (kind === "monster") tags.push({ bar: Math.min(1, Math.max(0, amount / 100)), ...bar });
  if (kind === "node") tags.push({ bar: object, ...bar });
  if (kind === "crib") return [...tags, ...cribTags(object, middle, bottom + 30, now)];
  const text = nameOf(object);
  if (text) tags.push({ plate: plateOf(object, relation), text, x: middle, bottom: bottom + 14 });
  return tags;
}

/** The crib's name, and under it how things stand there. */
function cribTags(crib: WorldObject, x: number, bottom: number, now: number): Tag[] {
  const name = { plate: "crib", text: `👑 ${nameOf(crib)}`, x } as const;
  if (!crib.ownerName) return [{ ...name, bottom }];
  const plate = bedtimeAt(now) ? "bedtime" : "status";
  // The lower sign keeps the given bottom and the name moves up by that sign's height and a gap of
  // 2, for "status" 18 + 2 = 20.
  return [
    { ...name, bottom: bottom - PLATES[plate].height - 2 },
    { plate, text: crib.ownerName, x, bottom },
  ];
}

/** Where a tap means a thing's badge or name. */
export function tagHitsOf(object: WorldObject, { left, top, width, height }: Box): Box[] {
  const bottom = top + height;
  const badge = { left: left - 4, top: bottom - 0.22 * height - 26, width: 32, height: 30 };
  const text = nameOf(object);
  if (!text) return [badge];
  // The width is estimated at 8 for each character plus 18. For a box 126 wide the cap of 206
  // takes hold from 24 characters on. The area reaches a little above and below the sign, which
  // makes it easier to hit.
  const wide = Math.min(width + 80, 18 + 8 * text.length);
  return [badge, { left: left + width / 2 - wide / 2, top: bottom - 10, width: wide, height: 28 }];
}
