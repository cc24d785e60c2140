/*
 * Lays out the top of a profile: the portrait between two side slots, then the clan line, the
 * name, and the power with a link to the castle's tile. It holds no state; the caller decides
 * through optional props what can be pressed. Without onAvatar or onName the same elements are
 * drawn, but disabled and without a button role, so one layout serves the player's own card and
 * those of others.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Tile } from "@/client/records/world";
import { CoachSpot } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { formatExact } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { TileLink } from "../TileLink";

type Props = {
  avatar: string;
  /** Makes the portrait a button. */
  onAvatar?: () => void;
  /** Beside the portrait. */
  left?: ReactNode;
  /**
   * The slots on both sides are drawn even when empty, with the same width, so the portrait stays
   * in the middle when only one of them is filled.
   */
  right?: ReactNode;
  /**
   * Null and a missing value both read "No clan".
   */
  clan?: { tag: string; name: string } | null;
  /** It is the player's own clan. */
  sameClan: boolean;
  /**
   * Kept to one line, and shrinks before the pencil does, so a long name is cut instead of pushing
   * the pencil out.
   */
  name: string;
  /** Makes the name a button, with a pencil. */
  onName?: () => void;
  power: number;
  /** The Playhouse's tile. */
  castle?: Tile | null;
  /** The guide may point at portrait and name. */
  coach?: boolean;
};

/** The head of a player's card. */
export function ProfileHeader({
  avatar,
  onAvatar,
  left,
  right,
  clan,
  sameClan,
  name,
  onName,
  power,
  castle,
  coach = false,
}: Props) {
  // sameClan counts only where there is a clan, so a caller may pass it for a player without one
  // and still get the pale colour. A clan is blue when it is the reader's own and reddish
  // otherwise.
  const clanColor = clan ? (sameClan ? colors.skyLight : "#ffb3a1") : colors.pale;
  return (
    <View style={s.header}>
      <View style={s.top}>
        <View style={s.side}>{left}</View>
        <CoachSpot id="profile:avatar" when={coach} style={s.portrait}>
          <Pressy
            accessibilityRole={onAvatar && "button"}
            accessibilityLabel={onAvatar && "Change your picture"}
            disabled={!onAvatar}
            onPress={onAvatar}
          >
            <Avatar avatar={avatar} size={112} />
          </Pressy>
        </CoachSpot>
        <View style={s.side}>{right}</View>
      </View>
      <T bold center numberOfLines={1} style={{ color: clanColor }}>
        {clan ? `[${clan.tag}] ${clan.name}` : "No clan"}
      </T>
      <CoachSpot id="profile:name" when={coach} style={s.fit}>
        <Pressy
          accessibilityRole={onName && "button"}
          accessibilityLabel={onName && "Change your name"}
          disabled={!onName}
          style={s.name}
          onPress={onName}
        >
          <T display light size={26} numberOfLines={1} style={s.shrink}>
            {name}
          </T>
          {onName && <Glyph icon="✏️" size={18} />}
        </Pressy>
      </CoachSpot>
      <View style={s.facts}>
        <T display style={s.gold}>{`👑 ${formatExact(power)}`}</T>
        {castle && <TileLink arrow x={castle.x} y={castle.y} size={15} hitSlop={8} />}
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  header: { alignItems: "center", gap: 2, paddingTop: space.sm },
  top: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.md,
  },
  side: { width: 76, flexShrink: 1, alignItems: "center", gap: space.sm },
  // rare frames reach beyond their circle, with a crown above it
  portrait: { marginVertical: 8 },
  fit: { maxWidth: "100%" },
  name: { flexDirection: "row", alignItems: "center", gap: 6 },
  shrink: { flexShrink: 1 },
  facts: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    columnGap: space.lg,
  },
  gold: { color: colors.gold },
});
