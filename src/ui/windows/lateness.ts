import { noteOpening } from "../fingers";

/** Android shows a window some time after it was drawn. */
export const windowShown = noteOpening;
