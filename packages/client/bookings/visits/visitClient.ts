/*
 * Posts the visit actions of a booking; each resolves to a `BookingAnswer`. Only the answer to a
 * dispute carries a body.
 */
import type { BookingAnswer, NoShowAnswer } from "../../core/api/bookings";
import { accountRequest } from "../../core/b2b/accountRequest";

type Token = string | null;

/**
 * The id is encoded to stay one path segment: "a/b" becomes "a%2Fb". `what` goes in as it is,
 * because "no-show/withdraw" needs its slash.
 */
const post = (bookingId: string, what: string, token: Token, body?: object): Promise<BookingAnswer> =>
  accountRequest(token, `/api/v1/b2b/bookings/${encodeURIComponent(bookingId)}/${what}`, {
    method: "POST",
    body,
  });

export const seatBooking = (bookingId: string, token: Token) => post(bookingId, "seat", token);

export const markNoShow = (bookingId: string, token: Token) => post(bookingId, "no-show", token);

export const withdrawNoShow = (bookingId: string, token: Token) => post(bookingId, "no-show/withdraw", token);

export const answerNoShow = (bookingId: string, token: Token, answer: NoShowAnswer) =>
  post(bookingId, "no-show/answer", token, answer);
