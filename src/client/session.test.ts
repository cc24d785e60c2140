/*
 * Plays through whole sessions of the app, from the start and guest play over sign-in, renewal and
 * password changes to sign-out and deletion, against a faked server, phone and channel. Most tests
 * begin an action without awaiting it, hand out the server's answers one by one under the
 * request's name, and await the action last, since it cannot end before its answers are there.
 * `server.heard` keeps what was asked so far, while `server.names()` lists what still waits for an
 * answer. The stored keys, the tracked events and the channel's token belong to the shared fakes,
 * so they show what a session leaves behind after the store has been cleared.
 */
import { channel, pass, phone, player, server, settle, signIn, startApp } from "./fakes";

/**
 * A phone on which somebody was signed in before. The session token is tried first, and the device
 * key is the way back once that token is refused.
 */
const KEYS = { "session-token": "old", "device-key": "key" };

describe("start", () => {
  test("without anything stored, the login screen follows at once", async () => {
    const game = startApp();
    await game().boot();
    expect(game()).toMatchObject({ booted: true, token: null, me: null });
    // Without a token or a key there is nothing to ask the server for, so the start must not wait
    // for a line either.
    expect(server.heard).toEqual([]);
  });

  test("a stored token brings the player back and is renewed", async () => {
    const game = startApp(KEYS);
    const started = game().boot();
    // The token comes out of the phone's storage, so the request goes out only after that has been
    // read.
    await settle();
    // The start is held back until the first answer about the player; otherwise the game would
    // open without a snapshot.
    expect(game().booted).toBe(false);
    await server.answer("GET /me", player(1));
    await started;
    expect(game()).toMatchObject({ booted: true, token: "old", me: { id: 1 } });
    // The refresh comes after the start is over and does not hold it up. Its new token has to
    // reach both the store and the storage, or the next start would use the old one.
    await server.answer("POST /auth/refresh", { token: "new" });
    expect(game().token).toBe("new");
    expect(phone.stored.get("session-token")).toBe("new");
    // A mere refresh does not open the channel anew; it goes on with the token that it was opened
    // with. A renewal by the device key does replace it, as a later test shows.
    expect(channel.token).toBe("old");
  });

  test("a token that the server has forgotten gives way to the device's key", async () => {
    const game = startApp(KEYS);
    const started = game().boot();
    await settle();
    // `callServer` turns a 404 for "/me" into a 401, because a player who is gone has no session.
    // So this takes the same way as a refused token and leads to the device key.
    await server.answer("GET /me", {}, 404);
    const { body } = await server.answer("POST /auth/device", { token: "t", state: player(1) });
    await started;
    expect(body).toEqual({ deviceKey: "key" });
    expect(game()).toMatchObject({ booted: true, token: "t", me: { id: 1 } });
    // The reply brought no new key, so the one that is stored has to stay.
    expect(phone.stored.get("device-key")).toBe("key");
    expect(phone.tracked).toContainEqual(["logged_in", { method: "device" }]);
  });

  test("without the server the session is kept until it can be reached", async () => {
    const game = startApp(KEYS);
    const started = game().boot();
    await settle();
    await server.loseConnection("GET /me");
    await started;
    expect(game()).toMatchObject({ booted: true, token: "old", me: null });
    expect(game().toast?.text).toMatch(/^Cannot reach the server at http/);
    // A set, because the number of tries doesn't matter here. What matters is that nothing else
    // was asked: a dead line is no refusal, and so no reason to use the device key.
    expect(new Set(server.heard)).toEqual(new Set(["GET /me"]));
    await channel.open();
    await server.answer("GET /me", player(1));
    expect(game().me?.id).toBe(1);
    await server.answer("GET /me", player(1));
    // A minute is far more than the longest pause of 15 seconds between two tries. If a loop were
    // still running after the snapshot had come, its next call would be waiting by now.
    await pass(60_000);
    expect(server.names()).not.toContain("GET /me");
  });

  test("the snapshot is asked for until it is there, with the channel and without", async () => {
    const game = startApp(KEYS);
    const started = game().boot();
    await settle();
    await server.answer("GET /me", {}, 502);
    await started;
    // Longer than the first pause of 1000 ms, so the snapshot has been asked for again although no
    // channel is open yet.
    await pass(2000);
    await server.loseConnection("GET /me");
    game().loadChat();
    await server.loseConnection("GET /chat");
    await channel.open();
    await server.loseConnection("GET /chat");
    await server.answer("GET /me", { error: "Nap time" }, 503);
    // The pauses double from one second and stop at 15, so after this wait another call is out,
    // however many have failed before.
    await pass(15_000);
    await server.answer("GET /me", player(1));
    expect(game().me?.id).toBe(1);
    // what else had failed is asked for again, too
    await server.answer("GET /chat", [{ id: 1, text: "hi" }]);
    expect(game().chat).toHaveLength(1);
  });

  test("a refused device key is dropped, an unanswered one kept", async () => {
    // With 401 the server says that it doesn't know this key, which makes it worthless. A 500 says
    // nothing about the key, and to drop it then could cost a guest the one way back.
    for (const [status, key] of [
      [401, undefined],
      [500, "key"],
    ] as const) {
      const game = startApp({ "device-key": "key" });
      const started = game().boot();
      await settle();
      await server.answer("POST /auth/device", {}, status);
      await started;
      expect(game()).toMatchObject({ booted: true, token: null, toast: null });
      expect(phone.stored.get("device-key")).toBe(key);
    }
  });

  test("a broken storage strands neither the start nor the sign-out", async () => {
    const game = startApp(KEYS);
    phone.breakStorage();
    // Awaited at once, with no answer handed out: the start has to end by itself although the
    // storage is of no use.
    await game().boot();
    expect(game().booted).toBe(true);

    const again = startApp();
    await signIn(again, player(1));
    // The storage breaks only after the sign-in, so that it is the clearing at sign-out that meets
    // it.
    phone.breakStorage();
    const left = again().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    expect(again()).toMatchObject({ token: null, me: null });
  });
});

