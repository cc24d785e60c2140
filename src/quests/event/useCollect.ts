import { useState } from "react";
import type { View } from "react-native";
import type { Reward } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { type FlightItem, medalsInPlace } from "@/ui/rewards/rewardFlight";

/** Claims a reward and lets its medals fly off. `tileViews` is for the tiles that show it. */
export function useCollect(
  reward: Reward,
  claim: () => Promise<boolean>,
  onCollect: (medals: FlightItem[]) => void,
) {
  const [tileViews] = useState(() => new Map<string, View>());
  const [busy, start] = useBusy();
  const run = () =>
    start(async () => {
      // the card may be gone before the claim is answered: its medals fly all the same
      const medals = await medalsInPlace(reward, tileViews);
      if (await claim()) onCollect(medals);
    });
  return { busy, tileViews, run };
}
