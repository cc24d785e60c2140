/*
 * Draws the small marks that go with buildings: round discs with a symbol, and the arrow or
 * padlock for upgrades. The discs and the padlock stand still. The arrow takes its pose from a
 * clock that is bound to the building's foot line.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { BuildingType } from "@/rules";
import { Posed } from "@/ui/motion/Posed";
import { Disc } from "@/ui/pictures/Disc";
import { Drawn, type Drawing } from "@/ui/pictures/Drawn";
import { Glyph } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { colors } from "@/ui/theme";
import { useLifeClock } from "../view/useLifeClock";
import { HOP_EVERY_MS, hopAt } from "./motion";

/**
 * The wall has no role mark. Any other type added to BuildingType fails to compile until it gets
 * an icon here.
 */
const ROLES: Record<Exclude<BuildingType, "wall">, IconName> = {
  keep: "crown",
  mill: "food",
  quarry: "ore",
  barracks: "dumbbell",
  heroHouse: "helmet",
  university: "research",
  hospital: "heart",
  clanHall: "brew",
  buddyHall: "reward",
};

/** What a building is for. */
export function RoleMark({ type }: { type: keyof typeof ROLES }) {
  return <RoleDisc icon={ROLES[type]} size={20} />;
}

/**
 * The disc stays 26 wide whatever the size, which goes to the symbol alone.
 */
export function RoleDisc({ icon, size }: { icon: string; size: number }) {
  return (
    <Disc size={26} color={colors.parchment} rimWidth={2}>
      <Glyph icon={icon} size={size} />
    </Disc>
  );
}

/**
 * A dash of 20 covers both lines of the arrow's shine whole: they are about 11 and 9 long.
 */
const shine = { stroke: colors.white, strokeWidth: 2.2, opacity: 0.7, dash: [20] };

/**
 * The gradient runs from 2 to 31, the height of the path itself, so the tip gets the first colour
 * and the foot the last.
 */
const ARROW: Drawing = {
  width: 30,
  height: 34,
  shapes: [
    {
      d: "M15 2L28 16H20.5V31H9.5V16H2Z",
      fill: {
        top: 2,
        bottom: 31,
        stops: [
          [0, "#b6f57a", 1],
          [0.55, "#5cc93a", 1],
          [1, "#2f8f22", 1],
        ],
      },
      stroke: colors.outline,
      strokeWidth: 2.6,
    },
    // dashes longer than the lines: dashed ones have round ends
    { d: "M14 6.5L6.5 14.5M11.8 18V27", ...shine },
  ],
};

type MarkProps = {
  mark: "arrow" | "lock";
  /** The building's foot line. */
  base: number;
  /** Where the arrow stands on nobody's name: one may follow the badges, or lie right above them. */
  arrow: "corner" | "high" | "low";
};

/** The arrow or the padlock at the corner of a building's badges. */
export function UpgradeMark({ mark, base, arrow }: MarkProps) {
  // The names of the arrow's places are also keys of the styles below, so a new place needs a
  // style of the same name. The padlock has one fixed corner and ignores the place.
  if (mark === "arrow") return <HoppingArrow base={base} style={s[arrow]} />;
  return (
    <View style={s.lock}>
      <Glyph icon="🔒" size={16} />
    </View>
  );
}

/**
 * A component of its own, so that the clock's hook runs for arrows and not for padlocks. The lap
 * equals the time after which hopAt repeats, so the arrow doesn't jump when a lap starts again.
 */
function HoppingArrow({ base, style }: { base: number; style: ViewStyle }) {
  const clock = useLifeClock(base);
  return (
    <Posed clock={clock} pose={hopAt} lapMs={HOP_EVERY_MS} style={[s.arrow, style]}>
      <Drawn drawing={ARROW} width={ARROW.width} />
    </Posed>
  );
}

const s = StyleSheet.create({
  lock: { position: "absolute", right: -12, top: -12 },
  arrow: { position: "absolute" },
  corner: { right: -18, top: -22 },
  high: { right: -18, top: -34 },
  low: { left: "82%", bottom: -22 },
});
