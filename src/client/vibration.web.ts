/*
 * On the web a buzz is accepted and resolves without any effect.
 */
import type { Buzz } from "./vibration";

export async function vibrate(_buzz: Buzz): Promise<void> {}
