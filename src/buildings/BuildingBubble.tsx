/*
 * Draws a speech bubble over a tapped building, with the rest of the City dimmed. The layers lie
 * in the order they are drawn: first the dimming, which lets touches through, then the wall that
 * gets `onClose`, then the bubble, whose buttons are therefore reached before the wall.
 * `bubblePlace` says where the bubble goes and `buildingAction` whether there is a second choice
 * beside the upgrade; both are worked out anew on each render.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Svg, { Defs, RadialGradient, Rect, Stop } from "react-native-svg";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState } from "@/client/records/player";
import { BUILDINGS, type BuildingType } from "@/rules";
import { PopIn, Pressy } from "@/ui/motion/anim";
import { useGradientId } from "@/ui/pictures/gradientId";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";
import { SceneWall } from "@/ui/windows/TouchWall";
import { levelOf } from "./bigBuilding";
import { bubblePlace } from "./bubblePlace";
import { buildingAction, type BuildingOpener } from "./buildingAction";

type Light = { x: number; y: number; r: number };

type Props = {
  type: BuildingType;
  me: PlayerState;
  /** Just above the building, in the view that the bubble fills. */
  at: { x: number; y: number };
  /** The circle about the building that stays bright. */
  light: Light;
  /**
   * Called without a building for the tapped one, or with another that the building's action leads
   * to, such as the heroes of the wall.
   */
  onUpgrade: BuildingOpener;
  /** Called before the building's own action. */
  onAct: () => void;
  onClose: () => void;
};

/** What the player can do with a tapped building, in a speech bubble over the City. */
export function BuildingBubble({ type, me, at, light, onUpgrade, onAct, onClose }: Props) {
  const window = useWindowDimensions();
  const { left, width, height, tail } = bubblePlace(at, window.width);
  const action = buildingAction(type, me);
  // The box reaches from the top of the layer down to `height` and holds the card at its lower
  // end, so a taller card grows upwards and never over the building. Its empty part lets touches
  // through to the wall. The key on the card plays the pop again when another building is tapped.
  // `tail` is the middle of the tail, so half its size is taken off: 100 gives a left of 91.
  return (
    <View style={s.layer}>
      <Dim light={light} />
      <SceneWall onClose={onClose} />
      <View style={[s.place, { left, width, height }]}>
        <PopIn key={type} style={s.card}>
          <View style={[s.tail, { left: tail - TAIL / 2 }]} />
          <T display center size={18} numberOfLines={1} style={s.ink}>
            {BUILDINGS[type].name.toUpperCase()}
          </T>
          <T display center size={14} style={s.ink}>{`LEVEL ${levelOf(type, me)}`}</T>
          <View style={s.choices}>
            <Choice icon="⬆️" label="Upgrade" onPress={() => onUpgrade()} />
            {action && (
              <Choice
                icon={action.icon}
                label={action.label}
                onPress={() => {
                  // The announcement goes first, so the owner of the bubble can react before the
                  // action opens something else.
                  onAct();
                  action.go(onUpgrade);
                }}
              />
            )}
          </View>
        </PopIn>
      </View>
    </View>
  );
}

/** Android paints a drawing point by point, and a whole screen takes it a while: this one is drawn small. */
const ENLARGED = 8;

/** Dims the City more and more away from the building. */
function Dim({ light: { x, y, r } }: { light: Light }) {
  const { width, height } = useWindowDimensions();
  // in the browser the ids of drawings are shared by the whole page
  const id = useGradientId();
  // The larger of two sizes, so that a small building doesn't get a small pool of light. With r =
  // 80 on a window of 300 by 400 the choice is between 200 and 0.6 × 500 = 300; it becomes 300,
  // and the second stop lies 75 from the centre.
  const radius = Math.max(r * 2.5, 0.6 * Math.hypot(width, height));
  // The view box keeps the window's own measures, so `x`, `y` and the radius need no conversion. A
  // window 400 wide is drawn 50 wide, and the style enlarges it by 8 from the top left corner,
  // back to 400. The scale has to match `ENLARGED` in both places, or the light would miss the
  // building.
  return (
    <Svg
      width={width / ENLARGED}
      height={height / ENLARGED}
      viewBox={`0 0 ${width} ${height}`}
      style={s.dim}
    >
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={x} cy={y} r={radius}>
          <Stop offset={0} stopColor={NIGHT} stopOpacity={0.04} />
          <Stop offset={0.25} stopColor={NIGHT} stopOpacity={0.1} />
          <Stop offset={1} stopColor={NIGHT} stopOpacity={0.3} />
        </RadialGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${id})`} />
    </Svg>
  );
}

type ChoiceProps = { icon: string; label: string; onPress: () => void };

/**
 * The label is also set for screen readers, and the tap is felt before the handler runs.
 */
function Choice({ icon, label, onPress }: ChoiceProps) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      style={s.choice}
      onPress={() => {
        haptic("tap");
        onPress();
      }}
    >
      <View style={s.symbol}>
        <Glyph icon={icon} size={30} />
      </View>
      <T bold center size={13} numberOfLines={1} style={s.label}>
        {label}
      </T>
    </Pressy>
  );
}

/**
 * These have to stand above the style sheet, which reads `PAPER` and `TAIL` while the module
 * loads. The components further up read them later, when they render.
 */
const NIGHT = "#080a10";
const PAPER = "#fbfbfe";
/**
 * The side of a square turned by 45 degrees, so from corner to corner it measures about 25. Its
 * middle lies 1 above the card's lower edge, which leaves the lower half showing as a point.
 */
const TAIL = 18;

/**
 * The layer clips what the enlarged dimming might paint beyond it.
 */
const s = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  dim: {
    position: "absolute",
    left: 0,
    top: 0,
    transformOrigin: "top left",
    transform: [{ scale: ENLARGED }],
    pointerEvents: "none",
  },
  place: {
    position: "absolute",
    top: 0,
    justifyContent: "flex-end",
    paddingBottom: 6,
    pointerEvents: "box-none",
  },
  card: {
    alignItems: "center",
    padding: 10,
    borderRadius: 14,
    backgroundColor: PAPER,
    ...shadows.float,
  },
  tail: {
    position: "absolute",
    bottom: -8,
    width: TAIL,
    height: TAIL,
    backgroundColor: PAPER,
    transform: [{ rotate: "45deg" }],
  },
  ink: { color: colors.heading },
  choices: { flexDirection: "row", gap: 10, marginTop: 8 },
  choice: {
    width: 76,
    height: 70,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    borderRadius: 10,
    borderWidth: 1.5,
    borderBottomWidth: 4,
    borderColor: "#b9c3d4",
    backgroundColor: "#eef1f7",
  },
  // symbols differ in size
  symbol: { height: 36, justifyContent: "center" },
  label: { color: "#4a5468" },
});
