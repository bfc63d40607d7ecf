/** Which application is built: the cabinet, the staff's console, or the guest app that shares this code. */
export const PRODUCT = process.env.EXPO_PUBLIC_PRODUCT || "vorodaze";

/** The guest app has no business accounts. */
export const SIGNS_IN = PRODUCT === "vorodaze" || PRODUCT === "console";
