/** What to tell the player after a failure. */
export function messageOf(failure: unknown, otherwise = "Something went wrong"): string {
  return failure instanceof Error ? failure.message : otherwise;
}
