/*
 * Draws one kind of baby with its count and lets the player change it by slider or by two buttons.
 * The count belongs to the caller: a control passes a new one to onChange, and the row changes
 * when a new value comes in.
 */
import { StyleSheet, View } from "react-native";
import { toTenth, TROOPS, type TroopType } from "@/rules";
import { Picture } from "@/ui/pictures/Picture";
import { TROOP_SPRITES } from "@/ui/pictures/sprites";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { nightRow } from "./nightRow";
import { Slider } from "./Slider";
import { StepButton } from "./StepButton";

/**
 * Keyed by the tier in TROOPS; a tier with no entry here gives the name no colour of its own.
 */
const TIER_COLORS: Record<number, string> = {
  1: "#7dd87a",
  2: "#5fc4ff",
  3: "#ffc93c",
  4: "#ff8adf",
};

type Props = {
  troop: TroopType;
  value: number;
  have: number;
  /** What still fits on the trip. */
  max: number;
  /** What one of them is worth at the target. */
  score: number;
  /**
   * Takes the new count itself, not the difference. The button for fewer stops at 0, the one for
   * more at max.
   */
  onChange: (count: number) => void;
};

/** How many babies of a kind come along. */
export function TroopRow({ troop, value, have, max, score, onChange }: Props) {
  const { name, tier } = TROOPS[troop];
  const { source, aspect } = TROOP_SPRITES[troop];
  // A tenth of those at home: 50 gives 5. With 4 the rounding gives 0, and the floor of 1 keeps
  // the buttons working.
  const step = Math.max(1, Math.round(have / 10));
  return (
    <View style={nightRow} testID={`troop:${troop}`}>
      <View style={s.figure}>
        <Picture source={source} style={{ height: 60, width: 60 * aspect }} />
      </View>
      <View style={s.column}>
        <View style={s.line}>
          <T
            display
            light
            size={15}
            numberOfLines={1}
            style={[s.name, { color: TIER_COLORS[tier] }]}
          >
            {name.toUpperCase()}
          </T>
          <T display light size={13} style={s.score}>{`⚔️ ${toTenth(score)}`}</T>
        </View>
        <T display light size={15}>
          {formatNumber(value)}
          <T display size={13} style={s.have}>{`/${formatNumber(have)}`}</T>
        </T>
        <View style={s.controls}>
          <StepButton step="fewer" onPress={() => onChange(Math.max(0, value - step))} />
          <Slider value={value} max={max} cap={have} onChange={onChange} />
          <StepButton step="more" onPress={() => onChange(Math.min(max, value + step))} />
        </View>
      </View>
    </View>
  );
}

/**
 * The figure keeps its width whatever the sprite's aspect, so the text of all rows begins at the
 * same place.
 */
const s = StyleSheet.create({
  figure: { width: 46, alignItems: "center" },
  column: { flex: 1, gap: 2 },
  line: { flexDirection: "row", alignItems: "center", gap: space.sm },
  name: { flex: 1 },
  score: { color: "#9be88a" },
  have: { color: colors.pale },
  controls: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 3 },
});
