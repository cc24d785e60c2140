/*
 * Plays through the account settings in a real browser: leaving as a guest, e-mail and password,
 * Google, notification switches, deletion and an ended session. The helpers press, type and see do
 * the steps, and a see that finds nothing fails the test by timing out. Who is playing is checked
 * by username, read either from the dev server or through playerIn, which uses the token that the
 * page itself has stored.
 */
import { playNow, skipIntro } from "./app";
import { testApp } from "./testApp";

const app = testApp(async () => {});

/**
 * A string matches part of a name, whatever its case, so "Disconnect" also finds "Disconnect
 * device"; the last match is the one in the window opened latest.
 */
const press = (name: string | RegExp) => app.page.getByRole("button", { name }).last().click();
/**
 * Exact, since "New password" would otherwise find "New password again" too. Filling replaces what
 * the field held.
 */
const type = (field: string, text: string) =>
  app.page.getByPlaceholder(field, { exact: true }).fill(text);
const see = (text: string) => app.page.getByText(text).first().waitFor();

async function openSettings() {
  await app.page.getByTestId("menu").click();
  await app.page.getByTestId("menu:settings").click();
  await see("ACCOUNT");
}

/** Plays as a guest, opens the settings, and yields the guest's name. */
async function startInSettings(): Promise<string> {
  await app.playAsGuest();
  await openSettings();
  // A grant of nothing changes nothing here and serves to read the player.
  return (await app.dev("grant")).username;
}

async function saveEmail(email: string, password: string) {
  await press("Add email & password");
  await type("Email", email);
  await type("Password (6+ characters)", password);
  await press("Save");
  await see("Saved to your account");
}

async function signOut() {
  await press("Disconnect device");
  await press("Disconnect");
  await see("PLAY NOW!");
}

test("a guest comes back to the same Playhouse until they leave it for ever", async () => {
  const username = await startInSettings();
  // Only the session token goes; the rest of the storage stays. After the reload the app has to
  // find the guest without it and store a new token, or playerIn would not get the old name.
  await app.page.evaluate(() => localStorage.removeItem("session-token"));
  await app.page.goto(app.url);
  expect(await app.playerIn()).toBe(username);

  await openSettings();
  await press("Switch player");
  await see(`${username} isn't saved to an account.`);
  // The first round backs out, which must leave the way open for the second, where the guest
  // really leaves.
  await press("Keep playing");
  await press("Switch player");
  await press("Leave this Playhouse forever");
  await press("Really leave it forever?");
  await playNow(app.page);
  expect((await app.dev("grant")).username).not.toBe(username);
});

test("an e-mail and a password bring the player back, a wrong one does not", async () => {
  const username = await startInSettings();
  await press("Add email & password");
  // Saved with both fields empty, to see the form complain before anything is stored.
  await press("Save");
  await see("That email does not look right");
  await app.page.getByTestId("close").last().click();
  await saveEmail("lina@nap.org", "milkmilk");

  await press("Change password");
  await type("Current password", "wrong");
  await type("New password", "cookies");
  await type("New password again", "cookies");
  await press("Change it");
  await see("The current password is wrong");
  // Only this field is filled again: the new password has to survive the refused attempt in the
  // form.
  await type("Current password", "milkmilk");
  await press("Change it");
  await see("Password changed");

  await signOut();
  await press("Sign in with email");
  // The blanks around the address must not keep the player out. The old password is tried first,
  // to prove that the change took effect.
  await type("Player name or email", " lina@nap.org ");
  await type("Password", "milkmilk");
  await press("Let's play!");
  await see("Wrong name or password");
  await type("Password", "cookies");
  // Enter has to send the form just as the button does.
  await app.page.keyboard.press("Enter");
  expect(await app.playerIn()).toBe(username);
});

test("Google is linked, takes the e-mail's place, and signs in", async () => {
  // Init scripts run before the page's own on each load, so this must be set before
  // startInSettings opens the app. The same string at both sign-ins stands for the same Google
  // account.
  await app.page.addInitScript(() => {
    window.googleForTests = async () => "lina's account";
  });
  const username = await startInSettings();
  await saveEmail("lina@nap.org", "milkmilk");
  await press("Sign in with Google");
  await see("Google is linked: your Playhouse is safe!");

  // With Google linked the e-mail may go. Google is then the last way in, and unlinking it has to
  // be refused.
  await press("lina@nap.org");
  await press("Stop signing in with email");
  await press("Unlink");
  await see("Add email & password");
  await press("Google linked");
  await press("Unlink");
  await see("Link another sign-in first");
  await app.page.getByTestId("close").last().click();

  await signOut();
  await press("Continue with Google");
  expect(await app.playerIn()).toBe(username);
});

test("switches for notifications are kept for the player, those for the phone on the phone", async () => {
  await startInSettings();
  const toggle = (name: string) => app.page.getByRole("switch", { name, exact: true });
  const state = (name: string) => toggle(name).getAttribute("aria-checked");
  await toggle("Milk full").click();
  await toggle("Music").click();
  // One switch turned off also turns off the one for all, while the others keep their state, as
  // the list after the reload shows.
  expect([await state("All notifications"), await state("Milk full")]).toEqual(["false", "false"]);

  // Loading the page anew drops what was only in memory, so the states below come from where they
  // were kept.
  await app.page.goto(app.url);
  await openSettings();
  const kept = ["All notifications", "Milk full", "Trips", "Music", "Sounds"];
  expect(await Promise.all(kept.map(state))).toEqual(["false", "false", "true", "false", "true"]);
  // The switch for all works downwards too and brings "Milk full" back on.
  await toggle("All notifications").click();
  expect(await state("Milk full")).toBe("true");
});

test("a player deletes the account by its name, and is forgotten", async () => {
  const username = await startInSettings();
  await press(/Delete my account/);
  // The field's placeholder is the name itself; typing it in capitals shows that case does not
  // matter.
  await type(username, username.toUpperCase());
  await press("Delete forever");
  await see("PLAY NOW!");
  await playNow(app.page);
  expect((await app.dev("grant")).username).not.toBe(username);
});

test("a session that the server has ended is renewed before anything fails", async () => {
  const username = await startInSettings();
  const refused: string[] = [];
  app.page.on("response", (response) => {
    const { pathname } = new URL(response.url());
    // Other paths may be refused as well; only the account calls are counted.
    if (response.status() === 401 && pathname.startsWith("/account")) refused.push(pathname);
  });
  await app.dev("expire");
  await saveEmail("lina@nap.org", "milkmilk");
  await app.dev("expire");
  await press(/Delete my account/);
  await type(username, username);
  await press("Delete forever");
  await see("PLAY NOW!");
  // Each call was refused once and then got through with a renewed session; a second refusal would
  // add another entry.
  expect(refused).toEqual(["/account/email", "/account/delete"]);
  // The failed call becomes "gone"; if the player still existed, an object would come back and the
  // comparison would fail.
  expect(await app.dev("grant", { player: username }).catch(() => "gone")).toBe("gone");
});

test("the terms open beside the game", async () => {
  await app.page.goto(app.url);
  await skipIntro(app.page);
  // Waiting starts before the click and is awaited after it, or a popup that opens at once could
  // be missed.
  const opened = app.page.waitForEvent("popup");
  await app.page.getByText("Terms of Use").click();
  await (await opened).getByText("Terms of the playground").waitFor();
});
