/*
 * Lays out three tiles for a hero's rank, rattles and feeding, each of which opens its own
 * section. The track functions turn hero, player and settings into what a tile shows, and `Stat`
 * draws it. Nothing is changed from here; a tap only passes the section's name to the parent.
 */
import { StyleSheet, View } from "react-native";
import { useSettings } from "@/client/phone/deviceSettings";
import type { Hero, PlayerState } from "@/client/records/player";
import { useShort } from "@/ui/scale";
import { space } from "@/ui/theme";
import { useCakeBonus } from "../feeding/cakes";
import { Bar } from "../parts/Bar";
import { HeroSticker } from "../parts/HeroSticker";
import { accents } from "../parts/look";
import { feedTrack, rankTrack, rattleTrack } from "./overviewTiles";
import { RelicDots } from "./RelicDots";
import { Stat } from "./Stat";

/** What can stand below the stage in place of the overview. */
export type Section = "feed" | "rank" | "relics";

type Props = { hero: Hero; me: PlayerState; onOpen: (section: Section) => void };

/** The three ways in which a hero grows, side by side. */
export function Overview({ hero, me, onOpen }: Props) {
  const badges = useSettings();
  // Read here because `feedTrack` is a plain function that can't call hooks itself; it takes the
  // bonus as its last argument.
  const cakeBonus = useCakeBonus();
  const short = useShort();
  // What the bar or the dots need is split off from each track, and the rest is spread into `Stat`
  // as props. A field added to a track therefore reaches the tile too, unless it is taken out
  // here.
  const { progress: rankProgress, ...rank } = rankTrack(hero, me, badges);
  const { filled, canClip, ...rattles } = rattleTrack(hero, me, badges);
  const { progress: xpProgress, ...feed } = feedTrack(hero, me, badges, cakeBonus);
  return (
    <View style={s.tiles}>
      <Stat
        {...rank}
        title="Rank"
        icon={<HeroSticker template={hero.template} size={short ? 30 : 44} />}
        color={accents.rank}
        onPress={() => onOpen("rank")}
      >
        <Bar striped progress={rankProgress} color={accents.rank} />
      </Stat>
      <Stat
        {...rattles}
        title="Rattles"
        icon="🪇"
        color={accents.rattles}
        onPress={() => onOpen("relics")}
      >
        <RelicDots filled={filled} canAdd={canClip} />
      </Stat>
      <Stat {...feed} title="Feed" icon="🎂" color={accents.xp} onPress={() => onOpen("feed")}>
        <Bar progress={xpProgress} color={accents.xp} />
      </Stat>
    </View>
  );
}

const s = StyleSheet.create({
  tiles: { flexDirection: "row", gap: space.sm, paddingHorizontal: space.sm },
});
