const JOINER = "\u200d";
/** Belongs to the character before it, as the joiner does. */
const FOLLOWERS = [JOINER, "\ufe0f"];

/** A text's characters as players see them: an emoji of several signs is one. */
export function characters(text: string): string[] {
  const found: string[] = [];
  for (const sign of text) {
    const last = found.at(-1);
    if (last !== undefined && (FOLLOWERS.includes(sign) || last.endsWith(JOINER)))
      found[found.length - 1] = last + sign;
    else found.push(sign);
  }
  return found;
}
