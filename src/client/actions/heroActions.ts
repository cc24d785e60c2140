import { paid, spent } from "../lostAnswers";
import { track } from "../phone/analytics";
import type { PlayerState } from "../records/player";
import { act, askOnce, takeSnapshot } from "../server/calls";

/** A scene over the whole screen waits for the answer: without one it must end. */
export async function unlockHero(template: string): Promise<boolean> {
  const take = (me: PlayerState) => {
    takeSnapshot(me);
    track("hero_unlocked", { template });
    return true;
  };
  return (await askOnce("/heroes/unlock", { template }, take)) ?? false;
}

const valueOf =
  (hero: number, value: "rank" | "relics" | "tier" | "evolveUntil") =>
  ({ heroes = [] }: PlayerState) =>
    heroes.find(({ id }) => id === hero)?.[value] ?? 0;

export function feedHero(hero: number, count: number, cake = "heroFeast"): Promise<boolean> {
  return act(`/heroes/${hero}/feed`, {
    body: { count, cake },
    tracks: ["hero_fed", { hero, cakes: count }],
    grows: spent(cake),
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
