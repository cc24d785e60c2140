/*
 * Shows the reader's own profile from the game state, without fetching anything, and opens the
 * sheets that change it. A single state value names the open sheet; the portrait, the pencil by
 * the name and the helpers button set it, and each sheet gets the same close function to clear it.
 * The other buttons lead to other screens.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { HelpersSheet } from "@/buildings/HelpersSheet";
import { useGame } from "@/client/game";
import { GamePopup } from "@/ui/popups/GamePopup";
import { space } from "@/ui/theme";
import { goBack, replaceScreen } from "@/ui/ways/goTo";
import { openPlace } from "@/ui/ways/places";
import { rankName } from "../clan/ranks";
import { HeaderButton } from "../HeaderButton";
import { Page } from "../Page";
import { AvatarPicker } from "./AvatarPicker";
import { BuddyInfoBox } from "./BuddyInfoBox";
import { BoxText, ProfileBox } from "./ProfileBox";
import { ProfileHeader } from "./ProfileHeader";
import { ProfilePanel } from "./ProfilePanel";
import { RenameSheet } from "./RenameSheet";

/**
 * Used with or without a clan: the role box below invites a player who has none to find one
 * through this same way.
 */
const seeClan = () => replaceScreen("/clan");

/** The player's own card. */
export function ProfileScreen() {
  const me = useGame((game) => game.me);
  // One value instead of three flags, so no two sheets can be open at once.
  const [open, setOpen] = useState<"avatar" | "name" | "helpers" | null>(null);
  // Stands after the hooks, since React needs them to run in the same order on each render. Past
  // this point me is there, and the parts below need no check for it.
  if (!me) return null;

  // Clearing the value unmounts the sheet, so the next RenameSheet starts from the current name
  // and not from what was typed before.
  const close = () => setOpen(null);
  // May be empty, hence the badge of 0 and the fallback text for the role.
  const { clan } = me;
  return (
    <GamePopup
      screen
      tall
      title="Player profile"
      overlay={
        <>
          {open === "avatar" && <AvatarPicker onClose={close} />}
          {open === "name" && <RenameSheet onClose={close} />}
          {open === "helpers" && <HelpersSheet onClose={close} />}
        </>
      }
      onClose={goBack}
    >
      <Page>
        <ProfileHeader
          coach
          sameClan
          avatar={me.avatar}
          onAvatar={() => setOpen("avatar")}
          name={me.username}
          onName={() => setOpen("name")}
          clan={clan}
          power={me.power}
          castle={{ x: me.castleX, y: me.castleY }}
          left={
            <>
              <HeaderButton
                icon="🛡️"
                label="Clan"
                badge={clan ? clan.chests + clan.requests : 0}
                onPress={seeClan}
              />
              <HeaderButton
                icon="🏆"
                label="Rankings"
                onPress={() => replaceScreen("/tasks?event=realm")}
              />
            </>
          }
          right={
            <>
              <HeaderButton
                icon="✉️"
                label="Mail"
                badge={me.unreadLetters}
                onPress={() => openPlace("letters")}
              />
              <HeaderButton icon="⚙️" label="Settings" onPress={() => replaceScreen("/settings")} />
            </>
          }
        />
        <View style={s.boxes}>
          <ProfileBox title="Clan role" style={s.role} onPress={seeClan}>
            <BoxText>{rankName(clan?.rank) ?? "🐝 No clan yet: find one!"}</BoxText>
          </ProfileBox>
          <View style={s.buddies}>
            <BuddyInfoBox mine lordId={me.id} />
          </View>
        </View>
        <ProfilePanel me={me} onHelpers={() => setOpen("helpers")} />
      </Page>
    </GamePopup>
  );
}

/**
 * The boxes stand side by side from 380 plus the gap upwards and wrap below that. Spare width is
 * split one to two: of 90 left over, the role gets 30 and the buddies 60.
 */
const s = StyleSheet.create({
  // below each other on phones, where the lines of the buddies need the whole width
  boxes: { flexDirection: "row", flexWrap: "wrap", gap: space.sm },
  role: { flexGrow: 1, flexBasis: 120 },
  buddies: { flexGrow: 2, flexBasis: 260 },
});
