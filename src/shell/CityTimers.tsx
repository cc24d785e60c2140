/*
 * Draws the City timers tile, its badge showing the count from idleQueues, or 0 before the
 * player's state is there.
 */
import { useGame } from "@/client/game";
import { Icon } from "@/ui/Glyph";
import { scaled } from "@/ui/theme";
import { HudTile } from "./HudTile";
import { idleQueues } from "./timerRows";

export function CityTimersButton() {
  const idle = useGame(({ me }) => (me ? idleQueues(me) : 0));
  return (
    <HudTile label="City timers" testID="timers" badge={idle}>
      <Icon name="timers" size={scaled(38)} />
    </HudTile>
  );
}
