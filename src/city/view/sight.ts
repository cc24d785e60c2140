import { create } from "zustand";

/** What lies this near above or below the screen is alive already when it comes into sight. */
const NEAR = 200;

/** The stretch of the City on screen, from its upper edge. It outlives the screen that shows it. */
export const useSight = create<{ top: number; bottom: number }>(() => ({ top: 0, bottom: 0 }));

/** Whether the player can see what stands at this height, or soon will. */
export function inSight(y: number): boolean {
  const { top, bottom } = useSight.getState();
  return y > top - NEAR && y < bottom + NEAR;
}
