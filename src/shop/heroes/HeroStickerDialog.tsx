/*
 * Sells one hero's stickers in a sheet: it shows the coins held, the day's ladder of prices and a
 * button for the next step. A buy goes to the game store, and when it succeeds the sheet plays a
 * reveal of the stickers won over itself. The sheet stays open afterwards, so the player can go on
 * with the next step.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { balance, HEROES, ITEMS, RARITY_INFO, type HeroKey } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { ItemMedal, lootLines } from "@/ui/popups/medals";
import { LootReveal } from "@/ui/rewards/LootReveal";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { useGameDay } from "../useGameDay";
import { coinNote, stickerNote, stickerOffer } from "./stickerOffer";

type Props = { hero: HeroKey; onClose: () => void };

/** Stickers of one hero: each buy of the day costs more and gives far more. */
export function HeroStickerDialog({ hero, onClose }: Props) {
  const me = useGame((game) => game.me);
  // While this is set the buy button is disabled, even with enough coins.
  const { stale } = useGameDay();
  const [busy, run] = useBusy();
  // Stickers to show in the reveal; 0 means there is none, and the reveal sets it back to 0 when
  // it is done.
  const [won, setWon] = useState(0);
  // Has to come after the hooks above, whose number and order must not change between renders.
  if (!me) return null;

  const { name, rarity, shard } = HEROES[hero];
  const { coin, coins, bought, price, stickers, missing } = stickerOffer(hero, me);
  // The count comes from the render in which the button was pressed. If that step gave 20
  // stickers, the reveal shows 20, although the offer may have moved on to the next step by the
  // time the buy returns. A buy that doesn't succeed leaves won as it was.
  const buy = async () => {
    if (await run(() => useGame.getState().buyHeroStickers(hero))) setWon(stickers);
  };
  return (
    <Sheet
      visible
      title={name}
      icon={<ItemMedal item={shard} size={56} label="" />}
      footer={
        <Button
          variant="go"
          title={
            missing > 0
              ? `Need ${formatNumber(missing)} more coins`
              : `Buy ${stickers} stickers · ${formatNumber(price)}`
          }
          testID="buy"
          disabled={missing > 0 || stale}
          busy={busy}
          onPress={buy}
        />
      }
      onClose={onClose}
    >
      <View style={s.purse}>
        <ItemMedal item={coin} size={46} label="" />
        <T bold size={15} style={s.held}>
          {`You have ${formatNumber(coins)} ${ITEMS[coin].name}s.`}
        </T>
      </View>
      <View>
        <Ladder bought={bought} />
      </View>
      <T dim size={13}>
        {coinNote(rarity)}
      </T>
      {won > 0 && (
        <LootReveal
          title="STICKERS!"
          note={stickerNote(hero, me)}
          loot={lootLines({ [shard]: won })}
          source={<ItemMedal item={coin} size={130} label="" />}
          color={RARITY_INFO[rarity].color}
          onDone={() => setWon(0)}
        />
      )}
    </Sheet>
  );
}

/** What each buy of the day costs and gives. */
function Ladder({ bought }: { bought: number }) {
  const steps = balance().heroes.shopLadder;
  // The last step repeats without end, so the marked line is held at it. With five steps and 7
  // buys, min(7, 4) marks index 4 in bold and fades 0 to 3; the last step itself is never faded.
  const last = steps.length - 1;
  return steps.map(({ price, stickers }, i) => {
    const line = `${formatNumber(price)} coins: ${stickers} stickers`;
    return (
      <T
        key={i}
        bold={i === Math.min(bought, last)}
        size={14}
        style={i < bought && i < last && s.past}
      >
        {i === last ? `${line}, as often as you like` : line}
      </T>
    );
  });
}

const s = StyleSheet.create({
  purse: { flexDirection: "row", alignItems: "center", gap: 10 },
  held: { flex: 1 },
  past: { color: colors.inkSoft, opacity: 0.6 },
});
