/*
 * Plays the clan, buddy and profile screens in a browser, one evening's story per test. The shared
 * app object is filled afresh before a test and has a guest signed in, so the helpers read
 * app.page at the moment they are called. Steps go through buttons and fields as a player's would,
 * while app.dev changes things on the server's side, and the test then waits for the screen to
 * show the outcome. Within a test the order matters, as later steps build on the clan, buddy or
 * name left by earlier ones.
 */
import { testApp } from "./testApp";

const app = testApp();

/**
 * A string matches part of a button's name, in upper or lower case, so several buttons may fit. Of
 * those the last in the document is pressed.
 */
const press = (name: string | RegExp) => app.page.getByRole("button", { name }).last().click();
const tap = (id: string) => app.page.getByTestId(id).last().click();
const see = (text: string | RegExp) => app.page.getByText(text).last().waitFor();
/**
 * Labels match by substring unless exact is set, and "X" would then fit whatever label has an x in
 * it.
 */
const type = (field: string, text: string) =>
  app.page.getByLabel(field, { exact: true }).fill(text);
async function open(tile: string) {
  await tap("menu");
  await tap(`menu:${tile}`);
}

test("a clan is founded, filled, moved and renamed, and its chests are opened", async () => {
  await open("clan");
  await tap("tab:create");
  await type("Clan name", "Cosy Cats");
  // The field takes more than a tag may hold: "cat-s and dogs" loses its hyphen, is cut to four
  // letters and shows up as CATS further down.
  await type("Tag (2-4 letters)", "cat-s and dogs");
  await app.page.getByRole("switch", { name: "Public" }).click();
  await press("Start the clan");
  await see("No chests yet. Go tickle some monsters with your clan!");
  await tap("tab:info");
  await see("Clan is private");

  await app.dev("join");
  await press("See the members");
  await press("✔");
  await see("NEWBIE (1)");
  // The member's row is itself a button, found by a text inside it.
  const newbie = app.page.getByRole("button").filter({ hasText: "Playhouse: Level" }).last();
  // beside the coordinates, which alone lead to the map
  await newbie.click({ position: { x: 200, y: 70 } });
  await press(/^Promote to .* Member$/);
  await see("MEMBER (1)");
  await tap("back");

  await press("Hive");
  await type("X", "0");
  await type("Y", "899");
  await press("Set the hive");
  await see("X: 0 Y: 899");
  await press("Settings");
  await type("Clan name", "Cosy Dogs");
  await press("Save");
  await see("[CATS] Cosy Dogs");

  await app.dev("chests", { count: 2 });
  await tap("tab:chests");
  await press("Open all 2");
  await see("Clear all 2");
  // Opened chests stay listed until they are cleared, but the heading has stopped counting them.
  await see(/^CLAN CHESTS 0/);
});

test("a second player joins from a stranger's card, who then is a clan mate", async () => {
  const { username } = await app.dev("clan");
  // The session token lives in this storage. Without it the next guest is a new player, so the
  // first one's name had to be kept beforehand.
  await app.page.evaluate(() => localStorage.clear());
  await app.playAsGuest();
  await open("buddies");
  await tap("tab:adopt");
  await app.page.getByPlaceholder(/^Search by name/).fill(username);
  await press("FIND");
  await press(username);
  await see("Price to adopt");
  await press("Clan");
  await see("Clan is public");
  await press("JOIN");
  await see("No chests yet. Go tickle some monsters with your clan!");
  await app.page.waitForURL(`${app.url}/clan`);

  await tap("tab:info");
  await press("See the members");
  await see("Newbies see only the hive. Once you're a Member you'll see where everyone lives.");
  await press(username);
  await press("See their profile");
  await see("CLAN ROLE");
  // the clan lies open beneath
  await press("Clan");
  await see("Clan Members Online:");
  await tap("back");
  await press("Leave clan");
  // "Leave" fits "Leave clan" as well. The button that confirms comes later in the document, and
  // so it is the one pressed.
  await press("Leave");
  await app.page.getByPlaceholder("Search by name or tag").waitFor();
});

test("a buddy is adopted, and adopted away again", async () => {
  await app.dev("levels", { buildings: { keep: 8, buddyHall: 4 } });
  await app.dev("grant", { resources: { gold: 20_000 } });
  await open("buddies");
  await tap("tab:adopt");
  await app.page.getByRole("button", { name: "ADOPT", exact: true }).first().click();
  const news = await app.page
    .getByText(/is your buddy now!$/)
    .last()
    .textContent();
  // The name is whatever stands before the first space: "Momo is your buddy now!" gives "Momo".
  const [buddy] = news!.split(" ");
  await tap("tab:mine");
  await see("1/13");
  await see(buddy);

  await app.dev("adopt", { player: buddy });
  await tap("close");
  await open("buddies");
  await see("No buddies yet: adopt some in the ADOPT tab!");
  await tap("tab:activity");
  await see(/^Adopted away by/);
  await press("COLLECT");
  await see("Buddy candy collected!");
  await app.page.getByRole("button", { name: "COLLECT", disabled: true }).waitFor();
});

test("the player takes a new name and another face", async () => {
  await open("profile");
  await press("Change your name");
  await app.page.getByPlaceholder("Player name").fill(" Sleepy_Lina ");
  await press("Rename · free");
  await app.page.getByPlaceholder("Player name").waitFor({ state: "detached" });
  await see("Sleepy_Lina");

  await press("Change your picture");
  await tap("avatar:archer");
  await press("Wear Archer");
  await see("ALL BOOSTS");
  // A grant of nothing just returns the player as the server knows them. This also shows that the
  // spaces typed around the name are gone, which a search by text would overlook.
  expect(await app.dev("grant")).toMatchObject({ username: "Sleepy_Lina", avatar: "archer" });
});
