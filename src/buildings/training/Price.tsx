import { StyleSheet, View } from "react-native";
import { RESOURCE_TYPES, type Resources } from "@/rules";
import { formatCompact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";

/** A price on a coloured button; what the player lacks is red. */
export function Price({ needs, have }: { needs: Resources; have: Resources }) {
  return (
    <View style={s.price}>
      {RESOURCE_TYPES.filter((resource) => needs[resource] > 0).map((resource) => {
        const short = have[resource] < needs[resource];
        return (
          <View key={resource} style={[s.cost, short && s.costShort]}>
            <Icon name={resource} size={24} />
            <T display size={18} light={!short} style={short && s.short}>
              {formatCompact(needs[resource])}
            </T>
          </View>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  price: { flexDirection: "row", alignItems: "center", gap: 10 },
  cost: { flexDirection: "row", alignItems: "center", gap: 4 },
  // red alone is hard to read on the green face
  costShort: { paddingHorizontal: 10, borderRadius: 14, backgroundColor: "#fff1dc" },
  short: { color: "#e2392f" },
});
