/*
 * Shows how many stickers a hero has towards its next rank, and lets the player spend them on it.
 * The counts come from the props, while the purchase goes through the game store; once that
 * succeeds, the cheer is handed to the parent. At the highest rank the button, the bar and the
 * comparison of abilities all disappear.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { Hero, PlayerState } from "@/client/records/player";
import { balance, HERO_MAX_RANK, heroRankCost, heroTemplate, ITEMS } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { finePercent } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { Bar } from "../parts/Bar";
import { HeroSticker } from "../parts/HeroSticker";
import { accents, boxes } from "../parts/look";
import { SubPanel } from "../parts/SubPanel";
import { rankCheer, type Cheer } from "../stage/cheer";
import { AbilityRows } from "./AbilityRows";

type Props = { hero: Hero; me: PlayerState; onBack: () => void; onCheer: (cheer: Cheer) => void };

/** Stickers raise a hero's rank. */
export function RankPanel({ hero, me, onBack, onCheer }: Props) {
  const { template, rank, tier } = hero;
  const { shard } = heroTemplate(template);
  const [busy, run] = useBusy();
  // A kind that is missing from the bag counts as 0, so the price comparison and the bar have a
  // number to work with.
  const held = me.items[shard] ?? 0;
  // The price of leaving the current rank. With 12 stickers held and a cost of 20, the button is
  // disabled and asks for 8 more, and the bar gets 0.6.
  const cost = heroRankCost(rank);
  const max = rank >= HERO_MAX_RANK;

  // The cheer waits for a truthy answer, so a failed request celebrates nothing. `rank` belongs to
  // the render that was tapped: from rank 4 it cheers for 5, even if the store has already moved
  // on during the wait.
  const rankUp = async () => {
    if (await run(() => useGame.getState().rankUpHero(hero.id))) onCheer(rankCheer(rank + 1));
  };
  return (
    <SubPanel
      title="RANK UP"
      onBack={onBack}
      footer={`${ITEMS[shard].name}s drop from monsters, and the Shop sells them for hero coins`}
      action={
        !max && (
          <Button
            // the next rank, for more stickers, is another button
            key={rank}
            variant="primary"
            icon="🔷"
            title={
              held < cost ? `Need ${cost - held} more stickers` : `Rank up for ${cost} stickers`
            }
            testID="rank-up"
            disabled={held < cost}
            busy={busy}
            onPress={rankUp}
          />
        )
      }
    >
      <View style={[boxes.card, s.card]}>
        <View style={s.stickers}>
          <HeroSticker template={template} size={40} />
          <T display light size={14}>{`×${held}`}</T>
        </View>
        <View style={s.right}>
          <T display light size={18} style={s.rank}>
            {max ? `Rank ${rank} · Max` : `Rank ${rank} → ${rank + 1}`}
          </T>
          {!max && (
            <>
              <Bar striped progress={held / cost} color={accents.rank} />
              <T bold size={13} style={s.note}>
                {`Stickers: ${held}/${cost} · ${finePercent(balance().heroes.perRank)} strength`}
              </T>
            </>
          )}
        </View>
      </View>
      <AbilityRows
        template={template}
        from={hero}
        to={max ? undefined : { rank: rank + 1, tier }}
      />
    </SubPanel>
  );
}

const s = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12 },
  stickers: { alignItems: "center", minWidth: 48, gap: 2 },
  right: { flex: 1, gap: 4 },
  rank: { color: accents.rank },
  note: { color: accents.text },
});
