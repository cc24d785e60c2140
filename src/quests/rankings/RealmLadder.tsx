/*
 * Shows the realm's highscores, for players or for clans, on one of several boards. The chosen
 * side and board make up a request path, and that path is also the key under which answers are
 * kept, so an answer can only show on the board it belongs to. The ranking passed in fills the
 * first board until its own answer arrives. The rows then go to the list, while the heading shows
 * the player's or clan's place.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { ClanRow, LordRow, Ranking } from "@/client/records/rankings";
import { useAnswer } from "@/client/useAnswer";
import type { RealmBoard } from "@/rules";
import { PillTabs } from "@/ui/controls/PillTabs";
import { Avatar } from "@/ui/pictures/Avatar";
import { ClanBadge } from "@/ui/pictures/ClanBadge";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { LADDER_BOARDS } from "./ladderBoards";
import { Place } from "./Place";
import { RankingList } from "./RankingList";

/**
 * These names are also the fields of a board that hold its two descriptions, so they must stay the
 * same in both places.
 */
type Side = "lords" | "clans";
type Reply = Ranking<LordRow | ClanRow>;

/** The last answer of each board that was looked at, shown at once when the player comes back to it. */
function useBoards(path: string, first: Record<string, Reply | null>) {
  const { reply } = useAnswer<Reply>(path);
  const [seen, setSeen] = useState<Record<string, Reply>>({});
  // Sets state while drawing, which makes React draw again at once with the new answer. The
  // comparison is what ends this: without it each draw would cause another.
  if (reply && seen[path] !== reply) setSeen({ ...seen, [path]: reply });
  // A kept answer comes before the one handed in, and null means that nothing is known yet.
  return seen[path] ?? first[path] ?? null;
}

/** The realm's highscores: whom the most power, fights, treats and monsters make famous. */
export function RealmLadder({ realm }: { realm: Ranking<LordRow> | null }) {
  const [side, setSide] = useState<Side>("lords");
  const [key, setKey] = useState<RealmBoard>("power");
  // Relies on the list of boards having an entry for every key that can be chosen.
  const board = LADDER_BOARDS.find((one) => one.key === key)!;
  const path = side === "lords" ? `/rankings?board=${key}` : `/rankings/clans?board=${key}`;
  // The key must match the path built above letter for letter, or the ranking handed in is not
  // found and the first board opens empty.
  const ranking = useBoards(path, { "/rankings?board=power": realm });
  const clans = side === "clans";
  return (
    <RankingList
      rows={ranking?.ranking ?? []}
      unit={board.unit}
      empty={clans && ranking ? "No clans yet. Start one!" : "Loading…"}
      header={
        <>
          <PillTabs
            value={side}
            onChange={setSide}
            tabs={[
              { key: "lords", label: "👶 Lords" },
              { key: "clans", label: "🛡️ Clans" },
            ]}
          />
          <PillTabs value={key} onChange={setKey} tabs={LADDER_BOARDS} />
          <Head title={board.title} about={board[side]} clans={clans} ranking={ranking} />
        </>
      }
    />
  );
}

type HeadProps = { title: string; about: string; clans: boolean; ranking: Reply | null };

/** Where the player, or their clan, stands on the board. */
function Head({ title, about, clans, ranking }: HeadProps) {
  const avatar = useGame(({ me }) => me?.avatar);
  const clan = useGame(({ me }) => me?.clan);
  // Without a ranking both are undefined, and the title takes the place of the rank.
  const { myRank, total } = ranking ?? {};
  // Decides the heading on its own, so a player without a clan reads that at once, even before the
  // clans' answer is there.
  const clanless = clans && !clan;
  return (
    <View style={s.head}>
      {!clans && <Avatar avatar={avatar} size={96} />}
      {clans && (clan ? <ClanBadge tag={clan.tag} size={96} /> : <Glyph icon="🛡️" size={96} />)}
      {myRank && !clanless ? (
        <Place big rank={myRank} of={total} />
      ) : (
        <T display center size={22} style={s.title}>
          {clanless ? "NO CLAN YET" : title}
        </T>
      )}
      <T bold center style={s.about}>
        {about}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  head: {
    alignItems: "center",
    gap: 10,
    padding: 16,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  title: { color: colors.heading },
  about: { color: colors.muted },
});
