/*
 * Draws a card for one trip: its owner, where it goes, how far it has come and, for the player's
 * own trips, buttons to recall it or speed it up. The parent picks the march and handles closing
 * and looking at the target; the card holds no choice of its own about them. The way and the
 * actions read the clock separately, so the head with name and face need not follow each tick.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import { canRecallTrip, tripBoostCost, troopCount } from "@/rules";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button, RoundButton } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { ProgressBar } from "@/ui/meters";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { useLow, useTight } from "@/ui/scale";
import { formatDuration, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { followTexts } from "./followTexts";
import { useBoost } from "./useBoost";
import { useTargetLabel } from "./useTargetLabel";

type Props = {
  march: March;
  mine: boolean;
  /** Stops following. */
  onClose: () => void;
  /**
   * Gets the target's map coordinates when the place is pressed.
   */
  onLook: (x: number, y: number) => void;
};

/** Stands over the map while its camera follows a trip. */
export function MarchFollowCard({ march, mine, onClose, onLook }: Props) {
  const { tag, avatar } = useOwner(march.playerId, mine);
  // On a low screen the face is left out, and with it the room that the card and its head keep for
  // it.
  const faceless = useLow();
  return (
    <View style={[s.card, !faceless && s.faced]}>
      <View style={[s.head, !faceless && s.underFace]}>
        <T display light center size={19} numberOfLines={1} style={s.name}>
          {tag && (
            <T display light size={19} style={s.tag}>
              {`[${tag}] `}
            </T>
          )}
          {march.playerName}
        </T>
        <T display light size={15} style={s.babies}>
          {`${formatNumber(troopCount(march.troops))} babies`}
        </T>
      </View>
      <View style={s.body}>
        <Way march={march} onLook={onLook} />
        {mine && <Actions key={march.id} march={march} />}
      </View>
      {!faceless && <Avatar avatar={avatar} size={AVATAR} style={s.avatar} />}
      <View style={s.close}>
        <RoundButton icon="✖" variant="danger" size={34} label="Stop following" onPress={onClose} />
      </View>
    </View>
  );
}

/** Other players are known by their Playhouse, where that part of the map is loaded. */
function useOwner(playerId: number, mine: boolean) {
  // Both store reads come before the first return, since hooks must run in the same order at each
  // render, even if mine changes.
  const me = useGame((game) => game.me);
  // For an own trip the selector stops at false and spares the search through the loaded objects.
  // Otherwise it looks for the castle whose ownerId is the trip's player.
  const castle = useGame(
    ({ objects }) =>
      !mine &&
      Object.values(objects).find(({ kind, ownerId }) => kind === "castle" && ownerId === playerId),
  );
  // The player's own tag and avatar come from their record, so they show even when their castle is
  // not among the loaded objects.
  if (mine) return { tag: me?.clan?.tag, avatar: me?.avatar };
  // With no castle found, tag and avatar are undefined: the name stands without a tag, and Avatar
  // gets no picture to show.
  return castle ? { tag: castle.clanTag, avatar: castle.avatar } : {};
}

function Way({ march, onLook }: Pick<Props, "march" | "onLook">) {
  const { phase, targetX, targetY } = march;
  // Null when nothing is known to stand at the target; the line is then left out and the
  // coordinates alone tell the place.
  const target = useTargetLabel(march);
  // For a leg from 0 to 100,000 ms, a now of 25,000 gives 75 seconds left and a progress of 0.25.
  // A returning trip whose fight still runs counts down to the fight's end with a full bar
  // instead.
  const { verb, event, seconds, progress } = followTexts(march, useNow(250));
  return (
    <>
      <View style={s.way}>
        <T bold style={s.ink}>
          {verb}
        </T>
        <Pressy
          accessibilityRole="button"
          accessibilityLabel="Show where it's going"
          hitSlop={8}
          style={s.place}
          onPress={() => onLook(targetX, targetY)}
        >
          <T bold light size={14}>{`X: ${targetX} Y: ${targetY} ›`}</T>
        </Pressy>
      </View>
      {target && (
        <T bold dim center numberOfLines={1}>
          {target}
        </T>
      )}
      <ProgressBar
        height={22}
        progress={progress}
        color={phase === "returning" ? colors.blue : colors.gold}
        text={`${event} ⏱ ${formatDuration(seconds)}`}
      />
    </>
  );
}

/**
 * The card gives this the trip's id as key. Following another trip therefore mounts it anew, and a
 * pending question or a running recall is not carried over to the wrong trip.
 */
function Actions({ march }: { march: March }) {
  const gems = useGame(({ me }) => me?.resources.gems ?? 0);
  const { armed, press } = useBoost(march.id);
  const [recalling, run] = useBusy();
  // Null means that the trip can't be sped up now; the button then stays in place, disabled and
  // without a price.
  const cost = tripBoostCost(march, useNow(250));
  // The question may still be armed when the cost turns null as time passes. Without the second
  // check the button would ask to pay null.
  const asks = armed && cost !== null;
  const tight = useTight();
  return (
    <ButtonPair minWidth={120}>
      <Button
        small
        slim
        title="RECALL"
        icon="↩️"
        variant="primary"
        disabled={!canRecallTrip(march)}
        busy={recalling}
        onPress={() => run(() => useGame.getState().recall(march.id))}
      />
      <Button
        small
        slim
        title={asks ? `Pay 💎${cost}?` : cost === null ? "SPEED UP" : `SPEED UP 💎${cost}`}
        icon={asks || tight ? undefined : "⚡"}
        variant={asks ? "go" : "info"}
        disabled={cost === null || gems < cost}
        onPress={press}
      />
    </ButtonPair>
  );
}

/**
 * Half of this, 42, is the margin above the card and how far the face sticks out of it. The head's
 * padding is 5 more, 47, so the name starts below the face. A new size moves all three along.
 */
const AVATAR = 84;
/** The face stands half above the card. */
const RISE = AVATAR / 2;

// as low as it can be: the trip that it tells of walks right below it
const s = StyleSheet.create({
  card: { width: "100%", maxWidth: 380, alignSelf: "center" },
  faced: { marginTop: RISE },
  // a gem hangs from the face's rim
  underFace: { paddingTop: RISE + 5 },
  head: {
    alignItems: "center",
    paddingVertical: 4,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    borderWidth: 3,
    borderBottomWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.woodLight,
    ...shadows.float,
  },
  name: { paddingHorizontal: space.md },
  tag: { color: "#7fe6ff" },
  babies: { color: colors.gold },
  body: {
    gap: 5,
    paddingHorizontal: space.md,
    paddingVertical: 7,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
    borderWidth: 3,
    borderTopWidth: 0,
    borderColor: colors.outline,
    backgroundColor: colors.cream,
  },
  way: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.sm },
  ink: { color: colors.navy },
  place: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: colors.wood,
  },
  avatar: { position: "absolute", top: -RISE, alignSelf: "center" },
  close: { position: "absolute", top: 8, right: 8 },
});