describe("playing as a guest", () => {
  test("a kept key leads back to the old Playhouse", async () => {
    const game = startApp({ "device-key": "key" });
    const done = game().playAsGuest();
    await settle();
    await server.answer("POST /auth/device", { token: "t", state: player(1) });
    await done;
    expect(game().me?.id).toBe(1);
    // Had a new guest been asked for as well, the player would have ended up with a second, empty
    // account beside the old one.
    expect(server.heard).not.toContain("POST /auth/guest");
    expect(phone.tracked).toContainEqual(["logged_in", { method: "device" }]);
  });

  test.each([
    ["refuses", 401],
    ["no longer finds", 404],
  ])("only a key that the server %s is given up for a new guest", async (_, status) => {
    const game = startApp({ "device-key": "key" });
    // The expectation takes hold of the promise before the answer is given. If the rejection came
    // first, it would count as unhandled.
    const failed = expect(game().playAsGuest()).rejects.toThrow("Request failed (503)");
    await settle();
    await server.answer("POST /auth/device", {}, 503);
    await failed;
    expect(phone.stored.get("device-key")).toBe("key");

    const done = game().playAsGuest();
    await settle();
    // Now the server has said that the key leads nowhere, and the same press goes on to make a new
    // guest. After the 503 it ended with the failure instead, and the key stayed.
    await server.answer("POST /auth/device", {}, status);
    await server.answer("POST /auth/guest", { token: "t", deviceKey: "new", state: player(2) });
    await done;
    expect(game().me?.id).toBe(2);
    expect(phone.stored.get("device-key")).toBe("new");
    expect(phone.tracked).toContainEqual(["signed_up", { method: "guest" }]);
  });
});

test("a phone without room makes no new guest with each try, and keeps the first once there is room", async () => {
  const game = startApp();
  const bo = player(2, { account: { guest: false } });
  // The first try makes the guest, whose key "k" finds no room. The app has to remember it without
  // the storage: the later guest tries therefore ask for "/auth/device" and not for another guest.
  // The sign-in by password in between fails too, and its "k2" must not take the place of "k".
  const tries = [
    ["POST /auth/guest", { token: "t", deviceKey: "k", state: player(1) }],
    ["POST /auth/login", { token: "t2", deviceKey: "k2", state: bo }],
    ["POST /auth/device", { token: "t", state: player(1) }],
    ["POST /auth/device", { token: "t", state: player(1) }],
  ] as const;
  phone.fillStorage();
  for (const [path, reply] of tries) {
    const entering = path.endsWith("login") ? game().login("bo", "secret") : game().playAsGuest();
    // Whoever is let in without a stored key might not find back, so the entry is refused although
    // the server has agreed to it.
    const failed = expect(entering).rejects.toThrow("no room left");
    await settle();
    await server.answer(path, reply);
    await failed;
  }
  expect(game()).toMatchObject({ token: null, me: null });

  phone.freeStorage();
  const playing = game().playAsGuest();
  await settle();
  // Still no new guest now that there is room: the key remembered from the first try is sent, and
  // this time it can be stored.
  const { body } = await server.answer("POST /auth/device", { token: "t", state: player(1) });
  await playing;
  expect(body).toEqual({ deviceKey: "k" });
  expect(game().me?.id).toBe(1);
  expect(phone.stored.get("device-key")).toBe("k");
});

// Here a key is in the storage already, so the player can come back even if nothing more can be
// written. That is the difference to the test above, where the entry is refused.
test.each([
  ["device-key", "k"],
  // somebody else has signed in here since, and out
  ["guest-key", '{"playerId":1,"key":"k"}'],
])("a phone without room lets in whomever it keeps a %s of", async (name, kept) => {
  const game = startApp({ [name]: kept });
  phone.fillStorage();
  const playing = game().playAsGuest();
  await settle();
  // The new key finds no room, which must not keep the player out: the old one is still stored.
  await server.answer("POST /auth/device", { token: "t", deviceKey: "new", state: player(1) });
  await playing;
  expect(game()).toMatchObject({ token: "t", me: { id: 1 } });
});

describe("a new key that a phone has no room for", () => {
  const entered = { token: "t", deviceKey: "new", state: player(1) };

  // Leaves a player signed in whose storage still holds "old", while "new" is known to the running
  // app alone. Room is made only after the entry, so the key has missed its first chance to be
  // stored.
  async function playOnFullPhone() {
    const game = startApp({ "device-key": "old" });
    phone.fillStorage();
    void game().playAsGuest();
    await settle();
    await server.answer("POST /auth/device", entered);
    phone.freeStorage();
    return game;
  }

  test("leads back once the old one no longer does, also after somebody else was here", async () => {
    const game = await playOnFullPhone();
    game().refreshMe();
    await server.answer("GET /me", {}, 401);
    // The device is refused as well, which ends the session. The remembered key has to outlive
    // that, and also the second player's sign-in and sign-out that follow.
    await server.answer("POST /auth/device", {}, 401);
    expect(game().me).toBeNull();
    await signIn(game, player(2, { account: { guest: false } }));
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;

    void game().playAsGuest();
    await settle();
    const { body } = await server.answer("POST /auth/device", entered);
    // Neither "old" nor the key of the player in between is sent.
    expect(body).toEqual({ deviceKey: "new" });
  });

  test("is kept as soon as there is room, unless the player has left for good", async () => {
    const game = await playOnFullPhone();
    await phone.show("background");
    // There is room again, and going to the background is enough to bring the remembered key into
    // the storage.
    expect(phone.stored.get("device-key")).toBe("new");

    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    void game().playAsGuest();
    await settle();
    // Signing out gives the account up on this phone. If the key were merely deleted from the
    // storage but still remembered, this would be a call to "/auth/device".
    expect(server.names()).toContain("POST /auth/guest");
  });
});

