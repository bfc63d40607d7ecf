/*
 * Holds the texts of the sign-in pages, for the restaurant's dashboard and for the internal
 * console, together with those for accepting an invitation and for a failed session check or
 * logout. The Russian set is written first and its type is demanded of the Kazakh and English
 * ones, so all three have the same keys. Failures are grouped by where they happen, and code picks
 * a text by its key within a group. The module only holds texts: which failure leads to which key
 * is decided by its users.
 */
import { PUBLIC_APP_URL } from "../http/endpoints";
import type { Locale } from "../i18n/locale";

/**
 * The dashboard's address as people read it, without the scheme. The pattern is bound to the start
 * and ignores case; a path or a closing slash would stay and be seen before the full stop that
 * ends the sentence. It is worked out once, when the module loads, and goes into `appDisabled` in
 * every language.
 */
const cabinetAddress = PUBLIC_APP_URL.replace(/^https?:\/\//, "");

/**
 * The model for the other languages. It has no `as const`, so its values count as plain strings:
 * with it, the type would demand the Russian wording itself of the translations. Some texts state
 * facts kept elsewhere. `inviteErrors.expired` says that a link lasts 2 days, as a fixed number in
 * each language, so a new lifetime has to be written into all three. `passwordRules` is for input
 * that doesn't meet the rules on the page yet, `passwordWeak` for a password that the server
 * refused.
 */
const ru = {
  vorodazeSubtitle: "Кабинет команды ресторана",
  email: "Email",
  password: "Пароль",
  submit: "Войти в панель",
  accessLoading: "Загрузка доступа",
  consoleTitle: "Внутренняя консоль Tavo",
  consoleSubtitle: "Вход для сотрудников Tavo",
  gatewayHint: "Войдите с рабочей учётной записью через защищённый доступ.",
  loginDisabled: "Вход для сотрудников пока недоступен. Обратитесь к ответственному за доступ.",
  methodChecking: "Проверяем способ входа",
  methodError: "Не удалось проверить способ входа.",
  methodRetry: "Проверить снова",
  gatewaySubmit: "Войти с рабочей учётной записью",
  loginErrors: {
    missingCredentials: "Заполните email и пароль",
    vorodazeForbidden: "У этой учётной записи нет доступа к кабинету ресторана.",
    consoleForbidden: "У этой учётной записи нет доступа к внутренней консоли.",
    untrustedOrigin: "Вход с этого адреса приложения не настроен. Обратитесь к ответственному за доступ.",
    vorodazeDisabled: "Кабинет ресторана временно недоступен. Обратитесь к ответственному за доступ.",
    appDisabled: `Приложение Tavo Vorodaze пока не подключено. Войдите в кабинет на сайте ${cabinetAddress}.`,
    invalidCredentials: "Неверный email или пароль",
    gatewayRejected:
      "Вход сотрудника не подтверждён. Обновите страницу и войдите снова. Если ошибка повторяется, обратитесь к ответственному за доступ.",
    rateLimited: "Слишком много попыток. Повторите вход чуть позже.",
    failed: "Не удалось войти. Проверьте соединение и повторите попытку.",
  },
  inviteSubtitle: "Придумайте пароль для входа в кабинет заведения",
  inviteReading: "Проверяем ссылку",
  inviteNewPassword: "Новый пароль",
  inviteRepeatPassword: "Повторите пароль",
  inviteSubmit: "Сохранить пароль и войти",
  inviteToLogin: "Войти с паролем",
  inviteErrors: {
    missing: "В ссылке нет кода приглашения. Откройте ссылку из сообщения целиком или попросите у Tavo новую.",
    invalid:
      "Ссылка уже использована или заменена новой. Если пароль уже задан, войдите с ним; иначе попросите у Tavo новую ссылку.",
    expired: "Срок ссылки истёк. Попросите у Tavo новую — она действует 2 дня.",
    passwordRules: "Пароль пока не подходит: выполните все правила под полями.",
    passwordWeak: "Сервер не принял пароль: посмотрите правила под полями.",
    forbidden: "Эта ссылка не открывает кабинет ресторана. Попросите у Tavo новую.",
    untrustedOrigin: "Вход с этого адреса приложения не настроен. Обратитесь к ответственному за доступ.",
    rateLimited: "Слишком много попыток. Повторите чуть позже.",
    failed: "Не удалось сохранить пароль. Проверьте соединение и повторите попытку.",
  },
  sessionErrors: {
    session_check_failed: "Не удалось проверить вход. Повторите попытку.",
    logout_failed: "Не удалось завершить сессию на сервере. Выйдите ещё раз.",
  },
  sessionRetry: "Проверить вход ещё раз",
};

/**
 * Taken from the Russian texts, nested groups included, so there is no separate list of keys to
 * keep up to date. `portalAndPosCopy` joins this type with that of the POS texts, so the top-level
 * names share one space with theirs.
 */
export type PortalTexts = typeof ru;
/**
 * The keys a failed sign-in may choose from. A key renamed in the texts stops the code that still
 * uses the old name from compiling, instead of leaving an empty message on the page.
 */
export type LoginErrorKey = keyof PortalTexts["loginErrors"];
/**
 * Kept apart from `LoginErrorKey`, although `untrustedOrigin`, `rateLimited` and `failed` are in
 * both. The same key can read differently: `failed` speaks of signing in there and of saving the
 * password here, so the text must come from the group that the key was chosen for.
 */
export type InviteErrorKey = keyof PortalTexts["inviteErrors"];

/**
 * The declared type makes a missing key an error, and an extra or misspelt one too, because the
 * object is written out in place. It can't tell whether a text was translated: a Russian sentence
 * left here would compile. `sessionErrors` keeps its names with underscores, and they must stay
 * the same in every language, since lookups go by them.
 */
const kk: PortalTexts = {
  vorodazeSubtitle: "Мейрамхана командасының кабинеті",
  email: "Email",
  password: "Құпиясөз",
  submit: "Кабинетке кіру",
  accessLoading: "Кіру рұқсаты жүктелуде",
  consoleTitle: "Tavo ішкі консолі",
  consoleSubtitle: "Tavo қызметкерлеріне арналған кіру",
  gatewayHint: "Қорғалған қолжетімділік арқылы жұмыс аккаунтымен кіріңіз.",
  loginDisabled: "Қызметкерлерге кіру әзірге қолжетімсіз. Қолжетімділікке жауапты адамға хабарласыңыз.",
  methodChecking: "Кіру тәсілі тексерілуде",
  methodError: "Кіру тәсілін тексеру мүмкін болмады.",
  methodRetry: "Қайта тексеру",
  gatewaySubmit: "Жұмыс аккаунтымен кіру",
  loginErrors: {
    missingCredentials: "Email мен құпиясөзді енгізіңіз",
    vorodazeForbidden: "Бұл аккаунтқа мейрамхана кабинеті қолжетімсіз.",
    consoleForbidden: "Бұл аккаунтқа ішкі консоль қолжетімсіз.",
    untrustedOrigin: "Қолданбаның бұл мекенжайынан кіру бапталмаған. Қолжетімділікке жауапты адамға хабарласыңыз.",
    vorodazeDisabled: "Мейрамхана кабинеті уақытша қолжетімсіз. Қолжетімділікке жауапты адамға хабарласыңыз.",
    appDisabled: `Tavo Vorodaze қолданбасы әзірге қосылмаған. Кабинетке мына сайтта кіріңіз: ${cabinetAddress}.`,
    invalidCredentials: "Email немесе құпиясөз қате",
    gatewayRejected:
      "Қызметкердің кіруі расталмады. Бетті жаңартып, қайта кіріңіз. Қате қайталанса, қолжетімділікке жауапты адамға хабарласыңыз.",
    rateLimited: "Әрекет саны тым көп. Сәл кейінірек қайта кіріп көріңіз.",
    failed: "Кіру мүмкін болмады. Байланысты тексеріп, қайталап көріңіз.",
  },
  inviteSubtitle: "Мекеме кабинетіне кіру үшін құпиясөз ойлап табыңыз",
  inviteReading: "Сілтеме тексерілуде",
  inviteNewPassword: "Жаңа құпиясөз",
  inviteRepeatPassword: "Құпиясөзді қайталаңыз",
  inviteSubmit: "Құпиясөзді сақтап, кіру",
  inviteToLogin: "Құпиясөзбен кіру",
  inviteErrors: {
    missing: "Сілтемеде шақыру коды жоқ. Хабардағы сілтемені толық ашыңыз немесе Tavo-дан жаңасын сұраңыз.",
    invalid:
      "Бұл сілтеме пайдаланылған немесе жаңасымен ауыстырылған. Құпиясөз қойылған болса, сонымен кіріңіз; әйтпесе Tavo-дан жаңа сілтеме сұраңыз.",
    expired: "Сілтеменің мерзімі өтті. Tavo-дан жаңасын сұраңыз — ол 2 күн жарамды.",
    passwordRules: "Құпиясөз әзірге сай емес: өрістердің астындағы барлық ережені орындаңыз.",
    passwordWeak: "Сервер құпиясөзді қабылдамады: өрістердің астындағы ережелерді қараңыз.",
    forbidden: "Бұл сілтеме мейрамхана кабинетін ашпайды. Tavo-дан жаңасын сұраңыз.",
    untrustedOrigin: "Қолданбаның бұл мекенжайынан кіру бапталмаған. Қолжетімділікке жауапты адамға хабарласыңыз.",
    rateLimited: "Әрекет саны тым көп. Сәл кейінірек қайталаңыз.",
    failed: "Құпиясөзді сақтау мүмкін болмады. Байланысты тексеріп, қайталап көріңіз.",
  },
  sessionErrors: {
    session_check_failed: "Кіруді тексеру мүмкін болмады. Қайталап көріңіз.",
    logout_failed: "Сервердегі сессияны аяқтау мүмкін болмады. Қайтадан шығып көріңіз.",
  },
  sessionRetry: "Кіруді қайта тексеру",
};

/**
 * Held to the same type as the Kazakh set. `cabinetAddress` stands at the end of its sentence here
 * as in the other two, so a change to how the address is cut shows in all of them.
 */
const en: PortalTexts = {
  vorodazeSubtitle: "Restaurant team dashboard",
  email: "Email",
  password: "Password",
  submit: "Sign in",
  accessLoading: "Loading access",
  consoleTitle: "Tavo internal console",
  consoleSubtitle: "Sign-in for Tavo staff",
  gatewayHint: "Sign in with your work account through secure access.",
  loginDisabled: "Staff sign-in isn't available yet. Contact the person in charge of access.",
  methodChecking: "Checking the sign-in method",
  methodError: "Couldn't check the sign-in method.",
  methodRetry: "Check again",
  gatewaySubmit: "Sign in with your work account",
  loginErrors: {
    missingCredentials: "Enter your email and password",
    vorodazeForbidden: "This account doesn't have access to the restaurant dashboard.",
    consoleForbidden: "This account doesn't have access to the internal console.",
    untrustedOrigin: "Sign-in from this app address isn't set up. Contact the person in charge of access.",
    vorodazeDisabled: "The restaurant dashboard is temporarily unavailable. Contact the person in charge of access.",
    appDisabled: `The Tavo Vorodaze app isn't connected yet. Sign in to the dashboard at ${cabinetAddress}.`,
    invalidCredentials: "Incorrect email or password",
    gatewayRejected:
      "Staff sign-in wasn't confirmed. Refresh the page and sign in again. If the error persists, contact the person in charge of access.",
    rateLimited: "Too many attempts. Try signing in again a little later.",
    failed: "Couldn't sign in. Check your connection and try again.",
  },
  inviteSubtitle: "Create a password to sign in to the venue dashboard",
  inviteReading: "Checking the link",
  inviteNewPassword: "New password",
  inviteRepeatPassword: "Repeat password",
  inviteSubmit: "Save password and sign in",
  inviteToLogin: "Sign in with password",
  inviteErrors: {
    missing: "The link has no invitation code. Open the full link from the message or ask Tavo for a new one.",
    invalid:
      "This link has already been used or replaced by a new one. If you've already set a password, sign in with it; otherwise ask Tavo for a new link.",
    expired: "This link has expired. Ask Tavo for a new one — it's valid for 2 days.",
    passwordRules: "The password doesn't fit yet: meet every rule under the fields.",
    passwordWeak: "The server didn't accept the password: see the rules under the fields.",
    forbidden: "This link doesn't open a restaurant dashboard. Ask Tavo for a new one.",
    untrustedOrigin: "Sign-in from this app address isn't set up. Contact the person in charge of access.",
    rateLimited: "Too many attempts. Try again a little later.",
    failed: "Couldn't save the password. Check your connection and try again.",
  },
  sessionErrors: {
    session_check_failed: "Couldn't verify your sign-in. Try again.",
    logout_failed: "Couldn't end the session on the server. Try signing out again.",
  },
  sessionRetry: "Check sign-in again",
};

/**
 * What other modules import; the three sets themselves stay private. The keys are the locale
 * codes, so a page takes `portalCopy[locale]` and needs no fallback: the type asks for a full set
 * for each locale.
 */
export const portalCopy: Record<Locale, PortalTexts> = { ru, kk, en };
