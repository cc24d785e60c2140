import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import type { Track } from "./twinTypes";

let shared: Promise<void> = Promise.resolve();

/** The game is silent when the phone is, and leaves other apps' music alone. */
export async function shareAudio(): Promise<void> {
  shared = setAudioModeAsync({ playsInSilentMode: false, interruptionMode: "mixWithOthers" });
  await shared;
}

/** Nobody follows a playback; by default each player would report twice a second for ever. */
const REPORT_MS = 3_600_000;

export function loadTrack(file: number, volume: number, loop = false): Track {
  const player = createAudioPlayer(file, { updateInterval: REPORT_MS });
  player.volume = volume;
  player.loop = loop;
  // a sound before the mode is set would stop the music that the player listens to
  const inMode = (act: () => void) => () => void shared.then(act, act).catch(() => {});
  return {
    play: inMode(() => player.play()),
    pause: inMode(() => player.pause()),
    restart: inMode(() => {
      // one that has ended would begin again by itself, also on a phone that has fallen silent since
      player.pause();
      player.seekTo(0).catch(() => {});
      player.play();
    }),
  };
}
