/*
 * Shows the letters exchanged with one player, below a box for writing the next. The player's id
 * comes from the route; Reply and Letters look up the store under it, while LordBar is handed its
 * lord. Coming to the front opens the thread in the store, and leaving closes it. A press on a
 * letter from the other player sets the target of the ReportSheet.
 */
import { useFocusEffect, useLocalSearchParams } from "expo-router";
import { useCallback, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { LetterLord } from "@/client/records/talk";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { GamePopup } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { leaveScreens, replaceScreen } from "@/ui/ways/goTo";
import { openLord } from "@/ui/ways/places";
import { Age, Bubble } from "../Bubble";
import { ReportSheet, type ReportTarget } from "../ReportSheet";
import { useDraft } from "../useDraft";
import { WriteBox } from "../WriteBox";

const LONGEST_LETTER = 1000;

/** The letters exchanged with another player, the newest first. */
export function LetterThreadScreen() {
  // The route gives text, but the comparison with fromId below is strict and needs a number: "7"
  // becomes 7.
  const playerId = Number(useLocalSearchParams<{ id: string }>().id);
  const lord = useGame((game) => game.letterLords[playerId]);
  // Stands in the title and in the placeholder of the write box until the lord is in the store.
  const name = lord?.username ?? "…";
  // only the thread in front counts as read: another one may have opened above it
  useFocusEffect(
    useCallback(() => {
      // Read through getState, so the effect depends on playerId alone. useCallback matters here:
      // useFocusEffect runs again for each new function, and without it every render would close
      // and open the thread.
      const { openLetters, closeLetters } = useGame.getState();
      openLetters(playerId);
      // Closes the id that this run opened, also when the route changes to another player while
      // the screen stays in front.
      return () => closeLetters(playerId);
    }, [playerId]),
  );
  // The key on Letters gives each player a fresh list, so neither a chosen report target nor the
  // scroll position is carried over to another thread.
  return (
    <GamePopup screen tall title={name} onBack={toInbox} onClose={leaveScreens}>
      <LordBar lord={lord} onPress={() => openLord(playerId)} />
      <Reply playerId={playerId} name={name} />
      <Letters key={playerId} playerId={playerId} />
    </GamePopup>
  );
}

/** To the one that lies open beneath, or to a new one for who came from elsewhere. */
const toInbox = () => replaceScreen("/letters");

/**
 * Until the lord is known a single space stands in for the rank, which keeps the line from being
 * empty.
 */
function LordBar({ lord, onPress }: { lord?: LetterLord; onPress: () => void }) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Their profile"
      squish={0.97}
      style={s.lord}
      onPress={onPress}
    >
      <Avatar avatar={lord?.avatar} size={40} />
      <T bold style={s.rank}>
        {lord ? `Rank #${lord.rank} · tap for their card` : " "}
      </T>
    </Pressy>
  );
}

function Reply({ playerId, name }: { playerId: number; name: string }) {
  const draft = useDraft({
    to: playerId,
    limit: LONGEST_LETTER,
    gap: "\n",
    list: useGame((game) => game.letters[playerId]),
    post: (text) => useGame.getState().sendLetter(playerId, text),
  });
  return (
    <View style={s.write}>
      <WriteBox multiline draft={draft} placeholder={`A letter to ${name}`} />
    </View>
  );
}

function Letters({ playerId }: { playerId: number }) {
  // Undefined means not loaded yet and shows "Loading…", while an empty array invites to write the
  // first letter. The list is copied before it is reversed, since reverse works in place and would
  // turn the store's own array around.
  const letters = useGame((game) => game.letters[playerId]);
  const username = useGame((game) => game.letterLords[playerId]?.username);
  const [target, setTarget] = useState<ReportTarget | null>(null);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={popupStyles.fill}
      contentContainerStyle={s.list}
    >
      {[...(letters ?? [])].reverse().map(({ id, fromId, text, createdAt }) => {
        // Two people write in a thread, so what the other one didn't send is the player's own, and
        // their own id isn't needed.
        const mine = fromId !== playerId;
        // A report needs the name, so a press does nothing until the username is there.
        const complain = () => username && setTarget({ playerId, username, letterId: id, text });
        return (
          <View key={id} testID="letter" style={[s.letter, mine && s.mine]}>
            <Bubble
              mine={mine}
              label={`Report or block ${username}`}
              onPress={mine ? undefined : complain}
            >
              <T size={16}>{text}</T>
            </Bubble>
            <Age light at={createdAt} />
          </View>
        );
      })}
      {!letters?.length && (
        <T light center>
          {letters ? `Write the first letter to ${username ?? "this player"}.` : "Loading…"}
        </T>
      )}
      <ReportSheet target={target} onClose={() => setTarget(null)} />
    </ScrollView>
  );
}

const s = StyleSheet.create({
  lord: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingVertical: 6,
    paddingHorizontal: space.md,
    backgroundColor: "#2b3550",
  },
  rank: { color: colors.pale },
  write: { padding: space.sm, backgroundColor: colors.maroonDark },
  list: { flexGrow: 1, gap: space.md, padding: space.md },
  letter: { maxWidth: "85%", alignSelf: "flex-start", gap: 3 },
  mine: { alignSelf: "flex-end", alignItems: "flex-end" },
});
