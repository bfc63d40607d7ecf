/*
 * Holds the wording of the security page and its two-step card in Russian, Kazakh and English. The
 * Russian texts set the shape: their type is derived below and the other two are declared with it,
 * so the compiler compares the languages key by key. Most entries are finished strings; those that
 * depend on an email or a count are functions. Messages for failures sit in a group of their own,
 * from which securityError, the code form and the card pick by key. The support address comes from
 * one constant and is filled in when the module loads.
 */
import { SUPPORT_EMAIL } from "../../core/copy/operator";
import type { Locale } from "../../core/i18n/locale";

/**
 * A new text starts here, and the other two languages then fail to compile until they have it.
 * There is no "as const" on purpose of the type: literal types would demand the Russian wording
 * itself from every language. The keys under errors are also used by name in securityError, in its
 * test and in the code form, so renaming one means changing those as well. The limits in the
 * wording are plain text: the 6 digits match the shortest code the form accepts, and the 15
 * minutes are not taken from the server's answer.
 */
const ru = {
  title: "Безопасность",
  // A function holding the whole sentence, so each language can place the address where its
  // grammar wants it: after a preposition here, after a colon in Kazakh.
  lead: (email: string) => `Пароль и вход в два шага для ${email}.`,
  loading: "Загружаем настройки",
  loadError: "Не удалось загрузить настройки безопасности.",
  retry: "Повторить",
  login: "Войти заново",

  passwordTitle: "Пароль",
  currentPassword: "Текущий пароль",
  newPassword: "Новый пароль",
  repeatPassword: "Повторите новый пароль",
  passwordHint: "После смены на других устройствах нужно будет войти заново; здесь вы останетесь в кабинете.",
  changePassword: "Сменить пароль",
  passwordChanged: "Пароль изменён. На других устройствах нужно войти заново.",
  twoFactorSuggest:
    "Включите ниже и вход в два шага: даже узнав пароль, никто не войдёт в кабинет без вашего телефона.",

  emailTitle: "Email для входа",
  // The user's address is known only when the page is drawn, hence a function; the support address
  // in the hint below is fixed, so a plain string will do there.
  emailNow: (email: string) => `Сейчас: ${email}`,
  emailHint: `Сменить email может команда Tavo: напишите на ${SUPPORT_EMAIL} с этого адреса.`,

  twoFactorTitle: "Вход в два шага",
  offLead:
    "При входе понадобится ещё и код из приложения-аутентификатора: Google Authenticator, «Пароли» на iPhone или похожего.",
  turnOn: "Включить вход в два шага",
  setupTitle: "Добавьте Tavo Vorodaze в приложение",
  setupSteps:
    "Отсканируйте QR-код в приложении-аутентификаторе или введите ключ вручную, затем введите 6 цифр, которые покажет приложение.",
  setupStepsApp:
    "Откройте запись в приложении-аутентификаторе или введите ключ вручную, затем введите 6 цифр, которые покажет приложение.",
  qrLabel: "QR-код для приложения-аутентификатора",
  secretLabel: "Ключ для ввода вручную",
  copyKey: "Скопировать ключ",
  keyCopied: "Ключ скопирован",
  copyFailed: "Не удалось скопировать. Выделите текст и скопируйте его вручную.",
  openApp: "Открыть в приложении-аутентификаторе",
  openAppFailed: "Приложение-аутентификатор не открылось. Добавьте ключ вручную.",
  codeLabel: "Код из приложения",
  confirm: "Подтвердить и включить",
  cancel: "Отмена",

  codesTitle: "Запасные коды",
  codesLead: "Каждый код срабатывает один раз, когда телефона нет под рукой. Сохраните их: больше они не появятся.",
  copyCodes: "Скопировать коды",
  shareCodes: "Отправить коды",
  codesCopied: "Коды скопированы",
  codesShareMessage: "Запасные коды Tavo Vorodaze",
  codesSaved: "Я сохранил коды",

  onLead: "Вход в два шага включён: для входа нужен код из приложения.",
  // The number follows a colon because Russian nouns change with it (1 код, 2 кода, 5 кодов); this
  // way one sentence fits every count. The card calls it only for counts above zero and shows
  // noCodesLeft otherwise. Of the two actions below, renewing asks for a code from the app alone,
  // while turning off takes a backup code as well, and the leads have to keep that difference.
  codesLeft: (count: number) => `Осталось запасных кодов: ${count}.`,
  noCodesLeft: "Запасных кодов не осталось — получите новые.",
  renew: "Новые запасные коды",
  renewLead: "Прежние запасные коды перестанут работать. Введите код из приложения.",
  renewAction: "Получить коды",
  turnOff: "Выключить вход в два шага",
  turnOffLead: "Введите код из приложения или запасной код.",
  turnOffAction: "Выключить",
  turnedOff: "Вход в два шага выключен.",
  appOrBackup: "Код из приложения или запасной код",
  lostPhone: `Потеряли телефон и запасные коды? Попросите у владельца ресторана новую ссылку для входа, а владелец — у команды Tavo (${SUPPORT_EMAIL}). Ссылка сбрасывает пароль и вход в два шага.`,

  errors: {
    offline: "Нет связи с сервером. Проверьте интернет и повторите.",
    generic: "Не получилось. Повторите попытку.",
    sessionExpired: "Сессия закончилась. Войдите заново.",
    currentPassword: "Текущий пароль не подошёл.",
    passwordRules: "Новый пароль пока не подходит: выполните все правила под полями.",
    passwordSame: "Новый пароль совпадает с текущим.",
    passwordWeak: "Сервер не принял новый пароль: посмотрите правила под полями.",
    codeMissing: "Введите код целиком: 6 цифр из приложения или запасной код.",
    codeInvalid: "Код не подошёл. Проверьте, что время на телефоне верное, и введите новый код.",
    state: "Настройка изменилась на другом устройстве. Страница обновлена.",
    rateLimited: "Слишком много попыток. Подождите 15 минут.",
  },
};

