/*
 * The lower part of a target's sheet: the button that acts on it, or the reason why it can't be
 * used together with a way forward. TargetAction weighs the live milk against the cost and sends a
 * short player to the refill popup instead of the action. LessonLock leads to the university, and
 * RecallAction calls back a trip that is already there. Notice is the shared box for the reasons,
 * also for callers with nothing to offer beside the text.
 */
import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveBrew, useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { BUILDINGS, nextLevelLesson, targetLimit } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button, Chunky, type Variant } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { BrewPopup } from "@/ui/popups/brew";
import { formatDuration, formatNumber, unbroken } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";

/**
 * Without milk the button shows no cost and goes straight to onPress.
 */
type ActionProps = {
  verb: string;
  variant: Variant;
  /** What one press drinks, as far as it is known. */
  milk?: number;
  onPress: () => void;
};

/** The big button of a target. Where milk is missing it leads to more of it. */
export function TargetAction({ verb, variant, milk, onPress }: ActionProps) {
  const live = useLiveBrew();
  const [refilling, setRefilling] = useState(false);
  // Both sides must be known before they are compared. Until then neither the cost nor the milk
  // line appears, and a press goes through to the action.
  const known = live !== null && milk !== undefined;
  // The notice rounds the milk down on purpose: with 9.9 of 10 it says 9, where rounding to the
  // nearest would claim 10 and contradict itself.
  const short = known && live.brew < milk;
  // Opened from the big button and from the small one in the notice. The popup hangs on this state
  // and not on being short, so it stays open when the milk passes the cost, until it is closed.
  const refill = () => setRefilling(true);
  return (
    <>
      <CoachSpot id="target:action" short={short}>
        <Chunky
          variant={variant}
          label={verb}
          faceStyle={s.face}
          onPress={short ? refill : onPress}
        >
          <T display light size={24}>
            {verb}
          </T>
          {known && (
            <View style={s.cost}>
              <Glyph icon="🍼" size={20} />
              <T display light size={17}>
                {milk}
              </T>
            </View>
          )}
        </Chunky>
      </CoachSpot>
      {short && (
        <Notice text={`Not enough milk: you have ${Math.floor(live.brew)}, this needs ${milk}`}>
          <Button small variant="white" icon="🍼" title="MILK CARTONS" onPress={refill} />
        </Notice>
      )}
      {known && !short && (
        <T bold center size={14} style={live.brew > live.cap ? s.plenty : s.quiet}>
          {`🍼 Milk ${formatNumber(live.brew)} / ${formatNumber(live.cap)}`}
        </T>
      )}
      {refilling && <BrewPopup need={milk} onClose={() => setRefilling(false)} />}
    </>
  );
}

type NoticeProps = { text: string; children?: ReactNode };

/** Why the action cannot be, and what helps. */
export const Notice = ({ text, children }: NoticeProps) => (
  <View style={s.notice}>
    <T bold size={14} style={s.reason}>
      {text}
    </T>
    {children}
  </View>
);

/** The player's lessons don't reach this target yet. */
export function LessonLock({ text, target }: { text: string; target: WorldObject }) {
  // The next lesson on the way to this target's limit, from the research done so far, or from none
  // while the player isn't known. If there is no such lesson, the university opens without one
  // picked.
  const lesson = useGame(({ me }) => nextLevelLesson(targetLimit(target), me?.research ?? {}));
  return (
    <Notice text={text}>
      <Button
        small
        variant="info"
        title={`📚 ${BUILDINGS.university.name.toUpperCase()}`}
        onPress={() => openPlace("university", lesson ? { lesson } : {})}
      />
    </Notice>
  );
}

type RecallProps = {
  /** The player's own trip, which is at work here. */
  march: March;
  /** Before the time that it still needs. */
  text: string;
  /** Called although the button may be gone by then: the map hears of a freed node first. */
  onRecalled: () => void;
};

export function RecallAction({ march, text, onRecalled }: RecallProps) {
  // Busy disables the button while the recall is under way, so a second press can't send another.
  const [busy, run] = useBusy();
  const recall = () =>
    run(async () => {
      // The store is read at the time of the press, without subscribing to it. A recall that
      // doesn't succeed leaves the sheet open and the button ready for another try.
      if (await useGame.getState().recall(march.id)) onRecalled();
    });
  return (
    <>
      <Remaining text={text} until={march.phaseEndsAt} />
      <Chunky variant="danger" label="RECALL" disabled={busy} faceStyle={s.face} onPress={recall}>
        <T display light size={22}>
          RECALL
        </T>
      </Chunky>
    </>
  );
}

/**
 * Holds the clock by itself, so that its ticks don't redraw the recall button.
 */
function Remaining({ text, until }: { text: string; until: number }) {
  const left = until - useNow();
  return (
    <T bold center>
      {text + unbroken(formatDuration(left / 1000))}
    </T>
  );
}

/**
 * The reason asks for 160 of width and grows from there; where a button no longer fits beside it,
 * the notice wraps it to the next line.
 */
const s = StyleSheet.create({
  face: { flexDirection: "row", gap: 10, minHeight: 52 },
  cost: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingHorizontal: 9,
    paddingVertical: 2,
    borderRadius: 14,
    backgroundColor: "rgba(0,0,0,0.25)",
  },
  notice: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: space.sm,
    padding: 10,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: "#f2a48d",
    backgroundColor: "#ffe1d6",
  },
  reason: { flexGrow: 1, flexBasis: 160, color: colors.redDark },
  quiet: { color: colors.slate },
  plenty: { color: colors.goldDark },
});
