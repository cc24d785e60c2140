/*
 * Draws one chat message: the picture, the writer's name, then either the words in a bubble or a
 * button for a shared report, and the age below. Own lines are mirrored to the other side and lead
 * to the player's own profile, while those of others lead to the writer. Complaints and reports
 * are handed up through the two callbacks, since the sheet and window for them belong to the room
 * and not to a line.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import type { ChatMessage } from "@/client/records/talk";
import { CoordText } from "@/marches/places/CoordText";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { openLord, openPlace } from "@/ui/ways/places";
import { Age, Bubble } from "../Bubble";
import type { ReportTarget } from "../ReportSheet";

type Props = {
  line: ChatMessage;
  mine: boolean;
  /** In the clan's own room everybody has the same tag. */
  inClan: boolean;
  /**
   * Both callbacks must stay the same function between renders. `memo` compares props by identity,
   * so a fresh arrow function for each render would draw every line anew with each message.
   */
  onComplain: (target: ReportTarget) => void;
  /**
   * The promise has to last until the report is loaded or has failed, because the button's busy
   * state follows it.
   */
  onOpenReport: (reportId: number) => Promise<void>;
};

/** One line of a room, with who said it. */
export const ChatLine = memo(function ChatLine({
  line,
  mine,
  inClan,
  onComplain,
  onOpenReport,
}: Props) {
  const { id, playerId, username, avatar, clanTag, ruler, text, reportId, createdAt } = line;
  // Takes the words along with the message id, so the report sheet can quote the line without
  // looking it up.
  const complain = () => onComplain({ playerId, username, chatId: id, text });
  return (
    <View testID="chat:line" style={[s.row, mine && s.mirrored]}>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel={`${username}'s profile`}
        onPress={() => (mine ? openPlace("profile") : openLord(playerId))}
      >
        <Avatar avatar={avatar} size={52} />
      </Pressy>
      <View style={[s.words, mine && s.atEnd]}>
        <View style={s.writer}>
          {ruler && <Icon name="crown" size={16} />}
          <T bold size={13} numberOfLines={1} style={mine ? s.myName : s.name}>
            {clanTag && !inClan ? `[${clanTag}] ${username}` : username}
          </T>
        </View>
        {reportId != null ? (
          <OpenReport onOpen={() => onOpenReport(reportId)} />
        ) : (
          <Bubble
            tail
            mine={mine}
            label={`Report or block ${username}`}
            onPress={mine ? undefined : complain}
          >
            {/* many short rows would push all other lines off the screen */}
            <CoordText text={text.replace(/\s+/g, " ")} />
          </Bubble>
        )}
        <Age light at={createdAt} />
      </View>
    </View>
  );
});

/**
 * A component of its own, so that each shared report has its own busy state and lines of plain
 * text carry none.
 */
function OpenReport({ onOpen }: { onOpen: () => Promise<void> }) {
  const [busy, run] = useBusy();
  return (
    <Button
      small
      variant="info"
      icon="📜"
      title="Open report"
      busy={busy}
      onPress={() => run(onOpen)}
    />
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", gap: space.md },
  mirrored: { flexDirection: "row-reverse" },
  words: { flexShrink: 1, alignItems: "flex-start", gap: 3 },
  atEnd: { alignItems: "flex-end" },
  writer: { flexDirection: "row", alignItems: "center", gap: 4 },
  name: { flexShrink: 1, color: "#b9c8e4" },
  myName: { flexShrink: 1, color: "#b7ee9a" },
});
