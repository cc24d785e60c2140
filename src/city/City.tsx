/*
 * Shows the island with its HUD and keeps the one window that is open over it. Three ways lead to
 * that window: a tap on a building, a tap on a plot, and a building request left in the game
 * store. A building tap is measured on screen first, because the bubble has to know where to
 * stand, while the other ways open their window at once.
 */
import { useFocusEffect } from "expo-router";
import { useCallback, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { buildingAction } from "@/buildings/buildingAction";
import { BuildingsButton } from "@/buildings/BuildingsButton";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import type { BuildingType } from "@/rules";
import { SceneHud } from "@/scene/SceneHud";
import { measureInWindow } from "@/ui/measure";
import { CityScene } from "./CityScene";
import { CityWindows, type CityWindow } from "./CityWindows";

/** The City tab: the island, its HUD, and the window that was opened from it. */
export function City() {
  const me = useGame((game) => game.me);
  const request = useGame((game) => game.buildingRequest);
  const [open, setOpen] = useState<CityWindow | null>(null);
  // The last request that was dealt with. Without it, a sheet that the player closes would open
  // again on the next render.
  const [answered, setAnswered] = useState<typeof request>(null);
  const city = useRef<View>(null);
  // Setting state during render makes React start this render over before it draws the children.
  // Requests are compared by identity, so a new object opens the sheet again even for the same
  // building, and a request that becomes null leaves the open window alone.
  if (request !== answered) {
    setAnswered(request);
    if (request) setOpen({ kind: "building", type: request.type });
  }
  useFocusEffect(
    useCallback(() => {
      // Runs when the tab loses focus. A bubble is tied to a measured place and goes; other
      // windows are still there when the player returns.
      const leave = () => setOpen((window) => (window?.kind === "bubble" ? null : window));
      return leave;
    }, []),
  );
  if (!me) return null;

  const openBuilding = async (type: BuildingType, view: View | null) => {
    // the guide leads through the sheets
    const choices = !me.tutorial && buildingAction(type, me);
    // Both are measured in window coordinates, and the difference gives a height within this
    // screen: a building at 300 in a screen that starts at 50 is at 250. If either measure yields
    // nothing, the full sheet opens, as it needs no place.
    const [spot, screen] = await Promise.all([view, city.current].map(measureInWindow));
    if (choices && spot && screen) {
      setOpen({ kind: "bubble", type, place: { ...spot, y: spot.y - screen.y } });
    } else {
      setOpen({ kind: "building", type });
    }
  };

  const openPlot = (spot: number) => {
    // Spot 0 is a real plot, so entries are matched by number and never tested for truth.
    const built = me.little?.some((little) => little.spot === spot);
    setOpen({ kind: built ? "little" : "plot", spot });
  };

  return (
    <View ref={city} style={s.screen}>
      <CityScene onBuilding={openBuilding} onPlot={openPlot} />
      <SceneHud>
        <Buildings onPick={(type) => setOpen({ kind: "building", type })} />
      </SceneHud>
      {open && <CityWindows me={me} open={open} onOpen={setOpen} />}
    </View>
  );
}

/** Stands apart, since the live resources draw it anew each second. */
function Buildings({ onPick }: { onPick: (type: BuildingType) => void }) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  return me && live && <BuildingsButton me={me} have={live.resources} onPick={onPick} />;
}

const s = StyleSheet.create({ screen: { flex: 1 } });
