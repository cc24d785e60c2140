/*
 * Asks for a confirmation before an action that ends the player's shield, and shows what is lost:
 * the time left and, where the caller gives one, the wait before the next shield. The action key
 * picks the wording and the icon from one table. Keep shield, the backdrop and the window's own
 * close all lead to onCancel, and the danger button alone leads to onConfirm. No open or closed
 * state is held here, so the owner mounts the warning and takes it away.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useAnimatedStyle } from "react-native-reanimated";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button } from "@/ui/controls/buttons";
import { useLoop } from "@/ui/motion/motion";
import { Disc } from "@/ui/pictures/Disc";
import { formatDuration, unbroken } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { CardBackdrop } from "@/ui/windows/WindowCard";
import { CastleInShield } from "./ShieldDome";

/** What brings the player's own shield down. */
const SHIELD_ACTIONS = {
  attack: { doing: "A pillow fight with another player", go: "Fight anyway", icon: "⚔️" },
  scout: { doing: "Peeking at another player", go: "Peek anyway", icon: "🔭" },
  teleport: { doing: "Floating your Playhouse away", go: "Float anyway", icon: "teleport" },
  help: { doing: "Sending helpers to a clan mate", go: "Help anyway", icon: "🛌" },
};

/**
 * The action is typed by the keys of the table above, so a new kind needs its row there before a
 * caller can name it.
 */
type Props = {
  action: keyof typeof SHIELD_ACTIONS;
  /** How long no new shield can go up afterwards. */
  lockMinutes?: number;
  /** Closing the warning is up to its owner, also then. */
  onConfirm: () => void;
  onCancel: () => void;
};

/** Asks before the player does what costs them their shield. */
export function ShieldWarning({ action, lockMinutes, onConfirm, onCancel }: Props) {
  // Left out or 0, lockMinutes hides the line about the wait. The Boolean around it matters for 0:
  // a bare `0 &&` would hand React the number itself, which React Native can't render outside a
  // text element.
  const { doing, go, icon } = SHIELD_ACTIONS[action];
  return (
    <GameWindow fade={false} onClose={onCancel}>
      <CardBackdrop onClose={onCancel}>
        <View style={s.card}>
          <View style={s.head}>
            <T display light center size={19}>
              🛡️ YOUR SHIELD WILL DROP!
            </T>
          </View>
          <ScrollView bounces={false} style={s.scroll}>
            <View style={s.picture}>
              <FailingShield />
              <Disc size={52} color={colors.red} style={s.badge}>
                <Glyph icon={icon} size={28} />
              </Disc>
            </View>
            <View style={s.texts}>
              <T bold center size={16}>
                {`${doing} brings your shield down right away.`}
              </T>
              <T center>
                You still have <TimeLeft /> of protection. It will pop, and other players can start
                pillow fights with your Playhouse until you put up a new shield.
              </T>
              {Boolean(lockMinutes) && (
                <T bold center style={s.warning}>
                  {`⛔ No new shield for ${lockMinutes} min after the pillow fight (call your babies back before it and you still can).`}
                </T>
              )}
            </View>
          </ScrollView>
          <View style={s.buttons}>
            <ButtonPair minWidth={105}>
              <Button title="Keep shield" variant="secondary" onPress={onCancel} />
              <Button title={go} variant="danger" onPress={onConfirm} />
            </ButtonPair>
          </View>
        </View>
      </CardBackdrop>
    </GameWindow>
  );
}

/**
 * Kept apart from the window so that the clock redraws these few words and not the whole card.
 */
function TimeLeft() {
  const until = useGame(({ me }) => me?.shieldUntil ?? 0);
  const left = until - useNow();
  return (
    <T bold style={s.warning}>
      {unbroken(formatDuration(left / 1000))}
    </T>
  );
}

/**
 * The steps take 160 + 220 + 600 = 980 ms together: a quick drop to a quarter, back to full, then
 * a slower sink to 0.7.
 */
const FLICKER = [
  { to: 0.25, ms: 160 },
  { to: 1, ms: 220 },
  { to: 0.7, ms: 600 },
];

/**
 * The opacity is handed over as the shield's style, apart from the castle. Reanimated applies it
 * without a React render for each frame. At 164 high the drawing leaves 3 above and below in the
 * 170 high picture box.
 */
function FailingShield() {
  const keep = useGame(({ me }) => me?.buildings.keep ?? 1);
  const flicker = useLoop(1, FLICKER);
  const failing = useAnimatedStyle(() => ({ opacity: flicker.value }));
  return <CastleInShield keepLevel={keep} height={164} shieldStyle={failing} />;
}

/**
 * The card and its scroll area may shrink, while head and buttons keep React Native's default of
 * not shrinking, so in a short window the middle scrolls and gives up its height first. The hidden
 * overflow cuts the head and the picture to the card's round corners.
 */
const s = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: "100%",
    maxWidth: 420,
    alignSelf: "center",
    borderRadius: 16,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.parchment,
    overflow: "hidden",
    ...shadows.float,
  },
  head: { padding: space.md, backgroundColor: colors.redDark },
  picture: {
    height: 170,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.grass,
  },
  badge: { position: "absolute", right: space.md, bottom: space.md },
  // a scroll view would grow to fill its parent
  scroll: { flexGrow: 0, flexShrink: 1 },
  texts: { gap: space.md, padding: space.lg, paddingBottom: 0 },
  buttons: { padding: space.lg },
  warning: { color: colors.redDark },
});
