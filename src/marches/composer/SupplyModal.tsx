/*
 * Lets the player load a cart with resources and send it to a clan mate. The cart is the one piece
 * of state that the player edits: each row gets its bounds from the whole cart, the live stock and
 * the limit, and answers with a new amount for its own type. Sending hands the cart to the store
 * as the load of a trip without troops or heroes. The window closes itself when the trip is
 * accepted and otherwise stays with the cart as it was.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useResearch } from "@/client/live";
import type { WorldObject } from "@/client/records/world";
import {
  distance,
  LOOTABLE_RESOURCES,
  RESOURCE_INFO,
  supplyDurationSec,
  supplyLimit,
  tripSlotsFull,
} from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { formatDuration, formatNumber, unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { Card } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { cartRow, cartTotal, EMPTY_CART, type Cart } from "./cart";
import { Slider } from "./Slider";
import { StepButton } from "./StepButton";

type Props = {
  /** A clan mate's Playhouse. */
  target: WorldObject;
  /** Back to the card that the sheet was opened from; its own ✖ leads there too. */
  onBack: () => void;
  onClose: () => void;
};

/** Fills a cart with treats for a clan mate. */
export function SupplyModal({ target, onBack, onClose }: Props) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  // The research counts for how many trips may be out at once.
  const fx = useResearch();
  // The constant is shared, so a cart must be replaced and not written to. The rows' changes do
  // this by spreading the old cart into a new object.
  const [cart, setCart] = useState(EMPTY_CART);
  const [busy, run] = useBusy();
  const closeOwn = useOwnClose(onClose);
  // Stands after the hooks, because React needs the same hooks in the same order on each render.
  // An earlier return would break that as soon as the data arrives.
  if (!me || !live) return null;

  // Without a keep entry the limit is that of level 1.
  const limit = supplyLimit(me.buildings.keep ?? 1);
  // A total of 0 disables the button. Reaching the limit turns the count red but does not stop the
  // cart from being sent.
  const total = cartTotal(cart);
  // the cart's own trip may be among them before the answer is there
  const full = !busy && tripSlotsFull(me.marches, fx);
  // The way from the player's own castle to the target; with the game's speed it gives the trip
  // time in the footer.
  const way = distance(me.castleX, me.castleY, target.x, target.y);
  const send = () =>
    run(async () => {
      // The const assertion keeps the purpose as the literal supply; without it the type would
      // widen to any string.
      const extra = { purpose: "supply", load: cart } as const;
      // No troops and no heroes go along: the empty object and the empty list fill the places that
      // a march uses for them.
      if (await useGame.getState().sendMarch(target.id, {}, [], extra)) closeOwn();
    });
  // There are two ways out: the card's own close mark leads back, while the window's onClose
  // leaves altogether.
  return (
    <GameWindow onBack={onBack} onClose={onClose}>
      <Card
        title={`Snacks for ${target.ownerName || "a clan mate"}`}
        icon="🎁"
        footer={
          <>
            <T bold center style={full && s.short}>
              {full
                ? "All trip slots are in use"
                : `🚚 Trip time ${formatDuration(supplyDurationSec(way, me.gameSpeed))}`}
            </T>
            <Button
              title="SEND SNACKS"
              icon="🎁"
              disabled={total === 0 || full}
              busy={busy}
              onPress={send}
            />
          </>
        }
        onClose={onBack}
      >
        <T bold center style={total >= limit && s.short}>
          {`🚚 ${formatNumber(total)} / ${formatNumber(limit)} in the cart`}
        </T>
        <T dim center size={13}>
          {`A bigger Playhouse sends bigger carts: ${unbroken("1M at Lv 25.")}`}
        </T>
        {LOOTABLE_RESOURCES.map((type) => (
          <CartRow
            key={type}
            type={type}
            value={cart[type]}
            row={cartRow(cart, type, live.resources, limit)}
            onChange={(amount) => setCart({ ...cart, [type]: amount })}
          />
        ))}
      </Card>
    </GameWindow>
  );
}

type RowProps = {
  type: keyof Cart;
  value: number;
  /**
   * Typed by what cartRow returns, so a change there shows up here at compile time.
   */
  row: ReturnType<typeof cartRow>;
  onChange: (amount: number) => void;
};

/**
 * Holds no amount of its own. The bounds are worked out anew after each change of the cart, so a
 * change in one row can alter what another row allows.
 */
function CartRow({ type, value, row: { stock, cap, max, step }, onChange }: RowProps) {
  const { emoji, name } = RESOURCE_INFO[type];
  // The buttons and the slider all pass through here, so the buttons need no check at the ends.
  // With a step of 100 and a max of 250, More takes 200 to 250 and Fewer takes 50 to 0. Rounding
  // comes before the bounds, so a max with a fraction would come through unrounded.
  const set = (amount: number) => onChange(Math.max(0, Math.min(max, Math.round(amount))));
  return (
    <View style={s.row} testID={`cart:${type}`}>
      <View style={s.line}>
        <T bold>{`${emoji} ${name}`}</T>
        <T display>
          {formatNumber(value)}
          <T display size={13} style={s.stock}>{` / ${formatNumber(stock)}`}</T>
        </T>
      </View>
      <View style={s.controls}>
        <StepButton step="fewer" onPress={() => set(value - step)} />
        <Slider value={value} max={max} cap={cap} onChange={set} />
        <StepButton step="more" onPress={() => set(value + step)} />
      </View>
    </View>
  );
}

/**
 * The controls sit in a row with the buttons at a fixed width, and the slider takes what is left
 * between them.
 */
const s = StyleSheet.create({
  short: { color: colors.redDark },
  row: { gap: space.xs },
  line: { flexDirection: "row", justifyContent: "space-between" },
  stock: { color: colors.slate },
  controls: { flexDirection: "row", alignItems: "center", gap: space.sm },
});
