/*
 * Lists the player's letter threads and opens the one that is tapped. Mounting asks the store to
 * load them, and the list is drawn again when letterThreads changes. ThreadRow makes a card of
 * each thread, with the last text, its age and the count of unread letters.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { LetterThread } from "@/client/records/talk";
import { CountBadge } from "@/ui/CountBadge";
import { Avatar } from "@/ui/pictures/Avatar";
import { GamePopup } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { RowCard } from "@/ui/RowCard";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";
import { openLetters } from "@/ui/ways/places";
import { Age } from "../Bubble";

/** Everybody with whom the player has exchanged letters. */
export function LettersScreen() {
  // Missing until loaded, then an array. Both a missing and an empty one show the quill, the first
  // with "Loading…" and the second with a hint on how to begin.
  const threads = useGame((game) => game.letterThreads);
  const { loadLetterThreads } = useGame.getState();
  // void drops what the load returns, because an effect may give back nothing but a cleanup
  // function.
  useEffect(() => void loadLetterThreads(), [loadLetterThreads]);
  return (
    <GamePopup screen tall title="Letters" onClose={goBack}>
      <ScrollView style={popupStyles.fill} contentContainerStyle={s.list}>
        {threads?.map((thread) => (
          <ThreadRow key={thread.playerId} thread={thread} />
        ))}
        {!threads?.length && (
          <View style={s.empty}>
            <Icon name="quill" size={64} />
            <T light center>
              {threads
                ? "No letters yet. Tap a player in the rankings, or a Playhouse on the map, to write to them."
                : "Loading…"}
            </T>
          </View>
        )}
      </ScrollView>
    </GamePopup>
  );
}

function ThreadRow({ thread }: { thread: LetterThread }) {
  const { playerId, username, avatar, unread, lastAt, lastText, lastFromMe } = thread;
  // One flag for the whole look of a thread with unread letters: the last text is bold instead of
  // dim, and the card is tinted.
  const waiting = unread > 0;
  return (
    <RowCard
      testID="letters:thread"
      picture={<Avatar avatar={avatar} size={52} />}
      title={
        <View style={s.top}>
          <T display size={16} numberOfLines={1} style={s.name}>
            {username}
          </T>
          <Age at={lastAt} />
        </View>
      }
      note={
        <T bold={waiting} dim={!waiting} size={14} numberOfLines={1}>
          {lastFromMe ? `You: ${lastText}` : lastText}
        </T>
      }
      right={<CountBadge inline count={unread} />}
      style={waiting && s.waiting}
      onPress={() => openLetters(playerId)}
    />
  );
}

/**
 * flexGrow stretches a short list to the height of the ScrollView. Without it, the flex of empty
 * would have no spare height in which to centre the quill.
 */
const s = StyleSheet.create({
  list: { flexGrow: 1, gap: space.sm, padding: space.sm },
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.md, padding: 24 },
  top: { flexDirection: "row", alignItems: "center", gap: space.sm },
  name: { flex: 1, color: colors.heading },
  waiting: { backgroundColor: "#fff7dc", borderBottomColor: colors.gold },
});
