/*
 * Puts a tile on the HUD with a badge for idle queues, and behind it a panel with a row for each
 * timer. CityTimersButton owns whether the panel is open, while TimersPanel turns player,
 * resources and time into rows and owns which queue's speedup sheet is shown. Timer draws one row
 * and only reports presses upwards. The exception is a free finish, which TimerSpeedup runs
 * itself.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useLiveResources, useNow } from "@/client/live";
import { useBusy } from "@/ui/controls/useBusy";
import { HUD_TILE_HEIGHT, HudIcon, HudTile } from "@/ui/hud/HudTile";
import { barHeight } from "@/ui/hud/tabBarHeight";
import { ProgressBar } from "@/ui/meters";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { useScaled } from "@/ui/scale";
import { unbroken } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { GameWindow } from "@/ui/windows/GameWindow";
import { TouchWall } from "@/ui/windows/TouchWall";
import type { SpeedupQueue } from "./speedupRules";
import { SpeedupSheet, useFreeFinish } from "./speedups";
import { idleQueues, timerRows, type TimerRow } from "./timerRows";

/** Opens the list of all that runs in the Playhouse, and counts what idles. */
export function CityTimersButton() {
  // Counts as 0 until there is a player. Selecting the number rather than the player keeps the
  // tile's input small.
  const idle = useGame(({ me }) => (me ? idleQueues(me) : 0));
  const [open, setOpen] = useState(false);
  const insets = useSafeAreaInsets();
  const scaled = useScaled();
  // Room kept free under the panel: the tab bar with its inset, the height of one HUD tile at the
  // current scale, two gaps and 4 more.
  const clear = barHeight(insets.bottom) + scaled(HUD_TILE_HEIGHT) + 2 * space.sm + 4;
  const close = () => setOpen(false);
  return (
    <>
      <HudTile label="City timers" testID="timers" badge={idle} onPress={() => setOpen(true)}>
        <HudIcon name="timers" />
      </HudTile>
      <GameWindow visible={open} onClose={close}>
        <TouchWall style={s.backdrop} onPress={close} />
        <View style={[s.place, { paddingTop: insets.top + space.sm, paddingBottom: clear }]}>
          <TimersPanel close={close} />
        </View>
      </GameWindow>
    </>
  );
}

/**
 * Needs close from the button because the open state lives there.
 */
function TimersPanel({ close }: { close: () => void }) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  const now = useNow(1000);
  // The queue whose speedup sheet is open, or null. It is kept here and not in the rows, so at
  // most one sheet shows at a time.
  const [speeding, setSpeeding] = useState<SpeedupQueue | null>(null);
  // Recomputed at each render from the current time. Without a player the list is empty, and
  // resources not yet live are passed on as null.
  const rows = me ? timerRows(me, live?.resources ?? null, now) : [];
  return (
    <View style={s.panel}>
      <T display light center size={22}>
        CITY TIMERS
      </T>
      <ScrollView bounces={false} style={s.list} contentContainerStyle={s.rows}>
        {rows.map((row) => (
          <Timer
            key={row.key}
            row={row}
            onSpeedup={setSpeeding}
            onPress={() => {
              // The panel has to be closed here, since its open state would otherwise stay true
              // while the player is sent to another place.
              close();
              openPlace(row.place, row.params);
            }}
          />
        ))}
      </ScrollView>
      {speeding && <SpeedupSheet queue={speeding} onClose={() => setSpeeding(null)} />}
    </View>
  );
}

type TimerProps = {
  row: TimerRow;
  /**
   * Called with the row's own queue, and only for rows that have one.
   */
  onSpeedup: (queue: SpeedupQueue) => void;
  onPress: () => void;
};

/**
 * Draws a row from ready-made values and works out no times itself. A null progress gives an empty
 * track, and any other value fills at least 4 percent, so a job at 0.01 is drawn as 0.04 and can
 * be seen to have begun. The level at a label's end, such as "→ Lv 3", goes through unbroken to
 * stay together when the text wraps.
 */
