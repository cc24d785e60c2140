import { usePathname } from "expo-router";
import { useGame } from "@/client/game";
import { useCoach } from "@/ui/coach";
import { decideGuide, mapWant, type GuideInputs, type GuideMode } from "./decideGuide";
import { useTutorial } from "./store";

let last: { inputs: GuideInputs; mode: GuideMode } | null = null;

/** Every window's layer asks, and they ask the same. */
function decided(inputs: GuideInputs): GuideMode {
  const keys = Object.keys(inputs) as (keyof GuideInputs)[];
  const { inputs: before, mode } = last ?? {};
  if (before && mode && keys.every((key) => Object.is(before[key], inputs[key]))) return mode;
  last = { inputs, mode: decideGuide(inputs) };
  return last.mode;
}

/** What the guide shows now, and in which window. */
export function useGuide(): GuideMode {
  const me = useGame((game) => game.me);
  const { spots, hosts } = useCoach();
  const path = usePathname();
  const { seen, cheer, farewell, hold, pointing } = useTutorial();
  return decided({ me, spots, hosts, path, seen, cheer, farewell, hold, pointing });
}

/** The id of the spot that the guide points at. */
export function useCoachTarget(): string | null {
  const mode = useGuide();
  return mode.kind === "tap" ? mode.spot.id : null;
}

/** What the map has to bring into view for the guide. */
export function useCoachMapWant(): "monster" | "node" | null {
  const pointing = useTutorial((tutorial) => tutorial.pointing);
  return useGame(({ me }) => mapWant(me, pointing));
}
