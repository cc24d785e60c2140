/*
 * A newcomer obeys the guide up to its farewell. The server is made terse before the sign-in, so
 * the lessons meet its nulls from the start.
 */
import { newcomer } from "./newcomer";
import { testApp } from "./testApp";

const app = testApp(async () => {
  await app.dev("terse");
  await app.playAsGuest({ lessons: true });
});
const { shows, obeyUntil } = newcomer(app);

test("on a server that says null wherever it has nothing to say, a newcomer gets through all lessons", async () => {
  await obeyUntil(() => shows("guide:farewell"), 180);
}, 240_000);
