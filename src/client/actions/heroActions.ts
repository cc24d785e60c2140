import { act, askOnce, takeSnapshot } from "../server/calls";

/** A scene over the whole screen waits for the answer: without one it must end. */
export async function unlockHero(template: string): Promise<boolean> {
  const take = takeSnapshot("hero_unlocked", { template });
  return (await askOnce("/heroes/unlock", { template }, take)) ?? false;
}

export function feedHero(hero: number, count: number, cake = "heroFeast"): Promise<boolean> {
  return act(`/heroes/${hero}/feed`, { count, cake }, "hero_fed", { hero, cakes: count });
}

export function rankUpHero(hero: number): Promise<boolean> {
  return act(`/heroes/${hero}/rank`, undefined, "hero_ranked_up", { hero });
}

/** Clips a rattle on; without a kind the server picks one. */
export function addHeroRelic(hero: number, kind?: string): Promise<boolean> {
  return act(`/heroes/${hero}/relic`, kind && { kind }, "hero_rattle_added", { hero });
}

export function startHeroEvolve(hero: number): Promise<boolean> {
  return act(`/heroes/${hero}/evolve`);
}

export function evolveHeroNow(hero: number): Promise<boolean> {
  return act(`/heroes/${hero}/evolve-now`);
}
