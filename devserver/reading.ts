/*
 * Answers reads straight from the game in memory, with fixed empty values for reports, chat,
 * clans, seasons and the like.
 */
import type { Routes } from "./http";
import { snapshot } from "./snapshot";

export const readingRoutes: Routes = {
  "GET /me": ({ game, player }) => snapshot(game, player),
  "GET /world/meta": ({ game }) => ({ biomeSeed: (game.seed % 1_000_000) + 1 }),
  "GET /world": ({ game, query }) => {
    // A missing number counts as 0, since Number(null) is 0. Both edges belong to the window:
    // x=500 with w=49 covers 500 to 549, which is 50 columns.
    const [x, y, w, h] = ["x", "y", "w", "h"].map((key) => Number(query.get(key)));
    const objects = [...game.objects.values()].filter(
      (object) => object.x >= x && object.x <= x + w && object.y >= y && object.y <= y + h,
    );
    return { objects, marches: [] };
  },
  "GET /marches": ({ game }) => [...game.trips.values()],
  "GET /rallies": () => [],
  "GET /reports": () => [],
  "GET /chat": () => [],
  "GET /letters": () => [],
  "GET /clan": () => null,
  "GET /blocked": () => [],
};

export const seasonRoutes: Routes = {
  "GET /seasons": () => [],
  "GET /season-art": () => ({ avatars: {}, icons: {}, rewards: null, decree: null }),
};
