/*
 * Shows the end of one chat room as a button, with the avatar of whoever wrote the last line
 * shown. The room follows the player's setting, but the clan's chat is used only while the player
 * has a clan; otherwise it is the common one. Blocked players are handed to lastLines together
 * with the room. An empty room gets an invitation to write, and its lines are requested once the
 * preview is mounted.
 */
import { memo, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useSettings } from "@/client/phone/deviceSettings";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { lastLines, speaker } from "./chatLines";

/** The last two lines of the room that the player chats in; the way to the Chat tab. */
export const ChatPreview = memo(function ChatPreview({ onPress }: { onPress: () => void }) {
  const chosen = useSettings((settings) => settings.chatRoom);
  // Undefined both when the common room is chosen and when a player without a clan has chosen the
  // clan's, so the two cases fall back to the common chat alike.
  const clanId = useGame((game) => (chosen === "clan" ? game.me?.clan?.id : undefined));
  const inClan = clanId !== undefined;
  const room = useGame((game) => (inClan ? game.clanChat : game.chat));
  const blocked = useGame((game) => game.me?.blocked);
  const lines = lastLines(room, blocked);

  useEffect(() => {
    // Read without subscribing: the effect should run when the room changes, not with each new
    // message. The clan's id is among its dependencies so that moving from one clan to another
    // checks again. A room that already has lines is not loaded.
    const { chat, clanChat, loadChat } = useGame.getState();
    if ((inClan ? clanChat : chat).length === 0) loadChat(inClan);
  }, [inClan, clanId]);

  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Chat"
      testID="chat"
      squish={0.97}
      style={s.box}
      onPress={onPress}
    >
      {lines.length > 0 ? (
        <Avatar avatar={lines[lines.length - 1].avatar} size={32} />
      ) : (
        <Icon name="chat" size={30} />
      )}
      <View style={s.lines}>
        {lines.length === 0 && (
          <T size={14} numberOfLines={1} style={s.empty}>
            {inClan ? "Say hello to your clan…" : "Say hello to everyone…"}
          </T>
        )}
        {lines.map((line) => (
          <T key={line.id} size={13} numberOfLines={1} style={s.line}>
            <T bold size={13} style={s.speaker}>
              {speaker(line, inClan)}
            </T>
            {line.text}
          </T>
        ))}
      </View>
    </Pressy>
  );
});

const s = StyleSheet.create({
  box: {
    flex: 1,
    height: 54,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: "#d39a55",
    backgroundColor: "#fffaf0",
  },
  lines: { flex: 1 },
  empty: { color: "#6b6f86" },
  line: { color: "#3d3f6e" },
  speaker: { color: "#6a3fd6" },
});
