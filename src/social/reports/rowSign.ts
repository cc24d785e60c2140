/*
 * Gives a report its symbol and ground colour for the list, from the body alone. Scouting and
 * battles are green or red by how they went for the reader; other reports have a fixed colour.
 */
import type { ReportBody } from "@/client/records/reports";
import { colors } from "@/ui/theme";

type Sign = { glyph: string; color: string };

const sign = (glyph: string, good: boolean): Sign => ({
  glyph,
  color: good ? colors.green : colors.red,
});

/** The symbol of a report in the list; its ground tells how things went. */
export function rowSign(body: ReportBody): Sign {
  switch (body.type) {
    case "scout":
      // For the target a failed peek is the good outcome: false === false gives green.
      return sign("🔭", body.success === (body.role === "scout"));
    case "gather":
      return { glyph: "🛒", color: colors.gold };
    case "battle": {
      const { victory, monster } = body;
      // Comes before the damage check, as a slain monster has damage too.
      if (monster?.slain) return sign("🏆", victory);
      // Compares with null because 0 damage is still a monster fight.
      if (monster?.damage != null) return sign(victory ? "💥" : "😴", victory);
      return sign(victory ? "🏆" : "😢", victory);
    }
    default:
      return { glyph: "📜", color: colors.parchmentDark };
  }
}