/**
 * Widens the texts to string and keeps the functions with their parameters, so any wording fits
 * but a missing key does not. It also limits what callers may ask for: the fallback key of
 * securityError has to be a key of errors.
 */
export type SecurityTexts = typeof ru;

/**
 * The annotation reports a missing or misspelt key right here. It checks only keys and types, so a
 * sentence left in the wrong language would still compile. The keys follow the Russian order,
 * which the compiler does not need but which makes the languages easy to compare side by side.
 */
const kk: SecurityTexts = {
  title: "Қауіпсіздік",
  // The parameter gets its string type from SecurityTexts. The address comes after a colon, so no
  // Kazakh case ending has to be attached to it.
  lead: (email) => `Құпиясөз және екі қадамды кіру: ${email}.`,
  loading: "Баптаулар жүктелуде",
  loadError: "Қауіпсіздік баптауларын жүктеу мүмкін болмады.",
  retry: "Қайталау",
  login: "Қайта кіру",

  passwordTitle: "Құпиясөз",
  currentPassword: "Қазіргі құпиясөз",
  newPassword: "Жаңа құпиясөз",
  repeatPassword: "Жаңа құпиясөзді қайталаңыз",
  passwordHint: "Ауыстырғаннан кейін басқа құрылғыларда қайта кіру керек болады; мұнда кабинетте қаласыз.",
  changePassword: "Құпиясөзді ауыстыру",
  passwordChanged: "Құпиясөз ауыстырылды. Басқа құрылғыларда қайта кіру керек.",
  twoFactorSuggest:
    "Төменде екі қадамды кіруді де қосыңыз: құпиясөзді біліп алған адам да телефоныңызсыз кабинетке кіре алмайды.",

  emailTitle: "Кіруге арналған email",
  // The colon spares the address an ending here too. In the hint below, the support address can't
  // avoid the case, so the word after it, "поштасына", carries the ending instead.
  emailNow: (email) => `Қазір: ${email}`,
  emailHint: `Email-ді Tavo командасы ауыстыра алады: осы мекенжайдан ${SUPPORT_EMAIL} поштасына жазыңыз.`,

  twoFactorTitle: "Екі қадамды кіру",
  offLead:
    "Кіргенде аутентификатор қолданбасындағы код та керек болады: Google Authenticator, iPhone-дағы «Құпиясөздер» немесе соған ұқсас қолданба.",
  turnOn: "Екі қадамды кіруді қосу",
  setupTitle: "Tavo Vorodaze жазбасын қолданбаға қосыңыз",
  setupSteps:
    "Аутентификатор қолданбасында QR-кодты сканерлеңіз немесе кілтті қолмен енгізіңіз, содан кейін қолданба көрсеткен 6 цифрды енгізіңіз.",
  setupStepsApp:
    "Аутентификатор қолданбасында жазбаны ашыңыз немесе кілтті қолмен енгізіңіз, содан кейін қолданба көрсеткен 6 цифрды енгізіңіз.",
  qrLabel: "Аутентификатор қолданбасына арналған QR-код",
  secretLabel: "Қолмен енгізуге арналған кілт",
  copyKey: "Кілтті көшіру",
  keyCopied: "Кілт көшірілді",
  copyFailed: "Көшіру мүмкін болмады. Мәтінді белгілеп, қолмен көшіріңіз.",
  openApp: "Аутентификаторда ашу",
  openAppFailed: "Аутентификатор қолданбасы ашылмады. Кілтті қолмен қосыңыз.",
  codeLabel: "Қолданбадағы код",
  confirm: "Растап, қосу",
  cancel: "Бас тарту",

  codesTitle: "Қосалқы кодтар",
  codesLead: "Телефон қолыңызда болмағанда әр код бір рет жұмыс істейді. Сақтап қойыңыз: олар қайта көрсетілмейді.",
  copyCodes: "Кодтарды көшіру",
  shareCodes: "Кодтарды жіберу",
  codesCopied: "Кодтар көшірілді",
  codesShareMessage: "Tavo Vorodaze қосалқы кодтары",
  codesSaved: "Кодтарды сақтадым",

  onLead: "Екі қадамды кіру қосулы: кіру үшін қолданбадағы код керек.",
  // Keeps the label, colon, number form of the Russian: a count of 3 gives "Қалған қосалқы кодтар:
  // 3." The zero case has its own sentence below, which also tells the user to get new codes.
  codesLeft: (count) => `Қалған қосалқы кодтар: ${count}.`,
  noCodesLeft: "Қосалқы код қалмады — жаңасын алыңыз.",
  renew: "Жаңа қосалқы кодтар",
  renewLead: "Бұрынғы қосалқы кодтар жұмыс істемейтін болады. Қолданбадағы кодты енгізіңіз.",
  renewAction: "Кодтарды алу",
  turnOff: "Екі қадамды кіруді өшіру",
  turnOffLead: "Қолданбадағы кодты немесе қосалқы кодты енгізіңіз.",
  turnOffAction: "Өшіру",
  turnedOff: "Екі қадамды кіру өшірілді.",
  appOrBackup: "Қолданбадағы код немесе қосалқы код",
  lostPhone: `Телефон мен қосалқы кодтарды жоғалттыңыз ба? Мейрамхана иесінен кіруге арналған жаңа сілтеме сұраңыз, ал иесі оны Tavo командасынан сұрайды (${SUPPORT_EMAIL}). Сілтеме бұрынғы құпиясөзді жойып, екі қадамды кіруді өшіреді.`,

  errors: {
    offline: "Сервермен байланыс жоқ. Интернетті тексеріп, қайталаңыз.",
    generic: "Болмады. Қайталап көріңіз.",
    sessionExpired: "Сессия аяқталды. Қайта кіріңіз.",
    currentPassword: "Қазіргі құпиясөз сәйкес келмеді.",
    passwordRules: "Жаңа құпиясөз әзірге сай емес: өрістердің астындағы барлық ережені орындаңыз.",
    passwordSame: "Жаңа құпиясөз қазіргісімен бірдей.",
    passwordWeak: "Сервер жаңа құпиясөзді қабылдамады: өрістердің астындағы ережелерді қараңыз.",
    codeMissing: "Кодты толық енгізіңіз: қолданбадағы 6 цифр немесе қосалқы код.",
    codeInvalid: "Код сәйкес келмеді. Телефондағы уақыттың дұрыс екенін тексеріп, жаңа кодты енгізіңіз.",
    state: "Баптау басқа құрылғыда өзгерді. Бет жаңартылды.",
    rateLimited: "Әрекет саны тым көп. 15 минут күтіңіз.",
  },
};

