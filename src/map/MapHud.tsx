/*
 * Lays the map's fixed controls over the moving world: news, corner tiles, a teleport pill and the
 * bottom buttons. A button only names a window through onOpen; the caller keeps which one is open.
 * The blocks pass their layouts to take, while the HUD and MapNews read the taken store to learn
 * what still has room.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "zustand";
import { useGame } from "@/client/game";
import { TripsButton } from "@/marches/trips/TripsSheet";
import { SceneTiles } from "@/scene/SceneTiles";
import { HUD_TILE_HEIGHT, HUD_TILE_WIDTH, HudTile } from "@/ui/hud/HudTile";
import { useLow, useScaled } from "@/ui/scale";
import { Icon } from "@/ui/text/Glyph";
import { space } from "@/ui/theme";
import { MapNews } from "./MapNews";
import { CenterPill } from "./pills/CenterPill";
import { TeleportPill } from "./pills/TeleportPill";
import { isFollowing, take, taken } from "./world/taken";

export type MapWindow = "chart" | "pins" | "goto" | "search";

/**
 * Compared by identity in memo: MapScreen passes its state setter, which React keeps the same,
 * while an inline function would draw the HUD anew with every render of the screen.
 */
type Props = { onOpen: (window: MapWindow) => void };

/** Everything that stands over the map and does not move with it. What is open there never draws it anew. */
export const MapHud = memo(function MapHud({ onOpen }: Props) {
  const scaled = useScaled();
  const low = useLow();
  // Must be read before the early return below, like the other hooks, because the HUD stays
  // mounted while it shows nothing.
  const following = useStore(taken, isFollowing);
  const teleport = useGame(({ me }) => me?.teleport);
  // Keeps the middle buttons clear of the corner tiles on both sides: a scaled tile width of 60
  // and a gap of 8 would give 60 + 8 + 4 = 72.
  const inset = scaled(HUD_TILE_WIDTH) + space.sm + 4;
  // above the tiles of both corners: between them the text would break
  const overTiles = 2 * scaled(HUD_TILE_HEIGHT) + 3 * space.sm;
  // the trip's card needs all the room
  if (low && following) return null;
  return (
    <>
      <MapNews />
      <SceneTiles trips={<TripsButton />} onLayout={take} />
      <View style={[s.floating, { bottom: overTiles }]} onLayout={take("floating")}>
        {teleport && <TeleportPill march={teleport} />}
      </View>
      <View style={[s.middle, { left: inset, right: inset }]} onLayout={take("buttons")}>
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

/**
 * The wrappers stretch far beyond their buttons; box-none lets touches between the buttons through
 * to what lies below.
 */
const s = StyleSheet.create({
  floating: {
    position: "absolute",
    left: space.sm,
    right: space.sm,
    pointerEvents: "box-none",
  },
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
