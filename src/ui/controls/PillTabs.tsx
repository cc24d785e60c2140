import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CountBadge } from "../CountBadge";
import { Pressy } from "../motion/anim";
import { T } from "../text/Text";
import { colors, narrowScale, touchReach } from "../theme";

export type PillTab<Key extends string = string> = {
  key: Key;
  /** One line or two. */
  label: string;
  /** What waits behind the tab. */
  badge?: number | string;
  /** Fills the tab while it is open. */
  color?: string;
};

type Props<Key extends string> = {
  tabs: readonly PillTab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
  /** For tabs without a colour of their own. */
  color?: string;
  /** The ground behind all tabs. */
  ground?: string;
};

const HEIGHT = 36;

/** Tabs inside a page; the open one is a filled pill. Under the head of a window stand `PopupTabs`. */
export function PillTabs<Key extends string>({
  tabs,
  value,
  onChange,
  color = "#6c5bd4",
  ground = "#ece3f6",
}: Props<Key>) {
  const { width } = useWindowDimensions();
  const size = labelSize(tabs, width);
  return (
    <View role="tablist" style={[s.strip, { backgroundColor: ground }]}>
      {tabs.map(({ key, label, badge, color: own = color }) => {
        const active = key === value;
        return (
          <Pressy
            key={key}
            squish={0.95}
            role="tab"
            aria-selected={active}
            testID={`tab:${key}`}
            hitSlop={touchReach(HEIGHT)}
            style={[s.tab, active && [s.active, { backgroundColor: own }]]}
            onPress={() => onChange(key)}
          >
            <T
              display
              center
              light={active}
              size={size}
              numberOfLines={label.split("\n").length}
              style={!active && s.resting}
            >
              {label}
            </T>
            <CountBadge count={badge} size={19} />
          </Pressy>
        );
      })}
    </View>
  );
}

/** The size at which the longest label stays whole in its share of a page. */
function labelSize(tabs: readonly PillTab[], windowWidth: number): number {
  const longest = Math.max(...tabs.flatMap(({ label }) => label.split("\n").map((l) => l.length)));
  const room = (Math.min(windowWidth, 560) - 40) / tabs.length - 8;
  return Math.min(14, room / (0.7 * longest * narrowScale()));
}

const s = StyleSheet.create({
  strip: { flexDirection: "row", gap: 4, padding: 4, borderRadius: 14 },
  tab: {
    flex: 1,
    justifyContent: "center",
    minHeight: HEIGHT,
    paddingVertical: 4,
    paddingHorizontal: 2,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: "transparent",
  },
  active: { borderColor: colors.outline },
  resting: { color: colors.muted },
});
