/*
 * Shows the reward pictures on one gallery page: tiles in several looks, sleeping and unveiled
 * heroes, and celebrations that play at a press. The name last pressed sits in `playing`, and the
 * branches at the end of the page compare it with their own names, so no two of them are mounted
 * together. Celebrations that report their end do so through `done`, which clears the name and
 * unmounts them. Tiles, popup and flight all draw on the same sample reward.
 */
import { useState } from "react";
import { View } from "react-native";
import { useGame } from "@/client/game";
import { HERO_RARITIES, type Reward } from "@/rules";
import { exampleHero } from "../../client/examplePlayer";
import { Button } from "../controls/buttons";
import { HeroCard } from "../pictures/HeroCard";
import { GamePopup } from "../popups/GamePopup";
import { lootLines } from "../popups/medals";
import { Confetti } from "../rewards/Confetti";
import { HeroUnveil } from "../rewards/HeroUnveil";
import { LootReveal } from "../rewards/LootReveal";
import { MysteryFigure, MysteryStage } from "../rewards/Mystery";
import { medalsInPlace, useRewardFlight } from "../rewards/rewardFlight";
import { RewardTiles } from "../rewards/RewardTiles";
import { Icon } from "../text/Glyph";
import { Shelf } from "./parts/Shelf";

/**
 * One object for the tiles, the pop-ups and the flight. The medals that fly out of the popup are
 * looked up for this same reward, so the popup's tiles and `fly` must keep using the same one.
 */
const REWARD: Reward = {
  gems: 100,
  items: { heroFeastBig: 5, speedAny8h: 1, brew500: 12_000, shardBee: 3 },
  avatar: "pumpkinKing",
};
/**
 * The cast keeps `colors` a pair. Without it, TypeScript would widen the literal to `string[]`,
 * which has no fixed length.
 */
const TOKENS = [
  {
    key: "season:spooky",
    emoji: "🎃",
    count: 25,
    colors: ["#ff9a3c", "#7a3fc4"] as [string, string],
  },
];

export default function Rewards() {
  // Holds the title of the button pressed last; the value at the start matches no branch below.
  const [playing, setPlaying] = useState("");
  // Serves as the `key` of the first row of tiles. "Drop in" raises it, and React then mounts that
  // row anew, so its staggered entrance starts over.
  const [round, setRound] = useState(0);
  // Created once and kept for the page's life. The popup's tiles and `medalsInPlace` must get the
  // same map, and a map built in each render would part them.
  const [views] = useState(() => new Map<string, View>());
  const { overlay, launch } = useRewardFlight();
  const showRewards = useGame((game) => game.showRewards);
  const done = () => setPlaying("");
  // The title is also the value that the branches below compare with. Renaming a button means
  // changing its branch too, or the press would mount nothing.
  const player = (name: string) => (
    <Button small variant="purple" title={name} onPress={() => setPlaying(name)} />
  );

  // The places have to be known before the launch, hence the `await`. `playing` stays untouched
  // here, so the popup that holds both the tiles and the overlay remains mounted while the medals
  // are looked up.
  const fly = async () => launch(await medalsInPlace(REWARD, views));

  return (
    <>
      <RewardTiles key={round} reward={REWARD} tokens={TOKENS} stagger={140} />
      <RewardTiles light reward={REWARD} />
      <RewardTiles small reward={REWARD} tokens={TOKENS} />
      <RewardTiles light small collected reward={REWARD} />
      <Shelf title="Celebrations">
        <Button small title="Drop in" onPress={() => setRound(round + 1)} />
        {player("Flight")}
        <Button small title="Pops" onPress={() => showRewards(REWARD)} />
        {player("One item")}
        {player("Three items")}
        {player("Chest")}
        {player("New hero")}
        {player("Rare hero")}
        {player("Still asleep")}
        {player("Confetti")}
      </Shelf>
      <Shelf title="Heroes under blankets">
        {HERO_RARITIES.map((rarity) => (
          <MysteryFigure key={rarity} rarity={rarity} height={70} />
        ))}
      </Shelf>
      <View style={{ height: 280 }}>
        <MysteryStage rarity="epic" />
      </View>
      <HeroCard hero={exampleHero} />
      <HeroCard
        hero={{
          ...exampleHero,
          template: "ranger",
          name: "Rowan the Explorer",
          level: 20,
          tier: 2,
          marchId: 7,
        }}
      />

      {playing === "One item" && (
        <LootReveal
          title="BOUGHT!"
          note="It's in your bag"
          loot={lootLines({ food1k: 25 })}
          source={<Icon name="gems" size={120} />}
          color="#c98bff"
          onDone={done}
        />
      )}
      {playing === "Three items" && (
        <LootReveal
          title="PARTY TIME!"
          note="A clan chest with all this waits for you and every clan mate"
          loot={lootLines({ brew200: 3, speedAny1h: 5, shardBee: 2 })}
          source={<Icon name="gems" size={120} />}
          color="#6fe0a0"
          onDone={done}
        />
      )}
      {playing === "Chest" && (
        <LootReveal
          title="ROYAL CHEST!"
          loot={lootLines({ ore100k: 2, heroFeastMega: 1, teleport: 1, heroCoinRare: 1500 }, 250)}
          source={<Icon name="reward" size={120} />}
          onDone={done}
        />
      )}
      {playing === "New hero" && <Unveil template="bee" after={500} woken onDone={done} />}
      {playing === "Rare hero" && <Unveil template="unicorn" after={3000} woken onDone={done} />}
      {playing === "Still asleep" && <Unveil template="chef" after={500} onDone={done} />}
      {playing === "Confetti" && <Confetti />}
      {playing === "Flight" && (
        <GamePopup title="Goodies" overlay={overlay} onClose={done}>
          <View style={{ padding: 12, gap: 12 }}>
            <RewardTiles light reward={REWARD} views={views} />
            <Button title="COLLECT" icon="🎁" onPress={fly} />
          </View>
        </GamePopup>
      )}
    </>
  );
}

/**
 * `after` is in milliseconds, and `woken` is the answer that arrives then. Left out, it counts as
 * false, which is how "Still asleep" gets its ending.
 */
type UnveilProps = { template: string; after: number; woken?: boolean; onDone: () => void };

/**
 * Plays a hero's unveiling with a timer in place of a real unlock. `HeroUnveil` mounts at once
 * with a promise that is still open: for the unicorn it waits 3000 ms for its answer, for the bee
 * 500 ms.
 */
function Unveil({ template, after, woken = false, onDone }: UnveilProps) {
  // The initializer function runs only at the first render, so there is one promise and one timer
  // per mount. Built in the body instead, every render would start another wait and hand down a
  // new promise.
  const [unlocking] = useState(
    () => new Promise<boolean>((resolve) => setTimeout(() => resolve(woken), after)),
  );
  return <HeroUnveil template={template} unlocking={unlocking} onDone={onDone} />;
}
