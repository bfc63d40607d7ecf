/*
 * Gathers what the tabs of the setup need into one context: the venue's own props, the texts and
 * locale, the layout and the features read with its token. From the same flags it works out the
 * list of tabs, so context and tabs agree within a render.
 */
import { useI18n } from "../../core/i18n/I18nProvider";
import { useLayout } from "../../ui/useLayout";
import { useB2BFeatures } from "../../vorodaze/gate/useB2BFeatures";
import type { TillSetupContext } from "../kit/context";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import { tillTabs } from "./tillTabs";

export type TillVenue = Pick<
  TillSetupContext,
  "placeId" | "managerId" | "token" | "stock" | "promos" | "guestOrders" | "delivery" | "loyalty"
>;

/** What the tabs are handed, and which of them the venue has. */
export function useTillContext({
  placeId,
  managerId,
  token,
  stock,
  promos,
  guestOrders,
  delivery,
  loyalty,
}: TillVenue) {
  const { locale } = useI18n();
  const wide = useLayout().sizeClass === "expanded";
  const { features } = useB2BFeatures(token);
  // Until the features are known each of them counts as off, so their tabs can join the bar after
  // the first render.
  const work = features?.staff === true;
  const ctx: TillSetupContext = {
    placeId,
    managerId,
    token,
    c: tillSetupCopy[locale],
    locale,
    wide,
    stock,
    promos,
    guestOrders,
    delivery,
    loyalty,
    work,
    kiosk: features?.kiosk === true,
    kaspiTerminal: features?.kaspi_terminal === true,
    training: features?.training === true,
  };
  // The flags go by position and are all booleans, so the compiler won't notice two of them
  // swapped.
  const tabs = tillTabs(stock, promos, delivery, loyalty, work, features?.finance === true, features?.api === true);
  return { ctx, tabs };
}
