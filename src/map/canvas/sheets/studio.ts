import type { Motion } from "@/marches/figures/piece";
import type { Show } from "../moving/runs";
import { recordMotion } from "../moving/steps";
import type { Looks } from "./looks";

/** The map's pictures, and a memory for what is made of them. */
export type Studio = {
  looks: Looks;
  /** Movements that many share are recorded once, for good. */
  once: <Made>(name: string, make: () => Made) => Made;
  /**
   * What plays a single time is remembered until it is over: drawn anew meanwhile, it goes on as it has
   * begun. Null for what is over before it was seen.
   */
  show: (name: string, since: number | null, motion: Motion) => Show | null;
};

/** The server's clock may be set right while something plays. */
const SPARE_MS = 1000;

export function makeStudio(looks: Looks): Studio {
  const known = new Map<string, unknown>();
  const shows = new Map<string, Show>();
  return {
    looks,
    once<Made>(name: string, make: () => Made) {
      if (!known.has(name)) known.set(name, make());
      return known.get(name) as Made;
    },
    show(name, since, motion) {
      const running = shows.get(name);
      if (running || since === null) return running ?? null;
      const show: Show = { kind: "show", steps: recordMotion(looks, motion), since };
      shows.set(name, show);
      // its pictures are left to the garbage collector: a frame may still draw them
      setTimeout(() => shows.delete(name), motion.ms + SPARE_MS);
      return show;
    },
  };
}
