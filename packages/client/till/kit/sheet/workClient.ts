/*
 * Ties the paths of worked hours, the schedule and pay to typed calls. `readsDays` makes those
 * that read a range, `writes` those with a fixed path, and `writesOne` those whose path holds a
 * `*` for one record. Writes of single hours or plans are typed to answer with a week, which
 * `useWeekEffects` can put straight into the cache.
 */
import type { Clock, Day, ExportLink, Instant, Uuid } from "../../../core/api/common";
import type { Versioned } from "../../../core/api/ownTill/tillCatalogue";
import type * as Staff from "../../../core/api/ownTill/tillStaff";
import { writes, writesOne } from "../client";
import { readsDays } from "./readsDays";

/**
 * Goes with every write of worked hours and with the removal of a pay adjustment; plans are
 * written without it.
 */
type Reasoned = { reason: string };
/**
 * Times of day only, so a plan names its day separately, while `WorkTimes` holds full instants.
 */
type Hours = { start: Clock; end: Clock };
export type WorkTimes = { started_at: Instant; ended_at: Instant | null };
/**
 * The id is part of the body, so the caller has to make it before sending.
 */
type NewWork = { id: Uuid; staff_id: string } & WorkTimes & Reasoned;
/**
 * One id goes with the whole request, however many days it lists.
 */
type NewPlans = { id: Uuid; staff_id: string; days: Day[] } & Hours;

export const getTillWorkSheet = readsDays<Staff.TillWorkWeek>("/work");
export const addTillWork = writes<NewWork, Staff.TillWorkWeek>("POST", "/work");
export const editTillWork = writesOne<Versioned & WorkTimes & Reasoned, Staff.TillWorkWeek>("PUT", "/work/*");
/**
 * A POST rather than a DELETE: the version and the reason travel in its body.
 */
export const deleteTillWork = writesOne<Versioned & Reasoned, Staff.TillWorkWeek>("POST", "/work/*/delete");

export const getTillSchedule = readsDays<Staff.TillShiftWeek>("/schedule");
export const addTillPlans = writes<NewPlans, Staff.TillShiftWeek>("POST", "/schedule");
export const editTillPlan = writesOne<Versioned & { day: Day } & Hours, Staff.TillShiftWeek>("PUT", "/schedule/*");
export const deleteTillPlan = writesOne<Versioned, Staff.TillShiftWeek>("POST", "/schedule/*/delete");
export const copyTillWeek = writes<{ from_day: Day; to_day: Day }, Staff.TillWeekCopy>("POST", "/schedule/copy");

export const getTillPaySheet = readsDays<Staff.TillPaySheet>("/pay");
/**
 * The answer is `unknown`, as with both adjustment calls below, so there is no sheet to cache and
 * it has to be read again.
 */
export const setTillPayTerms = writesOne<Staff.TillPayTerms, unknown>("PUT", "/pay/terms/*");
export const addTillPayAdjustment = writes<Staff.NewTillPayAdjustment, unknown>("POST", "/pay/adjustments");
export const deleteTillPayAdjustment = writesOne<Reasoned, unknown>("POST", "/pay/adjustments/*/delete");
/**
 * Answers with a link, not with the file itself.
 */
export const exportTillPay = writes<Staff.TillPeriodExport, ExportLink>("POST", "/pay/export");
