/*
 * Builds the bookings the sandbox starts with, placed relative to the given now so that they look
 * current on any day. Descriptions of each venue's bookings are numbered in order and turned into
 * stored bookings, which also fill the calendars and POS operations; the venues are therefore made
 * first and shared. Nothing passes through changeStatus: states such as completed or disputed are
 * written down directly, so a description has to be consistent in itself.
 */
import type { VorodazeBooking } from "../../client/core/api/bookings";
import { almatyClock, almatyDay, DAY, HOUR, MINUTE, momentOf } from "../almaty";
import { demoId, FIRST_PLACE, SECOND_PLACE } from "../demoPlaces";
import { instant } from "../instant";
import type { Place } from "../world";
import { isOpen, keepTable } from "./calendar";
import { demoDish, demoModifier } from "./demoDishes";
import { demoVenue } from "./demoVenue";
import { pastOrComing } from "./fillVenue";
import { compositionOf } from "./inspection";
import { addOperation, moveTo, showDelivery } from "./posOperations";
import type { BookingsRecord, BookingVenue, StoredBooking, StoredOperation } from "./record";
import { type GivenBooking, storedBooking } from "./storedBooking";
import { visitStart } from "./visitStart";
import { endOfWorkingDays } from "./visitView";

/**
 * These bookings stand between those of the first and the second venue, so another count shifts
 * the numbers, and with them the ids, of the second venue's bookings.
 */
const OLDER = 14;

type Visit = Pick<VorodazeBooking, "booking_date" | "booking_time">;
/**
 * What storedBooking takes, plus a table to hold in the calendar and the state of a POS operation.
 * demoBooking takes these two out before it calls storedBooking.
 */
type DemoBooking = GivenBooking & {
  /** Number of a table of the directory, the first being 1. */
  table?: number;
  /**
   * Has an effect only at a venue with a POS; elsewhere it is ignored.
   */
  sent?: { status: StoredOperation["status"]; last_error?: StoredOperation["last_error"] };
};

export function demoBookings(places: Place[], now: number): BookingsRecord {
  // One object per place, and the same objects are returned at the end: demoBooking adds its holds
  // to their calendars.
  const venues = Object.fromEntries(places.map(({ id }) => [id, demoVenue(id)]));
  const described = [
    ...firstVenue(now),
    ...Array.from({ length: OLDER }, (_, index) => pastOrComing(index, false, now)),
    ...secondVenue(now),
  ];
  // Position decides identity: the number goes into the id, the code and the default time of the
  // request, so an entry put in at the top renumbers those below it.
  const bookings = described.map((booking, index) => demoBooking(venues, booking, index + 1, now));
  return { bookings, venues };
}

function demoBooking(venues: Record<string, BookingVenue>, described: DemoBooking, number: number, now: number) {
  const { table, sent, ...given } = described;
  // The code is the last four digits in base 36: number 1 gives 1,048,271, which is MGUN. The
  // description is spread last, so its fields win over the ones made here.
  const stored = storedBooking(
    {
      id: demoId("b00c0000", number),
      code: (1_000_000 + number * 48_271).toString(36).slice(-4).toUpperCase(),
      ...given,
    },
    now,
  );
  // Without a time of its own, booking 3 was requested 21 minutes ago and booking 10 was requested
  // 70 minutes ago, so later entries are older.
  const asked = given.created_at ? Date.parse(given.created_at) : now - number * 7 * MINUTE;
  // A request lies at least two hours before its visit. For a table 20 minutes from now that means
  // 100 minutes ago or more, even where the step above gives less.
  stored.card.created_at = instant(Math.min(asked, visitStart(stored.card) - 2 * HOUR));
  // Taken from the finished card, because a description may leave place_id out.
  const venue = venues[stored.card.place_id];
  if (venue && table) keepDemoTable(venue, stored, table);
  if (venue?.pos && sent) {
    // The operation has to exist before its state can be set, so it is created as in a
    // confirmation and then moved on to the described status.
    addOperation(stored, "create", venue.pos, now);
    const operation = stored.operations[0];
    if (operation) {
      moveTo(operation, sent.status, now);
      operation.last_error = sent.last_error ?? null;
      operation.held = true;
    }
    // Comes last: it is given only the booking, so the operation in it must already have its final
    // status and error.
    showDelivery(stored);
  }
  return stored;
}

