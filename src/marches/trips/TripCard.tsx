/*
 * Draws one trip as a card, with its state and countdown above and its target and buttons below.
 * The same card serves enemy trips, for which it leaves out company, load, speeding up and
 * recalling, and keeps the button that shows the target on the map. The texts come from helpers
 * that work on the march; the parts that need the clock or the gems read them on their own.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import { canRecallTrip, tripBoostCost } from "@/rules";
import { Button, Chunky, type Variant } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Countdown } from "@/ui/meters";
import { Paper } from "@/ui/panels";
import { Disc } from "@/ui/pictures/Disc";
import { unbroken } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";
import { tripCompany, tripEmoji, tripLabel, tripLoad } from "./tripTexts";
import { useBoost } from "./useBoost";
import { useTargetLabel } from "./useTargetLabel";

type Props = {
  march: March;
  /** Another player's trip, which heads for this Playhouse. */
  enemy?: boolean;
};

export function TripCard({ march, enemy }: Props) {
  const { phase, targetX, targetY } = march;
  const target = useTargetLabel(march);
  // Returning is asked first, so a trip on its way back is blue even when it is an enemy's.
  const rim = phase === "returning" ? colors.blue : enemy ? colors.red : colors.outline;
  // Holds a text for each resource with more than 0 aboard; an empty list leaves out the whole
  // row.
  const load = tripLoad(march);
  const place = unbroken(`(${targetX}, ${targetY})`);
  return (
    <Paper style={s.card}>
      <View style={s.row}>
        <Disc size={52} color={colors.white} rim={rim} rimWidth={3.5}>
          <Glyph icon={tripEmoji(march)} size={28} />
        </Disc>
        <View style={s.state}>
          <Progress
            march={march}
            label={enemy ? `${march.playerName} is coming` : tripLabel(march)}
          />
          {!enemy && (
            <T dim size={13} numberOfLines={1}>
              {tripCompany(march)}
            </T>
          )}
          {!enemy && load.length > 0 && (
            <View style={s.load}>
              {load.map((resource) => (
                <T key={resource} dim size={13}>
                  {resource}
                </T>
              ))}
            </View>
          )}
        </View>
      </View>
      <View style={s.target}>
        <T bold numberOfLines={2} style={s.label}>
          {target ? `${target} ${place}` : place}
        </T>
        <View style={s.actions}>
          {!enemy && <BoostButton march={march} />}
          {!enemy && canRecallTrip(march) && <RecallButton march={march} />}
          <PillButton
            icon="eye"
            variant="white"
            label="Show on the map"
            onPress={() => showOnMap(targetX, targetY)}
          />
        </View>
      </View>
    </Paper>
  );
}

/**
 * A stationed trip shows its label alone, without a countdown. The clock is read before that
 * return, because a hook may not be skipped when the phase changes.
 */
function Progress({ march, label }: { march: March; label: string }) {
  const now = useNow();
  const { phase, phaseStartedAt, phaseEndsAt } = march;
  if (phase === "stationed") {
    return (
      <T bold numberOfLines={2}>
        {label}
      </T>
    );
  }
  return (
    <Countdown
      label={label}
      startedAt={phaseStartedAt}
      endsAt={phaseEndsAt}
      now={now}
      color={phase === "returning" ? colors.blue : colors.gold}
    />
  );
}

function BoostButton({ march }: { march: March }) {
  const gems = useGame(({ me }) => me?.resources.gems ?? 0);
  const { armed, press } = useBoost(march.id);
  const cost = tripBoostCost(march, useNow());
  // A trip that can't be sped up gets no button at all. This comes after the hooks, which must run
  // at every render.
  if (cost === null) return null;
  // With a cost of 5 the title goes from "2× 💎5" to "Pay 💎5?" once armed. Fewer gems than the cost
  // disable it in both states.
  return (
    <Button
      small
      title={armed ? `Pay 💎${cost}?` : `2× 💎${cost}`}
      icon={armed ? undefined : "⚡"}
      variant={armed ? "go" : "primary"}
      disabled={gems < cost}
      onPress={press}
    />
  );
}

function RecallButton({ march }: { march: March }) {
  // Takes only the runner from useBusy and skips the busy value, so this button looks the same
  // while the recall is under way.
  const [, run] = useBusy();
  return (
    <PillButton
      icon="↩️"
      variant="primary"
      label={march.phase === "waiting" ? "Call off" : "Recall"}
      onPress={() => run(() => useGame.getState().recall(march.id))}
    />
  );
}

type PillProps = { icon: string; variant: Variant; label: string; onPress: () => void };

/**
 * The icon is taken out of the props because it is drawn as the button's content. The label goes
 * on to Chunky with the rest, as the button shows no words.
 */
const PillButton = ({ icon, ...button }: PillProps) => (
  <Chunky small {...button} style={s.pill} faceStyle={s.pillFace}>
    <Glyph icon={icon} size={20} />
  </Chunky>
);

/**
 * The card has no padding of its own, so the target's darker strip reaches its edges. The label
 * asks for 170: where the buttons don't fit beside that, they wrap below it, and the auto margin
 * keeps them at the right. The pills may shrink from 48 down to 38, which is why their faces have
 * no side padding.
 */
const s = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
  state: { flex: 1, gap: 3 },
  load: { flexDirection: "row", flexWrap: "wrap", columnGap: 6 },
  // the buttons go below the target where it would be cut
  target: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 7,
    backgroundColor: colors.parchmentDark,
  },
  label: { flexGrow: 1, flexBasis: 170 },
  actions: { flexDirection: "row", gap: 6, maxWidth: "100%", marginLeft: "auto" },
  pill: { width: 48, minWidth: 38, flexShrink: 1 },
  pillFace: { paddingHorizontal: 0 },
});
