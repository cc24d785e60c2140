/*
 * Draws the castle on a ground in the colours of its biome, with a name plate above, a shield
 * ribbon below and a star with the level. For the player's own castle the keep and the shield time
 * come from me, for others from the map object. The time left on the shield then decides three
 * things together: dome or plain sprite, the text of the ribbon and its colour.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import type { WorldObject } from "@/client/records/world";
import { CastleInShield } from "@/marches/shield/ShieldDome";
import type { TileBiome } from "@/rules";
import { Picture } from "@/ui/pictures/Picture";
import { castleSprite } from "@/ui/pictures/sprites";
import { useShort } from "@/ui/scale";
import { formatDuration } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";

/**
 * The upper and lower colour of the ground. The Record type makes the compiler ask for a pair when
 * a biome is added.
 */
const LANDS: Record<TileBiome, [top: string, bottom: string]> = {
  grass: ["#8fd45a", "#5fa83a"],
  mud: ["#c9a06a", "#9a7444"],
  swamp: ["#4f8f7a", "#2f5f55"],
  lava: ["#e0622a", "#8a2a14"],
};

type Props = { castle: WorldObject; me: PlayerState; biome: TileBiome; now: number };

/** The Playhouse on its land, with its level and its shield. */
export function CastlePicture({ castle, me, biome, now }: Props) {
  const own = castle.ownerId === me.id;
  // The keep level picks the sprite and the size of the dome's castle. If the player's buildings
  // hold no keep it counts as 1.
  const keep = own ? (me.buildings.keep ?? 1) : castle.level;
  // A missing end counts as 0, which lies far in the past and makes the rest negative. Above zero
  // the shield is up: an end 90000 ms ahead shows as 90 seconds.
  const shieldMs = ((own ? me.shieldUntil : castle.shieldUntil) ?? 0) - now;
  // One factor shrinks ground, castle and dome alike on short screens: the ground goes from 180 to
  // 99 and the castle from 150 to 82.5, so the castle still fits.
  const size = useShort() ? 0.55 : 1;
  const { source, aspect } = castleSprite(keep);
  const height = 150 * size;
  // Shown only when no shield time is left.
  const shield = own ? "No shield up" : "No bubble shield";
  return (
    <View style={s.frame}>
      <View style={s.plate}>
        <T display light size={14} numberOfLines={1}>
          {own ? "Your Playhouse" : `${castle.ownerName ?? "Unknown"}'s Playhouse`}
        </T>
      </View>
      <LinearGradient colors={LANDS[biome]} style={[s.land, { height: 180 * size }]}>
        {shieldMs > 0 ? (
          <CastleInShield keepLevel={keep} height={176 * size} />
        ) : (
          <Picture source={source} style={{ width: height * aspect, height }} />
        )}
      </LinearGradient>
      <View style={[s.ribbon, shieldMs > 0 && s.shielded]}>
        <T display light center size={14}>
          {shieldMs > 0 ? `🛡️ Shielded for ${formatDuration(shieldMs / 1000)}` : shield}
        </T>
      </View>
      <View style={s.star}>
        <Icon name="quest" size={44} />
        <T display light size={14} style={s.level}>
          {castle.level}
        </T>
      </View>
    </View>
  );
}

/**
 * The frame cuts off what reaches past its round corners. The star is taken out of the flow, so it
 * lies over ground and ribbon without adding height.
 */
const s = StyleSheet.create({
  frame: { borderRadius: 12, borderWidth: 3, borderColor: "#d9c58f", overflow: "hidden" },
  plate: { alignItems: "center", paddingVertical: 4, backgroundColor: colors.wood },
  land: { alignItems: "center", justifyContent: "center" },
  star: {
    position: "absolute",
    bottom: 22,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  level: { position: "absolute" },
  ribbon: { paddingTop: space.sm, paddingBottom: 4, backgroundColor: colors.woodLight },
  shielded: { backgroundColor: colors.blueDark },
});
