/*
 * Offers two buttons for the trips as a whole, one to speed them up for gems and one to recall
 * them. At each render the trips are filtered by what can be done with them, which gives the
 * counts, the price and the lists to act on. A press first goes through useArmed, whose armed
 * action turns that button's title into a question.
 */
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import { canRecallInBulk, tripBoostCost } from "@/rules";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button } from "@/ui/controls/buttons";
import { useArmed } from "@/ui/controls/useArmed";
import { useBusy } from "@/ui/controls/useBusy";
import { T } from "@/ui/text/Text";

const NONE: March[] = [];
type Action = "boost" | "recall";

/** Hurries all trips, or calls all home: one after the other, whatever becomes of each. */
export function MarchFooter() {
  const trips = useGame(({ me }) => me?.marches ?? NONE);
  const gems = useGame(({ me }) => me?.resources.gems ?? 0);
  const now = useNow();
  // One armed value serves both buttons, so at most one of them shows its question.
  const [armed, ask] = useArmed<Action>();
  const [busy, run] = useBusy();

  const slow = trips.filter((trip) => tripBoostCost(trip, now) !== null);
  // Trips that cost 3 and 5 gems give the title "2× 2 · 💎8". The filter above used the same now,
  // so no null is left here and the fallback just satisfies the type.
  const cost = slow.reduce((sum, trip) => sum + (tripBoostCost(trip, now) ?? 0), 0);
  const away = trips.filter(canRecallInBulk);

  // Makes the handler for one button, bound to the trips chosen at this render.
  const press = (action: Action, chosen: March[]) => () => {
    const { boostMarch, recall } = useGame.getState();
    const act = action === "boost" ? boostMarch : recall;
    const actOnAll = async () => {
      // Waits for one trip's call before the next starts, so they never run side by side.
      for (const { id } of chosen) await act(id);
    };
    ask(action, () => run(actOnAll));
  };
  const boosting = armed === "boost";
  const recalling = armed === "recall";
  return (
    <>
      <T bold center>
        All trips:
      </T>
      <ButtonPair minWidth={105}>
        <Button
          small
          slim
          title={
            boosting ? `Pay 💎${cost}?` : `2× ${slow.length}${slow.length ? ` · 💎${cost}` : ""}`
          }
          icon={boosting ? undefined : "⚡"}
          variant={boosting ? "go" : "primary"}
          disabled={slow.length === 0 || gems < cost}
          busy={busy}
          onPress={press("boost", slow)}
        />
        <Button
          small
          slim
          title={recalling ? "Call ALL home?" : `Recall ${away.length}`}
          icon={recalling ? undefined : "↩️"}
          variant={recalling ? "danger" : "secondary"}
          disabled={away.length === 0}
          busy={busy}
          onPress={press("recall", away)}
        />
      </ButtonPair>
    </>
  );
}