function keepDemoTable(venue: BookingVenue, { card }: StoredBooking, number: number) {
  const from = visitStart(card);
  // Numbers start at 1, so 4 means tables[3]. A number beyond the directory leaves both card and
  // calendar as they are.
  const table = venue.tables[number - 1];
  if (!table) return;
  card.table_number = table.name;
  // keepTable does not look for overlaps, so the descriptions have to choose tables and times that
  // do not clash. The hold is two hours long in each case.
  keepTable(venue, { holder: card.id, table_id: table.id, from, to: from + 2 * HOUR });
}

/** The next time that the clock shows this, at least an hour from now. */
export function coming(now: number, clock: string): Visit {
  // At 19:30 a wish for 20:00 is less than an hour off and moves to tomorrow; at 19:00 it is
  // exactly an hour off and stays today.
  const today = momentOf(almatyDay(now), clock);
  return at(today < now + HOUR ? today + DAY : today);
}

function at(moment: number): Visit {
  // Rounds down to the quarter of an hour, so 18:52 becomes 18:45. A visit meant for 20 minutes
  // ahead can therefore be little more than 5 minutes ahead.
  const quarter = Math.floor(moment / (15 * MINUTE)) * 15 * MINUTE;
  return { booking_date: almatyDay(quarter), booking_time: almatyClock(quarter) };
}

/**
 * Counts from the rounded start of the visit and not from now, so that serving times stay in step
 * with the booking.
 */
function after(visit: Visit, minutes: number): string {
  return instant(visitStart(visit) + minutes * MINUTE);
}

function firstVenue(now: number): DemoBooking[] {
  // Used for both the first booking and the one with the serving plan, which therefore fall on the
  // same evening.
  const eight = coming(now, "20:00");
  const seven = coming(now, "19:00");
  // Over at whatever hour the sandbox starts: even just after midnight, 19:30 of the day before
  // lies more than four hours back.
  const yesterday = at(momentOf(almatyDay(now - DAY), "19:30"));
  // The bookings around now are put in only while the venue is open; isOpen gets now twice to ask
  // about this very moment. They are three, so the numbers and ids of the entries after them
  // depend on the hour at which the sandbox starts.
  return [
    {
      ...eight,
      guest_name: "Айгерим Нурланова",
      guest_phone: "+77012345678",
      guests_count: 4,
      seating_area: "Терраса",
      special_requests: "Если можно, стол подальше от прохода: будем с коляской.",
    },
    {
      ...coming(now, "19:30"),
      guest_name: "Данияр Абенов",
      guest_phone: "+77771204455",
      guests_count: 2,
      occasion: "День рождения 🎂",
      special_requests: "Принесём свой торт. Свечи зажжём сами, нужны тарелки и нож.",
      preorder: {
        items: [
          demoDish(0, 2, { modifiers: [demoModifier("Жая", 1200, 3, 1), demoModifier("Без лука", 0)] }),
          demoDish(1, 1, { amount: 350, unit: "g", total_minor: 588000 }),
          demoDish(8, 2),
        ],
        serving_requested_at: after(coming(now, "19:30"), 30),
      },
    },
    {
      ...coming(now, "17:30"),
      kind: "takeaway",
      guest_name: "Мария Пак",
      guest_phone: "+77059876543",
      guests_count: 1,
      catalog_preorder: {
        items: [
          { name: "Лагман гуйру", portion: "450 г", quantity: 2, total_minor: 740000 },
          { name: "Манты с тыквой", portion: "5 шт.", quantity: 1, total_minor: 320000 },
        ],
      },
    },
    {
      ...seven,
      guest_name: "Ержан Тулегенов",
      guest_phone: "+77470001122",
      guests_count: 3,
      occasion: "Деловая встреча",
      catalog_preorder: {
        items: [
          {
            name: "Обед на троих",
            portion: "",
            quantity: 1,
            total_minor: 1290000,
            combo: ["Сорпа", "Куырдак из баранины", "Баурсаки с каймаком"],
          },
          { name: "Чай с молоком", portion: "0,7 л", quantity: 1, total_minor: 190000 },
        ],
        price_offers: [
          { id: demoId("0ffe0000", 1), amount_minor: 1590000, reason: "prices_changed", status: "pending" },
        ],
        serving_requested_at: after(seven, 45),
      },
    },
    {
      ...coming(now, "18:30"),
      guest_name: "Александра-Виктория Константинопольская-Досмухамбетова",
      guest_phone: "+77017770099",
      guests_count: 12,
      seating_area: "Большой кабинет с видом на горы, если он свободен",
      occasion: "Юбилей родителей и встреча родственников из Караганды, Астаны и Усть-Каменогорска",
      special_requests:
        "Нас будет двенадцать, из них трое детей: нужны два детских стула и место для игр рядом со столом. " +
        "У одного гостя аллергия на орехи и кунжут, у двоих нет мяса по четвергам — подскажите, пожалуйста, что им подойдёт. " +
        "Дедушке трудно подниматься по лестнице, поэтому первый этаж. Музыку, если можно, потише до девяти вечера, " +
        "а после девяти мы сами попросим погромче. Позвоните, если чего-то из этого не получится.",
    },
    ...(isOpen(demoVenue(FIRST_PLACE).hours, now, now) ? aroundNow(now) : []),
    withServingPlan(eight),
    withPriceProposal(coming(now, "20:30"), now),
    {
      ...coming(now, "21:00"),
      status: "confirmed",
      table_number: "Стол у окна",
      guest_name: "Жанар Бекова",
      guest_phone: "+77756661213",
      guests_count: 2,
      preorder: { items: [demoDish(3, 2), demoDish(7)] },
    },
    {
      ...coming(now, "21:30"),
      status: "confirmed",
      table: 4,
      guest_name: "Руслан Мамедов",
      guest_phone: "+77019998877",
      guests_count: 3,
      preorder: { items: [demoDish(2, 3), demoDish(6)] },
      sent: { status: "unknown", last_error: "response_unavailable" },
    },
    {
      ...coming(now, "18:00"),
      kind: "takeaway",
      status: "confirmed",
      guest_name: "Камила Садыкова",
      guest_phone: "+77472223344",
      guests_count: 1,
      catalog_preorder: {
        agreed_total_minor: 450000,
        price_offers: [{ id: demoId("0ffe0000", 2), amount_minor: 450000, reason: "other", status: "accepted" }],
      },
    },
    disputedNoShow(yesterday, now),
    {
      ...yesterday,
      status: "rejected",
      status_reason: "pending_expired",
      guest_name: "Олжас Исин",
      guest_phone: "+77015550101",
      guests_count: 2,
    },
    {
      ...coming(now, "19:00"),
      status: "cancelled",
      guest_name: "Гульмира Сапарова",
      guest_phone: "+77071112233",
      guests_count: 8,
      special_requests: "Отменяю: перенесли на следующую неделю.",
    },
    {
      ...yesterday,
      status: "completed",
      table: 1,
      guest_name: "Тимур Рахимов",
      guest_phone: "+77024445566",
      guests_count: 2,
      preorder: { items: [demoDish(0), demoDish(8)], delivery_status: "sent" },
      visit: { seated_at: after(yesterday, 5) },
    },
    { ...yesterday, status: "completed", table_number: "Стол 7", guest_removed: true, guests_count: 3 },
  ];
}

