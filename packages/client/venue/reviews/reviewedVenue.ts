/*
 * Names one entry of the summary's `places` and gives its short name: the branch title, or the
 * venue's name where that title is null or empty.
 */
import type { ReviewSummary } from "../../core/api/reviews";

export type ReviewedVenue = ReviewSummary["places"][number];

export const shortName = ({ name, branch_title }: ReviewedVenue) => branch_title || name;