function Timer({ row, onSpeedup, onPress }: TimerProps) {
  const { key, icon, label, progress, right, action, speedup } = row;
  // Any action other than "start" is shown as a view button. Both kinds call the same onPress.
  const start = action === "start";
  return (
    <View style={s.row} testID={`timer:${key}`}>
      <Disc size={46} color="#f4f1e6" rim="#e8b64c" rimWidth={3}>
        <Glyph icon={icon} size={24} />
      </Disc>
      <View style={s.middle}>
        <T display light size={14} numberOfLines={3}>
          {label.replace(/→ Lv \d+$/, unbroken)}
        </T>
        <ProgressBar progress={progress === null ? 0 : Math.max(0.04, progress)} color="#ffcf3f" />
        {/* on the track: beside it, a phone's width would cut the label short */}
        <View style={s.right}>
          <T display light size={13} style={right === "IDLE" && s.idle}>
            {right}
          </T>
        </View>
      </View>
      {speedup && <TimerSpeedup queue={speedup} onOpen={() => onSpeedup(speedup)} />}
      <Pressy
        accessibilityRole="button"
        accessibilityLabel={start ? "Start" : "View"}
        style={[s.pill, start ? s.start : s.view]}
        onPress={onPress}
      >
        <Glyph icon={start ? "➕" : "👁️"} size={20} />
      </Pressy>
    </View>
  );
}

/**
 * A component of its own because useFreeFinish needs a queue and hooks can't be called
 * conditionally; rows without a queue simply don't render it. As soon as can turns true, the same
 * button changes from opening the sheet to ending the job at once.
 */
function TimerSpeedup({ queue, onOpen }: { queue: SpeedupQueue; onOpen: () => void }) {
  const { can, finish } = useFreeFinish(queue);
  // Only the runner is taken, as the button has no busy look. Going through it keeps a second
  // press from finishing the job again while the first is under way.
  const [, run] = useBusy();
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={can ? "Finish for free" : "Speed up"}
      style={[s.pill, can ? s.free : s.speedup]}
      onPress={can ? () => run(finish) : onOpen}
    >
      {can ? (
        <T display light size={12}>
          FREE
        </T>
      ) : (
        <Glyph icon="⏩" size={20} />
      )}
    </Pressy>
  );
}

/**
 * The place style covers the whole window above the backdrop. Its box-none lets touches beside the
 * panel fall through to the TouchWall, which closes the window. The panel may shrink, so a long
 * list scrolls instead of pushing past the top.
 */
const s = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0,0,0,0.35)" },
  place: {
    flex: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    paddingHorizontal: space.md,
    pointerEvents: "box-none",
  },
  panel: {
    width: "100%",
    maxWidth: 480,
    flexShrink: 1,
    padding: space.md,
    gap: space.md,
    borderRadius: 16,
    borderWidth: 4,
    borderColor: colors.maroon,
    backgroundColor: colors.woodDark,
    ...shadows.float,
  },
  // a scroll view would grow to fill its parent
  list: { flexGrow: 0, flexShrink: 1 },
  rows: { gap: space.md },
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  middle: { flex: 1, gap: space.xs },
  // on a ground of its own, or the fill would swallow the figures
  right: {
    position: "absolute",
    right: 0,
    bottom: 0,
    height: 14,
    justifyContent: "center",
    paddingHorizontal: 7,
    borderRadius: 7,
    backgroundColor: colors.outline,
    pointerEvents: "none",
  },
  idle: { color: "#ff8a6b" },
  pill: {
    width: 52,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    borderWidth: 2,
  },
  start: { backgroundColor: "#ffcf3f", borderColor: "#b58a12" },
  view: { backgroundColor: "#e4e1f5", borderColor: "#6a5fb0" },
  free: { backgroundColor: "#3fbf5a", borderColor: "#1f7a34" },
  speedup: { width: 44, backgroundColor: "#ffcf3f", borderColor: "#b58a12" },
});
