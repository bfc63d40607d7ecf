/*
 * Holds the English wording of the reports section as one nested object of plain strings and small
 * functions that build sentences around values. Its annotation borrows the type of the Russian
 * object, so a missing key or an incompatible parameter fails type checking, and the function
 * parameters get their types from there. Weekdays arrive as numbers and days as strings, and are
 * put into words by weekdayForms and the phrase helpers. Counts go through enPlural or enCount
 * where a word must agree with them; other values are inserted as they arrive, so rounding and
 * number formatting belong before the call.
 */
import { monthName } from "../../../core/format/monthName";
import { weekdayForms } from "../../../core/format/weekdayForms";
import { helpTopic } from "./helpTopic";
import { capital, enCount, enDay, enPlural, enSpan } from "./phrases";
import type { sectionRu } from "./sectionRu";

const week = weekdayForms.en;
/**
 * The weekday is not worked out from the day: the caller passes both, and they must belong to the
 * same date.
 */
const long = (weekday: number, day: string) => `${week.name(weekday)}, ${enDay(day)}`;
/**
 * Shared by the guest note and the plain note of the period texts, so that both state the rule in
 * the same words.
 */
const PERCENT_NOTE = "A percentage shows only when both periods are counted in full.";

/**
 * Only the type of sectionRu is imported, so this module does not load the Russian texts at run
 * time.
 */
