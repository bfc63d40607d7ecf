/*
 * Small builders for the blocks that staff documents are made of, and their rendering as plain
 * text.
 */
import { OPERATOR, SUPPORT_EMAIL } from "../../../core/copy/operator";
import type { DocBlock } from "../../../ui/text/DocumentText";

export type StaffDocumentBlock = DocBlock;

/** What the restaurant fills in by hand. */
export const BLANK = "____________";
export const SERVICE_OPERATOR = `${OPERATOR}; ${SUPPORT_EMAIL}`;

export const block = (kind: DocBlock["kind"], text: string): StaffDocumentBlock => ({ kind, text });
export const items = (...texts: string[]) => texts.map((text) => block("item", text));
/**
 * Numbers are part of the text and start at 1: `numbered("a", "b")` gives the items "1. a" and "2.
 * b", which `documentText` prints as "• 1. a" and "• 2. b".
 */
export const numbered = (...texts: string[]) => items(...texts.map((text, index) => `${index + 1}. ${text}`));

export const documentText = (blocks: readonly StaffDocumentBlock[]) =>
  blocks.map(({ kind, text }) => (kind === "item" ? `\u2022 ${text}` : text)).join("\n\n");
