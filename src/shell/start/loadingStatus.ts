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
  // a start that gets this far without a player has not reached the server
  if (!player) return "The server can't be reached. Still trying…";
  if (images < 1) return "Waking up the babies…";
  return world ? "Stacking the blocks…" : "Warming the milk…";
}
