/*
 * Shows the notification settings: a banner about the phone's permission, a master switch and a
 * switch per kind. The switches draw the account's saved choices with the player's unanswered
 * changes laid over them, so a press shows at once. Every change, single or for all kinds, goes
 * through `change` to the store's `setNotify`. The banner keeps its own status, apart from the
 * switches, and asks again when the app becomes active.
 */
import { useEffect, useState } from "react";
import { Linking, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useAppActive } from "@/client/live";
import { pushStatus, registerForPush, type PushStatus } from "@/client/phone/push";
import { NOTIFY_KINDS, notifyEnabled, type NotifyKind } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { Toggle } from "@/ui/controls/Toggle";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { Section, SwitchRow } from "./settingsParts";

type Switches = Partial<Record<NotifyKind, boolean>>;

/**
 * The switches as the player has set them. The answer to one knows nothing yet of the next, which would
 * spring back for a moment.
 */
function useSwitches() {
  const notify = useGame((game) => game.me?.account.notify);
  // Changes sent but not yet answered, oldest first.
  const [unanswered, setUnanswered] = useState<Switches[]>([]);
  async function change(switches: Switches) {
    // The updater form matters here: several changes can be under way, and each must build on the
    // latest list.
    setUnanswered((all) => [...all, switches]);
    await useGame.getState().setNotify(switches);
    // Compares by object identity, so an answer removes its own entry even when another waiting
    // change has equal contents.
    setUnanswered((all) => all.filter((one) => one !== switches));
  }
  // Later objects win: with `{ milk: true }` saved and `{ milk: false }` unanswered, milk shows as
  // off. A missing `notify` is skipped by `Object.assign`, and the fresh target keeps the store's
  // object unchanged.
  return [Object.assign({}, notify, ...unanswered) as Switches, change] as const;
}

/** The phone's own permission, and one switch for each kind of notification. */
export function NotificationsSection() {
  const [switches, change] = useSwitches();
  // A kind may be absent from the switches, so the answer comes from `notifyEnabled` and not from
  // the bare value.
  const isOn = (key: NotifyKind) => notifyEnabled(switches, key);
  // All kinds go in one object, which makes one call and one unanswered entry instead of one for
  // each kind.
  const switchAll = (on: boolean) =>
    change(Object.fromEntries(NOTIFY_KINDS.map(({ key }) => [key, on])));

  return (
    <Section
      title="Notifications"
      right={
        <Toggle
          label="All notifications"
          value={NOTIFY_KINDS.every(({ key }) => isOn(key))}
          onChange={switchAll}
        />
      }
    >
      <PushBanner />
      {NOTIFY_KINDS.map(({ key, emoji, name, about }) => (
        <SwitchRow
          key={key}
          icon={emoji}
          title={name}
          about={about}
          value={isOn(key)}
          onChange={(on) => change({ [key]: on })}
        />
      ))}
    </Section>
  );
}

/** Says what keeps this phone from showing notifications. */
function PushBanner() {
  // Undefined until the first answer, which draws no banner.
  const [status, setStatus] = useState<PushStatus>();
  const active = useAppActive();
  // Runs on mount and whenever `active` changes. A failed query is ignored and leaves the last
  // known status standing.
  useEffect(() => {
    // the player may come back from the phone's settings
    if (active) pushStatus().then(setStatus, () => {});
  }, [active]);

  // The token is read at the press, so it is the current one. The answer becomes the new status: a
  // refusal swaps this banner for the one that leads to the phone's settings.
  async function turnOn() {
    const { token } = useGame.getState();
    if (token) setStatus(await registerForPush(token, "now"));
  }

  switch (status) {
    case "denied":
      return (
        <Banner
          text="Notifications are turned off for Snoozle Burrowlands in your phone's settings."
          action="Open settings"
          onPress={() => Linking.openSettings()}
        />
      );
    case "undetermined":
      return (
        <Banner
          text="Let the babies tell you when things are done, or when someone comes knocking!"
          action="Turn on"
          onPress={turnOn}
        />
      );
    // Without an action there is no button, as the player can do nothing about it here.
    case "unavailable":
      return <Banner text="This build of the game can’t get notifications yet." />;
    default:
      return null;
  }
}

type BannerProps = { text: string; action?: string; onPress?: () => void };

/**
 * The button needs both its title and its handler; with one of them missing just the text is
 * drawn.
 */
function Banner({ text, action, onPress }: BannerProps) {
  return (
    <View style={s.banner}>
      <T size={13} style={s.text}>
        {text}
      </T>
      {action && onPress && <Button small title={action} onPress={onPress} />}
    </View>
  );
}

const s = StyleSheet.create({
  banner: {
    gap: space.sm,
    padding: 10,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: "#e6c45a",
    backgroundColor: "#fff4c9",
  },
  text: { color: colors.heading },
});
