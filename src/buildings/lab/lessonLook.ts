/*
 * Turns a lesson's level, blocker and place in the queue into paints, a sign and a text. The flags
 * are worked out first, then each part picks by its own order of precedence, so a queued lesson
 * with a blocker gets the queued pill but the blocked ring.
 */
import { RESEARCH } from "@/rules";
import { colors } from "@/ui/theme";

type Paint = { backgroundColor: string; borderColor: string };

const paint = (backgroundColor: string, borderColor: string): Paint => ({
  backgroundColor,
  borderColor,
});

const RING = {
  usual: paint("#e8b64c", "#a8741f"),
  milestone: paint("#5fb4f0", "#2a6ea8"),
  max: paint("#ffd84a", "#c98a12"),
  blocked: paint("#e8524a", "#8f1f1f"),
};
const PILL = {
  usual: paint("#3a4558", "#1d222c"),
  max: paint("#2b2b33", "#1d222c"),
  blocked: paint("#c0392b", "#5e1212"),
  queued: paint(colors.purple, "#1d222c"),
};
const PLATE = { usual: paint("#3a4558", "#1d222c"), max: paint("#ffe14d", "#b58a12") };

/** How a lesson shows its state in the chart. `blocker` says what keeps its next level away. */
export function lessonLook(id: string, level: number, blocker: string | null, queued: boolean) {
  const { maxLevel, milestone, comingSoon } = RESEARCH[id];
  const max = level >= maxLevel;
  // At 5/5 the blocker "Fully researched" must not paint the lesson red, so the top level rules it
  // out.
  const blocked = !!blocker && !max && !comingSoon;
  const locked = !!blocker && !max && level === 0;
  return {
    max,
    locked,
    ring: RING[blocked ? "blocked" : max ? "max" : milestone ? "milestone" : "usual"],
    pill: PILL[queued ? "queued" : blocked ? "blocked" : max ? "max" : "usual"],
    plate: PLATE[max ? "max" : "usual"],
    sign: locked || blocked ? (comingSoon ? "🚧" : "🔒") : null,
    text: comingSoon ? "SOON" : max ? "MAX" : queued ? "📚" : `${level}/${maxLevel}`,
  };
}