test("a phone without room lets in by password whoever gets the key that it keeps already", async () => {
  const game = startApp({ "device-key": "k" });
  phone.fillStorage();
  const done = game().login("bo", "secret");
  const state = player(1, { account: { guest: false } });
  // The key in the reply is the one in the storage, so nothing about the way back has to be
  // written, and the lack of room is no reason to refuse.
  await server.answer("POST /auth/login", { token: "t", deviceKey: "k", state });
  await done;
  expect(game().me?.id).toBe(1);
});

test("a phone without room keeps no way into an account that was signed in to", async () => {
  const game = startApp();
  phone.fillStorage();
  const failed = expect(game().login("bo", "secret")).rejects.toThrow("no room left");
  const state = player(1, { account: { guest: false } });
  await server.answer("POST /auth/login", { token: "t", deviceKey: "k", state });
  await failed;
  void game().playAsGuest();
  await settle();
  // The failed sign-in was to an account with a password. If its key were remembered like a
  // guest's, whoever plays as a guest next would land in that account; so the first thing asked
  // for is a new guest.
  expect(server.names()).toEqual(["POST /auth/guest"]);
});

describe("a guest who has not saved the account", () => {
  const guest = player(1);
  const saved = player(2, { account: { guest: false } });
  // Number 1 is the guest and any other number the saved account, unless a state is given. Token
  // and key carry the number, so `answer(name, 2)` hands out "t2" and "k2".
  const answer = (name: string, id: number, state = id === 1 ? guest : saved) =>
    server.answer(name, { token: `t${id}`, deviceKey: `k${id}`, state });

  async function playFirst(game: ReturnType<typeof startApp>) {
    const playing = game().playAsGuest();
    await settle();
    await answer("POST /auth/guest", 1);
    await playing;
    await settle();
  }

  test.each([
    ["and out", true],
    ["and the session has ended", false],
  ])("finds the Playhouse again after somebody else has signed in %s", async (_, signsOut) => {
    const game = startApp();
    await playFirst(game);
    const other = game().login("bo", "secret");
    await answer("POST /auth/login", 2);
    await other;
    // The second player goes in one of two ways: by signing out, or because the token is refused
    // and the renewal fails.
    const left = signsOut ? game().logout() : game().refreshMe();
    await settle();
    if (signsOut) await server.answer("POST /account/signout");
    else {
      await server.answer("GET /me", {}, 401);
      // A 500 ends the session but is no reason to drop the key, so the second player's "k2" may
      // still be on the phone when the guest comes back.
      await server.answer("POST /auth/device", {}, 500);
    }
    await left;

    const back = game().playAsGuest();
    await settle();
    const { body } = await answer("POST /auth/device", 1);
    await back;
    // It has to be the guest's own key in both cases. With "k2" the guest would be let into the
    // other player's account.
    expect(body).toEqual({ deviceKey: "k1" });
    expect(game().me?.id).toBe(1);
  });

  test.each([
    ["by signing out", guest],
    [
      "by saving the account, after which only a password opens it",
      { ...guest, account: saved.account },
    ],
  ])("gives the way back up %s", async (_how, state) => {
    const game = startApp();
    await playFirst(game);
    const changed = game().linkEmail("a@b.c", "secret");
    // In the first row the answer still shows a guest, so it is the sign-out alone that gives up
    // the way back. In the second the account is saved before that.
    await server.answer("POST /account/email", state);
    await changed;
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    expect(phone.stored.size).toBe(0);
  });

  test("opens it to nobody who plays as a guest once the account is saved", async () => {
    const game = startApp();
    await playFirst(game);
    // The news that the account is saved comes through the channel and not as the answer to an
    // action of this phone. It must close the guest's way back just the same.
    channel.push("state", { ...guest, account: saved.account });
    await settle();
    const other = game().login("bo", "secret");
    await answer("POST /auth/login", 2);
    await other;
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    game().playAsGuest();
    await settle();
    expect(server.names()).toContain("POST /auth/guest");
  });

  test("gets no new Playhouse while the phone's storage is silent", async () => {
    const game = startApp({ "device-key": "key" });
    phone.breakStorage();
    // A silent storage doesn't tell whether a key is there. To make a new guest on that ground
    // could cut the player off from the old Playhouse, so the press fails before the server hears
    // of it.
    await expect(game().playAsGuest()).rejects.toThrow("Please try again");
    expect(server.heard).toEqual([]);
  });
});

