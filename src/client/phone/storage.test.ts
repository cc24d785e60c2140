test("the phone's storage works in the order of the calls, also after a failure", async () => {
  const done: string[] = [];
  const work = (name: string, ms: number) => async (key: string) => {
    await new Promise((ready) => setTimeout(ready, ms));
    done.push(`${name} ${key}`);
    if (key === "broken") throw new Error("keystore lost");
  };
  jest.doMock("expo-secure-store", () => ({
    setItemAsync: work("set", 20),
    deleteItemAsync: work("remove", 0),
  }));
  const { tokenStorage } = jest.requireActual<typeof import("./storage")>("./storage.ts");
  const failed = expect(tokenStorage.set("broken", "1")).rejects.toThrow("keystore lost");
  await Promise.all([failed, tokenStorage.set("token", "1"), tokenStorage.remove("token")]);
  expect(done).toEqual(["set broken", "set token", "remove token"]);
});