/** Who is expected, late or seated. */
function aroundNow(now: number): DemoBooking[] {
  // The visits are rounded down to the quarter but the signals and seatings are not. The late
  // guest is thus 50 to 65 minutes overdue, and the seated party sat down 5 to 20 minutes after
  // its start. A hold of two hours still covers all three tables.
  return [
    {
      ...at(now + 20 * MINUTE),
      status: "confirmed",
      table: 2,
      guest_name: "Светлана Ли",
      guest_phone: "+77013334455",
      guests_count: 2,
      occasion: "Романтический ужин",
      guest_signals: { approaching_at: instant(now - 4 * MINUTE), reminder: "coming" },
    },
    {
      ...at(now - 50 * MINUTE),
      status: "confirmed",
      table: 3,
      guest_name: "Игорь Веретенников",
      guest_phone: "+77028889900",
      guests_count: 4,
      hostess_notes: "Звонили в начале часа, не отвечает.",
      guest_signals: { reminder: "no_answer" },
    },
    {
      ...at(now - 75 * MINUTE),
      status: "confirmed",
      table: 5,
      guest_name: "Асель Жаксылыкова",
      guest_phone: "+77077001020",
      guests_count: 5,
      visit: { seated_at: instant(now - 70 * MINUTE) },
    },
  ];
}

