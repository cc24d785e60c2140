/*
 * Changes how a player signs in, is named and is told of news, and ends sessions or whole
 * accounts. Each handler reads the raw body, refuses what breaks a rule and only then writes to
 * the player, so the order of checks before writes matters. Most of the state is the `login`
 * record in `backstage`, which the sign-in code searches by provider, email and password.
 */
import {
  AVATARS,
  EMAIL_PATTERN,
  NAME_MAX,
  NAME_MIN,
  NOTIFY_KINDS,
  RENAME_COST,
  isBadName,
} from "@/rules";
import { pay } from "../city/wealth";
import type { Game, Player } from "../game";
import { type Body, type Call, type Routes, refuse } from "../link/http";
import { flag, keyOf, words } from "../link/input";
import { byProvider, providerOf } from "./auth";
import { deletePlayer } from "./deletion";

const PASSWORD_MIN = 6;

const players = (game: Game) => [...game.players.values()];

/**
 * A player without a password passes with anything, which lets a guest set the first one.
 */
function checkPassword({ backstage }: Player, given: unknown) {
  const { password } = backstage.login;
  if (password != null && password !== given) refuse("The current password is wrong", 403);
}

function newPassword(value: unknown): string {
  if (typeof value === "string" && value.length >= PASSWORD_MIN) return value;
  return refuse(`A password needs at least ${PASSWORD_MIN} characters`);
}

function linkEmail(game: Game, player: Player, body: Body) {
  const { login } = player.backstage;
  const email = words(body.email).trim();
  if (!EMAIL_PATTERN.test(email)) refuse("That email does not look right");
  // Compared without regard to case, and the player is left out, so the same email can be linked
  // again with a new password.
  const taken = players(game).some(
    (other) =>
      other !== player && other.backstage.login.email?.toLowerCase() === email.toLowerCase(),
  );
  if (taken) refuse("Another player uses this email", 409);
  // Has to come before the next line, which overwrites the password that it compares with.
  checkPassword(player, body.currentPassword);
  login.password = newPassword(body.password);
  login.email = email;
}

/**
 * The three names are tested one by one, so `method` can index `login` afterwards without reaching
 * its other fields.
 */
function unlink({ backstage }: Player, method: unknown) {
  const { login } = backstage;
  if (method !== "email" && method !== "google" && method !== "apple") {
    return refuse("That sign-in is not known");
  }
  // With email and Google linked the count is 2 and either may go; after that it is 1 and the last
  // one is refused. A method that isn't linked skips the refusal.
  const linked = [login.email, login.google, login.apple].filter(Boolean).length;
  if (login[method] && linked === 1) refuse("Link another sign-in first, or you'd be locked out");
  delete login[method];
  if (method === "email") delete login.password;
}

/**
 * Changes one thing per call: if the body has an avatar, a username beside it is ignored.
 */
function changeProfile(game: Game, player: Player, { username, avatar }: Body) {
  if (avatar != null) {
    const face = keyOf(AVATARS, avatar);
    const may = AVATARS[face].free || player.avatars.includes(face);
    if (!may) refuse("This face is not yours yet");
    player.avatar = face;
    return;
  }
  const name = words(username).trim();
  const { login } = player.backstage;
  if (name.length < NAME_MIN || name.length > NAME_MAX || !/^[\p{L}\p{N}_]+$/u.test(name)) {
    refuse(`A name has ${NAME_MIN}-${NAME_MAX} letters, numbers or _`);
  }
  // Only the exact same name is refused. Since the search below skips the player, "Ann" may still
  // become "ANN".
  if (name === player.username) refuse("That's your name already");
  if (isBadName(name)) refuse("Please pick a friendlier name");
  const taken = players(game).some(
    (other) => other !== player && other.username.toLowerCase() === name.toLowerCase(),
  );
  if (taken) refuse("This name is taken", 409);
  // Paid after all the checks, so a refused name costs nothing. The free rename is used up by the
  // first change.
  if (!login.freeRename) pay(player, { gems: RENAME_COST });
  login.freeRename = false;
  player.username = name;
}

function signOut({ game, token, body }: Call) {
  const session = game.sessions.get(token);
  // A refreshed token shares its session object with the old one, so all tokens of this session
  // go, not just the one that called.
  for (const [other, its] of game.sessions) if (its === session) game.sessions.delete(other);
  game.deviceKeys.delete(words(body.deviceKey));
  return {};
}

export const accountActions: Routes = {
  "POST /account/email": ({ game, player, body }) => linkEmail(game, player, body),
  "POST /account/password": ({ player, body }) => {
    checkPassword(player, body.currentPassword);
    player.backstage.login.password = newPassword(body.password);
  },
  "POST /account/link": ({ game, player, body }) => {
    const provider = providerOf(body);
    const identity = words(body.token);
    // Linking one's own identity again is fine and changes nothing.
    const known = byProvider(game, provider, identity);
    if (!identity || (known && known !== player)) {
      refuse("This sign-in belongs to another player", 409);
    }
    player.backstage.login[provider] = identity;
  },
  "POST /account/unlink": ({ player, body }) => unlink(player, body.method),
  "POST /settings/notify": ({ player, body }) => {
    const { login } = player.backstage;
    // `keyOf` looks names up in an object, so the list of kinds becomes one.
    const kinds = Object.fromEntries(NOTIFY_KINDS.map(({ key }) => [key, true]));
    const changed = Object.entries(body).map(([kind, on]) => [keyOf(kinds, kind), flag(on)]);
    // Merged over the old settings: kinds that the body leaves out stay as they were.
    login.notify = { ...login.notify, ...Object.fromEntries(changed) };
  },
  "POST /profile": ({ game, player, body }) => changeProfile(game, player, body),
};

export const accountRoutes: Routes = {
  "POST /account/signout": signOut,
  "POST /account/delete": ({ game, player, body }) => {
    const typed = words(body.confirm).trim();
    if (typed.toLowerCase() !== player.username.toLowerCase()) refuse("That's not your name");
    deletePlayer(game, player);
    return {};
  },
  "POST /push/token": ({ game, token, body }) => {
    // A set, so a device that reports the same token twice is kept once.
    game.sessions.get(token)!.pushTokens.add(words(body.token));
    return {};
  },
};
