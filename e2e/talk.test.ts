/*
 * Lets players talk by chat and letter, and checks what reaches the other side, also after a block
 * or a lost connection. The tests begin with a guest signed in and dev("past") run for them. The
 * helpers take the page as an argument because the first test drives two players at once. What one
 * of them sends is awaited on the other's page before the story goes on.
 */
import type { Page } from "playwright-core";

import { skipIntro } from "./app";
import { testApp } from "./testApp";

const app = testApp(async ({ playAsGuest, dev }) => {
  await playAsGuest();
  await dev("past");
});

const write = async (page: Page, words: string) => {
  await page.getByRole("textbox").last().fill(words);
  await page.getByLabel("Send").last().click();
};

/**
 * Opening a link loads the game anew, so the loader must be gone before the first click.
 */
const openLink = async (page: Page, path: string) => {
  await page.goto(app.url + path);
  await skipIntro(page);
  await page.getByTestId("game-loader").waitFor({ state: "detached" });
};

test("two players talk, share a report, write letters, and one blocks the other", async () => {
  const ann = app.page;
  const { id: annId, username: annName } = await app.dev("clan");
  const bob = await app.secondPlayer();
  // Bob joins Ann's clan by her name. The clan chat and the shared report further down depend on
  // it.
  const { username: bobName } = await app.dev("clan", { of: annName });

  await ann.getByTestId("chat").click();
  await write(ann, "  Who has cookies?  ");
  await bob.getByTestId("chat").click();
  await bob.getByText("Who has cookies?", { exact: true }).last().waitFor();
  await bob.getByLabel("Clan chat").click();
  await write(bob, "Psst, clan mates only");

  await ann.getByTestId("chat:back").click();
  await ann.getByTestId("menu").click();
  await ann.getByTestId("menu:reports").click();
  await ann.getByText("Pillow fight won").click();
  await ann.getByText("Share to clan").click();
  await ann.getByText("Shared in clan chat").last().waitFor();

  await bob.getByText("Open report").click();
  await bob.getByText(new RegExp(`^${annName} won the pillow fight at`)).waitFor();
  // A count does not wait, so it is taken once the report's headline is there. Otherwise it could
  // be 0 merely because nothing had been drawn yet.
  expect(await bob.getByText("Share to clan").count()).toBe(0);
  await bob.getByTestId("close").last().click();

  await openLink(bob, `/letters/${annId}`);
  await write(bob, "Dear Ann,\nyou owe me a cookie.");
  await bob.getByTestId("letter").waitFor();

  await openLink(ann, "/letters");
  await ann.getByTestId("letters:thread").click();
  await ann.getByLabel(`Report or block ${bobName}`).click();
  await ann.getByText("Report this letter").click();
  await ann.getByText("Rude or bullying").click();
  await ann.getByText("Send report").click();
  await ann.getByText(`Block ${bobName} too`).click();
  await ann
    .getByText(/ is blocked: /)
    .last()
    .waitFor();
  await ann.getByText("Done").click();
  // The letter is refused after it was sent, and the text must return to the box instead of
  // getting lost.
  await write(ann, "Good night.");
  await ann.getByText("You have blocked this player").last().waitFor();
  // the words come back
  expect(await ann.getByRole("textbox").last().inputValue()).toBe("Good night.");
});

test("whoever loses the network for ten minutes misses no line", async () => {
  const { page } = app;
  await app.dev("clan");
  await app.dev("talk", { letter: "First letter" });
  await openLink(page, "/letters");
  await page.getByTestId("letters:thread").click();
  await page.getByTestId("letter").getByText("First letter").waitFor();

  await page.context().setOffline(true);
  // The line is cut after the network has gone, so the page cannot connect again before the lines
  // it should miss are spoken.
  await app.dev("hangup");
  await write(page, "Are you there?");
  await page
    .getByText(/Cannot reach the server/)
    .last()
    .waitFor();
  // Ten minutes pass on the clock, 600 times 1000 ms, without the test waiting for them.
  await app.dev("clock", { ms: 600_000 });
  await app.dev("talk", { letter: "Second letter", chat: "A realm line", clan: "A clan line" });
  await page.context().setOffline(false);
  await page.getByTestId("letter").getByText("Second letter").waitFor();
  // The letter that failed is still in the box: catching up has neither sent nor wiped it.
  expect(await page.getByRole("textbox").last().inputValue()).toBe("Are you there?");

  await page.getByTestId("close").last().click();
  await page.getByTestId("chat").click();
  await page.getByTestId("chat:line").getByText("A realm line").waitFor();

  await page.context().setOffline(true);
  await app.dev("hangup");
  // A line the page has already shown is withdrawn while it is offline. Catching up must therefore
  // remove lines as well as add them. The new line is awaited first, as proof that the page has
  // caught up before the old one is counted.
  await app.dev("unsay", { text: "A realm line" });
  await app.dev("talk", { chat: "Another realm line" });
  await page.context().setOffline(false);
  await page.getByTestId("chat:line").getByText("Another realm line").waitFor();
  expect(await page.getByText("A realm line", { exact: true }).count()).toBe(0);
  await page.getByLabel("Clan chat").click();
  await page.getByTestId("chat:line").getByText("A clan line").waitFor();
});

test("the chat is no dead end for whoever comes by a link", async () => {
  const { page } = app;
  await openLink(page, "/chat");
  await page.getByTestId("chat:back").click();
  await page.waitForURL(`${app.url}/`);
  await page.getByTestId("keep").waitFor();
});
