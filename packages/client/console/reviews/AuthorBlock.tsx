/*
 * Offers to block a review's author, or to unblock one who is already blocked. Either way
 * RiskyAction supplies the confirmation that is sent along with the request. Once the change is
 * stored the "reviews" data is renewed, and the outcome is announced through the parent's
 * callback.
 */
import type { ManageReviewAuthor } from "../../core/api/console";
import type { Announce } from "../actions/Announcement";
import { RiskyAction } from "../actions/RiskyAction";
import { blockReviewAuthor, unblockReviewAuthor } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { useReviewTexts } from "./manageReviewsCopy";

type AuthorBlockProps = { author: ManageReviewAuthor; reviewId: string; announce: Announce };

export function AuthorBlock({ author: { user_id, blocked }, reviewId, announce }: AuthorBlockProps) {
  const { token, csrf } = useManage();
  const texts = useReviewTexts();
  const renew = useRenew();
  const common = { target: user_id, tone: "quietDanger", onStored: () => renew("reviews") } as const;
  // Blocking names the review it started from and gets back a hidden count for its message;
  // unblocking needs just the author, so its payload is empty.
  return blocked ? (
    <RiskyAction
      {...common}
      label={texts.unblock}
      action="review_author_unblock"
      payload={{}}
      run={(confirmation) => unblockReviewAuthor(token, csrf, user_id, confirmation)}
      onDone={() => announce(texts.done.unblocked)}
      testID={`manage-review-unblock-${user_id}`}
    />
  ) : (
    <RiskyAction
      {...common}
      label={texts.block}
      action="review_author_block"
      payload={{ review_id: reviewId }}
      run={(confirmation, { review_id }) => blockReviewAuthor(token, csrf, user_id, review_id, confirmation)}
      onDone={({ hidden }) => announce(texts.blocked(hidden))}
      testID={`manage-review-block-${user_id}`}
    />
  );
}
