/*
 * Draws a scrolling ladder whose rows are players or clans, under a header that the caller
 * supplies. Each row is sorted by its shape into a lord's or a clan's entry, which works out from
 * the game store whether it is the player's own and where a press leads. Both then hand their
 * parts to one shared entry, so the two kinds of ladder look alike. The rows are drawn in the
 * order given; nothing is sorted here.
 */
import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import type { ClanRow, LordRow } from "@/client/records/rankings";
import { Avatar } from "@/ui/pictures/Avatar";
import { ClanBadge } from "@/ui/pictures/ClanBadge";
import { RowCard } from "@/ui/RowCard";
import { Tag } from "@/ui/Tag";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { openClan, openLord, openPlace } from "@/ui/ways/places";
import { column } from "../column";

/**
 * The two are told apart by the clanId field alone, so a lord's row must not carry one. The list's
 * keys also get a prefix by kind, which keeps player 9 and clan 9 distinct.
 */
type Row = LordRow | ClanRow;

type Props = {
  /** What stands above the rows and scrolls with them. */
  header: ReactElement;
  /**
   * Expected in ladder order already, each with its own rank.
   */
  rows: readonly Row[];
  /** What the rows count. */
  unit: string;
  /** In place of rows. */
  empty?: string;
};

/** A page that ends in a ladder of players or clans, best first. */
export function RankingList({ header, rows, unit, empty }: Props) {
  // Added to the padding at the end of the list, so that the last row can be scrolled clear of the
  // device's lower edge: an inset of 34 gives 58.
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      data={rows}
      keyExtractor={(row) => ("clanId" in row ? `clan${row.clanId}` : `lord${row.playerId}`)}
      renderItem={({ item }) =>
        "clanId" in item ? (
          <ClanEntry row={item} unit={unit} />
        ) : (
          <LordEntry row={item} unit={unit} />
        )
      }
      initialNumToRender={5}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={s.header}
      ListEmptyComponent={
        empty ? (
          <View style={s.empty}>
            <T bold center style={s.muted}>
              {empty}
            </T>
          </View>
        ) : null
      }
      contentContainerStyle={[s.column, { paddingBottom: bottom + 24 }]}
    />
  );
}

/**
 * A press on the player's own row opens their profile tab or page through openPlace, any other row
 * that player's card.
 */
function LordEntry({ row, unit }: { row: LordRow; unit: string }) {
  // Before the player is loaded the id is undefined, which equals no row's id, so no row is
  // marked.
  const mine = useGame(({ me }) => me?.id) === row.playerId;
  return (
    <Entry
      row={row}
      unit={unit}
      mine={mine}
      picture={<Avatar avatar={row.avatar} size={40} />}
      name={row.username}
      tag={mine && <Tag text="YOU" color="#6c5bd4" />}
      onPress={() => (mine ? openPlace("profile") : openLord(row.playerId))}
    />
  );
}

function ClanEntry({ row, unit }: { row: ClanRow; unit: string }) {
  const { clanId, tag, name, members } = row;
  // A player without a clan gives undefined here and so owns none of the rows.
  const mine = useGame(({ me }) => me?.clan?.id) === clanId;
  return (
    <Entry
      row={row}
      unit={unit}
      mine={mine}
      picture={<ClanBadge tag={tag} size={40} />}
      name={`[${tag}] ${name}`}
      note={`${members} ${members === 1 ? "member" : "members"}`}
      onPress={() => (mine ? openPlace("clan") : openClan(clanId))}
    />
  );
}

/**
 * Ranks beyond these have no entry and show their number instead.
 */
const MEDALS: Record<number, IconName> = { 1: "medalGold", 2: "medalSilver", 3: "medalBronze" };

/**
 * What both kinds of row boil down to. Anything that differs between players and clans is settled
 * before it gets here.
 */
type EntryProps = {
  row: Row;
  unit: string;
  /** The player's own, or their clan's. */
  mine: boolean;
  picture: ReactElement;
  name: string;
  /**
   * May be false, so that a caller can write a condition followed by the element.
   */
  tag?: ReactElement | false;
  note?: string;
  onPress: () => void;
};

function Entry({ row, unit, mine, picture, name, tag, note, onPress }: EntryProps) {
  // The rank comes from the row and not from its position in the list, so the list may start at
  // any place or hold equal ranks.
  const { rank, score } = row;
  return (
    <RowCard
      golden={mine}
      label={`${rank}. ${name}`}
      testID={`rank:${rank}`}
      style={s.entry}
      onPress={onPress}
      picture={
        <>
          <View style={s.rank}>
            {MEDALS[rank] ? (
              <Icon name={MEDALS[rank]} size={32} />
            ) : (
              <T display size={17} style={s.muted}>
                {rank}
              </T>
            )}
          </View>
          {picture}
        </>
      }
      title={
        <View style={s.name}>
          <T display size={16} numberOfLines={1} style={s.ink}>
            {name}
          </T>
          {tag}
        </View>
      }
      note={note}
      right={
        <>
          <T display size={16} style={s.score}>
            {formatNumber(score)}
          </T>
          <T bold size={10} style={s.muted}>
            {unit}
          </T>
        </>
      }
    />
  );
}

/**
 * The name may shrink, since a long one on a single line would otherwise push the tag beside it
 * out of the row.
 */
const s = StyleSheet.create({
  column: { ...column, padding: space.md },
  header: { gap: space.md, paddingBottom: space.md },
  empty: { padding: 24, borderRadius: 18, backgroundColor: colors.white },
  entry: { marginBottom: 6 },
  rank: { width: 36, alignItems: "center" },
  name: { flexDirection: "row", alignItems: "center", gap: 6 },
  ink: { flexShrink: 1, color: colors.heading },
  muted: { color: colors.muted },
  score: { color: colors.goldDark },
});
