import type { PriceAnswerBody } from "../../core/api/preorders";
import { apiRequest } from "../../core/http/apiRequest";

/** The guest's answer to a proposed total. */
export const answerPrice = (bookingId: string, body: PriceAnswerBody): Promise<unknown> =>
  apiRequest(`/api/v1/bookings/${encodeURIComponent(bookingId)}/price-answer`, {
    method: "POST",
    body: JSON.stringify(body),
  });
