import type { Resources } from "../resources";

/** Whether a report belongs in the list: fights, peeks, and gathering that found something special. */
export function reportListed(body: {
  type: string;
  pile?: string | null;
  load?: Partial<Resources> | null;
}): boolean {
  if (body.type === "gather") return Boolean(body.pile) || (body.load?.gems ?? 0) > 0;
  return body.type === "battle" || body.type === "scout";
}
