import { act } from "../server/calls";

export function unlockHero(template: string): Promise<boolean> {
  return act("/heroes/unlock", { template }, "hero_unlocked", { template });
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