/**
 * The securityError test reads its expected messages from this object. It compares the texts
 * themselves, so two errors with the same wording here would let a mix-up between their keys pass
 * unnoticed. The "state" message says the page has been refreshed, which holds because the card
 * starts reading the status again when it shows that notice.
 */
const en: SecurityTexts = {
  title: "Security",
  // The sentence brings its own full stop after the address, so callers add no punctuation.
  lead: (email) => `Password and two-step sign-in for ${email}.`,
  loading: "Loading settings",
  loadError: "Couldn't load the security settings.",
  retry: "Try again",
  login: "Sign in again",

  passwordTitle: "Password",
  currentPassword: "Current password",
  newPassword: "New password",
  repeatPassword: "Repeat the new password",
  passwordHint: "After the change, other devices are signed out; you stay signed in here.",
  changePassword: "Change password",
  passwordChanged: "Password changed. Other devices need to sign in again.",
  twoFactorSuggest:
    "Turn on two-step sign-in below as well: even if someone learns the password, they can't get into the dashboard without your phone.",

  emailTitle: "Sign-in email",
  // The hint that follows asks the user to write from "this address", which makes sense only next
  // to the address given here.
  emailNow: (email) => `Now: ${email}`,
  emailHint: `The Tavo team can change your email: write to ${SUPPORT_EMAIL} from this address.`,

  twoFactorTitle: "Two-step sign-in",
  offLead:
    "Signing in will also need a code from an authenticator app: Google Authenticator, Passwords on iPhone or similar.",
  turnOn: "Turn on two-step sign-in",
  setupTitle: "Add Tavo Vorodaze to the app",
  setupSteps:
    "Scan the QR code in your authenticator app or enter the key by hand, then enter the 6 digits the app shows.",
  setupStepsApp:
    "Open the entry in your authenticator app or enter the key by hand, then enter the 6 digits the app shows.",
  qrLabel: "QR code for the authenticator app",
  secretLabel: "Key to enter by hand",
  copyKey: "Copy key",
  keyCopied: "Key copied",
  copyFailed: "Couldn't copy. Select the text and copy it by hand.",
  openApp: "Open in authenticator app",
  openAppFailed: "The authenticator app didn't open. Add the key by hand.",
  codeLabel: "Code from the app",
  confirm: "Confirm and turn on",
  cancel: "Cancel",

  codesTitle: "Backup codes",
  codesLead: "Each code works once when your phone isn't at hand. Save them: they won't be shown again.",
  copyCodes: "Copy codes",
  shareCodes: "Send codes",
  codesCopied: "Codes copied",
  codesShareMessage: "Tavo Vorodaze backup codes",
  codesSaved: "I've saved the codes",

  onLead: "Two-step sign-in is on: signing in needs a code from the app.",
  // With the number at the end there is no choice between "code" and "codes": a count of 1 gives
  // "Backup codes left: 1."
  codesLeft: (count) => `Backup codes left: ${count}.`,
  noCodesLeft: "No backup codes left — get new ones.",
  renew: "New backup codes",
  renewLead: "The earlier backup codes will stop working. Enter a code from the app.",
  renewAction: "Get codes",
  turnOff: "Turn off two-step sign-in",
  turnOffLead: "Enter a code from the app or a backup code.",
  turnOffAction: "Turn off",
  turnedOff: "Two-step sign-in is off.",
  appOrBackup: "Code from the app or backup code",
  lostPhone: `Lost your phone and backup codes? Ask the restaurant's owner for a new sign-in link, and the owner asks the Tavo team (${SUPPORT_EMAIL}). The link resets the password and two-step sign-in.`,

  errors: {
    offline: "No connection to the server. Check the internet and try again.",
    generic: "That didn't work. Try again.",
    sessionExpired: "Your session has ended. Sign in again.",
    currentPassword: "The current password didn't match.",
    passwordRules: "The new password doesn't fit yet: meet every rule under the fields.",
    passwordSame: "The new password is the same as the current one.",
    passwordWeak: "The server didn't accept the new password: see the rules under the fields.",
    codeMissing: "Enter the whole code: 6 digits from the app or a backup code.",
    codeInvalid: "That code didn't work. Check that your phone's clock is right and enter a new code.",
    state: "The setting changed on another device. The page has been refreshed.",
    rateLimited: "Too many attempts. Wait 15 minutes.",
  },
};

/**
 * Typed by Locale, so a language added there fails to compile here until it has its texts, and a
 * lookup by a Locale needs no fallback. All three objects are built once at load and shared by
 * their readers, so they must be treated as read-only.
 */
export const vorodazeSecurityCopy: Record<Locale, SecurityTexts> = { ru, kk, en };
