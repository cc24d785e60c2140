type Loading = {
  /** Share of the pictures that are there, 0 to 1. */
  images: number;
  world: boolean;
  city: boolean;
};

/** What the loading screen shows: whole percent, a line for the player, and whether it may end. */
export function loadingStatus({ images, world, city }: Loading) {
  const progress = Math.round(images * 80 + (world ? 15 : 0) + (city ? 5 : 0));
  const line =
    images < 1 ? "Waking up the babies…" : world ? "Stacking the blocks…" : "Warming the milk…";
  return { progress, line, done: images >= 1 && world && city };
}
