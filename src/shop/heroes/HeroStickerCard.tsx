/*
 * Draws one hero's sticker offer as a shop card, with the price at the next buy of the day in its
 * foot. The offer is worked out from the player's state at each render, and a shortfall of coins
 * turns the card grey, with a lock and a red strip that tells how many are lacking.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { HEROES, RARITY_INFO, type HeroKey } from "@/rules";
import { ItemMedal } from "@/ui/popups/medals";
import { formatCompact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { ShelfCard, type CardPaint } from "../store/ShelfCard";
import { stickerOffer } from "./stickerOffer";

const LOCKED_GREY = "#74767f";
/**
 * Paints both the card and its foot when coins are short; otherwise the card takes the rarity's
 * colour and the foot takes BUY.
 */
const LOCKED: CardPaint = { face: LOCKED_GREY, edge: "#55565f" };
const BUY: CardPaint = { face: colors.green, edge: colors.greenDark };

type Props = { hero: HeroKey; width: number; onPress: () => void };

/**
 * A locked card still passes its press on, so the dialog opens for a hero the player can't afford
 * yet.
 */
export function HeroStickerCard({ hero, width, onPress }: Props) {
  const me = useGame((game) => game.me);
  // Stands after the hook, as React needs the same hooks to run at each render.
  if (!me) return null;
  const { name, rarity, shard } = HEROES[hero];
  const { coin, price, stickers, missing } = stickerOffer(hero, me);
  // Locked is about coins alone: at a price of 100 with 30 coins held, missing is 70 and the strip
  // reads NEED 70 MORE. With 100 or more held, missing is 0.
  const locked = missing > 0;
  const { color } = RARITY_INFO[rarity];
  return (
    <ShelfCard
      width={width}
      paint={locked ? LOCKED : { face: color, edge: "rgba(0,0,0,0.25)" }}
      title={`${stickers} stickers`}
      titleSize={13}
      ground={locked ? "#c9cad1" : undefined}
      footPaint={locked ? LOCKED : BUY}
      testID={`stickers:${hero}`}
      foot={
        <>
          <T display light size={17} style={locked && s.short}>
            {formatCompact(price)}
          </T>
          <ItemMedal item={coin} size={26} label="" />
        </>
      }
      onPress={onPress}
    >
      <View style={locked && s.faded}>
        <ItemMedal item={shard} size={Math.min(72, 0.6 * width)} label="" />
      </View>
      <T bold center size={11} numberOfLines={1} style={locked && s.grey}>
        {name.split(" ")[0]}
      </T>
      {locked && (
        <>
          <View style={s.lock}>
            <Icon name="lock" size={Math.min(40, 0.34 * width)} />
          </View>
          <View style={s.need}>
            <T display light center size={12} numberOfLines={1}>
              {`NEED ${formatCompact(missing)} MORE`}
            </T>
          </View>
        </>
      )}
    </ShelfCard>
  );
}

const s = StyleSheet.create({
  faded: { opacity: 0.35 },
  grey: { color: "#4d5566" },
  short: { color: "#ffb4b4" },
  lock: { position: "absolute", top: 2, right: 2 },
  need: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 1,
    backgroundColor: colors.red,
  },
});
