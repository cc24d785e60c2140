/*
 * Draws the game's meters: a progress bar, a countdown built on it, a row of prices and a stepper
 * for amounts. None of them keeps state or runs a timer; they draw what their props say and report
 * presses through callbacks. The caller therefore has to pass a new `now`, `have` or `value` for
 * anything to move. Limits are applied here, so a fraction beyond 1 or a step past the maximum
 * does no harm to the picture or the reported step.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Line } from "react-native-svg";
import { RESOURCE_TYPES, type Resources, type ResourceType } from "@/rules";
import { Button, styles } from "./controls/buttons";
import { Pressy } from "./motion/anim";
import { useScaled } from "./scale";
import { formatDuration, formatNumber } from "./text/format";
import { Icon } from "./text/Glyph";
import { oneLineSize } from "./text/oneLine";
import { T } from "./text/Text";
import { colors, shadows } from "./theme";

type ProgressBarProps = {
  /** A fraction; the meter is empty at 0 and full at 1. */
  progress: number;
  color?: string;
  height?: number;
  /** The ground of what is still empty. */
  track?: string;
  /** Reaches further than the fill: what a choice would add, or what a blow has taken. */
  ahead?: { progress: number; color: string };
  striped?: boolean;
  /** Across the meter, from a height of 14 on. */
  text?: string;
  /**
   * Places the text only; the fill grows from the left in any case.
   */
  align?: "left" | "center" | "right";
};

/**
 * Layers two fills in one track. `ahead` is drawn first and the main fill over it, so only what
 * reaches further stays visible: with `progress` 0.5 and `ahead` at 0.7, its colour shows from 50%
 * to 70%. An `ahead` that is not larger disappears behind the fill. The text grows with the meter
 * but not below 12: a height of 14 gives 12, a height of 30 gives 18.
 */
