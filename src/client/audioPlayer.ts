import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import type { Track } from "./twinTypes";

/** The game is silent when the phone is, and leaves other apps' music alone. */
export async function shareAudio(): Promise<void> {
  await setAudioModeAsync({ playsInSilentMode: false, interruptionMode: "mixWithOthers" });
}

export function loadTrack(file: number, volume: number, loop = false): Track {
  const player = createAudioPlayer(file);
  player.volume = volume;
  player.loop = loop;
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    restart: () => {
      player.seekTo(0).catch(() => {});
      player.play();
    },
  };
}
