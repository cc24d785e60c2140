import { posed, type Motion, type Piece } from "@/marches/figures/piece";
import type { Hopper } from "../../things/placement";

/** When somebody hops, in shares of the usual pause, and whether it turns round at it. */
const HOPS = [
  { at: 0.7, turns: false },
  { at: 1.9, turns: true },
  { at: 3.1, turns: false },
  { at: 4.6, turns: true },
];
const LAP = 5.2;

/** A hop is a little shorter on its way up. */
const heightAt = (t: number) => {
  if (t <= 0 || t >= 1) return 0;
  const way = t < 0.45 ? 1 - t / 0.45 : (t - 0.45) / 0.55;
  return 1 - way * way;
};

/** The monsters of a camp hop now and then, each at times of its own. Places count from (x, y). */
export function hops(hoppers: Hopper[], x: number, y: number): Motion {
  const { every } = hoppers[0].hop;
  const ms = LAP * every;
  const figure = (
    { hop, picture, left, top, width, height }: Hopper,
    i: number,
    time: number,
  ): Piece => {
    const now = (time + (i * ms) / hoppers.length) % ms;
    const begun = HOPS.filter(({ at }) => now >= at * every);
    const last = begun[begun.length - 1];
    const lift = last ? hop.height * heightAt((now - last.at * every) / hop.ms) : 0;
    const turned = hop.turns && begun.filter(({ turns }) => turns).length === 1;
    const feet = { x: left + width / 2 - x, y: top + height - y - lift };
    return posed({ picture, height }, { ...feet, wide: turned ? -1 : 1 });
  };
  return { ms, at: (time) => hoppers.map((hopper, i) => figure(hopper, i, time)) };
}
