/*
 * Lists the lords who want to join, each with a yes and a no button. The answer goes out through
 * clanAction, and the list itself changes only when new requests come in as props. Rows pass
 * through useKeptRows, so what is drawn can differ from the requests for a while.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { ClanJoinRequest } from "@/client/records/clans";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { useDeafened } from "@/ui/fingers";
import { KeptRow, useKeptRows } from "@/ui/KeptRow";
import { Avatar } from "@/ui/pictures/Avatar";
import { RowCard } from "@/ui/RowCard";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { RankRibbon } from "./RankRibbon";

/** The lords who ask to join, for who may let them in. */
export function JoinRequests({ requests }: { requests: ClanJoinRequest[] }) {
  const rows = useKeptRows(requests, ({ id }) => id);
  // A row that appears pushes the members below it down, so a finger aimed at one of them could
  // land on ✔ or ✖. Has to stay above the early return, as hooks must run on every render.
  useDeafened(rows.length);
  // Looks at the rows, not the requests, so that a kept row can still be drawn after the last
  // request is gone.
  if (!rows.length) return null;
  // The title counts the requests, which leaves out rows that are merely kept.
  return (
    <View style={s.group}>
      <RankRibbon emoji="📨" title={`Want to join (${requests.length})`} />
      {rows.map(({ row, here }) => (
        <KeptRow key={row.id} here={here}>
          <Request request={row} />
        </KeptRow>
      ))}
    </View>
  );
}

function Request({ request: { id, username, avatar, power } }: { request: ClanJoinRequest }) {
  // One busy state for both buttons of a lord, so he gets one answer at a time, while the other
  // rows stay usable.
  const [busy, run] = useBusy();
  const answer = (accept: boolean) => () =>
    run(() => useGame.getState().clanAction("requests", { playerId: id, accept }));
  return (
    <RowCard
      picture={<Avatar avatar={avatar} size={52} />}
      title={
        <T display size={16} numberOfLines={1} style={{ color: colors.heading }}>
          {username}
        </T>
      }
      note={`👑 Power: ${formatCompact(power)}`}
      right={
        <View style={s.buttons}>
          <Button small title="✔" disabled={busy} onPress={answer(true)} />
          <Button small variant="danger" title="✖" disabled={busy} onPress={answer(false)} />
        </View>
      }
    />
  );
}

const s = StyleSheet.create({
  group: { gap: space.sm },
  buttons: { flexDirection: "row", gap: space.sm },
});