export function ProgressBar({
  progress,
  color = colors.green,
  height = 14,
  track,
  ahead,
  striped,
  text,
  align = "center",
}: ProgressBarProps) {
  // Half the height makes the ends full half circles, and track, fills and the text's ground share
  // it.
  const borderRadius = height / 2;
  return (
    <View>
      <View style={[s.track, { height, borderRadius }, track && { backgroundColor: track }]}>
        {ahead && (
          <View
            style={[
              s.ahead,
              { width: percent(ahead.progress), backgroundColor: ahead.color, borderRadius },
            ]}
          />
        )}
        <View
          testID="fill"
          style={[s.fill, { width: percent(progress), backgroundColor: color, borderRadius }]}
        >
          {striped && <Stripes height={height} />}
          <View style={s.shine} />
        </View>
      </View>
      {text && (
        <View style={[s.across, { alignItems: SIDES[align] }]}>
          <View style={[s.words, { height, borderRadius }]}>
            <T display light size={Math.max(12, Math.round(0.6 * height))} numberOfLines={1}>
              {text}
            </T>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Translates `align` into flexbox terms. `as const` keeps the literal types that `alignItems`
 * demands.
 */
const SIDES = { left: "flex-start", center: "center", right: "flex-end" } as const;

/**
 * Clamps before formatting: -0.2 becomes "0%" and 1.7 becomes "100%". `as const` keeps the type a
 * percentage pattern, which a style's `width` accepts where it would refuse a plain string.
 */
const percent = (fraction: number) => `${Math.min(1, Math.max(0, fraction)) * 100}%` as const;

/** One broad dashed line, leaned over. */
function Stripes({ height }: { height: number }) {
  // The stroke is as wide as the meter is high, so a single line covers it from top to bottom. Its
  // dashes of 9 with gaps of 11 become the stripes, one every 20 units, and the skew makes them
  // slant.
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Line
        x1="0"
        y1="50%"
        x2="100%"
        y2="50%"
        stroke="rgba(255,255,255,0.22)"
        strokeWidth={height}
        strokeDasharray="9 11"
        transform="skewX(-25)"
      />
    </Svg>
  );
}

type CountdownProps = {
  /**
   * This, `endsAt` and `now` are milliseconds on the same clock.
   */
  startedAt: number;
  endsAt: number;
  now: number;
  label: string;
  color?: string;
};

/**
 * Shows the time left and the share that has passed, both from the same `now`. For a job from 0 to
 * 100,000 at 10,000, that is 90 seconds and a fill of 10%. The divisor is at least 1, because a
 * job without length would otherwise divide 0 by 0 and yield no usable width. After the end the
 * fraction exceeds 1, and `ProgressBar` holds it at full.
 */
export function Countdown({ startedAt, endsAt, now, label, color }: CountdownProps) {
  return (
    <View style={s.countdown}>
      <View style={[styles.row, s.heading]}>
        <T bold size={14} numberOfLines={2} style={s.label}>
          {label}
        </T>
        <T display size={14} style={s.time}>
          {`⏱ ${formatDuration((endsAt - now) / 1000)}`}
        </T>
      </View>
      <ProgressBar progress={(now - startedAt) / Math.max(1, endsAt - startedAt)} color={color} />
    </View>
  );
}

type CostListProps = {
  cost: Partial<Resources>;
  /** What the player owns; kinds that it lacks never count as short. */
  have?: Partial<Resources>;
  /**
   * How many times the price is paid; both the figure shown and the check for shortage use the
   * product.
   */
  multiplier?: number;
  /** Offers a refill on the chips of what is short. */
  onShort?: (resource: ResourceType) => void;
  center?: boolean;
};

/**
 * Draws a chip for each resource with a price above 0, in the order of `RESOURCE_TYPES` and not in
 * that of `cost`. A chip can be pressed only when its resource is short and the caller offers
 * `onShort`; the plus sign follows the same condition. Without `onShort`, a shortage still shows
 * in red.
 */
export function CostList({ cost, have, multiplier = 1, onShort, center }: CostListProps) {
  return (
    <View style={[s.chips, center && s.centered]}>
      {RESOURCE_TYPES.filter((resource) => (cost[resource] ?? 0) > 0).map((resource) => {
        const amount = (cost[resource] ?? 0) * multiplier;
        // Owning exactly the amount is enough. With 1,400 ore, a price of 500 times 3 is short by
        // 100.
        const short = (have?.[resource] ?? Infinity) < amount;
        return (
          <Pressy
            key={resource}
            testID={`cost:${resource}`}
            disabled={!short || !onShort}
            style={[s.chip, short && s.chipShort]}
            onPress={() => onShort?.(resource)}
          >
            <Icon name={resource} size={18} />
            <T bold size={13} style={short && s.amountShort}>
              {formatNumber(amount)}
            </T>
            {short && onShort && (
              <T display size={14} style={s.plus}>
                +
              </T>
            )}
          </Pressy>
        );
      })}
    </View>
  );
}

type StepperProps = {
  value: number;
  max: number;
  /**
   * Receives the new total, not the difference.
   */
  onChange: (value: number) => void;
  step?: number;
};

/**
 * Offers zero, one step down, one step up and the maximum around the current value. It holds no
 * value of its own: until the caller passes the reported one back, the next press counts from the
 * old one.
 */
export function Stepper({ value, max, onChange, step = 10 }: StepperProps) {
  const scaled = useScaled();
  // Returns a handler and does not act at once, so it can be called while rendering. With a
  // maximum of 30, a step up from 25 reports 30 and a step down from 5 reports 0.
  const change = (next: number) => () => onChange(Math.max(0, Math.min(max, next)));
  // Spread first in each button, so later props win: the "0" button replaces `style` and thereby
  // stays narrow while the others grow.
  const button = { small: true, slim: true, style: s.step };
  return (
    <View style={[styles.row, s.stepper]}>
      <Button
        {...button}
        variant="secondary"
        title="0"
        style={s.none}
        onPress={() => onChange(0)}
      />
      <Button {...button} variant="danger" title={`−${step}`} onPress={change(value - step)} />
      <View style={[s.value, { minWidth: scaled(58) }]}>
        <T display size={oneLineSize(String(value), 50, 18)}>
          {value}
        </T>
      </View>
      <Button {...button} variant="go" title={`+${step}`} onPress={change(value + step)} />
      <Button {...button} variant="primary" title="Max" onPress={() => onChange(max)} />
    </View>
  );
}

/**
 * The track's `overflow` cuts both fills to its rounded shape, and the fill's own does the same
 * for stripes and shine, which would stick out of a nearly empty meter.
 */
const s = StyleSheet.create({
  track: {
    backgroundColor: colors.woodDeep,
    borderWidth: 2.5,
    borderColor: colors.outline,
    overflow: "hidden",
    ...shadows.sunken,
  },
  fill: { height: "100%", overflow: "hidden" },
  ahead: { position: "absolute", top: 0, bottom: 0, left: 0 },
  // beside the track, which would cut the letters' edges
  across: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  // on a ground of their own: a golden fill would swallow them
  words: {
    maxWidth: "100%",
    justifyContent: "center",
    paddingHorizontal: 8,
    backgroundColor: colors.shade,
  },
  shine: {
    position: "absolute",
    top: 2,
    left: 4,
    right: 4,
    height: 3,
    borderRadius: 2,
    backgroundColor: "rgba(255,255,255,0.45)",
  },
  countdown: { gap: 3 },
  // beside a long label, the time would be cut in two
  heading: { flexWrap: "wrap", columnGap: 6 },
  label: { flexGrow: 1 },
  time: { color: colors.inkSoft },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  centered: { justifyContent: "center" },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchmentDark,
    ...shadows.small,
  },
  chipShort: { backgroundColor: "#ffd4c4", borderColor: colors.redDark },
  amountShort: { color: colors.redDark },
  plus: { color: colors.greenDark },
  stepper: { gap: 6 },
  none: { minWidth: 32 },
  step: { flexGrow: 1 },
  value: {
    minHeight: 28,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 2,
    borderRadius: 10,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.white,
    ...shadows.sunken,
  },
});
