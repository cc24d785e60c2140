/*
 * Moves an icon by a pose computed from a running clock, without any React state.
 */
import { useClock } from "../motion/clock";
import { swing, type Pose } from "../motion/pose";
import { Posed } from "../motion/Posed";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";

const SWING_MS = 900;

/**
 * At `t` = 0 the icon sits at its base, tilted by -4; at `t` = 1 it is 8 higher, tilted by 4.
 */
function rocking(ms: number): Pose {
  "worklet";
  const t = swing(ms, SWING_MS);
  return { x: 0, y: -8 * t, tilt: 8 * (t - 0.5), wide: 1, tall: 1, opacity: 1 };
}

/** Bobs and rocks while the player waits. */
export function RockingIcon({ name, size }: { name: IconName; size: number }) {
  const clock = useClock(true);
  return (
    <Posed clock={clock} pose={rocking} lapMs={2 * SWING_MS}>
      <Icon name={name} size={size} />
    </Posed>
  );
}
