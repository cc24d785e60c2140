/*
 * Lists what the next level of a lesson takes and judges from that list whether it can start. The
 * needs are built in the order they are shown: lab, coming soon, required lessons, troops,
 * teachers, prices. The verdict reads only the flags on each need, so a new kind of need blocks
 * the start by itself unless it is marked as information.
 */
import type { PlayerState } from "@/client/records/player";
import {
  ownRow,
  requirementsOf,
  RESEARCH,
  researchCategoryHidden,
  researchCost,
  researchGain,
  researchUniversityLevel,
  RESOURCE_TYPES,
  TROOPS,
  type Resources,
  type ResourceType,
} from "@/rules";
import { formatNumber } from "@/ui/text/format";

export type Need = {
  icon: string;
  label: string;
  ok: boolean;
  /** Only worth knowing; never keeps a lesson from starting. */
  information?: boolean;
  /**
   * Set on price rows only; it is how lessonStart tells a missing resource from other obstacles.
   */
  resource?: ResourceType;
};

type Student = Pick<PlayerState, "research" | "buildings" | "researchQueue">;

/** All that the next level of a lesson takes. */
export function lessonNeeds(id: string, me: Student, have: Resources): Need[] {
  const { research, buildings, researchQueue } = me;
  const lesson = RESEARCH[id];
  // A lesson without an entry counts as level 0, so its first level is looked up.
  const next = (research[id] ?? 0) + 1;
  const lab = researchUniversityLevel(id, next);
  const needs: Need[] = [
    {
      icon: "🎓",
      label: `Research Lab Lv ${lab}`,
      ok: (buildings.university ?? 0) >= lab,
    },
  ];
  if (lesson.comingSoon || researchCategoryHidden(lesson.category)) {
    const label = "Coming soon: this part of the game is still being built";
    needs.push({ icon: "🚧", label, ok: false });
  }
  for (const { research: other, level } of requirementsOf(lesson)) {
    const { emoji, name } = RESEARCH[other];
    needs.push({
      icon: emoji,
      label: `${name} Lv ${level}`,
      ok: (research[other] ?? 0) >= level,
    });
  }
  // The camp's level matters for training the troop, not for the lesson, hence a row that may fail
  // without blocking.
  for (const kind of lesson.unlocksTroops ?? []) {
    const { emoji, name, barracksLevel } = TROOPS[kind];
    needs.push({
      icon: emoji,
      label: `${name}s also need Training Camp Lv ${barracksLevel}`,
      ok: (buildings.barracks ?? 0) >= barracksLevel,
      information: true,
    });
  }
  needs.push({
    icon: "📚",
    label: researchQueue ? `Teachers busy: ${lessonName(researchQueue.research)}` : "Teachers free",
    ok: !researchQueue,
  });
  const cost = researchCost(id, next);
  for (const resource of RESOURCE_TYPES.filter((type) => cost[type] > 0)) {
    // The label rounds down but the check uses the exact amount, so 3,999.9 of 4,000 shows 3,999
    // and fails.
    const owned = have[resource] ?? 0;
    needs.push({
      icon: resource,
      label: `${formatNumber(Math.floor(owned))} / ${formatNumber(cost[resource])}`,
      ok: owned >= cost[resource],
      resource,
    });
  }
  return needs;
}

// a server newer than this app may teach unknown lessons
const lessonName = (id: string) => ownRow(RESEARCH, id)?.name ?? id;

/** Whether a lesson can start, and when only resources are missing, the first of them. */
export function lessonStart(needs: Need[]): { can: boolean; short: ResourceType | null } {
  const missing = needs.filter(({ ok, information }) => !ok && !information);
  // True for an empty list too; the missing first entry then makes "short" null.
  const payable = missing.every(({ resource }) => resource);
  return {
    can: missing.length === 0,
    short: (payable && missing[0]?.resource) || null,
  };
}

export const bonusValue = (id: string, level: number) => researchGain(id, level).value;

export function bonusLabel(id: string) {
  // Only the label is used here, so level 1 serves for any level.
  const { label } = researchGain(id, 1);
  return label[0].toUpperCase() + label.slice(1);
}
