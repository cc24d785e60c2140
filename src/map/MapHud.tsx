import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { TripsButton } from "@/marches/trips/TripsSheet";
import { SceneHud } from "@/scene/SceneHud";
import { HUD_TILE_WIDTH, HudTile } from "@/ui/hud/HudTile";
import { useScaled } from "@/ui/scale";
import { Icon } from "@/ui/text/Glyph";
import { space } from "@/ui/theme";
import { CenterPill } from "./pills/CenterPill";
import { TeleportPill } from "./pills/TeleportPill";

export type MapWindow = "chart" | "pins" | "goto" | "search";

type Props = { onOpen: (window: MapWindow) => void; onBubbles: (end: number) => void };

/** Everything that stands over the map and does not move with it. What is open there never draws it anew. */
export const MapHud = memo(function MapHud({ onOpen, onBubbles }: Props) {
  const scaled = useScaled();
  const teleport = useGame(({ me }) => me?.teleport);
  const inset = scaled(HUD_TILE_WIDTH) + space.sm + 4;
  return (
    <>
      <SceneHud trips={<TripsButton />} onBubbles={onBubbles} />
      {teleport && <TeleportPill march={teleport} />}
      <View style={[s.middle, { left: inset, right: inset }]}>
        <HudTile
          label="Realm map"
          testID="map:chart"
          width={48}
          height={36}
          onPress={() => onOpen("chart")}
        >
          <Icon name="map" size={scaled(26)} />
        </HudTile>
        <View style={s.row}>
          <HudTile
            label="Your pins"
            testID="map:pins"
            width={38}
            height={40}
            onPress={() => onOpen("pins")}
          >
            <Icon name="pin" size={scaled(26)} />
          </HudTile>
          <CenterPill onPress={() => onOpen("goto")} />
          <HudTile
            label="Search nearby"
            testID="map:search"
            width={38}
            height={40}
            onPress={() => onOpen("search")}
          >
            <Icon name="magnifier" size={scaled(27)} />
          </HudTile>
        </View>
      </View>
    </>
  );
});

const s = StyleSheet.create({
  middle: {
    position: "absolute",
    bottom: space.sm,
    alignItems: "center",
    gap: 5,
    pointerEvents: "box-none",
  },
  row: {
    flexDirection: "row",
    justifyContent: "center",
    alignSelf: "stretch",
    gap: 5,
    pointerEvents: "box-none",
  },
});
