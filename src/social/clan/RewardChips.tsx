/*
 * Turns a chest's reward into short texts and shows each as a chip. rewardTexts does the wording
 * without drawing anything and puts items first, then resources, then gems. RewardChips uses the
 * texts as React keys, so those of one reward have to differ.
 */
import { StyleSheet, View } from "react-native";
import type { OpenedClanChest } from "@/client/records/clans";
import { ITEMS, ownRow, RESOURCE_INFO } from "@/rules";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

type Reward = OpenedClanChest["reward"];

/** What a chest gave, a text for each thing. */
export function rewardTexts({ items = {}, resources = {}, gems }: Reward): string[] {
  const texts = Object.entries(items).map(([key, count]) => {
    // An item that the table doesn't know still shows, under its key: two of moonDust become "⏩
    // moonDust ×2".
    const { emoji, name } = ownRow(ITEMS, key) ?? { emoji: "⏩", name: key };
    return `${emoji} ${name} ×${count}`;
  });
  for (const [key, amount] of Object.entries(resources)) {
    // An amount of 0 gets no text.
    if (amount) texts.push(`${ownRow(RESOURCE_INFO, key)?.emoji ?? ""} ${formatCompact(amount)}`);
  }
  if (gems) texts.push(`💎 ${gems}`);
  return texts;
}

export function RewardChips({ reward }: { reward: Reward }) {
  return (
    <View style={s.chips}>
      {rewardTexts(reward).map((text) => (
        <View key={text} style={s.chip}>
          <T bold size={12}>
            {text}
          </T>
        </View>
      ))}
    </View>
  );
}

const s = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 4 },
  chip: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
});
