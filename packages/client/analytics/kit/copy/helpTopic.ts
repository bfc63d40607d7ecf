/**
 * Help text as a title, pairs of term and explanation, and closing advice; helpTopic makes the
 * compiler check literals as such pairs.
 */
export type HelpTopic = { title: string; items: [term: string, explanation: string][]; act: string };

export const helpTopic = (title: string, items: HelpTopic["items"], act: string): HelpTopic => ({ title, items, act });
