/*
 * Puts the wizard's picture beside a title and a text, with room for further content below. The
 * same note serves empty places on the board and, in its golden dress, the help for new players,
 * which stays until a button marks it as read.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSettings } from "@/client/phone/deviceSettings";
import { Button } from "@/ui/controls/buttons";
import { Avatar } from "@/ui/pictures/Avatar";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

/**
 * Golden notes are made for longer reading: the text is darker and not bold, and the wizard stands
 * at the top instead of the middle.
 */
type Props = { title: string; text: string; children?: ReactNode; golden?: boolean };

/** What the wizard has to say where no quest stands. */
export function BoardNote({ title, text, children, golden }: Props) {
  return (
    <View style={[s.note, golden && s.golden]}>
      <Avatar avatar="wizard" size={58} />
      <View style={s.words}>
        <T display size={16} style={s.title}>
          {title}
        </T>
        <T bold={!golden} size={14} style={golden ? s.title : s.text}>
          {text}
        </T>
        {children}
      </View>
    </View>
  );
}

const HELP =
  "A new quest starts every hour, and the biome quest lasts all day. Do what it asks to score points, fill the path to win up to three stars, and tap a star to collect its prize. Three stars put you on the ladder for an even bigger prize!";

/** How quests work, until the player has read it on this phone. */
export function QuestHelp() {
  // Subscribed through a selector, so the button's change to this setting draws the help again and
  // thereby removes it.
  const seen = useSettings((settings) => settings.questHelpSeen);
  if (seen) return null;
  // The handler reaches the store through getState, as it needs to write just at the press.
  return (
    <BoardNote golden title="QUESTS, LITTLE ONE!" text={HELP}>
      <Button
        small
        variant="primary"
        title="Got it!"
        style={s.button}
        onPress={() => useSettings.getState().set("questHelpSeen", true)}
      />
    </BoardNote>
  );
}

const s = StyleSheet.create({
  note: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: 18,
    borderWidth: 3,
    borderColor: "#e4dbf0",
    backgroundColor: colors.white,
  },
  golden: { alignItems: "flex-start", marginTop: 14, borderColor: colors.gold },
  words: { flex: 1, gap: 4 },
  title: { color: colors.heading },
  text: { color: colors.muted },
  button: { alignSelf: "flex-start", marginTop: 4 },
});
