/*
 * Draws the figures of a tickle fight: fighters, guardians with their words, bits from the cloud,
 * and treats. Each component wraps a function of fightMotion with its own sizes and hands it to
 * Moving, which plays it once over the whole length of the fight. Nothing here keeps state or
 * decides when a figure is seen: that comes from the opacity in its pose, so figures can be
 * mounted from the start.
 */
import { StyleSheet, View } from "react-native";
import type { ResourceType } from "@/rules";
import type { Clock } from "@/ui/motion/clock";
import { Posed, type PosedProps } from "@/ui/motion/Posed";
import { SceneImage } from "@/ui/pictures/SceneImage";
import type { Sprite } from "@/ui/pictures/sprites";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import type { Runner } from "./fighters";
import {
  bitAt,
  BITS,
  fighterAt,
  giggleAt,
  snoreAt,
  tickledAt,
  TOTAL_MS,
  treatAt,
} from "./fightMotion";

/** One clock moves everybody. */
type Timed = { clock: Clock };

/** Whoever and whatever moves in a fight. */
const Moving = (props: Omit<PosedProps, "lapMs">) => <Posed once lapMs={TOTAL_MS} {...props} />;

/**
 * Draws heroes as well as babies, since a Runner may be either.
 */
export function FightingBaby({ clock, run, sprite }: Timed & Runner) {
  const { height } = run;
  const width = height * sprite.aspect;
  // The directive lets this run as a worklet on the UI thread. What it calls there needs one too,
  // as fighterAt has.
  const pose = (ms: number) => {
    "worklet";
    return fighterAt(ms, run);
  };
  // The offsets put the middle of the feet on the scene's corner, from which the pose counts. A
  // figure 20 wide and 20 high gets left -10 and top -20.
  return (
    <Moving clock={clock} pose={pose} style={[s.feet, { left: -width / 2, top: -height }]}>
      <SceneImage source={sprite.source} style={{ width, height }} />
    </Moving>
  );
}

type GuardianProps = Timed & {
  sprite: Sprite;
  width: number;
  height: number;
  giant: boolean;
  /**
   * Sets small guardians out of step and delays their fall by 160 ms each: order 2 starts at 2700
   * + 320 = 3020 ms. A giant's motion ignores it.
   */
  order: number;
  /** Its place in the group. */
  left: number;
  up: number;
  mirrored?: boolean;
  /** The foremost one speaks for all. */
  giggles: boolean;
};

export function TickledGuardian({
  clock,
  sprite,
  width,
  height,
  giant,
  order,
  left,
  up,
  mirrored,
  giggles,
}: GuardianProps) {
  const wrestle = (ms: number) => {
    "worklet";
    return tickledAt(ms, order, giant, width, height);
  };
  const snore = (ms: number) => {
    "worklet";
    return snoreAt(ms, height);
  };
  // The mirroring wraps the picture alone. Around the whole place it would also turn the giggle
  // and the "Zzz" into mirror writing.
  return (
    <View style={[s.place, { left, bottom: up, width, height }]}>
      <View style={mirrored && s.mirrored}>
        <Moving clock={clock} pose={wrestle} style={s.feet}>
          <SceneImage source={sprite.source} style={{ width, height }} />
        </Moving>
      </View>
      {giggles && <Giggle clock={clock} />}
      <Moving clock={clock} pose={snore} style={[s.words, { top: 0.2 * height }]}>
        <T display light size={giant ? 26 : 16}>
          Zzz
        </T>
      </Moving>
    </View>
  );
}

function Giggle({ clock }: Timed) {
  const pose = (ms: number) => {
    "worklet";
    return giggleAt(ms);
  };
  return (
    <Moving clock={clock} pose={pose} style={[s.words, s.above]}>
      <View style={s.bubble}>
        <T display size={15} numberOfLines={1}>
          hee hee hee!
        </T>
      </View>
    </Moving>
  );
}

/**
 * The index picks both the picture from BITS and its direction, an eighth of the circle apart, so
 * it must stay from 0 to 7.
 */
type BitProps = Timed & { i: number; width: number; height: number };

export function Bit({ clock, i, width, height }: BitProps) {
  const pose = (ms: number) => {
    "worklet";
    return bitAt(ms, i, width, height);
  };
  // 12 is half of the 24 wide box, so the bit's middle starts from the middle of the cloud, at 45%
  // of its height.
  return (
    <Moving
      clock={clock}
      pose={pose}
      style={[s.bit, { left: width / 2 - 12, top: 0.45 * height - 12 }]}
    >
      <Glyph icon={BITS[i]} size={20} />
    </Moving>
  );
}

type TreatProps = Timed & {
  type: ResourceType;
  worth: string;
  aside: number;
  high: number;
  top: number;
};

export function Treat({ clock, type, worth, aside, high, top }: TreatProps) {
  const pose = (ms: number) => {
    "worklet";
    return treatAt(ms, aside, high);
  };
  return (
    <Moving clock={clock} pose={pose} style={[s.words, { top }]}>
      <Icon name={type} size={30} />
      <T display light size={14} numberOfLines={1}>
        {worth}
      </T>
    </Moving>
  );
}

/**
 * A guardian 30 wide gives its words 30 + 2 * 100 = 230 to be centred in, so they need not wrap.
 */
const s = StyleSheet.create({
  place: { position: "absolute" },
  mirrored: { transform: [{ scaleX: -1 }] },
  // moved about the middle of the feet
  feet: { position: "absolute", transformOrigin: "bottom" },
  // wider than what it stands over
  words: { position: "absolute", left: -100, right: -100, alignItems: "center" },
  above: { bottom: "100%", marginBottom: 14 },
  bubble: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.white,
  },
  bit: { position: "absolute", width: 24, height: 24, alignItems: "center" },
});
