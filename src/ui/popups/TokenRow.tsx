/*
 * Draws one item of a token list with the single action that fits the player's stock and the
 * item's price. The stock is read live from the game store, so a row changes its button as soon as
 * the count reaches or leaves zero. Pressing only calls back; the list's owner opens the dialog.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { Button } from "../controls/buttons";
import { useTight } from "../scale";
import { formatNumber } from "../text/format";
import { Icon } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";
import { priceOf } from "./amounts";
import { ItemRow } from "./GamePopup";
import { tokenName } from "./tokens";

type Props = { item: string; onUse: () => void; onBuy: () => void };

/** A box or carton to open, or to buy when the player has none. */
export function TokenRow({ item, onUse, onBuy }: Props) {
  // A missing player or entry counts as 0, the same as owning none.
  const owned = useGame((game) => game.me?.items[item] ?? 0);
  const price = priceOf(item);
  // One width for all three buttons, so they line up from row to row.
  const button = { minWidth: useTight() ? 80 : 104 };
  // Stock wins over price: an owned item offers USE even if it could be bought too. Without stock
  // a priced item offers BUY, and one without a price a disabled USE.
  return (
    <ItemRow
      item={item}
      title={tokenName(item)}
      note={owned ? undefined : "Own: 0"}
      right={
        owned ? (
          <>
            <T display style={styles.ink}>{`Own: ${formatNumber(owned)}`}</T>
            <Button small title="USE" style={button} onPress={onUse} />
          </>
        ) : price ? (
          <>
            <View style={styles.price}>
              <Icon name="gems" size={18} />
              <T display style={styles.ink}>{`×${formatNumber(price)}`}</T>
            </View>
            <Button small variant="primary" title="BUY" style={button} onPress={onBuy} />
          </>
        ) : (
          <Button small disabled title="USE" style={button} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  ink: { color: colors.heading },
  price: { flexDirection: "row", alignItems: "center", gap: 2 },
});
