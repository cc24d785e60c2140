import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { BUILDINGS, type BuildingType, type Resources } from "@/rules";
import { LevelBadge } from "@/ui/controls/buttons";
import { HudIcon, HudTile } from "@/ui/hud/HudTile";
import { Pressy } from "@/ui/motion/anim";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { buildingSprite } from "@/ui/pictures/sprites";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { buildingsList, type BuildingEntry } from "./buildingsList";

type Props = { me: PlayerState; have: Resources; onPick: (type: BuildingType) => void };

/** Counts the buildings that can grow and lists them all. */
export function BuildingsButton({ me, have, onPick }: Props) {
  const [open, setOpen] = useState(false);
  const entries = buildingsList(me, have);
  const ready = entries.filter((entry) => entry.ready).length;
  return (
    <>
      <Tile ready={ready} open={setOpen} />
      <Sheet visible={open} title="Buildings" onClose={() => setOpen(false)}>
        <View style={s.list}>
          {entries.map((entry) => (
            <Entry
              key={entry.type}
              entry={entry}
              onPress={() => {
                setOpen(false);
                onPick(entry.type);
              }}
            />
          ))}
        </View>
      </Sheet>
    </>
  );
}

/** Drawn anew only with its number, while the stocks behind it change each second. */
const Tile = memo(function Tile({ ready, open }: { ready: number; open: (open: true) => void }) {
  return (
    <HudTile label="Buildings" testID="buildings" badge={ready} onPress={() => open(true)}>
      <HudIcon name="build" />
    </HudTile>
  );
});

type EntryProps = { entry: BuildingEntry; onPress: () => void };

function Entry({ entry: { type, level, busy, ready, note }, onPress }: EntryProps) {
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
