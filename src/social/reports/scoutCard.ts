/*
 * Builds the card of a peek into a Playhouse, for the one who peeked or the one peeked at. The
 * peeker stands on the left in both cases, and the role decides whose avatar is the reader's and
 * how the story is told. What was seen fills the rewards and is also passed on whole for further
 * panels.
 */
import type { ScoutBody, ScoutIntel } from "@/client/records/reports";
import { RESOURCE_TYPES } from "@/rules";
import { formatCompact } from "@/ui/text/format";
import { foe, own, sentence, type FightCard, type ReportMedal, type Teller } from "./cardModel";

export function scoutCard(body: ScoutBody, who: Teller): FightCard {
  const { role, success, scout, target, intel, x, y } = body;
  // `success` belongs to the peeker, so each reading of it for the target has to be turned round.
  const mine = role === "scout";
  // `story` supplies both `result` and `summary`. `good` holds when the two flags agree: a target
  // who caught the peeker has false === false, a good result. Without intel the rewards stay
  // empty.
  return {
    kind: "fight",
    battle: false,
    title: "PEEKABOO REPORT",
    ...story(body, who),
    good: success === mine,
    left: {
      portrait: { avatar: mine ? who.avatar : scout.avatar },
      name: scout.name,
      won: success,
      mine,
    },
    right: {
      portrait: { avatar: mine ? target.avatar : who.avatar },
      name: target.name,
      won: !success,
      mine: !mine,
    },
    note: `🔭 Peek level: ${scout.name} ${scout.level} · ${target.name} ${target.level}`,
    rewardsTitle: "RESOURCES",
    rewards: intel ? stores(intel) : [],
    intel,
    x,
    y,
  };
}

/**
 * Four outcomes, from role and success. The result is spread into the card, so its keys must be
 * named as in `FightCard`.
 */
function story({ role, success, scout, target }: ScoutBody, { username, shared }: Teller) {
  if (role === "scout") {
    if (success) {
      return {
        result: "PEEKABOO!",
        summary: sentence(
          own(shared ? `${username}'s peeker` : "Your peeker"),
          " tiptoed into ",
          foe(target.name),
          "'s Playhouse and saw everything.",
        ),
      };
    }
    return {
      result: "CAUGHT PEEKING!",
      summary: sentence(
        foe(target.name),
        `'s babies (peek level ${target.level}) caught `,
        own("your peeker"),
        ` (level ${scout.level}). Learn Peeking to see inside.`,
      ),
    };
  }
  if (success) {
    return {
      result: "PEEKED AT!",
      summary: sentence(
        foe(scout.name),
        "'s peeker peeked inside ",
        own("your"),
        " Playhouse. Learn Peekaboo to keep peekers out!",
      ),
    };
  }
  return {
    result: "PEEKER CAUGHT!",
    summary: sentence(own("Your"), " babies caught ", foe(scout.name), "'s peeker."),
  };
}

/** What lies in the Playhouse, and what of it a raid could grab. */
function stores({ resources, lootable }: ScoutIntel): ReportMedal[] {
  // A missing resource counts as 0.
  const amount = (n = 0) => formatCompact(Math.round(n));
  // Every resource gets a tile, even at 0, so an empty store is visible too. Gems never show a
  // grabbable amount.
  return RESOURCE_TYPES.map((key) => ({
    icon: { glyph: key },
    count: amount(resources[key]),
    caption: key === "gems" ? "Safe" : `${amount(lootable[key])} grabbable`,
  }));
}
