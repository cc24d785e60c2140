/*
 * Draws one player as a card: picture, name and owner on top, one line per biome with the share
 * they give, and the price beside a button at the bottom. Pressing the top part opens that player
 * through openLord, while the button and what it does come wholly from the caller. The card keeps
 * no state of its own, so the caller also decides through `here` when it counts as gone.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { BuddyCard } from "@/client/records/buddies";
import { BIOME_INFO, BIOMES } from "@/rules";
import { KeptRow } from "@/ui/KeptRow";
import { Pressy } from "@/ui/motion/anim";
import { Paper } from "@/ui/panels";
import { Avatar } from "@/ui/pictures/Avatar";
import { finePercent } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { openLord } from "@/ui/ways/places";
import { Money } from "./Money";

type Props = {
  buddy: BuddyCard;
  /** Off once they have been adopted, or let go. */
  here: boolean;
  /** The button beside the price. */
  action: ReactNode;
};

/** A player as a buddy: who they are, what they give, and what they cost. */
export function BuddyRow({ buddy, here, action }: Props) {
  // `ownerName` is turned into a real boolean below, because React Native refuses a bare empty
  // string outside a Text. A biome missing from `gifts` still gets its line, counted as 0.
  const { id, name, avatar, clanTag, ownerName, gifts, price } = buddy;
  return (
    <KeptRow here={here}>
      <Paper>
        <Pressy
          accessibilityRole="button"
          accessibilityLabel={name}
          squish={0.97}
          style={s.row}
          onPress={() => openLord(id)}
        >
          <Avatar avatar={avatar} size={48} />
          <View style={s.fill}>
            <T display size={16} numberOfLines={1} style={s.name}>
              {clanTag ? `[${clanTag}] ${name}` : name}
            </T>
            {!!ownerName && (
              <T size={12} numberOfLines={1} style={s.owner}>
                {`Buddy of ${ownerName}`}
              </T>
            )}
          </View>
        </Pressy>
        <View>
          {BIOMES.map((biome) => (
            <View key={biome} style={s.row}>
              <T bold size={14} style={s.fill}>
                {`${BIOME_INFO[biome].emoji} ${BIOME_INFO[biome].name}`}
              </T>
              <T bold size={14} style={s.gift}>
                {finePercent(gifts[biome] ?? 0, 2)}
              </T>
            </View>
          ))}
        </View>
        <View style={s.row}>
          <Money label="PRICE" value={price} />
          {action}
        </View>
      </Paper>
    </KeptRow>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  fill: { flex: 1 },
  name: { color: colors.heading },
  owner: { color: colors.slate },
  gift: { color: colors.greenDark },
});
