import type { March } from "@/client/records/trips";
import { BATTLE_MS, legStartsAt } from "@/rules";

/** What a moving trip is doing at a moment, for the card that follows it over the map. */
export function followTexts(march: March, now: number) {
  const { kind, phase, phaseEndsAt, battle } = march;
  const returning = phase === "returning";
  const fightEnds = returning && battle ? battle.at + BATTLE_MS : 0;
  if (now < fightEnds) {
    return {
      verb: kind === "castle" ? "Pillow fight at" : "Tickling at",
      event: "Fight ends in",
      seconds: (fightEnds - now) / 1000,
      progress: 1,
    };
  }
  const start = legStartsAt(march);
  return {
    verb: returning ? "Coming home from" : phase === "rallying" ? "Rallying to" : "Marching to",
    event: returning ? "Home in" : "Arrives in",
    seconds: (phaseEndsAt - now) / 1000,
    progress: (now - start) / Math.max(1, phaseEndsAt - start),
  };
}
