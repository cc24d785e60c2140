/*
 * Shows the card of the Royal Crib and passes on what the player wants to do there. The state
 * comes in from outside as status, hold and open, while the player and the rallies come from the
 * store. cribActions turns all of these into buttons. A peek is sent from here and closes the card
 * when it succeeds; starting or joining a rally goes up through onHelp.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { CribHold } from "@/client/records/crib";
import type { Rally } from "@/client/records/trips";
import { CRIB_X, CRIB_Y } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { Picture } from "@/ui/pictures/Picture";
import { CRIB_SPRITE } from "@/ui/pictures/sprites";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { cribActions, cribLine, cribRally } from "./cribActions";
import { ActionRow, MEDAL, MedallionCard } from "./MedallionCard";

type Props = {
  /** How things stand there, in a few words. */
  status: string;
  /**
   * May be null, and then there is no object to peek at.
   */
  hold: CribHold | null;
  /** Clans may climb in now. */
  open: boolean;
  onHelp: (purpose: "rally" | "rallyJoin", rally?: Rally) => void;
  onClose: () => void;
};

/** The Royal Crib in the middle of the world. */
export function CribModal({ status, hold, open, onHelp, onClose }: Props) {
  const me = useGame((game) => game.me);
  const rallies = useGame((game) => game.rallies);
  const clan = me?.clan;
  // every snapshot brings the clan anew, and may mean other rallies
  useEffect(() => {
    if (clan) useGame.getState().loadRallies();
  }, [clan]);
  const closeOwn = useOwnClose(onClose);
  const [peeking, run] = useBusy();
  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (!me) return null;

  // Takes the id as an argument because the press has already checked that there is one. If scout
  // fails, the card stays open.
  const peek = (crib: number) =>
    run(async () => {
      if (await useGame.getState().scout(crib)) closeOwn();
    });
  // Locks the peek button while a request runs, and keeps any lock that cribActions has set.
  const actions = cribActions(hold, open, me, rallies).map((action) =>
    action.name === "peek" ? { ...action, disabled: action.disabled || peeking } : action,
  );
  return (
    <MedallionCard
      medallion={<Picture source={CRIB_SPRITE.source} style={s.crib} />}
      title="Royal Crib"
      subtitle={
        <T bold center size={14} style={s.status}>
          {status}
        </T>
      }
      actions={
        <ActionRow
          actions={actions}
          onPress={(name) => {
            // Without an object id the press does nothing.
            if (name === "peek") return hold?.objectId != null && void peek(hold.objectId);
            // Joining needs a rally to join, so the press is dropped if cribRally finds none.
            // Starting one goes through with rally undefined.
            const rally = name === "rallyJoin" ? cribRally(rallies, me) : undefined;
            if (name === "rally" || rally) onHelp(name, rally);
          }}
        />
      }
      location={`X: ${CRIB_X} Y: ${CRIB_Y}`}
      onClose={onClose}
    >
      <HoldLine hold={hold} open={open} />
    </MedallionCard>
  );
}

/**
 * Reads the clock here and not in CribModal, so that a tick redraws this line and not the whole
 * card.
 */
function HoldLine({ hold, open }: { hold: CribHold | null; open: boolean }) {
  return (
    <T bold center size={14} style={s.line}>
      {cribLine(hold, open, useNow())}
    </T>
  );
}

/**
 * With a MEDAL of 112 the top margin becomes 112 - 144 = -32: the picture reaches 32 higher, and
 * its lower edge stays where that of a usual medal is.
 */
const CRIB_H = 144;

const s = StyleSheet.create({
  // rises over the card by what it is taller than other medals
  crib: { height: CRIB_H, width: CRIB_H * CRIB_SPRITE.aspect, marginTop: MEDAL - CRIB_H },
  status: { color: colors.cream },
  line: {
    padding: 10,
    borderRadius: 12,
    color: colors.navy,
    backgroundColor: colors.cream,
    overflow: "hidden",
  },
});
