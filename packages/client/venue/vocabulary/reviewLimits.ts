/**
 * Upper limits for a review's text and for a note.
 */
export const REVIEW_TEXT_MAX = 1000;
export const REVIEW_NOTE_MAX = 300;
