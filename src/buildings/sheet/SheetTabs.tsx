import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/anim";
import { T } from "@/ui/Text";
import { colors } from "@/ui/theme";

const TABS = { info: "INFO", levels: "LEVELS" };
export type SheetTab = keyof typeof TABS;

type Props = { value: SheetTab; onChange: (tab: SheetTab) => void };

/** What a building is now, or all its levels. */
export function SheetTabs({ value, onChange }: Props) {
  return (
    <View style={s.strip} role="tablist">
      {(Object.keys(TABS) as SheetTab[]).map((tab) => {
        const active = tab === value;
        return (
          <Pressy
            key={tab}
            squish={0.97}
            role="tab"
            aria-selected={active}
            testID={`tab:${tab}`}
            style={[s.tab, active && s.active]}
            onPress={() => onChange(tab)}
          >
            <T display size={16} style={active ? s.label : s.resting}>
              {TABS[tab]}
            </T>
            {active && <View style={s.notch} />}
          </Pressy>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  strip: { flexDirection: "row", zIndex: 1, backgroundColor: "#cdd3e2" },
  tab: { flex: 1, alignItems: "center", paddingVertical: 8 },
  active: { backgroundColor: colors.white },
  label: { color: colors.heading },
  resting: { color: colors.slate },
  notch: {
    position: "absolute",
    bottom: -6,
    width: 14,
    height: 14,
    backgroundColor: colors.white,
    transform: [{ rotate: "45deg" }],
  },
});
