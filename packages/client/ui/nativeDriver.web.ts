/**
 * Has web builds that import this path animate from JavaScript.
 */
export const nativeDriver = false;
