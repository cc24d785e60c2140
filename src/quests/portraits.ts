/*
 * Chooses what stands in an event's portrait and the colours around it. An event that belongs to a
 * season takes the season's colours, and its figure comes from the prize or theme, or from the
 * quest when it is one of the loop. Otherwise a day's task gives its monster, and what remains is
 * looked up by kind among the hourly art, with a star as the last resort.
 */
import type { ImageSourcePropType } from "react-native";
import {
  eventInfo,
  eventSeason,
  eventTask,
  loopQuest,
  ownRow,
  type DailyTask,
  type EventActivity,
  type EventRef,
  type SeasonDef,
} from "@/rules";
import {
  buildingSprite,
  HERO_SPRITES,
  monsterSprite,
  NODE_SPRITES,
  QUEST_ART,
  TROOP_SPRITES,
  type Sprite,
} from "@/ui/pictures/sprites";
import { ICONS } from "@/ui/text/icons";

/** What an hourly event of each kind shows. */
const EVENT_ART: Record<EventActivity, Sprite> = {
  training: TROOP_SPRITES.soldier,
  gathering: NODE_SPRITES.food,
  building: buildingSprite("keep", 10),
  monsters: monsterSprite("goblins"),
  research: { source: ICONS.book, aspect: 1 },
  power: HERO_SPRITES.wayfarer,
};

/** What stands in a portrait; widths and heights are shares of the portrait's size. */
type Figure =
  | { picture: ImageSourcePropType; width: number; height: number }
  | { glyph: string }
  | { avatar: string };

type Portrait = { border: string; fill?: string; figure: Figure };

const HOURLY_BORDER = "#5fb4f0";
const DAILY_BORDER = "#e8a43a";

/**
 * The width is fixed and the height follows the sprite's shape: an aspect of 1.24 gives 0.62 by
 * 0.5.
 */
function monsterPortrait({ monster }: DailyTask): Portrait {
  const { source, aspect } = monsterSprite(monster);
  const figure = { picture: source, width: 0.62, height: 0.62 / aspect };
  return { border: DAILY_BORDER, figure };
}

export function eventPortrait(event: EventRef): Portrait {
  const season = eventSeason(event);
  if (season) {
    const figure = event.kind === "season" ? seasonFigure(season) : loopFigure(event, season);
    return { border: season.theme.banner, fill: season.theme.background, figure };
  }
  const task = eventTask(eventInfo(event.id));
  if (task) return monsterPortrait(task);
  // Only the table's own keys count, so an unknown kind gives no art and ends at the star.
  const art = ownRow(EVENT_ART, event.kind);
  return { border: HOURLY_BORDER, figure: art ? inSquare(art) : { glyph: "quest" } };
}

/**
 * Holds the longer side at 0.7. An aspect of 2 gives 0.7 by 0.35, an aspect of 0.5 gives 0.35 by
 * 0.7.
 */
function inSquare({ source, aspect }: Sprite): Figure {
  const width = 0.7 * Math.min(1, aspect);
  return { picture: source, width, height: width / aspect };
}

/**
 * The first prize row's face wins over the theme's image, and the image over the emoji. Without
 * prizes the face is simply skipped.
 */
function seasonFigure({ theme, prizes }: SeasonDef): Figure {
  const first = prizes[0]?.reward;
  const avatar = first?.avatar ?? first?.avatars?.[0];
  if (avatar) return { avatar };
  if (theme.image) return { picture: { uri: theme.image }, width: 0.78, height: 0.78 };
  return { glyph: theme.emoji };
}

function loopFigure({ id }: EventRef, { theme }: SeasonDef): Figure {
  const quest = loopQuest(id)?.quest;
  // Art goes by the quest's scoring. A quest that is not found, or whose scoring has no art, shows
  // an emoji instead.
  const art = quest && ownRow<Sprite>(QUEST_ART, quest.scoring);
  if (art) return { picture: art.source, width: 0.7 * art.aspect, height: 0.7 };
  return { glyph: quest?.emoji || theme.emoji };
}
