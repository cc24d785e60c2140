/*
 * Turns a drafted trip into its last step before sending: the travel line, what stands in the way,
 * the auto fill switch and the send button. All of it is worked out anew at each render from the
 * errand, the draft and one shared `moment`; the state held here is the rally's wait and the open
 * popup. A tap on send goes straight to `onSend`, or by way of the shield popup when a shielded
 * player is bound for a castle.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { milkOf, useNow } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { isShielded } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button, Chunky } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { BrewPopup } from "@/ui/popups/brew";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { ShieldWarning } from "../shield/ShieldWarning";
import type { Draft, Errand } from "./draft";
import { blockersOf, canSend, footerLines, tripLine, type FooterLine } from "./footerLines";
import { isHome } from "./heroPick";
import { RallyWait } from "./RallyWait";
import { tripMode } from "./tripMode";

type Props = {
  errand: Errand;
  draft: Draft;
  me: PlayerState;
  /** The babies are being sent. */
  busy: boolean;
  /** The game picks the babies. */
  auto: boolean;
  /**
   * Gets the state that is wanted next, not the present one.
   */
  onAuto: (auto: boolean) => void;
  onPickHero: () => void;
  onSend: (waitMin: number) => void;
};

/** How long the trip takes, what keeps it at home, and the button that sends it. */
export function ComposerFooter({
  errand,
  draft,
  me,
  busy,
  auto,
  onAuto,
  onPickHero,
  onSend,
}: Props) {
  const { target, purpose } = errand;
  const { milk, lockMinutes } = draft;
  const now = useNow();
  const shielded = isShielded(me, now);
  // `onSend` gets this for every purpose, though the picker shows for rallies alone: a trip that
  // never showed it hands over 5.
  const [waitMin, setWaitMin] = useState(5);
  // One value for both popups, so they cannot be open together.
  const [open, setOpen] = useState<"milk" | "shield" | null>(null);

  // One snapshot for the blockers, the travel line and the footer lines, so that they judge by the
  // same time and milk.
  const moment = { now, milk: milkOf(me, now), shielded, heroesHome: me.heroes.some(isHome) };
  const ready = canSend(blockersOf(errand, draft, moment));
  const { send, face } = tripMode(target, purpose);
  // Both must hold: with a shield up, a trip to a node is sent at once, and so is one to a castle
  // without a shield.
  const raises = target.kind === "castle" && shielded;
  const close = () => setOpen(null);
  return (
    <View style={s.footer}>
      <T bold center size={16} style={s.info}>
        {tripLine(errand, draft, moment)}
      </T>
      {lockMinutes > 0 && (
        <Line tone="warning" text={`⛔ No shield for ${lockMinutes} min after the pillow fight`} />
      )}
      {purpose === "rally" && <RallyWait minutes={waitMin} onChange={setWaitMin} />}
      {footerLines(errand, draft, moment).map((line) => (
        <Line
          key={line.text}
          {...line}
          onPress={line.opens === "milk" ? () => setOpen("milk") : onPickHero}
        />
      ))}
      <View style={s.buttons}>
        <Chunky
          variant="white"
          style={s.button}
          faceStyle={s.auto}
          label={`AUTO FILL: ${auto ? "ON" : "OFF"}`}
          onPress={() => onAuto(!auto)}
        >
          <T display size={16} style={s.autoText}>
            {`AUTO FILL: ${auto ? "ON" : "OFF"}`}
          </T>
        </Chunky>
        <CoachSpot id="march:send" short={!ready && !busy} style={s.button}>
          <Button
            variant={face}
            title={busy ? "…" : milk > 0 ? `${send}  🍼${milk}` : send}
            testID="send"
            disabled={!ready || busy}
            onPress={() => (raises ? setOpen("shield") : onSend(waitMin))}
          />
        </CoachSpot>
      </View>
      {open === "milk" && <BrewPopup need={milk} onClose={close} />}
      {open === "shield" && (
        <ShieldWarning
          action={purpose === "reinforce" ? "help" : "attack"}
          lockMinutes={lockMinutes}
          onCancel={close}
          onConfirm={() => {
            close();
            // The footer may have rendered again while the popup stood open, so readiness is asked
            // once more; if it is gone, the popup closes and nothing is sent.
            if (ready) onSend(waitMin);
          }}
        />
      )}
    </View>
  );
}

/**
 * The footer hands `onPress` to each of its computed lines, but it counts only where `opens` is
 * set. The line about the shield lock has neither and stays plain text.
 */
function Line({ text, tone, opens, onPress }: FooterLine & { onPress?: () => void }) {
  const words = (
    <T bold center size={14} style={tone === "info" ? s.info : s.warning}>
      {text}
    </T>
  );
  if (!opens) return words;
  return (
    <Pressy accessibilityRole="button" hitSlop={6} onPress={onPress}>
      {words}
    </Pressy>
  );
}

const s = StyleSheet.create({
  footer: { gap: 6, padding: 10, backgroundColor: colors.cream },
  info: { color: "#6a44a8" },
  warning: { color: colors.redDark },
  buttons: { flexDirection: "row", gap: space.sm },
  button: { flex: 1 },
  // on the narrowest phones the last letters tell the most
  auto: { paddingHorizontal: 2 },
  autoText: { color: colors.navy },
});
