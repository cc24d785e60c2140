/*
 * Presents a hero who has not joined yet, with a bar and a count for the stickers gathered so far.
 * Both the bar and the button are derived from the same held amount, and the unlocking itself is
 * left to the parent through onUnlock.
 */
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { HERO_UNLOCK_SHARDS, HEROES, ITEMS, type HeroKey } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useShort } from "@/ui/scale";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { Bar } from "./parts/Bar";
import { accents, boxes } from "./parts/look";

type Props = { template: HeroKey; me: PlayerState; onUnlock: () => void };

/** Who a hero is that has yet to join, and how many stickers that takes. */
export function UnlockPanel({ template, me, onUnlock }: Props) {
  const { name, description, shard } = HEROES[template];
  // A kind of sticker that the bag has no entry for counts as zero, which keeps the bar and the
  // text free of NaN.
  const held = me.items[shard] ?? 0;
  // Exactly the needed amount is enough. Holding more is fine too: the text then shows a count
  // above its target.
  const enough = held >= HERO_UNLOCK_SHARDS;
  return (
    <View style={s.panel}>
      <View style={[boxes.card, s.card]}>
        <T bold center size={useShort() ? 13 : 15} style={s.text}>
          {description}
        </T>
        <Bar striped progress={held / HERO_UNLOCK_SHARDS} color={accents.rank} />
        <T bold center size={14} style={s.text}>
          {`${ITEMS[shard].name}s: ${held}/${HERO_UNLOCK_SHARDS}`}
        </T>
      </View>
      <Button
        variant="primary"
        icon="🔓"
        title={enough ? `Unlock ${name.split(" ")[0]}` : "Collect stickers to unlock"}
        testID="unlock"
        disabled={!enough}
        onPress={onUnlock}
      />
    </View>
  );
}

const s = StyleSheet.create({
  panel: { gap: space.sm, paddingHorizontal: space.md },
  card: { gap: 8 },
  text: { color: accents.text },
});
