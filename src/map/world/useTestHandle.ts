import type { SceneStore } from "./scene";
import type { Camera } from "./useCamera";

/** Only the browser's build, which serves development and tests, lets others look into the map. */
export const useTestHandle = (_scene: SceneStore, _camera: Camera) => false;
