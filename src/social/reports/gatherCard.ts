/*
 * Turns a gathering trip into a card with the reader on the left and the tile on the right. One
 * resource of the load names the tile and appears in the summary, while the loot lists all that
 * was carried. What was found on the way becomes medals.
 */
import type { GatherBody } from "@/client/records/reports";
import {
  ITEMS,
  NODE_TYPES,
  ownRow,
  RESOURCE_INFO,
  TREASURE_PILE_INFO,
  type ItemDef,
} from "@/rules";
import { formatNumber } from "@/ui/text/format";
import {
  place,
  resourceList,
  sentence,
  you,
  type FightCard,
  type ReportMedal,
  type Teller,
} from "./cardModel";
import { addItem, heroXpTile, taskTile } from "./medals";

/** The rarest resource names the tile. */
const RAREST_FIRST = ["gems", "food", "ore", "gold"] as const;

export function gatherCard(body: GatherBody, who: Teller): FightCard {
  const { load = {}, pile, items = {}, text, x, y } = body;
  // The order decides, not the amount: 7 gems beat 900 food. An empty load falls back to food, so
  // the tile still has a name.
  const resource = RAREST_FIRST.find((key) => (load[key] ?? 0) > 0) ?? "food";
  // Also the name shown for a treasure pile that the rules do not know.
  const { name: tile } = NODE_TYPES[resource];
  // boxes are found only by those who take the last of a tile
  const emptied = Object.keys(items).some((key) => ownRow<ItemDef>(ITEMS, key)?.resource);
  // Counts only the resource that names the tile.
  const amount = `${formatNumber(load[resource] ?? 0)} ${RESOURCE_INFO[resource].name.toLowerCase()}`;
  return {
    kind: "fight",
    battle: false,
    title: "GATHERING REPORT",
    result: emptied ? "TILE EMPTIED!" : "GATHERED!",
    good: true,
    left: { portrait: { avatar: who.avatar }, name: who.username, won: true, mine: true },
    right: {
      portrait: { tile: pile ?? resource },
      name: pile ? (ownRow(TREASURE_PILE_INFO, pile)?.name ?? tile) : tile,
      won: false,
      mine: false,
    },
    summary: text
      ? sentence(text)
      : sentence(
          you(who),
          ` gathered ${amount} from `,
          place(tile),
          emptied ? " and emptied it!" : ".",
        ),
    rewardsTitle: "REWARDS",
    rewards: finds(body),
    loot: { title: "GATHERED", lost: false, res: resourceList(load) },
    x,
    y,
  };
}

/**
 * The medals stand in the order of the checks below. Missing and zero values give none, so `ore1k:
 * 0` leaves no "×0" medal.
 */
function finds({ token, items = {}, taskPoints, heroXp }: GatherBody): ReportMedal[] {
  const medals: ReportMedal[] = [];
  if (token) addItem(medals, token);
  for (const [item, count] of Object.entries(items)) if (count) addItem(medals, item, count);
  if (taskPoints) medals.push(taskTile(taskPoints));
  if (heroXp) medals.push(heroXpTile(heroXp));
  return medals;
}
