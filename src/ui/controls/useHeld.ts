import { useState } from "react";

/** A value that follows the newest one, but stands still while `held`. */
export function useHeld<Value>(newest: Value, held: boolean): Value {
  const [value, setValue] = useState(newest);
  if (!held && value !== newest) setValue(newest);
  return value;
}