describe("on a phone that players share, who signs in without getting a key for it", () => {
  const saved = (id: number) => player(id, { account: { guest: false } });

  /** The first player's session has ended, and could not be renewed. */
  async function signInAfter(first: ReturnType<typeof player>, next = saved(2)) {
    const game = startApp();
    await signIn(game, first);
    game().refreshMe();
    await server.answer("GET /me", {}, 401);
    // A 500 and not a 401, so that "key-1" stays on the phone after the session has ended.
    await server.answer("POST /auth/device", {}, 500);
    const done = game().login("bo", "secret");
    // The reply brings no device key, so the only one on the phone is still the first player's,
    // unless the app drops it or puts it aside.
    await server.answer("POST /auth/login", { token: "t2", state: next });
    await done;
    await settle();
    return game;
  }

  test("is never taken for the one before", async () => {
    const game = await signInAfter(saved(1));
    game().refreshMe();
    await server.answer("GET /me", {}, 401);
    expect(game().token).toBeNull();
    // The key left on the phone is the first player's. To renew the second player's session with
    // it would sign in the wrong one, so the session ends without a try.
    expect(server.names()).not.toContain("POST /auth/device");
    // Starts the app once more with what the first run left in the storage. No answer is handed
    // out, so nothing in there may lead back to either player.
    const again = startApp(Object.fromEntries(phone.stored));
    await again().boot();
    expect(again().me).toBeNull();
  });

  test("leaves a guest the way back", async () => {
    const game = await signInAfter(player(1));
    const left = game().logout();
    await settle();
    // An ordinary sign-out names the device's key to the server. This player has none, and the
    // guest's must not be named in its place, since it is still needed.
    expect((await server.answer("POST /account/signout")).body).toEqual({});
    await left;
    game().playAsGuest();
    await settle();
    // Taken without an answer: which key is sent is all that counts here.
    expect(server.take("POST /auth/device").body).toEqual({ deviceKey: "key-1" });
  });

  test("leaves it also where only the guest's own note tells whose the key is", async () => {
    const kept = JSON.stringify({ playerId: 1, key: "key" });
    // The phone doesn't say directly whose "device-key" is, but the guest's note holds the same
    // key and names player 1. So it is not kept for player 2, while the note stays.
    const game = startApp({ "device-key": "key", "guest-key": kept });
    const done = game().login("bo", "secret");
    await server.answer("POST /auth/login", { token: "t2", state: saved(2) });
    await done;
    expect([...phone.stored.keys()].sort()).toEqual(["guest-key", "session-token"]);
  });

  test("keeps the own one", async () => {
    await signInAfter(saved(1), saved(1));
    // The same player has signed in again, so the key is still the right one although the reply
    // brought none.
    expect(phone.stored.get("device-key")).toBe("key-1");
  });
});

describe("an account that is gone", () => {
  test("was deleted on another phone: the login screen follows", async () => {
    const game = startApp();
    await signIn(game, player(1));
    game().refreshMe();
    await server.answer("GET /me", {}, 404);
    // With the device unknown too, there is no way back: the storage is emptied. No toast appears,
    // because `tellFailure` is silent about a `SessionLost`.
    await server.answer("POST /auth/device", {}, 401);
    expect(game()).toMatchObject({ token: null, me: null, toast: null });
    expect(phone.stored.size).toBe(0);
  });

  test("or by this phone, when only the answer got lost", async () => {
    const game = startApp();
    await signIn(game, player(1));
    const deleted = game().deleteAccount("Baby1");
    // `callServer` makes a 401 of this 404, too. As that may have other reasons, "/me" is asked
    // before the session is given up; it is gone as well, and so is the device, which together
    // show that an earlier try had done it.
    await server.answer("POST /account/delete", {}, 404);
    await server.answer("GET /me", {}, 404);
    await server.answer("POST /auth/device", {}, 401);
    await deleted;
    expect(game()).toMatchObject({ token: null, me: null, toast: null });
    expect(phone.stored.size).toBe(0);
  });

  test("is not one that something on the way to the server doesn't find", async () => {
    const game = startApp();
    await signIn(game, player(1));
    // The message still names 404 although `callServer` has changed the status to 401: it hands
    // the first message on to the new error.
    const failed = expect(game().deleteAccount("Baby1")).rejects.toThrow("Request failed (404)");
    await server.answer("POST /account/delete", {}, 404);
    // The player is still there, so the 404 says nothing about the account. The session stays, and
    // the first error reaches the caller.
    await server.answer("GET /me", player(1));
    await failed;
    expect(game()).toMatchObject({ token: "token-1", me: { id: 1 } });

    const deleted = game().deleteAccount("Baby1");
    await server.answer("POST /account/delete", {}, 404);
    await server.answer("GET /me", {}, 404);
    // A 404 is not the server's word that it doesn't know the device; that would be a 401. So the
    // deletion doesn't count as done, the player is told so, and the key is kept.
    await server.answer("POST /auth/device", {}, 404);
    await deleted;
    expect(game().toast?.text).toMatch("Your account was not deleted");
    expect(phone.stored.get("device-key")).toBe("key-1");
  });
});

test("a session is renewed also where the phone has no room to note it", async () => {
  const game = startApp();
  await signIn(game, player(1));
  phone.fillStorage();
  const healed = game().heal(1);
  await server.answer("POST /heal", {}, 401);
  // "k2" finds no room. That must not stop the renewal: the new token works from the store, and
  // the refused call is repeated with it.
  await server.answer("POST /auth/device", { token: "t2", deviceKey: "k2", state: player(1) });
  await server.answer("POST /heal", player(1));
  expect(await healed).toBe(true);
});

