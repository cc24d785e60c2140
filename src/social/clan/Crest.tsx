/*
 * Draws the head of a clan's page and its text about itself. Crest takes whatever its caller puts
 * to the left and right of the badge, while Statement is a separate panel that leaves no trace
 * when there is no text.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { ClanView } from "@/client/records/clans";
import { Panel } from "@/ui/panels";
import { ClanBadge } from "@/ui/pictures/ClanBadge";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { DarkBox } from "../Facts";

type Props = { clan: ClanView; left?: ReactNode; right?: ReactNode };

/** A clan's badge and full name, between what its leaders can do. */
export function Crest({ clan, left, right }: Props) {
  // Both side boxes are rendered even when left or right is missing or false, and their equal
  // fixed width keeps the badge in the middle.
  const { tag, name } = clan;
  return (
    <DarkBox style={s.crest}>
      <View style={s.top}>
        <View style={s.side}>{left}</View>
        <ClanBadge tag={tag} size={120} />
        <View style={s.side}>{right}</View>
      </View>
      <T bold size={13} style={clan.public ? s.open : s.closed}>
        {clan.public ? "Clan is public" : "🔒 Clan is private"}
      </T>
      <T display center size={20} numberOfLines={2} style={s.name}>
        <T display size={20} style={s.tag}>{`[${tag}] `}</T>
        {name}
      </T>
    </DarkBox>
  );
}

/** What a clan says about itself, if anything. */
export function Statement({ text }: { text?: string | null }) {
  // Null, undefined and an empty string all end here, so no heading stands over an empty panel.
  if (!text) return null;
  return (
    <Panel>
      <T display center size={16}>
        ABOUT US
      </T>
      <T center size={14}>
        {text}
      </T>
    </Panel>
  );
}

const s = StyleSheet.create({
  crest: { alignItems: "center", gap: 2 },
  top: { flexDirection: "row", alignItems: "center" },
  side: { width: 72, alignItems: "center" },
  open: { color: colors.grassLight },
  closed: { color: colors.pale },
  name: { color: colors.white },
  tag: { color: colors.skyLight },
});
