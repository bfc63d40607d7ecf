import { terminalDomain } from "./terminalAddress";

const ru = {
  title: "Терминал Kaspi",
  titleOf: (device: string) => `Терминал Kaspi: ${device}`,
  current: (address: string) => `Терминал Kaspi: ${address}`,
  none: "Без терминала Kaspi",
  address: "Адрес терминала",
  save: "Сохранить терминал",
  remove: "Убрать терминал",
  off: "Терминал Kaspi сейчас выключен: адрес можно только убрать.",
  addressNote: `Постоянный IP терминала в сети ресторана (например, 192.168.1.20) или его имя в домене ${terminalDomain}. Подключают его на кассе: «Ещё» → «Терминал Kaspi».`,
  invalid: `Нужен частный IPv4-адрес сети ресторана или имя в домене ${terminalDomain}.`,
  kioskNote: `Постоянный IP терминала у киоска (например, 192.168.1.30) или его имя в домене ${terminalDomain}. Киоск подключит его сам: на экране появятся шаги для администратора терминала. Гость платит на терминале, и заказ приходит в кассу оплаченным.`,
};

const kk: typeof ru = {
  title: "Kaspi терминалы",
  titleOf: (device) => `Kaspi терминалы: ${device}`,
  current: (address) => `Kaspi терминалы: ${address}`,
  none: "Kaspi терминалы жоқ",
  address: "Терминал мекенжайы",
  save: "Терминалды сақтау",
  remove: "Терминалды алып тастау",
  off: "Kaspi терминалы қазір өшірулі: мекенжайды тек алып тастауға болады.",
  addressNote: `Терминалдың мейрамхана желісіндегі тұрақты IP-і (мысалы, 192.168.1.20) немесе ${terminalDomain} доменіндегі атауы. Ол кассада қосылады: «Тағы» → «Kaspi терминалы».`,
  invalid: `Мейрамхана желісінің жеке IPv4 мекенжайы немесе ${terminalDomain} доменіндегі атау қажет.`,
  kioskNote: `Киоск жанындағы терминалдың тұрақты IP-і (мысалы, 192.168.1.30) немесе ${terminalDomain} доменіндегі атауы. Киоск оны өзі қосады: экранында терминал әкімшісіне арналған қадамдар шығады. Қонақ терминалда төлейді, тапсырыс кассаға төленген күйі келеді.`,
};

const en: typeof ru = {
  title: "Kaspi terminal",
  titleOf: (device) => `Kaspi terminal: ${device}`,
  current: (address) => `Kaspi terminal: ${address}`,
  none: "No Kaspi terminal",
  address: "Terminal address",
  save: "Save the terminal",
  remove: "Remove the terminal",
  off: "The Kaspi terminal is off now: the address can only be removed.",
  addressNote: `The terminal's fixed IP in the restaurant's network (for example, 192.168.1.20) or its name under ${terminalDomain}. It is connected at the till: «More» → «Kaspi terminal».`,
  invalid: `A private IPv4 of the restaurant's network or a name under ${terminalDomain} is needed.`,
  kioskNote: `The terminal's fixed IP by the kiosk (for example, 192.168.1.30) or its name under ${terminalDomain}. The kiosk connects it itself: its screen shows the steps for the terminal's admin. The guest pays on the terminal, and the order reaches the till paid.`,
};

export const tillSetupKaspiCopy = { ru, kk, en };
