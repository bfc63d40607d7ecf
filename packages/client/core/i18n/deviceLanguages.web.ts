/**
 * Gives the browser's language tags, with the preferred one first.
 */
export const deviceLanguages = () => navigator.languages;