function withServingPlan(visit: Visit): DemoBooking {
  // item_indices point into the items of the pre-order below, and item_quantities run parallel to
  // them. The quantities add up to the order: the second dish comes as 4 in one course, the third
  // as 2 at the start and 1 an hour later, 3 in all. A change of the items has to be followed
  // here.
  const agreed = {
    id: demoId("5e0b0000", 2),
    status: "accepted" as const,
    serving_at: after(visit, 0),
    courses: [
      { serving_at: after(visit, 0), item_indices: [0, 2], item_quantities: [1, 2] },
      { serving_at: after(visit, 30), item_indices: [1], item_quantities: [4] },
      { serving_at: after(visit, 60), item_indices: [2], item_quantities: [1] },
    ],
    replaces_proposal_id: null,
    composition_proposal_id: null,
  };
  // An earlier proposal with its own id and no courses. It is copied from the agreed one, so the
  // serving time is the same in both.
  const declined = { ...agreed, id: demoId("5e0b0000", 1), status: "declined" as const, courses: [] };
  // The agreed plan is the same object in serving_proposals and in serving_agreed, so the two
  // cannot differ.
  return {
    ...visit,
    status: "confirmed",
    table: 6,
    guest_name: "Нурсултан Ибраев",
    guest_phone: "+77017654321",
    guests_count: 4,
    occasion: "Встреча с друзьями",
    preorder: {
      items: [demoDish(6), demoDish(0, 4), demoDish(8, 3)],
      serving_requested_at: after(visit, 0),
      serving_proposals: [declined, agreed],
      serving_agreed: agreed,
    },
    sent: { status: "succeeded" },
  };
}

function withPriceProposal(visit: Visit, now: number): DemoBooking {
  const items = [demoDish(4, 2), demoDish(5, 1)];
  // The composition needs only names and quantities, so modifiers are left empty. The first dish
  // is split off because the proposal replaces it under another name; with no items there would be
  // no first and the composition would be null.
  const [first, ...rest] = items.map(({ name, quantity }) => ({ name, quantity, modifiers: [] }));
  // The pre-order keeps its original items, as the proposal is still pending. It would raise the
  // total by 110000, from 1010000 to 1120000, and was made 12 minutes before now.
  return {
    ...visit,
    status: "confirmed",
    table: 7,
    guest_name: "Елена Цой",
    guest_phone: "+77053216549",
    guests_count: 2,
    preorder: {
      items,
      price_proposals: [
        {
          id: demoId("9a1c0000", 1),
          status: "pending",
          total_minor: 1120000,
          previous_total_minor: 1010000,
          composition: first ? compositionOf([{ ...first, name: "Манты с говядиной, 5 шт." }, ...rest]) : null,
          reason: "Тыква закончилась, вместо неё говядина.",
          proposed_at: instant(now - 12 * MINUTE),
        },
      ],
    },
    sent: { status: "succeeded" },
  };
}

function disputedNoShow(visit: Visit, now: number): DemoBooking {
  // For the visit of yesterday at 19:30 the mark falls at 20:10, and it can be withdrawn until
  // 20:10 today.
  const markedAt = visitStart(visit) + 40 * MINUTE;
  // The time to answer is counted from now and not from the mark, so the age of the visit uses up
  // none of it. Decision and answer are null, which leaves the dispute open.
  return {
    ...visit,
    status: "no_show",
    table_number: "Стол 4",
    guest_name: "Виктор Шин",
    guest_phone: "+77078080808",
    guests_count: 2,
    visit: {
      no_show: {
        state: "disputed",
        source: "restaurant",
        marked_by_name: "Дана Ким",
        marked_at: instant(markedAt),
        removed_reason: null,
        withdraw_until: instant(markedAt + DAY),
        dispute: {
          channel: "guest",
          decided_at: null,
          decision: null,
          answer_due_at: instant(endOfWorkingDays(now, 3)),
          answer: null,
        },
      },
    },
  };
}

function secondVenue(now: number): DemoBooking[] {
  const place_id = SECOND_PLACE;
  // Every entry has to name the place. None asks for a table or a sent operation, so these
  // bookings add nothing to the second venue's calendar or operations. They show a visit still to
  // come, one that began 45 to 60 minutes ago and a takeaway at most 90 minutes ahead.
  return [
    { place_id, ...coming(now, "19:00"), guest_name: "Алтынай Оспанова", guests_count: 3, seating_area: "У окна" },
    {
      place_id,
      ...at(now - 45 * MINUTE),
      status: "confirmed",
      table_number: "7",
      guest_name: "Пётр Ан",
      guests_count: 2,
    },
    {
      place_id,
      ...at(now + 90 * MINUTE),
      kind: "takeaway",
      guest_name: "Сауле Бейсенова",
      guests_count: 1,
      catalog_preorder: {},
    },
  ];
}
