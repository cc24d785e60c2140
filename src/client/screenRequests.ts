import { BUILDINGS, type BuildingType, type EventId, type Reward, type TroopType } from "@/rules";
import { haptic } from "./phone/haptics";
import { type Point, type ToastKind, store } from "./state";

const TOAST_MS = 3500;

let lastToast = 0;

export function showToast(text: string, kind: ToastKind = "error"): void {
  if (kind === "error") haptic("warning");
  const id = ++lastToast;
  store.setState({ toast: { id, text, kind } });
  setTimeout(() => {
    if (store.getState().toast?.id === id) store.setState({ toast: null });
  }, TOAST_MS);
}

/** Flies a reward to the resource bar, from a point of the screen if one is given. */
export function showRewards(reward: Reward, from?: Point): void {
  store.setState({ rewardPops: { id: Date.now(), reward, from } });
}

export function clearRewards(): void {
  store.setState({ rewardPops: null });
}

/** Asks the map to centre on a tile. */
export function focusTile(x: number, y: number): void {
  store.setState({ focus: { x, y, at: Date.now() } });
}

/** Asks the city to open a building's sheet. The builders may be at one that this app doesn't know. */
export function openBuilding(type: BuildingType): void {
  if (!Object.hasOwn(BUILDINGS, type)) return;
  store.setState({ buildingRequest: { type, at: Date.now() } });
}

export function openTrain(troop?: TroopType): void {
  store.setState({ trainOpen: troop ?? true });
}

export function closeTrain(): void {
  store.setState({ trainOpen: null });
}

export function setMenuOpen(menuOpen: boolean): void {
  store.setState({ menuOpen });
}

export function setReportsOpen(reportsOpen: boolean): void {
  store.setState({ reportsOpen });
}

export function showStarPopup(event: EventId | null): void {
  store.setState({ starPopup: event });
}
