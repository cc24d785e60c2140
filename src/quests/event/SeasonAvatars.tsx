/*
 * Shows off the avatars of a season, the best ones large with their rarity and the others in a
 * wrapping grid. `seasonFaces` splits them into these two groups and labels each with what wins
 * it; names come from the avatar table and colours from the season's theme.
 */
import { StyleSheet, View } from "react-native";
import { AVATARS, ownRow, type SeasonDef } from "@/rules";
import { Avatar, RarityTag } from "@/ui/pictures/Avatar";
import { avatarRarity } from "@/ui/pictures/avatarFrame";
import { textEmoji } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { seasonFaces } from "./seasonFaces";

/** The faces that a season's places and stars win. */
export function SeasonAvatars({ season }: { season: SeasonDef }) {
  // The best faces are keyed by avatar alone, so none may appear twice there. The others are keyed
  // by avatar and label, so one face may stand under two labels.
  const faces = seasonFaces(season);
  // A season without faces gets no card at all.
  if (!faces) return null;
  const { theme } = season;
  // It stands on both sides of the heading; should it be empty, the trim there removes the spaces
  // left over.
  const emoji = textEmoji(theme.emoji);
  return (
    <View style={[s.card, { borderColor: theme.banner, backgroundColor: theme.card }]}>
      <T display center size={18} style={{ color: theme.accent }}>
        {`${emoji} SEASON AVATARS ${emoji}`.trim()}
      </T>
      {faces.best.map(({ avatar, label }) => (
        <View key={avatar} style={s.best}>
          <Avatar avatar={avatar} size={120} />
          <T display size={18} style={s.ink}>
            {ownRow(AVATARS, avatar)?.name}
          </T>
          <RarityTag rarity={avatarRarity(avatar)} size={12} />
          <T bold center size={13} style={s.ink}>
            {`🥇 ${label} only, and it comes with every avatar below`}
          </T>
        </View>
      ))}
      <View style={s.others}>
        {faces.others.map(({ avatar, label }) => (
          <View key={`${avatar} ${label}`} style={s.other}>
            <Avatar avatar={avatar} size={64} />
            <T bold size={12} numberOfLines={1} style={s.ink}>
              {ownRow(AVATARS, avatar)?.name}
            </T>
            <T bold size={12} style={s.muted}>
              {label}
            </T>
          </View>
        ))}
      </View>
      <T bold center size={13} style={s.muted}>
        Every place also wins all the avatars of the places below it.
      </T>
    </View>
  );
}

/**
 * Each small face gets a column of 88 around its 64 picture, and a longer name is cut to one line.
 */
const s = StyleSheet.create({
  card: { alignItems: "center", gap: 10, padding: 14, borderRadius: 18, borderWidth: 4 },
  // the rarer faces wear crowns above their frames, and gems below
  best: { alignItems: "center", gap: 10, paddingTop: 20 },
  others: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 10 },
  other: { width: 88, alignItems: "center", gap: 4, paddingTop: 10 },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
});
