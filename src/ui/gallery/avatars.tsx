/*
 * Lays out the avatar pieces to be looked at together: a few faces in four sizes, the ruler's
 * shine, the rarity tags, and every avatar of the rules with its own tag. The tags and the last
 * shelf are read from the `RARITY` and `AVATARS` tables, so a new entry there turns up here by
 * itself.
 */
import { View } from "react-native";
import { AVATARS } from "@/rules";
import { Avatar, RarityTag, RoyalHalo } from "../pictures/Avatar";
import { avatarRarity, RARITY, type AvatarRarity } from "../pictures/avatarFrame";
import { Shelf } from "./parts/Shelf";

/**
 * `Object.keys` is typed as plain strings, hence the cast.
 */
const RARITIES = Object.keys(RARITY) as AvatarRarity[];
const FACES = ["king", "pumpkinKing", "jester", "ranger", "wayfarer"];

export default function Avatars() {
  // The top margin grows with the face: 20 at 100 points, 5.2 at 26.
  return (
    <>
      {[100, 52, 46, 26].map((size) => (
        <Shelf key={size} title={`${size} points`}>
          {FACES.map((avatar) => (
            <Avatar key={avatar} avatar={avatar} size={size} style={{ marginTop: 0.2 * size }} />
          ))}
        </Shelf>
      ))}
      <Shelf title="The ruler's shine">
        <View style={{ margin: 20 }}>
          <RoyalHalo size={80} />
          <Avatar avatar="babyKing" size={80} />
        </View>
      </Shelf>
      <Shelf title="Rarities">
        {RARITIES.map((rarity) => (
          <RarityTag key={rarity} rarity={rarity} />
        ))}
      </Shelf>
      <Shelf title="Everybody">
        {Object.keys(AVATARS).map((avatar) => (
          <View key={avatar} style={{ gap: 6 }}>
            <Avatar avatar={avatar} size={60} />
            <RarityTag rarity={avatarRarity(avatar)} size={8} />
          </View>
        ))}
      </Shelf>
    </>
  );
}
