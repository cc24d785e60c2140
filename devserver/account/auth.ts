/*
 * Signs players in as a guest, by device key, by password or through a provider, and hands out the
 * tokens that later calls carry. Each way finds or creates a player and ends in `signIn`, which
 * records a session and a device key in the game. Several tokens can lead to one session, because
 * a refresh adds a token without replacing the session.
 */
import { randomUUID } from "node:crypto";
import type { Game, Player, Session } from "../game";
import { type Body, type Routes, refuse } from "../link/http";
import { words } from "../link/input";
import { welcomeGuest } from "../map/village";
import { snapshot } from "../snapshot";

/**
 * The session is stored by reference, so what one of its tokens changes, such as push tokens,
 * shows under the others too.
 */
function newToken(game: Game, session: Session) {
  const token = randomUUID();
  game.sessions.set(token, session);
  return token;
}

/** Every sign-in gives a token and a device key of its own. */
function signIn(game: Game, player: Player) {
  const token = newToken(game, { playerId: player.id, pushTokens: new Set() });
  const deviceKey = randomUUID();
  game.deviceKeys.set(deviceKey, player.id);
  // A function, so the snapshot is taken when the answer is made and not here.
  return () => ({ token, deviceKey, state: snapshot(game, player) });
}

/** Calls that need no session. */
export const openRoutes: Routes = {
  "POST /auth/guest": ({ game }) => signIn(game, welcomeGuest(game)),
  "POST /auth/device": ({ game, body }) => {
    const id = game.deviceKeys.get(words(body.deviceKey));
    const player = id != null && game.players.get(id);
    // An unknown key finds no id, and the key of a deleted player no player: both are refused
    // alike.
    return player ? signIn(game, player) : refuse("This device is not known here", 401);
  },
  "POST /auth/login": ({ game, body }) => {
    const player = byLogin(game, body);
    if (!player) return refuse("Wrong name or password", 403);
    return signIn(game, player);
  },
  "POST /auth/provider": ({ game, body }) => {
    const provider = providerOf(body);
    const token = words(body.token);
    if (!token) return refuse("That sign-in did not work");
    const known = byProvider(game, provider, token);
    if (known) return signIn(game, known);
    // The first sign-in with an identity creates a new player and ties the identity to it; the
    // next one finds that player above.
    const player = welcomeGuest(game);
    player.backstage.login[provider] = token;
    return signIn(game, player);
  },
};

export const authRoutes: Routes = {
  // the old token stays good until the session ends: the realtime channel still uses it
  "POST /auth/refresh": ({ game, token }) => ({ token: newToken(game, game.sessions.get(token)!) }),
};

export function providerOf(body: Body): "google" | "apple" {
  const { provider } = body;
  if (provider === "google" || provider === "apple") return provider;
  return refuse("That sign-in is not known");
}

export const byProvider = (game: Game, provider: "google" | "apple", token: string) =>
  [...game.players.values()].find(({ backstage }) => backstage.login[provider] === token);

/**
 * Takes the username or the email, both without regard to case, but the password exactly. Players
 * without a password are skipped, or a body that lacks one would match them.
 */
function byLogin(game: Game, { login, password }: Body) {
  const wanted = words(login).trim().toLowerCase();
  return [...game.players.values()].find(
    ({ username, backstage }) =>
      backstage.login.password != null &&
      backstage.login.password === password &&
      [username, backstage.login.email].some((name) => name?.toLowerCase() === wanted),
  );
}