describe("a deletion after the session has ended", () => {
  async function deleteLate(key = true) {
    const game = startApp();
    await signIn(game, player(1));
    // Takes the key away after the sign-in, so that there is a session but nothing to renew it
    // with.
    if (!key) phone.stored.delete("device-key");
    const deleted = game().deleteAccount("Baby1");
    await server.answer("POST /account/delete", {}, 401);
    // The first 401 might be about the call itself; this one settles that the session has ended,
    // and the renewal begins.
    await server.answer("GET /me", {}, 401);
    // The pending deletion travels inside an object. An async function that returned the bare
    // promise would wait for it, while the answers that it needs are still to be given by the
    // test.
    return { game, deleted };
  }

  test("is asked for again", async () => {
    const { game, deleted } = await deleteLate();
    await server.answer("POST /auth/device", { token: "t2", state: player(1) });
    // The first call was refused, so it was not carried out, and it can be repeated with the new
    // token without deleting anything twice.
    expect((await server.answer("POST /account/delete")).token).toBe("t2");
    await server.answer("POST /account/signout");
    await deleted;
    expect(game()).toMatchObject({ token: null, toast: null });
    expect(phone.stored.size).toBe(0);
  });

  test("has been done before when the server no longer knows the device", async () => {
    const { game, deleted } = await deleteLate();
    // A device that is no longer known is taken as a sign that an earlier try deleted the account,
    // so this counts as success and nothing is told.
    await server.answer("POST /auth/device", {}, 401);
    await deleted;
    expect(game()).toMatchObject({ token: null, toast: null });
    expect(phone.stored.size).toBe(0);
  });

  test.each([
    ["the server gives no answer", true],
    ["the phone has no key", false],
  ])("has not been done when %s, and says so", async (_, key) => {
    const { game, deleted } = await deleteLate(key);
    // Without a key the app has nothing to send, and waiting for this request would be in vain.
    if (key) await server.loseConnection("POST /auth/device");
    await deleted;
    expect(game().token).toBeNull();
    expect(game().toast?.text).toMatch("Your account was not deleted");
    // `key` also says what is expected: a key that merely got no answer stays, and one that was
    // missing does not appear.
    expect(phone.stored.has("device-key")).toBe(key);
  });
});

test.each([
  ["the account has been saved", { guest: false, email: "a@b.c" }, true],
  ["the account is as before", { guest: true }, false],
  ["nothing more is heard", null, false],
])("saving whose answer got lost, when %s", async (_, account, saved) => {
  const game = startApp();
  await signIn(game, player(1));
  // Turns the outcome into true or false, so that one expectation serves all three rows.
  const done = game()
    .linkEmail("A@b.c", "secret")
    .then(() => true)
    .catch(() => false);
  await server.loseConnection("POST /account/email");
  if (account) await server.answer("GET /me", player(1, { account }));
  else await server.loseConnection("GET /me");
  expect(await done).toBe(saved);
  expect(phone.tracked.some(([event]) => event === "account_linked")).toBe(saved);
  // The failure reaches the caller as a rejection; a toast would tell it a second time.
  expect(game().toast).toBeNull();
});

test("an e-mail saved without an answer is heard of once the server can be reached", async () => {
  const game = startApp();
  await signIn(game, player(1));
  const failed = expect(game().linkEmail("a@b.c", "secret")).rejects.toThrow("Cannot reach");
  await server.loseConnection("POST /account/email");
  await server.loseConnection("GET /me");
  // The caller gets the failure now, but the question about the player's state goes on behind it
  // and is answered below.
  await failed;
  await server.answer("GET /me", player(1, { account: { guest: false, email: "a@b.c" } }));
  expect(game().me?.account.email).toBe("a@b.c");
});

describe("an account call refused with 401", () => {
  async function mistype() {
    const game = startApp();
    await signIn(game, player(1));
    const changed = game()
      .changePassword("odl", "new")
      .catch((error: Error) => error.message);
    // Here a 401 can mean a wrong password as well as an ended session. The call to "/me" that
    // follows tells the two apart.
    await server.answer("POST /account/password", { error: "That password is wrong" }, 401);
    return { game, changed };
  }

  // A 503 leaves open whether the session still serves. It then counts as alive, since to sign
  // somebody out for a mistyped password would be worse than to show the refusal.
  test.each([
    ["still serves", player(1), 200],
    ["may serve", {}, 503],
  ])("tells of the password where the session %s, and the player plays on", async (...row) => {
    const { game, changed } = await mistype();
    await server.answer("GET /me", row[1], row[2]);
    expect(await changed).toBe("That password is wrong");
    expect(game()).toMatchObject({ token: "token-1", me: { id: 1 }, toast: null });
    // Nothing is left waiting: neither a renewal nor a second try of the password was sent.
    expect(server.names()).toEqual([]);
  });

  test("is repeated once where the session had ended", async () => {
    const { game, changed } = await mistype();
    await server.answer("GET /me", {}, 401);
    await server.answer("POST /auth/device", { token: "t2", state: player(1) });
    expect((await server.answer("POST /account/password", player(1))).token).toBe("t2");
    expect(await changed).toBeUndefined();
    expect(game().token).toBe("t2");
  });
});

