/*
 * Draws the cards that make up one place's till details. Each exported block receives the same
 * loaded view, takes its own part of it and turns the values into text; none of them fetches or
 * changes anything. Block supplies the titled card, and Rows prints ready-made strings or a text
 * for an empty list. Amounts and rates pass through money and percent from tillLines, so they read
 * the same as in the journal.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ManageTillPlaceView } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { dayMonthLabel } from "../../core/format/words";
import { formStyles } from "../../ui/formStyles";
import { formatCount, formatMoment } from "../formats";
import { Body, Card, Heading, Lines, styles } from "../kit";
import { useManage } from "../manageContext";
import { useTillTexts } from "./manageTillCopy";
import { money, percent } from "./tillLines";

type BlockProps = { view: ManageTillPlaceView };

/**
 * The testID is fixed by each caller without a place id, which works because one place is open at
 * a time.
 */
function Block({ title, testID, children }: { title: string; testID: string; children: ReactNode }) {
  return (
    <Card testID={testID}>
      <Heading>{title}</Heading>
      {children}
    </Card>
  );
}

/**
 * The empty text is used only when there are no rows. Callers whose rows can't run out, such as
 * Settings and the counts in Today, leave it off.
 */
function Rows({ rows, empty, muted }: { rows: string[]; empty?: string; muted?: boolean }) {
  return (
    <Lines>
      {rows.length === 0 ? <Body muted>{empty}</Body> : null}
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows come without ids, and hold no state
        <Body key={index} muted={muted}>
          {row}
        </Body>
      ))}
    </Lines>
  );
}

export function Settings({ view: { settings } }: BlockProps) {
  const { locale } = useManage();
  const texts = useTillTexts();
  const { tax_mode, vat_bp, service_bp } = settings;
  // The VAT row needs the "vat" mode and a rate; the != null test lets a rate of 0 through.
  // Service is tested for truth instead, so 0 and null both read as no service charge. A rate of
  // 1200 is shown as 12 %, and a cutoff of "05:00:00" is cut to "05:00".
  const rows = [
    labelOf(texts.taxModes, tax_mode),
    ...(tax_mode === "vat" && vat_bp != null ? [texts.vat(percent(vat_bp, locale))] : []),
    service_bp ? texts.service(percent(service_bp, locale)) : texts.noService,
    texts.dayCutoff(settings.day_cutoff.slice(0, 5)),
    texts.autoSend[settings.auto_send ? "on" : "off"],
    labelOf(texts.fiscal, settings.fiscal_provider),
  ];
  return (
    <Block title={texts.settingsTitle} testID="manage-till-settings">
      <Rows rows={rows} />
    </Block>
  );
}

/**
 * The React key joins name, mode and pairing moment, so these three together have to differ
 * between devices. A device that has not been seen gets its own text, and false for one not
 * revoked relies on dotted leaving it out.
 */
export function Devices({ view: { devices } }: BlockProps) {
  const { locale } = useManage();
  const texts = useTillTexts();
  return (
    <Block title={texts.devicesTitle} testID="manage-till-devices">
      {devices.length === 0 ? <Body muted>{texts.devicesEmpty}</Body> : null}
      {devices.map(({ name, mode, paired_at, last_seen_at, revoked }) => (
        <View key={`${name} ${mode} ${paired_at}`} style={[formStyles.item, styles.lines]}>
          <Body strong>{dotted(name, labelOf(texts.deviceModes, mode))}</Body>
          <Body muted>
            {dotted(
              texts.paired(formatMoment(paired_at, locale)),
              last_seen_at ? texts.lastSeen(formatMoment(last_seen_at, locale)) : texts.neverSeen,
              revoked && texts.revoked,
            )}
          </Body>
        </View>
      ))}
    </Block>
  );
}

/**
 * Current and last shift are independent: either may be missing, and each then has its own text.
 */
