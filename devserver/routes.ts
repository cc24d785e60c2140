import { accountActions, accountRoutes } from "./account";
import { authRoutes, openRoutes } from "./auth";
import { buddyRoutes } from "./buddies";
import { cityActions } from "./city";
import { clanRoutes } from "./clans";
import { cribRoutes } from "./crib";
import { eventActions, eventReads, seasonRoutes } from "./events";
import { guardianRoutes } from "./guardians";
import { heroActions } from "./heroes";
import { type Routes, router } from "./http";
import { itemActions } from "./items";
import { mapActions, mapRoutes } from "./map";
import { rankingRoutes } from "./rankings";
import { reportRoutes } from "./reports";
import { shopRoutes } from "./shop";
import { socialActions, socialRoutes } from "./social";
import { tripActions, tripReads } from "./trips";
import { tutorialActions } from "./tutorial";

/** Calls that anybody may make. */
export const openCalls = router({ ...openRoutes, ...seasonRoutes });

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
