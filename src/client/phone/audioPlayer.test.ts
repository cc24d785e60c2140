/*
 * Holds back the promise of the audio mode to show that calls on a track wait for it and then run
 * in their order.
 */
import { settle } from "../fakes";

test("no sound plays, or stops other apps' music, before the phone knows the game's audio mode", async () => {
  const heard: string[] = [];
  let modeSet = () => {};
  const player = {
    play: () => heard.push("play"),
    pause: () => heard.push("pause"),
    seekTo: async () => heard.push("back"),
  };
  jest.doMock("expo-audio", () => ({
    setAudioModeAsync: () => new Promise<void>((done) => (modeSet = done)),
    createAudioPlayer: () => player,
  }));
  // in Node the plain name is the browser's twin
  const audio = jest.requireActual<typeof import("./audioPlayer")>("./audioPlayer.ts");

  audio.shareAudio();
  const track = audio.loadTrack(1, 0.3);
  track.play();
  track.pause();
  track.restart();
  await settle();
  expect(heard).toEqual([]);

  modeSet();
  await settle();
  // The first two entries are `play` and `pause`; the last three all come from `restart`, which
  // pauses and rewinds before it plays.
  expect(heard).toEqual(["play", "pause", "pause", "back", "play"]);
});