// `asked` lists the passwords that are sent as the current one, in this order, with the status
// each gets. In the first row "old" is refused because the lost change had worked after all, so
// "new" is tried and accepted. "guess" is not the password typed before the loss, so there is one
// try and no help.
test.each([
  ["counts", "old", { old: 403, new: 200 }],
  ["doesn't, and the first refusal is shown", "old", { old: 403, new: 403 }],
  ["doesn't, and the session is asked about once", "old", { old: 401, new: 401 }],
  ["counts, but not for somebody who doesn't know the old one", "guess", { guess: 403 }],
])("a new password whose answer got lost %s", async (_, current, asked) => {
  const game = startApp();
  await signIn(game, player(1));
  const lost = expect(game().changePassword("old", "new")).rejects.toThrow("Cannot reach");
  await server.loseConnection("POST /account/password");
  await server.answer("GET /me", player(1));
  await lost;

  const again = game()
    .changePassword(current, "new")
    .catch((error: Error) => error.message);
  const sent = [];
  const statuses = Object.values(asked);
  for (const [turn, status] of statuses.entries()) {
    // The number tells the refusals apart: the player has to see number 0, which is about the
    // password that was typed, and not the one about the second try.
    const refusal = { error: `The current password is wrong (${turn})` };
    const reply = status === 200 ? player(1) : refusal;
    sent.push(await server.answer("POST /account/password", reply, status));
  }
  // Two refusals with 401, but one question whether the session still serves.
  if (statuses.includes(401)) await server.answer("GET /me", player(1));
  const done = statuses.includes(200);
  expect(await again).toBe(done ? undefined : "The current password is wrong (0)");
  expect(sent.map(({ body }) => body)).toEqual(
    Object.keys(asked).map((currentPassword) => ({ currentPassword, password: "new" })),
  );
  // Also proves that there were no more tries than the row lists; for "guess" that is one.
  expect(server.names()).toEqual([]);
});

test("after a lost answer, neither a slip of the finger nor another lost one makes the old password wrong", async () => {
  const game = startApp();
  await signIn(game, player(1));
  let password = "old";
  // Plays the server for one change. It answers as many tries as the app makes, and takes on the
  // new password when the current one is right, even if the answer is then cut off.
  const change = async (typed: string, next: string, lost = false) => {
    const outcome = game()
      .changePassword(typed, next)
      .then(() => "done")
      .catch((error: Error) => error.message);
    while (server.names().includes("POST /account/password")) {
      const call = server.take("POST /account/password");
      const right = (call.body as { currentPassword: string }).currentPassword === password;
      if (right) password = next;
      if (right && lost) call.breakOff();
      else if (right) call.end(200, player(1));
      else call.end(403, { error: "That is wrong" });
      // Gives the app the chance to send its next try, which the loop's condition then finds.
      await settle();
    }
    if (lost) await server.answer("GET /me", player(1));
    return outcome;
  };
  // The server now has "new", but the app cannot know that; both "old" and "new" may be right from
  // here on.
  expect(await change("old", "new", true)).toMatch("Cannot reach");
  // A slip is refused like any wrong password, and it must not wipe out what is known about the
  // lost change.
  expect(await change("odl", "new")).toBe("That is wrong");
  // "old" is refused, "new" is tried and is right, and the server moves on to "newer"; this answer
  // gets lost as well.
  expect(await change("old", "newer", true)).toMatch("Cannot reach");
  expect(await change("guess", "mine")).toBe("That is wrong");
  // The player still types "old", two lost changes later. The app gets through to "newer" with it,
  // and this time the answer arrives.
  expect(await change("old", "newest")).toBe("done");
  expect(password).toBe("newest");
  // The change has been confirmed, so there is no doubt left to make up for: "old" is simply wrong
  // now.
  expect(await change("old", "again")).toBe("That is wrong");
});

