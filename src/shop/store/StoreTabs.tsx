/*
 * Shows a row of equally wide tabs, each with an icon, a title and a count. It holds no state: the
 * parent passes the chosen key in `value`, a press reports a key through `onChange`, and the
 * highlight moves only when the parent passes the new key back.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CountBadge } from "@/ui/CountBadge";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

/**
 * The type parameter ties the tabs, the chosen value and the callback to one set of keys, so a
 * misspelt key does not compile.
 */
type StoreTab<Key extends string> = {
  key: Key;
  title: string;
  icon: ReactNode;
  badge?: number;
};

type Props<Key extends string> = {
  tabs: StoreTab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
};

/** The shelves of the shop. */
export function StoreTabs<Key extends string>({ tabs, value, onChange }: Props<Key>) {
  return (
    <View style={s.strip}>
      {tabs.map(({ key, title, icon, badge }) => {
        const chosen = key === value;
        // The notch is a square of 16 turned by 45 degrees and centred on the tab's lower edge, so
        // its point reaches about 11 below. It has the chosen tab's colour and merges with it. It
        // comes before the icon so as to lie beneath it.
        return (
          <Pressy
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: chosen }}
            testID={`tab:${key}`}
            squish={0.97}
            style={[s.tab, chosen && s.chosen]}
            onPress={() => onChange(key)}
          >
            {chosen && <View style={s.notch} />}
            {icon}
            <T display size={12} light={chosen} numberOfLines={1} style={!chosen && s.pale}>
              {title.toUpperCase()}
            </T>
            <CountBadge count={badge} size={20} style={s.badge} />
          </Pressy>
        );
      })}
    </View>
  );
}

/**
 * The zIndex lifts the shadow and the notch over the content below, yet stays under the awning's
 * 2.
 */
const s = StyleSheet.create({
  strip: {
    flexDirection: "row",
    borderBottomWidth: 3,
    borderColor: colors.outline,
    backgroundColor: "#1f2740",
    boxShadow: "0 4px 6px rgba(8,12,20,0.35)",
    zIndex: 1,
  },
  tab: {
    flex: 1,
    alignItems: "center",
    gap: 1,
    paddingTop: 10,
    paddingBottom: 6,
    paddingHorizontal: 2,
  },
  chosen: { backgroundColor: "#34405e" },
  pale: { color: "#9aa6c2" },
  notch: {
    position: "absolute",
    bottom: -8,
    width: 16,
    height: 16,
    backgroundColor: "#34405e",
    transform: [{ rotate: "45deg" }],
  },
  // the awning hangs over the strip
  badge: { top: 9, right: 4 },
});
