/**
 * Trims a typed reason and gives null when it is blank or longer than 200 characters.
 */
export const NOTE_LENGTH = 200;

export const readReason = (text: string) => (text.trim().length <= NOTE_LENGTH && text.trim()) || null;
