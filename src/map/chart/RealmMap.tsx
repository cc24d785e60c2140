/*
 * Opens a window with a title, a close button and the chart of the world. It gathers what the
 * chart needs from the game store and the map's centre, and asks for the clan's data when the
 * player has a clan. The chart is left out until the biomes are there. Travelling and closing are
 * left to the caller.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import type { Tile } from "@/client/records/world";
import { areaLevel } from "@/rules";
import { RoundButton } from "@/ui/controls/buttons";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { useMapCenter } from "../pills/mapCenter";
import { Chart } from "./Chart";
import { NUMERALS } from "./numerals";

type Props = {
  home: Tile;
  onTravel: (x: number, y: number) => void;
  onClose: () => void;
};

/** The chart of the whole realm. A tap leads to a tile. */
export function RealmMap({ home, onTravel, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const biomes = useGame((game) => game.biomes);
  // 0 stands in while there is no player yet.
  const meId = useGame(({ me }) => me?.id ?? 0);
  const clanId = useGame(({ me }) => me?.clan?.id);
  // Passed on only while the player has a clan id, so data left in the store after leaving a clan
  // isn't drawn.
  const clan = useGame((game) => game.clan);
  const viewing = useMapCenter(({ tile }) => tile);
  useEffect(() => {
    // Runs on opening and again when the clan id changes; the markers follow once the store has
    // the result.
    if (clanId != null) useGame.getState().loadClan();
  }, [clanId]);
  // Levels count from 1 and the array from 0, so level 4 reads index 3.
  const numeral = NUMERALS[areaLevel(home.x, home.y) - 1];
  return (
    <GameWindow onClose={onClose}>
      <View style={[s.window, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={s.head}>
          <View style={s.corner} />
          <View style={s.title}>
            <T display light center size={28}>
              RIZIDEVIZUR
            </T>
            <T light center size={13}>
              {`Your Playhouse is in level ${numeral} · tap to travel`}
            </T>
          </View>
          <RoundButton icon="✖️" variant="danger" size={44} label="Close" onPress={onClose} />
        </View>
        {biomes && (
          <Chart
            biomes={biomes}
            home={home}
            viewing={viewing}
            clan={clanId != null ? (clan ?? null) : null}
            meId={meId}
            onTravel={onTravel}
          />
        )}
      </View>
    </GameWindow>
  );
}

/**
 * The empty corner is as wide as the close button, 44, which keeps the title in the middle.
 */
const s = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.woodDark },
  head: { flexDirection: "row", alignItems: "center", padding: space.sm },
  corner: { width: 44 },
  title: { flex: 1 },
});
