/*
 * Turns one hand-written table into the sandbox's starting record of reviews, with authors,
 * complaints and history derived from it. A row's position does most of the work: it gives the
 * review and its author their ids, decides whether the review still waits for the staff, and picks
 * its basis and the author's sign-in providers. All times are counted back from the `now` that the
 * caller passes, so the data keeps its age whenever it is made. Some special cases hang on an
 * author's name or a row's number, so renaming, inserting or reordering rows changes more than the
 * text.
 */
import { DAY, HOUR } from "../../almaty";
import { demoId, placeId } from "../../demoPlaces";
import { instant } from "../../instant";
import type { Complaint, HistoryLine, ReviewAuthor, ReviewsRecord, ReviewVersion, StoredReview } from "./record";

/** Demo reviews, and their authors, are numbered from 1 in the order of the list below. */
export const reviewId = (number: number) => demoId("c3e50000", number);

/**
 * `daysAgo` may be a fraction, as in 0.1 for a little over two hours. A null author or text stands
 * for a guest who gave no name or wrote nothing, and a row without `reply` has no answer from the
 * venue.
 */
type Row = [
  place: number,
  daysAgo: number,
  stars: ReviewVersion["stars"],
  author: string | null,
  text: string | null,
  reply?: string,
];
/**
 * Rows run from the newest to the oldest, because the lists made from them keep this order and the
 * record wants the newest first. A new row in the middle renumbers those after it, which moves the
 * complaints about reviews 7 and 21 to other texts.
 */
const ROWS: Row[] = [
  [1, 0.1, 4, "Бекзат", "Официант Нурлан всё подсказал по меню. Хотите столик у окна — звоните 8 701 555 01 42."],
  [2, 0.3, 5, "Ляззат", "Бауырсағы ыстық, шайы қою. Отбасымызбен тағы келеміз."],
  [1, 1, 5, "Сауле", "Бешбармак как у бабушки, столик у окна дали сразу. Придём ещё."],
  [1, 2, 3, "Игорь", "Вкусно, но горячее ждали сорок минут."],
  [2, 3, 5, "Нұрсұлтан", "Қуырдағы керемет, даяшылар өте сыпайы. Рақмет!", "Рақмет, Нұрсұлтан! Сізді тағы күтеміз."],
  [2, 4, 4, "Жанна", "Уютно и не шумно, можно поговорить."],
  [1, 5, 1, "Макс", "Не ходите сюда, в кафе за углом всё то же самое вдвое дешевле."],
  [1, 6, 4, "Мадина", "Хорошая терраса и внимательная хостес.", "Спасибо, Мадина! Терраса открыта до октября."],
  [
    1,
    8,
    2,
    "Виктор",
    "Бронь была на семь, а посадили в половине восьмого.",
    "Виктор, простите за ожидание. Напишите управляющему лично, он всё уладит.",
  ],
  [
    1,
    9,
    5,
    "Emma",
    "First time trying horse meat, and the staff explained every dish. Lovely evening.",
    "Thank you, Emma! Come back for the baursaks.",
  ],
  [1, 11, 5, "Антон", "Отмечали день рождения, всё было готово к нашему приходу.", "Рады, что праздник удался!"],
  [3, 12, 4, "Дамир", "Шашлык из баранины отличный, с парковкой вечером трудно."],
  [
    2,
    14,
    5,
    "Асель",
    "Завтраки до полудня — спасение. Сырники выше всяких похвал.",
    "Асель, спасибо! Передадим повару.",
  ],
  [
    1,
    16,
    4,
    "Ержан",
    "Сорпасы дәмді, бірақ кешке музыка сәл қатты екен.",
    "Ержан, ескертуіңізге рақмет. Дыбысты азайттық.",
  ],
  [1, 19, 5, null, null, "Спасибо за оценку! Будем рады видеть вас снова."],
  [2, 22, 3, "Ольга", "Манты хорошие, а чай принесли остывшим.", "Ольга, извините. Теперь подаём чайники со свечой."],
  [3, 24, 5, "Гаухар", "Провели кыз узату на шестьдесят гостей, ни одной заминки.", "Гаухар, счастья молодым!"],
  [
    1,
    27,
    5,
    "Tom",
    "Booked in two taps, the table was ready. Order the kazy.",
    "Thanks, Tom. See you next time you're in Almaty!",
  ],
  [2, 31, 4, "Камила", "С ребёнком удобно: есть стульчик и раскраски.", "Спасибо, Камила! Ждём вас всей семьёй."],
  [
    1,
    35,
    5,
    "Данияр",
    "Водил партнёров из Астаны. Тихо, быстро, счёт без сюрпризов.",
    "Благодарим за доверие, Данияр.",
  ],
  [4, 38, 2, "Света", "Полчаса не могли дозваться официанта."],
  [1, 42, 4, "Айгүл", "Наурыз көжесі үйдегідей. Бағасы сәл жоғары.", "Айгүл, пікіріңізге рақмет!"],
  [2, 47, 5, "Рустам", "Лучший лагман в Самале, лапшу тянут при тебе.", "Спасибо, Рустам!"],
  [
    1,
    53,
    3,
    "Марина",
    "Красиво, но у входа дует. Просите стол в глубине зала.",
    "Марина, спасибо: поставили тепловую завесу.",
  ],
  [3, 58, 5, "Алибек", "Плов по пятницам — причина уйти с работы пораньше."],
  [1, 64, 5, "Mei Lin", "Great vegetarian options, which I didn't expect here.", "So glad you enjoyed it, Mei Lin!"],
  [2, 71, 4, "Тимур", "Бизнес-ланч принесли за десять минут.", "Стараемся, Тимур. Приходите ещё!"],
  [1, 83, 5, "Динара", "Новогодний корпоратив удался, спасибо всей команде.", "И вам спасибо, Динара! С наступающим!"],
  [1, 96, 4, "Серік", "Еті жұмсақ, қамыры жұқа. Ұнады.", "Рақмет, Серік!"],
  [
    2,
    120,
    5,
    "Наталья",
    "Чак-чак взяли с собой, дома съели за вечер.",
    "Наталья, спасибо! В следующий раз берите две коробки.",
  ],
  [1, 150, 5, "Арсен", "Сделал здесь предложение. Она согласилась.", "Поздравляем! Ваш столик всегда ждёт."],
];

