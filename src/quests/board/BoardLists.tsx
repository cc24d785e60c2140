/*
 * Shows the quest board's tabs with their badges, and under them a scrolling list of the open
 * tab's items. The tab itself is held by the parent; a press goes up through onTab and comes back
 * as a prop. The pills follow it at once, while the list follows a deferred copy. What a tab holds
 * and what its badge says are both worked out from the same board, crib and time.
 */
import { useDeferredValue } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useNow } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { PillTabs } from "@/ui/controls/PillTabs";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { column } from "../column";
import { CribQuestCard } from "../crib/CribQuestCard";
import type { BoardTab } from "../eventView";
import { type Board, type BoardItem, boardItems, tabBadges } from "./boardItems";
import { BoardNote, QuestHelp } from "./BoardNote";
import { BOARD_TABS } from "./boardPages";
import { QuestCard } from "./QuestCard";

type Props = {
  /** Null until the first answer. */
  board: Board | null;
  /**
   * Null leaves out the crib's card; the quests show without it.
   */
  crib: CribState | null;
  tab: BoardTab;
  onTab: (tab: BoardTab) => void;
  /** Opens an event by its id, or the "crib". */
  onOpen: (page: string) => void;
  /**
   * Spread straight onto the list, so the names must stay those that FlatList knows.
   */
  pull: { refreshing: boolean; onRefresh: () => void };
};

/** The board's four tabs, and the cards of the open one. */
export function BoardLists({ board, crib, tab, onTab, onOpen, pull }: Props) {
  // A minute's step is enough for sorting cards and counting badges.
  const now = useNow(60_000);
  const { bottom } = useSafeAreaInsets();
  // the board opens, and a pressed tab lights up, before the cards are drawn
  const drawn = useDeferredValue<BoardTab | null>(tab, null);
  // Stays null until the board is there, and the tabs then carry no badge.
  const badges = board && tabBadges(board, crib, now);
  const tabs = BOARD_TABS.map((look) => ({ ...look, badge: badges?.[look.key] }));
  // Keyed by tab, the list is built anew for each one and starts at its top. Items other than
  // quests use their type as key, so a tab may hold just one of each. The loading line depends on
  // the board alone: a board that is there but not yet drawn leaves the space blank.
  return (
    <>
      <View style={s.tabs}>
        <PillTabs tabs={tabs} value={tab} onChange={onTab} />
      </View>
      <FlatList
        key={drawn}
        data={board && drawn && boardItems(drawn, board, crib, now)}
        keyExtractor={(item) => (item.type === "quest" ? item.event.id : item.type)}
        renderItem={({ item }) => (
          <View style={s.item}>
            <Item item={item} crib={crib} onOpen={onOpen} />
          </View>
        )}
        ListHeaderComponent={drawn === "daily" ? <QuestHelp /> : null}
        ListEmptyComponent={
          board ? null : (
            <T bold center style={s.loading}>
              Loading…
            </T>
          )
        }
        initialNumToRender={5}
        {...pull}
        contentContainerStyle={[s.list, { paddingBottom: bottom + space.xl }]}
      />
    </>
  );
}

type ItemProps = Pick<Props, "crib" | "onOpen"> & { item: BoardItem };

function Item({ item, crib, onOpen }: ItemProps) {
  switch (item.type) {
    case "quest":
      return <QuestCard event={item.event} onOpen={onOpen} />;
    case "crib":
      // The crib can be null while its item is listed, and then nothing is drawn. The card knows
      // no page name, so the "crib" that onOpen expects is filled in here.
      return crib && <CribQuestCard crib={crib} onOpen={() => onOpen("crib")} />;
    case "note":
      return <BoardNote title={item.title} text={item.text} />;
    case "melting":
      return (
        <T bold center size={13} style={s.melting}>
          Rewards and prizes melt away a day after a quest ends!
        </T>
      );
  }
}

const s = StyleSheet.create({
  tabs: { ...column, paddingTop: space.md, paddingHorizontal: space.md },
  list: { ...column, paddingHorizontal: space.md },
  // room for what hangs over the cards' upper edges
  item: { paddingTop: 20 },
  melting: { color: colors.muted },
  loading: { paddingTop: 60, color: colors.muted },
});