export const sectionEn: typeof sectionRu = {
  title: "Reports",
  tabsLabel: "Report sections",
  tabs: { guests: "Guests", sales: "Sales", stock: "Stock", forecast: "Forecast", control: "Control" },
  noData: "no data",
  loading: "Loading the report",
  close: "Close",
  back: "Back",
  refresh: "Refresh",
  // The time is inserted as given, so it has to be formatted before the call.
  updated: (time) => `Updated at ${time}`,
  live: "updates by itself",
  soon: "This section is being prepared. The numbers will come here in one of the next updates.",
  error: {
    title: "Could not load",
    text: "Your numbers are fine: the server's answer did not arrive. Please try again.",
    retry: "Try again",
    offlineTitle: "No internet",
    offlineText: "Your numbers are fine. They will show when the connection is back.",
    session: "The session has ended. Please sign in again.",
    login: "Sign in",
  },
  bands: {
    // Promises an update once the connection returns, so it fits only a lost connection; a refresh
    // that failed for another reason belongs to stale.
    offline: (time) =>
      `No internet, the numbers are as of ${time}. We will update by ourselves when the connection is back.`,
    stale: (time) => `Could not refresh, the numbers are as of ${time}.`,
  },
  date: { short: week.short, long, span: enSpan, month: (month, year) => monthName("en", month, year) },
  period: {
    label: "Period",
    earlier: "Earlier",
    later: "Later",
    // Nothing here reads the clock: the caller has already decided that this day is today, and the
    // same holds for yesterday below.
    today: (day) => `Today, ${enDay(day)}`,
    yesterday: (day) => `Yesterday, ${enDay(day)}`,
    // Only the closing day is passed. The length is fixed in the words, so a range of any other
    // length belongs in span.
    week: (to) => `7 days to ${enDay(to)}`,
    days30: (to) => `30 days to ${enDay(to)}`,
    // enSpan returns a phrase fit for the middle of a sentence, and capital raises its first
    // letter for use as a label. A span from the 3rd to the 9th of one month starts with the digit
    // 3, which capital leaves as it is.
    span: (from, to) => capital(enSpan(from, to)),
    options: { today: "Today", yesterday: "Yesterday", week: "7 days", days30: "30 days" },
    // Joins the first summed day to the shared percentage rule; the day string is put into words
    // here, so pass it raw.
    guestNote: (day) => `Tavo sums up whole days, since ${enDay(day)}. ${PERCENT_NOTE}`,
    note: PERCENT_NOTE,
    arrows: "The arrows next to the period step through days, weeks and months.",
  },
  way: { short: { impressions: "Seen", opened: "Opened", menu: "Menu", contact: "Route, call", requests: "Requests" } },
  tavo: {
    today: "In Tavo today",
    // seen and opened are inserted as given, while n also picks the noun: 1 gives "1 request", 0
    // gives "0 requests".
    yesterday: (seen, opened, n) =>
      `Yesterday, the whole day: seen ${seen}, opened ${opened}, ${enCount(n, "request")}.`,
    yesterdayNone: "No data for yesterday.",
    todayNone: "No data for today yet.",
  },
  till: {
    today: "The till today",
    // The word carries the direction, so percent is expected without a sign. A fall of 12 percent
    // goes to less as 12, not as -12.
    more: (percent, weekday) => `${percent}% more than last ${week.name(weekday)} by this time`,
    less: (percent, weekday) => `${percent}% less than last ${week.name(weekday)} by this time`,
    // Takes no percent, so that equal values read as a phrase and not as "0% more".
    same: (weekday) => `the same as last ${week.name(weekday)} by this time`,
    // Names the day the till began; noBase gives a similar reason when no date is to be shown.
    first: (day) => `No comparison yet: the till has worked since ${enDay(day)}`,
    noBase: "No comparison yet: the till was not working a week ago",
    zero: "It was 0 before: no percentage",
    none: "No comparison",
    row: {
      none: { title: "Connect a till", sub: "Revenue, dishes, stock and the forecast will appear" },
      later: { title: "iiko: after its connection", sub: "Sales appear once iiko reports are connected" },
      check: { title: "R-Keeper: a check is needed", sub: "We will check sales at your restaurant" },
    },
  },
  role: {
    title: "This section is not available to your role",
    text: "If you need it for your work, ask the restaurant's owner to change your role.",
  },
  gate: {
    tavo: "Guests from Tavo, bookings and reviews are visible without a till too.",
    connect: "Connect Tavo POS",
    other: "We use iiko or R-Keeper",
    journal:
      "This section reads the till's own journal: deletions, discounts, unpaid checks, the cash count. iiko and R-Keeper send no such journal.",
    none: {
      title: {
        sales: "The till will show your sales",
        stock: "Stock is kept in the till",
        forecast: "The forecast is built on the till's checks",
        control: "Control reads the till's journal",
      },
      text: "Tavo POS counts revenue, dishes, stock and your staff's work. It runs on a phone or a tablet, with no new hardware.",
    },
    later: {
      title: {
        sales: "iiko: sales after its connection",
        stock: "iiko: stock after a check",
        forecast: "iiko: the forecast after its connection",
        control: "Control works with Tavo POS",
      },
      text: "iiko has an official interface with sales reports. We need your iiko key, and will connect and verify it together with you. Today only the menu and the tables come from iiko.",
    },
    check: {
      title: {
        sales: "R-Keeper: a check is needed",
        stock: "R-Keeper: a check is needed",
        forecast: "R-Keeper: a check is needed",
        control: "Control works with Tavo POS",
      },
      text: "Tavo already takes the menu and tables from R-Keeper and sends orders to it. Sales must first be verified at your restaurant, together with you.",
    },
  },
  control: {
    title: "Control",
    soon: "in preparation",
    lead: "A feed of findings from your till's journal, set against your own usual level. No artificial intelligence: only what the till recorded itself.",
    later: "This section is being prepared. The feed will come here in one of the next updates.",
    showsTitle: "What the feed will show",
    shows: [
      "Comps and discounts on a whole check",
      "Deletions before and after the kitchen",
      "A check closed without payment",
      "Cash in the till that did not match the count",
      "Dishes put on the stop list during a shift",
    ],
    eachTitle: "What each finding will have",
    each: [
      "The sum and the reason in words",
      "A comparison with your usual level on that weekday over 8 weeks",
      "A comparison with colleagues on the shift",
      "How many days it has lasted",
      "The way to the check",
      "A «This is normal» button, so that the finding does not come back",
    ],
    honest: "A finding is not an accusation: it is a reason to open the check and ask.",
  },
  guests: {
    title: "Guests from Tavo",
    wayTitle: "The guest's path",
    way: {
      impressions: "Seen in selections",
      opened: "Opened the page",
      menu: "Looked at the menu",
      contact: "Route or call",
      requests: "Booking requests",
    },
    wayNote: "These are impressions and actions, not people, so there are no shares between the rows.",
    // "of them" refers back to a total, so this fragment has to stand after that number. promoLong
    // is the form that makes a sentence of its own.
    promo: (count) => `${count} of them as ads`,
    promoLong: (count) => `Of them marked «Ad»: ${count}.`,
    byDays: (title) => `${title}: by day`,
    total: (value) => `Total: ${value}`,
    tap: "Press a bar",
    // Goes through long, so a bar names its day in the same form as date.long does.
    dayPoint: (weekday, day, value) => `${long(weekday, day)}: ${value}`,
    liveDay: "the day is still going",
    chart: "Chart by day",
    // Needs the first summed day; noDataLegendPlain is the wording for when there is no such day
    // to name.
    noDataLegend: (day) => `Dashed: no data. Tavo sums up days since ${enDay(day)}.`,
    noDataLegendPlain: "Dashed: no data.",
    // Counted days come first, then the length of the period: 5 and 7 read "Days counted: 5 of 7."
    coverage: (days, total) => `Days counted: ${days} of ${total}.`,
    collect: "once data is collected",
    fewData: "little data",
    cmp: {
      // The entries from here to partial explain why a comparison is missing, while those from
      // plain to down state its result.
      since: (day) => `No comparison: Tavo sums up days since ${enDay(day)}.`,
      today: "No comparison for today: Tavo sums up the day at night.",
      first: "No comparison yet: these are your first days in Tavo.",
      nodata: "No data for this period.",
      partial:
        "Some earlier app versions counted card impressions incompletely. There is no comparison with this period.",
      // Shows the earlier value in place of a percentage, which the help below says is done for
      // small numbers.
      plain: (value) => `was ${value}`,
      same: "the same",
      // The percentage is relative to the earlier value, and again has no sign: from 40 to 50 is
      // 25 here, while from 50 back to 40 is 20 in down.
      up: (percent) => `${percent}% more`,
      down: (percent) => `${percent}% less`,
    },
    topics: {
      when: { title: "When they look", answer: (weekday) => `Mostly on ${week.name(weekday)}` },
      company: { title: "Who they come with" },
      demand: { title: "Demand nearby" },
      similar: { title: "Similar places" },
      votes: {
        title: "Choices in groups",
        // For use once there are enough votes for a share; few gives the bare count until then.
        answer: (percent) => `${percent}% of votes say «yes»`,
        few: (count) => `Votes so far: ${count}`,
      },
      answers: {
        title: "Requests and answers",
        // The escape is a non-breaking space, which keeps the number and "min" on one line.
        answer: (minutes) => `You answer in ${minutes}\u00a0min`,
        count: (n) => enCount(n, "request"),
        none: "No requests",
      },
      reviews: {
        title: "Reviews and rating",
        // n is the number of ratings behind the average and picks the noun: 1 gives "1 rating", 25
        // gives "25 ratings". The average is not rounded here.
        rating: (average, n) => `${average} ★ from ${enCount(n, "rating")}`,
        count: (n) => enCount(n, "rating"),
        none: "No ratings yet",
        // A verb agrees the other way round from a noun: the form for 1 has the s. Both forms are
        // passed because the default would build "waitss". So 1 gives "1 waits for an answer" and
        // 3 gives "3 wait for an answer".
        waiting: (n) => `${n} ${enPlural(n, "waits", "wait")} for an answer`,
        open: "Open reviews",
      },
    },
    when: {
      // Both arguments go to week.name, so swapping them would still compile and would turn the
      // statement round.
      sentence: (busiest, quietest) =>
        `Guests look at you most on ${week.name(busiest)}. The quietest day is ${week.name(quietest)}.`,
      days: "By weekday",
      daysLead: "Opened the page or the menu, built a route, called: a day's average over 4 weeks.",
      // Has no date, unlike the other dayPoint, because the value is a weekday's average over 4
      // weeks and belongs to no single day.
      dayPoint: (weekday, value) => `${week.name(weekday)}: ${value}`,
      hours: "By hour",
      // Here days is what has been collected so far: 9 reads "9 of 28 days so far".
      hoursLead: (days) =>
        `The same actions by hour. Tavo is collecting hourly totals: ${days} of 28 days so far. The map appears once 4 weeks are in.`,
      // Here days is what remains, the opposite of hoursLead: with 25 of the 28 days in, pass 3
      // for "3 days to go". A remainder of 1 gives "1 day to go".
      soon: (days) => `Little data: 4 weeks in Tavo are needed, ${enCount(days, "day")} to go.`,
    },
    votes: {
      // Takes raw counts, the «yes» votes first: 42 and 60 read "42 of 60 votes". total includes
      // the «yes» votes, so it cannot be the smaller number.
      sentence: (yes, total) => `When you are shown to a company, ${yes} of ${total} votes say «yes».`,
      // The limit of 30 exists here only as words. The code that chooses between this text and
      // sentence must apply the same number, and the help topic on votes repeats it, so a change
      // has to reach all three.
      few: (count) => `Votes so far: ${count}. The share of «yes» shows from 30.`,
      group: "Chosen by a group",
      solo: "Chosen alone",
      note: "The restaurant does not see who voted how, only the totals.",
      // For a gap whose first stored day is known; none explains the gap without a date.
      noneSince: (day) => `No data for this period: Tavo keeps votes and choices by day since ${enDay(day)}.`,
      none: "No data yet: Tavo keeps votes and choices by day only since this section's release.",
    },
    answers: {
      none: "No requests in the period.",
      items: {
        requests: "Requests",
        pending: "Waiting",
        confirmed: "Confirmed",
        completed: "Came",
        no_show: "Did not come",
        rejected: "Declined by you",
        cancelled: "Cancelled",
      },
      // n chooses the noun and shown is what gets printed, so a formatted count keeps its grammar:
      // 1200 with "1,200" reads "1,200 guests in requests".
      guestsIn: (n, shown) => `${shown} ${enPlural(n, "guest")} in requests`,
      // percent is the share of answers given within 15 minutes. The help says that this share
      // shows from 20 answers on, and answerCount is the wording for fewer.
      answer: (minutes, percent) => `You usually answer in ${minutes} min, ${percent}% within 15 minutes`,
      // Gives counts where a share would rest on too few answers: 3 quick ones out of 8 end as
      // "Within 15 minutes: 3 of 8". within is a part of total.
      answerCount: (minutes, within, total) =>
        `You usually answer in ${minutes} min. Within 15 minutes: ${within} of ${total}`,
      noAnswer: "No answers in the period, so there is no answer time.",
      // The number stands after a colon, here and in the next two texts, so no word has to agree
      // with it and 1 needs no special case.
      pending: (n) => `Waiting for your answer: ${n}.`,
      expired: (n) => `Left unanswered and expired: ${n}.`,
      byGuest: (n) => `Cancelled by guests: ${n}.`,
      reasons: "Why you declined",
      reason: {
        no_tables: "No free tables",
        cannot_prepare: "No time to prepare",
        other: "Another reason",
        unspecified: "No reason given",
      },
      note: "Requests are counted by the day they were sent, not by the day of the visit.",
      open: "Open bookings",
    },
  },
  help: {
    // The topic's name goes into the label, so that several help labels on one page can be told
    // apart.
    open: (title) => `How it is counted: ${title}`,
    act: "What to do",
    topics: {
      way: helpTopic(
        "The guest's path",
        [
          [
            "What is here",
            "Five separate numbers: how many times you were seen, your page opened, your menu looked at, a route built or a call made, a request sent.",
          ],
          [
            "Why no percentages between them",
            "These are separate actions, not one guest's path: one person may open the menu three times.",
          ],
          [
            "Comparison",
            "With the period before, and only when both are counted in full. Small numbers show the earlier value instead of a percentage.",
          ],
          ["Ads", "Impressions marked «Ad» are shown separately."],
          ["No data", "Tavo sums up each day at night. A day without a total reads «no data», not zero."],
        ],
        "Press a row to see it by day.",
      ),
      when: helpTopic(
        "When they look",
        [
          ["What is counted", "Opens of the page and the menu, routes and calls of the last 4 weeks."],
          ["By weekday", "A day's average, shown when all 28 days are counted."],
          ["By hour", "Hourly totals are collected since this section's release. The map appears once 4 weeks are in."],
        ],
        "On the days of most interest answer requests faster, and keep the menu and photos fresh.",
      ),
      votes: helpTopic(
        "Choices in groups",
        [
          [
            "Votes",
            "When a group chooses together, each member says «yes» or «no» to a card. We show the share of «yes».",
          ],
          ["Few votes", "Under 30 votes the share is not shown: it would be chance."],
          ["Choices", "How many times a group chose you, and how many times a guest alone."],
          [
            "Since when",
            "Tavo keeps votes and choices by day since this section's release. Earlier days read «no data», not zero.",
          ],
        ],
        "If the share of «yes» is low, look at your card's first photo and average check.",
      ),
      answers: helpTopic(
        "Requests and answers",
        [
          [
            "Requests",
            "Counted by the day they were sent, in their present status. «Came» means that the booking was marked as completed.",
          ],
          ["Answer time", "From a request to your answer, the usual value."],
          ["Within 15 minutes", "The share shows from 20 answers; before that only the count."],
          ["Declines", "The reasons come from the requests' journal."],
        ],
        "Answer within 15 minutes: the guest is waiting and may choose another place.",
      ),
    },
  },
};