/** The first ones wait for the staff. */
const WAITING = 2;
/**
 * Dealt out in turn by row: the first author gets google, the fourth password, and the fifth
 * google again.
 */
const PROVIDERS: ReviewAuthor["providers"][] = [["google"], ["apple"], ["telegram", "google"], ["password"]];

/**
 * Nothing here reads a clock, so the same `now` gives the same record.
 */
export function demoReviews(now: number): ReviewsRecord {
  // Rounding keeps the instant on a whole number even when a fraction of a day doesn't multiply
  // out exactly.
  const ago = (days: number) => instant(now - Math.round(days * DAY));
  // One author for each row, with the id built from the same number that the review below uses as
  // its `user_id`. The two must stay in step, or looking up a review's author fails.
  const authors = ROWS.map(
    ([, , , name], index): ReviewAuthor => ({
      user_id: demoId("c3e60000", index + 1),
      name,
      providers: PROVIDERS[index % PROVIDERS.length] ?? [],
      rejected_before: name === "Макс" ? 2 : 0,
      blocked: false,
    }),
  );
  const reviews = ROWS.map(([place, daysAgo, stars, author, text, answer], index): StoredReview => {
    // The first two rows are held back: their stars and text go to `waiting` and `public` stays
    // null. Neither row has a reply, which fits, since the venue can't answer what it doesn't see
    // yet.
    const waits = index < WAITING;
    return {
      id: reviewId(index + 1),
      place_id: placeId(place),
      user_id: demoId("c3e60000", index + 1),
      created_at: ago(daysAgo),
      edited: author === "Ольга",
      basis: index % 3 === 0 ? "choice" : "booking",
      public: waits ? null : { stars, text },
      waiting: waits ? { stars, text, submitted_at: ago(daysAgo) } : null,
      reply: answer
        ? { text: answer, submitted_at: ago(daysAgo - 0.5), ...replyState(author, ago(daysAgo - 1)) }
        : null,
    };
  });
  // Newest first, like the other lists. Each complaint is younger than its review: review 7 is
  // five days old and its complaint four, review 21 is 38 days old and its complaint 36. One is
  // open and one is settled, so both states are there from the start.
  const complaints: Complaint[] = [
    {
      id: demoId("c3e70000", 1),
      review_id: reviewId(7),
      created_at: ago(4),
      source: "venue",
      reason: "not_visited",
      note: "В этот день брони на такое имя не было.",
      status: "open",
    },
    {
      id: demoId("c3e70000", 2),
      review_id: reviewId(21),
      created_at: ago(36),
      source: "guest",
      reason: "fake",
      note: null,
      status: "dismissed",
    },
  ];
  // Rows 3 to 11, the first nine that don't wait, each get a line saying they were published one
  // hour after they were written. A review from one day ago was thus published 23 hours ago.
  const history = ROWS.slice(WAITING, 11).map(
    ([place, daysAgo, , author], index): HistoryLine => ({
      id: demoId("c3e80000", index + 1),
      created_at: instant(now - daysAgo * DAY + HOUR),
      action: "guest_review_published",
      author_name: author ?? "",
      place_name: place <= 2 ? "Тамыз" : "Мейрам",
      actor_name: "Служба поддержки",
      reason: null,
      hidden: null,
    }),
  );
  return { reviews, authors, complaints, history };
}

/**
 * Three authors' names stand for the three outcomes, and any other name, or none, gives a
 * published reply. The caller dates the reply half a day after the review and its publication a
 * full day after: for a review six days old that is 5.5 and 5 days ago. A row with a reply
 * therefore has to be at least a day old, or its publication would lie in the future.
 */
function replyState(author: string | null, publishedAt: string) {
  if (author === "Нұрсұлтан") return { status: "pending", published_at: null } as const;
  if (author !== "Виктор") return { status: "published", published_at: publishedAt } as const;
  return {
    status: "rejected",
    published_at: null,
    reason: "contacts",
    note: "Ответьте по существу, без приглашения в личную переписку.",
  } as const;
}
