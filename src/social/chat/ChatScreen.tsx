/*
 * Puts the chat together: the header, the lines of the chosen room, and the bar to write in. The
 * room lives in the device settings, where both the header's tabs and a swipe change it, and
 * everything below follows from that one value. The bar either takes a message for the room on
 * screen or tells a muted player how long to wait.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { useSettings } from "@/client/phone/deviceSettings";
import { CoachSpot } from "@/ui/coach";
import { Swipe } from "@/ui/controls/Swipe";
import { ScreenBg } from "@/ui/panels";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { KeyboardRoom, useKeyboardUp } from "@/ui/windows/KeyboardRoom";
import { useDraft } from "../useDraft";
import { WriteBox } from "../WriteBox";
import { ChatHeader, showRoom } from "./ChatHeader";
import { ChatRoom } from "./ChatRoom";

const LONGEST_LINE = 300;

/** Where all players of the realm talk, and the members of a clan among themselves. */
export function ChatScreen() {
  const room = useSettings((settings) => settings.chatRoom);
  const inClan = room === "clan";
  // Only the clan's room without a clan has no bar, since nobody could receive the message.
  const hasClan = useGame(({ me }) => !!me?.clan);
  return (
    <KeyboardRoom>
      <ScreenBg>
        <ChatHeader room={room} />
        <Swipe style={s.room} onNext={() => showRoom("clan")} onPrev={() => showRoom("realm")}>
          <ChatRoom inClan={inClan} />
        </Swipe>
        {(hasClan || !inClan) && <InputBar inClan={inClan} />}
      </ScreenBg>
    </KeyboardRoom>
  );
}

function InputBar({ inClan }: { inClan: boolean }) {
  // one draft for both rooms: nothing typed is lost on the way
  const draft = useDraft({
    to: "chat",
    limit: LONGEST_LINE,
    gap: " ",
    list: useGame((game) => (inClan ? game.clanChat : game.chat)),
    // Sends to the room on screen, so a draft begun in the realm goes to the clan once the player
    // has switched there.
    post: (text) => useGame.getState().sendChat(text, inClan),
  });
  const { bottom } = useSafeAreaInsets();
  const typing = useKeyboardUp();
  const mutedUntil = useGame(({ me }) => me?.mutedUntil ?? 0);
  // Someone never muted has 0 here, which leaves a negative rest and so the writing box. The rest
  // is in milliseconds but formatDuration takes seconds: 90,000 becomes 90 and reads "1m 30s".
  const muteMs = mutedUntil - useNow(30_000);
  // With the keyboard up the screen's bottom edge is covered, so the inset is left out. Otherwise
  // the larger of the inset and the usual gap applies, not their sum.
  return (
    <View style={[s.bar, { paddingBottom: typing ? space.sm : Math.max(space.sm, bottom) }]}>
      {muteMs > 0 ? (
        <T bold center style={s.muted}>
          {`🤐 Your chat is paused for ${formatDuration(muteMs / 1000)} because other players reported you. Be kind!`}
        </T>
      ) : (
        <CoachSpot id="chat:input">
          <WriteBox
            draft={draft}
            placeholder={inClan ? "Say something to your clan…" : "Say something nice…"}
          />
        </CoachSpot>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  room: { flex: 1 },
  bar: { paddingTop: space.sm, paddingHorizontal: space.sm, backgroundColor: colors.woodDeep },
  muted: { padding: space.sm, color: colors.white },
});
