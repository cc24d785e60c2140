/*
 * Shows who is playing and which ways back into the account are linked, and lets the player add or
 * remove them. Everything on display is read from `me` in the game store, so a row changes once
 * the store does. Linking Apple or Google happens right here: a token is fetched, then handed to
 * the store's `linkProvider`, and a toast tells how it went. Email, password, unlinking and
 * signing out are only requested through `onOpen`, which names the dialog for the parent to show.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import { appleAvailable, appleIdentityToken } from "@/client/phone/signInProviders";
import { currentSession } from "@/client/server/sessionNumber";
import type { Provider } from "@/client/session";
import { CoachSpot } from "@/ui/coach";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button } from "@/ui/controls/buttons";
import { Avatar } from "@/ui/pictures/Avatar";
import { Icon, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import type { OpenDialog } from "./dialogs/AccountDialog";
import { GoogleSignIn } from "./GoogleSignIn";
import { googleAvailable } from "./googleToken";
import { messageOf } from "./messageOf";
import { MethodRow, Section } from "./settingsParts";

/**
 * As a Record over Provider, this fails to compile when a provider is added without its message.
 */
const LINKED: Record<Provider, string> = {
  google: "Google is linked: your Playhouse is safe!",
  apple: "Apple is linked: your Playhouse is safe!",
};

/**
 * Both providers end here once they have a token. A failure is caught and shown as a toast, so
 * callers need no handling of their own.
 */
async function link(method: Provider, token: string) {
  const { linkProvider, showToast } = useGame.getState();
  // Noted before the wait, to be compared with the number after it.
  const session = currentSession();
  try {
    await linkProvider(method, token);
    // The player may have changed while the request was under way; the success message would then
    // appear to somebody it is not about.
    if (session !== currentSession()) return;
    haptic("success");
    showToast(LINKED[method], "info");
  } catch (failure) {
    showToast(messageOf(failure, "Could not link it"));
  }
}

async function linkApple() {
  // A rejected request for the token becomes null, and null ends the attempt without a toast.
  // Failures of the linking itself are reported by `link`.
  const token = await appleIdentityToken().catch(() => null);
  if (token) await link("apple", token);
}

/** Who is playing here, and how they get back in. */
export function AccountSection({ onOpen }: { onOpen: (dialog: OpenDialog) => void }) {
  const me = useGame((game) => game.me);
  // The Apple row stays hidden until the phone has answered that Apple sign-in is available.
  const [apple, setApple] = useState(false);
  useEffect(() => {
    // The empty dependency list asks once, when the section mounts.
    appleAvailable().then(setApple);
  }, []);
  // Has to stay below the hooks: React needs the same hooks in the same order on every render,
  // with or without a player.
  if (!me) return null;

  const { account } = me;
  // Takes the provider first and gives back the press handler, so `unlink("apple")` in a row does
  // nothing until pressed, and then only opens the dialog. A linked row gets this handler in place
  // of the one that links. That is also why the Google row is disabled only while unlinked and not
  // ready: unlinking does not use `start`.
  const unlink = (method: Provider) => () => onOpen({ dialog: "unlink", method });
  return (
    <Section title="Account">
      <View style={s.player}>
        <Avatar avatar={me.avatar} size={56} />
        <View style={s.name}>
          <T display size={20} numberOfLines={1} style={s.ink}>
            {me.username}
          </T>
          <SafetyChip guest={account.guest} />
        </View>
      </View>
      {account.guest && (
        <T size={13} style={s.warning}>
          Lose this phone and you lose your Playhouse! Link an email, Apple or Google so you can
          always get back in, on any phone.
        </T>
      )}
      <CoachSpot id="settings:email" when={!account.email} style={s.ways}>
        <MethodRow
          mark="✉"
          color="#3a4558"
          label={account.email || "Add email & password"}
          linked={!!account.email}
          onPress={() => onOpen({ dialog: "email" })}
        />
        {apple && (
          <MethodRow
            color="#000000"
            label={account.apple ? "Apple linked" : "Sign in with Apple"}
            linked={!!account.apple}
            onPress={account.apple ? unlink("apple") : linkApple}
          />
        )}
        {googleAvailable() && (
          <GoogleSignIn onToken={(token) => link("google", token)}>
            {(start, ready) => (
              <MethodRow
                mark="G"
                color="#3b5bdb"
                label={account.google ? "Google linked" : "Sign in with Google"}
                linked={!!account.google}
                disabled={!ready && !account.google}
                onPress={account.google ? unlink("google") : start}
              />
            )}
          </GoogleSignIn>
        )}
      </CoachSpot>
      <ButtonPair minWidth={170}>
        {account.hasPassword && (
          <Button
            small
            variant="white"
            icon="🔑"
            title="Change password"
            onPress={() => onOpen({ dialog: "password" })}
          />
        )}
        <Button
          small
          variant="primary"
          icon="🚪"
          title={account.guest ? "Switch player" : "Disconnect device"}
          onPress={() => onOpen({ dialog: "signout" })}
        />
      </ButtonPair>
    </Section>
  );
}

/**
 * Red with a warning for a guest, green with a check mark otherwise. It goes by `guest` alone, not
 * by which methods are linked.
 */
function SafetyChip({ guest }: { guest: boolean }) {
  return (
    <View style={[s.chip, { backgroundColor: guest ? colors.red : colors.greenDark }]}>
      {guest ? <Icon name="warning" size={15} /> : <Mark mark="check" size={13} />}
      <T bold size={12} style={s.chipText}>
        {guest ? "Guest: only on this phone" : "Saved to your account"}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  ways: { gap: space.md },
  player: { flexDirection: "row", alignItems: "center", gap: space.md },
  name: { flex: 1, alignItems: "flex-start", gap: 4 },
  ink: { color: colors.heading },
  warning: { color: colors.redDark },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
  },
  chipText: { color: colors.white },
});
