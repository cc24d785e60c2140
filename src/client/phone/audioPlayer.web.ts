import type { Track } from "./twinTypes";

export async function shareAudio(): Promise<void> {}

/** In the browser a file is its address. */
export function loadTrack(file: number, volume: number, loop = false): Track {
  const player = new Audio(String(file));
  player.volume = volume;
  player.loop = loop;
  // browsers refuse to play before the first touch
  const play = () => void player.play().catch(() => {});
  return {
    play,
    pause: () => player.pause(),
    restart: () => {
      player.currentTime = 0;
      play();
    },
  };
}
