/*
 * Shows progress bars, a countdown, cost lists and the stepper with values picked for their edges,
 * such as a bar at 0, at 0.04 and at 1. `useNow` drives the countdown; the stepper and the last
 * cost list write to the page's own state.
 */
import { useState } from "react";
import { useNow } from "@/client/live";
import { CostList, Countdown, ProgressBar, Stepper } from "../meters";
import { Panel } from "../panels";
import { T } from "../text/Text";
import { colors } from "../theme";

const COST = { food: 12_000, ore: 500, gold: 90, gems: 5 };

export default function Meters() {
  const now = useNow();
  // `useState` keeps only the first `now`, so the start stands still while `now` moves on. Taken
  // anew at each render, the end would stay 90,000 ahead and the countdown would never get
  // anywhere.
  const [startedAt] = useState(now);
  const [count, setCount] = useState(25);
  // Filled by `onShort` of the third cost list, where 9,000 food stand against a price of 12,000;
  // the line under the lists then shows what was handed over.
  const [refill, setRefill] = useState("");
  return (
    <Panel>
      <ProgressBar progress={0} />
      <ProgressBar progress={0.04} />
      <ProgressBar progress={0.5} color={colors.gold} />
      <ProgressBar progress={1} color={colors.purple} height={20} />
      <ProgressBar striped progress={0.7} color={colors.gold} height={24} text="700 / 1,000" />
      <ProgressBar
        progress={0.3}
        color={colors.blue}
        ahead={{ progress: 0.6, color: colors.gold }}
        track="#3a4558"
        height={16}
        text="+30%"
        align="right"
      />
      <Countdown
        label="Cookie Bakery → level 12, a long way to go"
        startedAt={startedAt}
        endsAt={startedAt + 90_000}
        now={now}
      />
      <CostList cost={COST} />
      <CostList cost={COST} have={{ food: 9000, ore: 400, gold: 900 }} multiplier={3} />
      <CostList cost={COST} have={{ food: 9000, ore: 900 }} onShort={setRefill} />
      {refill !== "" && <T bold>{`Refill: ${refill}`}</T>}
      <Stepper value={count} max={130} onChange={setCount} />
    </Panel>
  );
}
