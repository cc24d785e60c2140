import type { Reward, SeasonDef } from "@/rules";
import { placesLabel } from "./prizeBands";

type SeasonFace = { avatar: string; label: string };

const avatarsOf = ({ avatar, avatars = [] }: Reward) => (avatar ? [avatar, ...avatars] : avatars);

/**
 * The avatars that a season gives: those that only the best win, and all others. Each place wins those of the
 * places below too, so each stands at the last place that wins it. Without any by place there is nothing to show.
 */
export function seasonFaces({ prizes, stars }: SeasonDef) {
  const [best, ...places] = prizes
    .map((band, index) => {
      const later = prizes.slice(index + 1).flatMap(({ reward }) => reward.avatars ?? []);
      const own = avatarsOf(band.reward).filter((avatar) => !later.includes(avatar));
      return own.map((avatar): SeasonFace => ({ avatar, label: placesLabel(band) }));
    })
    .filter((row) => row.length > 0);
  if (!best) return null;
  const byStar = stars.map(({ reward }, index) =>
    avatarsOf(reward).map((avatar) => ({ avatar, label: `Star ${index + 1}` })),
  );
  return { best, others: [...places, ...byStar].flat() };
}
