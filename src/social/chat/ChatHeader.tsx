/*
 * Draws the bar above the chat, with a button out at either end and the tabs of the two rooms
 * between them. A pressed tab only writes the room into the device settings through showRoom. The
 * new room then comes back down as the `room` prop from the screen that reads those settings, so
 * the tabs keep no selection of their own.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useSettings } from "@/client/phone/deviceSettings";
import { RoundButton } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";

type Room = "realm" | "clan";

/**
 * Swipes on the chat screen go through here as well, so tabs and swipes cannot disagree about the
 * room. Choosing the room that is already shown sets the same value again.
 */
export const showRoom = (room: Room) => useSettings.getState().set("chatRoom", room);

/** The way out, and the two rooms. */
export function ChatHeader({ room }: { room: Room }) {
  const { top } = useSafeAreaInsets();
  // Undefined without a clan, and the tab then falls back to the shield title. With the tag NAP it
  // reads "[NAP] CLAN".
  const tag = useGame(({ me }) => me?.clan?.tag);
  return (
    <View style={[s.header, { paddingTop: top + space.sm }]}>
      <RoundButton icon="⬅️" size={42} label="Back" testID="chat:back" onPress={goBack} />
      <View role="tablist" style={s.tabs}>
        <RoomTab room="realm" shown={room} title="REALM" label="Realm chat" />
        <RoomTab
          room="clan"
          shown={room}
          title={tag ? `[${tag}] CLAN` : "🛡️ CLAN"}
          label="Clan chat"
        />
      </View>
      <RoundButton icon="✖" size={42} label="Close chat" onPress={goBack} />
    </View>
  );
}

type TabProps = { room: Room; shown: Room; title: string; label: string };

/**
 * `room` is the one this tab stands for and `shown` the one on screen; the tab is active when both
 * are equal, which decides its colours and what screen readers are told.
 */
function RoomTab({ room, shown, title, label }: TabProps) {
  const active = room === shown;
  return (
    <Pressy
      role="tab"
      aria-selected={active}
      accessibilityLabel={label}
      squish={0.96}
      style={[s.tab, active && s.active]}
      onPress={() => showRoom(room)}
    >
      {room === "realm" && <Icon name="chat" size={22} />}
      <T display size={15} numberOfLines={1} style={active ? s.dark : s.light}>
        {title}
      </T>
    </Pressy>
  );
}

const s = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingHorizontal: space.sm,
    paddingBottom: space.sm,
    backgroundColor: colors.woodDeep,
  },
  tabs: { flex: 1, flexDirection: "row", gap: 6 },
  tab: {
    flex: 1,
    minHeight: 42,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    paddingHorizontal: 6,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.woodLight,
  },
  active: { backgroundColor: colors.paper },
  dark: { color: colors.heading },
  light: { color: colors.white },
});
