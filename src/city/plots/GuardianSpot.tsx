/*
 * Draws the guardians of a plot and, as a separate layer, the sign that tells their strength or
 * what wakes them. Kind, rank and power follow from the plot number through guardianAt, so nothing
 * about them is passed in. Picture and sign share one foot line and open the same window; once
 * beaten, both stop taking taps.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { CITY_ROW, guardianAt, guardianName } from "@/rules";
import { monsterSprite } from "@/ui/pictures/sprites";
import { formatCompact } from "@/ui/text/format";
import { freeSide } from "../plan/cityLayout";
import { Sign } from "../stage/Sign";
import { Standing } from "../stage/Standing";
import { useLifeClock } from "../view/useLifeClock";
import { groupOf } from "./groups";
import { GuardianFigure } from "./GuardianFigure";
import type { SpotProps } from "./spots";

type Props = SpotProps & {
  /** The Playhouse level that wakes a sleeping row. */
  wakesAt?: number;
  /** Already tickled: nobody may touch them before their fight is shown. */
  beaten?: boolean;
  fresh?: boolean;
  coach?: boolean;
};

/**
 * A little below the plot's foot point: a width of 200 puts the feet at base + 20.
 */
const footLine = ({ base, width }: SpotProps) => base + 0.1 * width;

export const GuardianSpotView = memo(function GuardianSpotView(props: Props) {
  const { id, spot, x, base, width, wakesAt, beaten, fresh = false, coach, onOpen } = props;
  const guardian = guardianAt(spot);
  const { kind, titan } = guardian;
  const clock = useLifeClock(base);
  // The group's places are measured in figure widths, so the box and each offset below scale with
  // `figure`.
  const { places, across } = groupOf(titan);
  const figure = (titan ? 0.4 : 0.17) * width;
  const wide = across * figure;
  // Lesser guardians get 18% more height than one figure needs, as room for those placed further
  // up.
  const high = ((titan ? 1 : 1.18) * figure) / monsterSprite(kind).aspect;
  const box = { left: x - wide / 2, top: footLine(props) - high, width: wide, height: high };
  // One box serves as picture and touch area. A figure with place.x 0 is centred in it, since half
  // a figure is taken off its left edge. Mirroring is done on the wrapper, apart from the pose
  // that moves the figure inside. A sleeping group is faded but still opens its window.
  return (
    <Standing
      id={id}
      label={guardianName(guardian)}
      picture={box}
      touch={box}
      coach={coach ? "city:guardian" : undefined}
      onPress={beaten ? undefined : () => onOpen({ kind: "guardian", spot })}
    >
      <View style={[s.group, wakesAt !== undefined && s.asleep]}>
        {places.map((place, i) => (
          <View
            key={i}
            style={[
              s.place,
              { left: wide / 2 + (place.x - 0.5) * figure, bottom: place.up * figure },
              place.mirrored && s.mirrored,
            ]}
          >
            <GuardianFigure
              kind={kind}
              titan={titan}
              width={figure}
              fresh={fresh}
              order={(spot % CITY_ROW) + i}
              clock={clock}
            />
          </View>
        ))}
      </View>
    </Standing>
  );
});

/** How strong a guardian is, or what wakes it. */
export const GuardianSign = memo(function GuardianSign(props: Props) {
  const { spot, x, cityW, wakesAt, beaten, onOpen } = props;
  // In even rows the middle sign moves right, in odd rows left: at a city width of 375, by 0.07 *
  // 375 = 26.25 points.
  const { titan, power } = guardianAt(spot);
  // those in the middle of a row stand furthest back, and their sign would hide a neighbour's face
  const behind = spot % CITY_ROW === 1;
  // Compared with undefined, as `wakesAt` is absent for a row that is awake; the power is shown
  // only then.
  const text =
    wakesAt === undefined
      ? `${titan ? "🐉" : "👾"} ⚡${formatCompact(power)}`
      : `💤 Playhouse Lv ${wakesAt}`;
  return (
    <Sign
      x={behind ? x + 0.07 * freeSide(spot) * cityW : x}
      y={footLine(props) + 10}
      cityW={cityW}
      text={text}
      dark
      onPress={beaten ? undefined : () => onOpen({ kind: "guardian", spot })}
    />
  );
});

const s = StyleSheet.create({
  group: StyleSheet.absoluteFill,
  asleep: { opacity: 0.55 },
  place: { position: "absolute" },
  mirrored: { transform: [{ scaleX: -1 }] },
});
