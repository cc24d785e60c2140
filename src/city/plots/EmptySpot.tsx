/*
 * Draws a free plot in two parts, a signboard that takes taps and a plus or notice above it. Both
 * work out their place through the same function from the same props, so they stay aligned
 * although they are drawn separately. Whether something can be built decides if a tap does
 * anything and which of the two marks appears.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Disc } from "@/ui/pictures/Disc";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { CITY_SPRITES } from "@/ui/pictures/sprites";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { freeSide } from "../plan/cityLayout";
import type { Box } from "../stage/places";
import { Sign } from "../stage/Sign";
import { Standing } from "../stage/Standing";
import type { SpotProps } from "./spots";

type Props = SpotProps & {
  /** Something can be built here. */
  open: boolean;
  coach: boolean;
};

const PLUS = 34;

/** The plot's lower edge, the board on its free side, and the part that takes taps. */
function places({ spot, x, base, width }: SpotProps): { bottom: number; board: Box; touch: Box } {
  // 1 puts the board to the right of the foot point and -1 to the left, away from the neighbour.
  const side = freeSide(spot);
  const board = { width: 0.22 * width, height: (0.22 * width) / CITY_SPRITES.sign.aspect };
  const bottom = base + 0.16 * width;
  // Keeps the touch area at least 48 points high on small screens, and otherwise high enough to
  // reach the board's top edge.
  const reach = Math.max(48, board.height + 0.05 * width);
  // For a width of 100 and side 1, the board spans x + 12 to x + 34 and the touch area x - 20 to x
  // + 35, so the board lies inside it. Side -1 mirrors both.
  return {
    bottom,
    board: {
      ...board,
      left: x + 0.23 * side * width - board.width / 2,
      top: bottom - 0.05 * width - board.height,
    },
    touch: {
      left: x + (0.075 * side - 0.275) * width,
      top: bottom - reach,
      width: 0.55 * width,
      height: reach,
    },
  };
}

export const EmptySpotView = memo(function EmptySpotView(props: Props) {
  const { id, spot, open, coach, onOpen } = props;
  const { board, touch } = places(props);
  // A plot that is not open passes no onPress, yet keeps its label and board.
  return (
    <Standing
      id={id}
      label="Empty plot"
      picture={board}
      touch={touch}
      coach={coach ? "city:emptyPlot" : undefined}
      onPress={open ? () => onOpen({ kind: "plot", spot }) : undefined}
    >
      <SceneImage source={CITY_SPRITES.sign.source} style={s.full} />
    </Standing>
  );
});

/** Invites to build, or tells that there is nothing to build yet. */
export const EmptySign = memo(function EmptySign(props: Props) {
  const { x, width, cityW, open } = props;
  const { bottom } = places(props);
  if (!open) return <Sign x={x} y={bottom + 10} cityW={cityW} text="🚧 More soon" dark />;
  // The plus is centred on x and ignores touches, so a tap on it can reach the plot beneath.
  return (
    <View style={[s.untouched, { left: x - PLUS / 2, top: bottom - 0.06 * width - PLUS }]}>
      <Disc size={PLUS} color={colors.green} rimWidth={3}>
        <T display light size={20}>
          +
        </T>
      </Disc>
    </View>
  );
});

const s = StyleSheet.create({
  full: { width: "100%", height: "100%" },
  untouched: { position: "absolute", pointerEvents: "none" },
});
