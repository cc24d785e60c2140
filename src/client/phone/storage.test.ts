/** The phone's storage over a fake of the one beneath it. */
function storageOver(secureStore: object) {
  // Without a reset, the second test would get the module already loaded over the first test's
  // store.
  jest.resetModules();
  jest.doMock("expo-secure-store", () => secureStore);
  return jest.requireActual<typeof import("./storage")>("./storage.ts").tokenStorage;
}

test("the phone's storage works in the order of the calls, also after a failure", async () => {
  const done: string[] = [];
  // A set takes 20 ms and a remove 0, so without the queue "remove token" would be done before
  // "set token".
  const work = (name: string, ms: number) => async (key: string) => {
    await new Promise((ready) => setTimeout(ready, ms));
    done.push(`${name} ${key}`);
    if (key === "broken") throw new Error("keystore lost");
    return null;
  };
  const storage = storageOver({
    getItemAsync: async () => null,
    setItemAsync: work("set", 20),
    deleteItemAsync: work("remove", 0),
  });
  // The expectation is attached at once, so that the rejection is handled while the later calls
  // still wait for their turn.
  const failed = expect(storage.set("broken", "1")).rejects.toThrow("keystore lost");
  await Promise.all([failed, storage.set("token", "1"), storage.remove("token")]);
  // `write` also sets and removes "room" to test the disk; those entries are left out here.
  expect(done.filter((work) => !work.endsWith("room"))).toEqual([
    ...["set broken", "set token", "remove token"],
  ]);
});

test("what Android could not write to a full disk is not kept, and a failure", async () => {
  const kept = new Map([["token", "old"]]);
  let full = true;
  const storage = storageOver({
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void kept.set(key, value),
    deleteItemAsync: async (key: string) => {
      // The fake complains only about a key that was there, and has dropped it by then. That is
      // why "device-key" is gone although its removal throws, an error that `write` swallows in
      // favour of the first.
      if (kept.delete(key) && full) throw new Error("Could not delete the item from SecureStore");
    },
  });
  await expect(storage.set("token", "new")).rejects.toThrow("Could not delete");
  await expect(storage.set("device-key", "new")).rejects.toThrow("Could not delete");
  // "token" had a value before and gets "old" back; "device-key" had none and is removed.
  expect([...kept]).toEqual([["token", "old"]]);
  full = false;
  await storage.set("token", "new");
  expect([...kept]).toEqual([["token", "new"]]);
});
