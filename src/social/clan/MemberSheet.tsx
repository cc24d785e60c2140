/*
 * Shows one clan mate in a sheet, with their rank and the buttons that the player's own rank
 * allows. The buttons come from rankChanges and canKick, so the shared rules decide what is
 * offered and no ranks are compared here. The rank and kick buttons go through act, which sends
 * the action to the game store and closes the sheet once it has succeeded. For the player
 * themselves no buttons are shown.
 */
import { StyleSheet, View } from "react-native";
import { type ClanAction } from "@/client/actions/clans";
import { useGame } from "@/client/game";
import type { ClanMember } from "@/client/records/clans";
import { CLAN_RANK_INFO, canKick, type ClanRank } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Avatar } from "@/ui/pictures/Avatar";
import { T } from "@/ui/text/Text";
import { openLord } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { rankChanges } from "./memberRules";

type Props = { myRank: ClanRank; member: ClanMember; self: boolean; onClose: () => void };

/** A clan mate, and what the player's rank allows to do with them. */
export function MemberSheet({ myRank, member, self, onClose }: Props) {
  const { id, username, avatar, rank } = member;
  const { emoji, name, can } = CLAN_RANK_INFO[rank];
  const [busy, run] = useBusy();
  const closeThis = useOwnClose(onClose);
  // Gives back a press handler instead of running at once, so that a button can bind its action
  // while it is drawn. act("rank", { rank: 3 }) sends { playerId: id, rank: 3 }; for act("kick")
  // the spread of undefined adds nothing.
  const act = (action: ClanAction, change?: object) => () =>
    run(async () => {
      const body = { playerId: id, ...change };
      // Without success the sheet stays open, so the player can try again.
      if (await useGame.getState().clanAction(action, body)) closeThis();
    });
  return (
    <Sheet visible title={username} onClose={onClose}>
      <View style={s.who}>
        <Avatar avatar={avatar} size={72} />
        <T bold center>{`${emoji} ${name} · ${can}`}</T>
      </View>
      {!self && (
        <>
          <Button small variant="white" title="See their profile" onPress={() => openLord(id)} />
          {rankChanges(myRank, rank).map(({ to, title, variant }) => (
            <Button
              key={to}
              variant={variant}
              title={title}
              disabled={busy}
              onPress={act("rank", { rank: to })}
            />
          ))}
          {canKick(myRank, rank) && (
            <Button
              small
              variant="danger"
              title="Kick from the clan"
              disabled={busy}
              onPress={act("kick")}
            />
          )}
        </>
      )}
    </Sheet>
  );
}

const s = StyleSheet.create({ who: { alignItems: "center", gap: 8 } });
