const list = (entries: string) => entries.trim().split(/\s+/);

/** Words that people build passwords of, in lower-case Latin letters. */
const words = new Set([
  // Everywhere in the world
  ...list(`
    password passwort passwd pass passpass mypassword nopass secret access login letmein welcome changeme default
    passcode mypass newpassword private enter open temp temporary sample public
    admin administrator superuser root user guest test demo master manager owner boss
    account office business company support security system server computer service internet network website
    google gmail yandex apple iphone samsung android windows facebook instagram telegram whatsapp youtube
    microsoft linux twitter netflix
    iloveyou love lovely baby angel princess queen king lucky money sweetheart darling forever heart star
    dragon monkey tiger shadow hunter ninja monster superman batman pokemon matrix phoenix wizard wolf eagle
    football baseball basketball soccer hockey liverpool chelsea arsenal barcelona juventus milan yankees
    sunshine summer winter spring autumn flower whatever trustno purple orange banana chocolate cookie pepper
    mustang ferrari porsche mercedes family friend friends cheese silver golden
    michael daniel jessica ashley andrew charlie thomas robert jordan joshua matthew jennifer amanda nicole george
    william
    azerty qwertz`),
  // Russian words, also as they come out on a Latin layout
  ...list(`
    parol parole gfhjkm privet ghbdtn lubov lyubov lublu lyublyu solnce solnyshko zayka zaychik kotik kotenok malysh`),
  // Russian and Kazakh first names
  ...list(`
    aleksandr sasha sergey andrey dmitriy dima maksim artem aleksey ivan nikita mikhail misha roman vladimir vova
    evgeniy oleg igor pavel anna maria masha elena lena olga natasha tatyana ekaterina katya anastasia nastya svetlana
    aigerim ainur aliya dinara madina asel daniyar yerlan nurlan arman askar bauyrzhan`),
  // Kazakh words, cities and local names
  ...list(`
    kupiyasoz qupiyasoz salem salam rakhmet kazakh qazaq kazakhstan kazakstan qazaqstan
    almaty almaata astana nursultan shymkent karaganda qaraghandy aktobe atyrau pavlodar taraz kostanay semey
    kaspi halyk kairat medeu shymbulak`),
  // This service and its trade
  ...list(`
    tavo tavokz restaurant restoran cafe kafe coffee kofe bistro lounge kitchen pizza burger sushi menu booking bron
    biznes kabinet cabinet menedzher direktor director vladelets hostess waiter oficiant cashier kassir staff team`),
]);

const FORWARD = [
  "`1234567890-=",
  "~!@#$%^&*()_+",
  "qwertyuiop[]\\",
  "asdfghjkl;'",
  "zxcvbnm,./",
  "1qaz2wsx3edc4rfv5tgb6yhn7ujm8ik9ol0p",
  "qazwsxedcrfvtgbyhnujmikolp",
  "7894561230",
  "abcdefghijklmnopqrstuvwxyz",
  "01234567890",
];

/** Rows and columns of the keyboard and the alphabet, read both ways. */
const sequences = [...FORWARD, ...FORWARD.map((sequence) => [...sequence].reverse().join(""))];

/** Digits and signs that stand for letters, as in "p@ssw0rd". */
const leet: Readonly<Record<string, string>> = {
  "0": "o",
  "1": "i",
  "3": "e",
  "4": "a",
  "5": "s",
  "7": "t",
  "@": "a",
  $: "s",
  "!": "i",
};

export const passwordLists = { words, sequences, leet };
