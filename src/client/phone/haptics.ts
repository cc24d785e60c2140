import { useSettings } from "./deviceSettings";
import { type SoundKind, playSound } from "./sounds";
import type { Buzz } from "./twinTypes";
import { vibrate } from "./vibration";

const BUZZES: Partial<Record<SoundKind, Buzz>> = {
  tap: "light",
  select: "tick",
  success: "success",
};

/** The game's answer to a touch: a sound and a small vibration. */
export function haptic(kind: SoundKind): void {
  playSound(kind);
  if (useSettings.getState().haptics) vibrate(BUZZES[kind] ?? "warning").catch(() => {});
}
