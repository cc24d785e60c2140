/*
 * Puts a tile with a number on the screen and opens a sheet of building rows from it. The tile's
 * count and the sheet's list both come from useEntries, which works the rows out again from the
 * player's record and the live stocks. That hook is called in the small components Count and List,
 * not in the button itself, so a change of stocks does not draw the whole button again. A tap on a
 * row closes the sheet and passes the building's type to the parent.
 */
import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import { BUILDINGS, type BuildingType } from "@/rules";
import { LevelBadge } from "@/ui/controls/buttons";
import { HudIcon, HudTile } from "@/ui/hud/HudTile";
import { Pressy } from "@/ui/motion/anim";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { buildingSprite } from "@/ui/pictures/sprites";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { buildingsList, type BuildingEntry } from "./buildingsList";

/** Counts the buildings that can grow and lists them all. */
export function BuildingsButton({ onPick }: { onPick: (type: BuildingType) => void }) {
  const [open, setOpen] = useState(false);
  // Closes the list before handing the type on, so whatever the parent opens does not come up with
  // this sheet still set to open.
  const pick = (type: BuildingType) => {
    setOpen(false);
    onPick(type);
  };
  return (
    <>
      <Count open={setOpen} />
      <Sheet visible={open} title="Buildings" onClose={() => setOpen(false)}>
        <List onPick={pick} />
      </Sheet>
    </>
  );
}

/** As the stocks allow it, which change each second. */
function useEntries(): BuildingEntry[] {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  // Until both the player and the live stocks are there the result is empty, which gives a badge
  // of 0 and a sheet without rows.
  return me && live ? buildingsList(me, live.resources) : [];
}

/**
 * Takes true alone, as the tile can open the sheet but not close it. The state setter fits this
 * type and is passed as it is: it stays the same function between renders, whereas an arrow made
 * in place would defeat the memo on Tile.
 */
type Open = (open: true) => void;

function Count({ open }: { open: Open }) {
  // Runs again with the stocks, but hands Tile a plain number. If three entries are ready before
  // and after a change, the memo sees 3 and 3 and skips the drawing.
  return <Tile ready={useEntries().filter((entry) => entry.ready).length} open={open} />;
}

/** Drawn anew only with its number. */
const Tile = memo(function Tile({ ready, open }: { ready: number; open: Open }) {
  return (
    <HudTile label="Buildings" testID="buildings" badge={ready} onPress={() => open(true)}>
      <HudIcon name="build" />
    </HudTile>
  );
});

function List({ onPick }: { onPick: (type: BuildingType) => void }) {
  return (
    <View style={s.list}>
      {useEntries().map((entry) => (
        <Entry key={entry.type} entry={entry} onPress={() => onPick(entry.type)} />
      ))}
    </View>
  );
}

type EntryProps = { entry: BuildingEntry; onPress: () => void };

function Entry({ entry: { type, level, busy, ready, note }, onPress }: EntryProps) {
  // Ready is asked first, so an entry that is both ready and busy gets the green pair. One that is
  // neither gets soft ink for its note and a red badge.
  const [noteColor, badgeColor] = ready
    ? [colors.greenDark, colors.green]
    : busy
      ? [colors.blueDark, colors.gold]
      : [colors.inkSoft, colors.red];
  return (
    <Pressy
      accessibilityRole="button"
      testID={`building:${type}`}
      squish={0.97}
      style={[s.row, ready && s.ready]}
      onPress={onPress}
    >
      <LonePicture sprite={buildingSprite(type, level)} size={56} />
      <View style={s.text}>
        <T display size={16}>
          {BUILDINGS[type].name}
        </T>
        <T bold size={12} numberOfLines={2} style={{ color: noteColor }}>
          {note}
        </T>
      </View>
      <LevelBadge level={level} color={badgeColor} size={30} />
    </Pressy>
  );
}

const s = StyleSheet.create({
  list: { gap: 8 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    padding: 6,
    paddingRight: space.sm,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.parchment,
  },
  ready: { backgroundColor: "#dff5cf" },
  text: { flex: 1 },
});
