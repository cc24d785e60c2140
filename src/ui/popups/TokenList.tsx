import { memo, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTables } from "@/client/live";
import { T } from "../text/Text";
import { colors, space } from "../theme";
import { AmountDialog } from "./AmountDialog";
import type { AmountMode } from "./amounts";
import { TokenRow } from "./TokenRow";

type Choice = { item: string; mode: AmountMode };
type ListProps = { items: string[]; note: string; onChoose: (choice: Choice) => void };

/** Boxes or cartons. Kept as drawn while the popup around them counts its live values up each second. */
export const TokenList = memo(function TokenList({ items, note, onChoose }: ListProps) {
  useTables();
  return (
    <View style={s.list}>
      {items.map((item) => (
        <TokenRow
          key={item}
          item={item}
          onUse={() => onChoose({ item, mode: "use" })}
          onBuy={() => onChoose({ item, mode: "buy" })}
        />
      ))}
      <T center size={12} style={s.note}>
        {note}
      </T>
    </View>
  );
});

type DialogOptions = {
  /** How much of what the item holds the player still needs. */
  missing: (item: string) => number | undefined;
  /** The popup was opened for a need that is covered by now. */
  met: boolean;
  onClose: () => void;
};

/**
 * The dialog over such a list, and what follows it: once the player has used something and the need
 * is met, the whole popup closes.
 */
export function useTokenDialog({ missing, met, onClose }: DialogOptions) {
  const [choice, setChoice] = useState<Choice | null>(null);
  const [used, setUsed] = useState(false);
  const settled = used && !choice;

  const close = useEffectEvent(onClose);
  const done = settled && met;
  useEffect(() => {
    if (done) close();
  }, [done]);

  const dialog = choice && (
    <AmountDialog
      {...choice}
      want={missing(choice.item)}
      onDone={() => setUsed(true)}
      onClose={() => setChoice(null)}
    />
  );
  return { dialog, choose: setChoice, settled };
}

const s = StyleSheet.create({
  list: { padding: space.sm, gap: space.sm },
  note: { color: colors.dim },
});
