export const MESSENGERS = ["whatsapp", "telegram"] as const;
export type Messenger = (typeof MESSENGERS)[number];

const STARTS: Record<Messenger, string> = { whatsapp: "https://wa.me/", telegram: "https://t.me/+" };

/** Opens the chat with that phone, the text typed but not sent. */
export const chatLink = (messenger: Messenger, phone: string, text: string): string =>
  `${STARTS[messenger]}${phone.replace(/\D/g, "")}?text=${encodeURIComponent(text)}`;