describe("a refused token", () => {
  test("is renewed once for all actions that it stopped, and they are done after all", async () => {
    const game = startApp();
    await signIn(game, player(1));
    // All three go out with "token-1". The first two are refused before the renewal, the third
    // only after it.
    const actions = [game().build("mill"), game().heal(1), game().recall(5)];
    await server.answer("POST /build", {}, 401);
    await server.answer("POST /heal", {}, 401);
    await server.answer("POST /auth/device", { token: "t2", state: player(1) });
    // The store holds "t2" by now, so `renew` finds that the refused token is no longer the
    // current one and starts nothing. The call is just repeated.
    await server.answer("POST /marches/5/recall", {}, 401);
    for (const name of ["POST /build", "POST /heal", "POST /marches/5/recall"]) {
      expect((await server.answer(name, player(1))).token).toBe("t2");
    }
    expect(await Promise.all(actions)).toEqual([true, true, true]);
    expect(game()).toMatchObject({ token: "t2", toast: null });
    expect(server.heard.filter((name) => name === "POST /auth/device")).toHaveLength(1);
    expect(channel.token).toBe("t2");
  });

  test("is renewed for a list, which then comes also where no channel opens", async () => {
    const game = startApp();
    await signIn(game, player(1));
    game().loadReports();
    await server.answer("GET /reports", {}, 401);
    await server.answer("POST /auth/device", { token: "t2", state: player(1) });
    // No channel has been opened since, so the repeated request doesn't depend on one.
    await server.answer("GET /reports", [{ id: 1, body: { type: "scout" } }]);
    expect(game()).toMatchObject({ reports: [{ id: 1 }], toast: null });
  });

  test("that was given only now ends the action, and is renewed with growing pauses", async () => {
    const game = startApp();
    await signIn(game, player(1));
    for (let turn = 0; turn < 4; turn++) {
      const healed = game().heal(1);
      await server.answer("POST /heal", {}, 401);
      if (turn > 0) {
        expect(server.names()).not.toContain("POST /auth/device");
        // The waits are 2, 4 and 8 seconds for the second, third and fourth round; the first
        // renewal comes at once. Without them, a server that refuses what it has just given out
        // would be asked in an endless rush.
        await pass(1000 * 2 ** turn);
      }
      await server.answer("POST /auth/device", { token: `t${turn}`, state: player(1) });
      // `renewing` repeats a call once. The second refusal passes through to the player, and it is
      // this one's text that the toast shows.
      await server.answer("POST /heal", { error: "Not you again" }, 401);
      expect(await healed).toBe(false);
      expect(game()).toMatchObject({ token: `t${turn}`, toast: { text: "Not you again" } });
    }
  });

  test("whose device belongs to another player by now does nothing in that one's name", async () => {
    const game = startApp();
    await signIn(game, player(1));
    const built = game().build("mill");
    await server.answer("POST /build", {}, 401);
    // The key now opens player 2. The token is new, but the session number has changed as well, so
    // `renewing` yields null instead of building in the other player's name.
    await server.answer("POST /auth/device", { token: "t2", state: player(2) });
    expect(await built).toBe(false);
    expect(game()).toMatchObject({ token: "t2", me: { id: 2 } });
    expect(server.names()).not.toContain("POST /build");
  });

  // Both end the session without a toast; they differ in what becomes of the key. After a 500 it
  // may still be good for a later try.
  test.each([
    [401, undefined],
    [500, "key-1"],
  ])("a silent sign-in answered %i signs out", async (status, key) => {
    const game = startApp();
    await signIn(game, player(1));
    game().build("mill");
    await server.answer("POST /build", {}, 401);
    await server.answer("POST /auth/device", {}, status);
    expect(game()).toMatchObject({ token: null, me: null, toast: null });
    expect(phone.stored.get("device-key")).toBe(key);
    expect(phone.stored.has("session-token")).toBe(false);
  });

  test("signing out meanwhile holds", async () => {
    const game = startApp();
    await signIn(game, player(1));
    game().build("mill");
    await server.answer("POST /build", {}, 401);
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    // The answer to the renewal comes after the player has left. It must neither sign the player
    // in again nor leave "t2" or "k2" in the storage.
    await server.answer("POST /auth/device", { token: "t2", deviceKey: "k2", state: player(1) });
    expect(game()).toMatchObject({ token: null, me: null });
    expect(phone.stored.size).toBe(0);
  });

  test("is renewed also while the last player's renewal still waits for an answer", async () => {
    const game = startApp();
    await signIn(game, player(1));
    game().heal(1);
    await server.answer("POST /heal", {}, 401);
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    await signIn(game, player(2));
    const healed = game().heal(1);
    await server.answer("POST /heal", {}, 401);
    // Two renewals are waiting, and the first is still the last player's. It is taken out without
    // an answer, so that the next line answers player 2's. Sharing the older one would leave
    // player 2 waiting for it.
    server.take("POST /auth/device");
    await server.answer("POST /auth/device", { token: "t2", state: player(2) });
    await server.answer("POST /heal", player(2));
    expect(await healed).toBe(true);
  });

  test("that has been renewed meanwhile is no news", async () => {
    const game = startApp(KEYS);
    game().boot();
    await settle();
    await server.answer("GET /me", player(1));
    const healed = game().heal(1);
    await server.answer("POST /auth/refresh", { token: "new" });
    // The refusal is for "old", with which the call was sent; the store has "new" since the
    // refresh. So the call is repeated without a renewal.
    await server.answer("POST /heal", {}, 401);
    expect((await server.answer("POST /heal", player(1))).token).toBe("new");
    expect(await healed).toBe(true);
    expect(server.heard).not.toContain("POST /auth/device");
  });
});

describe("answers that outlive their session", () => {
  test("write nothing under the next player, and refuse only their own token", async () => {
    const game = startApp();
    await signIn(game, player(1));
    const built = game().build("mill");
    // Loads as well as an action, because their failures are handled in different places. Below
    // they get an answer, a failure and a refusal.
    const late = [game().loadClan(), game().openLetters(7), game().loadReports(), game().heal(1)];
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    await signIn(game, player(2));

    // The snapshot is newer than what the store has, so its age is no reason to leave it out. The
    // ended session has to be the reason.
    await server.answer("POST /build", player(1, { serverTime: Date.now() + 1000 }));
    await server.answer("GET /clan", { id: 3 });
    await server.answer("GET /letters/7", { letters: [{ id: 1 }], lord: {} });
    await server.answer("GET /reports", {}, 500);
    await server.answer("POST /heal", {}, 401);
    await Promise.all(late);
    expect(await built).toBe(false);
    expect(game()).toMatchObject({
      token: "token-2",
      me: { id: 2 },
      clan: undefined,
      letters: {},
      toast: null,
    });
    // The refused token was player 1's. A renewal would have been made for player 2, whose token
    // is good.
    expect(server.heard).not.toContain("POST /auth/device");
    expect(phone.tracked).not.toContainEqual(["building_upgrade_started", expect.anything()]);
  });

  test("nor does what was asked while the session was being cleared", async () => {
    const game = startApp();
    await signIn(game, player(1));
    game().build("mill");
    await server.answer("POST /build", {}, 401);
    const letStorageGo = phone.holdStorage();
    await server.answer("POST /auth/device", {}, 500);
    // Asked after the session was lost but before the storage has been cleared, so it falls
    // between two sessions.
    game().loadClan();
    await letStorageGo();
    await server.answer("GET /clan", { id: 3 });
    expect(game()).toMatchObject({ token: null, clan: undefined });
  });

  test("a renewed token is not kept after the player has left", async () => {
    const game = startApp(KEYS);
    const started = game().boot();
    await settle();
    await server.answer("GET /me", player(1));
    await started;
    const letStorageGo = phone.holdStorage();
    // The new token is on its way into a storage that doesn't answer yet when the player signs
    // out. If that write had the last word, the next start would find a token.
    await server.answer("POST /auth/refresh", { token: "new" });
    const left = game().logout();
    await letStorageGo();
    await server.answer("POST /account/signout");
    await left;
    expect(game().token).toBeNull();
    expect(phone.stored.size).toBe(0);
  });

  test("a sign-in that is still being stored gives way to a later one", async () => {
    const game = startApp();
    const first = game().login("al", "secret");
    const letStorageGo = phone.holdStorage();
    await server.answer("POST /auth/login", { token: "t1", deviceKey: "k1", state: player(1) });
    // Begins while the first sign-in has its answer but is still being stored. The first then ends
    // quietly, without a player and without leaving "k1" behind.
    const second = game().login("bo", "secret");
    await letStorageGo();
    await first;
    expect(game().me).toBeNull();
    expect(phone.stored.has("device-key")).toBe(false);
    await server.answer("POST /auth/login", { token: "t2", state: player(2) });
    await second;
    expect(game()).toMatchObject({ token: "t2", me: { id: 2 } });
  });

  test("of two sign-ins the one started last wins", async () => {
    const game = startApp();
    const first = game().playAsGuest();
    await settle();
    const second = game().login("bo", "secret");
    await server.answer("POST /auth/login", { token: "t2", state: player(2) });
    // Arrives last but was asked for first. The order of the presses counts, not that of the
    // answers.
    await server.answer("POST /auth/guest", { token: "t1", deviceKey: "k1", state: player(1) });
    await Promise.all([first, second]);
    expect(game()).toMatchObject({ token: "t2", me: { id: 2 } });
    // Not even the late guest's key is left, and nobody is counted as signed up.
    expect(Object.fromEntries(phone.stored)).toEqual({ "session-token": "t2" });
    expect(phone.tracked).not.toContainEqual(["signed_up", expect.anything()]);
  });
});

