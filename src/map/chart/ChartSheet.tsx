/*
 * Shows the chart and turns fingers into movement, zoom or travel. Pan and pinch write the shared
 * view through keepChart, and the animated styles read it, so the sheet follows without a React
 * render. A tap is looked up among the markers and tiles with the view as it is at that moment.
 * Picture, numerals and signs all lie on one sheet that is moved and scaled as a whole, and the
 * smaller things on it are scaled back to stay readable.
 */
import { useMemo } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  useAnimatedStyle,
  type AnimatedStyle,
  type SharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { Tile } from "@/client/records/world";
import type { BiomeGrid } from "@/client/world/biomeGrid";
import { areaRadius, BIOME_INFO, MAX_AREA_LEVEL } from "@/rules";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { withoutClick } from "../withoutClick";
import { pinched } from "../world/camera";
import { clamp, type ScreenPoint } from "../world/geometry";
import { ChartMarker } from "./ChartMarker";
import { ChartPicture } from "./ChartPicture";
import { tapped, type Marker } from "./markers";
import { NUMERALS } from "./numerals";
import { keepChart, MAX_ZOOM, toChart, type ChartView, type Plan } from "./plan";

type Props = {
  plan: Plan;
  biomes: BiomeGrid;
  view: SharedValue<ChartView>;
  viewing: Tile | null;
  levels: boolean;
  markers: Marker[];
  onTravel: (x: number, y: number) => void;
};

