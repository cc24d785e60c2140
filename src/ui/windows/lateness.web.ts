/** A browser tells of a window only when it has faded in. */
export const windowShown = () => {};