export function Shifts({ view: { shift, last_shift: last } }: BlockProps) {
  const { locale } = useManage();
  const texts = useTillTexts();
  // Puts a dash for a missing moment, so the sentence around it stays whole.
  const at = (moment: string | null) => (moment ? formatMoment(moment, locale) : "—");
  return (
    <Block title={texts.shiftsTitle} testID="manage-till-shifts">
      <Lines>
        <Body>{shift ? texts.shiftNow(shift.number, at(shift.opened_at)) : texts.noShift}</Body>
        <Body muted>
          {last ? texts.lastShift(last.number, at(last.opened_at), at(last.closed_at)) : texts.noLastShift}
        </Body>
      </Lines>
    </Block>
  );
}

export function Today({ view: { today } }: BlockProps) {
  const { locale } = useManage();
  const texts = useTillTexts();
  // Zero is printed like any other count, so these three rows are there even on a day without
  // orders.
  const counts = [
    texts.orders(formatCount(today.orders, locale)),
    texts.tableRequests(formatCount(today.table_requests, locale)),
    texts.kioskRequests(formatCount(today.kiosk_requests, locale)),
  ];
  // One row per entry as received, with no summing here: two entries of the same kind would give
  // two rows.
  const payments = today.payments.map(
    ({ kind, amount_minor }) => `${labelOf(texts.paymentKinds, kind)}: ${money(amount_minor)}`,
  );
  return (
    <Block title={texts.todayTitle} testID="manage-till-today">
      <Rows rows={counts} />
      <Rows rows={payments} empty={texts.paymentsEmpty} />
    </Block>
  );
}

export function Stock({ view: { stock_low, stock_docs } }: BlockProps) {
  const { locale } = useManage();
  const texts = useTillTexts();
  // Quantities come in thousandths of the unit: 1500 with a minimum of 2000 reads as 1.5 and 2.
  // Which goods count as low is already decided in stock_low; nothing is compared here.
  const low = stock_low.map(({ name, quantity_milli, min_milli, unit }) =>
    texts.stockLow(name, formatCount(quantity_milli / 1000, locale), formatCount(min_milli / 1000, locale), unit),
  );
  // The document's date is shown as day and month, without the year. Kind and status are codes
  // that go through their label maps.
  const docs = stock_docs.map(({ kind, number, doc_date, status }) =>
    texts.doc(
      labelOf(texts.docKinds, kind),
      number,
      dayMonthLabel(doc_date, locale),
      labelOf(texts.docStatuses, status),
    ),
  );
  return (
    <Block title={texts.stockTitle} testID="manage-till-stock">
      <Rows rows={low} empty={texts.stockLowEmpty} />
      <Lines>
        <Body strong>{texts.docsTitle}</Body>
        <Rows rows={docs} empty={texts.docsEmpty} muted />
      </Lines>
    </Block>
  );
}

/**
 * A place without a programme gets a single muted line. A paused programme still shows its terms,
 * members and balance. The rates are hundredths of a percent, so an accrual of 500 reads as 5 %,
 * and lapse_days of 0 or null both mean that nothing lapses.
 */
export function Loyalty({ view: { loyalty } }: BlockProps) {
  const { locale } = useManage();
  const texts = useTillTexts();
  return (
    <Block title={texts.loyaltyTitle} testID="manage-till-loyalty">
      {loyalty ? (
        <Lines>
          <Body strong>{dotted(loyalty.name, loyalty.active ? texts.loyaltyActive : texts.loyaltyPaused)}</Body>
          <Body>
            {dotted(
              texts.accrual(percent(loyalty.accrual_bp, locale)),
              texts.cap(percent(loyalty.redeem_cap_bp, locale)),
            )}
          </Body>
          <Body>{loyalty.lapse_days ? texts.lapse(loyalty.lapse_days) : texts.noLapse}</Body>
          <Body>
            {dotted(
              texts.members(formatCount(loyalty.members, locale)),
              texts.balance(formatCount(loyalty.balance, locale)),
            )}
          </Body>
        </Lines>
      ) : (
        <Body muted>{texts.loyaltyNone}</Body>
      )}
    </Block>
  );
}
