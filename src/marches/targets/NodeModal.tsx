/*
 * Fills the shared target sheet for something that babies can gather, either a resource tile with
 * a running amount or a treasure pile with fixed contents. The node's occupiedBy leads to the trip
 * working there, and that trip decides both the action below and how the amount runs down. The
 * target card adds the lesson lock and the full amount.
 */
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { isTreasurePile, liveNodeAmount, TREASURE_PILE_INFO } from "@/rules";
import { nodeSprite } from "@/ui/pictures/sprites";
import { formatNumber } from "@/ui/text/format";
import { colors } from "@/ui/theme";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { nodeName } from "../trips/tripTexts";
import { Meter } from "./Meter";
import { TripBubble } from "./StatBubble";
import { LessonLock, Notice, RecallAction, TargetAction } from "./TargetAction";
import { TargetSheet } from "./TargetSheet";
import { useTargetCard } from "./useTargetCard";

type Props = { node: WorldObject; onGather: () => void; onClose: () => void };

/** A resource tile or a treasure pile. */
export function NodeModal({ node, onGather, onClose }: Props) {
  const { subtype, occupiedBy } = node;
  const news = useTargetCard(node);
  // The occupying trip may not be among the known marches. It is then undefined though the node is
  // taken, and the notice goes without a name.
  const trip = useGame(({ marches }) => (occupiedBy ? marches[occupiedBy] : undefined));
  // With neither a trip nor a player this compares undefined with undefined and is true, so it
  // counts only together with a trip.
  const mine = useGame(({ me }) => trip?.playerId === me?.id);
  const pile = isTreasurePile(subtype);
  const lock = pile ? undefined : news.card?.lock;
  // Passed to the recall, whose answer can come after the sheet has gone.
  const closeOwn = useOwnClose(onClose);

  // The order matters: the player's own trip can be recalled even where a lock applies, and a lock
  // is told before somebody else's gathering. Only a free, unlocked node offers the gather button.
  const action = () => {
    if (trip && mine) {
      const text = pile ? "Your babies are on it" : "Your babies are gathering here";
      return <RecallAction march={trip} text={`⛏️ ${text}: done in `} onRecalled={closeOwn} />;
    }
    if (lock) return <LessonLock text={lock} target={node} />;
    if (occupiedBy) {
      return <Notice text={`🚩 Being gathered${trip ? ` by ${trip.playerName}` : ""}`} />;
    }
    return <TargetAction verb="GATHER!" variant="go" onPress={onGather} />;
  };
  return (
    <TargetSheet
      title={(nodeName(subtype) ?? "Treats").toUpperCase()}
      target={node}
      sprite={nodeSprite(subtype)}
      spriteHeight={130}
      color={pile ? colors.gold : subtype === "gems" ? colors.purple : colors.green}
      news={news}
      meter={
        pile ? <Treasure kind={subtype} /> : <Left node={node} trip={trip} full={news.card?.full} />
      }
      bubbles={<TripBubble target={node} />}
      action={action()}
      onClose={onClose}
    />
  );
}

type LeftProps = { node: WorldObject; trip?: March; full?: number };

/** Runs down while somebody gathers here. */
function Left({ node, trip, full = node.amount }: LeftProps) {
  // Without a card the full amount is the node's own. With 300 left of 400 the bar stands at 0.75
  // and the text ends in "75%"; a full amount of 0 gives an empty bar instead of a division by
  // zero.
  const left = liveNodeAmount(node, trip, useNow(250));
  const fraction = full > 0 ? left / full : 0;
  const value = `${formatNumber(left)} · ${Math.round(100 * fraction)}%`;
  return <Meter label="LEFT" value={value} fraction={fraction} color={colors.gold} />;
}

/**
 * The bar is full at all times, since the text names the contents and not a remainder.
 */
function Treasure({ kind }: { kind: keyof typeof TREASURE_PILE_INFO }) {
  const { emoji, holds } = TREASURE_PILE_INFO[kind];
  return <Meter label="TREASURE" value={`${emoji} ${holds}`} fraction={1} color={colors.gold} />;
}
