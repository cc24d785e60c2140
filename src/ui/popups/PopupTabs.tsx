import { StyleSheet, View } from "react-native";
import { CountBadge } from "../CountBadge";
import { Pressy } from "../motion/anim";
import { useTight } from "../scale";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";
import { T } from "../text/Text";
import { colors, isNarrow, touchReach } from "../theme";
import { popupStyles, RULE } from "./popupStyles";

export type PopupTab<Key extends string = string> = {
  key: Key;
  icon?: IconName;
  label: string;
  /** A count or text that waits for the player; `true` is a mere dot. */
  badge?: number | string | true;
};

type TabsProps<Key extends string> = {
  tabs: readonly PopupTab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
};

/** The tabs under the head of a popup or a card. Inside a page stand `PillTabs`. */
export function PopupTabs<Key extends string>({ tabs, value, onChange }: TabsProps<Key>) {
  // a turned phone may give the labels room beside the icons
  const tight = useTight();
  const many = tabs.length > 3;
  const stacked = many && isNarrow();
  const dense = many || tight;
  return (
    <View style={[popupStyles.strip, styles.strip]} role="tablist">
      {tabs.map(({ key, icon, label, badge }, index) => {
        const active = key === value;
        return (
          <Pressy
            key={key}
            squish={0.97}
            role="tab"
            aria-selected={active}
            testID={`tab:${key}`}
            hitSlop={icon ? undefined : touchReach(34)}
            style={[
              styles.tab,
              stacked && styles.tabStacked,
              index > 0 && styles.tabSeparated,
              active && styles.tabActive,
            ]}
            onPress={() => onChange(key)}
          >
            {active && <View style={styles.notch} />}
            {icon && (
              <View>
                <Icon name={icon} size={dense ? 26 : 34} />
                <CountBadge count={badge} size={18} />
              </View>
            )}
            <T
              display
              size={dense ? 14 : 17}
              numberOfLines={1}
              style={[styles.tabLabel, !icon && !active && styles.resting]}
            >
              {label}
            </T>
            {!icon && (
              <CountBadge count={badge} size={badge === true ? 12 : 18} style={styles.badge} />
            )}
          </Pressy>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // the open tab's notch pokes into the body
  strip: { zIndex: 1 },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    paddingVertical: 7,
    paddingHorizontal: 4,
  },
  tabStacked: { flexDirection: "column", gap: 1 },
  tabSeparated: { borderLeftWidth: 1, borderLeftColor: RULE },
  tabActive: { backgroundColor: colors.white },
  tabLabel: { color: colors.heading, flexShrink: 1 },
  notch: {
    position: "absolute",
    bottom: -9,
    width: 16,
    height: 16,
    backgroundColor: colors.white,
    transform: [{ rotate: "45deg" }],
  },
  // without a picture, the open tab has to stand out by its label
  resting: { color: colors.slate },
  badge: { top: 2, right: 4 },
});
