/*
 * Draws one chest as a card on the shop shelf. The offer from useChestOffer decides the price, the
 * tag and whether the card is dimmed, and what the chest takes today also picks its colours and
 * icon. Pressing is left to the parent.
 */
import { StyleSheet } from "react-native";
import type { ChestKey } from "@/rules";
import { CountBadge } from "@/ui/CountBadge";
import { formatCompact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { artSize, isSmall, ShelfCard } from "../store/ShelfCard";
import { ChestArt } from "./ChestArt";
import { chestLook } from "./chestLooks";
import { leftTag } from "./chestOffer";
import { useChestOffer } from "./useChestOffer";

type Props = { chest: ChestKey; width: number; onPress: () => void };

export function ChestCard({ chest, width, onPress }: Props) {
  const offer = useChestOffer(chest);
  const { name, amount, pays, left } = offer;
  // `paint` keeps what is left of the look, the card's colours, while the icon and badge go to the
  // art.
  const { icon, badge, ...paint } = chestLook(chest, pays);
  const small = isSmall(width);
  // A chest with nothing left is only dimmed: it still gets `onPress`, so its contents and odds
  // can be read. The badge is for the Toy Box alone, whose `left` is 1 when it is ready and 0
  // while it waits.
  return (
    <ShelfCard
      width={width}
      paint={paint}
      title={name}
      tag={leftTag(chest, offer)}
      mark={chest === "toyBox" && left > 0 && <CountBadge inline count={1} style={s.ready} />}
      opacity={left > 0 ? 1 : 0.55}
      testID={`chest:${chest}`}
      foot={
        <>
          <T display light size={small ? 15 : 18}>
            {amount === 0 ? "FREE" : formatCompact(amount)}
          </T>
          {amount > 0 && <Icon name={pays ?? "gems"} size={small ? 18 : 22} />}
        </>
      }
      onPress={onPress}
    >
      <ChestArt icon={icon} badge={badge} size={artSize(width)} />
    </ShelfCard>
  );
}

const s = StyleSheet.create({ ready: { borderColor: colors.white } });
