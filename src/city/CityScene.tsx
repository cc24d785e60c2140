import { useRef } from "react";
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
} from "react-native";
import { useGame } from "@/client/game";
import { BUILDINGS, type BuildingType } from "@/rules";
import { SceneReport } from "@/scene/SceneReport";
import { Pressy } from "@/ui/anim";
import { LevelBadge } from "@/ui/buttons";
import { CoachSpot } from "@/ui/coach";
import { SceneImage } from "@/ui/SceneImage";
import {
  BUILDING_SPRITES,
  buildingSprite,
  castleTier,
  CITY_SPRITES,
  RUIN_SPRITES,
  type Sprite,
} from "@/ui/sprites";
import { T } from "@/ui/Text";
import { colors, radius, space } from "@/ui/theme";
import { BUILDING_PLACES, FOOT, MAIN_LAND, STRIP, WALL, type Place } from "./cityPlan";
import { Plots } from "./Plots";

const WIDEST = 520;
/** The banners at the top must not cover the last island. */
const HUD_ROOM = 150;
const TYPES = Object.keys(BUILDING_PLACES) as (keyof typeof BUILDING_PLACES)[];

type Props = {
  onBuilding: (type: BuildingType, view: View | null) => void;
  onPlot: (spot: number) => void;
};

/** The Playhouse's island with its buildings as buttons. */
export function CityScene({ onBuilding, onPlot }: Props) {
  const levels = useGame((game) => game.me?.buildings);
  const window = useWindowDimensions();
  const unit = Math.min(window.width, WIDEST) / MAIN_LAND.width;
  const scroll = useRef<ScrollView>(null);
  if (!levels) return null;

  const showKeep = ({ nativeEvent }: LayoutChangeEvent) => {
    const keep = HUD_ROOM + (STRIP.height + BUILDING_PLACES.keep.y) * unit;
    scroll.current?.scrollTo({ y: keep - nativeEvent.layout.height / 2, animated: false });
  };
  const land = (height: number) => ({ width: MAIN_LAND.width * unit, height: height * unit });
  return (
    <ScrollView
      ref={scroll}
      style={s.sea}
      contentContainerStyle={s.middle}
      showsVerticalScrollIndicator={false}
      onLayout={showKeep}
      testID="city"
    >
      <SceneReport scene="city" />
      <View style={land(STRIP.height)}>
        <SceneImage source={CITY_SPRITES.strips[0]} style={s.picture} />
        <Plots unit={unit} onPlot={onPlot} />
      </View>
      <View style={land(MAIN_LAND.height)}>
        <SceneImage source={CITY_SPRITES.mainLand} style={s.picture} />
        {TYPES.map((type) => (
          <Building
            key={type}
            type={type}
            level={levels[type] ?? 0}
            place={BUILDING_PLACES[type]}
            unit={unit}
            onPress={(view) => onBuilding(type, view)}
          />
        ))}
        <NamePlate unit={unit} />
        <Wall level={levels.wall ?? 0} unit={unit} onPress={(view) => onBuilding("wall", view)} />
      </View>
    </ScrollView>
  );
}

/** Whose Playhouse this is. */
function NamePlate({ unit }: { unit: number }) {
  const name = useGame((game) => game.me?.username);
  const { x, y } = BUILDING_PLACES.keep;
  return (
    <View style={[s.plate, { left: (x - 250) * unit, width: 500 * unit, top: (y + 85) * unit }]}>
      <T display light size={13} numberOfLines={1} style={s.name}>
        {name}
      </T>
    </View>
  );
}

type SpotProps = { level: number; unit: number; onPress: (view: View | null) => void };

function pictureOf(type: BuildingType, level: number): Sprite {
  if (level > 0) return buildingSprite(type, level);
  return RUIN_SPRITES[type] ?? BUILDING_SPRITES.construction;
}

function Building({
  type,
  level,
  place,
  unit,
  onPress,
}: SpotProps & { type: BuildingType; place: Place }) {
  const view = useRef<View>(null);
  const size = (type === "keep" ? 573 : 527) * unit;
  const corner = { left: place.x * unit - size * FOOT.x, top: place.y * unit - size * FOOT.y };
  return (
    <View style={[s.spot, corner, { width: size, height: size }]}>
      <View style={s.untouched}>
        <SceneImage source={pictureOf(type, level).source} style={s.picture} />
      </View>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel={BUILDINGS[type].name}
        testID={`city:${type}`}
        ref={view}
        style={s.touch}
        onPress={() => onPress(view.current)}
      >
        {level > 0 && <LevelBadge level={level} />}
        <CoachSpot id={`city:${type}`} style={StyleSheet.absoluteFill} />
      </Pressy>
    </View>
  );
}

function Wall({ level, unit, onPress }: SpotProps) {
  const view = useRef<View>(null);
  const { source, aspect } =
    level > 0 ? CITY_SPRITES.wallStages[castleTier(level)] : CITY_SPRITES.wallWood;
  const width = WALL.width * unit;
  const height = width / aspect;
  const corner = { left: WALL.x * unit - width / 2, top: WALL.y * unit - height };
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={BUILDINGS.wall.name}
      testID="city:wall"
      ref={view}
      style={[s.spot, corner, { width, height }]}
      onPress={() => onPress(view.current)}
    >
      <SceneImage source={source} style={{ width, height }} />
      <CoachSpot id="city:wall" style={StyleSheet.absoluteFill} />
    </Pressy>
  );
}

const s = StyleSheet.create({
  sea: { flex: 1, backgroundColor: "#6fd0ee" },
  middle: { alignItems: "center", paddingTop: HUD_ROOM, paddingBottom: 24 },
  picture: { position: "absolute", width: "100%", height: "100%" },
  // a picture's empty corners would take the taps on the building behind it
  untouched: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  spot: { position: "absolute", pointerEvents: "box-none" },
  plate: { position: "absolute", alignItems: "center", pointerEvents: "none" },
  name: {
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderRadius: radius.sm,
    backgroundColor: colors.shade,
  },
  touch: {
    position: "absolute",
    left: "24%",
    right: "24%",
    top: "24%",
    bottom: "20%",
    alignItems: "center",
    justifyContent: "flex-end",
  },
});
