/*
 * Runs `tokenFrom` against a fake Google library and checks the set-up, the quiet endings and the
 * real failures. The tests share the module's `configured` flag, so the set-up test has to come
 * first, while nothing has been configured yet.
 */
import { tokenFrom } from "./googleToken";

const calls = { configure: jest.fn(), hasPlayServices: jest.fn(), signIn: jest.fn() };
const library = {
  GoogleSignin: calls,
  isErrorWithCode: (error: object) => "code" in error,
  statusCodes: { SIGN_IN_CANCELLED: "cancelled", IN_PROGRESS: "busy" },
};
const googleToken = () => tokenFrom(library as never);
const failure = (code: string) => Object.assign(new Error(`failed: ${code}`), { code });

test("the sign-in is set up once, and again after a failed set-up", async () => {
  calls.signIn.mockResolvedValue({ type: "success", data: { idToken: "id" } });
  calls.configure.mockImplementationOnce(() => {
    throw new Error("no client id");
  });
  await expect(googleToken()).rejects.toThrow("no client id");
  expect(calls.signIn).not.toHaveBeenCalled();
  expect([await googleToken(), await googleToken()]).toEqual(["id", "id"]);
  // Three calls, two set-ups: the first threw, the second worked, and the third found it done.
  expect(calls.configure).toHaveBeenCalledTimes(2);
});

test("a player who changes their mind is no failure, a phone without Play services is", async () => {
  calls.signIn.mockResolvedValueOnce({ type: "cancelled", data: null });
  expect(await googleToken()).toBeNull();
  for (const code of ["cancelled", "busy"]) {
    calls.signIn.mockRejectedValueOnce(failure(code));
    expect(await googleToken()).toBeNull();
  }
  // Its code is not among `statusCodes`, so the error comes through.
  calls.hasPlayServices.mockRejectedValueOnce(failure("no Play services"));
  await expect(googleToken()).rejects.toThrow("no Play services");
});
