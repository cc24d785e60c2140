/*
 * Lets the player pick a count of one item and then spends or buys that many through the game
 * store. The limit is worked out on every render from the live stock and gems, while the chosen
 * count is local state that the slider changes. A successful use reports to the parent and closes
 * at once; a successful purchase first shows a reveal, and collecting that closes the dialog. A
 * refused action leaves the dialog open with its count.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useTables } from "@/client/live";
import { Button } from "../controls/buttons";
import { useBusy } from "../controls/useBusy";
import { LootReveal } from "../rewards/LootReveal";
import { formatExact, formatNumber } from "../text/format";
import { Icon } from "../text/Glyph";
import { T } from "../text/Text";
import { colors, space } from "../theme";
import { GameWindow } from "../windows/GameWindow";
import { useOwnClose } from "../windows/useOwnClose";
import { WindowCard } from "../windows/WindowCard";
import { amountNote, mostOf, openingCount, priceOf, type AmountMode } from "./amounts";
import { AmountSlider } from "./AmountSlider";
import { ItemMedal, lootLines } from "./medals";
import { popupStyles } from "./popupStyles";
import { tokenName } from "./tokens";

type Props = {
  item: string;
  /**
   * Picks the store action, the limit and the ending: `onDone` follows a use only, the reveal a
   * purchase only.
   */
  mode: AmountMode;
  /** How much of what the item holds is missing; sets the first count. */
  want?: number;
  onClose: () => void;
  /** Offered to players who can't pay for even one. */
  onNeedGems?: () => void;
  /** Called after a use, before the dialog closes. */
  onDone?: () => void;
};

/** How many of one item to use or to buy. */
export function AmountDialog({ item, mode, want, onClose, onNeedGems, onDone }: Props) {
  // 0 without a player or without an entry for the item, which in use mode shows the refusal
  // instead of the slider.
  const owned = useGame((game) => game.me?.items[item] ?? 0);
  const gems = useGame((game) => game.me?.resources.gems ?? 0);
  const spend = useGame((game) => game.useItem);
  const buy = useGame((game) => game.buy);
  useTables();
  const most = mostOf(item, mode, owned, gems);
  // The initialiser runs on the first render only, so a later change of `want` or `most` doesn't
  // move the player's choice. With 8,500 missing, 1,000 per box and 12 owned it starts at 9.
  const [count, setCount] = useState(() => openingCount(item, most, want));
  const [busy, run] = useBusy();
  // For the close that comes after an awaited use. The dialog may be unmounted by then, and
  // calling the plain `onClose` would shut whatever the parent has opened since.
  const close = useOwnClose(onClose);
  // 0 until a purchase works, then the number bought; any value above 0 mounts the reveal.
  const [bought, setBought] = useState(0);

  async function go() {
    // The count opens at 0 when not even one can be used or paid for, so nothing is sent then.
    if (count < 1) return;
    // `busy` is handed to the button while this runs. The two actions take the count differently:
    // in an object for a use, as a plain number for a purchase.
    const worked = await run(() => (mode === "use" ? spend(item, { count }) : buy(item, count)));
    if (!worked) return;
    // Keeps the dialog mounted, because the reveal is drawn inside its window and calls `onClose`
    // itself when it is done.
    if (mode === "buy") return setBought(count);
    // Reports before closing, and does so even if the dialog has been unmounted meanwhile, since
    // the item has been used either way. A token list needs both signals: a use noted and no
    // dialog open.
    onDone?.();
    close();
  }

  const price = priceOf(item);
  const note = amountNote(item, count);
  return (
    <GameWindow onClose={onClose}>
      <WindowCard
        dark
        title={tokenName(item).toUpperCase()}
        subtitle={<T bold style={styles.owned}>{`Own: ${formatNumber(owned)}`}</T>}
        medal={<ItemMedal item={item} size={MEDAL} />}
        medalSize={MEDAL}
        maxWidth={420}
        style={styles.card}
        onClose={onClose}
      >
        <ScrollView style={popupStyles.list} contentContainerStyle={styles.body}>
          {most < 1 ? (
            <>
              <T bold center style={styles.refusal}>
                {mode === "buy"
                  ? `Not enough sparkles: one costs ${formatNumber(price)}`
                  : "You have none of these"}
              </T>
              {mode === "buy" && onNeedGems && (
                <Button
                  small
                  variant="purple"
                  icon="💎"
                  title="Get more sparkles"
                  style={styles.centred}
                  onPress={() => {
                    // Closes first, so that the parent has dropped this dialog before it opens the
                    // place to get gems.
                    onClose();
                    onNeedGems();
                  }}
                />
              )}
            </>
          ) : (
            <>
              <T display center size={26} style={styles.ink}>
                {`${formatExact(count)}/${formatExact(most)}`}
              </T>
              <AmountSlider value={count} max={most} onChange={setCount} />
              {note && <T bold center size={17} style={styles.note}>{`(${note})`}</T>}
              {mode === "buy" && (
                <View style={styles.price}>
                  <Icon name="gems" size={22} />
                  <T display size={18} style={styles.ink}>
                    {`${formatNumber(count * price)} of ${formatNumber(gems)}`}
                  </T>
                </View>
              )}
            </>
          )}
        </ScrollView>
        <View style={styles.foot}>
          <Button
            title={mode === "use" ? "USE" : "BUY"}
            variant={mode === "use" ? "go" : "primary"}
            disabled={most < 1}
            busy={busy}
            style={[styles.centred, styles.main]}
            onPress={go}
          />
        </View>
      </WindowCard>
      {bought > 0 && (
        <LootReveal
          title="BOUGHT!"
          note="It's in your bag"
          loot={lootLines({ [item]: bought })}
          source={<Icon name="gems" size={120} />}
          color="#c98bff"
          onDone={onClose}
        />
      )}
    </GameWindow>
  );
}

/**
 * Shared by the medal and the card's `medalSize`, so the picture and the room kept for it stay
 * equal.
 */
const MEDAL = 92;

const styles = StyleSheet.create({
  card: { backgroundColor: "#eaf3fb" },
  owned: { color: colors.pale },
  body: { padding: space.lg, paddingBottom: space.md, gap: space.md },
  refusal: { color: colors.redDark },
  ink: { color: colors.heading },
  note: { color: "#9aa3b5" },
  price: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 5 },
  foot: {
    marginHorizontal: space.lg,
    paddingTop: space.md,
    paddingBottom: space.lg,
    borderTopWidth: 1.5,
    borderColor: "#c5cfdc",
  },
  centred: { alignSelf: "center" },
  main: { minWidth: 190 },
});
