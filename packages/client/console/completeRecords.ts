/*
 * Fills the gaps in records from the backend before the console uses them. A function copies its
 * record and puts an empty list where one is missing; nested records pass through the function for
 * their own type, so a publication's line or a complaint's author is complete as well. The objects
 * passed in are left unchanged.
 */
import type { Sparse } from "../core/api/common";
import type {
  ManageContentDetail,
  ManageContentLine,
  ManageReviewAuthor,
  ManageReviewComplaint,
  ManageReviewItem,
  ManageTillPlaceLine,
  ManageTillPlaceView,
  ManageTillPublication,
} from "../core/api/console";

// The backend may leave out an empty list, or send null for it: the console sees an empty one.

export const completeLine = (line: Sparse<ManageContentLine>): ManageContentLine => ({
  ...line,
  fields: line.fields ?? [],
});

/**
 * The spread has to come first: a null list in `detail` would otherwise overwrite the empty one
 * set here.
 */
export const completeDetail = (detail: Sparse<ManageContentDetail>): ManageContentDetail => ({
  ...detail,
  line: completeLine(detail.line),
  stale: detail.stale ?? [],
  changes: detail.changes ?? [],
  new_photos: detail.new_photos ?? [],
  photo_lines: detail.photo_lines ?? [],
  menu_lines: detail.menu_lines ?? [],
  menu_alcohol: detail.menu_alcohol ?? [],
});

export const completePublication = (publication: Sparse<ManageTillPublication>): ManageTillPublication => ({
  ...publication,
  line: completeLine(publication.line),
});

const completeAuthor = (author: Sparse<ManageReviewAuthor>): ManageReviewAuthor => ({
  ...author,
  providers: author.providers ?? [],
});

export const completeReview = (item: Sparse<ManageReviewItem>): ManageReviewItem => ({
  ...item,
  author: completeAuthor(item.author),
  hints: item.hints ?? [],
});

export const completeComplaint = (complaint: Sparse<ManageReviewComplaint>): ManageReviewComplaint => ({
  ...complaint,
  author: completeAuthor(complaint.author),
});

export const completePlace = (place: Sparse<ManageTillPlaceLine>): ManageTillPlaceLine => ({
  ...place,
  modules: place.modules ?? [],
});

/**
 * `today` is copied one level deeper, since spreading `view` alone would keep its missing
 * `payments`. The `today` object itself has to be there.
 */
export const completePlaceView = (view: Sparse<ManageTillPlaceView>): ManageTillPlaceView => ({
  ...view,
  place: completePlace(view.place),
  devices: view.devices ?? [],
  today: { ...view.today, payments: view.today.payments ?? [] },
  stock_low: view.stock_low ?? [],
  stock_docs: view.stock_docs ?? [],
});