/** The chart itself, under one or two fingers. */
export function ChartSheet({ plan, biomes, view, viewing, levels, markers, onTravel }: Props) {
  const { side, width, height } = plan;
  // Rebuilt only when its inputs change, so an ordinary render doesn't hand the detector new
  // gestures.
  const gesture = useMemo(() => {
    // Runs on the React Native thread, because tapped and onTravel are ordinary functions and not
    // worklets; the tap below therefore schedules it. A tap beside the world yields null and leads
    // nowhere.
    const travel = (at: ScreenPoint) => {
      const tile = tapped(plan, at, view.get(), markers);
      if (tile) onTravel(tile.x, tile.y);
    };
    const pan = Gesture.Pan().onChange(({ changeX, changeY }) => {
      const { x, y, scale } = view.value;
      // The change can be added as it is, because the sheet is translated in screen points,
      // outside its scale.
      view.set(keepChart(plan, { x: x + changeX, y: y + changeY, scale }));
    });
    const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
      // At scale 2, a scaleChange of 1.1 asks for 2.2; the result never leaves the range from
      // plan.fit to MAX_ZOOM.
      const next = clamp(view.value.scale * scaleChange, plan.fit, MAX_ZOOM);
      // The sheet scales about its own middle, which at x 0 and y 0 is the middle of the area, so
      // the fingers' focus is measured from there and not from the corner.
      const between = { x: focalX - plan.width / 2, y: focalY - plan.height / 2 };
      view.set(keepChart(plan, pinched(view.value, next, between)));
    });
    const tap = Gesture.Tap()
      .maxDuration(1000)
      .onEnd(({ x, y }) => scheduleOnRN(travel, { x, y }));
    // Whichever starts first cancels the rest, so a drag doesn't end in a journey; pan and pinch
    // may run together.
    return Gesture.Race(tap, Gesture.Simultaneous(pan, pinch));
  }, [plan, view, markers, onTravel]);

  const moved = useAnimatedStyle(() => {
    const { x, y, scale } = view.value;
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });
  // signs keep their size while the chart grows
  const upright = useAnimatedStyle(() => ({ transform: [{ scale: 1 / view.value.scale }] }));
  // the numerals and the middle's name would run into each other on a small chart
  const ring = (areaRadius(1) - areaRadius(2)) * plan.unit;
  const roomy = useAnimatedStyle(() => {
    const { scale } = view.value;
    // Invisible while the ring is up to 22 points wide on screen, half visible at 26 and full from
    // 30 on.
    return { opacity: clamp((ring * scale - 22) / 8, 0, 1), transform: [{ scale: 1 / scale }] };
  });
  // Centres the square sheet, which may be larger than the area: a side of 600 in a width of 400
  // gives left -100. A view of 0, 0 relies on this.
  const place = { width: side, height: side, left: (width - side) / 2, top: (height - side) / 2 };
  return (
    <GestureDetector gesture={gesture}>
      <View style={s.touch} collapsable={false} onTouchEnd={withoutClick}>
        <Animated.View style={[s.sheet, place, moved]}>
          <ChartPicture plan={plan} biomes={biomes} />
          {levels && <Levels plan={plan} upright={roomy} />}
          <Numeral x={side / 2} y={side / 2} upright={roomy} size={13} style={s.core}>
            {BIOME_INFO.lava.name.toUpperCase()}
          </Numeral>
          {viewing && <Viewing {...pointOf(plan, viewing)} upright={upright} />}
          {markers.map((marker) => (
            <ChartMarker
              key={marker.key}
              marker={marker}
              {...pointOf(plan, marker)}
              upright={upright}
            />
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * Half a tile is added to reach the tile's middle instead of its corner.
 */
const pointOf = (plan: Plan, { x, y }: Tile) => toChart(plan, { x: x + 0.5, y: y + 0.5 });

type Upright = { upright: AnimatedStyle<ViewStyle> };
type Placed = Upright & { x: number; y: number };

/** The number of each ring, written into it on all four sides. */
function Levels({ plan, upright }: Upright & { plan: Plan }) {
  const { half, unit } = plan;
  // One numeral fewer than there are levels: the innermost area carries the biome's name instead.
  return NUMERALS.slice(0, MAX_AREA_LEVEL - 1).flatMap((numeral, i) => {
    // Halfway between the edges of the ring: i 0 lies between areaRadius(1) and areaRadius(2),
    // which makes it level 1.
    const away = ((areaRadius(i + 1) + areaRadius(i + 2)) / 2) * unit;
    return [
      { x: half, y: half - away },
      { x: half, y: half + away },
      { x: half - away, y: half },
      { x: half + away, y: half },
    ].map((place, side) => (
      <Numeral key={`${numeral}${side}`} {...place} upright={upright} size={15}>
        {numeral}
      </Numeral>
    ));
  });
}

type NumeralProps = Placed & { size: number; style?: ViewStyle; children: string };

/**
 * The box is 120 by 20, so 60 and 10 put its middle on the point. The core style keeps that
 * middle: top is y - 10 - 18 = y - 28, half of its height of 56, with the text at the lower edge.
 */
function Numeral({ x, y, upright, size, style, children }: NumeralProps) {
  return (
    <Animated.View style={[s.numeral, { left: x - 60, top: y - 10 }, style, upright]}>
      <T display light center size={size}>
        {children}
      </T>
    </Animated.View>
  );
}

/** Where the map looks. */
const Viewing = ({ x, y, upright }: Placed) => (
  <Animated.View style={[s.viewing, { left: x - 9, top: y - 9 }, upright]}>
    <View style={s.dot} />
  </Animated.View>
);

/**
 * The sheet takes no touches, so gestures are measured in the frame of the unmoving touch view, as
 * the pan, pinch and tap sums expect.
 */
const s = StyleSheet.create({
  touch: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.01)" },
  sheet: { position: "absolute", pointerEvents: "none" },
  numeral: { position: "absolute", width: 120, height: 20, justifyContent: "center" },
  // below the name of the crib, which stands in the same place
  core: { height: 56, marginTop: -18, justifyContent: "flex-end" },
  viewing: {
    position: "absolute",
    width: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9,
    borderWidth: 3,
    borderColor: colors.blue,
    backgroundColor: "rgba(255,255,255,0.6)",
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.blueDark },
});
