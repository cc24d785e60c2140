/*
 * Draws a card for each level, starting at the one reached, with its gains and, while it is not
 * complete, its price and time. Earlier levels wait behind a button that counts them. The list is
 * first drawn short and then in full, so that the sheet opens without waiting for every card.
 */
import { useDeferredValue, useState } from "react";
import { StyleSheet, View } from "react-native";
import { RESOURCE_TYPES } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { Paper } from "@/ui/panels";
import { formatCompact, formatDuration } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import type { Level } from "./nextLevel";
import { GainRow } from "./rows";

/** Fills the sheet. All the cards of the Playhouse are over a thousand views; they follow a moment later. */
const AT_ONCE = 5;

type Props = {
  /**
   * Expected in order from level 1 without gaps, because the number of hidden levels is also used
   * as an index into this list.
   */
  levels: Level[];
  /** The level reached. */
  current: number;
  /** The level under construction. */
  building?: number;
};

/** What each level brings, from the present one on. */
export function LevelCards({ levels, current, building }: Props) {
  const [showAll, setShowAll] = useState(false);
  // The reached level stays visible: at level 7 six cards are hidden and the first one shown is
  // level 7. Levels 0 and 1 hide nothing.
  const hidden = showAll ? 0 : Math.max(0, current - 1);
  // The first render gets 5, then React renders again in the background with the full length. The
  // count starts after the hidden cards, so at level 7 the first render shows levels 7 to 11.
  const count = useDeferredValue(levels.length, AT_ONCE);
  return (
    <>
      {hidden > 0 && (
        <Pressy accessibilityRole="button" style={s.more} onPress={() => setShowAll(true)}>
          <T bold center size={14} style={s.purple}>
            {`Show levels 1–${hidden} (built)`}
          </T>
        </Pressy>
      )}
      {levels.slice(hidden, hidden + count).map((entry) => (
        <LevelCard
          key={entry.level}
          entry={entry}
          complete={entry.level <= current}
          next={entry.level === current + 1}
          building={entry.level === building}
        />
      ))}
    </>
  );
}

type CardProps = { entry: Level; complete: boolean; next: boolean; building: boolean };

function LevelCard({ entry, complete, next, building }: CardProps) {
  const { level, gains, cost, timeSec } = entry;
  // Complete wins over building, and building over next, since the level under construction is
  // usually also the next one. For later levels this is false and no status is drawn.
  const status = complete ? "Complete!" : building ? "Building…" : next && "Next";
  return (
    <Paper style={[complete && s.complete, next && s.next]} testID={`level:${level}`}>
      <View style={s.head}>
        <T display size={16} style={s.purple}>{`LEVEL ${level}`}</T>
        {status && (
          <T bold size={14} style={complete ? s.done : s.purple}>
            {status}
          </T>
        )}
      </View>
      {gains.map((gain) => (
        <GainRow key={gain.key} gain={gain} />
      ))}
      {!complete && (
        <View style={s.price}>
          {RESOURCE_TYPES.filter((resource) => cost[resource] > 0).map((resource) => (
            <View key={resource} style={s.amount}>
              <Icon name={resource} size={18} />
              <T bold size={13}>
                {formatCompact(cost[resource])}
              </T>
            </View>
          ))}
          <View style={[s.amount, s.time]}>
            <Icon name="clock" size={18} />
            <T bold size={13}>
              {formatDuration(timeSec)}
            </T>
          </View>
        </View>
      )}
    </Paper>
  );
}

/**
 * The automatic margin of "time" pushes the duration to the right end of the price row.
 */
const s = StyleSheet.create({
  purple: { color: colors.heading },
  more: {
    alignSelf: "center",
    paddingVertical: 6,
    paddingHorizontal: space.lg,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.paper,
  },
  complete: { opacity: 0.8 },
  next: { borderColor: colors.greenDark },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  done: { color: colors.greenDark },
  price: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: space.md },
  amount: { flexDirection: "row", alignItems: "center", gap: 3 },
  time: { marginLeft: "auto" },
});
