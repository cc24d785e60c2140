type Loading = {
  /** Share of the pictures that are there, 0 to 1. */
  images: number;
  world: boolean;
  /** The City has drawn, or stands behind something else. */
  city: boolean;
  /** The server has told who plays. */
  player: boolean;
  /** The player has waited long enough. */
  late: boolean;
};

/** What the loading screen shows: whole percent, a line for the player, and whether it may end. */
export function loadingStatus({ images, world, city, player, late }: Loading) {
  const progress = Math.round(images * 80 + (world ? 15 : 0) + (city ? 5 : 0));
  return {
    progress,
    line: lineFor({ images, world, player }),
    // there is nothing to see before the server has answered, however long that takes
    done: player && (late || (images >= 1 && world && city)),
  };
}

function lineFor({ images, world, player }: Pick<Loading, "images" | "world" | "player">) {
  if (images < 1) return "Waking up the babies…";
  if (!world) return "Warming the milk…";
  return player ? "Stacking the blocks…" : "Still looking for your Playhouse…";
}
