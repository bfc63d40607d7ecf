/**
 * Keeps animations on the JavaScript thread in web builds.
 */
export const nativeDriver = false;
