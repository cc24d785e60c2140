/*
 * Shows what a player is worth as a buddy and who owns them, with a button to adopt them. The
 * figures come from the server through useAnswer, and nothing is drawn until a reply is there.
 * After an adoption the reply is patched with the new owner at once and then asked for again, so
 * the server has the last word.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { BuddySummary } from "@/client/records/buddies";
import { useAnswer } from "@/client/useAnswer";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { formatNumber } from "@/ui/text/format";
import { colors } from "@/ui/theme";
import { useInFront } from "@/ui/ways/inFront";
import { openPlace } from "@/ui/ways/places";
import { isResting } from "../buddies/adoptRules";
import { BiomeStats } from "../buddies/BiomeStats";
import { adopt } from "../buddies/deals";
import { Fact } from "../Facts";
import { ProfileBox } from "./ProfileBox";

type Props = { lordId: number; mine: boolean };

/** What a player is worth as a buddy, and which buddies they keep. Others can be adopted here. */
export function BuddyInfoBox({ lordId, mine }: Props) {
  const myId = useGame(({ me }) => me?.id);
  const myName = useGame(({ me }) => me?.username);
  // asked again on the way back from the buddies, where much may have changed
  const path = useInFront() ? `/buddies/lord/${lordId}` : null;
  const { reply, askAgain, replace } = useAnswer<BuddySummary>(path);
  const [busy, run] = useBusy();
  // Has to stay below the hooks: React needs the same ones in the same order on each render, with
  // or without a reply.
  if (!reply) return null;

  const { buddies, value, card } = reply;
  const { price, gifts, ownerId, ownerName } = card;
  // A resting card keeps its button, disabled and with the reason as its title. The button is gone
  // altogether in the player's own box and for a buddy they already own.
  const resting = isResting(card);
  const adoptThem = () =>
    run(async () => {
      const adopted = await adopt(card);
      // Only the owner is patched, while the price stays the old one until the new answer comes.
      // As ownerId now equals myId, the adopt button disappears right away.
      if (adopted) replace({ ...reply, card: { ...card, ownerId: myId, ownerName: myName } });
      // the price has changed, or somebody else was faster
      askAgain();
    });
  return (
    <ProfileBox title="Buddy info" onPress={mine ? () => openPlace("buddies") : undefined}>
      <Fact icon="🪑" label="Buddies" value={formatNumber(buddies)} color={colors.gold} />
      <Fact icon="gold" label="Total value" value={formatNumber(value)} color={colors.gold} />
      <BiomeStats shares={gifts} label={(biome) => `${biome} gift`} />
      <View style={s.divider} />
      <Fact
        icon="gold"
        label={mine ? "My price" : "Price to adopt"}
        value={formatNumber(price)}
        color={colors.gold}
      />
      <Fact icon="💞" label="Owned by" value={ownerName || "Nobody"} color={colors.gold} />
      {!mine && ownerId !== myId && (
        <Button
          small
          icon="💞"
          title={resting ? "Just adopted: resting" : `Adopt for ${formatNumber(price)} candy`}
          disabled={resting}
          busy={busy}
          onPress={adoptThem}
        />
      )}
    </ProfileBox>
  );
}

const s = StyleSheet.create({
  divider: { height: 2, marginVertical: 2, backgroundColor: "rgba(255,255,255,0.15)" },
});
