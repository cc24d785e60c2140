/*
 * Ties the world chart to its legend and owns what both share: the hidden layers, the plan
 * measured from the layout, and the position and zoom of the view. The sheet appears only after
 * the first layout has produced a plan. From then on gestures move the view inside the sheet,
 * while the legend's buttons set it from here or ask the caller to travel.
 */
import { useMemo, useState } from "react";
import { StyleSheet, View, type LayoutChangeEvent } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import type { Pin } from "@/client/records/player";
import type { Tile } from "@/client/records/world";
import type { BiomeGrid } from "@/client/world/biomeGrid";
import { CRIB_X, CRIB_Y } from "@/rules";
import { ChartSheet } from "./ChartSheet";
import { Legend } from "./Legend";
import { markersOf, type Layer } from "./markers";
import { centredOn, planFor, type ChartView, type Plan } from "./plan";

type Props = {
  biomes: BiomeGrid;
  home: Tile;
  /** The tile in the middle of the map's view. */
  viewing: Tile | null;
  clan: ClanView | null;
  meId: number;
  onTravel: (x: number, y: number) => void;
};

/**
 * One constant array, so that the selector returns the same reference while there is no player; a
 * fresh [] would look like a change each time and rebuild the markers.
 */
const NO_PINS: Pin[] = [];

/** The whole world on one sheet, and the legend under it. */
export function Chart({ biomes, home, viewing, clan, meId, onTravel }: Props) {
  const pins = useGame(({ me }) => me?.pins ?? NO_PINS);
  const [hidden, setHidden] = useState<ReadonlySet<Layer>>(new Set());
  const [plan, setPlan] = useState<Plan | null>(null);
  const view = useSharedValue<ChartView>({ x: 0, y: 0, scale: 1 });

  const markers = useMemo(
    () => markersOf({ pins, clan, meId, home, hidden }),
    [pins, clan, meId, home, hidden],
  );
  const toggle = (layer: Layer) => {
    // A copy, because React skips the update when it is given the same Set again.
    const next = new Set(hidden);
    // delete returns false when the layer wasn't hidden, and then it gets hidden.
    if (!next.delete(layer)) next.add(layer);
    setHidden(next);
  };
  const layOut = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // Without a height there is nothing to fit the chart into, so the plan waits for a later
    // layout.
    if (height === 0) return;
    const next = planFor({ width, height });
    // only the first time: afterwards the player looks where they want
    if (!plan) view.set(centredOn(next, viewing ?? home, 1));
    // Replaced on later layouts too, so the sheet follows a new size while the view stays where it
    // was.
    setPlan(next);
  };
  return (
    <>
      <View style={s.area} testID="chart" onLayout={layOut}>
        {plan && (
          <ChartSheet
            plan={plan}
            biomes={biomes}
            view={view}
            viewing={viewing}
            levels={!hidden.has("levels")}
            markers={markers}
            onTravel={onTravel}
          />
        )}
      </View>
      <Legend
        hidden={hidden}
        inClan={!!clan}
        pins={pins.length}
        onToggle={toggle}
        onHome={() => plan && view.set(centredOn(plan, home, view.get().scale))}
        onCrib={() => onTravel(CRIB_X, CRIB_Y)}
      />
    </>
  );
}

const s = StyleSheet.create({
  area: { flex: 1, overflow: "hidden", backgroundColor: "#3f6f8f" },
});
