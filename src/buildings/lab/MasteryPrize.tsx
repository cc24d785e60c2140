/*
 * Shows the portrait won by mastering a biome, with its name and a line of praise, and renders
 * nothing when the lesson is not a biome's mastery.
 */
import { StyleSheet, View } from "react-native";
import { AVATARS, BIOME_MASTERY_AVATARS, BIOMES, masteryKey } from "@/rules";
import { Avatar } from "@/ui/pictures/Avatar";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";

/** The portrait that comes with mastering a biome; nothing for any other lesson. */
export function MasteryPrize({ skill }: { skill: string }) {
  // Runs `masteryKey` over the biomes until one gives this lesson's key, so the key's format stays
  // in the rules and is not taken apart here.
  const biome = BIOMES.find((key) => masteryKey(key) === skill);
  if (!biome) return null;
  // One id serves twice: it picks the picture and looks up the name in `AVATARS`.
  const avatar = BIOME_MASTERY_AVATARS[biome];
  return (
    <View style={s.box}>
      <Avatar avatar={avatar} size={88} />
      <View style={s.text}>
        <T display size={17} style={s.name}>
          {AVATARS[avatar].name.toUpperCase()}
        </T>
        <T size={13} style={s.ink}>
          A legendary portrait only masters get. Everyone who sees you will know you mastered this
          land!
        </T>
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    padding: 10,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: "#e5b94e",
    backgroundColor: "#fff1c2",
  },
  text: { flex: 1, gap: 2 },
  name: { color: "#7a5200" },
  ink: { color: colors.heading },
});
