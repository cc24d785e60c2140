/*
 * Lists a clan's members grouped by rank, for the player's own clan as well as for a foreign one.
 * Whether the view carries myRank decides which: in the own clan the page counts who is online,
 * shows the join requests and opens a MemberSheet for a tapped card, while in a foreign one a tap
 * leads to a profile. The groups are built by membersByRank from a deferred copy of the list,
 * while the online count reads the list itself.
 */
import { useDeferredValue, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { ClanMember, ClanView } from "@/client/records/clans";
import { CLAN_MAX_MEMBERS, clanCan } from "@/rules";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { openLord, openPlace } from "@/ui/ways/places";
import { Page } from "../Page";
import { JoinRequests } from "./JoinRequests";
import { MemberCard } from "./MemberCard";
import { membersByRank } from "./memberRules";
import { MemberSheet } from "./MemberSheet";
import { RankRibbon } from "./RankRibbon";

/**
 * One shared array, so that a clan without a list hands useDeferredValue the same reference each
 * time. A new [] on each render would count as a changed value and ask for another render.
 */
const NOBODY: ClanMember[] = [];

/** Who is in a clan. In their own one, players see who is online, and leaders let lords in and rank them. */
export function MembersPage({ clan }: { clan: ClanView }) {
  const { myRank, members, memberList = NOBODY, requests = [] } = clan;
  // Compared with undefined instead of tested for truth, so that a rank of 0 would count too. As a
  // const it also lets TypeScript know that myRank is set wherever own is true.
  const own = myRank !== undefined;
  const myId = useGame(({ me }) => me?.id);
  // Holds the member as they were when tapped; a list that arrives later doesn't change an open
  // sheet.
  const [shown, setShown] = useState<ClanMember | null>(null);
  // Room for one rank, so explaining another folds the first, and asking again for the same one
  // sets null.
  const [explained, setExplained] = useState<number | null>(null);

  // the page opens before the cards of a big clan are drawn
  const drawn = useDeferredValue(memberList, NOBODY);
  // The player is looking at this page, so they count as online even if the list says otherwise.
  const isOnline = ({ id, online }: ClanMember) => online || id === myId;
  const open = (member: ClanMember) => {
    if (own) setShown(member);
    else if (member.id === myId) openPlace("profile");
    else openLord(member.id);
  };

  return (
    <>
      <View style={s.bar}>
        {own ? (
          <T bold center style={s.white}>
            {"Clan Members Online: "}
            <T display style={s.online}>
              {memberList.filter(isOnline).length}
            </T>
            {` / ${members}`}
          </T>
        ) : (
          <T bold center style={s.white}>
            {`Clan Members: ${members}/${CLAN_MAX_MEMBERS}`}
          </T>
        )}
      </View>
      <Page>
        {own && <JoinRequests requests={requests} />}
        {own && !clanCan.seeMembers(myRank) && (
          <T center size={14} style={s.pale}>
            {"Newbies see only the hive. Once you're a Member you'll see where everyone lives."}
          </T>
        )}
        {membersByRank(drawn).map(({ rank, name, emoji, can, members: group }) => (
          <View key={rank} style={s.group}>
            <RankRibbon
              emoji={emoji}
              title={`${name} (${group.length})`}
              onHelp={() => setExplained(explained === rank ? null : rank)}
            />
            {explained === rank && (
              <T bold center size={13} style={s.white}>
                {can}
              </T>
            )}
            {group.map((member) => (
              <MemberCard
                key={member.id}
                member={member}
                self={member.id === myId}
                online={own ? isOnline(member) : undefined}
                onPress={() => open(member)}
              />
            ))}
          </View>
        ))}
      </Page>
      {shown && own && (
        <MemberSheet
          myRank={myRank}
          member={shown}
          self={shown.id === myId}
          onClose={() => setShown(null)}
        />
      )}
    </>
  );
}

const s = StyleSheet.create({
  bar: { paddingVertical: space.sm, backgroundColor: colors.night },
  white: { color: colors.white },
  online: { color: colors.grassLight },
  pale: { color: colors.pale, paddingHorizontal: space.md },
  group: { gap: space.sm },
});
