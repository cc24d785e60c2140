/*
 * Does nothing and resolves at once, so `haptic` needs no check for a browser.
 */
import type { Buzz } from "./twinTypes";

export async function vibrate(_buzz: Buzz): Promise<void> {}
