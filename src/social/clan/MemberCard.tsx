/*
 * Draws one member as a row that can be pressed: avatar, rank emoji with name, power, castle level
 * and, where known, a link to the castle's tile. It keeps no state; whether the member is the
 * player and whether they are online come from the caller.
 */
import { StyleSheet, View } from "react-native";
import type { ClanMember } from "@/client/records/clans";
import { CLAN_RANK_INFO } from "@/rules";
import { Avatar } from "@/ui/pictures/Avatar";
import { RowCard } from "@/ui/RowCard";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { TileLink } from "../TileLink";

type Props = {
  member: ClanMember;
  self: boolean;
  /** Only clan mates know. */
  online?: boolean;
  onPress: () => void;
};

export function MemberCard({ member, self, online, onPress }: Props) {
  // The rank has to be a key of CLAN_RANK_INFO, or reading its emoji throws.
  const { username, avatar, rank, power, x, y, keepLevel } = member;
  // An undefined online draws no dot, while false draws a grey one labelled "Offline". The link
  // needs both coordinates, and 0 counts as one: x 0 with y null gives no link.
  return (
    <RowCard
      style={s.card}
      label={username}
      picture={
        <View>
          <Avatar avatar={avatar} size={52} />
          {online !== undefined && (
            <View
              role="img"
              aria-label={online ? "Online" : "Offline"}
              style={[s.dot, online && s.online]}
            />
          )}
        </View>
      }
      title={
        <T display size={16} numberOfLines={1} style={self ? s.self : s.white}>
          {`${CLAN_RANK_INFO[rank].emoji} ${username}`}
        </T>
      }
      note={
        <>
          <T bold size={13} style={s.pale}>{`👑 Power: ${formatCompact(power)}`}</T>
          <T bold size={13} style={s.pale}>{`🏰 Playhouse: Level ${keepLevel}`}</T>
          {/* at the lower edge: players press a card in its middle */}
          {x != null && y != null && <TileLink x={x} y={y} />}
        </>
      }
      right={
        <T display size={24} style={s.pale}>
          ›
        </T>
      }
      onPress={onPress}
    />
  );
}

/**
 * The online style changes just the dot's colour, so it has to follow dot in the style list to
 * win. The dot is placed absolutely, at the lower right corner of the box around the avatar.
 */
const s = StyleSheet.create({
  card: { backgroundColor: colors.woodLight },
  white: { color: colors.white },
  self: { color: colors.grassLight },
  pale: { color: colors.pale },
  dot: {
    position: "absolute",
    right: -1,
    bottom: -1,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#8b95a8",
  },
  online: { backgroundColor: colors.green },
});
