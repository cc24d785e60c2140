/*
 * Loads the settings store from a given saved string, to check how broken and older records are
 * read. The phone is set up before the module is required, so that the store finds the string.
 */
import { newPhone, phone, settle } from "../fakes";

async function load(saved: string) {
  newPhone({ "device-settings": saved });
  const { useSettings } = jest.requireActual<typeof import("./deviceSettings")>("./deviceSettings");
  await useSettings.getState().load();
  return useSettings.getState;
}

test.each(["null", '"sounds"', "[false]", "{", ""])("%j is no saved record", async (saved) => {
  const settings = await load(saved);
  expect(settings()).toMatchObject({ sounds: true, chatRoom: "realm", rulerSeen: "" });
  // Spreading a string or an array into the settings would leave index keys such as "0".
  expect(settings()).not.toHaveProperty("0");
});

test("the single switch for hero badges of old is carried over, and then forgotten", async () => {
  const settings = await load('{"heroBadges":false,"sounds":false}');
  const off = { badgeRank: false, badgeTier: false, badgeLevel: false, sounds: false };
  expect(settings()).toMatchObject({ ...off, music: true });
  settings().set("music", false);
  await settle();
  const saved = JSON.parse(phone.stored.get("device-settings") ?? "");
  expect(saved).not.toHaveProperty("heroBadges");
  expect(saved).toMatchObject({ ...off, music: false });

  // Once a record has `badgeRank`, the old switch is ignored, so `badgeTier` keeps its default.
  const newer = await load('{"heroBadges":false,"badgeRank":true}');
  expect(newer()).toMatchObject({ badgeRank: true, badgeTier: true });
});
