/** The guide's overlay. It has no lessons to show yet. */
export function TutorialRoot() {
  return null;
}
