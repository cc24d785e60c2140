/*
 * Runs one set of tests over chat lines and letters alike. Each table row supplies the calls,
 * server paths and reply shape of its kind; the tests then settle by hand in which order pushes,
 * list answers and the answer to the post arrive. The outcome is read from the held list and from
 * the boolean that sending yields.
 */
import { channel, pass, player, server, signIn, startApp } from "./fakes";
import type { GameState } from "./game";

type Game = () => GameState;
/**
 * Carries the fields of both kinds, so one record can pass as a chat line or a letter. The players
 * are 1 and 7, hence 8 - 1 = 7 and 8 - 7 = 1.
 */
const record = (id: number, from: number, text: string) => ({
  ...{ id, text, createdAt: Date.now() },
  ...{ playerId: from, fromId: from, toId: 8 - from },
});

/** The player, 1, talks with player 7. */
async function start(open: (game: Game) => void): Promise<Game> {
  const game = startApp();
  await signIn(game, player(1));
  open(game);
  return game;
}

describe.each([
  {
    kind: "chat",
    open: (game: Game) => void game().loadChat(),
    list: "GET /chat",
    reply: (records: unknown[]): unknown => records,
    send: (game: Game, text: string) => game().sendChat(text),
    post: "POST /chat",
    held: (game: Game) => game().chat,
  },
  {
    kind: "letter",
    open: (game: Game) => void game().openLetters(7),
    list: "GET /letters/7",
    reply: (letters: unknown[]) => ({ letters, lord: {} }),
    send: (game: Game, text: string) => game().sendLetter(7, text),
    post: "POST /letters",
    held: (game: Game) => game().letters[7],
  },
])("words of the kind $kind", ({ kind, open, list, reply, send, post, held }) => {
  const texts = (game: Game) => held(game).map(({ text }) => text);

  test("stay above the answers to them, however late the server confirms them", async () => {
    const game = await start(open);
    await server.answer(list, reply([]));
    const sent = send(game, "Cookies?");
    const question = record(1, 1, "Cookies?");
    const answer = record(2, 7, "All gone");
    channel.push(kind, question);
    channel.push(kind, answer);
    open(game);
    // The push has already put record 1 at the top; the late confirmation must replace it there by
    // id, not land below record 2.
    await server.answer(post, question);
    expect(await sent).toBe(true);
    expect(texts(game)).toEqual(["Cookies?", "All gone"]);
    await server.answer(list, reply([question, answer]));
    expect(texts(game)).toEqual(["Cookies?", "All gone"]);
  });

  test("count as sent when only the answer got lost, but not by older ones", async () => {
    const game = await start(open);
    await server.answer(list, reply([record(1, 1, "Hello!")]));
    // Own words count as sent only if written at or after the moment of sending; the gap makes
    // record 1 older than that.
    await pass(1000);
    const unheard = send(game, "Hello!");
    await server.loseConnection(post);
    expect(await unheard).toBe(false);
    const { toast } = game();
    expect(toast?.text).toMatch(/^Cannot reach the server/);

    const heard = send(game, "Hello!");
    channel.push(kind, record(2, 1, "Hello!"));
    await server.loseConnection(post);
    expect(await heard).toBe(true);
    // Still the same object, so the second loss raised no message of its own.
    expect(game().toast).toBe(toast);
  });

  test("are not made of the sign-in page of a public network", async () => {
    const game = await start(open);
    await server.answer(list, reply([]));
    const sent = send(game, "Hello!");
    // An answer without an id is refused before it can be added to the list.
    await server.answer(post, {});
    expect(await sent).toBe(false);
    expect(held(game)).toEqual([]);
  });
});
