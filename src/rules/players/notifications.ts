/** Also the names and descriptions of the phone's notification channels. */
export const NOTIFY_KINDS = [
  {
    key: "attacks",
    emoji: "⚔️",
    name: "Pillow fights",
    about: "Someone is heading for your Playhouse, and how the pillow fight went",
  },
  { key: "scouts", emoji: "🔭", name: "Peekaboo", about: "A peeker peeked at your Playhouse" },
  { key: "buildings", emoji: "🏗️", name: "Building", about: "A building upgrade is done" },
  { key: "training", emoji: "🍼", name: "Training", about: "Babies finished training" },
  { key: "research", emoji: "📚", name: "Research", about: "A Research Lab lesson is learned" },
  {
    key: "marches",
    emoji: "🚩",
    name: "Trips",
    about: "Gathering done, pillow fights won or lost, peekers back",
  },
  { key: "monsters", emoji: "🐉", name: "Monster tickles", about: "How each monster tickle went" },
  {
    key: "shield",
    emoji: "🛡️",
    name: "Shield ending",
    about: "Your bubble shield pops within the hour",
  },
  { key: "milk", emoji: "🥛", name: "Milk full", about: "Your milk is full: time to tickle" },
  {
    key: "quests",
    emoji: "⭐",
    name: "Quests",
    about: "Stars earned, rewards to collect before the day ends, ranking prizes",
  },
  { key: "letters", emoji: "✉️", name: "Letters", about: "Another player wrote to you" },
  {
    key: "events",
    emoji: "🎉",
    name: "New quests",
    about: "A season begins, and each day's quest starts",
  },
  {
    key: "hourly",
    emoji: "⏰",
    name: "Hourly events",
    about: "A new hourly event starts (not at night, 23:00–08:00)",
  },
] as const;

/**
 * A union of the literal keys in the list above. The `as const` there keeps the keys from widening
 * to string, so a new row adds its key to this type without a change here.
 */
export type NotifyKind = (typeof NOTIFY_KINDS)[number]["key"];

/** A kind is on unless it was switched off. */
export function notifyEnabled(
  settings: Readonly<Record<string, boolean>> | null | undefined,
  key: string,
): boolean {
  // Compares with false instead of testing for truth, so that a missing value means on. Null or
  // undefined settings give undefined through the optional chaining, and so does a key without an
  // entry. With { attacks: false }, "attacks" is off while "scouts" stays on. The key is not
  // checked against the list, so one that is not in it is on as well.
  return settings?.[key] !== false;
}
