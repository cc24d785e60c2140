/*
 * Lists the kinds of little building that can go on an empty plot and hands the tapped one back
 * through onPickLittle. The kinds come from the player's own building levels, and each becomes a
 * row with picture, name and bonus. Nothing is built or paid here: the sheet keeps no state and
 * only reports a pick or a close, so the caller decides what opens next.
 */
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { BUILDING_TYPES, LITTLE_BUILDINGS, littleBonus, type BuildingType } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { Panel } from "@/ui/panels";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { LITTLE_SPRITES } from "@/ui/pictures/sprites";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";

type Props = {
  me: PlayerState;
  onPickLittle: (type: BuildingType) => void;
  onClose: () => void;
};

/** What may stand on an empty plot: the little twin of every building that the player has. */
export function BuildChooser({ me, onPickLittle, onClose }: Props) {
  // A type without an entry counts as level 0 and is left out: with mill 3 and quarry 0, only the
  // mill gets a row. The rows follow the order of BUILDING_TYPES.
  const kinds = BUILDING_TYPES.filter((type) => (me.buildings[type] ?? 0) > 0);
  return (
    <Sheet visible title="Empty plot" icon="🏗️" onClose={onClose}>
      <T dim size={13}>
        Island plots are for little buildings: build as many as you like. Big buildings have their
        own spots round the Playhouse.
      </T>
      <T display size={17}>
        Little buildings
      </T>
      <T dim size={12}>
        Only one of each big building, but as many little ones as you have plots. Each adds a bonus,
        and they all add up.
      </T>
      {kinds.map((type) => (
        <Kind key={type} type={type} onPress={() => onPickLittle(type)} />
      ))}
    </Sheet>
  );
}

function Kind({ type, onPress }: { type: BuildingType; onPress: () => void }) {
  const { emoji, name, effect } = LITTLE_BUILDINGS[type];
  // Asked for a single level, whatever little buildings the player already has.
  const bonus = littleBonus(type, 1);
  // a bench gives most with its first level
  const text = effect === "buddySlots" ? bonus : `${bonus} a level`;
  return (
    <Pressy accessibilityRole="button" testID={`little:${type}`} onPress={onPress}>
      <Panel style={s.row}>
        <LonePicture sprite={LITTLE_SPRITES[type]} size={56} />
        <View style={s.text}>
          <T display size={16}>{`${emoji} ${name}`}</T>
          <T bold size={12} style={s.bonus}>
            {text}
          </T>
        </View>
        <T display size={22}>
          ›
        </T>
      </Panel>
    </Pressy>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  text: { flex: 1 },
  bonus: { color: colors.greenDark },
});
