import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CountBadge } from "@/ui/CountBadge";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, isNarrow } from "@/ui/theme";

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
  const stacked = isNarrow();
  return (
    <View style={s.strip}>
      {tabs.map(({ key, title, icon, badge }) => {
        const chosen = key === value;
        return (
          <Pressy
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: chosen }}
            testID={`tab:${key}`}
            squish={0.97}
            style={[s.tab, stacked && s.stacked, chosen && s.chosen]}
            onPress={() => onChange(key)}
          >
            {chosen && <View style={s.notch} />}
            {icon}
            <T
              display
              size={stacked ? 12 : 14}
              light={chosen}
              numberOfLines={1}
              style={!chosen && s.pale}
            >
              {title.toUpperCase()}
            </T>
            <CountBadge count={badge} size={20} style={s.badge} />
          </Pressy>
        );
      })}
    </View>
  );
}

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
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    paddingVertical: 9,
    paddingHorizontal: 2,
  },
  stacked: { flexDirection: "column", gap: 1, paddingVertical: 6 },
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
  badge: { top: 2, right: 4 },
});
