/*
 * Writes the calls to the fake player and the fake vibration into one list, `heard`, so that a
 * test can compare their order as well as their number. The real settings, haptics and sounds run
 * between them.
 */
import { newPhone, phone } from "../fakes";

function load() {
  newPhone();
  const heard: string[] = [];
  jest.doMock("./audioPlayer", () => ({
    shareAudio: async () => {},
    loadTrack: (_file: unknown, volume: number, loop = false) => {
      const name = loop ? "music" : "effect";
      heard.push(`load ${name} at ${volume}`);
      return {
        play: () => heard.push(`play ${name}`),
        pause: () => heard.push(`pause ${name}`),
        restart: () => heard.push(`restart ${name}`),
      };
    },
  }));
  jest.doMock("./vibration", () => ({ vibrate: async (buzz: string) => heard.push(buzz) }));
  return {
    heard,
    ...jest.requireActual<typeof import("./deviceSettings")>("./deviceSettings"),
    ...jest.requireActual<typeof import("./haptics")>("./haptics"),
    ...jest.requireActual<typeof import("./sounds")>("./sounds"),
  };
}

test("sound and vibration have their own switches, and a sound is loaded once", () => {
  const { heard, haptic, useSettings } = load();
  useSettings.setState({ haptics: false });
  haptic("tap");
  haptic("tap");
  // The second tap finds its track in the `effects` map, so only `restart` is added. No buzz
  // appears while `haptics` is off.
  expect(heard).toEqual(["load effect at 0.7", "restart effect", "restart effect"]);
  useSettings.setState({ haptics: true, sounds: false });
  haptic("tap");
  haptic("reward");
  // The first three entries are from before the switch. "reward" has no entry in `BUZZES` and
  // falls back to "warning".
  expect(heard.slice(3)).toEqual(["light", "warning"]);
});

test("the music rests in the background, and comes back only if it is still wanted", async () => {
  const { heard, startMusic, useSettings } = load();
  startMusic(true);
  await phone.show("background");
  await phone.show("active");
  expect(heard).toEqual(["load music at 0.3", "play music", "pause music", "play music"]);
  useSettings.setState({ music: false });
  await phone.show("background");
  await phone.show("active");
  // Going to the background pauses; coming back calls `startMusic(false)`, which pauses once more
  // instead of playing.
  expect(heard.slice(4)).toEqual(["pause music", "pause music"]);
});
