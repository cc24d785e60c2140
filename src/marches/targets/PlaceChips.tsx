/*
 * A wrapping row under the target's title: the land it lies on, then chips to show it on the map,
 * pin it and share it in chat. PinToggle and ShareCoords each hand a function to their child, so
 * the chips here give only the looks and the press, and the pinned state stays with PinToggle.
 */
import { StyleSheet, View } from "react-native";
import type { WorldObject } from "@/client/records/world";
import { CoachSpot } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";
import { pinFor } from "../places/pins";
import { PinToggle } from "../places/PinToggle";
import { ShareCoords } from "../places/ShareCoords";

type Props = { title: string; target: WorldObject; land: { name: string; emoji: string } };

/** Where a target lies, and what players do with a place. */
export function PlaceChips({ title, target, land }: Props) {
  // The coach spot applies only while the target isn't pinned. The pinned state also swaps the
  // chip's text, spoken label and colours, while the same toggle serves both ways.
  const { x, y } = target;
  return (
    <View style={s.row}>
      <T bold size={13}>{`${land.emoji} ${land.name}`}</T>
      <Chip text={`📍 ${x}, ${y}`} label="Show on the map" onPress={() => showOnMap(x, y)} />
      <PinToggle pin={pinFor(target, target)}>
        {(pinned, toggle) => (
          <CoachSpot id="target:pin" when={!pinned}>
            <Chip
              text={pinned ? "📌 Pinned" : "📌 Pin"}
              label={pinned ? "Unpin" : "Pin for later"}
              lit={pinned}
              onPress={toggle}
            />
          </CoachSpot>
        )}
      </PinToggle>
      <ShareCoords label={title} x={x} y={y}>
        {(open) => <Chip text="💬 Share" label="Share in chat" onPress={open} />}
      </ShareCoords>
    </View>
  );
}

type ChipProps = { text: string; label: string; lit?: boolean; onPress: () => void };

/**
 * The label is what a screen reader speaks in place of the emoji text. The touch area reaches 3
 * beyond each side, which with the row's gap of 6 lets neighbours meet without overlapping.
 */
const Chip = ({ text, label, lit, onPress }: ChipProps) => (
  <Pressy
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={{ top: 8, bottom: 8, left: 3, right: 3 }}
    style={[s.chip, lit && s.lit]}
    onPress={onPress}
  >
    <T bold size={13}>
      {text}
    </T>
  </Pressy>
);

const s = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
  },
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: "rgba(255,255,255,0.85)",
  },
  lit: { borderColor: colors.goldDark, backgroundColor: "#ffe48a" },
});
