/*
 * Lists the blocked players, each with a button to unblock them. The store knows only their ids,
 * so names and avatars are requested from the server and matched against those ids. The rows then
 * pass through `useKeptRows`, whose `here` flag tells each row whether its player is still listed.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useAnswer } from "@/client/useAnswer";
import { Button } from "@/ui/controls/buttons";
import { KeptRow, useKeptRows } from "@/ui/KeptRow";
import { Avatar } from "@/ui/pictures/Avatar";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { Section } from "./settingsParts";

type BlockedLord = { id: number; username: string; avatar: string };

/** The blocked players with their names, which the snapshot lacks. */
function useBlockedLords(): BlockedLord[] {
  const blocked = useGame((game) => game.me?.blocked);
  // With nobody blocked the path is null, as there are no names to ask for.
  const path = blocked?.length ? "/blocked" : null;
  // The joined ids change with the list: blocking 9 after 4 turns "4" into "4,9".
  const { reply: lords } = useAnswer<BlockedLord[]>(path, blocked?.join(","));
  // The store's list decides: if the reply names 4 and 9 but only 9 is still blocked, 4 is dropped
  // at once. A reply that is no array counts as empty.
  return Array.isArray(lords) ? lords.filter(({ id }) => blocked?.includes(id)) : [];
}

export function BlockedSection() {
  const anybody = useGame((game) => !!game.me?.blocked.length);
  const unblock = useGame((game) => game.unblockPlayer);
  const rows = useKeptRows(useBlockedLords(), ({ id }) => id);
  // After the last unblocking, kept rows still need the section around them.
  if (!anybody && !rows.length) return null;
  return (
    <Section title="Blocked players">
      {rows.map(({ row: { id, username, avatar }, here }) => (
        <KeptRow key={id} here={here}>
          <View style={s.lord}>
            <Avatar avatar={avatar} size={36} />
            <T bold numberOfLines={1} style={s.name}>
              {username}
            </T>
            <Button small variant="secondary" title="Unblock" onPress={() => unblock(id)} />
          </View>
        </KeptRow>
      ))}
    </Section>
  );
}

const s = StyleSheet.create({
  lord: { flexDirection: "row", alignItems: "center", gap: space.sm },
  name: { flex: 1, color: colors.heading },
});
