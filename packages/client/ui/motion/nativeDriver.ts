/** Animations run on the platform's own thread; the browser has none to offer. */
export const nativeDriver = true;