test("an answer that is no snapshot changes nothing", async () => {
  const game = startApp();
  const failed = expect(game().login("bo", "secret")).rejects.toThrow("strange answer");
  await server.answer("POST /auth/login", { token: "t", state: {} });
  await failed;
  expect(phone.stored.size).toBe(0);

  await signIn(game, player(1));
  const built = game().build("mill");
  // An answer that makes no sense leaves open whether the mill was begun, so it is treated like a
  // lost one: the player's state is asked for, shows nothing new, and the action counts as failed.
  await server.answer("POST /build", "<html>");
  await server.answer("GET /me", player(1));
  expect(await built).toBe(false);
  expect(game().me?.id).toBe(1);
  expect(phone.reports).toHaveLength(1);
});

test("signing out tells the server and takes everything of the player along", async () => {
  const game = startApp();
  await signIn(game, player(1));
  // Fills places in the store that belong to the player, from open windows to marches and chat, so
  // that the check below would find what the sign-out forgets.
  game().focusTile(3, 4);
  game().openBuilding("mill");
  game().openTrain();
  game().setReportsOpen(true);
  game().setMenuOpen(true);
  game().showStarPopup("hour:1");
  channel.push("march", { id: 5 });
  channel.push("chat", { id: 6, text: "hi" });
  const left = game().logout();
  await settle();
  // the server may have forgotten the token before its answer is here
  game().heal(1);
  // While a session is ending, `renew` starts nothing. Otherwise the device key would bring the
  // player back in during the sign-out.
  await server.answer("POST /heal", {}, 401);
  // Even a failure here must not hold the player: the phone is cleared whatever the server says.
  const { body, token } = await server.answer("POST /account/signout", {}, 500);
  await left;
  expect([token, body]).toEqual(["token-1", { deviceKey: "key-1" }]);
  // The spreads merge into one object and merely keep related fields on one line.
  expect(game()).toMatchObject({
    ...{ token: null, me: null, connected: false, worldLoaded: false, marches: {}, chat: [] },
    ...{ focus: null, buildingRequest: null, trainOpen: null, reportsOpen: false },
    ...{ menuOpen: false, starPopup: null, booted: false },
  });
  expect(phone.stored.size).toBe(0);
  // The order matters: the sign-out has to be tracked before analytics forgets the player.
  expect(phone.tracked.slice(-2)).toEqual([
    ["logged_out", {}],
    ["(forgotten)", {}],
  ]);
  // the channel is gone for good
  await phone.show("background");
  // Coming back to the foreground reopens a channel that is still held, so this shows that
  // `closeChannel` has let go of it. The minute covers the retry after 3 seconds, too.
  await phone.show("active");
  await pass(60_000);
  expect(channel.connected || channel.active).toBe(false);
});

test("a refused account deletion leaves everything as it was", async () => {
  const game = startApp();
  await signIn(game, player(1));
  const failed = expect(game().deleteAccount("Bo")).rejects.toThrow("That is not your name");
  // A 400 is a plain no: nothing was done, so token and key stay, and the caller gets the message
  // instead of a toast.
  await server.answer("POST /account/delete", { error: "That is not your name" }, 400);
  await failed;
  expect(game()).toMatchObject({ token: "token-1", toast: null });
  expect(phone.stored.get("device-key")).toBe("key-1");

  const done = game().deleteAccount("Baby1");
  await server.answer("POST /account/delete");
  const { body } = await server.answer("POST /account/signout");
  await done;
  // After a deletion the sign-out names no device key, unlike an ordinary one.
  expect(body).toEqual({});
  expect(game().token).toBeNull();
});
