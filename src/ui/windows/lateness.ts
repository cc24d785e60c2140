import { settle } from "./settle";

/** Android shows a window some time after it was drawn. */
export const windowShown = settle;

/** A finger is heard by what stands under it as it comes down. */
export const wallShown = undefined;
