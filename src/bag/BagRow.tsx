/*
 * Draws one kind of item in the bag, with the number owned and up to two buttons, one to use it
 * and one to buy more. The parent supplies item, count and price; using is left to `ItemAction`,
 * and a chosen job travels back up through `onSpeedup`. The row is memoized, so it skips the
 * parent's redraws only as long as `onSpeedup` stays the same function.
 */
import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { JobQueue } from "@/client/actions/cityActions";
import { ITEMS, type ItemType } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { AmountDialog } from "@/ui/popups/AmountDialog";
import { ItemRow } from "@/ui/popups/GamePopup";
import { tokenInfo, tokenName } from "@/ui/popups/tokens";
import { formatCompact, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { replaceScreen } from "@/ui/ways/goTo";
import { ItemAction } from "./ItemAction";

type Props = {
  item: ItemType;
  count: number;
  /** Sparkles for one; 0 for what the shop doesn't sell. */
  price: number;
  onSpeedup: (queue: JobQueue) => void;
};

/** One kind of item: what it does, how many there are, and what can be done with it. */
export const BagRow = memo(function BagRow({ item, count, price, onSpeedup }: Props) {
  // Count and price decide the buttons separately: 0 owned at a price of 650 shows just the buy
  // button, 2 owned at a price of 0 just the action. Tokens get no description.
  return (
    <ItemRow
      item={item}
      title={tokenName(item)}
      note={!tokenInfo(item) && <Description text={ITEMS[item].description} />}
      right={
        <View style={s.actions}>
          <T display center style={s.owned}>{`Own: ${formatNumber(count)}`}</T>
          {count > 0 && <ItemAction item={item} onSpeedup={onSpeedup} />}
          {price > 0 && <BuyMore item={item} price={price} />}
        </View>
      }
    />
  );
});

/** Two lines of it, and all of it after a tap. */
function Description({ text }: { text: string }) {
  const [whole, setWhole] = useState(false);
  // An undefined limit lifts the cut, and a second tap brings the two lines back.
  return (
    <T
      bold
      dim
      size={12}
      numberOfLines={whole ? undefined : 2}
      onPress={() => setWhole((last) => !last)}
    >
      {text}
    </T>
  );
}

/**
 * The dialog is mounted only while open, so each opening starts from its first state. A player
 * short of gems is sent on to the shop's limited tab.
 */
function BuyMore({ item, price }: { item: ItemType; price: number }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button
        small
        variant="purple"
        icon="💎"
        title={formatCompact(price)}
        testID={`buy:${item}`}
        onPress={() => setOpen(true)}
      />
      {open && (
        <AmountDialog
          item={item}
          mode="buy"
          onClose={() => setOpen(false)}
          onNeedGems={() => replaceScreen({ pathname: "/shop", params: { tab: "limited" } })}
        />
      )}
    </>
  );
}

const s = StyleSheet.create({
  actions: { width: 92, gap: 4 },
  owned: { color: colors.heading },
});
