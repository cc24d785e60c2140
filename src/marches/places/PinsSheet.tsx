/*
 * Lists the player's pins in a sheet, where a tap on a row shows the place on the map and a tap on
 * its bin removes it. The pins come from the game store and pass through `useKeptRows`, which
 * decides what rows there are and whether each is still `here`. Removing goes back through the
 * store, so the list itself holds no copy to update.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { Pin } from "@/client/records/player";
import { useBusy } from "@/ui/controls/useBusy";
import { KeptRow, useKeptRows } from "@/ui/KeptRow";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import { KIND_ICON } from "./pins";

/**
 * One shared list, so that the selector returns the same value each time while there is no player.
 * A fresh `[]` would differ on every call.
 */
const NOTHING: Pin[] = [];

/** The places that the player keeps. */
export function PinsSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const pins = useGame(({ me }) => me?.pins ?? NOTHING);
  return (
    <Sheet visible={visible} title={`Pins ${pins.length}`} icon="pin" onClose={onClose}>
      <PinList pins={pins} />
    </Sheet>
  );
}

function PinList({ pins }: { pins: Pin[] }) {
  // `at` tells pins apart here, as a React key and in `removePin`, so it must be unique among
  // them. The empty text below waits for the rows to run out, not the pins.
  const rows = useKeptRows(pins, ({ at }) => at);
  if (!rows.length) {
    return (
      <T center>
        Nothing pinned yet. Tap a spot, a lord, a monster or a titan on the map and press 📌 to keep
        it here.
      </T>
    );
  }
  return rows.map(({ row, here }) => (
    <KeptRow key={row.at} here={here}>
      <PinRow pin={row} />
    </KeptRow>
  ));
}

/**
 * The place and the bin are neighbours, not nested, so a press on the bin does not open the map as
 * well. A kind without an icon gets the one for a tile.
 */
function PinRow({ pin: { x, y, kind, label, at } }: { pin: Pin }) {
  const [, run] = useBusy();
  return (
    <View style={s.row}>
      <Pressy
        accessibilityRole="button"
        squish={0.96}
        style={s.place}
        onPress={() => showOnMap(x, y)}
      >
        <Glyph icon={KIND_ICON[kind] ?? KIND_ICON.tile} size={26} />
        <View style={s.texts}>
          <T display size={16} numberOfLines={1}>
            {label}
          </T>
          <T bold dim size={13}>
            {`X: ${x} Y: ${y}`}
          </T>
        </View>
      </Pressy>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel={`Unpin ${label}`}
        hitSlop={8}
        style={s.bin}
        onPress={() => run(() => useGame.getState().removePin(at))}
      >
        <Glyph icon="🗑️" size={20} />
      </Pressy>
    </View>
  );
}

const s = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchmentDark,
  },
  place: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.sm, padding: space.sm },
  texts: { flex: 1 },
  bin: { padding: space.sm, marginRight: space.xs },
});
