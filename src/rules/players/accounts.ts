export const NAME_MIN = 3;
export const NAME_MAX = 16;
/** Sparkles for a new name once the free one is used. */
export const RENAME_COST = 5000;

export const GUEST_NAME_PREFIXES = [
  "Baby",
  "Tot",
  "Bubba",
  "Peanut",
  "Sprout",
  "Bean",
  "Button",
  "Nugget",
];
const GUEST_NAME = new RegExp(`^(${GUEST_NAME_PREFIXES.join("|")})[0-9]+$`);

/** Whether the server made the name up, like Baby123. */
export function isGuestName(name: string): boolean {
  return GUEST_NAME.test(name);
}

export const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
