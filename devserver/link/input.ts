/*
 * Turns untyped request values into typed ones, or ends the request by throwing through `refuse`.
 * The readers of lists and records pass each entry through `whole`, so a single bad entry refuses
 * the whole request.
 */
import { type ItemType, ITEMS, type Resources, TROOP_TYPES, type Troops } from "@/rules";
import { refuse } from "./http";

const NONSENSE = "That request makes no sense";

/** A whole number of a request, or of a path. */
export function whole(value: unknown, from = 0, to = Number.MAX_SAFE_INTEGER): number {
  // Path and query values arrive as strings, so "12" becomes 12; null, true and 1.5 are refused.
  const number = typeof value === "string" ? Number(value) : value;
  if (typeof number !== "number" || !Number.isInteger(number)) return refuse(NONSENSE);
  if (number < from || number > to) return refuse(NONSENSE);
  return number;
}

/** A text as it was sent; anything else counts as nothing said. */
export const words = (value: unknown): string => (typeof value === "string" ? value : "");

export function text(value: unknown, longest: number): string {
  if (typeof value !== "string") return refuse(NONSENSE);
  const trimmed = value.trim();
  if (!trimmed) refuse("Write something first");
  if (trimmed.length > longest) refuse(`At most ${longest} characters, please`);
  return trimmed;
}

/** A key of one of the game's tables. */
export function keyOf<K extends string>(table: Readonly<Record<K, unknown>>, value: unknown): K {
  // Only own keys count, so an inherited name such as "toString" is no key of a table.
  if (typeof value === "string" && Object.hasOwn(table, value)) return value as K;
  return refuse(NONSENSE);
}

export const itemOf = (value: unknown): ItemType => keyOf(ITEMS, value);

export function ids(value: unknown): number[] {
  if (!Array.isArray(value)) return refuse(NONSENSE);
  // Duplicates go after the conversion: [3, "3", 5] gives [3, 5].
  return [...new Set(value.map((id) => whole(id)))];
}

const record = (value: unknown) =>
  value && typeof value === "object" ? (value as Record<string, unknown>) : refuse(NONSENSE);

export function troopsOf(value: unknown): Troops {
  const counts = record(value);
  // Walks the known kinds, not the sent keys: an unknown key is dropped, and a kind that was not
  // sent counts as 0.
  return Object.fromEntries(TROOP_TYPES.map((kind) => [kind, whole(counts[kind] ?? 0)])) as Troops;
}

export function loadOf(value: unknown, keys: readonly (keyof Resources)[]): Partial<Resources> {
  const amounts = record(value);
  return Object.fromEntries(keys.map((key) => [key, whole(amounts[key] ?? 0)]));
}

export const flag = (value: unknown): boolean =>
  typeof value === "boolean" ? value : refuse(NONSENSE);
