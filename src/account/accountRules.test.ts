/*
 * Checks the account rules as plain functions, with tables of input and expected message, where
 * null means no problem.
 */
import { canDropEmail, emailProblem, isOwn, passwordProblem, waysBack } from "./accountRules";

// The third row is wrong twice and shows that the address is judged first. Six spaces pass because
// a password's length is taken untrimmed.
test.each([
  ["  lina@nap.org ", "secret", null],
  ["lina@nap", "secret", "That email does not look right"],
  ["li na@nap.org", "no", "That email does not look right"],
  ["lina@nap.org", "12345", "The password needs at least 6 characters"],
  ["lina@nap.org", "      ", null],
])("e-mail %j with password %j: %s", (email, password, problem) => {
  expect(emailProblem(email, password)).toBe(problem);
});

// The length is judged before the repetition, and a trailing space makes two passwords differ.
test.each([
  ["12345", "other", "The new password needs at least 6 characters"],
  ["123456", "123456 ", "The new passwords are not the same"],
  ["123456", "123456", null],
])("new password %j, repeated as %j: %s", (password, again, problem) => {
  expect(passwordProblem(password, again)).toBe(problem);
});

test("an e-mail can go once there is another way in, and the way back names all", () => {
  const onlyEmail = { guest: false, email: "lina@nap.org", apple: false, google: false };
  const both = { ...onlyEmail, google: true };
  expect([onlyEmail, both].map(canDropEmail)).toEqual([false, true]);
  expect([onlyEmail, both].map(waysBack)).toEqual(["email", "email or Google"]);
});

// Spaces around the name and its case are ignored, but the whole name must be there.
test("a name confirms however it is written, but not half of it", () => {
  const typed = [" sleepyHEAD ", "Sleepy", ""];
  expect(typed.map((text) => isOwn(text, "Sleepyhead"))).toEqual([true, false, false]);
});
