import { onAppState } from "./appState";
import { loadTrack, shareAudio } from "./audioPlayer";
import { useSettings } from "./deviceSettings";
import type { Track } from "./twinTypes";

export type SoundKind = "tap" | "select" | "success" | "warning" | "reward" | "levelup";

export const SOUNDS: Record<SoundKind, number> = {
  tap: require("../../../assets/sounds/tap.wav"),
  select: require("../../../assets/sounds/select.wav"),
  success: require("../../../assets/sounds/success.wav"),
  warning: require("../../../assets/sounds/warning.wav"),
  reward: require("../../../assets/sounds/reward.wav"),
  levelup: require("../../../assets/sounds/levelup.wav"),
};
// eslint-disable-next-line @typescript-eslint/no-require-imports -- it takes only wav for a sound
export const MUSIC: number = require("../../../assets/sounds/music.ogg");
export const SOUND_VOLUME = 0.7;
export const MUSIC_VOLUME = 0.3;

const effects = new Map<SoundKind, Track>();
let lullaby: Track | null = null;
let ready = false;

function setUp() {
  if (ready) return;
  ready = true;
  shareAudio().catch(() => {});
  onAppState((state) => {
    if (state === "active") startMusic(useSettings.getState().music);
    else lullaby?.pause();
  });
}

/** Plays an effect from its start, cutting the same effect off. */
export function playSound(kind: SoundKind): void {
  if (!useSettings.getState().sounds) return;
  setUp();
  try {
    const effect = effects.get(kind) ?? loadTrack(SOUNDS[kind], SOUND_VOLUME);
    effects.set(kind, effect);
    effect.restart();
  } catch {
    // the game goes on without sound
  }
}

export function startMusic(on: boolean): void {
  setUp();
  try {
    if (!on) return lullaby?.pause();
    lullaby ??= loadTrack(MUSIC, MUSIC_VOLUME, true);
    lullaby.play();
  } catch {
    // the game goes on without music
  }
}

/** Nothing to do: each sound loads with its first use. */
export function preloadSounds(): void {}
