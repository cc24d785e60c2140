/**
 * What the server may leave out, it may also say null to: behind this door both are missing. Only an answer that is
 * null as a whole means something, and so does the place of a null in a list, and a schedule that is null: it has been
 * called off.
 */
export function withoutNulls(value: unknown): unknown {
  if (value === null || typeof value !== "object") return value;
  if (Array.isArray(value)) return value.map(withoutNulls);
  const fields = value as Record<string, unknown>;
  const said: typeof fields = {};
  // a plain loop: whole areas of the world come through here
  for (const key in fields) {
    if (fields[key] !== null || key === "schedule") said[key] = withoutNulls(fields[key]);
  }
  return said;
}
