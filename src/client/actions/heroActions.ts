import type { PlayerState } from "../records/player";
import { act } from "../server/calls";
import { paid, spent } from "../server/lostAnswers";

/** A scene over the whole screen waits for it. Who taps again after a failure can't pay twice: a hero wakes once. */
export function unlockHero(template: string): Promise<boolean> {
  return act("/heroes/unlock", {
    body: { template },
    tracks: ["hero_unlocked", { template }],
    grows: ({ heroes }) => heroes.some((hero) => hero.template === template),
    brief: true,
  });
}

const valueOf =
  (hero: number, value: "xp" | "rank" | "relics" | "tier" | "evolveUntil") =>
  ({ heroes }: PlayerState) =>
    heroes.find(({ id }) => id === hero)?.[value] ?? 0;

export function feedHero(hero: number, count: number, cake = "heroFeast"): Promise<boolean> {
  return act(`/heroes/${hero}/feed`, {
    body: { count, cake },
    tracks: ["hero_fed", { hero, cakes: count }],
    // another hero may have eaten of the same cakes
    grows: [spent(cake), valueOf(hero, "xp")],
    touches: cake,
  });
}

export function rankUpHero(hero: number): Promise<boolean> {
  return act(`/heroes/${hero}/rank`, {
    tracks: ["hero_ranked_up", { hero }],
    grows: valueOf(hero, "rank"),
  });
}

/** Clips a rattle on; without a kind the server picks one. */
export function addHeroRelic(hero: number, kind?: string): Promise<boolean> {
  return act(`/heroes/${hero}/relic`, {
    body: kind && { kind },
    tracks: ["hero_rattle_added", { hero }],
    grows: valueOf(hero, "relics"),
  });
}

export function startHeroEvolve(hero: number): Promise<boolean> {
  // the next tier may be reached by the time that the player's state is known
  const grows = (me: PlayerState) =>
    valueOf(hero, "tier")(me) + Number(valueOf(hero, "evolveUntil")(me) > 0);
  return act(`/heroes/${hero}/evolve`, { grows });
}

export function evolveHeroNow(hero: number): Promise<boolean> {
  const grows = [valueOf(hero, "tier"), paid];
  return act(`/heroes/${hero}/evolve-now`, { grows });
}
