/*
 * Draws the helper beds in use against the room there is, one row per group of guest babies, and a
 * button that opens the sheet for managing them. The count and the rows come from the player
 * record passed in, so they change only when that record does. The component itself remembers just
 * whether the sheet is open and sends nothing to the game.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { troopCount } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { popupStyles } from "@/ui/popups/popupStyles";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { bedsUsed, HelpersSheet } from "../HelpersSheet";

/** The clan mates' babies who sleep over. */
export function Helpers({ me: { guests, helperRoom } }: { me: PlayerState }) {
  // The sheet is mounted only while this is true, so closing it discards its local state and the
  // next opening starts afresh.
  const [managing, setManaging] = useState(false);
  return (
    <ScrollView style={popupStyles.fill} contentContainerStyle={s.body}>
      <View style={s.box}>
        <T bold size={13} style={s.ink}>
          HELPER BEDS
        </T>
        <T display size={26} style={s.ink}>
          {`${formatNumber(bedsUsed(guests))} / ${formatNumber(helperRoom)}`}
        </T>
        <T center size={13}>
          Clan mates&apos; babies sleep over to guard your Playhouse until you send them home. A
          bigger Playhouse and Sleepover Rooms give more beds.
        </T>
      </View>
      {guests.map(({ marchId, username, troops }) => (
        <View key={marchId} style={s.group}>
          <T bold numberOfLines={1} style={s.name}>
            {username}
          </T>
          <T display>{`${formatNumber(troopCount(troops))} babies`}</T>
        </View>
      ))}
      {guests.length === 0 && (
        <T light center size={14}>
          Nobody is sleeping over yet. Clan mates can send babies from your Playhouse on the map.
        </T>
      )}
      <Button
        variant="secondary"
        icon="🛌"
        title="Manage helpers"
        onPress={() => setManaging(true)}
      />
      {managing && <HelpersSheet onClose={() => setManaging(false)} />}
    </ScrollView>
  );
}

/**
 * `name` takes the free width of a row, so a long name is cut to one line and the baby count stays
 * whole at the right edge.
 */
const s = StyleSheet.create({
  body: { gap: space.sm, padding: space.md },
  ink: { color: colors.heading },
  box: {
    alignItems: "center",
    gap: 2,
    padding: space.md,
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.cream,
  },
  group: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    padding: space.md,
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.cream,
  },
  name: { flex: 1 },
});
