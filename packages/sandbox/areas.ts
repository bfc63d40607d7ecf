/*
 * Joins all areas of the sandbox into the one list that is handed to `sandboxApp` together with a
 * world. The areas hold no data of their own here: their handlers and acts get the world with each
 * call, so the same list can serve many worlds, as it does when tests build a new app for each
 * case.
 */
import { securityArea } from "./account/securityArea";
import { signInArea } from "./account/signInArea";
import { teamArea } from "./account/teamArea";
import { telegramArea } from "./account/telegramArea";
import { analyticsArea } from "./analytics/analyticsArea";
import { cardsArea } from "./analytics/cards/cardsArea";
import { controlArea } from "./analytics/control/controlArea";
import { hubArea } from "./analytics/hub/hubArea";
import { salesArea } from "./analytics/sales/salesArea";
import { stockReportsArea } from "./analytics/stock/stockReportsArea";
import type { Area } from "./area";
import { bookingsArea } from "./bookings/bookingsArea";
import { consoleArea } from "./console/consoleArea";
import { filesArea } from "./files/preparedFile";
import { posArea } from "./pos/posArea";
import { tillMenuArea } from "./till/catalogue/tillMenuArea";
import { financeArea } from "./till/finance/financeArea";
import { historyArea } from "./till/history/historyArea";
import { networkArea } from "./till/networkArea";
import { salesRulesArea } from "./till/rules/salesRulesArea";
import { tillSetupArea } from "./till/setup/tillSetupArea";
import { staffArea } from "./till/staff/staffArea";
import { stockArea } from "./till/stock/stockArea";
import { campaignsArea } from "./venue/campaigns/campaignsArea";
import { catalogueArea } from "./venue/catalogue/catalogueArea";
import { claimsArea } from "./venue/claims/claimsArea";
import { contentArea } from "./venue/content/contentArea";
import { reviewsArea } from "./venue/reviews/reviewsArea";
import { venueArea } from "./venue/venueArea";

/**
 * A new area needs its import and an entry here. Acts are called as `/sandbox/acts/<name>` with no
 * area in the path, so an act's name has to be unique across the whole list. The same holds for a
 * method with its path, because `inPlace` puts one common prefix before every venue path.
 */
export const areas: Area[] = [
  signInArea,
  securityArea,
  teamArea,
  telegramArea,
  venueArea,
  contentArea,
  reviewsArea,
  campaignsArea,
  claimsArea,
  catalogueArea,
  consoleArea,
  analyticsArea,
  controlArea,
  hubArea,
  salesArea,
  stockReportsArea,
  cardsArea,
  bookingsArea,
  filesArea,
  posArea,
  tillSetupArea,
  tillMenuArea,
  salesRulesArea,
  stockArea,
  historyArea,
  staffArea,
  financeArea,
  networkArea,
];
