export { Confetti } from "@/ui/rewards/Confetti";

/** The guide's overlay. It has no lessons to show yet. */
export function TutorialRoot() {
  return null;
}
