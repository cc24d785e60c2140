/*
 * Gathers the route tables of all parts of the game into two routers. The server tries openCalls
 * before playerCalls, so a path in both would be answered without a player. Only paths found
 * through playerCalls need a token that leads to a session and a living player.
 */
import { accountActions, accountRoutes } from "./account/account";
import { authRoutes, openRoutes } from "./account/auth";
import { cityActions } from "./city/city";
import { guardianRoutes } from "./city/guardians";
import { heroActions } from "./city/heroes";
import { itemActions } from "./city/items";
import { shopRoutes } from "./city/shop";
import { tutorialActions } from "./city/tutorial";
import { type Routes, router } from "./link/http";
import { mapActions, mapRoutes } from "./map/map";
import { cribRoutes } from "./quests/crib";
import { eventActions, eventReads, seasonRoutes } from "./quests/events";
import { buddyRoutes } from "./social/buddies";
import { clanRoutes } from "./social/clans";
import { rankingRoutes } from "./social/rankings";
import { reportRoutes } from "./social/reports";
import { socialActions, socialRoutes } from "./social/social";
import { tripActions, tripReads } from "./trips/trips";

/** Calls that anybody may make. */
export const openCalls = router({ ...openRoutes, ...seasonRoutes });

/**
 * Where two groups hold the same key, the one spread later wins. GET /me yields nothing on
 * purpose: that is what makes the server answer with the snapshot.
 */
const playerRoutes: Routes = {
  "GET /me": () => {},
  ...accountActions,
  ...accountRoutes,
  ...authRoutes,
  ...buddyRoutes,
  ...cityActions,
  ...clanRoutes,
  ...cribRoutes,
  ...eventActions,
  ...eventReads,
  ...guardianRoutes,
  ...heroActions,
  ...itemActions,
  ...mapActions,
  ...mapRoutes,
  ...rankingRoutes,
  ...reportRoutes,
  ...shopRoutes,
  ...socialActions,
  ...socialRoutes,
  ...tripActions,
  ...tripReads,
  ...tutorialActions,
};

/** Calls of a signed-in player. A handler that yields nothing is answered with the snapshot. */
export const playerCalls = router(playerRoutes);
