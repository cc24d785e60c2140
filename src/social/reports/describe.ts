/*
 * Chooses the builder that turns a report's body into a card; nothing else of the report is used.
 */
import type { Report } from "@/client/records/reports";
import type { ReportCardModel, Teller } from "./cardModel";
import { gatherCard } from "./gatherCard";
import { pillowFightCard } from "./pillowFightCard";
import { scoutCard } from "./scoutCard";
import { isTickle, tickleCard } from "./tickleCard";

/** All that the card of a report says. */
export function describe({ body }: Report, who: Teller): ReportCardModel {
  switch (body.type) {
    case "scout":
      return scoutCard(body, who);
    case "gather":
      return gatherCard(body, who);
    case "battle":
      // Fights with monsters and with players share the type "battle", so the body itself has to
      // tell them apart.
      return isTickle(body) ? tickleCard(body, who) : pillowFightCard(body, who);
    // Bodies of the remaining types show their own text.
    default:
      return { kind: "info", text: body.text };
  }
}
